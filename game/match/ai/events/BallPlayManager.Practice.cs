namespace baseballplay;

// Batting practice.
public partial class BallPlayManager
{
    public void ai_PracticePitch() { }
}

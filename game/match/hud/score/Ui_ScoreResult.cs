namespace LateInnings;

/// <summary>Both teams before a match, and the score after each run.</summary>
public class Ui_ScoreResult : Component
{
    public float showProfile(BallPlayManager manager) => 3.5f;
    public void showScore(BallPlayManager manager) { }
}

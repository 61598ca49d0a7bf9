namespace baseballplay;

/// <summary>Asks whether to give the match up.</summary>
public class UIQuit : Component
{
    public BallPlayManager manager = null!;

    public void init(BallPlayManager manager) { }
    public void quit() { }
    public void resume() { }
}

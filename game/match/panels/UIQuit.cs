using System.Numerics;

namespace baseballplay;

/// <summary>Asks whether to give the match up.</summary>
public class UIQuit : Component
{
    public Label Label = null!;
    public BallPlayManager manager = null!;

    public void init(BallPlayManager manager)
    {
        Node.LocalScale = Vector3.One;
        Node.LocalPosition = default;
        this.manager = manager;
    }

    public void quit() { } // giving up is done in the options

    public void resume()
    {
        if (!Mode.bSimulationQuickPlay)
        {
            Mode.bPauseGame = false;
            manager.pitcher.setResume();
        }

        Node.Destroy();
    }
}

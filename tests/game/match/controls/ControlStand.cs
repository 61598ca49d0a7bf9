using System.Numerics;

namespace LateInnings.Tests.Match;

/// <summary>A match whose pitch clock has just started, and the mouse to play it with.</summary>
public abstract class ControlStand : IDisposable
{
    /// <summary>A place where nothing takes touches.</summary>
    protected static readonly Vector2 Free = new(375, 430);

    private readonly PlayerStand stand = new();
    private readonly MatchTable table = new();
    private Vector2 mouse;

    protected static Ui_InGameControl Control => BallPlayManager.Hud.Control;

    protected static Ui_Zone Zone => Control.zone;

    protected BallPlayManager Manager => table.Manager;

    public void Dispose()
    {
        stand.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Wait(float seconds) => World.Current.Run((int)MathF.Round(seconds * 60));

    protected static Vector2 PlaceOf(Node node) => Phone.ToPixel(node.Position);

    /// <param name="myTurn">The player bats.</param>
    /// <param name="runnersOn">Bases with a runner, from 0 for first.</param>
    protected void Begin(bool myTurn, params int[] runnersOn)
    {
        TouchInput.Current.MultiTouch = false;
        table.Open();
        BallPlayManager.Hud.CameraOn();
        Manager.botPitchSpeedType = BotPitchSpeed.Slow_Gesei;
        BallPlayManager.Teams.GetTeamPitcher(0).ballType =
            [PitchingArsenal.FASTBALL, 0, PitchingArsenal.CURVE, 0, PitchingArsenal.SINKER];
        table.Bat(myTurn);
        foreach (var onBase in runnersOn)
            Manager.field.run.makeChanceRunner(Manager.batter.pBatter, onBase, onBase);
        Manager.currentPickoffNum = 1;
        Control.initStealPickoffControl();
        Wait(0.3f);
    }

    protected void Press(Vector2 pixel)
    {
        TouchInput.Current.Press(0, mouse = pixel);
        World.Current.Step();
    }

    protected void Move(float x, float y)
    {
        TouchInput.Current.Move(0, mouse += new Vector2(x, y));
        World.Current.Step();
    }

    /// <summary>Lets go, so far from where the mouse was.</summary>
    protected void Release(float x = 0, float y = 0)
    {
        TouchInput.Current.Release(0, mouse += new Vector2(x, y));
        World.Current.Step();
    }

    protected void Click(Vector2 pixel)
    {
        Press(pixel);
        Release();
    }

    protected void Click(Node button) => Click(PlaceOf(button));

    /// <summary>Clicks a button that lies over the match and does nothing else.</summary>
    protected void ClickElsewhere()
    {
        var button = new Node("button", BallPlayManager.Hud.Node);
        button.Add<Image>();
        button.Box.Size = new Vector2(100);
        Click(button);
        button.Destroy();
    }

    protected static void Minimise()
    {
        World.Current.SetFocus(false);
        World.Current.Step();
        World.Current.SetFocus(true);
        World.Current.Step();
    }
}

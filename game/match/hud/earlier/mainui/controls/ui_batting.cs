using System.Numerics;

namespace mainui;

/// <summary>
/// The plainer pad that came before <see cref="ui_batting_any"/>: a mark under the finger, a knob, and the swing.
/// </summary>
public class ui_batting : MainPart
{
    private const float FadeTime = 0.15f;

    public Node origin = null!, cursor = null!;

    private readonly FollowedTouch touch = new();

    public void controlDown(Pointer finger)
    {
        if (touch.IsHeld)
            return;
        touch.Take(finger);
        HideSteals();
        Place(cursor, 0, 0);
        origin.LocalPosition = new Vector3(Node.PixelToLocal(finger.Position), 0);
        Fade(origin, 1, FadeTime);
    }

    /// <summary>Moves the knob alone.</summary>
    public void powerSetting(float gx, float gy) =>
        cursor.LocalPosition = new Vector3(Vector2.Clamp(new Vector2(gx, gy), -ui_batting_any.Range, ui_batting_any.Range), 0);

    /// <summary>Takes the mouse's press, wherever it began.</summary>
    public void pressCheck()
    {
        if (Pointers.Current.Find(0) is { } mouse)
            controlDown(mouse);
    }

    protected override void Step()
    {
        if (!touch.IsHeld)
            return;
        if (touch.Follow() == TouchState.Held)
            cursor.LocalPosition = new Vector3(ui_batting_any.Steer(touch.Drag), 0);
        else
            controlRelease();
    }

    private void controlRelease()
    {
        batter.SwingAction();
        Fade(origin, 0, FadeTime);
    }
}

/*
 * Turns a held drag into the aim of a pitch, and the end of the touch into its release. It must be
 * armed by init, which sets the two calls; controlDown then takes one finger, and Step follows it
 * until it ends.
 */
using System.Numerics;

namespace mainui;

/// <summary>The pad for the aim. It is let go once for each pitch.</summary>
public class ui_pitchControl : MainPart
{
    private const float CONTROL_ZONE_RATIO = 2, MAX_WIDTH = 46.5f, MAX_HEIGHT = 58.5f;

    public bool bPitchReleased;

    private readonly FollowedTouch touch = new();
    private Action? callbackPress, callbackRelease;

    public void init(Action press, Action release)
    {
        (bPitchReleased, callbackPress, callbackRelease) = (false, press, release);
        Place(Node, 0, 0);
    }

    /// <summary>
    /// With both calls gone, nothing reaches the pitching panel until the next init.
    /// </summary>
    public void controlCancel()
    {
        touch.Drop();
        callbackPress = callbackRelease = null;
    }

    public void controlDown(Pointer finger)
    {
        // Take comes last, so a finger is taken only if the pad is free and this pitch hasn't been
        // let go.
        if (!bPitchReleased && !touch.IsHeld && touch.Take(finger))
            callbackPress?.Invoke();
    }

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
            Aim(touch.Drag);
        else
            controlRelease();
    }

    /// <summary>After a flipped bat the aim reaches as far as the batter.</summary>
    private void Aim(Vector2 drag)
    {
        // Normally the drag counts up to 71.5 by 83.5, which is 143 by 167 in the zone; in the
        // active bean ball mode it is 176.5 by 128.5, or 353 by 257.
        var beyond = manager.beanBallMode == BeanBallMode.Active ? new Vector2(130, 70) : new Vector2(25);
        var range = new Vector2(MAX_WIDTH, MAX_HEIGHT) + beyond;
        var inside = Vector2.Clamp(drag, -range, range);
        Controls.zone.updatePitcherCursor(inside.X * CONTROL_ZONE_RATIO, inside.Y * CONTROL_ZONE_RATIO);
        Place(Node, inside.X, inside.Y);
    }

    private void controlRelease()
    {
        // Set before the call, so that a pitch clock running out meanwhile finds the pitch begun
        // and starts none.
        bPitchReleased = manager.startPitchEvent = true;
        callbackRelease?.Invoke();
    }
}

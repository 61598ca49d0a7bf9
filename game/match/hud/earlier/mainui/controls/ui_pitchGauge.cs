/*
 * Moves a marker along the bar while the player aims, and gives the grade where it stopped. After
 * init, each Step drives the sweep at a speed taken from the zone's aim, until GetValue clears
 * bStart.
 */
using System.Numerics;

namespace mainui;

/// <summary>The bar that grades a pitch. The farther the aim is from the middle, the faster its marker gets.</summary>
public class ui_pitchGauge : MainPart
{
    public Node curSpr = null!;
    public bool bStart;

    private Vector2 last;
    private float size;

    public GradeSweep Sweep { get; } = new();

    private static Vector2 Aim => new(Controls.zone.pitcherCursorX, Controls.zone.pitcherCursorY);

    public void init(PitchingArsenal selectedPitch)
    {
        (last, size, bStart) = (Aim, Aim.Length(), true);
        Sweep.Start(manager.addControl + manager.GetPitcherData().getBallRealValue(selectedPitch) + 250);
        SetAlpha(Node, 0);
        Fade(Node, 1, 0.2f);
    }

    /// <summary>Stops the marker.</summary>
    public UserControlValue GetValue()
    {
        bStart = false;
        return Sweep.Grade;
    }

    protected override void Step()
    {
        if (!bStart)
            return;
        // The distance and the indicator are worked out again only when the aim has moved.
        if (Aim != last)
        {
            (last, size) = (Aim, Aim.Length());
            manager.pitch.pitchOrigin.indicatorUpdate(last.X, last.Y);
        }

        // An aim in the middle moves the marker by 4 a step; one at (30, 40) is 50 away and moves
        // it by 8.
        Sweep.Step(4 + (0.08f * size));
        Place(curSpr, Sweep.curPosX, 3, -2);
    }
}

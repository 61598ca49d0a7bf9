/*
 * Turns drags on the batting pad into the place of the bat, or into power and direction before
 * that. PadBatting supplies the shared handling of the pad, and the overrides here connect it to
 * this display's zone, labels and animations. InitControl picks the stage: setAdjuster for power
 * and direction, setController for moving the bat. Steer and Range also serve ui_batting, so a
 * change to them alters both pads.
 */
using System.Globalization;
using System.Numerics;

namespace mainui;

/// <summary>The bat of the third display. A new batter begins with the pad for power and direction.</summary>
public class ui_batting_any : PadBatting
{
    private const float CONTROL_ZONE_RATIO = 2.5f, adjust_top_y = 110, adjust_top_x = 55, adjust_bottom_y = -155,
        adjust_bottom_x = 75, BuntAbove = 105;

    /// <summary>
    /// The farthest drag that counts each way. Times CONTROL_ZONE_RATIO it lets the bat move 93
    /// across and 117 up or down from the middle of the zone.
    /// </summary>
    public static readonly Vector2 Range = new(37.2f, 46.8f);

    public Node state = null!, readyLabel = null!;
    public Label[] stateLable = [];
    public AnimationPlayer[] tweener = [];

    private static controlUI Controls => batting_ui_manager.GetInstance!.controlui;

    /// <summary>Moves the zone's bat, and tells how much of the drag counted.</summary>
    public static Vector2 Steer(Vector2 drag)
    {
        // A drag of (50, -20) is cut to (37.2, -20), which puts the bat at (93, -50). The cut drag
        // is returned unscaled, because the caller places its knob by it.
        var inside = Vector2.Clamp(drag, -Range, Range);
        Controls.zone.updateBatterCursor(inside.X * CONTROL_ZONE_RATIO, inside.Y * CONTROL_ZONE_RATIO);
        return inside;
    }

    public override void InitControl(bool bNewBatter, bool bLastBuntTry)
    {
        base.InitControl(bNewBatter, bLastBuntTry);
        // A last bunt try gets the pad for power and direction too, even when the batter isn't
        // new.
        if (bNewBatter || bLastBuntTry)
            setAdjuster();
        else
            setController();
    }

    /// <summary>
    /// Starts the adjust from nothing. While bAdjustFinish is false, ui_timer doesn't let a bot
    /// pitch early, only when its time is up.
    /// </summary>
    public void setAdjuster()
    {
        CameraManager.SetZoomTo(1, FadeTime);
        (controlType, adjuster.IsOn) = (type.Adjust, true);
        bAdjustFinish = state.IsOn = direction.IsOn = readyLabel.IsOn = toggle.IsOn = false;
        Array.ForEach(stateLable, static line => line.Node.IsOn = false);
        PointArrow(0, arrow_init_scale);
        StopTweeners();
        Fade(adjuster, 1, FadeTime);
        Place(adjust_controller, 0, 0);
        batter.resetCursor();
    }

    public override void setController()
    {
        base.setController();
        StopTweeners();
    }

    public override void pushAdjust(Pointer finger)
    {
        foreach (var player in tweener)
        {
            // StopTweeners has disabled the players, so each is enabled again before it plays.
            player.Enabled = true;
            player.Play("pressed");
        }

        Controls.onlyBattingCursor();
        base.pushAdjust(finger);
    }

    /// <summary>One try for each pitch, even if it came too early.</summary>
    public override void Release()
    {
        bControlActive = false;
        base.Release();
    }

    public override void pushBuntToggle()
    {
        base.pushBuntToggle();
        // Until bReadyFinish is set, a change of the bunt toggle begins the adjust anew; after
        // that only the base class acts on it.
        if (!bReadyFinish)
            setAdjuster();
    }

    /// <summary>Reads out what the adjust has changed, line after line.</summary>
    public IEnumerator<Wait> showAdjustState()
    {
        state.IsOn = true;
        (string Format, float Value)[] lines =
        [
            ("POWER {0:0}%", (batter.battingPowerAdjust - 1) * 100), ("CONTACT {0:0}%", (batter.battingSizeRate - 1) * 100),
            ("DIRECTION {0:0}", batter.battingDirectionAdjust),
        ];
        // A rate of 1.1 reads "10%", and a rate of 1 gives 0 and is left out. Labels are paired
        // before the filter, so DIRECTION keeps the third label even when it is the only line.
        foreach (var (label, line) in stateLable.Zip(lines).Where(static pair => pair.Second.Value != 0))
        {
            showstate(label, string.Format(CultureInfo.InvariantCulture, line.Format, line.Value));
            yield return Wait.Seconds(0.5f);
        }

        yield return Wait.Seconds(1.5f);
        state.IsOn = false;
    }

    protected override void MoveBat(Vector2 drag) => Steer(drag);

    protected override void ShowBat(bool isShown) => Controls.zone.battingcursorActive(isShown);

    protected override void ShowReady(bool isShown) => readyLabel.IsOn = isShown;

    protected override void OfferSteals(bool isOffered) => Controls.OfferAllSteals(isOffered);

    protected override (Vector2 Knob, float Arrow)? ReadPad(Vector2 drag)
    {
        // The sideways and downward limits depend on the half: a Y of 60 uses the upper pair,
        // while -200 is cut to -155 and uses the lower one. A Y of 120 is cut to 110, still above
        // BuntAbove, and so gives null instead of a knob.
        var y = Math.Clamp(drag.Y, adjust_bottom_y, adjust_top_y);
        return y > BuntAbove ? null
            : KnobAt(drag.X, y, y > 0 ? new(adjust_top_x, adjust_top_y) : new(adjust_bottom_x, adjust_bottom_y));
    }

    private static void showstate(Label line, string text)
    {
        (line.Text, line.Node.IsOn) = (text, true);
        Place(line.Node, 0, -150);
        Slide(line.Node, 0, 0, 0.5f);
        // The last fade left the line at 0, so it must be made visible before it can fade again.
        SetAlpha(line.Node, 1);
        Fade(line.Node, 0, 0.5f).Delay(0.4f);
    }

    private void StopTweeners() => Array.ForEach(tweener, static player => player.Enabled = false);
}

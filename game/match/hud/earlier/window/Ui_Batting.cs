/*
 * Turns drags into a bat position and knob readings for the adjust control. After initUI has
 * supplied the match, InitControl and setAdjuster both end in setController, which fades the
 * adjuster in. A press goes through pushAdjust to the base class, while MoveBat and ReadPad
 * translate the drag, one for the cursor and one for the knob.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The first batting control. Every pitch begins with the bat; power and bunt take a press of their own.</summary>
public class Ui_Batting : PadBatting
{
    private const float chage_rate = 5, adjust_top_y = 550, adjust_top_x = 275, adjust_bottom_y = -775, adjust_bottom_x = 375;
    private const float BuntAbove = 109;

    private static readonly Vector2 range = new(93, 117);

    public void initUI(BallPlayManager match) => (manager, direction.IsOn, controlType) = (match, false, type.Adjust);

    public override void InitControl(bool bNewBatter, bool bLastBuntTry)
    {
        base.InitControl(bNewBatter, bLastBuntTry);
        setController();
    }

    public void setAdjuster() => setController();

    public override void setController()
    {
        base.setController();
        Fade(adjuster, 1, FadeTime);
    }

    public override void pushAdjust(Pointer finger)
    {
        if (!bControlActive || controlType == type.Bunt)
            return;
        // A setController still waiting to run would start its fade over the press, so it is
        // dropped first.
        CancelCalls(setController);
        LiveControl.onlyBattingCursor();
        (controlType, adjuster.IsOn) = (type.Adjust, true);
        SetAlpha(adjuster, 1);
        base.pushAdjust(finger);
    }

    protected override void MoveBat(Vector2 drag)
    {
        var cursor = Vector2.Clamp(drag, -range, range);
        LiveControl.zone.updateBatterCursor(cursor.X, cursor.Y);
    }

    protected override void ShowBat(bool isShown) => LiveControl.zone.battingcursorActive(isShown);

    protected override (Vector2 Knob, float Arrow)? ReadPad(Vector2 drag)
    {
        // Pad units are fifths of the drag: 540 gives 108 and a reading, while 550 and beyond
        // clamp to 110, above BuntAbove, and give null.
        var y = Math.Clamp(drag.Y, adjust_bottom_y, adjust_top_y) / chage_rate;
        return y > BuntAbove ? null
            : KnobAt(drag.X / chage_rate, y, y > 0 ? new(adjust_top_x, adjust_top_y) : new(adjust_bottom_x, adjust_bottom_y));
    }
}

/*
 * Keeps where the bat and the aim are, and draws the one in use. The pads only store positions
 * through updateBatterCursor and updatePitcherCursor; LateStep then moves the nodes.
 * initBatingControl and initPitchControl choose the side through bAttackControl and set bAvilable,
 * without which LateStep moves nothing. The zone also leaves a trace of each finished pitch and
 * switches to the power bat by size.
 */
using System.Numerics;

namespace mainui;

/// <summary>The strike zone of the third display: the bat while the player bats, the aim while he pitches, and traces.</summary>
public class ui_zone : MainPart
{
    private const float _bat_size_coef = 1.6f, PowerSize = 2.3f, PowerBelow = 0.55f;

    public Node offense = null!, defense = null!, batCursor = null!;
    public Figure batAnim = null!;
    public ui_pitchCursor pitchBall = null!;
    public bool bAttackControl, bAvilable, bPowerMode;
    public float batterCursorX, batterCursorY, pitcherCursorX, pitcherCursorY;

    public void updateBatterCursor(float x, float y) => (batterCursorX, batterCursorY) = (x, y);

    public void updatePitcherCursor(float x, float y)
    {
        (pitcherCursorX, pitcherCursorY) = (x, y);
        // The indicator follows the aim only while the player pitches.
        if (!manager.bMyTurn)
            manager.pitch.pitchOrigin.indicatorUpdate(x, y);
    }

    public void initBatingControl()
    {
        initBattingCursor();
        ShowFrame(true);
        bAttackControl = batCursor.IsOn = bAvilable = true;
    }

    /// <summary>
    /// Leaves bAttackControl and bAvilable as they are, so calling it alone doesn't change which
    /// cursor LateStep moves.
    /// </summary>
    public void initBattingCursor()
    {
        (offense.IsOn, defense.IsOn) = (true, false);
        updateBatterCursor(0, 0);
        Place(batCursor, 0, 0);
    }

    public void battingcursorActive(bool bActive) => batCursor.IsOn = bActive;

    public void initPitchControl()
    {
        (bAttackControl, offense.IsOn, defense.IsOn, bAvilable) = (false, false, true, true);
        (pitcherCursorX, pitcherCursorY) = (0, 0);
        ShowFrame(true);
        // The ball stays disabled until a pitch is chosen and zoneControlState starts it.
        pitchBall.disable();
        pitchBall.SetMove(0, 0);
    }

    public void zoneControlState(PitchingArsenal selectedPitch, int sign)
    {
        ShowFrame(true);
        pitchBall.init(selectedPitch, sign);
    }

    public void zoneSettingByGetSign()
    {
        ShowFrame(false);
        // While the player bats there is no aim to put away, so only the frame goes.
        if (!bAttackControl)
            pitchBall.disable();
    }

    /// <summary>Does nothing: the bat looks the same before and during a pitch.</summary>
    public void battingCursorReady() { }

    public void zoneSettingByFinishPitch(COUNT_TYPE type)
    {
        ShowFrame(true);
        if (manager.bMyTurn)
            battingcursorActive(false);
        // The casts cut towards zero, so 12.9 becomes 12 and -12.9 becomes -12. A type other than
        // the two strikes gets the ball's picture.
        zoneSetTrace((int)pitcher.arriveX, (int)pitcher.arriveY, type switch
        {
            COUNT_TYPE.Strike => "zone_strike_h",
            COUNT_TYPE.StrikeOut => "zone_strikeout",
            _ => "zone_ball_h",
        });
    }

    /// <summary>
    /// The trace hangs under the zone's node, so x and y count from the zone's middle; it removes
    /// itself after 1.5 seconds.
    /// </summary>
    public void zoneSetTrace(int x, int y, string name)
    {
        var trace = Util.Load2("MainGame/prefabs/gameUI/trace_prefab", Node, new Vector3(x, y, 0));
        trace.Get<NamedPicture>()!.spriteName = name;
        trace.Destroy(1.5f);
    }

    /// <summary>
    /// Ends power mode for the batter and the zone together. The colour has to be reset here,
    /// because the normal bat's size update changes only its blue part.
    /// </summary>
    public void setBattingCursorInit()
    {
        batter.setPowerBatting(bPowerMode = false);
        batAnim.Color = Color.White;
    }

    public void setBattingCursorAnim() => batAnim.State.Play(0, bPowerMode ? "Secondary" : "Primary");

    /// <summary>A bat that shrinks turns yellow, and below a certain size becomes the power bat.</summary>
    public void batSizeUpdate(float rate1, float rate2, bool bColor)
    {
        // A normal bat with rates 0.8 and 1 gets size 1.28 and a blue of 0.6. The power bat
        // ignores rate1 here and grows no larger than 2.3.
        var size = bPowerMode ? MathF.Min(rate2, 1) * PowerSize : rate1 * _bat_size_coef * rate2;
        batAnim.Node.LocalScale = new Vector3(size, size, 1);
        batAnim.Color = bPowerMode ? Color.White : batAnim.Color with { B = Math.Clamp(1 - ((1 - rate1) * 2), 0, 1) };
        // rate1 has to cross 0.55 to switch: below it the normal bat becomes the power bat, above
        // it the power bat turns back, and at exactly 0.55 either stays.
        if (bPowerMode ? rate1 <= PowerBelow : rate1 >= PowerBelow)
            return;
        // The batter and the animation are told only at a switch, so the animation doesn't restart
        // with each update.
        batter.setPowerBatting(bPowerMode = !bPowerMode);
        setBattingCursorAnim();
    }

    protected override void LateStep()
    {
        if (bAvilable && bAttackControl)
            Place(batCursor, batterCursorX, batterCursorY);
        else if (bAvilable)
            pitchBall.SetMove(pitcherCursorX, pitcherCursorY);
    }

    private void ShowFrame(bool isShown) => manager.battingview.zoneUI.setZoneActive(isShown);
}

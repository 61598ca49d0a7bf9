/*
 * Shows a pitch in the strike zone, from the cursor that picks its place to the trace it leaves.
 * SetActive turns the display on or off with the ball disabled, and InitRotate enables the ball
 * once its spin is set. SetPitchCursor shows the zone, then SetArrivePos starts Arrive, which
 * loads a trace and has zoneTrace.init pick its pictures from the match. Arrive ends by hiding the
 * zone, so the next pitch needs SetPitchCursor again.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>The strike zone of the second display: the spinning ball, the cursors, and the trace of each pitch.</summary>
public class PitchUI : EarlierPart
{
    private const string Marks = "MainGame/prefabs/gameUI/";

    public Node _active = null!, _zoneActive = null!, ballCursor = null!, traceObj = null!, pCursor = null!, blink = null!;
    public ui_pitchCursor ballObj = null!;
    public pitchTimer timerObj = null!;
    public float xPosition, yPosition = -192, size;

    public void SetActive(bool bActive)
    {
        if (bActive)
            ControlPitchingUI.InitTimer();
        (_active.IsOn, ballObj.Enabled) = (bActive, false);
    }

    public void SetTrace(bool bActive) => traceObj.IsOn = bActive;

    public void SetMove(float x, float y)
    {
        Place(ballCursor, x, y);
        // The distance from the middle: a move to 30, 40 gives 50.
        size = new Vector2(x, y).Length();
    }

    public void InitRotate(BallMoveType type, PitchingArsenal ballType, int sign)
    {
        ballObj.InitRotate(type, ballType, sign);
        ballObj.Enabled = true;
    }

    public void SetPitchCursor(bool bActive, float x, float y)
    {
        // The assignment switches the zone either way; a call that hides it stops here and its x
        // and y go unused.
        if (!(_zoneActive.IsOn = bActive))
            return;
        // Undoes what Arrive did to the cursor, which it leaves paler and with the blink off.
        blink.IsOn = true;
        Util.ChangeChildObjColor(pCursor, Color.White);
        Place(pCursor, x, y);
    }

    public void SetArrivePos(BallPlayManager match, float x, float y) => Run(Arrive(match, new Vector3(x, y, -0.001f)));

    public void SetPitchUIInitPos(bool bvState, bool bLeftPitcher)
    {
        (xPosition, yPosition) = bvState ? (bLeftPitcher ? -9 : 37, 17) : (0, -192);
        Place(Node, xPosition, yPosition);
    }

    /// <summary>
    /// The K mark comes at 0.5 seconds and lives 0.9, so it goes together with the trace and the
    /// zone at 1.4.
    /// </summary>
    private IEnumerator<Wait> Arrive(BallPlayManager match, Vector3 place)
    {
        Util.ChangeChildObjColor(pCursor, Color.White.WithAlpha(0.75f));
        blink.IsOn = false;
        var trace = Util.Load2(Marks + (match.bMyTurn ? "tracePrefab_h" : "tracePrefab_p"), traceObj, place);
        trace.Get<zoneTrace>()!.init(match);
        if (!match.bMyTurn && match.pitcher.userControlValue <= UserControlValue.Good)
            Util.Load2(Marks + "traceZoneHitPrefab", traceObj, pCursor.LocalPosition).Destroy(0.5f);

        // Read before the wait, so that a count that changes in the next half second can't alter
        // the verdict on this pitch.
        var isStrikeOut = match.nStrikeCount >= 2 && match.bStrikeCheck;
        yield return Wait.Seconds(0.5f);
        if (isStrikeOut)
            Util.Load2(Marks + "traceKPrefab", traceObj, place).Destroy(0.9f);
        yield return Wait.Seconds(0.9f);
        SetPitchCursor(false, 0, 0);
        trace.Destroy();
    }
}

/// <summary>The mark where a pitch arrived, with its call and the grade of the player's own.</summary>
public class zoneTrace : Component
{
    public NamedPicture grade = null!, gradeWhite = null!, circle = null!, call = null!;

    public static void setSprite(NamedPicture spr, string name) => spr.ShowAtOwnSize(name);

    public void init(BallPlayManager manager)
    {
        var called = manager.bStrikeCheck ? "zone_strike" : "zone_ball";
        if (manager.bMyTurn)
        {
            setSprite(circle, called + "_h");
            return;
        }

        setSprite(call, called);
        var earned = manager.pitcher.userControlValue;
        // A perfect pitch shows its call alone; the grade and circle pictures stay as they were.
        if (earned == UserControlValue.Perfect)
            return;
        // Bad gives zone_bad and zone_bad_circle; a grade without a case of its own counts as
        // good.
        var name = earned switch { UserControlValue.Bad => "zone_bad", UserControlValue.Miss => "zone_miss", _ => "zone_good" };
        setSprite(grade, name);
        setSprite(gradeWhite, name);
        setSprite(circle, name + "_circle");
    }
}

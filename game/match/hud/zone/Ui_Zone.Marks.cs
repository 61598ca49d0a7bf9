/*
 * Draws the traces of a pitch in flight, the mark where it ended and the numbered memory of
 * earlier pitches. A trace is begun at its start, moved to the arrival point and faded by separate
 * calls, so BeginTrace must come first. zoneSetTrace then leaves the mark, may replay the break
 * from the start that SetBallTraceActive stored, and adds the pitch to the memory. The memory
 * stays hidden until BallMemoryShow and goes again by timer or by call.
 */
using System.Numerics;

namespace LateInnings;

// Where a pitch seems to go, where it went, and where those before it went.
public partial class Ui_Zone
{
    private const float ReplayDelay = 0.2f, ReplayTime = 0.5f, MemoryTime = 2;

    /// <summary>Beginners see once more how a pitch broke.</summary>
    private static bool ReplaysBreak =>
        manager.bMyTurn && manager.pitcher.selectedBallIndex != PitchingArsenal.FASTBALL &&
        manager.pitcher.missControlType == MissControlType.None &&
        Ui_JoyStick.IsOffered(GameConfig.Enable_Pitch_Guide, GameConfig.Pitch_Guide_Max_Stadium);

    public void SetBallTraceActive(bool bActive, float x, float y, bool bWildPitch)
    {
        BeginTrace(ball_trace, bActive, x, y, bWildPitch);
        // Kept for the replay in ShowMark, as the trace itself will have moved by then.
        if (bActive)
            ballStartPosition = ball_trace.Node.LocalPosition;
    }

    public void SetBallTraceActive_P(bool bActive, float x, float y, bool bWildPitch) =>
        BeginTrace(ball_trace_p, bActive, x, y, bWildPitch);

    public void SetBallTraceShow() => ball_trace.Alpha = 0.7f;

    public void SetBallTraceOff() => ball_trace.Alpha = 0;

    public void SetBallTraceMove(bool bStraight, float timeLeft) => BreakTrace(ball_trace, bStraight, timeLeft);

    public void SetBallTraceMove_P(bool bStraight, float timeLeft) => BreakTrace(ball_trace_p, bStraight, timeLeft);

    public void SetBallTraceAlpha(float arriveTime) => Fade(ball_trace, 0.5f, 1, arriveTime);

    public void SetBallTraceAlpha_P(float arriveTime) => Fade(ball_trace_p, 0, 1, arriveTime);

    public void zoneSetTrace(float x, float y, COUNT_TYPE type)
    {
        var name = type switch
        {
            COUNT_TYPE.Strike => "zone_strike_h",
            COUNT_TYPE.StrikeOut => "zone_strikeout",
            _ => "zone_ball_h",
        };
        var (mark, seconds) = (Make(name, marks, x, y), type == COUNT_TYPE.StrikeOut ? 3 : 1.5f);
        // The mark's life is counted from here, whether or not the routine below gets to run.
        mark.Destroy(seconds);
        RunIfShown(ShowMark(mark, seconds));
        BallMemoryAdd((int)x, (int)y, type is COUNT_TYPE.Strike or COUNT_TYPE.StrikeOut);
    }

    public void DestroyTrace() => marks.DestroyChildren();

    public void SetBallType(string type, int speed)
    {
        (ball_type.Text, ball_speed.Text) = (type, Util.GetPitchSpeed(speed));
        Util.SetLoadFont_Ingame2(ball_type, type);
    }

    public void BallMemoryAdd(int x, int y, bool bStrike)
    {
        ShowMemory(0);
        // The number is raised before it is written, so the first pitch after BallMemoryInit is 1.
        Make(bStrike ? "zone_memory_s" : "zone_memory_b", MemoryObj.Node, x, y).Find<Label>()!.Text = $"{++ballMemoryNum}";
    }

    public void BallMemoryInit()
    {
        ballMemoryNum = 0;
        ShowMemory(0);
        MemoryObj.Node.DestroyChildren();
    }

    public void BallMemoryShow(bool bMyTurn)
    {
        if (ballMemoryNum == 0)
            return;
        bHideMemory = false;
        ShowMemory(1);
        // On the player's own turn the memory goes by itself after two seconds; otherwise it stays
        // until BallMemoryHide is called.
        if (bMyTurn)
            After(MemoryTime, BallMemoryHide);
    }

    public void BallMemoryHide()
    {
        // A second call while the memory fades, or after, does not start the fade again.
        // BallMemoryShow clears the flag.
        if (!bHideMemory)
            Fade(MemoryObj, MemoryObj.Alpha, 0, 0.25f);
        bHideMemory = true;
    }

    public void hitEffectOn(bool bHomerun, bool bLeft)
    {
        var motion = !bHomerun ? "Text_Hit" : RandomSource.Looks.Range(0, 2) == 0 ? "Text_Homerun" : "Text_Smash";
        // Follows the pitch fully sideways but by half in height, around 200: an arrival at a
        // height of 60 puts the word at 230.
        hitComicAnim.Node.LocalPosition = new Vector3(manager.pitcher.preArriveX, 200 + (manager.pitcher.preArriveY * 0.5f), 0);
        hitComicAnim.Play(motion, "Controls." + motion);
        After(bHomerun ? 0.8f : 0.65f, hitEffectOff);
    }

    public void hitEffectOff() => hitComicAnim.Node.IsOn = false;

    /// <summary>The trace begins where the pitch would arrive without the part of its break that is still to come.</summary>
    private static void BeginTrace(Group trace, bool bActive, float x, float y, bool bWildPitch)
    {
        // The fade runs on the group and the movement on its node, so both must be stopped or the
        // last pitch would go on moving this trace.
        trace.StopTweens();
        trace.Node.StopTweens();
        (trace.Node.IsOn, trace.Alpha) = (bActive, 0);
        if (!bActive)
            return;
        var pitcher = manager.pitcher;
        // An aim of (10, 0) with a break of (-20, -40) and a rate of 0.25 starts at (5, -10). A
        // wild pitch starts with its whole break.
        var share = bWildPitch ? 1 : pitcher.GetPreBreakRate();
        trace.Node.LocalPosition = new Vector3(x + (share * pitcher.preHenkaX), y + (share * pitcher.preHenkaY), 0);
    }

    private static void BreakTrace(Group trace, bool bStraight, float seconds)
    {
        // A straight pitch stays where it began. The casts drop the fractions just as
        // zoneSettingByFinishPitch does, so the trace ends where the mark will appear.
        if (!bStraight)
            trace.Node.MoveLocalTo(new Vector3((int)manager.pitcher.preArriveX, (int)manager.pitcher.preArriveY, 0), seconds);
    }

    private static void Fade(Group group, float from, float to, float seconds)
    {
        group.Alpha = from;
        group.Change("alpha", seconds, share => group.Alpha = float.Lerp(from, to, share));
    }

    private void ShowMemory(float alpha)
    {
        // A waiting hide or a running fade from an earlier showing would otherwise change the
        // opacity set below.
        CancelCalls(BallMemoryHide);
        MemoryObj.StopTweens();
        MemoryObj.Alpha = alpha;
    }

    private IEnumerator<Wait> ShowMark(Node mark, float seconds)
    {
        ball_type_Object.LocalPosition = mark.LocalPosition;
        util_alpha.ShowFor(ball_type_Object, seconds);
        if (ReplaysBreak)
        {
            // The mark waits until the replay is over, so that it does not give away the end.
            mark.IsOn = false;
            ball_trace.Node.StopTweens();
            (ball_trace.Node.LocalPosition, ball_trace.Node.IsOn, ball_trace.Alpha) = (ballStartPosition, true, 1);
            yield return Wait.Seconds(ReplayDelay);
            // Aims at the label's place, set from the mark above, because the mark may have been
            // destroyed during the wait.
            ball_trace.Node.MoveLocalTo(ball_type_Object.LocalPosition, ReplayTime).With(Ease.Linear);
            yield return Wait.Seconds(ReplayTime);
            (ball_trace.Node.IsOn, ball_trace.Alpha) = (false, 0);
            // The replay uses up 0.7 seconds of the mark's life: of 1.5 seconds 0.8 are left, and
            // of 3 seconds 2.3.
            seconds -= ReplayDelay + ReplayTime;
        }

        // DestroyTrace may have removed the mark while the replay ran.
        if (mark != null)
            util_alpha.ShowFor(mark, seconds);
    }
}

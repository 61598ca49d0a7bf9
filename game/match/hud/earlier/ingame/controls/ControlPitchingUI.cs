/*
 * Takes the aim and the timing of a pitch. SetActive opens the pad, and InitTimer starts the Sweep
 * that Step moves along the bar. Letting go reaches setRelease, which checks that a throw is
 * allowed and calls releasePitching; that freezes the bar, gives the grade to the pitcher and runs
 * Blink and Throw side by side. Throw shows the result, clears the pad and, outside
 * bPvpModeOrvane, sets the pitcher going.
 */
namespace baseballplay;

/// <summary>A pad for the aim. Letting go stops the bar, which grades the pitch, and throws it.</summary>
public class ControlPitchingUI : DragPad
{
    private const float Gain = 4;

    public Node dragLight = null!, timerObj = null!, timerOrigin = null!, curSpr = null!, missSpr = null!;
    public Image perfectLight = null!;
    public bool bTimerOn;
    public UserControlValue value;

    public static ControlPitchingUI? Instance_ { get; private set; }

    public GradeSweep Sweep { get; } = new();

    public static void SetActive(bool bActive, BallPlayManager _manager, bool fade)
    {
        // The timer is tested before the assignment, so a refused opening leaves the pad as it
        // was; hiding isn't refused.
        if (Instance_ is not { } control || (bActive && _manager.pitcher.bPitchTimerOn) || !(control._active.IsOn = bActive))
            return;
        control.manager = _manager;
        control.init();
    }

    public static void InitTimer()
    {
        if (Instance_ is not { } control)
            return;
        Place(control.timerOrigin, 0, 30);
        control.timerObj.IsOn = control.curSpr.IsOn = control.bTimerOn = true;
        control.missSpr.IsOn = control.perfectLight.IsVisible = false;
        control.Sweep.Start(control.pitcher.pPitcher.controlValue);
    }

    public static void TimerDeactive() => Instance_?.timerObj.IsOn = false;

    /// <summary>Does nothing: only the finger moves this cursor.</summary>
    public static void setPitchCursor(float x, float y) { }

    public void init()
    {
        CentreCursor();
        dragLight.IsOn = false;
        manager.pitch.pitchOrigin.setIndicator(pitcher);
    }

    public override void setDown(Pointer finger)
    {
        dragLight.IsOn = true;
        base.setDown(finger);
    }

    public void setRelease()
    {
        // Done ahead of the checks, so the drag ends even when no pitch may be thrown.
        dragLight.IsOn = bCursorMove = false;
        if (manager.bMyTurn || pitcher.bRelease || pitcher.bPitchTimerOn)
            return;
        manager.pitch.pitchOrigin.releaseIndicator();
        _active.IsOn = false;
        releasePitching();
        pitcher.bCatcherMoveFlag = true;
    }

    public void releaseTimer() => releasePitching();

    public void releasePitching()
    {
        // Step no longer moves the mark after this, so it stands where the grade was taken.
        bTimerOn = false;
        pitcher.setUserControlValue2(value = Sweep.Grade);
        Run(Blink());
        Run(Throw());
    }

    protected override void Created() => Instance_ = this;

    protected override void Destroyed() => Instance_ = ReferenceEquals(Instance_, this) ? null : Instance_;

    protected override void Step()
    {
        base.Step();
        if (!bTimerOn)
            return;
        Sweep.Step(Gain);
        Place(curSpr, Sweep.curPosX, 3, -2);
    }

    private IEnumerator<Wait> Blink()
    {
        for (var step = 1; step <= 6; step++)
        {
            yield return Wait.Seconds(0.05f);
            // Off at steps 1, 3, 5 and 6 and on at 2 and 4: two blinks, ending hidden.
            curSpr.IsOn = step is 2 or 4;
        }
    }

    private IEnumerator<Wait> Throw()
    {
        if (value == UserControlValue.Miss)
            missSpr.ShowAnew();
        // A perfect pitch waits for the whole Flash, 8 times 0.1 or 0.8 seconds; other grades wait
        // 0.5.
        yield return value == UserControlValue.Perfect ? Run(Flash()) : Wait.Seconds(0.5f);
        Place(cursor, 0, 0, -0.1f);
        timerObj.IsOn = _active.IsOn = false;
        if (!Mode.bPvpModeOrvane)
            pitcher.startPitchingAnim();
    }

    private IEnumerator<Wait> Flash()
    {
        for (var step = 0; step < 8; step++)
        {
            // Lit on even steps, so the last one, 7, leaves the light off.
            perfectLight.IsVisible = step % 2 == 0;
            yield return Wait.Seconds(0.1f);
        }
    }
}

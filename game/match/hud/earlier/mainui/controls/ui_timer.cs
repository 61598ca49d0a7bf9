namespace mainui;

/// <summary>The pitch clock of the third display. A bot pitches by it as soon as the batter has set his power.</summary>
public class ui_timer : MainPart
{
    public const int max_time = 8;
    private const float FadeTime = 0.2f;

    public Label timerLabel = null!;
    public int curTime = max_time;
    public bool bMyTurn, bTimerUpdate;

    private float timeCheck;

    /// <summary>Shows the clock. It counts from <see cref="timerstart"/> on.</summary>
    public void initTimer()
    {
        (manager.startPitchEvent, bMyTurn) = (false, manager.bMyTurn);
        ShowTime(max_time);
        Fade(Node, 1, FadeTime);
    }

    public void timerstart() => (curTime, timeCheck, bTimerUpdate) = (max_time, 0, true);

    public void timerstop() => (curTime, timeCheck, bTimerUpdate) = (0, 0, false);

    /// <summary>A pitch that it was about to start isn't thrown either.</summary>
    public void stopTimer()
    {
        Fade(Node, 0, FadeTime);
        StopRoutines();
        timerstop();
    }

    protected override void Created()
    {
        Place(Node, 0, batting_ui_manager.Top - 156);
        SetAlpha(Node, 0);
    }

    protected override void Step()
    {
        if (!bTimerUpdate || (timeCheck += Clock.Step) < 1 - (Clock.Step / 2))
            return;
        timeCheck = 0;
        ShowTime(--curTime);
        var bat = Controls.battingControl_any;
        if (bMyTurn && curTime == 1)
            bat.setAdjustFinishReady();
        if (curTime < 1 || (bMyTurn && !Mode.bPvpModeOrvane && bat.bAdjustFinish))
            Run(timerFinish());
    }

    private void ShowTime(int seconds) => timerLabel.Text = bMyTurn ? "WAITING" : $"TIMER : {seconds}";

    private IEnumerator<Wait> timerFinish()
    {
        bTimerUpdate = false;
        Fade(Node, 0, FadeTime);
        if (manager.startPitchEvent || (Mode.bPvpModeOrvane && bMyTurn))
            yield break;
        manager.startPitchEvent = true;
        if (Mode.bPvpModeOrvane)
            manager.ai_RandomPitch();
        yield return Wait.Seconds(FadeTime);
        if (Mode.bPvpModeOrvane)
            manager.startMyPitch();
        else
            manager.startOtherPitch();
    }
}

/*
 * Leads from one half inning to the next and in and out of the quick simulation.
 * setChangeInning(true) closes a half and checks whether the match is over; setChangeInning(false)
 * sends the fielders out and starts startInningDelay. That ends in endStartInning, which restores
 * the speed and goes on to the batting view or, in quick play, back to the simulation. halfStart
 * holds the running opening, so that it is finished once, by time or by setInningChangeSkip.
 */
namespace baseballplay;

// Half innings of which only the chances are played. No match is played so at present.
public partial class BallPlayManager
{
    private const float FastSpeed = 2;
    private const float LongestLoad = 10;

    private Routine? halfStart;

    public void setChangeInning(bool changeInning)
    {
        if (changeInning)
        {
            field.setTimeScale(FastSpeed, false);
            field.setBenchFielding();
            resetCount();
            // Clearing the outs first does no harm, as checkEndGame goes by runs and innings
            // alone. When it is true, it has also marked the scoreboard.
            bGameSet = checkEndGame();
            After(4, changeInningSetting);
            return;
        }

        field.initFieldVector(0, 0);
        field.initFieldWhenChangeInning();
        foreach (var fielder in field.fielder)
            fielder.setDstPos(bMyHome ? Park.first_benchX : Park.third_benchX);
        playState = PlayState.PLAY_START_INNING;
        // Only early innings wait for the fielders to be made: the first, or the first nine
        // against a real opponent. Later ones have just the fixed delay.
        halfStart = Run(startInningDelay(nInningCount < (Mode.bPvpModeOrvane ? 10 : 2)));
    }

    public void changeInningSetting() { } // the next half sets itself up

    public IEnumerator<Wait> startInningDelay(bool bStart)
    {
        if (bStart)
            yield return Run(WaitForFielders(0.3f));
        yield return Wait.Seconds(1.5f);
        yield return Wait.Seconds(1);
        endStartInning();
    }

    /// <summary>Looks every so many seconds whether the nine, who are made one a step, are there.</summary>
    public IEnumerator<Wait> WaitForFielders(float interval)
    {
        // Gives up after LongestLoad, so a half starts even if the fielders never report. At 0.3
        // that is 34 looks at most.
        for (var waited = 0f; !bFielderLoadComp && waited < LongestLoad; waited += interval)
            yield return Wait.Seconds(interval);
    }

    public void endStartInning()
    {
        // Null means that the half is already under way, so a late skip does nothing.
        if (halfStart == null)
            return;
        halfStart = null;
        // Takes back what the third out raised in CountOut.
        bThreeOutChange = false;
        field.setTimeScale(PlaySpeed, false);
        if (Mode.bSimulationQuickPlay)
            Run(backToSimulation());
        else
            returnBattingView();
    }

    public void setInningChangeSkip()
    {
        // Stopped first, or the opening would run on beside the half that starts now.
        halfStart?.Stop();
        endStartInning();
    }

    public IEnumerator<Wait> startNineTwoDelay()
    {
        yield return Wait.Seconds(0.3f);
    }

    public void nineTwoNextRoundSetting(int count)
    {
        // Later calls must not set the strikes again while the round is being played.
        if (bNextRoundInit)
            return;
        bNextRoundInit = true;
        returnBattingView();
        nStrikeCount = count;
    }

    public IEnumerator<Wait> setFastResult()
    {
        yield return Wait.Seconds(0.3f);
        setChangeBack();
        yield return Wait.Seconds(1);
        // Has to be off before play resumes, or endStartInning would send the next half back to
        // the simulation.
        Mode.bSimulationQuickPlay = false;
        returnBattingView();
    }

    public IEnumerator<Wait> setFastNextInning()
    {
        yield return Wait.Seconds(0.5f);
        Run(backToSimulation());
    }

    public void setChangeBack()
    {
        // Undoes the field view that simulationBackSetting has chosen.
        CameraManager.ChangeCamera(_BATTINGVIEW, BATTINGVIEW_CAMERA_INITX, BATTINGVIEW_CAMERA_INITY);
        CameraManager.SetBatterCamera(false);
        CameraManager.SetCameraLayer("BATTINGFIELD_LAYER");
    }

    public void initInning(bool bStartGame)
    {
        initInningParameter(bStartGame);
        battingview.setBoardInit(bStartGame);
    }

    public void setChangeEvent()
    {
        CameraManager.ChangeCamera(_FIELDVIEW, Park.moundX, Park.moundY);
        foreach (var fielder in field.fielder)
            fielder.Node.Position = default;
        playState = PlayState.PLAY_CHANGE_PLAYER;
    }

    // The rules of a half place its runners, and nobody is ever replaced: there is nothing to set up for these.
    public void tieBreakerInit() { }
    public void twoOutBaseLoadModeInit() { }
    public void pitcherChangeSetting() { }
    public void batterChangeSetting() { }
    public void fielderChangeSetting() { }
    public void runnerChangeSetting() { }
}

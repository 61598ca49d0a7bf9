namespace baseballplay;

// Whole innings that are simulated until there is a chance to play. No match is played so at present.
public partial class BallPlayManager
{
    public void setChanceMode() => Run(waitChanceModeToNextStep());

    public IEnumerator<Wait> waitChanceModeToNextStep()
    {
        yield return Run(WaitForFielders(0.2f));
        setBasicBattingViewCamera(true);
        bCurrentChanceModeState = simualtorChangeInning = true;
        lastChanceScore = getOffeseScore();
        chanceCount = 0;
        batter.Node.IsOn = pitcher.Node.IsOn = true;
        batter.readyAnim();
        returnBattingView();
    }

    /// <summary>Whether a play has ended the chance, so that the simulation goes on.</summary>
    public bool checkChanceModeEnd(int result)
    {
        if (!Mode.bOnlyChanceMode)
            return false;
        if (!bCurrentChanceModeState)
        {
            chanceCount++;
            return false;
        }

        bCurrentChanceModeState = false;
        Run(backToSimulation());
        return true;
    }

    public IEnumerator<Wait> backToSimulation()
    {
        yield return Wait.Seconds(1);
        simulationBackSetting();
        Mode.bSimulationQuickPlay = true;
    }

    public void simulationBackSetting()
    {
        field.bHomerunCeremony = false;
        field.setFireWorkDeActive();
        ShowActors(false);
        CameraManager.ChangeCamera(_FIELDVIEW, Park.moundX, Park.moundY);
        playState = PlayState.PLAY_FAST_INNING_SIMUL;
    }

    public void backToActionSetting() => ShowActors(true);

    public void fieldCharacterInit()
    {
        foreach (var fielder in field.fielder)
            PutAway(fielder.Node);
        foreach (var runner in field.run.runner)
            PutAway(runner?.Node);
        field.judge.InitPosition();
    }

    public void syncRunner() { } // nothing was simulated that they would have to catch up with

    public void fastInnintSimulFrame() { } // no inning is skipped step by step

    private static void PutAway(Node? actor)
    {
        if (actor == null)
            return;
        actor.LocalPosition = default;
        actor.IsOn = false;
    }

    private void ShowActors(bool visible)
    {
        battingview.Node.IsOn = field.run.Node.IsOn = field.judge.Node.IsOn = visible;
        foreach (var fielder in field.fielder)
            fielder.Node.IsOn = visible;
    }
}

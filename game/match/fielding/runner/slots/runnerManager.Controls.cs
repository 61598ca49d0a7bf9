namespace LateInnings;

// A throw to one base is the moment to dash for another.
public partial class runnerManager
{
    /// <summary>Offers a dash to a runner whom the throw leaves alone.</summary>
    /// <param name="posIndex">Who throws.</param>
    public void runnerGrounderDelayGoingCheck(int posIndex)
    {
        field.infieldGoingCheck = true;
        field.infieldGoingTime = (float)Clock.Real;
        if (bStealBase || bRunnerWalk || bWildPitchRunning || bPickOff || field.nThrowingTime > 0)
            return;
        if (field.nTargetIndex is First or Second)
        {
            if (field.grounder)
                OfferBehindThrow(field.nTargetIndex == First);
        }
        else if (field.nTargetIndex is Third or Home && posIndex > CPlayer._SHORTSTOP && !IsTaken(Second))
        {
            OfferToBatter();
        }
    }

    private void OfferBehindThrow(bool secondToo)
    {
        if (getRunner(Third) is { } runner)
        {
            if (runner.state == RunState.STANDBY)
                runner.infieldRunshCheckOn();
        }
        else if (secondToo && getRunner(Second) is { state: RunState.STANDBY } follower)
        {
            follower.infieldRunshCheckOn();
        }
    }

    /// <summary>Who hasn't reached first base yet gets the offer there.</summary>
    private void OfferToBatter()
    {
        if (getRunner(First) is not { } runner)
        {
            if (getDestRunner(First) is { } coming)
                coming.bDelayedRushButton = true;
        }
        else if (runner.state is RunState.FIRSTBASE_SAFE or RunState.STANDBY)
        {
            runner.infieldRunshCheckOn();
        }
    }
}

/*
 * Credits a runner with hits, errors and runs, in the field's totals and through Manager.
 * checkBaseHit sorts a batter who reached a base into strikeout, error or hit, while
 * checkBaseHitButOut credits what he had before an out. bHitCheck and bErrorCheck keep a hit or
 * error from being counted twice. bErrorRunner, settled here, later decides in setAddScore whether
 * the run also raises getAddErrScore, so ComeHome calls checkBaseHit first.
 */
namespace LateInnings;

// Hits, errors and runs that he is credited with.
public partial class Runner
{
    /// <summary>From here on an error is so hard to avoid that the batter has earned his base.</summary>
    private const int HardPlay = 6;

    private bool IsCredited => IsBatter && !run.bStealBase && !run.bRunnerWalk;

    /// <summary>He stands on a base: a hit, or somebody's error.</summary>
    public void checkBaseHit()
    {
        if (!IsCredited)
            return;
        // Tested before the error flag, so a strikeout stays one even when an error happened in
        // the play.
        if (run.bNotOutRunning)
        {
            field.chanceResult = SimulResultState.StrikeOut;
            Manager.strBatterResult = "strike out not out";
        }
        else if (field.bErrorFlag)
        {
            CreditError();
        }
        else
        {
            bErrorRunner = false;
            if (bHitCheck)
                return;
            // Set before the hit is certain, so a second call during the wait in checkHitProcess
            // starts no second count.
            bHitCheck = true;
            if (Ball.step != BallStep.BALL_HIT || Ball.bBound)
                addHitState();
            else
                Run(checkHitProcess());
        }
    }

    /// <summary>Waits until the ball has come down: it may still be caught.</summary>
    public IEnumerator<Wait> checkHitProcess()
    {
        yield return Wait.Until(() => Ball.step != BallStep.BALL_HIT || Ball.bBound || Ball.bBallCatched, LongestWait);
        // A catch ends the wait as well, so the out must be ruled out before the hit is credited.
        if (!field.bOutByFlyball)
            addHitState();
    }

    public void addHitState()
    {
        field.chanceResult = SimulResultState.Single + currentPos;
        if (Manager.setHitCount(currentPos, true) && field.bGrounderAvailble)
            Manager.checkInfieldHitMission();
    }

    /// <summary>Out further on: the bases before still count.</summary>
    public void checkBaseHitButOut()
    {
        // Out at first leaves no earlier base to credit; out at third still gives the hit as far
        // as second.
        if (!IsCredited || destPos == First)
            return;
        bErrorRunner = field.bErrorFlag;
        if (bErrorRunner)
            CountError(true, field.chanceResult);
        else
            CountHit(destPos - 1, false, field.chanceResult);
    }

    public void setAddScore()
    {
        field.bReturnBattingView = false;
        field.tempAddScore = ++field.getAddScore;
        if (IsBatter && !Ball.bHomeRunCall)
            Manager.insideparkHRChecker = true;
        if (!bErrorRunner)
            field.getAddErrScore++;
        // ComeHome leaves lastPos alone, so this is a base he held earlier, not Home.
        run.runnerLastPos[arrayIndex] = lastPos;
        run.runnerRunScore[arrayIndex] = true;
        run.runnerData[arrayIndex] = pRunner;
        if (lastPos == Third && field.bOutofInfield)
            setBench(RunState.ADD_SCORE, RunnerOutMotion._NORMAL, 1);
        else
            setBench(RunState.ADD_SCORE, RunnerOutMotion._HOME_CEREMONY1 + RandomSource.Looks.Range(0, 2), 1.5f);
    }

    public void addScoreFrame()
    {
        Move();
        if (curTime > maxTime)
            Leave(field.bHomerunCeremony ? 4 : 3.5f);
    }

    private void CreditError()
    {
        if (currentPos == First)
        {
            // With errorValue 5 he becomes an error runner without a hit; with 6 a hit is
            // credited. The error is counted either way.
            if (field.errorValue < HardPlay)
                bErrorRunner = true;
            else
                CountHit(-1, true, SimulResultState.BoundError);
            CountError(false, SimulResultState.CatchError);
        }
        else if (!bErrorRunner)
        {
            // The error gave him the last base, so on second he is credited with a hit to first
            // only. After an infield throwing error no hit is added.
            if (!field.bInfieldThrowErrorFlag)
                CountHit(currentPos - 1, true, SimulResultState.SingleOneError + currentPos - Second);
            // Read after CountHit, so bHitCheck covers a hit credited just now or earlier.
            CountError(bHitCheck, field.bInfieldThrowErrorFlag ? SimulResultState.ThrowError : SimulResultState.CatchError);
        }
    }

    private void CountHit(int bases, bool mayBeChoice, SimulResultState result)
    {
        // The first credit wins: a later call changes neither chanceResult nor the count.
        if (bHitCheck)
            return;
        bHitCheck = true;
        field.chanceResult = result;
        Manager.setHitCount(bases, mayBeChoice);
    }

    private void CountError(bool isWithHit, SimulResultState result)
    {
        if (bErrorCheck)
            return;
        bErrorCheck = true;
        field.chanceResult = result;
        Manager.setErrorCount(isWithHit);
    }
}

/*
 * Takes runners out of the play and walks them off. A force is found either by moveFrame, which
 * ends in forceoutState, or when a throw is caught, in setForceOut; against another player the
 * side at bat decides. setRunnerBench frees the bases and picks a motion, setBench sets its speed
 * and length, and benchFrame plays it until Leave. Many endings take two rounds: the motion first,
 * then setBench again with _NORMAL for the walk. bGroundOutCall makes sure that one runner is
 * counted out only once.
 */
namespace LateInnings;

// Out: by force, at the base or with the third out of others, and the way to the bench.
public partial class Runner
{
    private bool IsDeadBallPlay => this.field.bFieldStealFlag || this.field.bFieldPickOffFlag;

    private bool IsOutSliding => outMotion is RunnerOutMotion._FIRSTBASE_SLIDING_OUT or
        RunnerOutMotion._SECONDBASE_SLIDING_OUT or RunnerOutMotion._THIRDBASE_SLIDING_OUT;

    /// <summary>
    /// Describes the situation without the ball. checkForcedOut adds the ball on the base, while
    /// runnerGroundOut needs the force alone to decide about runs.
    /// </summary>
    private bool IsForced => !run.bStealBase && bMoveForward && run.bForceOutFlag[destPos];

    public bool checkForcedOut() => IsForced && run.bBallOnBase[destPos];

    /// <summary>
    /// On the way back he can be forced only if bForcedOutBackMove is set, which setMoveBack does
    /// when he was sent on a hit and run.
    /// </summary>
    public bool checkForceBackOut() => !run.bStealBase && !bMoveForward && bForcedOutBackMove && run.bBallOnBase[destPos];

    public void forceoutState()
    {
        setRunnerBench(true, false, true, false);
        runnerGroundOut();
        field.setThrowAvailabe();
    }

    /// <summary>A throw was caught on the base that he runs to.</summary>
    public void setForceOut()
    {
        if (state is not (RunState.MOVE or RunState.SLIDING))
            return;
        var isOut = checkForcedOut();
        if (Mode.bPvpModeOrvane && run.checkPvpBaseCheckNeed(bMoveForward, destPos, false))
        {
            if (Manager.bMyTurn)
            {
                // Sent for a no as well as for a yes, so that the other side needn't wait.
                pvpmanager.Instance.SendBaseForceOutInfo(destPos, isOut);
            }
            else
            {
                var told = Manager.TakeTold(Manager.Pvp_BaseForceOut, destPos);
                if (told == BaseState.None)
                    Run(runnerForceOutWait(destPos, isOut));
                // Without a word yet this becomes false and the method ends below; the coroutine
                // just started then settles the out.
                isOut = told == BaseState.Out;
            }
        }

        if (!isOut)
            return;
        if (field.dpBreakTry && destPos == Second)
        {
            // He is out, but still means to spoil the throw to first.
            bForcedDisable = true;
            // The attempt is used up and his out counted now, but his state is left alone so that
            // the slide goes on. GiveUpBase would send him to the bench at once.
            field.dpBreakTry = false;
            CountOut();
            field.setThrowAvailabe();
            return;
        }

        GiveUpBase();
    }

    /// <summary>Everybody stands still until the other player's machine has decided, or 6 s have passed.</summary>
    public IEnumerator<Wait> runnerForceOutWait(int destPos, bool bLocalOutCon)
    {
        runnerTagState();
        Manager.noStopCoroutine = true;
        field.setOnlyRunnerMove_Stop(false);
        // Asked once before the loop, so that a word which has already come costs no waiting.
        var told = Manager.TakeTold(Manager.Pvp_BaseForceOut, destPos);
        while (told == BaseState.None && !Mode.bPvpFieldDisconnect && WaitForPeer())
        {
            yield return Wait.Step;
            told = Manager.TakeTold(Manager.Pvp_BaseForceOut, destPos);
        }

        runnerTagState();
        field.setOnlyRunnerMove_Stop(true);
        // Without any word the verdict of this machine holds. A word that came overrules it: if
        // bLocalOutCon is true but the word isn't Out, he stays in the play.
        if (told == BaseState.None ? bLocalOutCon : told == BaseState.Out)
            GiveUpBase();
    }

    public void setRunnerBench(bool forceOut, bool slidingOut, bool bMotionAble, bool skillOut)
    {
        FreeBases();
        var motion = bMotionAble
            ? RunningMechnism.getOutMotion(forceOut, slidingOut, destPos, skillOut)
            : RunnerOutMotion._NORMAL;
        setBench(RunState.GO_BENCH, motion, 1.5f);
    }

    /// <summary>Takes him out of the play where he is.</summary>
    public void setRunnerBenchTemp()
    {
        // Doesn't go through setBench: no motion is chosen, and curTime and his speed stay as they
        // were.
        FreeBases();
        state = RunState.GO_BENCH;
        bForcedDisable = true;
    }

    /// <summary>Leaves the play, first in the way that its end suggests, then walking.</summary>
    public void setBench(RunState nextState, RunnerOutMotion motion, float time)
    {
        pose?.Stop();
        closeCamera();
        destroyEffect();
        // A slow return may have lowered curSpeed. It is restored first, because the speed below
        // and the pace of WalkOff are taken from it.
        curSpeed = RUNNER_SPEED;
        SetVelocity(curSpeed * MathF.Cos(baseAngle), curSpeed * MathF.Sin(baseAngle));
        // A runner forced on his way back gets none of the special endings and walks off directly.
        outMotion = bForcedOutBackMove ? RunnerOutMotion._NORMAL : motion;
        state = nextState;
        nMotionStep = 0;
        curTime = 0;
        // True means that a walk still follows the motion. The parameter time counts only in the
        // default case; the other endings set maxTime themselves.
        bNotBenchYet = false;
        switch (outMotion)
        {
            case RunnerOutMotion._FIRSTBASE_RUN_OUT:
                RunThroughFirst();
                break;
            case RunnerOutMotion._FIRSTBASE_SLIDING_OUT or RunnerOutMotion._SECONDBASE_SLIDING_OUT or
                RunnerOutMotion._THIRDBASE_SLIDING_OUT:
                (maxTime, bNotBenchYet) = (1, true);
                break;
            case RunnerOutMotion._SECONDBASE_SKILL_OUT:
                (maxTime, bNotBenchYet) = (3, true);
                break;
            case RunnerOutMotion._HOMEBASE_SLIDING_OUT:
                (maxTime, bNotBenchYet) = (3, true);
                if (!bBenchAlready)
                    setSpecialAnim("2020_SLIDING_HEAD_HOMEOUT1", false);
                bBenchAlready = true;
                break;
            case RunnerOutMotion._HOME_CEREMONY1:
                RejoiceAtPlate();
                break;
            case RunnerOutMotion._HOME_CEREMONY2:
                setSpecialAnim(OneOf("2021_SLIDING_HOMESAFE3", "2021_SLIDING_HOMESAFE4"), true);
                SetVelocity(0, -30);
                posY -= 20;
                maxTime = 2.5f;
                break;
            default:
                WalkOff(time);
                break;
        }
    }

    public void benchFrame()
    {
        Move();
        // Motion step 0 lasts until he is at the base and step 1 brings him to rest. A plain walk
        // skips this test, as it is aimed at the bench.
        if (nMotionStep == 0 && outMotion != RunnerOutMotion._NORMAL && checkBaseRange(posX, dstX, false))
        {
            nMotionStep = 1;
            if (outMotion is not (RunnerOutMotion._FIRSTBASE_RUN_OUT or RunnerOutMotion._SECONDBASE_SKILL_OUT))
                SetVelocity(0, 0);
            // The clock restarts at the base. A sliding runner gets up after 0.5 s, is sent
            // walking after 1 s, and is gone 1 s later.
            if (IsOutSliding)
                curTime = 0;
        }
        else if (nMotionStep == 1)
        {
            ComeToStop();
        }

        if (curTime <= maxTime)
            return;
        if (bNotBenchYet)
            setBench(RunState.GO_BENCH, RunnerOutMotion._NORMAL, 1);
        else
            Leave(0);
    }

    /// <summary>Counts his out, once.</summary>
    public void runnerGroundOut()
    {
        // Several paths can report the same out, for instance a broken double play that counts it
        // before the slide ends.
        if (bGroundOutCall)
            return;
        bGroundOutCall = true;
        if (usedSkill == SkillIndex.RunnerSprintTo1B)
            ShowUsedSkill();

        // Runs that are in before the third out count, unless he had to run.
        if (Manager.nOutCount == 2 && !IsForced)
            field.realAddScore = field.getAddScore;
        // Comes after the score is noted, because the test for 2 means the outs before his.
        field.setGroundOut();
    }

    /// <summary>Slides into the fielder who turns the double play.</summary>
    public void setDoublePlayStopOn()
    {
        setSlidingAnim(SlidingType._DOUBLEPLAY_SLIDING, false);
        // Set after the call, so that nextFrame runs slidingFrame with its double play case.
        state = RunState.DOUBLEPLAY;
    }

    private void FreeBases()
    {
        runnerButtonDeactive();
        run.bOnRunning[destPos] = false;
        // A runner with a negative currentPos holds no base yet, and it would be no valid index.
        if (currentPos >= 0)
            run.bOnBase[currentPos] = false;
    }

    /// <summary>The ball is on the base before he is. The side at bat has the say; without its word he runs on.</summary>
    private bool IsForcedOut()
    {
        if (!IsToldByPeer)
        {
            if (Mode.bPvpModeOrvane)
                pvpmanager.Instance.SendBaseForceOutInfo(destPos, true);
            return true;
        }

        // Only looked at here and taken only if it is Out. On any other word he runs on, and
        // moveFrame asks again in the next step while the ball is on the base.
        if (Manager.Pvp_BaseForceOut[destPos] != BaseState.Out)
            return false;
        Manager.TakeTold(Manager.Pvp_BaseForceOut, destPos);
        return true;
    }

    private void GiveUpBase()
    {
        // Whether he slides is read as an argument, before setBench changes the state to GO_BENCH.
        setRunnerBench(true, state == RunState.SLIDING, true, false);
        CountOut();
        field.setThrowAvailabe();
    }

    private void CountOut()
    {
        runnerGroundOut();
        checkBaseHitButOut();
    }

    private static string OneOf(string one, string other) => RandomSource.Looks.Range(0, 2) == 0 ? one : other;

    private void EndBreakSlide()
    {
        setSpecialAnim("2030_SLIDING_DOUBLEPLAY", false);
        setRunnerBench(false, true, true, true);
        // Closes the count without calling setGroundOut, so a later runnerGroundOut does nothing
        // for him.
        bGroundOutCall = true;
    }

    /// <summary>After a close play he may run on for a while before he walks off.</summary>
    private void RunThroughFirst()
    {
        // Only a close play leads to the walk and to the roll for the long motion. Otherwise he
        // leaves after 1.5 s.
        bNotBenchYet = checkClosePlay();
        var isLong = bNotBenchYet && RandomSource.Looks.Range(0, 100) > 59;
        maxTime = isLong ? 3.1f : 1.5f;
        setSpecialAnim(isLong ? RunningMechnism._FIRSTOUT_TYPE2 : RunningMechnism._FIRSTOUT_TYPE1, false);
        (dstX, dstY) = (Park.getBasePosX(First), Park.getBaseOriginY(First));
    }

    private void RejoiceAtPlate()
    {
        var isClose = MyMath.getDistance(posX, Ball.nBallX, posY, Ball.nBallY) < 180;
        setSpecialAnim(isClose ? "2021_SLIDING_HOMESAFE1" : OneOf("RUNNER_ROAR", "2021_SLIDING_HOMESAFE2"), false);
        SetVelocity(0, 0);
        posY -= isClose ? 20 : 60;
        maxTime = 3;
    }

    private void WalkOff(float time)
    {
        (dstX, dstY) = (field.nBenchPosX, FieldParm.OriginY(field.nBenchPosY));
        baseAngle = RunningMechnism.getAngle(dstX - posX, dstY - posY);
        nDir = FieldParm.getDir(baseAngle);
        var pace = 0.4f * curSpeed;
        SetVelocity(pace * MathF.Cos(baseAngle), pace * MathF.Sin(baseAngle));
        // Time ends the walk, not distance. With 1.5 s at 0.4 of curSpeed he covers what he would
        // run in 0.6 s, then leaves wherever he is.
        maxTime = time;
        Pose(RunningMechnism._WALK, loops: true);
    }

    private void ComeToStop()
    {
        switch (outMotion)
        {
            case RunnerOutMotion._FIRSTBASE_RUN_OUT:
                // Both factors work once per step: after 40 steps 0.975 leaves about 36% of the
                // speed, and 0.94 below about 8%.
                Slow(0.975f);
                break;
            case RunnerOutMotion._SECONDBASE_SKILL_OUT:
                Slow(0.94f);
                break;
            case RunnerOutMotion._HOMEBASE_SLIDING_OUT:
                break;
            default:
                if (curTime <= 0.5f)
                    break;
                // Step 2 matches neither branch of benchFrame, so he gets up or takes his stance
                // only once, and just the clock runs on.
                nMotionStep = 2;
                if (IsOutSliding)
                    GetUp();
                else
                    setSpecialAnim(Facing(RunningMechnism._HOLD), false);
                break;
        }
    }

    /// <summary>Gone. What he did no longer keeps the play open.</summary>
    private void Leave(float returnStart)
    {
        // A steal or pickoff has its own check for the end of the play. Either one is asked before
        // WalkAway.
        if (IsDeadBallPlay)
            field.returnCheck_Steal_Pickoff(returnStart);
        else
            field.returnCheck(returnStart);
        WalkAway();
    }
}

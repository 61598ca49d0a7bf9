namespace LateInnings;

// The end of a run: safe or out at a base, and whether he stays there.
public partial class Runner
{
    private const float LongestTagWait = 3, PassedBase = 15;

    /// <summary>The other player's word to go on may still be on its way.</summary>
    private bool mayHearLate;

    /// <summary>Whether he has reached the base that he runs to; a base that he ran past counts too.</summary>
    public bool checkBaseRange(float x, float baseX, bool slide)
    {
        var range = slide && slidingType == SlidingType._HEAD_FIRST
            ? RunningMechnism.HEADFIRST_ARRIVE_RANGE
            : RunningMechnism.BASE_ARRIVE_RANGE;
        return HasPassed() || destPos switch
        {
            Second when !bMoveForward => x >= baseX + RunningMechnism.BASE_ARRIVE_RANGE,
            Second or Third => x <= baseX + range,
            _ => x >= baseX - range,
        };
    }

    /// <summary>The ball waits for him.</summary>
    public bool checkRunnerOut()
    {
        if (!run.bBallOnBase[destPos])
            return false;
        field.nCheckBaseNum = -1;
        return true;
    }

    /// <summary>Stands still until the other player's machine has decided. False when it has taken too long.</summary>
    public bool runnerTagWait()
    {
        SetVelocity(0, 0);
        bTagWaitState = true;
        return WaitForPeer();
    }

    /// <summary>Safe: he has the base, and may go on to the next.</summary>
    public void setArriveBase(bool afterSliding)
    {
        runnerTagState();
        ShowUsedSkill();
        bForcedOneMoreBase2 = false;
        destroyEffect();
        run.bOnBase[destPos] = true;
        run.bOnRunning[destPos] = run.bOnBackRunning[currentPos] = false;
        currentPos = destPos;
        if (currentPos == Home)
            ComeHome();
        else if (GoesOn())
            GoOn();
        else
            Stay(afterSliding);
    }

    public void slidingFrame(bool doublePlay)
    {
        field.bReturnBattingView = false;
        Move(doublePlay ? 1.3f : 1);
        if (bClosePlay && destPos == Home)
            posY += 0.3f * curDY * deltaTime;
        if (runningState == RunningState.RushSafe && destPos == Home)
        {
            field.skillRunnerEffect(this, SkillIndex.RunnerRush, true, true);
            state = RunState.RUSH;
            run.homeShobu = HomeShobu._RUSH;
            nMotionStep = 0;
        }
        else if (checkBaseRange(posX, dstX, true))
        {
            if (doublePlay)
                EndBreakSlide();
            else
                JudgeArrival(true);
        }
    }

    private bool HasPassed()
    {
        var speed = RunningMechnism.getDistance(curDX, curDY);
        return speed > 0 && (((posX - dstX) * curDX) + ((posY - dstY) * curDY)) / speed > PassedBase;
    }

    private void JudgeArrival(bool afterSliding)
    {
        if (Manager.playState != PlayState.PLAY_FIELDING_VIEW)
        {
            // A ball was hit while he stole: whether he may have this base is seen when it is fielded.
            (posX, posY, curDX, curDY) = (dstX, dstY, 0, 0);
            return;
        }

        if (bForcedDisable)
        {
            EndBreakSlide();
            return;
        }

        if (CallAtBase(afterSliding) is not { } isOut)
            return;
        if (!isOut)
        {
            setArriveBase(afterSliding);
            return;
        }

        if (afterSliding && run.bHomeSteal && field.bFieldStealFlag)
        {
            Hud.BlockEffect(Node);
            field.fielder[CPlayer._CATCHER].setCatcherCollision(true);
            setRunnerCrushFail(true);
            return;
        }

        setRunnerBench(false, true, true, false);
        CountOut();
    }

    /// <summary>Out or safe; between two players the one who bats decides, and there is no answer until he has.</summary>
    private bool? CallAtBase(bool afterSliding)
    {
        var isOut = checkRunnerOut();
        if (!Mode.bPvpModeOrvane)
            return isOut;

        // A tag that is down in time over there may be a step late here, so an out is always told and always heard.
        var (tags, otherTags) = (Manager.Pvp_BaseTagOut1, Manager.Pvp_BaseTagOut2);
        if (afterSliding)
            (tags, otherTags) = (otherTags, tags);
        var isClose = run.bPickOff || run.checkPvpBaseCheckNeed(bMoveForward, destPos, true);
        if (!isClose && !isOut && (Manager.bMyTurn || (tags[destPos] != BaseState.Out && otherTags[destPos] != BaseState.Out)))
            return false;
        if (Manager.bMyTurn)
        {
            if (afterSliding)
                pvpmanager.Instance.SendBaseTagInfo2(destPos, isOut);
            else
                pvpmanager.Instance.SendBaseTagInfo1(destPos, isOut);
            return isOut;
        }

        var told = Manager.TakeTold(tags[destPos] != BaseState.None ? tags : otherTags, destPos);
        if (told == BaseState.None && bMoveForward)
            told = Manager.ToldArrival(destPos);
        if (told == BaseState.None)
            return isClose && !Mode.bPvpFieldDisconnect && runnerTagWait() ? null : isOut;
        if (told == BaseState.Safe && isOut)
        {
            Hud.Event.ShowNetworkError();
            field.judge.judge[destPos].callSafe(0);
        }

        return told == BaseState.Out;
    }

    /// <summary>Counts real seconds, with a notice after 3 and after 6. False from then on.</summary>
    private bool WaitForPeer()
    {
        tagWaitTimer += Clock.StepLength;
        if (tagWaitTimer < LongestTagWait)
            return true;
        Hud.Event.ShowNetworkError();
        tagWaitTimer = 0;
        return ++tagWaitState < 2;
    }

    /// <summary>The wait for a decision is over.</summary>
    public void runnerTagState()
    {
        bTagWaitState = false;
        tagWaitTimer = tagWaitState = 0;
    }

    private void ShowUsedSkill()
    {
        if (usedSkill == SkillIndex.None)
            return;
        field.skillRunnerEffect(this, usedSkill, true, true);
        usedSkill = SkillIndex.None;
    }

    private void ComeHome()
    {
        checkBaseHit();
        bErrorRunner |= field.bErrorFlag;
        setAddScore();
        field.returnCheckNC(-0.5f, false);
    }

    private bool GoesOn()
    {
        if (!Mode.bPvpModeOrvane)
            return checkOneMoreBase(false);
        if (run.bRunnerWalk || run.bWildPitchRunning || run.bPickOff)
            return false;
        if (Ball.bHomeRunCall)
            return true;
        if (!Manager.bMyTurn)
            return bMoveForward && (FollowsOrder() || DecidesAlone());
        var isGoing = checkOneMoreBase(false);
        pvpmanager.Instance.SendOnemorebaseInfo(currentPos, isGoing);
        return isGoing;
    }

    private void Stay(bool afterSliding)
    {
        runnerButtonDeactive();
        runningState = RunningState.Normal;
        if (IsBatter)
        {
            checkBaseHit();
            run.bHitterRunnerSafe = true;
        }
        else if (bMoveForward && (field.bFieldStealFlag || field.bFieldDelayStealFlag))
        {
            Manager.setStealCount(arrayIndex);
        }

        lastPos = Math.Max(lastPos, currentPos);
        mayHearLate = IsToldByPeer && bMoveForward;
        if (run.bRunnerWalk)
            setStandby(BaseArriveMotion._NORMAL, afterSliding, bMoveForward);
        else if (!bMoveForward)
            setStandby(BaseArriveMotion._NORMAL, afterSliding, false);
        else if (currentPos == First)
            setStandby(BaseArriveMotion._FIRSTBASE_RUN_ARRIVE, false, true);
        else
            setStandby(BaseArriveMotion._SENCOND_THIRD_ARRIVE, afterSliding, true);
        field.returnCheck(-1.3f);
    }

    /// <summary>
    /// Whether he went on over there. If so he weighs it as he did there, so that the fielders answer him alike.
    /// </summary>
    private bool FollowsOrder()
    {
        if (!Manager.TakeTold(Manager.Pvp_OneMore, currentPos))
            return false;
        oneMoreBaseByUser = true;
        checkOneMoreBase(false);
        return true;
    }

    /// <summary>What was told while the line was down is lost. He goes by what he sees, as he did over there.</summary>
    private bool DecidesAlone() =>
        Mode.bPvpFieldDisconnect && Manager.ToldArrival(currentPos) == BaseState.None && checkOneMoreBase(false);

    private void HearLateOrder()
    {
        if (FollowsOrder())
            GoOn();
    }

    private void GoOn()
    {
        PushRunnerAhead();
        SprintOn();
        setBaseTurning();
        setDestination(true, false);
        setMoveAnim(RunState.MOVE);
        field.returnCheckInit();
        field.nCheckBaseNum = Math.Max(field.nCheckBaseNum, destPos);
        run.bOneMoreBaseFlag[destPos] = true;
        if (Manager.bMyTurn && runningState is RunningState.Out or RunningState.ClosePlay)
            After(0.65f, runnerBackButtonOn);
        else
            runnerButtonDeactive();
    }

    /// <summary>Two can't stand on one base: whoever has the next one must leave it.</summary>
    private void PushRunnerAhead()
    {
        var slot = currentPos == Third ? -1 : run.getForeRunnerStandbyStateIndex(currentPos, runnerIndex);
        if (slot < 0)
            return;
        var ahead = run.runner[slot];
        if (ahead.state is RunState.STANDBY or RunState.WAIT || (ahead is { state: RunState.MOVE, bMoveForward: false }))
            ahead.Go(forward: true);
        else if (ahead.state == RunState.SECOND_THIRD_SAFE)
            ahead.bForcedOneMoreBase2 = true;
        else if (ahead.destPos == ahead.currentPos)
            ahead.bForcedOneMoreBase = true;
    }
}

namespace LateInnings;

// One play, step by step, and how its actors ask to end it.
public partial class Field
{
    private const float LongestPlay = 15, LongestQuiet = 1, AfterRun = 3;
    private const int MostRunSteps = 1800;

    private float quietTime;

    protected override int StepOrder => PlayOrder.Director;

    /// <summary>Seconds that this step lasts for everybody in the play.</summary>
    public float getDeltaTime() => Clock.Step * timeScale;

    /// <summary>Lets the play end once all has been quiet for a while; a later start makes the wait longer.</summary>
    public void returnCheck(float startFrame)
    {
        if (IsBallDead())
            returnCheckNC(startFrame, false);
    }

    public void returnCheckNC(float startFrame, bool bNoCondtion)
    {
        if (!bFieldStealFlag && !bFieldPickOffFlag && (bNoCondtion || run.bRunnerWalk || noRunnerMove()))
            returnCheck_Steal_Pickoff(startFrame);
    }

    public void returnCheck_Steal_Pickoff(float startFrame)
    {
        returnCheckTime = startFrame;
        bReturnBattingView = true;
    }

    public void returnCheckInit()
    {
        returnCheckTime = 0;
        bReturnBattingView = false;
    }

    public bool forcedSetBattingView(float delay) => false; // every play runs to its own end

    /// <summary>Forgets what happened in the play before.</summary>
    public void setFieldFlagInit()
    {
        bPlayEndTaken = bReturnCheck = bReturnException = false;
        bGrounderAvailble = linerOutPossible = bFirstThrow = bOutByFlyball = bRelaying = bThrowing = bThrowBallCatched = false;
        bCatcherFieldChecked = bFoulFlyOut = bMoreDouble = bErrorFlag = bThrowErrorFlag = bInfieldThrowErrorFlag = false;
        bThrowErrorCoverState = bGrounderSpecial = bSpecialMoveActivte = bOutCalled = fielderThrowingStart = false;
        bCollisionFlag = bFieldDelayStealFlag = bOutofInfield = bFielderCrushEffect = bAssistCase = false;
        overrunResponseChecking = bRunnerBackHappen = bOverRunHappen = bRunnerBackCase = bTagDelayOn = infieldGoingCheck = false;
        bBallTail = true;
        (timeScale, PlaySteps) = (1, 0);
        returnCheckTime2 = quietTime = 0;
        nThrowingTime = tempAddScore = 0;
        errorType = FieldParm.ErrorType.None;
        nFirstThrower = FieldParm.NoLink;
        nCheckBaseNum = flyCatchFielder = groundCatchFielder = of_groundCatchFielder = nCatchIndex = nThrowIndex = -1;
        nFirstThrowIndex = nRelayFielderIndex = throwFielder2 = firstThrowTarget = errorValue = nMustFlyCatchStep = -1;
        doublePlayType = FieldParm.NOT_CHECKED;
        Array.Clear(bBaseCoverd);
        Array.Clear(bBaseCovering);
        delayedCallTime = 0.01f;
        manager.fieldOutCountNum = 0;
        run.homeShobu = HomeShobu._NONE;
    }

    public void setCharActive()
    {
        ball.bBallActive = true;
        foreach (var player in fielder)
            player.setUpdate(true);
        foreach (var runner in run.Active)
        {
            runner.bRunnerActive = true;
            runner.curTime = 0;
        }
    }

    public void initFieldCondition()
    {
        ball.nScreenX = (_ZOOM_SIZE * ball.nBallX) - throwW;
        ball.nScreenY = (_ZOOM_SIZE * ball.nBallY) - throwH;
        run.bHomeRunEventOver = run.bRunnerFoul = run.bRunnerHomeRun = false;
    }

    public void initFieldVector(float x, float y)
    {
        ball.nBallX = ball.nBallY = 0;
        setZoomStop();
        (ball.nScreenX, ball.nScreenY) = (-BallPlayManager.m_lcdWC, -BallPlayManager.m_lcdHC);
    }

    public void updateFielder()
    {
        foreach (var player in fielder)
            player.setUpdate(false);
    }

    public void setFielderDeactive()
    {
        foreach (var player in fielder)
            player.bFielderActive = false;
    }

    public void setFielderStop(int notThisIndex)
    {
        for (var index = 0; index < fielder.Length; index++)
        {
            if (index != notThisIndex)
                fielder[index].setStop(false);
        }
    }

    public void setOnlyRunnerMove_Stop(bool bActive)
    {
        foreach (var runner in run.Active)
            runner.bRunnerActive = bActive;
    }

    public void nextFrame()
    {
        manager.FollowOrders(PlaySteps);
        nextZoom();
        returnBattingViewCheck();
        run.checkForcedOut();
        run.chekcOnRunning();
        curTime += getDeltaTime();
        PlaySteps++;
    }

    public void returnBattingViewCheck()
    {
        if (!bReturnBattingView || bReturnCheck)
        {
            WatchPlay();
            return;
        }

        returnCheckTime += Clock.Step;
        if (returnCheckTime <= returnWaitTime)
            return;
        bReturnCheck = true;
        if (getAddScore < 1)
            realAddScore = getAddScore = 0;
        Run(updateFieldScene(getAddScore < 1 ? 0.2f : 2, true));
    }

    /// <summary>Nobody runs any more, or it no longer matters.</summary>
    public bool noRunnerMove()
    {
        if (manager.bThreeOutChange)
            return true;
        foreach (var runner in run.Active)
        {
            if (runner is { bMoving: true, state: >= RunState.MOVE and <= RunState.PICKOFF })
                return false;
        }

        return true;
    }

    protected override void Step()
    {
        contacts.Enabled = bFieldViewActive;
        if (bFieldViewActive)
            nextFrame();
    }

    private bool IsBallDead() => ball.step is BallStep.BALL_CATCH or BallStep.BALL_THROW_CATCH or BallStep.BALL_DEAD_STATE;

    /// <summary>
    /// Ends a play in which nothing happens any more. Whoever meant to end it may have been called off, by a runner who turned
    /// back or by one who came to his base.
    /// </summary>
    private void EndQuietPlay()
    {
        quietTime = (IsBallDead() || ball.step == BallStep.BALL_CARRY) && noRunnerMove() ? quietTime + Clock.Step : 0;
        if (quietTime > LongestQuiet)
            returnCheck_Steal_Pickoff(0);
    }

    /// <summary>Closes a play that never ends by itself.</summary>
    private void WatchPlay()
    {
        if (bReturnException)
        {
            bReturnException = bPlayEndTaken = false;
            nForcedEnds++;
            Log.Warn($"a play had to be closed: ball {ball.step}, caught by {nCatchIndex}, thrown to {nTargetIndex}");
            Run(updateFieldScene(1.5f, true));
            return;
        }

        // A half that waits for a player who has dropped keeps the field in view.
        if (manager.playState != PlayState.PLAY_FIELDING_VIEW || manager.bReconnectFlow)
            return;
        if (!bReturnBattingView)
            EndQuietPlay();
        returnCheckTime2 += Clock.Step;
        // Whoever still runs may arrive, and the ball after him: once the play is closed his run wouldn't count.
        if (PlaySteps < MostRunSteps && !noRunnerMove())
            returnCheckTime2 = MathF.Min(returnCheckTime2, LongestPlay - AfterRun);
        if (returnCheckTime2 <= LongestPlay)
            return;
        bReturnException = true;
        returnCheckTime2 = 0;
    }
}

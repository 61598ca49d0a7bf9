/*
 * Opens the field view and sets the actors up for the play that is to be seen. A play without a
 * bat is first marked, by a flag on run and a dead ball, as setPickOff and setWildPitchState do.
 * initFieldView then reads the flags and hands over to one Open method, which calls the matching
 * fielding method to clear the rival flags, call the actors and start the runners. With no flag
 * set, it is a batted ball, and Launch must have run before.
 */
namespace LateInnings;

// The field view opens for a walk, a throw to a base, a steal, a wild pitch or a batted ball.
public partial class Field
{
    private const float TowardsBase = -30, BehindPlate = -25;

    public bool initFieldView()
    {
        Clock.Scale = 1;
        returnWaitTime = FieldParm.ReturnWait;
        bFieldingSkillActive = bRunningSkillActive = false;
        CameraManager.CameraPositionInit();
        run.setRunnerCamera(false);
        Park.SetActive(true);
        Hud.Control.initTopUIState();
        TakeBases();
        setZoom(FieldParm.InitZoom);
        ball.bBallDeadState = false;
        ball.ballMoveScroll = true;
        // While isOpened stays set, another call keeps the runs counted so far and doesn't sync
        // the random seed again.
        if (!isOpened)
        {
            getAddScore = realAddScore = getAddErrScore = tempAddScore = 0;
            bAddScore = false;
            manager.RandomSeedSync();
        }

        isOpened = true;
        // The order is a ranking, as two flags can be set together: setWildPitchState may leave
        // bStealBase on beside bWildPitchRunning. The steal is then played, and setStealFielding
        // clears the wild pitch.
        if (run.bRunnerWalk)
            OpenWalk();
        else if (run.bPickOff)
            OpenPickOff();
        else if (run.bStealBase)
            OpenSteal();
        else if (run.bWildPitchRunning)
            OpenWildPitch();
        else
            OpenHit();
        PlaceActors();
        return true;
    }

    /// <summary>The pitcher throws to a base where a runner stands.</summary>
    public void setPickOff(int baseIndex)
    {
        // With nobody on the base no flag is set, so the view isn't changed and no throw follows.
        if (!run.bOnBase[baseIndex])
            return;
        run.bPickOff = true;
        nCatchIndex = nThrowIndex = 0;
        nTargetIndex = baseIndex;
        OpenDeadBall();
        manager.stopAllBattinviewEvent();
        Hud.Control.BallCountDeActive();
    }

    public void setWildPitchState(FieldParm.WildPitchCase wildCase)
    {
        wildPitchCase = wildCase;
        run.bWildPitchRunning = true;
        // A steal is all that there is to play only while the batter stays at the plate.
        run.bStealBase &= wildCase is FieldParm.WildPitchCase.NoRunner or FieldParm.WildPitchCase.RunnerOnBase;
        OpenDeadBall();
    }

    public void setWalkFielding()
    {
        // bRunnerWalk isn't among the flags cleared: returnCheckNC needs it to let the play end
        // while the runners still walk.
        run.bPickOff = run.bStealBase = run.bWildPitchRunning = false;
        run.setStealInvalid();
        CallActors();
        bFieldStealFlag = bFieldPickOffFlag = manager.bStealStrikeOut = false;
        run.bPickOff = run.bStealBase = false;
        GiveBallTo(0);
        foreach (var player in fielder)
            player.setDeadBall();
        run.setRunnerWalkMove();
    }

    public void setPickOffFielding()
    {
        SetNormalSpeed();
        pickOffCount++;
        run.stealCheckerBuffer();
        for (var index = 0; index < fielder.Length; index++)
        {
            fielder[index].initSetting(index, false);
            fielder[index].setStop(false);
        }

        run.bRunnerWalk = run.bStealBase = run.bWildPitchRunning = false;
        run.setStealInvalid();
        CallActors();
        // Set again because CallActors has put both back to -1. nTargetIndex isn't reset there and
        // still holds the base that setPickOff chose.
        nCatchIndex = nThrowIndex = 0;
        bFieldStealFlag = false;
        setBaseCover_Steal_PickOff();
        GiveBallTo(0);
        fielder[0].setPickOffState(nTargetIndex);
        run.runnerCheckPickOff();
        fielder[1].setBaseCover(FieldParm.HOMEBASE_INDEX);
        run.setHitterRunnerStealPickOffSetting(150);
        manager.collectUserHabbit.collectUse(HabbitPattern.PickOff, manager.bMyTurn);
    }

    public void setStealFielding()
    {
        SetNormalSpeed();
        // Unlike the other three plays without a bat, this one doesn't call run.setStealInvalid,
        // as the steal is the play itself.
        run.bRunnerWalk = run.bPickOff = run.bWildPitchRunning = false;
        CallActors();
        nCatchIndex = nThrowIndex = 1;
        bFieldPickOffFlag = false;
        setBaseCover_Steal_PickOff();
        Hud.Control.disablePitchInfo();
        Hud.Control.callInfoOff();
        // In a steal of home the ball is already where the runner is going, so home is marked as
        // having it and no throw is announced. For another base bStealThrow tells that the catcher
        // has to throw; setFieldHitState clears it.
        if (run.bHomeSteal)
        {
            fielder[1].setBaseCover(FieldParm.HOMEBASE_INDEX);
            run.bBallOnBase[FieldParm.HOMEBASE_INDEX] = true;
            setZoomTo(1, 0.5f);
        }
        else
        {
            fielder[1].setLongTagState();
            bStealThrow = true;
        }

        // A runner who steals isn't forced, so a force at second mustn't stand.
        run.bForceOutFlag[FieldParm.SECONDBASE_INDEX] = false;
        GiveBallTo(1);
        run.setHitterRunnerStealPickOffSetting(150);
        manager.collectUserHabbit.collectUse(HabbitPattern.Steal, manager.bMyTurn);
    }

    public void setWildPitchFielding(bool bBlock)
    {
        SetNormalSpeed();
        run.bRunnerWalk = run.bPickOff = run.bStealBase = false;
        run.setStealInvalid();
        CallActors();
        // returnCheckNC does nothing while either flag is set, so one left over from an earlier
        // play would keep returnCheck from ending this one.
        bFieldStealFlag = bFieldPickOffFlag = false;
        if (!bBlock)
        {
            judge.judge[3].setGrounder(0, 10, false);
            if (wildPitchCase != FieldParm.WildPitchCase.BaseOnBall)
                fielder[0].setBaseCover(FieldParm.HOMEBASE_INDEX);
        }

        // The catcher is sent after the ball at the end of this method, so the others take the
        // bases: fielder 2 first, 5 second and 4 third.
        fielder[2].setBaseCover(FieldParm.FIRSTBASE_INDEX);
        fielder[5].setBaseCover(FieldParm.SECONDBASE_INDEX);
        fielder[4].setBaseCover(FieldParm.THIRDBASE_INDEX);
        run.runnerWildPitch(wildPitchCase, bBlock);
        run.setHitterRunnerWildPitchSetting(wildPitchCase, bBlock);
        fielder[1].Run(fielder[1].setSerchBall(true, bBlock ? 0.4f : 0.2f, bBlock));
    }

    /// <summary>Changes to the field for a play that no bat begins.</summary>
    private void OpenDeadBall(BallState state = BallState.BALL_FAIR)
    {
        ball.nFirstBoundX = 0;
        ball.state = state;
        // The dead step lets returnCheck act from the start, as IsBallDead accepts it. The play
        // state below it lets WatchPlay count the time, so that a stuck play gets closed.
        ball.step = BallStep.BALL_DEAD_STATE;
        manager.playState = PlayState.PLAY_FIELDING_VIEW;
        ball.bFairBallGuess = true;
        manager.changeFieldView((float)FieldState.NORMAL_FIELD);
    }

    private void OpenWalk()
    {
        run.baseOnBall_StealCancel();
        bNormalFielding = false;
        HideBall();
        setWalkFielding();
        LookAtMound();
        CameraManager.FieldCameraPosTo(Park.moundX + 250, Park.moundY, 1);
        setZoomTo(0.75f, 1);
        // Replaces the wait that initFieldView has set: once the end is asked for, the view closes
        // as soon as returnCheckTime is above 0.
        returnWaitTime = 0;
        ball.ballMoveScroll = false;
        ball.bBallDeadState = true; // the camera goes its own way, to first base
    }

    private void OpenPickOff()
    {
        // The mission is for the side in the field, so it counts when the other side bats.
        if (!manager.bMyTurn)
            manager.AddCompleteMission(MissionType.Pickoff, 1);
        bNormalFielding = false;
        HideBall();
        setPickOffFielding();
        LookAtMound();
        setZoomTo(0.8f, 1);
        judge.setJudgeStealFieding();
        WakeFielders();
    }

    private void OpenSteal()
    {
        bNormalFielding = true;
        HideBall();
        setStealFielding();
        judge.setJudgeStealFieding();
        WakeFielders();
        LookAtCatcher();
    }

    private void OpenWildPitch()
    {
        bNormalFielding = true;
        // Just Far gets past the catcher; any other type counts as blocked.
        bWildPitchCatcherBlock = pitcher.wildPitchType != WildPitchType.Far;
        ball.setWildPitch(bWildPitchCatcherBlock);
        setWildPitchFielding(bWildPitchCatcherBlock);
        if (wildPitchCase == FieldParm.WildPitchCase.BaseOnBall)
            Hud.Control.SetPitchCallInfo(COUNT_TYPE.BaseOnBall);
        else if (wildPitchCase == FieldParm.WildPitchCase.NoRunner)
            Run(updateFieldScene_WildPitch(1.8f));
        if (bWildPitchCatcherBlock && wildPitchCase != FieldParm.WildPitchCase.BaseOnBall &&
            fielder[1].catcherSkillResult(SkillIndex.CatcherBallBlocking) == 1)
            skillEffect(fielder[1], SkillIndex.CatcherBallBlocking, true, true);
        WakeFielders();
        // Comes after setWildPitchFielding, which sends the pitcher home just for an unblocked
        // ball without a walk. Here he is put near home and told to cover it in each case.
        fielder[0].posY = Park.homeY + 200;
        fielder[0].setBaseCover(FieldParm.HOMEBASE_INDEX);
        LookAtCatcher();
        CameraManager.CameraDistanceDeactive();
        setZoomTo(0.9f, 0.2f);
        ball.bBallDeadState = true;
    }

    private void OpenHit()
    {
        bNormalFielding = true;
        CameraManager.FieldCameraPos(Park.homeX, Park.homeY);
        // Needs firstAngle from Launch. This play calls no actors and gives nobody the ball,
        // unlike the others.
        judge.setJudgeFieding(ball.firstAngle);
        Park.SetfieldBackPosition(ball.firstAngle, ball.angleHookSlice);
    }

    private void SetNormalSpeed()
    {
        Clock.Scale = 1;
        setTimeScale(1, false);
    }

    /// <summary>
    /// Callers must set their catch and throw indices after this, since setFieldFlagInit puts them
    /// to -1. It leaves bFieldStealFlag and bFieldPickOffFlag alone, so each caller sees to those
    /// itself.
    /// </summary>
    private void CallActors()
    {
        setZoomStop();
        pitcher.setPitchSystemDraw(false);
        run.setRunnerCamera(false);
        setFieldFlagInit();
        setCharActive();
    }

    /// <summary>They move from the next step on, but are seen already.</summary>
    private void PlaceActors()
    {
        foreach (var runner in run.Active)
            runner.setPosition();
        foreach (var player in fielder)
            player.setPosition();
    }

    private void HideBall()
    {
        // Active though unseen: the ball still has a place, which GiveBallTo sets to that of its
        // holder.
        ball.setActive(true);
        ball.setDraw(false);
        ball.setParticleDraw(false, 0.1f);
    }

    private void GiveBallTo(int index)
    {
        // The field position is set before checkScroll, and the node is placed last, from the
        // screen position. The height of the ball isn't changed.
        ball.setFielderFocus(index);
        (ball.nBallX, ball.nBallY) = (fielder[index].posX, fielder[index].posY);
        ball.checkScroll();
        ball.Node.LocalPosition = new(ball.screenX, ball.screenY, 0);
    }

    /// <summary>From now on the fielders feel what they touch.</summary>
    private void WakeFielders()
    {
        foreach (var player in fielder)
            player.bObjectInit = true;
    }

    private void LookAtMound()
    {
        CameraManager.FieldCameraPos(Park.moundX, Park.moundY);
        CameraManager.SetActiveCameraInitAngle(TowardsBase, false);
    }

    private void LookAtCatcher()
    {
        fielder[1].SetNameActive(true);
        CameraManager.FieldCameraPos(Park.homeX, Park.homeY);
        CameraManager.SetActiveCameraInitAngle(BehindPlate, false);
    }
}

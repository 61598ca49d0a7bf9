/*
 * Settles what a play comes to: outs, safes, fouls and home runs, with the credit for each out.
 * Fly outs, ground outs and bunted third strikes meet in setOutCondition, which makes the call and
 * the credits first and counts the out afterwards. Calls don't close the view themselves; they ask
 * for it through the returnCheck methods, and nextFrame closes it when the wait is over. Steals
 * and pick-offs ask through returnCheck_Steal_Pickoff, because returnCheckNC refuses while their
 * flags are set.
 */
namespace LateInnings;

// Outs, safes, fouls and home runs.
public partial class Field
{
    /// <summary>
    /// getDeltaTime multiplies the step by the time scale, so at 2.5 the play runs two and a half
    /// times as fast.
    /// </summary>
    private const float TrotSpeed = 2.5f;

    public void setFieldHitState()
    {
        // Seeded before fielding and running are worked out, so that what they draw at random
        // follows from this seed. The sync at the end goes out from the batting side, once both
        // are done.
        manager.SeedHit();
        bStealThrow = false;
        ball.setActive(true);
        ball.setDraw(true);
        initFieldCondition();
        setFielding();
        run.checkRunning();
        ball.bBallDeadState = false;
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendFieldingSyncInfo(manager);
    }

    public void setStealState()
    {
        run.bStealBase = true;
        OpenDeadBall();
    }

    public void setFourBallCall()
    {
        run.setStealInvalid();
        Array.Clear(run.bBallOnBase);
        pitcher.pState = PitcherState._ALLOW_FOURBALL;
        manager.bBall = false;
        initFieldVector(0, 0);
        // This flag also lets returnCheckNC end the play while runners are still on their way.
        run.bRunnerWalk = true;
        OpenDeadBall(BallState.BALL_DEAD);
        Trot();
    }

    public void setFlyOut()
    {
        ball.setParticleDraw(false, 0.1f);
        bOutByFlyball = bPutOut = true;
        // The runners react before the out is counted, so manager still has the old number of outs
        // here.
        run.setRunnerAfterFlyCatch();
        if (!manager.bMyTurn)
            manager.AddCompleteMission(MissionType.FlyOut, 1);
        setOutCondition(true, false);
    }

    public void setGroundOut()
    {
        bAssist = true;
        bOutByFlyball = false;
        if (!manager.bMyTurn)
            manager.AddCompleteMission(MissionType.GroundOut, 1);
        setOutCondition(false, false);
    }

    public void setOutCondition(bool bFly, bool bBuntOut)
    {
        bOutCalled = true;
        // A bunt out wins over bFly. With neither set, the out was made at a base.
        if (bBuntOut)
            StrikeOutBunt();
        else if (bFly)
            PutOutByCatch();
        else
            PutOutAtBase();
        if (bFieldPickOffFlag || bFieldStealFlag)
            returnCheck_Steal_Pickoff(-1);
        manager.consecutiveK = 0;
        manager.addOutCount();
        Hud.Control.BallCountUpdate(); // who sends a runner now has to know it
    }

    public void checkSafeCall(int curBase, BaseState networkState)
    {
        // A negative index or a base without a runner gets no call.
        if (curBase < 0 || !run.bOnBase[curBase])
            return;
        // In a PvP game the side in the field follows the reported state: an Out there turns this
        // safe into a ground out, so that both players see the same.
        if (Mode.bPvpModeOrvane && !manager.bMyTurn && networkState == BaseState.Out)
        {
            setGroundOut();
            return;
        }

        judge.setCall(curBase, CallType._SAFE);
        returnWaitTime = FieldParm.ReturnWait_Safe;
        if (bFieldPickOffFlag || bFieldStealFlag)
            returnCheck_Steal_Pickoff(-1);
        voiceManager.Instance.PlaySound(SoundType.SafeCall, bFieldStealFlag ? 1 : 0);
    }

    public void checkSafeCall2(int curBase, BaseState networkState) => checkSafeCall(curBase, networkState);

    public void setFoulCall()
    {
        foulCamera();
        curBatterFoulNum++;
        setFielderStop(-1);
        setRunnerStop(false);
        // After a full swing the play may end whatever the runners do; after a bunt they must have
        // stopped.
        returnCheckNC(-0.2f, !bBuntFielding);
        // A ball already called foul or a home run gets no second strike and no second call.
        if (ball.state == BallState.BALL_FOUL || ball.bHomeRunCall)
            return;
        if (!run.bRunnerFoul)
        {
            run.bRunnerFoul = ball.bFoulCall = true;
            ball.state = BallState.BALL_FOUL;
            ball.bFairBall = run.bHitterRunnerSafe = false;
            // True means that the batter is out on a bunt. setOutCondition has made that call, so
            // FOUL mustn't be shown over it.
            if (CountFoul())
                return;
        }

        judge.setCall(0, CallType._FOUL);
        Hud.Control.SetFieldCallInfo("FOUL", 0);
    }

    public void foulCamera()
    {
        if (ball.bLeftBound || ball.bRightBound)
            return;
        var zoom = Resolution.iPad ? 0.8f : ball.nFirstBoundY > Park.secondY ? 0.7f : 0.6f;
        // The camera moves out and not in: at a zoom of 0.65 a deep foul, which asks for 0.7,
        // changes nothing, while a short one goes to 0.6.
        if (zoom < _ZOOM_SIZE)
            setZoomTo(zoom, 1);
        if (ball.bSideFenceOverCheck)
            ball.setDraw(false);
    }

    /// <summary>Answers how many runners were on base.</summary>
    public int setHomerunCall(bool bPoleCol)
    {
        manager.nHomerunCount[manager.offenseIndex]++;
        bErrorFlag = false;
        setFielderStop(-1);
        var runners = manager.currentRunnerNum;
        // A ball off the pole stays visible and keeps moving; any other is hidden and stopped.
        if (!bPoleCol)
        {
            ball.setDraw(false);
            ball.setBallStop();
        }

        if (bHomerunStealTry)
            judge.setCall(0, CallType._HOMERUN);
        bHomerunStealTry = false;
        ShowHomerun(runners);
        ball.step = BallStep.BALL_DEAD_STATE;
        Trot();
        return runners;
    }

    /// <summary>Shows that somebody is out, a little after the umpire did.</summary>
    public IEnumerator<Wait> callUI(string call, float offsetY)
    {
        yield return Wait.Seconds(delayedCallTime);
        Hud.Control.SetFieldCallInfo("OUT", doublePlayCheckCount);
        bDelayedCall = false;
        // A longer delay holds for one call; the next one is back at 0.01.
        delayedCallTime = 0.01f;
        // If the end has been asked for already, its clock goes back to -0.5, so that the sign can
        // be read before the view closes.
        if (bReturnBattingView)
            returnCheckNC(-0.5f, false);
    }

    /// <summary>Sends a throw to a base once more when the other player never answered it.</summary>
    public void checkNoReceiveState()
    {
        // For the side in the field, during a pick-off. The flag set below keeps it to one repeat.
        if (!Mode.bPvpModeOrvane || manager.bMyTurn || !run.bPickOff || manager.bPvpPickOffCheck)
            return;
        pvpmanager.Instance.SendPickoffInfoAgain();
        manager.bPvpPickOffCheck = true;
    }

    /// <summary>The runners need not hurry.</summary>
    private void Trot()
    {
        if (!bMustSlowMove)
            setTimeScale(TrotSpeed, false);
    }

    private void StrikeOutBunt()
    {
        manager.strFieldOutType = "three bunt";
        Hud.Emoji.SetRefreeOnFlyOut(3, true);
        manager.setOutFlag(BallPlayManager._SO_FLAG | BallPlayManager._K_FLAG);
        manager.hitterConsecutiveInit();
    }

    private void PutOutByCatch()
    {
        doublePlayCheckCount = 0;
        judge.setCall(flyCatchFielder, CallType._FLYOUT);
        Hud.Emoji.SetRefreeOnFlyOut(2, true);
        manager.strFieldOutType = "fly ball";
        // With no known catcher, index -1, the out still counts, but nobody gets the put-out and
        // the text stays general.
        if (flyCatchFielder >= 0)
        {
            CreditPutOut(flyCatchFielder);
            manager.strFieldOutType = Util.GetPositionStringEng(flyCatchFielder) + " fly ball";
        }

        manager.hitterConsecutiveInit();
    }

    private void PutOutAtBase()
    {
        doublePlayCheckCount++;
        var place = run.getCurBallBase();
        // When no base is known to have the ball, the call goes to the base that was thrown to.
        if (place < 0)
            place = nTargetIndex;
        judge.setCall(place, CallType._OUT);
        if (place == FieldParm.HOMEBASE_INDEX && nCatchIndex == Catcher)
            fielder[Catcher].afterTagMotion();

        var isHomeSteal = bFieldStealFlag && run.bHomeSteal;
        // The put-out goes to whoever covers the target base. Without a target the base that the
        // catching fielder covers is taken, and without that the fielder himself: with both at -1
        // and nCatchIndex 4, fielder 4 is credited.
        var target = nTargetIndex >= 0 ? nTargetIndex : nCatchIndex >= 0 ? fielder[nCatchIndex].nCoveringIndex : -1;
        CreditPutOut(target < 0 ? nCatchIndex : getBaseCoverIndex(target));
        if (!isHomeSteal)
            CreditAssist();
        // Leaves before hitterConsecutiveInit, since it is a runner who is out and not the batter.
        if (bFieldStealFlag)
        {
            CreditCaughtStealing(isHomeSteal);
            return;
        }

        if (!bFieldDelayStealFlag && groundCatchFielder != -1)
            manager.strFieldOutType = Util.GetPositionStringEng(groundCatchFielder) + " grounder";
        manager.hitterConsecutiveInit();
    }

    private void CreditPutOut(int index)
    {
        if (index < 0)
            return;
        manager.poIndex = index;
        manager.setOutFlag(BallPlayManager._PO_FLAG);
    }

    /// <summary>Only a throw of this play assists.</summary>
    private void CreditAssist()
    {
        // curThrowIndex isn't cleared between plays and may name an earlier thrower. nThrowingTime
        // is, so 0 tells that nobody has thrown in this one.
        if (nThrowingTime == 0 || curThrowIndex < 0)
            return;
        manager.aoIndex = curThrowIndex;
        manager.setOutFlag(BallPlayManager._A_FLAG);
    }

    private void CreditCaughtStealing(bool isHomeSteal)
    {
        if (!isHomeSteal)
            manager.setOutFlag(BallPlayManager._CS_FLAG);
        // If no runner is found for the base, the out stands without being charged to anyone.
        if (run.GetOutRunner(isHomeSteal ? FieldParm.HOMEBASE_INDEX : nTargetIndex) is not { } runner)
            return;
        manager.sbfIndex = runner.arrayIndex;
        manager.setOutFlag(BallPlayManager._SBF_FLAG);
    }

    /// <summary>A foul is a strike, and the third one if it was bunted. Answers whether the batter is out.</summary>
    private bool CountFoul()
    {
        // Judged before the strike is added. With one strike a bunted foul makes it two and he
        // bats on; with two he is out, and the count stays at two. A full swing with two strikes
        // changes nothing.
        var isOut = manager.nStrikeCount >= 2 && (batter.bBunt || batter.bBuntHit);
        if (manager.nStrikeCount < 2)
            manager.nStrikeCount++;
        if (isOut)
        {
            // The foul is taken back before the out is called, so that the ball counts as a fair
            // one in what follows.
            ball.bFoulCall = false;
            ball.bFairBall = true;
            setOutCondition(false, true);
        }

        Hud.Control.zone.BallMemoryAdd((int)pitcher.preArriveX, (int)pitcher.preArriveY, true);
        return isOut;
    }

    private void ShowHomerun(int runners)
    {
        Hud.Event.SetChangeView(BallPlayManager._FIELDVIEW);
        battingview.Node.IsOn = true;
        battingview.setCenterView();
        manager.displayEffectType = 0;
        setZoom(FieldParm.InitZoom);
        ball.setHomerunEvent();
        fireWorkView = Mode.cameraView;
        // fireWorkView keeps the player's own view, while the batting view itself changes from
        // PitcherCenter to BatterLow.
        if (fireWorkView == CameraView.PitcherCenter)
        {
            battingview.settingView(CameraView.BatterLow, false);
            battingview.setCameraOffset();
        }

        CameraManager.ChangeCamera(BallPlayManager._BATTINGVIEW, 0, 0);
        batter.Node.IsOn = pitcher.Node.IsOn = false;
        battingview.setInitPosition();
        manager.boardEvent = CenterBoard.BoardEvent.HOMERUN;
        battingview.boardEvent(manager.boardEvent);
        Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.HomerunEvent);
        fireWorkObj.IsOn = true;
        // The object must carry a fireWork, or this call throws and the ceremony flag below isn't
        // set.
        fireWorkObj.Get<fireWork>()!.Init();
        Hud.Control.SetHomerunCallInfo(runners);
        CameraManager.SetBatterCamera(false);
        bHomerunCeremony = true;
    }
}

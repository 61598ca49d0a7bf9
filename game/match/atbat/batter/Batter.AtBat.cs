using static baseballplay.BallPlayManager;

namespace baseballplay;

// Coming up, one after the other.
public partial class Batter
{
    private const float StanceTime = 0.2f;

    /// <summary>His turn has begun, and nothing has ended it yet.</summary>
    public bool IsUp =>
        manager.playState is PlayState.PLAY_BATTING_VIEW or PlayState.PLAY_BATTING_VIEW_PRE && !bHitted &&
        !manager.bStrikeOut && !manager.bBaseOnBalls && !manager.bThreeOutChange && bState != BatterState._NEXT_BATTER;

    /// <summary>Brings up the batter whose turn it is.</summary>
    public CPlayer initBatter()
    {
        pBatter = Teams.GetBatter();
        if (manager.bMyTurn)
            manager.CountRareCard(pBatter);
        ResetForBatter();
        manager.Pvp_batterRange = MyMath.GetRand(0, 100);
        manager.Pvp_batterRange2 = MyMath.GetRand(0, 100);
        manager.Pvp_pitcherRange = MyMath.GetRand(0, 100);
        manager.Pvp_pitcherRange2 = MyMath.GetRand(0, 100);

        field.fieldShift = 0;
        field.setFielderSkill();
        run.stealCount = 100;
        ChooseSide();
        if (Mode.instantTutoMode is Mode.InstanceTutorial.PowerBatting or Mode.InstanceTutorial.Pitching)
            (sign, batterHand, bLeft) = (1, CPlayer._RIGHTHAND, false);

        conSameBall = 0;
        lastSelectBall = PitchingArsenal.NONE;
        field.pickOffCount = 0;
        field.bUpdateStealOrPickOff = false;
        squeezeTryNum = 0;
        manager.userBot_batter_setting();
        manager.userBot_pitcher_setting();
        manager.batBotInit();
        botBuntInit();
        pitcher.setBatterEyeAdv(pBatter);
        field.curBatterFoulNum = 0;
        field.setFielderError();

        manager.addBatterRecord(Param.ST_PA, 1);
        manager.addBatterRecord(Param.ST_AB, 1);
        manager.addPitcherRecord(Param.ST_TBF, true, 1);
        manager.bStealStrikeOut = false;
        Array.Clear(typePitchNum);
        bStealReservation = false;
        return pBatter;
    }

    /// <summary>The same for event games, which know no records, runners or bots.</summary>
    public CPlayer initBatter_EventGame1()
    {
        pBatter = Teams.GetBatter();
        ResetForBatter();
        ChooseSide();
        return pBatter;
    }

    /// <summary>Ends a plate appearance, unless that ended the half or the match.</summary>
    public void nextBatter()
    {
        manager.updateBatState();
        manager.updateBeanballState();
        manager.checkGoodByeGame();
        if (manager.bGoodByeHitCall)
            return;
        manager.strFieldOutType = manager.strHitType = manager.strHitType2 = "";
        manager.nStrikeCount = manager.newStrikeCount = manager.nBallCount = manager.newBallCount = 0;
        if (manager.bThreeOutChange)
            return;
        Teams.SetLineupCount();
        StepToPlate();
    }

    public IEnumerator<Wait> nextBatterAfterStrikeOut(float delay)
    {
        Hud.MiniMap.DestroyHitterRunner();
        return BringUp(delay, () =>
        {
            field.setFieldShift(true, 1);
            initPosition();
            nextBatter();
        });
    }

    public IEnumerator<Wait> nextBatterAtGameStart(float delay) => BringUp(delay, () =>
    {
        initPosition();
        run.makeHitterRunner(initBatter(), Teams.GetLineupCount());
    });

    public IEnumerator<Wait> nextBatterEventGame(float delay) => BringUp(delay, () =>
    {
        initPosition();
        initBatter_EventGame1();
        field.ball.setBorderValue();
    });

    /// <summary>Brings up the batter whom the other player's machine expects.</summary>
    public IEnumerator<Wait> nextBatterMissOrder(float delay) => BringUp(delay, () =>
    {
        field.setFieldShift(true, 1);
        initPosition();
        StepToPlate();
    });

    private void ResetForBatter()
    {
        field.ball.cameraWork = CameraWork.Default;
        buntType = buntSuccess = SimulBuntType.NONE;
        bLastBuntTry = bSacFly = bBatFlipEventPossible = false;
        manager.nBatterCount++;
        manager.setOutFlagInit();
        manager.nLastScore = manager.nGameScore[manager.offenseIndex];
        curLineupCount = Teams.GetLineupCount();
        position = pBatter.pos;
        bNewBatter = bNewBatterInfo = true;
        battingPowerAdjust = battingDirectionAdjust = 1;
        cursorX = cursorY = cursorDX = cursorDY = 0;
        resetCursor();
    }

    /// <summary>Who bats with both hands takes the side that the pitcher doesn't throw from.</summary>
    private void ChooseSide()
    {
        batterHand = pBatter.bHand;
        var isLeft = batterHand == CPlayer._SWITCHHAND
            ? pitcher.pitchHand != CPlayer._LEFTHAND
            : batterHand == CPlayer._LEFTHAND;
        sign = isLeft ? -1 : 1;
        bLeft = batterHand == CPlayer._LEFTHAND;
    }

    private void StepToPlate()
    {
        run.makeHitterRunner(initBatter(), curLineupCount);
        run.setRunnerStandBy();
        pitcher.pState = PitcherState._GET_SIGN;
        bState = BatterState._WAITING;
        manager.leadOff++;
        bNewBatter = true;
        battingview.setBVRunnerState(false);
        manager.bPitcherChangeException = false;
    }

    /// <summary>
    /// Waits, brings up a batter, dresses his figure and goes on with the match. Behind the loading screen that takes only as long
    /// as he and the pitcher need to stand, and nothing that was there before fades over what then appears.
    /// </summary>
    private IEnumerator<Wait> BringUp(float delay, Action comeUp)
    {
        var isSeen = !manager.IsCovered;
        if (isSeen)
        {
            leavesAt = Clock.Now + delay - StepTime;
            yield return Wait.Seconds(delay);
        }

        CameraManager.SetBatterCamera(false);
        comeUp();
        if (isSeen)
            Hud.Event.SetChangeView(0);
        yield return Run(LoadBatter2(isSeen ? 1 : StanceTime));
        if (Mode.gameMode is Mode.GameMode.EventGame1 or Mode.GameMode.EventGame3)
            LoadBat(9);
        Hud.NetwokrPopup.SetNetwork(false);
        if (Mode.gameMode == Mode.GameMode.NormalGame)
            manager.Event_BattingReady();
        else
            manager.Event_BattingReady_Event();
        readyAnim();
    }
}

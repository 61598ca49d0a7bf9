/*
 * Leads from the end of a play, or of a half, to the next pitch. battingReadyProcess is the main
 * path: it clears what the last pitch left, moves the camera, introduces the batter if he is new,
 * and hands over to Event_PitchReady unless the match ends first. The other entry points load the
 * first batter of a half and step playState towards PLAY_BATTING_VIEW. batter.bNewBatter chooses
 * the long or the short way nearly everywhere, and lastView carries the old camera view from
 * LeadToPlate to PrepareNewBatter.
 */
using System.Numerics;

namespace baseballplay;

// A batter comes up, or goes on after a play.
public partial class BallPlayManager
{
    private const float NewBatterZoom = 0.85f;
    private const int GuideTextHeight = 330, LookTime = 5;

    /// <summary>
    /// battingReadyProcess waits 0.5 seconds after starting this move. A longer time here would let
    /// it go on to SetBatterCamera with the camera still under way.
    /// </summary>
    private const float StepBackTime = 0.5f;

    /// <summary>Where the camera was, and its zoom, if it goes on from there.</summary>
    private Vector3? lastView;

    private float CameraSide => -50 * batter.sign;

    public void Event_BattingReady() =>
        Run(Mode.tutoMode == Mode.Tutorial.ControlGuide ? tutoBattingReadyProcess() : battingReadyProcess());

    public IEnumerator<Wait> battingReadyProcess()
    {
        // Has to run before any camera call below, because LeadToPlate reads the view that the
        // last play left.
        ClearForAtBat();
        yield return Wait.Step;

        // Kept as a copy: IntroduceBatter clears batter.bNewBatter, but Event_PitchReady at the
        // end still has to know.
        var bNewBatter = batter.bNewBatter;
        setBattingviewBack();
        bPvpChangeInningFlag = false;
        ShowBothPlayers();
        if (bNewBatter)
            PrepareNewBatter();
        else
            PrepareSameBatter();
        yield return Wait.Seconds(0.5f);

        CameraManager.SetBatterCamera(true);
        yield return Run(ShowDelayedBonus());
        ShowBoardEvent();
        ShowCounts();
        if (bNewBatter)
        {
            yield return Run(IntroduceBatter());
            if (botGiveupCheck())
            {
                botGaraGiveup();
                yield break;
            }

            // firstBatterLoading clears this for each half, so IntroduceBatter shows the guide
            // text for the first batter and not for those after him.
            bInningFirstFlag = true;
        }

        yield return Wait.Until(() => !bBatChangeUI);
        batter.StopCoroutine();
        if (!Mode.bPvpModeOrvane && !Network.IsReachable)
        {
            botGaraInternetDisconnect();
            yield break;
        }

        if (!Mode.bPvpModeOrvane && Mode.instantTutoMode != Mode.InstanceTutorial.None)
            yield return Run(controlTuto1());
        Event_PitchReady(bNewBatter);
    }

    /// <summary>
    /// Shows the pitcher while the first batter of a half comes up. Where the loading screen still covers both, as in event
    /// games and lessons, he comes at once.
    /// </summary>
    public void firstBatterLoading()
    {
        StopRoutines();
        var isSeen = !IsCovered;
        if (isSeen)
            IntroducePitcher();
        pitcher.bReadyAnim = false;
        setBattingviewBack();
        CameraManager.SetZoomFactor(NewBatterZoom);
        // When nobody can see the introduction, the time starts at its full value, so the wait
        // counts as done already.
        batterloadingTime = isSeen ? 0 : BatterLoadingTime;
        bInningFirstFlag = false;
        playState = PlayState.PLAY_BATTER_LOADING;
        bUpdate = true;
    }

    public IEnumerator<Wait> initInningBatter()
    {
        // The batter must be set up first, since makeHitterRunner reads his line-up count and
        // batting hand to number and place the runner.
        var player = batter.initBatter();
        field.run.makeHitterRunner(player, batter.curLineupCount);
        field.ball.setBorderValue();
        yield return Wait.Step;
        yield return Run(LoadBatterIfDue());
    }

    public IEnumerator<Wait> setBattingViewState(float delay)
    {
        // No play state holds during the delay, and the field is cleared before PLAY_BATTING_VIEW
        // begins.
        playState = PlayState.NONE;
        yield return Wait.Seconds(delay);
        ClearFieldForPitch();
        playState = PlayState.PLAY_BATTING_VIEW;
    }

    public void battingviewPreDelay()
    {
        // A request to go back to the simulation is used up here and replaces the whole at-bat.
        if (Mode.bSiumlSetting)
        {
            Mode.bSiumlSetting = bCurrentChanceModeState = false;
            playState = PlayState.PLAY_FAST_INNING_SIMUL;
            Run(backToSimulation());
            return;
        }

        setBattingviewBack();
        playState = PlayState.PLAY_BATTING_VIEW_READY;
        if (!batter.bNewBatter)
            return;
        if (!Mode.bPvpModeOrvane)
            checkBattingviewSkill();
        playState = PlayState.PLAY_BATTING_VIEW_INFO;
    }

    public void battingviewReadyFrame()
    {
        if (!batter.bNewBatter)
        {
            Mode.bPauseReady = false;
            return;
        }

        // Cleared before the routine starts, so that another call takes the branch above and
        // doesn't start a second one.
        batter.bNewBatter = false;
        Run(setBattingViewState(0.01f));
    }

    public IEnumerator<Wait> setDelayState(float delay)
    {
        var before = playState;
        playState = PlayState.NONE;
        yield return Wait.Seconds(delay);
        // Puts back the state from before the pause, whatever playState has become in the
        // meantime.
        playState = before;
    }

    private IEnumerator<Wait> LoadBatterIfDue()
    {
        if (!bBatterForceLoad)
            yield break;
        // Cleared before the wait, so that one request loads the batter once.
        bBatterForceLoad = false;
        battingview.Node.IsOn = true;
        var look = batter.Run(batter.LoadBatter2(0));
        yield return Wait.Until(() => look.IsOver, LookTime);
        batter.bBatterLoadingCompelte = true;
    }

    private void ClearForAtBat()
    {
        battingview.setJustMeet(false, "hitfocus", 1, 1);
        pitcher.EndCloseUp();
        bPowerBattingSetting = noStopCoroutine = bCameraZoomoutState = tutoForcedBatting = false;
        GroundSoundManager.Instance.IdleSound();
        eventProcess = EventProcessType.BattingReady;
        pvpPowerProcess = disconnectCheckTime = 0;
        batter.setPowerBatting(false);
        batter.setAlpha(1);
        if (bFromFoulCase)
        {
            batter.animInit();
            bFromFoulCase = false;
        }

        ReplayReadyAnim();
        // Null means that the camera doesn't go on from the old view; only LeadToPlate fills it
        // in.
        lastView = null;
        if (playState != PlayState.NONE)
            LeadToPlate();
        field.run.bStealSignOn = field.run.bPickOffSignOn = false;
        if (bMyTurn)
            battingview.zoneUI.setZoneActive(false);
    }

    /// <summary>
    /// The last view fades away. After a strike-out it is nearly the same, and the pitcher would be seen twice: there the camera
    /// steps back instead. After a home run the view is of the sky, and the pitcher is back, but doesn't stand there.
    /// </summary>
    private void LeadToPlate()
    {
        if (batter.bNewBatter && !field.bSkyShown && CameraManager.GetCameraState() == _BATTINGVIEW)
        {
            // Z holds the zoom here, not a depth; PrepareNewBatter takes it apart again.
            lastView = CameraManager.GetCameraPos(false) with { Z = CameraManager.GetZoomFactor() };
            return;
        }

        // The pitcher is hidden just for the call that starts the change of view, and only after
        // the sky was shown. Otherwise he stays visible throughout.
        pitcher.anim.IsVisible = !field.bSkyShown;
        Hud.Event.SetChangeViewNormalGame(this);
        pitcher.anim.IsVisible = true;
        field.bSkyShown = false;
    }

    private void ReplayReadyAnim()
    {
        pitcher.bReadyAnim = false;
        pitcher.setReadyAnim();
    }

    private void ShowBothPlayers()
    {
        if ((Mode.bCatcherMode && !bMyTurn) || Mode.tutoMode == Mode.Tutorial.GuideMatch)
            Hud.Control.QuitButtonDeactive();
        else
            Hud.Control.QuitButtonActive();
        // The first argument marks the player's own side. At bat, his own entry is the batter and
        // the other the pitcher; in the field it is the reverse.
        Hud.Control.SetTopUIBattingView(true, bMyTurn, bMyTurn ? batter.pBatter : pitcher.pPitcher);
        Hud.Control.SetTopUIBattingView(false, bMyTurn, bMyTurn ? pitcher.pPitcher : batter.pBatter);
    }

    private void ShowBoardEvent()
    {
        if (boardEvent == CenterBoard.BoardEvent.NONE)
            return;
        battingview.boardEvent(boardEvent);
        boardEvent = CenterBoard.BoardEvent.NONE;
    }

    private void ShowCounts()
    {
        Hud.Control.SetScoreboardActive(true, false);
        Hud.Control.BallCountActive();
    }

    private void PrepareNewBatter()
    {
        if (Mode.bPvpModeOrvane && !bMyTurn)
        {
            Hud.Control.StopTimer();
            Hud.Control.pitchControlCancel();
        }

        Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.NewBatter);
        Hud.Control.NewBatter();
        backColorSetting();
        checkRarityGab(batter.pBatter, pitcher.pPitcher);
        checkVariousJujack();
        goodbyeErrorCase = false;
        bCameraZoomoutState = true;
        foreach (var chance in (HabbitPattern[])[HabbitPattern.Steal, HabbitPattern.BatUse, HabbitPattern.PickOff])
            collectUserHabbit.collectCase(chance, bMyTurn);
        pitch.camearaInit();
        if (lastView is { } view)
        {
            // camearaInit has just run, so the old view is set again as the starting point of the
            // move.
            CameraManager.SetZoomFactor(view.Z);
            CameraManager.BattingCameraPos(view.X, view.Y);
        }

        // Without an old view the zoom is 0.85 at once; with one it gets there in half a second.
        // The move sideways takes half a second in both cases.
        CameraManager.SetZoomTo(NewBatterZoom, lastView is null ? 0 : StepBackTime);
        CameraManager.BattingPositionTo(CameraSide, 0, StepBackTime);
    }

    private void PrepareSameBatter()
    {
        CameraManager.SetZoomFactor(1);
        CameraManager.BattingCameraPos(CameraSide, 0);
        reservedSkillSetting();
    }

    private void IntroducePitcher()
    {
        Hud.Event.SetChangeView(_FIELDVIEW);
        Hud.Event.SetOnlyPitcherInfo(pitcher.pPitcher);
        if (!bMyTurn)
            Hud.Event.GameGuideText(this, false, GuideTextHeight);
    }

    private IEnumerator<Wait> IntroduceBatter()
    {
        ClearForNewBatter();
        if (batter.strikeLooking())
            yield return Run(ShowBatterLooking());
        else
            soundmanager.Instance.PlaySound(SoundType.UiNewBatter, 0);

        var cardTime = Hud.Event.SetOnlyHitterInfo(batter.pBatter);
        if (bMyTurn && !bInningFirstFlag)
            Hud.Event.GameGuideText(this, false, GuideTextHeight);
        Hud.Control.NewBatterStealPickoffControl();
        battingview.batterUpdate();
        batter.bNewBatter = false;
        yield return Wait.Seconds(cardTime + 0.5f);

        if (Mode.bBatterFXOn && batter.position > 0)
        {
            if (bMyTurn)
                Hud.Control.SecondBoardInit(batter.pBatter);
            batter.AuraAnim();
        }

        // A bot plans its steal once for each new batter: stealCount becomes 0 or 1, which
        // setAiStealControl compares with strikes plus balls.
        field.run.setStealCount();
    }

    /// <summary>
    /// These last for a whole at-bat, so they are reset for a new batter only, unlike what
    /// ClearForAtBat resets each time.
    /// </summary>
    private void ClearForNewBatter()
    {
        Hud.Control.zone.BallMemoryInit();
        Hud.Control.zone.updateLastPower();
        Hud.Control.SkillEffectInit();
        batInit();
        pitcherBallInit();
        skillConditionInit();
        checkMissionPitchCount();
        Park.resetPositionInfo();
        bApplySkillEffectOn = false;
    }

    /// <summary>He looks up from close by before he takes his stance.</summary>
    private IEnumerator<Wait> ShowBatterLooking()
    {
        Util.ChangeLayersRecursively(batter.Node, "BATTINGVIEW_LAYER");
        yield return Wait.Seconds(0.5f);
        soundmanager.Instance.PlaySound(SoundType.UiNewBatter, 0);
        yield return Wait.Seconds(1);
        batter.waitAnim();
        yield return Wait.Seconds(0.1f);
        // Undoes the layer change above; if the routine stopped before this, he would stay in the
        // layer of the close view.
        Util.ChangeLayersRecursively(batter.Node, "BATTER_LAYER");
    }
}

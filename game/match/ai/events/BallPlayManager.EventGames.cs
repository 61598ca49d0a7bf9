/*
 * Carries an event game or practice from one pitch to the next. ReturnToEventPlate leads to
 * ReadyEventBatter, which resets the plate, introduces a new batter and asks for a pitch;
 * ReadyEventPitch then sets the rule, counts the pitch and either throws it or offers the target.
 * The end is reached from ReadyEventPitch or CheckEventReturn once eventGame1_pitchNum has come up
 * to max_eventGame1_num. EndEventGame reports the score, waits for the answer and unloads the
 * park.
 */
namespace baseballplay;

// An event game or the practice, from pitch to pitch and to its end.
public partial class BallPlayManager
{
    /// <summary>So long the match still shines through the result.</summary>
    private const float ResultFade = 0.2f;

    /// <summary>
    /// The count rises when a pitch is prepared, so with a maximum of 10 this is already false
    /// while the tenth is under way.
    /// </summary>
    private bool HasEventPitchesLeft => eventGame1_pitchNum < max_eventGame1_num;

    /// <summary>The rule for the pitch after so many.</summary>
    public static T? FindEventRule<T>(T[]? rules, int pitchesThrown)
        where T : class, IEventRule => rules?.FirstOrDefault(rule => rule?.LastPitch > pitchesThrown);

    public int getEventMaxNum() => max_eventGame1_num;

    public int GetEventScore() => evengGame1_Score;

    /// <summary>
    /// Includes the pitch now being played once PrepareEventPitch has run.
    /// </summary>
    public int GetEventPitchNum() => eventGame1_pitchNum;

    /// <summary>
    /// Does nothing when no event kind is current.
    /// </summary>
    public void Event_BattingReady_Event()
    {
        if (EventGameKind.Current is { } kind)
            Run(ReadyEventBatter(kind));
    }

    /// <summary>The score never falls below 0. The server hears each new total.</summary>
    public void AddEventScore(int score)
    {
        evengGame1_Score = Math.Max(0, evengGame1_Score + score);
        // Without a server game the score is kept here alone.
        if (eventStartGame?.UserEventGame is { } game)
            MainManager.Network.REQ_EventGameLog(game.EventGameBaseDataId, evengGame1_Score);
    }

    private void ReturnToEventPlate(EventGameKind kind)
    {
        ShowPlate();
        field.deactiveFieldCharacter();
        // Read before the flag is cleared, so the forced load happens at the first return after
        // StartEventGame and not again. When the player pitches, the flag is dropped without a
        // load.
        var needsBatter = bBatterForceLoad && kind.Bats;
        bBatterForceLoad = false;
        if (needsBatter)
            firstBatterLoading();
        else
            Run(ReadyEventBatter(kind));
    }

    /// <summary>Whether another pitch comes after a ball in play. If not, this has begun the end.</summary>
    private bool CheckEventReturn()
    {
        field.ball.bHomeRunCall = field.ball.bFoulCall = false;
        if (HasEventPitchesLeft)
            return true;
        // The ending runs on by itself, so a caller that gets false must not start another.
        Run(EndEventGame());
        return false;
    }

    private IEnumerator<Wait> ReadyEventBatter(EventGameKind kind)
    {
        ClearForEventBatter(kind);
        yield return Wait.Step;
        // Kept in a local so that the camera and the introduction follow the same answer across
        // the wait; IntroduceEventPlayers clears the flag.
        var isNew = batter.bNewBatter;
        setBattingviewBack();
        AimBattingCamera(kind.Bats, isNew);
        yield return Wait.Seconds(0.5f);
        CameraManager.SetBatterCamera(kind.Bats);
        // The cards stay for their own time and half a second more. Practice has no cards and
        // waits just the half second.
        if (isNew)
            yield return Wait.Seconds(IntroduceEventPlayers(kind) + 0.5f);
        Event_PitchReady(false);
    }

    private void ClearForEventBatter(EventGameKind kind)
    {
        ClearForPractisingBatter();
        // The zone stays hidden until ThrowEventPitch shows it.
        if (kind.Bats)
            battingview.zoneUI.setZoneActive(false);
    }

    /// <summary>In games and lessons nothing is steered, and no count builds up.</summary>
    private void ClearForPractisingBatter()
    {
        noJujack();
        GroundSoundManager.Instance.IdleSound();
        resetCount();
        bCameraZoomoutState = tutoForcedBatting = Mode.bCatcherMode = false;
        eventProcess = EventProcessType.BattingReady;
        batter.powerWaitAnim(0);
        batter.setAlpha(1);
        bLoadingComplete = true;
        if (!destroyLoadingObj2())
            Hud.Event.SetChangeViewNormalGame(this);
    }

    private void AimBattingCamera(bool bats, bool isNewBatter)
    {
        CameraManager.SetZoomFactor(bats && isNewBatter ? NewBatterZoom : 1);
        if (isNewBatter)
        {
            backColorSetting();
            bCameraZoomoutState = true;
            pitch.camearaInit();
        }

        if (isNewBatter || !bats)
            CameraManager.BattingPositionTo(CameraSide, 0, 0.5f);
        else
            CameraManager.BattingCameraPos(CameraSide, 0);
    }

    /// <summary>Answers how many seconds their cards are shown. Those who practise have none.</summary>
    private float IntroduceEventPlayers(EventGameKind kind)
    {
        batInit();
        if (kind.Bats)
            eventGame1_BatSet();
        skillConditionInit();
        Park.resetPositionInfo();
        battingview.batterUpdate();
        // Cleared so that the next return to the plate skips the introduction.
        batter.bNewBatter = false;
        Hud.Control.SecondBoardInit(kind.Bats ? batter.pBatter : pitcher.pPitcher);
        if (!kind.HasScore)
            return 0;
        return kind.Bats
            ? Hud.Event.SetPlayerInfo(false, pitcher.pPitcher, batter.pBatter)
            : Hud.Event.SetOnlyPitcherInfo(pitcher.pPitcher);
    }

    private IEnumerator<Wait> ReadyEventPitch(EventGameKind kind, bool bNewBatter)
    {
        if (!kind.Bats)
            battingview.zoneUI.setEventArrivePos(false, 0, 0);
        // The target game finds its end here, as it has no ball in play for CheckEventReturn to
        // judge. Practice has no score and goes on.
        if (kind.HasScore && !HasEventPitchesLeft)
        {
            Run(EndEventGame());
            yield break;
        }

        if (kind.Bats)
            Hud.Control.zone.InitBatPower(false);
        // Runs before the pitch is counted, so a rule looked up by eventGame1_pitchNum sees 0 for
        // the first pitch.
        kind.SetRule?.Invoke(this);
        if (battingview.centerView.centerBoard is { } board)
            Hud.Event.LayGuideOver(board.game.Node);
        yield return Wait.Seconds(kind.ShowGuide?.Invoke(this) ?? 0);
        // Started without waiting, because the map closes on the pitcher's readiness, which the
        // steps below bring about.
        if (kind == EventGameKind.Direction)
            Run(guideEventShow());
        PrepareEventPitch(kind);
        yield return Wait.Step;
        pitcher.setReadyAnim();
        // When the player bats, this lasts until the ball is on its way. In the target game it
        // ends once the clock runs, and the player's release or the time-out carries on.
        if (kind.Bats)
            yield return Run(ThrowEventPitch(kind, bNewBatter));
        else
            OfferTargetPitch();
    }

    private void PrepareEventPitch(EventGameKind kind)
    {
        Hud.Control.EventGameScoreActive(true);
        // Practice leaves the count alone and so never runs out of pitches.
        if (kind.HasScore)
            eventGame1_pitchNum++;
        ClearForPractisedPitch();
    }

    private void ClearForPractisedPitch()
    {
        currentRunnerNum = 0;
        resetCount();
        CameraManager.BattingCameraPos(CameraSide, 0);
        eventProcess = EventProcessType.PitchReady;
        field.ball.ballPositionInit();
        // bUpdate stays off from here until the throw turns it on again.
        tutoForcedBatting = pitchingActionDone = batter.bLastBuntTry = bUpdate = pitchTypeSelected = startPitchEvent = false;
        playState = PlayState.PLAY_BATTING_VIEW_PRE;
        pitcher.setPitch();
    }

    /// <summary>The pitcher keeps one rhythm: three seconds to set the power, two to take the bat.</summary>
    private IEnumerator<Wait> ThrowEventPitch(EventGameKind kind, bool bNewBatter)
    {
        batter.waitAnim();
        Hud.Control.initZone(bNewBatter, batter.bLastBuntTry, false);
        // False before the first throw of a game, as StartEventGame resets it.
        if (bEventFirstBatting)
            battingview.zoneUI.setZoneActive(true);
        else
            Hud.Control.zone.InitBatPower(false); // only now does the zone know that the player bats
        Hud.Control.steal_pickoff_active(false);
        yield return Wait.Seconds(3);

        cameraZoomCheck();
        battingview.zoneUI.setZoneActive(true);
        bEventFirstBatting = true;
        pitcher.setPitchPosition();
        Hud.Control.battingControl.setAdjustFinishReady();
        yield return Wait.Seconds(2);

        startPitchEvent = true;
        // The pitch is chosen before the pitcher takes the sign, 5 seconds after the wait began.
        kind.ChoosePitch?.Invoke(this);
        yield return Wait.Seconds(0.2f);

        Hud.Control.EventGameScoreActive(false);
        pitcher.getSign();
        pitcher.bGetSign = true;
        field.initPitcher_EventGame();
        // Set last, when ball, course and fielders are ready for the running pitch.
        bUpdate = true;
        playState = PlayState.PLAY_BATTING_VIEW;
    }

    /// <summary>The answer to the score opens the result, and the park goes when that lies over it.</summary>
    private IEnumerator<Wait> EndEventGame()
    {
        Hud.Control.EventGameScoreActive(false);
        eventProcess = EventProcessType.GameResult;
        bGameOver = true;
        yield return Wait.Step;
        // Only a game the server knows is reported; without one there is no request to wait for.
        if (eventStartGame?.UserEventGame is { } game)
            MainManager.Network.REQ_EventGameEnd(game.UserEventGameId, evengGame1_Score, game.EventGameBaseDataId);
        // Play is stopped before the wait, so the score just sent can no longer change through the
        // controls.
        StopEventGame();
        var network = MainManager.Network;
        // The park is kept until the request is no longer pending, whatever its outcome.
        yield return Wait.Until(() => !network.IsAsking(network.RES_EventGameEnd));
        yield return Wait.Seconds(ResultFade);
        setFieldBack(FieldBackPosition.Center);
        yield return Run(unloadGameResourcesProcess(false, null));
    }

    private void StopEventGame()
    {
        Hud.Control.zoneImageActive(false);
        Hud.Control.hideBattingControl();
        Hud.Control.hidePitchingControl();
        playState = PlayState.NONE;
        bUpdate = Mode.bIngamePlaying = false;
    }
}

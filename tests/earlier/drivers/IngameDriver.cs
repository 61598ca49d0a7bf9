/*
 * Binds the second display to a running match and plays its pitches by touch. Connect sets up the
 * panels and registers watches, which the base class runs in order of registration after each
 * world step; they show the match on the panels and carry the cursors back into it. On the mound a
 * pitch goes from OpenControls through the choice of a ball to OpenAim, then to Aim as the cursor
 * moves, and to BeginPitch once one of the pitcher's start flags rises. The clock that
 * OpenControls starts is shared with StopClock, which ends it.
 */
using System.Numerics;
using baseballplay;

namespace LateInnings.Earlier;

/// <summary>
/// The second display. Its controls start a pitch themselves, but tell the match neither that nor where their cursors are: the
/// driver does.
/// </summary>
internal sealed class IngameDriver() : Driver("EarlierIngame")
{
    /// <summary>Units of the frame in one of the zone.</summary>
    private const float ZoneScale = 0.7f;
    /// <summary>
    /// Finger travel for one unit of the zone: 0.7 * 750 / 1280 is about 0.41, so an aim of 100
    /// units takes some 41 pixels.
    /// </summary>
    public const float PixelsPerZoneUnit = ZoneScale * 750 / 1280;

    /// <summary>
    /// Started by OpenControls on the mound only. It is null until the first such pitch, and
    /// StopClock can run before that, when the player bats and the ball goes into the field.
    /// </summary>
    private Routine? clock;

    public IngameUI UI { get; private set; } = null!;

    public ControlBattingUI Batting { get; private set; } = null!;

    public ControlPitchingUI Pitching { get; private set; } = null!;

    public scoreboard LineScore { get; private set; } = null!;

    /// <summary>The schedules outlive scenes, so they stand outside the root.</summary>
    public void Destroy()
    {
        Root.Destroy();
        SkillEffectDisplayManager.Destroy();
        fieldSkillDisplayManager.Instance_?.Node.Destroy();
    }

    /// <summary>Takes the first pitch, drags the aim, and holds on.</summary>
    public void ChooseAndAim(Vector2 inZone)
    {
        Wait(0.8f);
        Tap(UI.pitchingSelect.button[0].Node);
        // The aim is opened by a watch in ConnectControls after the choice has closed, not by the
        // tap itself, so the press has to wait for it.
        Until(() => Pitching._active.IsOn);
        Press(Pitching.Node);
        // The finger stays down; PlayPitch lifts it to let the ball go.
        MoveBy(inZone * PixelsPerZoneUnit);
    }

    /// <summary>
    /// Hands the match to the managers and panels before a watch can run. A watch stays silent
    /// while its value equals the default of its type, so a match that starts outside the field
    /// does not call ShowField.
    /// </summary>
    protected override void Connect()
    {
        (UI, Batting, Pitching, LineScore) =
            (Find<IngameUI>(), Find<ControlBattingUI>(), Find<ControlPitchingUI>(), Find<scoreboard>());
        ControlManager.InitInstance(Match);
        SkillEffectDisplayManager.InitInstance(Match);
        fieldSkillDisplayManager.Instance_!.initInstance(Match);
        UI.scoreBoard.Init(Match);
        UI.scoreShow.SetInit(Match);
        UI.pitchingSelect.Init(Match);
        UI.emoticonChatting.Init(Match);
        UI.pauseObj.manager = Match;
        if (Match.bMyHome)
            LineScore.initScoreBoard("Rivals", "My team", 2, 1);
        else
            LineScore.initScoreBoard("My team", "Rivals", 1, 2);

        // Registered ahead of the base class's own watch on the same condition, so the board is
        // updated before OpenControls runs in that step.
        When(() => IsPitchAsked, ShowBoard);
        When(() => Match.eventProcess == EventProcessType.BattingReady, ControlManager.SetInfoUI);
        On(() => IsInField, ShowField);
        OnCall(ShowCall);
        OnRuns(ShowRuns);
        On(() => UI.scoreShow._active.IsOn, isShown => LineScore.Node.IsOn = isShown);
        When(static () => Control.HomerunCallInfo.IsOn, () => UI.fieldCall.HomeRun(Match.currentRunnerNum + 1));
        // Shifted by one, so that 0, where the watch begins, can mean no catch: a catch by index 0
        // is told as 1.
        On(() => IsInField && Match.field.ball.bBallCatched ? Match.field.nCatchIndex + 1 : 0, ShowFielder);
        ConnectControls();
    }

    protected override void OpenControls()
    {
        Control.DisableTimer();
        ControlManager.InfoGone();
        ControlManager.SetReadyUI2();
        UI.runnerControl.Init(Match);
        UI.runnerControl.UpdateState();
        UI.runnerControl.SetActive(true, false);
        if (Match.bMyTurn)
            return;
        UI.pitchingSelect.SetActive(true);
        UI.scoreBoard.bTimerActive = true;
        clock = UI.scoreBoard.Run(UI.scoreBoard.timerStart());
    }

    protected override void PlayPitch()
    {
        if (Match.bMyTurn)
        {
            // The finger holds the bat from here on; Bat moves it and lifts it.
            Press(Batting.releaseType);
            Bat(PixelsPerZoneUnit);
            return;
        }

        ChooseAndAim(Somewhere(80, 100));
        Until(() => Pitching.Sweep.curPosX > 30);
        Lift();
    }

    /// <summary>
    /// Turns units of the frame into units of the zone: a cursor at 70 lies at 100.
    /// </summary>
    private static Vector2 InZone(Node cursor) => new Vector2(cursor.LocalPosition.X, cursor.LocalPosition.Y) / ZoneScale;

    private void ConnectControls()
    {
        // A closed choice leads on to the aim only while the pitch is still asked for. BeginPitch
        // closes the choice as well, but has set the process to Pitched by then, so that closing
        // opens nothing.
        On(() => UI.pitchingSelect._active.IsOn, isChoosing =>
        {
            if (!isChoosing && IsPitchAsked && !IsInField)
                OpenAim();
        });
        On(() => InZone(Batting.cursor), place => Control.zone.updateBatterCursor(place.X, place.Y));
        // Null while the cursor is not being moved. The change back to null is ignored, yet it
        // makes the next drag count as a change even from the old place.
        On(() => Pitching.bCursorMove ? InZone(Pitching.cursor) : (Vector2?)null, place =>
        {
            if (place is { } aim)
                Aim(aim);
        });
        When(() => UI.pitchingSelect._active.IsOn && UI.scoreBoard.timerGauge.Box.Width is > 0 and < 4, () =>
            UI.pitchingSelect.autoBallSelect());
        When(() => !Pitching.bTimerOn && Pitching.timerObj.IsOn, StopClock);
        // Joined in one condition, so that the second flag rising while the first is still up does
        // not begin the pitch twice.
        When(() => Match.pitcher.bStartPitch || Match.pitcher.bPitchTimerOn, BeginPitch);
        When(() => Match.pitcher.bRelease, () =>
        {
            UI.runnerControl.SetActive(false, true);
            UI.pitchZoneUI.SetPitchCursor(true, Match.pitcher.preArriveX, Match.pitcher.preArriveY);
        });
    }

    private void OpenAim()
    {
        var pitch = UI.pitchingSelect.GetSelectBall();
        ControlPitchingUI.SetActive(true, Match, false);
        UI.pitchZoneUI.SetActive(true);
        UI.pitchZoneUI.InitRotate(BaseballUtil.GetMoveType((int)pitch), pitch, Match.pitcher.nSign);
        // Each pitch starts from the middle, as the watch tells of no place before the cursor
        // moves.
        Aim(Vector2.Zero);
    }

    /// <summary>
    /// Takes the pitcher's preHenka offset off the place, so that course and offset together end
    /// there: with place.X at 50 and an offset of 12 the course is 38. Both pairs of course fields
    /// get the same values.
    /// </summary>
    private void Aim(Vector2 place)
    {
        var pitcher = Match.pitcher;
        (pitcher.courseX, pitcher.courseY) = (pitcher.courseX2, pitcher.courseY2) =
            (place.X - pitcher.preHenkaX, place.Y - pitcher.preHenkaY);
        Match.pitch.pitchOrigin.indicatorUpdate(place.X, place.Y);
        UI.pitchZoneUI.SetMove(place.X, place.Y);
    }

    private void StopClock()
    {
        clock?.Stop();
        UI.scoreBoard.Timer.LocalPosition = new Vector3(0, 232.5f, 0);
    }

    private void BeginPitch()
    {
        (Match.eventProcess, Match.bUpdate) = (EventProcessType.Pitched, true);
        Match.Run(Match.setBattingViewState(0.01f));
        if (!Match.bMyTurn)
            ClosePitching();
    }

    /// <summary>
    /// Runs when the player's own pitch begins and on entry to the field, there for either side.
    /// </summary>
    private void ClosePitching()
    {
        StopClock();
        UI.pitchingSelect.SetActive(false);
        UI.pitchZoneUI.SetActive(false);
        ControlPitchingUI.SetActive(false, Match, false);
        ControlPitchingUI.TimerDeactive();
    }

    private void ShowBoard()
    {
        UI.scoreShow.DeActive();
        UI.scoreBoard.BoardUpdate();
        // Fades in only from hidden, so a board that is still up does not fade anew with the next
        // pitch.
        UI.scoreBoard.SetActive(true, bFade: !UI.scoreBoard._active.IsOn);
    }

    /// <summary>
    /// Runs on entry and on exit. Both clear the map and the traces, so nothing of the last play
    /// stays; only entry draws the runners.
    /// </summary>
    private void ShowField(bool isInField)
    {
        UI.fieldUI.SetActive(isInField);
        UI.fieldUI.DestroyAllMinimapRunner();
        UI.pitchZoneUI.Node.IsOn = !isInField;
        UI.pitchZoneUI.traceObj.DestroyChildren();
        UI.pitchZoneUI.SetPitchCursor(false, 0, 0);
        if (!isInField)
            return;
        ClosePitching();
        ControlBattingUI.SetActive(false, Match);
        UI.runnerControl.SetActive(false, false);
        UI.scoreBoard.SetActive(false, true);
        UI.fieldUI.SetCountUpdate(Match.nOutCount);
        foreach (var runner in Match.field.run.Active)
            UI.fieldUI.MakeMinimapRunner(Match, runner, 0);
    }

    /// <summary>
    /// Undoes the shift made by the watch: place 6 is the fielder at index 5. Place 0 asks for
    /// index -1, which gives null instead of throwing.
    /// </summary>
    private void ShowFielder(int place) => UI.fieldUI.SetName(
        place is > 0 and <= 9, Match.field.fielder.ElementAtOrDefault(place - 1)?.pFielder, Match.bMyTurn ? 2 : 1, Match.bMyTurn);

    private void ShowCall(int call)
    {
        // From 5 on the calls are safe, foul and out. Lower ones are COUNT_TYPE values, and reach
        // the display as CALLTYPE by their number.
        if (call >= SafeCall)
        {
            UI.fieldCall.Call(CallWord(call).ToLowerInvariant(), Match.field.doublePlayCheckCount);
            UI.fieldUI.SetCountUpdate(Match.nOutCount);
            return;
        }

        var pitcher = Match.pitcher;
        ControlBattingUI.SetActive(false, Match);
        UI.battingCall.Call((CALLTYPE)call, pitcher.selectedBallIndex, (int)pitcher.curBallSpeed, Match.batter);
        if (!IsInField)
            UI.pitchZoneUI.SetArrivePos(Match, pitcher.preArriveX, pitcher.preArriveY);
    }

    private void ShowRuns(int runs)
    {
        // Index 0 in the match's tables is the player's own side, so it is the home row only if
        // the player is at home.
        var (home, away) = Match.bMyHome ? (0, 1) : (1, 0);
        UI.scoreShow.ShowBoard(Match, Match.offenseIndex, runs);
        LineScore.boardActiveByCurrentInning(Match.nInningCount, Match.bTopInning, Innings(away), Innings(home));
        LineScore.setPlaying(Match.nInningCount, Match.bTopInning, Innings(away), Innings(home), Sums(away), Sums(home));

        int[] Innings(int side) =>
            [.. Enumerable.Range(0, scoreboard.MAX_INNNG).Select(inning => Match.nInningScore[side, inning])];

        int[] Sums(int side) => [Match.nGameScore[side], Match.nHitCount[side], Match.nErrorCount[side]];
    }
}

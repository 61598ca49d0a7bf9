/*
 * Plays matches through IngameDriver and checks what the interface shows and does. A test lets the
 * driver play until the match is in the situation that a condition describes, then touches the
 * screen, calls the interface or sets fields by hand, and waits for the outcome. Some of the
 * state, such as Mode, is static, which is why tests take turns. An error in the log fails a test
 * as well, when DriverStand is disposed.
 */
using System.Numerics;
using baseballplay;

namespace LateInnings.Earlier;

public sealed class IngameTests : DriverStand
{
    private readonly IngameDriver driver = new();

    private BallPlayManager Match => driver.Match;

    private IngameUI UI => driver.UI;

    [Theory]
    [InlineData(UserControlValue.Perfect, "zone_perfect")]
    [InlineData(UserControlValue.Good, "zone_good")]
    [InlineData(UserControlValue.Normal, "zone_good")]
    [InlineData(UserControlValue.Bad, "zone_bad")]
    [InlineData(UserControlValue.Miss, "zone_miss")]
    public void The_bar_stops_in_each_grade_and_the_pitch_leaves_its_trace(UserControlValue grade, string picture)
    {
        // A pitch that is hit leaves no trace.
        for (var pitch = 0; pitch == 0 || (driver.IsInField && pitch < 10); pitch++)
        {
            // One pitch is thrown in any case, and up to nine more as long as the last one was hit
            // into the field.
            driver.PlayToPitch(static match => !match.bMyTurn);
            Match.pitcher.pPitcher.controlValue = 1000;
            driver.ChooseAndAim(new Vector2(110, 120));
            driver.Until(() => driver.Pitching.Sweep.Grade == grade, 4);
            driver.Lift();
            driver.Until(() => Match.pitcher.bRelease);
            Assert.Equal(grade, Match.pitcher.userControlValue);
            // Only a Perfect pitch has to come near the place aimed at; for the other grades the
            // first half is already true.
            Assert.True(grade != UserControlValue.Perfect || Match.pitcher is { preArriveX: > 60, preArriveY: > 60 });
            driver.Until(() => Driver.Call >= 0 || driver.IsInField);
        }

        Assert.Equal(picture, UI.pitchZoneUI.traceObj.Find<zoneTrace>()!.grade.spriteName);
    }

    [Fact]
    public void The_bar_has_sharp_limits_and_runs_without_any_control()
    {
        var sweep = new GradeSweep();
        // The first limit is tried from both sides: -48.1 is still Bad, -48 already Normal. At 49,
        // 64 and 74 Good, Perfect and Miss must already hold.
        Assert.Equal(
            "Bad Normal Good Perfect Miss",
            string.Join(' ', ((float[])[-48.1f, -48, 49, 64, 74]).Select(static place =>
                new GradeSweep { curPosX = place }.Grade)));
        sweep.Start(0);
        sweep.Step(4);
        Assert.True(float.IsFinite(sweep.curPosX));

        // Beyond its end it begins again.
        sweep.Start(1000);
        sweep.Step(0);
        (var second, sweep.curPosX) = (sweep.curPosX, 117.5f);
        // The tuple above reads the old place before it writes 117.5. A step of no length from
        // there must lead to the same place as the one right after Start, which shows that the bar
        // begins again.
        sweep.Step(0);
        Assert.Equal(second, sweep.curPosX);
    }

    [Fact]
    public void The_board_pitches_for_a_player_who_lets_its_clock_run_out()
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        driver.Wait(8);
        // After 8 seconds nothing has been thrown, and within the next 6 the pitch is over,
        // without a touch from the test.
        Assert.False(Match.pitcher.bRelease);
        driver.Until(() => Driver.Call >= 0 || driver.IsInField, 6);
    }

    [Fact]
    public void A_runner_who_is_ordered_to_steal_goes_with_the_pitch()
    {
        // First is taken and second free, so there is a base to steal. With fewer than three balls
        // the pitch can't become a walk, which would move the runner without a steal.
        driver.PlayToPitch(static match => match.bMyTurn && match.nBallCount < 3 && match.field.run.bOnBase is [true, false, ..]);
        driver.Until(() => Match.playState == PlayState.PLAY_BATTING_VIEW);
        driver.Tap(UI.runnerControl.OnBase(0));
        Assert.Equal("runnercon_steal", UI.runnerControl.OnBase(0).Get<NamedPicture>()!.spriteName);
        driver.Until(() => Match.field.run.bStealBase && driver.IsInField, 8);
    }

    [Fact]
    public void A_steal_from_first_leaves_a_runner_on_third_alone()
    {
        driver.PlayToPitch(static match => match.bMyTurn && match.field.run.bOnBase is [true, false, true, ..]);
        driver.Until(() => Match.playState == PlayState.PLAY_BATTING_VIEW);
        driver.Tap(UI.runnerControl.OnBase(0));
        // The tap on first must not send the runner on third, index 2; he needs a tap of his own.
        Assert.Equal("runnercon_onbase", UI.runnerControl.OnBase(2).Get<NamedPicture>()!.spriteName);
        driver.Tap(UI.runnerControl.OnBase(2));
        Assert.Equal("runnercon_steal", UI.runnerControl.OnBase(2).Get<NamedPicture>()!.spriteName);
    }

    [Theory]
    [InlineData(false, BattingContact.SOLID, BattingTiming.EARLY, "스윙을 하지 않았습니다")]
    [InlineData(true, BattingContact.HUT_SWING, BattingTiming.EARLY, "배트가 공에 닿지 않았습니다.")]
    [InlineData(true, BattingContact.BAD, BattingTiming.EARLY, "스윙이 너무 빨랐습니다.")]
    [InlineData(true, BattingContact.BAD, BattingTiming.JUST_EARLY, "배트가 공에 닿지 않았습니다.")]
    [InlineData(true, BattingContact.BAD, BattingTiming.LATE, "스윙이 너무 늦었습니다.")]
    public void The_call_says_what_was_wrong_with_the_swing(
        bool hasSwung, BattingContact contact, BattingTiming timing, string comment)
    {
        // The swing is set by hand and the call made directly, so that no pitch has to be thrown.
        // The rows show what outweighs what: no swing comes before the contact, HUT_SWING before
        // the timing, and JUST_EARLY counts as not touching the ball instead of as too early.
        driver.PlayToPitch(static match => match.bMyTurn);
        (Match.batter.bSwing, Match.batter.contact, Match.batter.timing) = (hasSwung, contact, timing);
        UI.battingCall.Call(CALLTYPE.CALL_DEADBALL, PitchingArsenal.EEPHUS, 90, Match.batter);
        Assert.Equal(("callsign_hitbypitch", "[FFEA00]자이로볼[-]   90km", comment),
            (UI.battingCall.callSpr.spriteName, UI.battingCall.ballSpeed.Text, UI.battingCall.swingComment.Text));
    }

    [Fact]
    public void The_wait_for_the_opponents_pitch_counts_to_nothing_and_says_what_he_does()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        var board = UI.scoreBoard;
        board.batterTimer.Node.IsOn = true;
        board.Run(board.batterTimerStart());
        // After 2.5 seconds the label says 6. A change of its words keeps that count, and 6.6
        // seconds more take it past zero, where the label goes off.
        driver.Wait(2.5f);
        Assert.Equal("[ffffff]상대가 투구선택을 하는 중입니다 : 6초", board.batterTimer.Text);
        board.selectPitch();
        Assert.Equal("[ff0000]상대가 코스를 선택 중입니다 : 6초", board.batterTimer.Text);
        driver.Wait(6.6f);
        Assert.False(board.batterTimer.Node.IsOn);
    }

    [Fact]
    public void A_pick_off_is_thrown_against_a_bot_but_not_against_a_person()
    {
        driver.PlayToPitch(static match => !match.bMyTurn && match.field.run.bOnBase[0] && match.nOutCount < 2);
        // The panel goes off first, so that switching it on inside SentWhile sends the timer
        // message. As that is the only one, the tap has sent nothing.
        UI.pitchingSelect.SetActive(false);
        Assert.Equal(["41:timer"], SentWhile(() =>
        {
            UI.pitchingSelect.SetActive(true);
            driver.Tap(UI.runnerControl.OnBase(0));
        }));
        Assert.Equal("runnercon_onbase", UI.runnerControl.OnBase(0).Get<NamedPicture>()!.spriteName);

        // SentWhile has put Mode.bPvpModeOrvane back to false, so the same tap now starts a
        // pick-off.
        driver.Tap(UI.runnerControl.OnBase(0));
        driver.Until(() => driver.IsInField && Match.field.run.bPickOff, 4);
        driver.Until(() => UI.pitchingSelect._active.IsOn);
    }

    [Fact]
    public void The_batter_is_squared_while_the_button_is_held_which_a_runner_on_third_hides()
    {
        driver.PlayToPitch(static match => match.bMyTurn && match.field.run.bOnBase[2]);
        Assert.False(driver.Batting.bunt.IsOn);
        // The runner on third keeps the button hidden, so it has to be switched on before it can
        // be pressed.
        ControlBattingUI.SetSqueezeButtonOn();
        foreach (var isThrown in (bool[])[false, true])
        {
            driver.Press(driver.Batting.bunt);
            Assert.True(Match.batter.bBunt && driver.Batting.buntEffect.IsOn);
            // In the first round this holds at once and the button is let go before the pitch; in
            // the second it is held until the ball is released.
            driver.Until(() => !isThrown || Match.pitcher.bRelease);
            driver.Lift();
            Assert.False(Match.batter.bBunt || driver.Batting.buntEffect.IsOn);
        }

        ControlBattingUI.SetPowerAndBuntUIActive(false);
        driver.Wait(1.2f);
        Assert.Equal(0, driver.Batting.power.Get<Group>()!.Alpha);
    }

    [Fact]
    public void The_pause_panel_closes_waits_and_lets_the_bot_pitch_on()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        var pause = UI.pauseObj;
        // The buttons are told apart only by the order in which FindAll gives them, so a change to
        // the panel's tree can change which one is tapped.
        var buttons = pause.active.FindAll<Button>();
        pause.active.IsOn = Mode.bPauseGame = true;
        driver.Tap(buttons[1].Node);
        // This button closes the panel but leaves the game paused; the pause ends only after the
        // other two have been tapped.
        Assert.Equal((false, true), (pause.active.IsOn, Mode.bPauseGame));

        pause.active.IsOn = true;
        driver.Tap(buttons[0].Node);
        driver.Tap(buttons[2].Node);
        Assert.Equal((true, false, false), (pause.waitActive.IsOn, pause.active.IsOn, Mode.bPauseGame));
        driver.Until(() => Match.pitcher.bRelease, 8);
    }

    [Fact]
    public void In_a_quick_simulation_the_banner_is_shorter_and_the_tray_closes_itself()
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        var chat = UI.emoticonChatting;
        Mode.bSimulationQuickPlay = true;
        UI.fieldCall.HomeRun(1);
        driver.Tap(chat.toggleButton);
        driver.Wait(2.1f);
        Assert.False(UI.fieldCall.homeRunAnim.Node.IsOn);

        driver.Tap(chat.button[0].Node);
        driver.Wait(4.8f);
        // The time runs from the tap on the emoticon: 4.8 seconds after it the tray is still open,
        // with the figure at -240, and at 5.1 it has closed.
        Assert.Equal((true, -240), (chat.bChatActive, chat.leftSkel.Node.LocalPosition.X));
        driver.Wait(0.3f);
        Assert.False(chat.bChatActive);
    }

    [Fact]
    public void The_pad_hits_and_a_later_resume_does_not_bring_it_back()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        // A pause before the swing must leave the pad usable; the one after the swing must not
        // switch it on again.
        ControlBattingUI.CheckPauseState(true);
        ControlBattingUI.CheckPauseState(false);
        driver.Press(driver.Batting.releaseType);
        driver.SwingAtPitch(IngameDriver.PixelsPerZoneUnit);
        ControlBattingUI.CheckPauseState(true);
        ControlBattingUI.CheckPauseState(false);

        Assert.False(driver.Batting._active.IsOn);
        driver.Until(() => Match.batter.bHitted, 2);
    }

    [Fact]
    public void A_run_plays_the_score_show_and_fills_the_line_score()
    {
        driver.PlayUntil(match => UI.scoreShow._active.IsOn && match.bMyTurn);
        driver.Wait(1.6f);
        // Innings count from 1 and the cells from 0. The home team has row 1, whereas index 0 of
        // the match's own scores is the player's side.
        var (row, inning) = (Match.bMyHome ? 1 : 0, Match.nInningCount - 1);

        Assert.Equal($"score_{Match.nGameScore[0]}", UI.scoreShow.myScoreAlpha.num[0].spriteName);
        Assert.NotEqual(UI.scoreShow.myScore.num[0].spriteName, UI.scoreShow.myScoreAlpha.num[0].spriteName);
        Assert.Equal([1, 0], UI.scoreShow.scoreAlphaPanel.Select(static panel => panel.Get<Group>()!.Alpha));
        Assert.Equal($"{Match.nInningScore[0, inning]}", driver.LineScore.score[row][inning].Text);
        Assert.Equal($"{Match.nGameScore[0]}", driver.LineScore.stat[row][0].Text);

        // In the row that is read, 4 shows "4", -3 shows "3X" and -99 shows "X", while the nine
        // cells of -100 are off. That makes 12 cells.
        int[] line = [4, -3, -99, .. Enumerable.Repeat(-100, 9)];
        driver.LineScore.setResult(line, line, line, line, 0);
        Assert.Equal(["4", "3X", "X"], driver.LineScore.score[1].Where(static cell => cell.Node.IsOn).Select(static cell =>
            cell.Text));
    }

    [Fact]
    public void Banners_push_each_other_out_a_lost_duel_burns_and_all_of_it_goes_by_itself()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        var (banners, cards) = (UISkillShow.Instance_!, UI.vsSetter.skillUI);
        // There is room for two names, so the third pushes the first out.
        foreach (var name in (string[])["first", "second", "third"])
            UISkillShow.SetActive(20108, name, true);
        Assert.Equal(["second", "third"], banners.playerName.Select(static label => label.Text));
        Array.ForEach(cards, static card => card._active.IsOn = true);
        UI.vsSetter.init(0, true, 20108, 1, 10011, 1, bOffenseWin: true);

        driver.Wait(1.9f);
        // After 1.9 seconds the banners are still up, and within 3 more they must be gone. Of the
        // cards, which were switched on beforehand, exactly one has to be left by then.
        Assert.True(banners._active.IsOn);
        driver.Until(() => !banners._active.IsOn && cards.Count(static card => card._active.IsOn) == 1, 3);
    }

    [Fact]
    public void Every_named_picture_has_its_piece()
    {
        driver.PlayUntil(static _ => true);
        // The second column of each row names the piece. A row without one gives "" and is passed
        // over, as are names with a * in them.
        var pieces = Bundle.Find<TextAsset>("named_pictures")!.Text.Split('\n')
            .Select(static row => row.Split('|', StringSplitOptions.TrimEntries).ElementAtOrDefault(1) ?? "");
        Assert.DoesNotContain(pieces, static piece => piece != "" && !piece.Contains('*') && Bundle.Find<Sprite>(piece) == null);
    }

    [Fact]
    public void A_schedule_zooms_and_pauses_the_field_and_the_play_ends_as_usual()
    {
        driver.PlayUntil(match => driver.IsInField && match.field.ball is { step: BallStep.BALL_HIT, bFairBallGuess: true });
        var (schedules, field) = (fieldSkillDisplayManager.Instance_!, Match.field);
        var zoom = field._ZOOM_SIZE;
        schedules.setPlayer(schedules.Table.CheolByeogSubi!, true, field.fielder[5].Node, SkillIndex.DivingCatch);

        Assert.Equal(1.3f, schedules.effectDisplay(fieldSkillDisplayManager.FieldDisplayStep.Catch), 3);
        // The schedule has told its length, 1.3. After 0.5 seconds the field is nearer and stands
        // still; at 1.5 the schedule is over and the speed is 1 again.
        driver.Wait(0.5f);
        Assert.True(field._ZOOM_SIZE > zoom && field.timeScale == 0,
            $"zoom {zoom} to {field._ZOOM_SIZE}, speed {field.timeScale}");
        driver.Wait(1);
        Assert.Equal(1, field.timeScale);
        driver.Until(() => driver.IsPitchAsked || Match.bGameOver);
    }

    [Fact]
    public void A_runners_schedule_follows_him_and_a_pause_ends_with_its_manager()
    {
        driver.PlayUntil(match => driver.IsInField && match.field.ball is { step: BallStep.BALL_HIT, bFairBallGuess: true });
        var (schedules, field) = (fieldSkillDisplayManager.Instance_!, Match.field);
        var runner = field.run.getDestRunner(0)!;
        schedules.setPlayer(schedules.Table.JiljuBonneung!, false, runner.Node, SkillIndex.RunnerRush);
        schedules.effectDisplay(fieldSkillDisplayManager.FieldDisplayStep.RunnerTiming);
        Assert.Equal(runner.arrayIndex, field.ball.focusRunnerIndex);

        // The runner's schedule is cleared before the fielder's is set, which has nothing for
        // RunnerTiming and so gives 0 there.
        schedules.initSkill();
        schedules.setPlayer(schedules.Table.TeuggeubSongGu!, true, field.fielder[5].Node, SkillIndex.DivingCatch);
        Assert.Equal(0, schedules.effectDisplay(fieldSkillDisplayManager.FieldDisplayStep.RunnerTiming));
        schedules.effectDisplay(fieldSkillDisplayManager.FieldDisplayStep.Throwing);
        Assert.Equal(0, field.timeScale);
        // Destroyed while the field stands still, the manager has to give the speed back, or the
        // field would stay at 0.
        driver.Destroy();
        driver.Wait(0.1f);
        Assert.Equal(1, field.timeScale);
    }

    [Theory]
    [InlineData(true, 1.8f)]
    [InlineData(false, 0)]
    public void Side_effects_wait_for_each_other_on_the_side_that_they_are_for(bool myTurn, float seconds)
    {
        driver.PlayToPitch(match => match.bMyTurn == myTurn);
        var schedules = SkillEffectDisplayManager.Instance_!;
        // The null must be passed over: the 1.8 seconds come from the one entry beside it, and
        // when the other side bats there is no wait.
        schedules.bSkillList.AddRange([null, schedules.Table.sun_du_ta_ja]);

        Assert.Equal(seconds, SkillEffectDisplayManager.EffectDisplay(SkillEffectDisplayManager.DisplayStep.Start, false, false),
            3);
    }

    [Fact]
    public void The_tray_takes_one_emoticon_at_a_time_and_reopens_after_a_forced_close()
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        var chat = UI.emoticonChatting;
        driver.Tap(chat.toggleButton);
        driver.Wait(0.3f);
        driver.Tap(chat.button[1].Node);
        // Tapped right after the first, this one must change nothing: the figure goes on with
        // "2_l", the motion of button 1.
        driver.Tap(chat.button[3].Node);
        Assert.Equal("2_l", Motion(chat.leftSkel));

        chat.forceChatDisable(true);
        chat.forceChatEnable();
        Assert.True(chat.bChatActive && chat.toggleButton.IsOn);
    }

    [Fact]
    public void Over_the_field_the_tray_is_as_it_was_left_there()
    {
        driver.PlayUntil(_ => driver.IsInField);
        var chat = UI.emoticonChatting;
        // The first call over the field opens the tray. Once a tap has closed it, the same call
        // leaves it closed.
        chat.fieldviewSetting();
        Assert.True(chat.bChatActive);
        driver.Tap(chat.toggleButton);
        chat.fieldviewSetting();
        Assert.False(chat.bChatActive);

        // As the tray was closed by hand before it was forced shut, enabling it brings back only
        // its button, whereas an open one comes back open.
        chat.forceChatDisable(true);
        Assert.False(chat.toggleButton.IsOn);
        chat.forceChatEnable();
        Assert.Equal((false, true), (chat.bChatActive, chat.toggleButton.IsOn));
    }

    [Theory]
    [InlineData(20014, skillUISetter.BgType.Earth)]
    [InlineData(10013, skillUISetter.BgType.Line)]
    [InlineData(20009, skillUISetter.BgType.Circle)]
    [InlineData(10003, skillUISetter.BgType.Star)]
    [InlineData(20005, skillUISetter.BgType.Tornado)]
    [InlineData(10011, skillUISetter.BgType.Light)]
    [InlineData(20006, skillUISetter.BgType.None)]
    public void A_skills_card_has_the_background_of_its_kind(int skill, skillUISetter.BgType kind)
    {
        driver.PlayUntil(static _ => true);
        var card = UI.vsSetter.skillUI[1];
        // The id is raised by 100, as from 20014 to 20114, and the card must then be a legend
        // skill with the background that the row names. For None there is no background object.
        card.bgSetting(card.getSkillID(skill + 100));
        Assert.Equal((true, kind, kind != skillUISetter.BgType.None), (card.bLegendSkill, card.bgType, card.bg != null));
    }

    [Fact]
    public void Destroyed_in_mid_motion_it_leaves_no_instance_and_its_doors_do_nothing()
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        UISkillShow.SetActive(1, "somebody", true);
        UI.vsSetter.init(0, false, 1, 1, 2, 1, false);
        UI.fieldCall.HomeRun(4);
        // After 0.6 seconds the motions are still under way when all is destroyed. The 3 seconds
        // that follow give whatever is left running time to log an error, which would fail the
        // test.
        driver.Wait(0.6f);
        driver.Destroy();
        driver.Wait(3);

        Assert.All(
            (object?[])[IngameUI.GetInstance(), IngameUI.GetScoreBoard(), ControlManager.Instance_, ControlBattingUI.Instance_,
                ControlPitchingUI.Instance_, UISkillShow.Instance_, SkillEffectDisplayManager.Instance_,
                    fieldSkillDisplayManager.Instance_],
            Assert.Null);
        // There is no instance left to act on; it is enough that these calls neither throw nor log
        // an error.
        IngameUI.SetWalkOffActive(true);
        IngameUI.LoadDynamicUI("closingRing", 1, 1, default);
        UISkillShow.SetActive(1, "nobody", true);
    }
}

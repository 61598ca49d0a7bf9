/*
 * Plays a baseball match through its on-screen controls and checks how the match, the minimap, the
 * popups and the messages to the other player answer. The driver holds the running match and
 * screen, and xUnit builds a new instance of the class for each test case, so each case starts
 * with its own driver. A test first lets the driver play on until a condition on the match holds,
 * then presses, drags, lifts or taps, and lets game time pass before it asserts. That order
 * matters, because much of what is checked depends on whose turn it is and on how far the clock
 * has run.
 */
using System.Numerics;
using baseballplay;
using mainui;

namespace LateInnings.Earlier;

public sealed class MainTests : DriverStand
{
    private readonly MainDriver driver = new();

    private BallPlayManager Match => driver.Match;

    /// <summary>
    /// Counts for the side that defends at the moment of reading, so a comparison of before and
    /// after holds only while the sides don't change.
    /// </summary>
    private int Pitches => Match.nCurPitcherPitchNum[Match.defenseIndex];

    [Fact]
    public void An_at_bat_goes_from_the_pad_to_a_hit_that_the_minimap_follows()
    {
        driver.PlayToPitch(static match => match.bMyTurn && match.reservedNewBatter);
        var bat = driver.Controls.battingControl_any;
        driver.Press(bat.adjuster);
        // The controller ends at (105, -155) and not at (200, -300), so it doesn't follow the
        // finger one to one. The same drag has to turn power mode on.
        driver.MoveBy(new Vector2(200, -300));
        Assert.Equal(new Vector3(105, -155, 0), bat.adjust_controller.LocalPosition);
        Assert.True(driver.Controls.zone.bPowerMode);
        // The opposite drag cancels the first one, so the finger is back where it started before
        // it lifts.
        driver.MoveBy(new Vector2(-200, 300));
        driver.Lift();

        do
        {
            // A press counts as a swing only once the pad runs, is active and has changed to
            // Hitting, so this wait has to come before the press.
            driver.Until(() => bat is { IsRunning: true, bControlActive: true, controlType: PadBatting.type.Hitting });
            driver.Press(Driver.Free);
            driver.SwingAtPitch(MainDriver.PixelsPerZoneUnit);
            // A swing may fail to put the ball in play. The wait ends either when another pitch is
            // asked for, and the loop swings again, or in the field with the ball guessed fair,
            // which ends the loop.
            driver.Until(() => driver.IsPitchAsked || (driver.IsInField && Match.field.ball.bFairBallGuess));
        }
        while (!driver.IsInField);

        // Single also checks that exactly one mark belongs to a runner with this position; none or
        // two would fail here.
        var marker = driver.Field.minimap.runners.FindAll<miniRunner>().Single(static one => one.runner!.currentPos == 3);
        // The mark has to pass the middle of a straight line on which X - Y is 100. At (50, -50)
        // the difference is exactly 100 and X lies between 30 and 70, so the wait ends.
        driver.Until(() => marker.Node.LocalPosition is { X: > 30 and < 70 } at && MathF.Abs(at.X - at.Y - 100) < 1, 5);
    }

    [Fact]
    public void The_older_pad_swings_too()
    {
        driver.PlayToPitch(static match => match.bMyTurn && !match.reservedNewBatter);
        // The swing has to come through ui_batting, so the other control is hidden and this one
        // switched on by hand before the press.
        driver.Controls.hideBattingControl();
        driver.Find<ui_batting>().Node.IsOn = true;
        driver.Press(Driver.Free);
        driver.SwingAtPitch(MainDriver.PixelsPerZoneUnit);
        driver.Until(() => Match.batter.bHitted, 2);
    }

    [Fact]
    public void A_bunt_is_given_up_by_its_button_and_the_other_player_hears_of_both()
    {
        driver.PlayToPitch(static match => match.bMyTurn && match.reservedNewBatter);
        var bat = driver.Controls.battingControl_any;
        // The list is compared whole and in order. It covers the press, the drag and the lift; the
        // tap on the toggle comes after it and isn't recorded.
        Assert.Equal(["16:bunt_on", "17:bunt_off"], SentWhile(() =>
        {
            driver.Press(bat.adjuster);
            driver.MoveBy(new Vector2(0, 106));
            Assert.True(Match.batter.bBunt);
            driver.Lift();
        }));
        driver.Tap(bat.toggle);
        Assert.Equal((false, PadBatting.type.Adjust), (Match.batter.bBunt, bat.controlType));
    }

    [Fact]
    public void A_bunt_that_is_let_go_with_the_ball_on_its_way_brings_the_bat_back()
    {
        driver.PlayToPitch(static match => match.bMyTurn && match.reservedNewBatter);
        var bat = driver.Controls.battingControl_any;
        driver.Press(bat.adjuster);
        driver.MoveBy(new Vector2(0, 106));
        // The finger lifts only after the release, when the at-bat has gone beyond aiming. That is
        // why the pad is expected in Hitting here, and not in Adjust as after the toggle.
        driver.Until(() => Match.pitcher.bRelease);
        driver.Lift();
        driver.Wait(0.05f);
        Assert.Equal((false, PadBatting.type.Hitting), (Match.batter.bBunt, bat.controlType));
    }

    [Fact]
    public void The_flip_of_the_bat_is_offered_for_a_moment_only()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        driver.Special.SetBatFlipButtonOn();
        driver.Wait(1.9f);
        Assert.False(driver.Special.batFlipButton.IsOn);

        // The wait above has let the button go out, so it must be switched on again before it can
        // be tapped.
        driver.Special.SetBatFlipButtonOn();
        driver.Tap(driver.Special.batFlipButton);
        Assert.Equal((true, false), (Match.bBatFlipSet, driver.Special.batFlipButton.IsOn));
    }

    [Fact]
    public void A_runner_steals_and_his_mark_blinks_on_the_way()
    {
        // The base at index 0 is taken and the one at index 1 free, so the runner has somewhere to
        // go. With fewer than three balls the next pitch can't be ball four, which would move him
        // by a walk instead of a steal.
        driver.PlayToPitch(static match => match is { bMyTurn: true, nBallCount: < 3, field.run.bOnBase: [true, false, ..] });
        driver.Tap(driver.Controls.stealpickoffContrl.baseObj[0]);
        driver.TakeBat();
        driver.Until(() => Match.field.run.bStealBase && driver.IsInField, 12);

        var mark = driver.Field.minimap.runners.FindAll<miniRunner>().Single(static one => one.runner!.destPos == 1).mark;
        // The name has to be read before the blinking is switched on, as it is the measure for
        // both checks: the sprite must differ from it while blinking and equal it again
        // afterwards.
        var plain = mark.spriteName;
        driver.Field.Minimap_OnBaseActive(true, 1, bDest: true);
        driver.Until(() => mark.spriteName != plain, 0.2f);
        driver.Field.Minimap_OnBaseActive(false, 1, bDest: true);
        driver.Wait(0.06f);
        Assert.Equal(plain, mark.spriteName);
    }

    [Fact]
    public void The_third_intentional_walk_is_the_last()
    {
        // With the base at index 1 free, a walk adds exactly one runner. On full bases it would
        // push one home and the number would stay the same.
        driver.PlayToPitch(static match => !match.bMyTurn && !match.field.run.bOnBase[1]);
        var (pitching, runners) = (driver.Controls.pitchingControl, Match.field.run.getHowManyRunners2());
        // Set by hand, so that a single walk is enough to reach the state in which the button goes
        // off.
        pitching.intentionalwalkCount = 1;
        driver.Tap(pitching.walk);
        driver.PlayToPitch(static _ => true);
        Assert.Equal((runners + 1, false), (Match.field.run.getHowManyRunners2(), pitching.walk.IsOn));
        // The wait gives the routine time to send all three messages. As the whole list is
        // compared, a fourth within that time would fail too.
        Assert.Equal(["43:ibb", "43:ibb", "43:ibb"], SentWhile(() =>
        {
            pitching.Run(pitching.sendIBB());
            driver.Wait(0.7f);
        }));
    }

    [Theory]
    [InlineData("select", "40:select")]
    [InlineData("pitchOut", "42:pitchout")]
    [InlineData("walk", "43:ibb")]
    [InlineData("chat_button emojiBoard/4", "1:4")]
    [InlineData("bat_button myTurn", "62:batuiclose 64:batuiclose")]
    public void The_other_player_hears_of_these_buttons(string buttons, string messages)
    {
        // The bat button needs the player's own turn at bat and the others the turn to pitch:
        // "walk" doesn't start with "bat", so it waits for bMyTurn to be false.
        driver.PlayToPitch(match => match.bMyTurn == buttons.StartsWith("bat", StringComparison.Ordinal));
        driver.Wait(0.6f);
        var sent = SentWhile(() =>
        {
            // Spaces separate taps and slashes lead down the tree. For "chat_button emojiBoard/4"
            // the first tap opens the board, and the second goes to the node "4" found below
            // emojiBoard.
            foreach (var path in buttons.Split(' '))
                driver.Tap(path.Split('/').Aggregate(driver.Root, static (node, name) => node.Find(name)!));
        });
        // Only as many messages as expected are compared, so later ones don't matter. The bat case
        // expects two and takes the first two.
        Assert.Equal(messages.Split(' '), sent.Take(messages.Split(' ').Length));
    }

    [Fact]
    public void Against_a_person_the_clock_throws_a_bad_pitch_for_the_player()
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        // Nothing is pressed in this time. The wait stays outside SentWhile, so the message has to
        // fall into the 0.6 seconds that follow, when the clock runs out.
        driver.Wait(7.9f);
        Assert.NotEmpty(SentWhile(() => driver.Wait(0.6f)));
        Assert.Equal((true, UserControlValue.Bad), (Match.startPitchEvent, Match.pitcher.userControlValue));
    }

    [Fact]
    public void A_whole_at_bat_is_pitched_with_the_gauge()
    {
        driver.PlayToPitch(static match => !match.bMyTurn && match.reservedNewBatter);
        var (batter, gauge) = (Match.batter.pBatter, driver.Controls.pitchingControl.pitchGauge);
        while (Match.batter.pBatter == batter && !Match.bGameOver)
        {
            driver.ChooseAndAim(new Vector2(60, -80));
            // The finger is still down after aiming, and the grade is settled when it lifts, so
            // the lift waits until the sweep stands at Normal.
            driver.Until(() => gauge.Sweep.Grade == UserControlValue.Normal);
            driver.Lift();
            driver.Until(() => Match.pitcher.bRelease);
            Assert.Equal((UserControlValue.Normal, 60, -80),
                (Match.pitcher.userControlValue, Match.pitcher.userSettingPosX, Match.pitcher.userSettingPosY));
            // The batter may change only after this pitch has been played out, so the loop
            // condition is tested again only once the next pitch is asked for or the game is over.
            driver.Until(() => driver.IsPitchAsked || Match.bGameOver, 60);
        }
    }

    [Fact]
    public void A_pick_off_spends_one_try_and_the_pitches_come_back()
    {
        // Fewer than two outs are needed: a successful pick-off with two out would end the half
        // inning, and the pitcher's turn wouldn't come back.
        driver.PlayToPitch(static match =>
            !match.bMyTurn && match.field.run.bOnBase[0] && match.currentPickoffNum > 0 && match.nOutCount < 2);
        var (tries, pitches) = (Match.currentPickoffNum, Pitches);
        driver.Tap(driver.Controls.stealpickoffContrl.baseObj[0]);
        driver.Until(() => driver.IsInField);
        // This must follow the wait for the field; on its own it could be met at once, before the
        // throw to the base has begun.
        driver.Until(() => driver.Controls.pitchingControl.IsRunning);

        Assert.Equal((tries - 1, pitches), (Match.currentPickoffNum, Pitches));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_clock_throws_the_pitch_unless_a_pitch_out_comes_in_its_last_second(bool pitchesOut)
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        var before = Pitches;
        driver.Wait(7.6f);
        Assert.Equal("TIMER : 1", driver.Main.pitchTimer.timerLabel.Text);
        if (pitchesOut)
            driver.Tap(driver.Controls.pitchingControl.pitchOut);
        driver.Wait(0.9f);
        // After 8.5 seconds the clock has thrown the pitch if nothing was tapped. A pitch-out
        // tapped at 7.6 seconds leaves the pitch still being asked for at this point.
        Assert.Equal(pitchesOut, driver.IsPitchAsked);

        driver.Until(() => Match.pitcher.bRelease);
        Assert.Equal((pitchesOut, before + 1), (Match.pitcher.bPitchOut, Pitches));
    }

    [Theory]
    [InlineData(EventProcessType.BattingReady, false)]
    [InlineData(EventProcessType.PitchReady, false)]
    [InlineData(EventProcessType.PitchTimer, false)]
    [InlineData(EventProcessType.PitchTimer, true)]
    public void The_at_bat_waits_for_the_bat_popup_and_goes_on_after_it(EventProcessType step, bool runsOut)
    {
        // The timer step is where PlayToPitch stops. The other steps have to be caught as the
        // match passes through them, and only while the bat button can be tapped.
        if (step == EventProcessType.PitchTimer)
            driver.PlayToPitch(static match => match.bMyTurn);
        else
            driver.PlayUntil(match => match.eventProcess == step && driver.Bats.bat_button.IsOn);
        var (popup, before) = (driver.Bats.bat_pop, Pitches);
        driver.Tap(driver.Bats.bat_button);
        // Long enough for the pitch clock to run out if the popup didn't hold it, yet just short
        // of the popup's own end.
        driver.Wait(9.5f);
        Assert.Equal((true, step, before), (popup.Node.IsOn, Match.eventProcess, Pitches));

        // Together with the wait above this makes 10.3 seconds, by which the popup must have
        // closed without a tap.
        if (runsOut)
            driver.Wait(0.8f);
        else
            driver.Tap(popup.myTurn[0]);
        Assert.False(popup.Node.IsOn);
        driver.Until(() => Pitches > before, 15);
    }

    [Fact]
    public void Without_time_left_the_bat_popup_stays_closed_and_the_at_bat_goes_on()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        var before = Pitches;
        driver.Bats.bat_pop.timeRemain = 0;
        driver.Tap(driver.Bats.bat_button);
        Assert.False(driver.Bats.bat_pop.Node.IsOn || driver.Bats.bat_button.IsOn);
        driver.TakeBat();
        driver.Until(() => Pitches > before, 15);
    }

    [Fact]
    public void A_swing_before_the_pitch_spends_the_only_try()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        driver.TakeBat();
        driver.MoveBy(new Vector2(20, 0));
        driver.Lift();
        var (bat, zone) = (driver.Controls.battingControl_any, driver.Controls.zone);
        // The cursor was moved by 20 and must be back at 0. The control being inactive shows that
        // the try is spent although no swing counted.
        Assert.Equal((false, false, 0), (bat.bControlActive, Match.batter.bSwing, zone.batterCursorX));
    }

    [Fact]
    public void One_emoticon_shows_at_a_time_and_a_touch_beside_them_closes_their_board()
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        var (chat, faces) = (driver.Special.uichat, driver.Main.Profile.emoji_anim);
        driver.Tap(chat.chat_button);
        driver.Tap(chat.emojiBoard.Child("2")!);
        driver.Tap(chat.emojiBoard.Child("4")!);
        // The second emoticon was tapped while the first was still showing, so the motion has to
        // remain that of "2", with the board left open.
        Assert.Equal((true, "2_l"), (chat.bActive, Motion(faces[0])));
        driver.Wait(1.6f);
        Assert.False(faces[0].Node.IsOn);

        driver.Tap(driver.Root.Find("col")!);
        Assert.Equal((false, true), (chat.bActive, chat.chat_button.IsOn));
    }

    [Fact]
    public void The_batters_mark_comes_late_and_may_be_gone_by_then()
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        var (map, run) = (driver.Field.GetMiniMap(), Match.field.run);
        map.DestroyAllMinimapRunner();
        // The runner is the first active one; IndexOf would give -1 if none were active. Two marks
        // are made so that one is left after the hitter's mark is destroyed.
        for (var marks = 0; marks < 2; marks++)
            map.makeMinimapRunner(Match, run.runner[Array.IndexOf(run.runnerActive, true)], 0, bHitterRunner: true);
        map.DestroyHitterRunner();
        driver.Wait(0.1f);
        var mark = Assert.Single(map.runners.Children);
        // The remaining mark starts switched off and comes on later, so being off here is part of
        // the check.
        Assert.False(mark.IsOn);
        driver.Until(() => mark.IsOn, 3);
    }

    [Fact]
    public void The_opening_comes_and_goes_and_the_end_tells_who_won()
    {
        driver.PlayUntil(static _ => true);
        Assert.True(driver.Events.opening.Node.IsOn);
        driver.Wait(1.4f);
        Assert.False(driver.Events.opening.Node.IsOn);

        var isSkipped = false;
        driver.Events.PlayReady(() => isSkipped = true);
        // Has to be set before the touch, since it is what lets the touch end the wait and run the
        // callback.
        driver.Events.playready.bSkipByTouch = true;
        driver.Press(Driver.Free);
        driver.Lift();
        driver.Wait(0.4f);
        Assert.True(isSkipped);

        driver.PlayUntil(static match => match.bGameOver);
        // Index 0 is the player's own score: 3 to 1 gives a lead of 2 and "WIN!!", an equal score
        // gives "DRAW".
        var lead = Match.nGameScore[0] - Match.nGameScore[1];
        Assert.EndsWith(lead > 0 ? "WIN!!" : lead < 0 ? "LOSE!!" : "DRAW", driver.Events.endgame.Text);
    }

    [Fact]
    public void An_unknown_pitch_has_no_name_and_a_bonus_too_many_no_light()
    {
        driver.PlayToPitch(static _ => true);
        driver.Main.BallCount.showBallValue(PitchingArsenal.NONE, 140);
        // The name takes the first line, so without a name the text begins with the line break.
        Assert.Equal("\n140KM/H", driver.Main.BallCount.ballValue.Text);

        var bonus = driver.Special.GetFieldBonus();
        bonus.SetFieldBonus(bonus.spr.Length, FieldBonus.Pickoff);
        // Bonuses are numbered from one, so spr.Length is the last light and this number lies just
        // beyond it. It must neither throw nor light anything, which leaves one white light.
        bonus.SetFieldBonus(bonus.spr.Length + 1, FieldBonus.GrandSlam);
        driver.Wait(0.3f);
        Assert.Single(bonus.spr, static light => light.Color == Color.White);
    }

    [Fact]
    public void Destroyed_in_mid_motion_it_leaves_no_instance()
    {
        driver.PlayToPitch(static match => !match.bMyTurn);
        // The aim, the home run, the field skill and the lift set motions going, so that the root
        // is destroyed while they are under way.
        driver.ChooseAndAim(Vector2.Zero);
        driver.Field.Homerun_Active();
        driver.Special.SetFieldSkill(0, 0, true);
        driver.Lift();
        driver.Root.Destroy();
        // Gives whatever was still scheduled the time to run against the destroyed screen, where
        // an error would show.
        driver.Wait(6);

        Assert.All(
            (object?[])[batting_ui_manager.GetInstance, field_ui_manager.GetInstance, event_ui_manager.GetInstance,
                special_ui_manager.GetInstance, bat_ui_manager.GetInstance],
            Assert.Null);
    }
}

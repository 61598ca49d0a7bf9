/*
 * Plays a baseball match through the in-game window and checks both directions: that its texts,
 * cards and clock follow the match, and that its pad, buttons and popups act on it. Each test case
 * has its own driver, which plays to a pitch that fits the case before anything is touched. Some
 * checks read static members of BallPlayManager and MainManager instead of the driver, so they
 * need the match that the driver has brought up.
 */
using System.Numerics;
using baseballplay;

namespace LateInnings.Earlier;

public sealed class WindowTests : DriverStand
{
    private readonly WindowDriver driver = new();

    private BallPlayManager Match => driver.Match;

    private Ui_InGameControllWindow Window => driver.Window;

    [Fact]
    public void Score_count_clock_and_cards_follow_a_half_inning()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        // These collect what was seen on the way, so that a half inning in which nothing changed
        // can't pass the comparisons in the loop unnoticed.
        var (counts, batters, hasSwung) = (new HashSet<string?>(), new HashSet<int>(), false);
        while (Match.bMyTurn && !Match.bGameOver)
        {
            // The motion is named after strikes, balls and outs in that order: one strike, two
            // balls and no outs give "03_1_2_0".
            Assert.Equal($"03_{Match.nStrikeCount}_{Match.nBallCount}_{Match.nOutCount}", Motion(Window.BallCountSpineAni));
            Assert.Equal($"{Match.nGameScore[0]}:{Match.nGameScore[1]}",
                $"{Window.MyScoreText.Text}:{Window.OpponentScoreText.Text}");
            Assert.Equal($"{Match.nInningCount}TH", Window.InningText.Text);
            Assert.Matches("^Timer : [4-8]$", Window.TimerText.Text);
            Assert.Equal(Ui_IngamePlayerCard.InfoOf(Match.batter.pBatter.curCard)!.playerData,
                Window.HitterCard.PlayerCardInfo!.playerData);
            counts.Add(Motion(Window.BallCountSpineAni));
            batters.Add(Match.batter.pBatter.curCard!.cardDataIndex);
            // The sum over both sides tells whether a pitch was thrown. Without it the wait below
            // would end at once, as a pitch is already being asked for, and the same count would
            // be checked again.
            var pitches = Match.nCurPitcherPitchNum.Sum();
            driver.PlayUntil(match =>
            {
                // Looked at on every check of the condition, because the swing may be over by the
                // time the next pitch is asked for.
                hasSwung |= match.batter.bSwing;
                return match.bGameOver || (driver.IsPitchAsked && match.nCurPitcherPitchNum.Sum() > pitches);
            });
        }

        Assert.True(counts.Count > 2 && batters.Count > 1, $"{counts.Count} counts, {batters.Count} batters");
        Assert.True(hasSwung);
    }

    [Fact]
    public void A_drag_moves_the_bat_and_letting_go_hits_the_pitch()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        driver.Press(Driver.Free);
        driver.MoveBy(new Vector2(400, -40));
        var zone = BallPlayManager.Hud.Control.zone;
        // One pixel moves the cursor by one unit, as Y shows with -40, but X is held at 93
        // although the finger went 400.
        Assert.Equal((93, -40), (zone.batterCursorX, zone.batterCursorY));

        // Brings the finger back to its start, so that the swing isn't aimed from the far edge.
        driver.MoveBy(new Vector2(-400, 40));
        driver.SwingAtPitch(1);
        driver.Until(() => Match.batter.bHitted, 2);
    }

    [Fact]
    public void A_swing_before_the_pitch_is_taken_back_and_the_next_one_counts()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        driver.Press(Driver.Free);
        driver.MoveBy(new Vector2(60, 20));
        driver.Lift();
        var zone = BallPlayManager.Hud.Control.zone;
        // Letting go early must reset the cursor from (60, 20) and leave no swing behind; the
        // second press then has to hit as if it were the first.
        Assert.Equal((0, 0, false), (zone.batterCursorX, zone.batterCursorY, Match.batter.bSwing));

        driver.Press(Driver.Free);
        driver.SwingAtPitch(1);
        driver.Until(() => Match.batter.bHitted, 2);
    }

    [Fact]
    public void The_pad_leads_into_a_bunt_beyond_its_upper_end()
    {
        // A pitch far from the zone can't be bunted.
        for (var pitch = 0; pitch == 0 || (!Match.batter.bBuntHit && pitch < 10); pitch++)
        {
            // Every try needs a newly asked pitch. Up to ten are played, and the loop stops early
            // once a bunt has hit the ball.
            driver.PlayToPitch(static match => match.bMyTurn);
            driver.Press(driver.Root.Find("adjustButton")!);
            // The limit lies between 544 and 546: this drag must not start the bunt, and two
            // pixels more must.
            driver.MoveBy(new Vector2(0, 544));
            Assert.False(Match.batter.bBunt);
            driver.MoveBy(new Vector2(0, 2));
            Assert.True(Match.batter.bBunt);

            driver.Lift();
            Assert.True(driver.Batting.toggle.IsOn);
            driver.Press(Driver.Free + new Vector2(200, 200));
            // A call ends the wait when the ball wasn't bunted, so that the loop can try the next
            // pitch.
            driver.Until(() => Match.batter.bBuntHit || Driver.Call >= 0);
        }

        Assert.True(Match.batter.bBuntHit);
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 3)]
    public void The_pad_lets_go_of_a_resting_finger_sooner_than_of_a_moving_one(float pixelsPerStep, float seconds)
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        // Keeps the pitch clock out of the measurement, which is about the pad's own time limit.
        BallPlayManager.Hud.Control.DisableTimer();
        driver.Press(driver.Root.Find("adjustButton")!);
        var steps = 0;
        // A move of zero still lets a step pass, so a resting finger is timed in the same way. At
        // 60 steps a second, 120 steps make 2 seconds and 180 make 3.
        for (; driver.Batting.bAdjustPressed; steps++)
            driver.MoveBy(new Vector2(pixelsPerStep, 0));
        Assert.Equal(seconds, steps / 60f, 0.1f);
    }

    [Fact]
    public void The_buttons_of_the_window_spend_a_base_and_show_the_bat()
    {
        driver.PlayToPitch(static match => match.bMyTurn && match.field.run.bOnBase[0]);
        // Bases 0 and 2 are tapped and 1 is left out, so the check below also shows that a tap
        // affects only its own button.
        foreach (var onBase in (int[])[0, 2])
            driver.Tap(Window.BaseButtons[onBase].Node);
        Assert.Equal([false, true, false], Window.BaseButtons.Select(static button => button.Interactable));

        driver.Tap(Window.CurrentBatImage.Node);
        // No bat has been set yet, so the tap must open nothing; the same tap after SetBatinfo
        // opens the popup.
        Assert.Null(MainManager.Popup.GetOpenPopup<Ui_InGameCurrentBatInfoPopup>());
        Window.SetBatinfo(new BatInfo(20));
        driver.Tap(Window.CurrentBatImage.Node);
        Assert.True(MainManager.Popup.GetOpenPopup<Ui_InGameCurrentBatInfoPopup>()!.SwapButton.IsOn);

        driver.Find<Ui_BatSelect>().oppBatSelect(new BatInfo(20));
        Assert.Equal("20", Match.batter.anim.State.Slot("bat")!.Piece);
    }

    [Fact]
    public void The_bat_selector_counts_down_and_swaps_its_popup_for_the_list()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        var bats = driver.Find<Ui_BatSelect>();
        Match.batTimeRemain = 4.5f;
        // Puts the selector by hand into the state of being open with its basic popup showing,
        // which the countdown and the list button start from.
        bats.bActive = bats.backImg_my.IsOn = bats.basicPopup.Node.IsOn = true;
        driver.Wait(1);
        // One second off 4.5 leaves 3.5, and the text shows whole seconds rounded down, hence 3.
        Assert.Equal(("REMAIN TIME : 3", true), (bats.TimeRemainText.Text, bats.bTimeLimitCheck));

        driver.Tap("listButton");
        Assert.True(bats.batList.Node.IsOn && !bats.basicPopup.Node.IsOn);
        driver.Wait(0.5f);
        driver.Tap(bats.batList.Node.FindAll<Button>()[^1].Node);
        Assert.False(bats.batList.Node.IsOn);
    }

    [Fact]
    public void The_window_copes_with_no_hitter_and_counts_emoticons_from_one()
    {
        driver.PlayToPitch(static _ => true);
        Window.SetPlayerIveInfo(Match.pitcher.pPitcher.curCard, null);
        Assert.False(Window.PitcherAndHitterObj.IsOn || Window.OnlyHitterObj.IsOn);

        driver.Tap("emoticonButton");
        Assert.True(Window.EmoticonSelectLayout.IsOn);
        // The object at index 2 is sent as number 3, since the message counts from one.
        Assert.Equal(["1:3"], SentWhile(() => driver.Tap(Window.EmoticonObjects[2])));
        Assert.False(Window.EmoticonSelectLayout.IsOn);
    }

    [Fact]
    public void Of_equal_fielders_the_first_is_the_worst_and_none_the_best()
    {
        driver.PlayToPitch(static _ => true);
        // With positions 1 to 8 all at 50, the first one is marked as the worst, and as none is
        // better than another, no card is marked as the best.
        for (var position = 1; position < 9; position++)
            BallPlayManager.Teams.GetFielder_Position(position)!.defenseRating = 50;
        var lineUp = driver.Find<Ui_LineupInfo>();
        lineUp.SetDefenseView();

        var marked = Assert.Single(lineUp.DefenseViewCardFrame, static card => card.bBestOrWorst);
        Assert.Equal((1, "WORST"), (marked.position, marked.bestOrWorstText!.Text));
    }

    [Fact]
    public void The_timing_bar_grows_to_the_batters_time_and_goes()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        var bar = driver.Find<Ui_BatTimingBar>();
        // Read before Init as the base for the widths. A value of 100 would have to be between
        // 100.1 and 109.9 after 0.4 seconds and reach 110 after 1.1.
        var before = bar.perfectValue;
        bar.Init(Match.batter, immediate: false, addVision: 1);
        driver.Wait(0.4f);
        Assert.InRange(bar.perfectZone.Box.Width, before + 0.1f, (before * 1.1f) - 0.1f);
        driver.Wait(0.7f);
        Assert.Equal(before * 1.1f, bar.perfectZone.Box.Width, 2);
        driver.Wait(1);
        Assert.False(bar.Node.IsOn);

        bar.Show(left: true, 0.2f, 1);
        Assert.Equal(160, bar.timingPoint!.LocalPosition.X);
    }

    [Fact]
    public void It_can_be_destroyed_in_mid_motion()
    {
        driver.PlayToPitch(static match => match.bMyTurn);
        driver.Find<Ui_LineupInfo>().SetBatterOrderView(8);
        driver.Find<Ui_BatTimingBar>().Init(Match.batter, immediate: false, addVision: 1);
        driver.Tap("adjustButton");
        driver.Root.Destroy();
        // The match has to play on to a call without its window, so motions begun above must not
        // fail on destroyed nodes.
        driver.Until(() => Driver.Call >= 0);
    }
}

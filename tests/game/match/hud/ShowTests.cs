/*
 * Runs the match's panels in a real scene and checks what a player sees and can tap: calls, score,
 * skills, emoticons, popups, special balls and bats. The constructor sets up a table, the database
 * and the scoreboard; a test then changes the manager or the shared Mode flags, calls a panel and
 * lets time go by with Pass. Tap and Escape go through the input, so they also find out whether
 * something is in the way. Most checks depend on the seconds passed, and those that Tap and Escape
 * use up count as well.
 */
using LateInnings.Engine.Figures;

namespace LateInnings.Tests.Match;

/// <summary>The panels and the great moments of a match, in the real scene and with the game's own tables.</summary>
public class ShowTests
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so each gets its own table. The initialiser
    /// runs before the constructor's body, which already needs the manager and the Hud.
    /// </summary>
    private readonly BallPlayManager manager = new MatchTable().Manager;

    public ShowTests()
    {
        MainManager.AssetBundle.AddAssetBundle(
            "gamedatabase.dvrn", Bundle.Open(Path.Combine(GameContent.HostFolder, "GameDatabase/gamedatabase.dvrn"))!);
        (manager.batter.pBatter, manager.pitcher.pPitcher) = (new CPlayer(), new CPlayer());
        Hud.CameraOn();
        Control.SetScoreboardActive(true, false);
        // Gives the board time to come in before a test looks at it.
        Pass(0.3f);
    }

    private static ui_manager Hud => BallPlayManager.Hud;

    private static Ui_InGameControl Control => Hud.Control;

    /// <summary>
    /// The pattern is false both when there is no such popup and when there is one that is switched
    /// off.
    /// </summary>
    private static bool OptionsAreOpen => MainManager.Popup.GetPopup<Ui_InGameOptionPopup>() is { Node.IsOn: true };

    private static bool MessageIsOpen => MainManager.Popup.GetPopup<Ui_MessagePopup>() is { Node.IsOn: true };

    /// <summary>
    /// Without a swing the timing does not count: the first row has PERFECT and is still told as no
    /// swing.
    /// </summary>
    [Theory]
    [InlineData(false, BattingTiming.PERFECT, "Ingame.DidNo Swing")]
    [InlineData(true, BattingTiming.TOO_EARLY, "Ingame.TooFast")]
    [InlineData(true, BattingTiming.EARLY, "Ingame.FastSwing")]
    [InlineData(true, BattingTiming.JUST_LATE, "Ingame.SwingAndAMiss")]
    [InlineData(true, BattingTiming.LATE, "Ingame.LateSwing")]
    [InlineData(true, BattingTiming.NOSWING, "Ingame.TooLate")]
    public void The_verdict_tells_the_timing_even_for_a_pitch_without_a_name(bool swung, BattingTiming timing, string key)
    {
        (manager.batter.bSwing, manager.batter.timing) = (swung, timing);
        Control.SetPitchInfo((PitchingArsenal)106, 140);

        // The expected text is looked up by its key, so the test does not depend on the language.
        Assert.Equal(Util.GetStringKey_Ingame(key, null, false), Control.swingType.Text);
        Assert.NotNull(Control.verdictSign.Get<Image>()!.Sprite);
        Assert.Equal("", Control.pitchType.Text);
    }

    [Fact]
    public void Balls_and_strikes_leave_with_their_board_and_come_back_with_it()
    {
        manager.nStrikeCount = 2;
        Control.BallCountActive();
        Control.SetScoreboardActive(false, false);
        // The lights go with the board and not at once: the second strike is still there after 0.1
        // seconds and gone after 0.3.
        Pass(0.1f);
        Assert.True(Control.strikeObj[1].IsActive);
        Pass(0.2f);
        Assert.False(Control.strikeObj[1].IsActive);

        // Off and on follow each other with no time between, so a departure that has just begun
        // must not take the lights away later.
        Control.SetScoreboardActive(false, false);
        Control.SetScoreboardActive(true, false);
        Control.BallCountActive();
        Pass(0.3f);
        Assert.True(Control.strikeObj[1].IsActive);
    }

    [Fact]
    public void A_second_field_call_gets_its_full_time_and_only_two_outs_are_a_double_play()
    {
        var mark = Control.CallSprite[7].Find("dp")!;
        Control.SetFieldCallInfo("OUT", 2);
        Assert.True(mark.IsActive);
        // The first call comes at 0 seconds and the second at 1. The sign is still up at 2 and
        // gone at 2.5, so a call lasts at most 1.5 seconds; without a fresh start the sign would
        // have been gone at 2.
        Pass(1);
        Control.SetFieldCallInfo("OUT", 3);
        Pass(1);
        Assert.Equal((true, false), (Control.CallSprite[7].IsActive, mark.IsActive));
        Pass(0.5f);
        Assert.False(Control.RefereeCallInfo.IsOn);
    }

    [Theory]
    [InlineData(4, 3, 0)]
    [InlineData(3, 4, 1)]
    [InlineData(3, 3, 2)]
    public void The_end_shows_one_banner_and_takes_the_options_away(int mine, int his, int banner)
    {
        // The options are opened first, so that the end of the match has something to close.
        Control.QuitButtonActive();
        Tap(Control.quitButton);
        Assert.True(OptionsAreOpen);
        Control.SetGameWinLoseEvent(mine, his);
        Pass(1);

        // Single fails on no banner as well as on two, and hands back the one found: 0 for a win,
        // 1 for a loss, 2 for a draw.
        Assert.Same(Control.win_lose[banner], Assert.Single(Control.win_lose, static shown => shown.IsActive));
        Assert.Contains(Control.win_lose[banner].FindAll<Label>(activeOnly: true), static label => label.Text != "");
        Assert.False(OptionsAreOpen);
    }

    [Fact]
    public void A_second_run_starts_the_score_show_over()
    {
        var mine = Hud.scoreUI.MyObject;
        manager.nGameScore[0] = 2;
        Hud.showScore(manager);
        Pass(3);
        manager.nGameScore[0] = 3;
        Hud.showScore(manager);
        // The new show begins from the score that the first one ended on, not from zero.
        Assert.Equal("2", mine.oldText.Text);
        // The show is over within 4.2 seconds, so the first one, begun 3 seconds earlier, would be
        // gone by now; what is seen here belongs to the second.
        Pass(2.5f);
        Assert.Equal((true, "3", false), (mine.newTile.IsActive, mine.newText.Text, Hud.scoreUI.OpponentObject.newTile.IsOn));
        Pass(1.7f);
        Assert.False(Hud.scoreUI.Node.IsOn);
    }

    [Fact]
    public void Skills_that_fire_again_show_what_they_have_added_since()
    {
        // The total grows by 50 each time and the line keeps saying +5, a tenth of what is new.
        // Showing the total would give +10 on the second round.
        foreach (var total in new[] { 50, 100, 150 })
        {
            manager.addPower = total;
            Control.ApplySkillEffect(bGenerate: true);
            Assert.EndsWith(" +5", Control.BatStatuses.lines[0].Text);
        }
    }

    [Fact]
    public void The_cut_in_sums_points_and_percentages_apart()
    {
        // The 60 and the 50 make the +110. The 300 is not in that sum, so points and percentages
        // have to be told apart before they are added.
        Hud.Event.BattingSkillInfo(true, (int)SkillIndex.RisingFast, [60, 0, 0], 1);
        Hud.Event.AddSkillInfo(true, (int)SkillIndex.RisingFast, [50, 0, 0], 1);
        Hud.Event.AddSkillInfo(true, (int)SkillIndex.RisingFast, [300, 0, 0], 1);
        Hud.Event.AddSkillInfo(true, (int)SkillIndex.RisingFast, [1, 1, 1], 1);

        Assert.EndsWith(" <color=#FF0000>+110</color> <color=#FF0000>+3%</color>", Hud.Event.battingSkill.value_text.Text);
    }

    /// <summary>
    /// string.Format would throw on the lone brace and on {3}, which has no argument; Filled puts
    /// in what it has and leaves the rest.
    /// </summary>
    [Fact]
    public void A_stray_brace_stays_in_a_description() => Assert.Equal("+15% {3} {", "+{0}% {3} {".Filled(15));

    [Fact]
    public void A_skill_banner_fades_as_it_leaves()
    {
        var banner = Control.playerSkillTextDirection;
        Control.ShowSkillText(true, 1, 1, -1);
        Pass(1.6f);
        // Goes on one step at a time until the banner is off. The last alpha is the upper limit
        // for the next, so the fade may pause but not turn back.
        for (var alpha = 1f; banner.Node.IsOn; World.Current.Run(1))
        {
            Assert.InRange(banner.canvasGroup.Alpha, 0, alpha);
            alpha = banner.canvasGroup.Alpha;
        }
    }

    [Fact]
    public void A_skill_s_icon_opens_and_closes_its_tooltip_in_turn()
    {
        Control.ActiveSkillIcon(true, manager.pitcher.pPitcher, SkillIndex.RisingFast, false);
        foreach (var isOpen in new[] { true, false, true })
        {
            Tap(Control.MySkillIcons[0].Node);
            Assert.Equal(isOpen, Control.SkillToolTip.Node.IsOn);
        }
    }

    [Fact]
    public void Every_emoticon_moves_on_both_sides_and_other_numbers_show_nothing()
    {
        // Pairs both sides with the numbers 0 to 6, which takes in one number below the valid
        // range of 1 to 5 and one above it.
        foreach (var (side, number) in from side in new[] { 0, 1 } from number in Enumerable.Range(0, 7) select (side, number))
        {
            Hud.Emoji.emojiOn(side == 0, number);
            var figure = Hud.Emoji.EmojiOn[side];
            Assert.Equal(number is >= 1 and <= 5, figure.Node.IsOn && figure.State.Playing(0) is not null);
            // Long enough for the figure to leave; otherwise the 5 would still be on when the 6,
            // which must show nothing, is checked.
            Pass(1.6f);
        }
    }

    [Fact]
    public void Emoticons_that_were_switched_off_do_not_silence_the_bot_for_good()
    {
        manager.botEmojiType = BotEmoji.VeryCrazy;
        // A single call need not bring a reaction, so up to 40 are tried, 0.6 seconds apart, and
        // Any stops at the first that does.
        bool BotReacts() => Enumerable.Range(0, 40).Any(_ =>
        {
            Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.BallCount);
            Pass(0.6f);
            return Hud.Emoji.EmojiOn[1].Node.IsOn;
        });

        Mode.bEmojiOn = false;
        Assert.False(BotReacts());
        Mode.bEmojiOn = true;
        Assert.True(BotReacts());
    }

    [Fact]
    public void A_list_that_is_open_when_the_inning_ends_leaves_neither_bit_nor_button()
    {
        Hud.Emoji.emojiUIActive(true);
        Tap(Hud.Emoji.EmoticonButton);
        // The list is still open after a pick, so its back-key bit is still set when the panel is
        // switched off.
        Hud.Emoji.OnClickEmoticon(3);
        Assert.Equal(BallPlayManager.QUIT_EMOJI_UI, Mode.backeyState);
        Hud.Emoji.emojiUIActive(false);
        Pass(0.2f);

        Assert.Equal((0, false), (Mode.backeyState, Hud.Emoji.EmoticonButton.IsOn));
    }

    [Fact]
    public void The_emoticon_button_is_not_seen_before_a_card_that_comes_with_it_has_gone()
    {
        manager.bMyTurn = false;
        Hud.Emoji.emojiUIActive(true);
        Hud.Emoji.MakeWay(1);
        Pass(0.05f);
        // The button is already active here but held at alpha 0 while the card has its second;
        // 1.25 seconds in, it is fully visible.
        Assert.Equal(0, Hud.Emoji.tray.Get<Group>()!.Alpha);
        Pass(1.2f);
        Assert.Equal(1, Hud.Emoji.tray.Get<Group>()!.Alpha);
    }

    [Fact]
    public void Escape_closes_the_question_then_the_options_and_opens_nothing_again()
    {
        (Mode.backeyAvailble, Mode.bIngamePlaying, manager.playState) = (true, true, PlayState.PLAY_BATTING_VIEW);
        Escape();
        // This button does not leave the match by itself: it opens the question on top of the
        // options, so the next Escape must take the question alone.
        Tap(MainManager.Popup.GetPopup<Ui_InGameOptionPopup>()!.IgnoreButton.Node);
        Assert.True(MessageIsOpen);
        Escape();
        Assert.Equal((false, true), (MessageIsOpen, OptionsAreOpen));
        Escape();
        Assert.Equal((false, 0), (OptionsAreOpen, Mode.backeyState));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_notice_that_somebody_else_closes_or_replaces_blocks_nothing(bool isReplaced)
    {
        Hud.NetwokrPopup.PopupTimerActive("Away", "Waiting");
        Hud.NetwokrPopup.UpdatePopupTimer(33);
        // The label is fetched while the notice is up, because it is to be destroyed later and
        // could not be found by its text then.
        var line = MainManager.Popup.GetPopup<Ui_MessagePopup>()!.Node.FindAll<Label>()
            .Single(static label => label.Text.EndsWith(" : 30"));
        // As long as the notice stands the options must stay shut; the same call after it has gone
        // must open them.
        Control.GameAbandonButtonSelect();
        Assert.False(OptionsAreOpen);

        if (isReplaced)
            Ui_MessagePopup.Notify("Other", "News");
        else
            Ui_MessagePopup.CloseMessage();
        Pass(0.1f);
        Control.GameAbandonButtonSelect();

        Assert.Equal((true, true), (line.IsDestroyed, OptionsAreOpen));
    }

    [Fact]
    public void A_ball_is_offered_to_the_pitcher_for_one_pitch_but_never_against_a_person()
    {
        (manager.bMyTurn, Mode.bPvpModeOrvane) = (false, true);
        Hud.BallUI.CheckBallUse([new BallInfo(2) { BallHaveCount = 2 }, new BallInfo(3)]);
        Hud.InitBallUI();
        Assert.False(Hud.BallUI.bActive);

        Mode.bPvpModeOrvane = false;
        Hud.InitBallUI();
        Tap(Hud.BallUI.Node.Find("ballButton")!);
        // The second ball has no count, so a single entry is listed.
        Tap(Assert.Single(Hud.BallUI.content.Children));
        Hud.InitBallUI();
        Assert.Equal((2, false, 0), (manager.curBallInfo?.GetBallIndex(), Hud.BallUI.bActive, Mode.backeyState));

        // Clears the ball chosen for the last pitch; until then InitBallUI offers no other.
        manager.pitcherBallInit();
        Hud.InitBallUI();
        Assert.True(Hud.BallUI.bActive);
    }

    [Fact]
    public void Auto_pitching_and_balls_that_only_help_with_the_gauge_keep_out_of_each_other_s_way()
    {
        var (sundayBall, brick) = (new BallInfo(1) { BallHaveCount = 1 }, new BallInfo(2) { BallHaveCount = 1 });
        (manager.bMyTurn, Mode.NoPitchGauge) = (false, true);
        Hud.BallUI.CheckBallUse([sundayBall, brick]);
        Control.zone.initPitchControl();
        Hud.InitBallUI();
        Tap(Hud.BallUI.Node.Find("ballButton")!);
        Assert.Single(Hud.BallUI.content.Children, static entry => entry.IsOn);

        // With this one used up, the offer hangs on the other ball alone, which is of use with the
        // gauge and not without it.
        brick.BallHaveCount = 0;
        // Despite its name this works as a switch: from here on its calls make the offer appear,
        // vanish and appear again.
        Control.zone.catcherModeDisable();
        Assert.True(Hud.BallUI.bActive);
        // Where the circle is slowest, a ball that slows it does nothing.
        PitchingMechanism.GUAGE_LEVEL = 1;
        // The option's own click has to bring the offer up to date; nothing else asks for it
        // before the check.
        new Node("options").Add<Ui_InGameOptionPopup>().OnClickPitcherCircle();
        Assert.False(Hud.BallUI.bActive);
        PitchingMechanism.GUAGE_LEVEL = 2;
        // The level was written directly, so the ball panel has to be told to look again.
        Hud.BallUI.OfferAnew();
        Assert.True(Hud.BallUI.bActive);
        Control.zone.catcherModeDisable();
        Assert.False(Hud.BallUI.bActive);

        Control.zone.catcherModeDisable();
        Tap(Hud.BallUI.Node.Find("ballButton")!);
        Tap(Hud.BallUI.content.Children.Single(static entry => entry.IsOn));
        Assert.Equal((sundayBall, false), (manager.curBallInfo, Control.zone.catcher_mode_button.IsOn));
    }

    [Theory]
    [InlineData(true, 0.5f)]
    [InlineData(false, 3.5f)]
    public void The_opponent_s_new_bat_is_told_once_the_pitch_is_chosen_or_after_three_seconds(bool chooses, float seconds)
    {
        // The flag is static and may still be set from another test, so it is cleared before the
        // wait begins.
        Ui_Ingame_Event.OppBatSelect = false;
        Hud.Event.SetChangeTheBat();
        Pass(0.2f);
        Assert.False(Hud.Event.ChangeBat.IsOn);

        Ui_Ingame_Event.OppBatSelect = chooses;
        // If nobody chooses, 0.2 and 3.5 seconds make 3.7, which is past the three-second limit;
        // with a choice, half a second will do.
        Pass(seconds);
        Assert.True(Hud.Event.ChangeBat.IsOn);
        Pass(2.3f);
        Assert.False(Hud.Event.ChangeBat.IsOn);
    }

    [Fact]
    public void The_bat_s_popup_hands_the_bat_to_the_batter_while_he_may_choose_one()
    {
        var bat = new BatInfo(20) { BatHaveCount = 3 };
        manager.bMyTurn = true;
        Hud.BatUI.CheckBatUse([bat]);
        var popup = MainManager.Popup.OpenPopup<Ui_InGameBatSelectPopup2>()!;
        popup.SetConsumAbleProductPopupByDeck(bat);
        // The popup is already open, but the batter's choice has not begun, so this tap must do
        // nothing. InitBatUI begins it, and the same tap then counts.
        Tap(popup.Selectbutton);
        Assert.Null(Hud.BatUI.GetBat());

        Hud.InitBatUI();
        Tap(popup.Selectbutton);
        Assert.Equal((bat, 1, true), (Hud.BatUI.GetBat(), manager.batUseCount, popup.SelectedTextObject.IsOn));
        Assert.Equal(2, bat.BatHaveCount); // before the server has answered
    }

    /// <summary>
    /// The expected text is the end of the map's motion name, then the labels that are on, as name
    /// and text. The 30, 20 and 10 points belong to zones 1 to 3; X2 follows the doubled zone, or
    /// all three for Zone_All. A wide zone adds a second figure with its own points.
    /// </summary>
    [Theory]
    [InlineData(AreaType.Hard_Left, AreaEffectZone.None, AreaEffectZone.Zone_1, "_Left_25d 1+30 X2 2+20   3+10   4 5")]
    [InlineData(AreaType.Normal_Center, AreaEffectZone.Zone_3, AreaEffectZone.Zone_All,
        "_Center_40d 1+30 X2 2+20 X2 5 02_Yellow 3+10 X2")]
    [InlineData(AreaType.Normal_Random, AreaEffectZone.Zone_2, AreaEffectZone.None, "02_Red 2")]
    public void The_target_guide_shows_the_map_and_the_wide_zone_with_its_own_points(
        AreaType area, AreaEffectZone wide, AreaEffectZone doubled, string shown)
    {
        var guide = Bundle.Find<Layout>(nameof(Ui_Event4Guide))!.Create<Ui_Event4Guide>(World.Current.Scene.Root)!;
        guide.Active(area, wide, doubled, 30, 20, 10, 0, 2);
        var figures = guide.part.Concat(guide.expansionSkel).Where(static figure => figure.Node.IsOn);
        // What follows "__Map" in the motion's name tells which map is playing; a name without it
        // would make the index fail.
        Assert.Equal(shown, string.Join(' ', figures.SelectMany(static figure => TextsOn(figure)
            .Prepend(figure.State.Playing(0)!.Motion.Name.Split("__Map")[1]))));

        guide.DeActive();
        Assert.False(guide._active.IsOn);

        // The words outside the zones are the player's language's.
        static IEnumerable<string> TextsOn(Figure figure) => figure.Node.FindAll<Label>().Where(static label => label.Node.IsOn)
            .Select(static label => label.Node.Name + (label.Node.Name is "4" or "5" ? "" : label.Text));
    }

    /// <summary>
    /// The cast cuts off a part step, so slightly less time than asked may pass.
    /// </summary>
    private static void Pass(float seconds) => World.Current.Run((int)(seconds / Clock.StepLength));

    private static void Escape()
    {
        World.Current.Input.Press(Key.Back);
        Pass(0.4f);
    }

    private static void Tap(Node target)
    {
        Pass(0.3f);
        // Worked out after the wait, since a panel that is still sliding in would have moved away
        // from the pixel. One tap takes 0.4 seconds in all.
        var pixel = Phone.ToPixel(target.Position);
        World.Current.Input.Press(0, pixel);
        Pass(0.05f);
        World.Current.Input.Release(0, pixel);
        Pass(0.05f);
    }
}

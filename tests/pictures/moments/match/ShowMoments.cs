/*
 * Brings up the panels, banners, cards and popups of a match by calling the HUD directly once a
 * match stands at a fitting point. AtBat, Pitch and InField choose that point and pass it with the
 * entry's action to Moment, which stages the match, shows the panel and lets Watch run to the
 * chosen second. The few entries with a special condition call Until themselves. The groups share
 * the HUD of the current match, so nothing may touch Hud or Control before a match has been
 * staged.
 */
using System.Numerics;
using baseballplay;
using static LateInnings.Pictures.StagedMatch;

namespace LateInnings.Pictures;

/// <summary>The panels and the great moments of a match, each at its height.</summary>
internal sealed class ShowMoments : IMoments
{
    // A player may type ten letters; the invented opponents have two words.
    private const string WidestName = "WWWWWWWWWW", LongestName = "Montgomery Woodward";

    /// <summary>
    /// Joins the six groups; a key used in two of them makes the constructor throw.
    /// </summary>
    public Dictionary<string, Action> Moments => new([.. Head, .. Banners, .. Cards, .. Emoticons, .. Items, .. Popups]);

    /// <summary>
    /// Read through to the current HUD at each use, because every entry stages a match and may find
    /// another HUD.
    /// </summary>
    private static ui_manager Hud => BallPlayManager.Hud;

    private static Ui_InGameControl Control => Hud.Control;

    private static Dictionary<string, Action> Head => new()
    {
        ["show_head"] = AtBat(0.5f, static match =>
        {
            (match.strMyTeam, match.strCPUTeam, match.nGameScore[0], match.nGameScore[1]) = (WidestName, LongestName, 12, 10);
            // The names and the two-digit scores are written to the match first, so the board is
            // set up with them.
            Control.SetScoreBoardInit();
            // Batter and pitcher both get the longest card name, so the two sides of the head are
            // tested at full width together.
            Control.SetTopUIBattingView(true, true, WithLongestName(match.batter.pBatter));
            Control.SetTopUIBattingView(false, false, WithLongestName(match.pitcher.pPitcher));
            Control.SetScoreboardActive(true, false);
            Control.BallCountActive();
            Control.SetBallCount(2, 3, 1);
            Hud.NetwokrPopup.SetNetwork(true);
            Hud.Event.ShowNetworkError();
        }),
        ["show_skills"] = AtBat(0.6f, static match =>
        {
            // Finds the first legend skill in the order of the enum's values. A skill without a
            // database row counts as not legendary, which is why the result is compared with true.
            var legend = Array.Find(Enum.GetValues<SkillIndex>(), static skill => RowOf(skill)?.IsLegendSkill == true);
            Control.ActiveSkillIcon(true, match.batter.pBatter, legend, false);
            Control.ActiveSkillIcon(false, match.pitcher.pPitcher, SkillIndex.RisingFast, false);
            // ShowSkillText is given the Idx of the database row, whereas ActiveSkillIcon above
            // takes the enum value itself.
            Control.ShowSkillText(true, RowOf(legend)!.Idx, 3, 9);
            Control.ShowSkillText(false, RowOf(SkillIndex.RisingFast)!.Idx, 80, -1);
        }),
        ["show_tooltip"] = AtBat(0.4f, static match =>
            Control.ActiveSkillIcon(false, match.pitcher.pPitcher, SkillIndex.RisingFast, true)),
        ["show_cut_in"] = AtBat(0.5f, static _ =>
        {
            // Here the skill goes in as the number of its enum value, not as the Idx of its row.
            Hud.Event.BattingSkillInfo(true, (int)SkillIndex.RisingFast, [5, 0, 300], 2);
            Hud.Event.AddSkillInfo(true, (int)SkillIndex.RisingFast, [3, 8, 0], 1);
        }),
        ["show_new_bat"] = Pitch(0.8f, static _ =>
        {
            Control.pitchingControl.clickButton(0);
            Hud.Event.SetChangeTheBat();
        }),
        ["show_call"] = static () =>
        {
            // Waits for the call to appear in the course of play, so the entry uses Until and
            // Play; the pitch clock is left alone.
            Until(static match => match.bMyTurn && Control.TypeOfPitchInfo.IsOn);
            Play(0.5f);
        },
        ["show_double_play"] = InField(0.5f, static _ => Control.SetFieldCallInfo("OUT", 2)),
        ["show_name_plates"] = InField(0.2f, static match =>
        {
            Control.fieldInfo.SetFielder(true, match.batter.pBatter);
            Control.fieldInfo.SetFielder(false, match.pitcher.pPitcher);
            Control.fieldInfo.SetFielderEffect(true);
        }),
    };

    private static Dictionary<string, Action> Banners => new()
    {
        ["show_opening"] = AtBat(1.5f, static match =>
        {
            // Names, emblems and powers must be in place before the profile is shown, as it is
            // given this same match.
            Meet(match);
            ClearPlate();
            Hud.ShowProfile(match);
        }),
        ["show_play_ball"] = AtBat(0.5f, static _ =>
        {
            ClearPlate();
            Hud.Event.openingSpr.IsOn = true;
        }),
        ["show_score"] = InField(2.3f, static match =>
        {
            Meet(match);
            // The four runs are added before showScore is called, so the panel is given the new
            // total.
            match.nGameScore[0] += 4;
            Hud.showScore(match);
        }),
        ["show_score_earlier"] = InField(1.6f, static match => Make<Ui_IngameScoreResult>().showScore(match)),
        ["show_strike_out"] = Pitch(1.3f, static match =>
        {
            // Pitching is cancelled first, so its controls are gone when the strike-out is
            // announced.
            Control.pitchControlCancel();
            match.countEvnetShow(COUNT_TYPE.StrikeOut);
            Control.SetSpineEffect("Strike_Out", 2.5f, false, new Vector3(0, 400, 0), new Vector3(0.015f));
            Hud.Emoji.strikeOutButtonOn();
        }),
        ["show_home_run_night"] = AtBat(1.6f, static _ => HomeRun(), TimeOfDay.Night),
        ["show_home_run_day"] = AtBat(3.3f, static _ =>
        {
            // The night picture stops at 1.6 seconds. This one also enables the text and runs on
            // to 3.3, later in the same show.
            HomeRun();
            Control.enableHomerunText();
        }),
        ["show_win"] = AtBat(2.6f, static _ => End(4, 3)),
        ["show_loss"] = AtBat(1.5f, static _ => End(3, 4)),
        ["show_draw"] = AtBat(1.5f, static _ => End(3, 3)),
    };

    private static Dictionary<string, Action> Cards => new()
    {
        ["show_inning"] = AtBat(1, static match =>
        {
            ClearPlate();
            Hud.Event.PlayReady(match);
            Hud.Event.SetPlayerInfo(false, match.pitcher.pPitcher, match.batter.pBatter);
        }),
        ["show_batter"] = AtBat(1, static match =>
        {
            Hud.Event.SetOnlyHitterInfo(match.batter.pBatter);
            Hud.Event.GameGuideText(match, false, 330);
        }),
        ["show_pitcher"] = AtBat(1, static match => Hud.Event.SetOnlyPitcherInfo(match.pitcher.pPitcher)),
        ["show_runners"] = static () =>
        {
            // Needs at least two runners, which the common stages do not promise, so the match is
            // sought here. It still ends with Watch, as the other cards do.
            var match = Until(static match => IsReady(match) && match.field.run.getHowManyRunners() > 1);
            ClearPlate();
            Hud.Event.SetRunnerStateView(match.field.run.bOnBase, 0);
            Hud.Event.PlayReady(match);
            Watch(1);
        },
    };

    private static Dictionary<string, Action> Emoticons => new()
    {
        ["show_emoticons"] = InField(0.8f, static _ =>
        {
            Hud.Emoji.OnClickOpenEmoticon();
            Hud.Emoji.emojiOn(true, 2);
            Hud.Emoji.emojiOn(false, 3);
            Hud.Emoji.SetRefreeOnFlyOut(2, false);
        }),
        ["show_umpire"] = InField(0.9f, static _ => Hud.Emoji.SetRefreeOn(3, true)),
        ["show_taunts"] = AtBat(2, static _ =>
        {
            Hud.Emoji.batFlipEmojiOn(true, 2);
            Hud.Emoji.strikeOutEmojiOn(false);
        }),
    };

    private static Dictionary<string, Action> Items => new()
    {
        ["show_bats"] = AtBat(0.5f, static match =>
        {
            // Two strikes are set before the bats are offered and the button is pushed.
            match.nStrikeCount = 2;
            OfferBats(8);
            Hud.BatUI.PushBatChageButton();
        }),
        ["show_bat_lesson"] = AtBat(0.5f, static _ =>
        {
            OfferBats(2);
            Hud.BatUI.SetBatUseTuto(5);
        }),
        ["show_balls"] = Pitch(0.3f, static _ =>
        {
            // The new selector is stored before the next calls, which reach it through Hud.BallUI.
            // Range(2, 3) starts at 2 and has three items: balls 2, 3 and 4, each owned as often
            // as its number.
            Hud.ballUI = Replace(Hud.BallUI);
            Hud.BallUI.CheckBallUse([.. Enumerable.Range(2, 3).Select(static n => new BallInfo(n) { BallHaveCount = n })]);
            Hud.InitBallUI();
            Hud.BallUI.PushBallChageButton();
        }),
        ["show_bonus"] = AtBat(0.85f, static _ =>
        {
            // Two panels are shown at once: the control's own and a newly made one with its values
            // on the right.
            Control.BatStatuses.Show(12, 20, 0);
            Make<Ui_BatStatus>().SetRight(12, 20, 30);
        }),
    };

    private static Dictionary<string, Action> Popups => new()
    {
        ["show_options"] = AtBat(0.4f, static _ => Control.GameAbandonButtonSelect()),
        ["show_give_up"] = AtBat(0.4f, static _ =>
        {
            // The option popup has to be open before GetPopup can find it and its button can be
            // clicked.
            Control.GameAbandonButtonSelect();
            MainManager.Popup.GetPopup<Ui_InGameOptionPopup>()!.IgnoreButton.Click();
        }),
        ["show_reconnect"] = AtBat(0.6f, static _ => Hud.NetwokrPopup.Field_NetworkPopup(3)),
        ["show_bat_info"] = AtBat(0.4f, static _ =>
        {
            Hud.BatUI.SetBat(new BatInfo(20) { BatHaveCount = 3 });
            Control.OnClickChangeBatButton();
            // Gives the popup 20 steps after opening before a skill on it is pressed. These steps
            // come on top of the 0.4 seconds that Watch runs later.
            World.Current.Run(20);
            MainManager.Popup.GetPopup<Ui_InGameCurrentBatInfoPopup>()!.OnPressSkill(1);
        }),
        ["show_bat_product"] = AtBat(0.4f, static _ =>
        {
            OfferBats(2);
            MainManager.Popup.OpenPopup<Ui_InGameBatSelectPopup2>()!.SetConsumAbleProductPopupByDeck(new(20)
                { BatHaveCount = 3 });
        }),
        ["show_bat_list"] = AtBat(0.4f, static _ =>
        {
            Make<Ui_IngameBasicBatPopup>().SetButtonActive(true);
            MainManager.Popup.OpenPopup<Ui_InGameBatSelectPopup>();
        }),
    };

    /// <summary>
    /// Names stadium 1 so that the time of day can be passed after it; an entry gets day unless it
    /// asks for night.
    /// </summary>
    private static Action AtBat(float seconds, Action<BallPlayManager> show, TimeOfDay time = TimeOfDay.Day) =>
        Moment(() => Batting(1, time), show, seconds);

    private static Action Pitch(float seconds, Action<BallPlayManager> show) => Moment(static () => Pitching(), show, seconds);

    private static Action InField(float seconds, Action<BallPlayManager> show) => Moment(static () => InPlay(), show, seconds);

    /// <summary>
    /// Returns an action and does nothing yet. When invoked, the stage runs first, and the match it
    /// returns is what the show works on.
    /// </summary>
    private static Action Moment(Func<BallPlayManager> stage, Action<BallPlayManager> show, float seconds) => () =>
    {
        show(stage());
        Watch(seconds);
    };

    /// <summary>Lets the show run while the pitch clock stands still.</summary>
    private static void Watch(float seconds)
    {
        // Comes after the show, so a timer started by the shown calls is stopped as well. The
        // number of steps is cut to a whole one.
        Control.DisableTimer();
        World.Current.Run((int)(seconds / Clock.StepLength));
    }

    /// <summary>
    /// The enum value is first turned into the database's index by changeSkillIndex. The result may
    /// be null, and callers either test it or insist on it.
    /// </summary>
    private static SkillBaseData? RowOf(SkillIndex skill) =>
        MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(skill));

    /// <summary>
    /// The layout is found by the name of the component class, so renaming such a class makes the
    /// search look for another layout. A layout that is not found ends in an exception here.
    /// </summary>
    private static T Make<T>()
        where T : Component => Bundle.Find<Layout>(typeof(T).Name)!.Create<T>(Hud.Node)!;

    /// <summary>A selector makes its entries once, and the match's has made them for a player who owns nothing.</summary>
    private static T Replace<T>(T selector)
        where T : Component
    {
        var fresh = Make<T>();
        // The new node takes the old one's place among its siblings. The index is read while the
        // old node still stands, and the old node is destroyed last.
        fresh.Node.Index = selector.Node.Index;
        selector.Node.Destroy();
        return fresh;
    }

    /// <summary>
    /// Offers bats whose numbers are multiples of three and whose counts are squares: two kinds
    /// give bat 3 once and bat 6 four times, eight kinds go up to bat 24 with 64. The list is
    /// checked before InitBatUI is called.
    /// </summary>
    private static void OfferBats(int kinds)
    {
        Hud.batUI = Replace(Hud.BatUI);
        Hud.BatUI.CheckBatUse([.. Enumerable.Range(1, kinds).Select(static n => new BatInfo(3 * n) { BatHaveCount = n * n })]);
        Hud.InitBatUI();
    }

    /// <summary>
    /// Replaces the whole user info, so whatever else the staged player had in it is gone
    /// afterwards. Both entries in pvpmanager must already exist.
    /// </summary>
    private static void Meet(BallPlayManager match)
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo { NickName = "Marlowe", UserPortraitType = 3 };
        (match.clanName, match.clanEmblemIcon, match.clanEmblemColor, match.cpuPortraitType) = ("Iron Wolves", 4, 2, 7);
        // The two sides are chosen to differ both ways: this one leads in batting and fast balls,
        // trails in defence, control and breaking balls, and both have 70 in running.
        pvpmanager.Instance.myUserInfo!.BattleDeckScore = Powers(114, 78, 70, 90, 110, 82);
        pvpmanager.Instance.oppUserInfo!.BattleDeckScore = Powers(80, 98, 70, 100, 88, 106);
    }

    /// <summary>
    /// Six whole numbers in a row are easily swapped; the order is batting, defence, running,
    /// control, fast, breaking.
    /// </summary>
    private static BattleDeckScore Powers(int batting, int defence, int running, int control, int fast, int breaking) => new()
    {
        BattingScore = batting,
        DefenceScore = defence,
        RunningScore = running,
        ControlBallScore = control,
        FastBallScore = fast,
        BreakingBallScore = breaking,
    };

    /// <summary>The same player with the card whose name is the longest in the language of the picture.</summary>
    private static CPlayer WithLongestName(CPlayer player)
    {
        // Changes the card of the given player in place and returns that same player. Numbers 1 to
        // 200 are tried, OfType drops those without a row, and of equally long names the first
        // wins. Length is counted in characters, not in drawn width.
        player.curCard!.cardDataIndex =
            Enumerable.Range(1, 200).Select(MainManager.Database.LoadPlayerData).OfType<CardBaseData>()
            .MaxBy(static row => MainManager.Localization.GetUILocalizedValue(row.GetPlayerNameID()).Length)!.Idx;
        return player;
    }

    /// <summary>The great moments come between pitches, when the controls are away.</summary>
    private static void ClearPlate()
    {
        // Removes the scoreboard, zone, pitching control, steal buttons and pitch timer together,
        // so the callers need not know which side was at bat.
        Control.SetScoreboardActive(false, false);
        Control.zoneImageActive(false);
        Control.hidePitchingControl();
        Control.deactiveStealObj();
        Control.pitchTimer.deactive();
    }

    /// <summary>
    /// Shared by the night and day pictures, so they differ in light, time and the extra text, not
    /// in the call itself.
    /// </summary>
    private static void HomeRun()
    {
        ClearPlate();
        Control.SetHomerunCallInfo(1);
        Hud.Emoji.batFlipButtonOn();
    }

    /// <summary>
    /// The result comes from the two numbers passed in: 4–3 wins, 3–4 loses, 3–3 is a draw. The
    /// match's own score is not changed.
    /// </summary>
    private static void End(int mine, int his)
    {
        ClearPlate();
        Control.SetGameWinLoseEvent(mine, his);
    }
}

/*
 * Drives the lobby as a player would, with touches on a simulated screen and a scripted server
 * behind it. The constructor opens purse, menu and lobby and waits until the first requests are
 * answered; the tests then use Swipe and Tap, or send UI events, and compare the outcome through
 * Present or the texts on screen. The pages stand in the order social, deck, home, shop, clan,
 * each 750 wide on a phone, and the strip that carries them moves left to show a later one. Static
 * settings such as GameConfig are shared with the running game, so they are set before the event
 * that reads them.
 */
using System.Numerics;
using static LateInnings.Ui_BottomMainMenu;

namespace LateInnings.Tests.Ui;

/// <summary>The lobby's frame under a finger: five pages, the tabs below them and the purse above.</summary>
public sealed class LobbyTests : IDisposable
{
    private readonly ScreenStand stand = new();
    private readonly ScriptedServer server = new();
    private readonly Ui_TopMyWealthInfo purse;
    private readonly Ui_BottomMainMenu menu;
    private readonly UI_LobbyWindow lobby;

    public LobbyTests()
    {
        GameContent.OpenAll();
        server.Answers["/user/deck"] = server.Answers["/social/inbox"] = server.Answers["/user/mission"] = (200, "{}");
        MainManager.MyInfo.SetMyToken("t");
        MainManager.MyInfo.MyUserInfo = new UserInfo { UserTrophyCount = 1384, GameMoney = 12480, FreeCash = 340 };
        // Past the first steps: the guide would take every touch.
        MainManager.MyInfo.SetUserSwitchInfo([.. Enumerable.Range(1, 4).Select(id => new SwitchEntryDto { SwitchId = id })]);
        // The purse leaves this amount out of the gold it shows, so it has to be 0 before the
        // purse opens for the tests to begin at 12,480.
        GameConfig.CoinDirectionPlusValue = 0;
        purse = MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>()!;
        menu = MainManager.UI.OpenWindow<Ui_BottomMainMenu>()!;
        lobby = MainManager.UI.OpenWindow<UI_LobbyWindow>()!;
        // An empty shop would ask for its catalogue when it is entered.
        var stocking = lobby.Run(lobby.shopUI.SetShopProduct(new UpdateShopResult()));
        ScriptedServer.RunUntil(() => stocking.IsOver);
        // No packet is under way before the first one is sent either, so the wait also asks that
        // the server has been asked something.
        ScriptedServer.RunUntil(() => !server.Asked.IsEmpty && MainManager.Network.SendPacket == null);
    }

    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void A_toast_stands_on_the_screen_and_is_ticked_only_when_something_went_well()
    {
        var toast = MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()!;
        toast.Confirm("Shop.Purchased");
        Assert.Same(toast.doneIcon, toast.Icon.Sprite);
        toast.SetTextMessage("Ad.Missing");
        Assert.Same(toast.noteIcon, toast.Icon.Sprite);
        Assert.InRange(toast.MessageText.Node.Position.Y, lobby.Node.minY(), lobby.Node.maxY());
    }

    [Fact]
    public void Trophies_that_still_fly_are_missing_in_purse_and_bar_until_both_run_up()
    {
        var home = lobby.GetLobbyUI()!;
        MainManager.MyInfo.SetTrophyRoadRewardData([new() { TrophyValue = 1300, RewardType = 1 }, new() { TrophyValue = 1384, RewardType = 1 }]);
        // Of 1384 trophies 30 are still flying, so 1354 show. That reaches the reward at 1300 but
        // not the one at 1384, and the count of rewards stays at 1 until the numbers have run up.
        GameConfig.TrophyDirectionPlusValue = 30;
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.GameOptionConfigUpdate);
        // Its bar has room for them all.
        home.OnSelectionPageChagedEvent(6);
        Assert.Equal(("1,354", "1,354"), Shown());
        Assert.Equal("1", home.TrophyRoadNotiCount.Text);

        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.TopTrophyTextAnimation);
        World.Current.Run(30);
        // Halfway through, both numbers must be on their way and equal, so neither may jump to the
        // end or run ahead of the other.
        Assert.InRange(int.Parse(Shown().Purse.Replace(",", "")), 1360, 1380);
        Assert.Equal(Shown().Purse, Shown().Bar);
        World.Current.Run(60);
        Assert.Equal(("1,384", "1,384"), Shown());
        Assert.Equal("2", home.TrophyRoadNotiCount.Text);

        (string Purse, string Bar) Shown() => (purse.Trophy_Text.Text, home.TrophyRoadText.Text.Split(" / ")[0]);
    }

    [Fact]
    public void A_swipe_turns_one_page_and_a_short_one_none()
    {
        Assert.Equal((eBottomMenu.Home, 0), Present);
        // Between Play and the chests: on the stadium so short a way is a tap.
        Swipe(-60, height: 436);
        Assert.Equal((eBottomMenu.Home, 0), Present);
        TurnPage(-200);
        Assert.Equal((eBottomMenu.Shop, -750), Present);
        // Neither swipe of 600 may skip a page: the first goes from shop to clan, and the second
        // meets the end of the strip and changes nothing.
        TurnPage(-600);
        TurnPage(-600);
        Assert.Equal((eBottomMenu.Clan, -1500), Present);

        // Four swipes lead from the clan to the social page, and the fifth meets the other end.
        for (var i = 0; i < 5; i++)
            TurnPage(300);
        Assert.Equal((eBottomMenu.Social, 1500), Present);

        static void TurnPage(float way)
        {
            Swipe(way);
            LetServerAnswer();
            World.Current.Run(30);
        }
    }

    [Fact]
    public void A_swipe_that_meets_the_guide_leaves_the_player_where_it_leads_him()
    {
        // The swipe of 200 would be long enough to turn the page, but the guide opens after half
        // of its moves. The page and the mark below the tabs must both return to home.
        Swipe(-200, midway: static () =>
        {
            var guide = MainManager.UI.OpenWindow<Ui_StartGuide>()!;
            (guide.Block, guide.Enabled) = (guide.Node, false);
        });
        Assert.Equal((eBottomMenu.Home, 0), Present);
        Assert.Equal(menu.ButtonPos[2].Position.X, menu.focusedTransform.Position.X, 0.01f);
    }

    [Fact]
    public void A_celebration_waits_for_who_is_on_another_page_and_then_keeps_him_at_home()
    {
        Tap(eBottomMenu.Shop);
        var arena = lobby.lobbyUI.ArenaUnlockDirection;
        arena.Node.IsOn = true;
        // Ten seconds on the shop page must not move the celebration past its beginning.
        World.Current.Run(600);
        Assert.Equal(ArenaUnlockDirection.States.Begin, arena.GetDirectionState());

        Tap(eBottomMenu.Home);
        // The celebration has begun now that the player is home, so this tap on the deck is
        // refused.
        Tap(eBottomMenu.Deck);
        Assert.Equal((eBottomMenu.Home, 0), Present);
        World.Current.Run(600);
        Assert.Equal(ArenaUnlockDirection.States.Click, arena.GetDirectionState());
    }

    [Fact]
    public void A_tab_shows_its_page_even_while_a_swipe_is_under_way()
    {
        // Three steps after the release the strip is still sliding to the shop, and the tap must
        // win over that movement.
        Swipe(-200, stepsAfter: 3);
        Tap(eBottomMenu.Deck);
        Assert.Equal((eBottomMenu.Deck, 750), Present);
        var tabs = menu.ButtonPos.Select(static tab => tab.Box.Size);
        // The deck is the second tab, so the second entry is the large one; the highlights below
        // follow the same order.
        Assert.Equal([new(162, 116), new(200, 148), new(162, 116), new(162, 116), new(162, 116)], tabs);
        Assert.Equal(menu.ButtonPos[1].Position.X, menu.focusedTransform.Position.X, 0.01f);
        Assert.Equal([false, true, false, false, false], menu.ButtonHighlightImage.Select(static picture => picture.IsOn));
    }

    [Fact]
    public void Looking_at_the_deck_ends_the_news_of_cards()
    {
        var marks = ClientCheckValues.Instance;
        (marks.isNewCard, marks.NewCardCount) = (true, 2);
        // The menu learns of the new cards through this event; setting the values alone is not
        // taken as enough to light the alarm.
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.IsDeckNewCardAlram);
        Assert.True(menu.DeckNotiAlarm.IsOn);
        Tap(eBottomMenu.Deck);
        Assert.Equal((false, false, 0), (menu.DeckNotiAlarm.IsOn, marks.isNewCard, marks.NewCardCount));
    }

    [Fact]
    public void The_social_page_keeps_its_tab_when_a_sheet_over_it_closes_and_begins_with_the_mails_each_time()
    {
        var social = lobby.socialUI.TapToggle;
        Tap(eBottomMenu.Social);
        social.Choose(2);
        // Opening the lobby again stands for a sheet above it closing. It must not count as
        // entering the social page, which would return to the first tab.
        lobby.OpenUI();
        Assert.Equal(2, social.Current);
        Tap(eBottomMenu.Deck);
        Tap(eBottomMenu.Social);
        Assert.Equal(0, social.Current);
    }

    [Fact]
    public void Tabs_wait_while_the_bar_moves_or_something_must_be_seen_first()
    {
        ClientCheckValues.Instance.ViewForcedMission = true;
        Tap(eBottomMenu.Clan);
        Assert.Equal(eBottomMenu.Home, menu.currentActiveMenu);
        ClientCheckValues.Instance.ViewForcedMission = false;

        menu.MoveUpDownAnimation(false);
        World.Current.Run(60);
        Assert.Equal(-400, menu.RectTrs.Box.Place.Y);
        menu.MoveUpDownAnimation(true);
        // The button is called directly because Tap would step the world and let the bar travel
        // on. The bar has just begun to rise, so the clan is refused, yet the purse's plus button
        // reaches the shop at the same moment.
        menu.OnClickClanButton(menu.ButtonPos[4]);
        Assert.Equal(eBottomMenu.Home, menu.currentActiveMenu);
        purse.OnClickGoldPlusButton();
        Assert.Equal(eBottomMenu.Shop, menu.currentActiveMenu);
        World.Current.Run(60);
        Assert.Equal(0, menu.RectTrs.Box.Place.Y);
    }

    [Fact]
    public void The_purse_counts_coins_when_they_arrive()
    {
        Assert.Equal(("1,384", "12,480", "340"), (purse.Trophy_Text.Text, purse.Gold_Text.Text, purse.Diamond_Text.Text));
        MainManager.MyInfo.MyUserInfo!.GameMoney += 500;
        // The 500 coins are owned already but still flying, so the purse shows 12,980 - 500 until
        // they arrive.
        GameConfig.CoinDirectionPlusValue = 500;
        purse.UpdateWealth();
        Assert.Equal("12,480", purse.Gold_Text.Text);

        // The next ones arrive while it counts.
        for (var coin = 0; coin < 10; coin++)
        {
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.TopCoinTextAnimation);
            World.Current.Run(3);
        }

        // Ten coins, 3 steps apart, take 30 steps. The count must be well on its way by then, so
        // later coins may neither hold it back at 12,480 nor finish it early.
        Assert.InRange(int.Parse(purse.Gold_Text.Text.Replace(",", "")), 12600, 12900);
        World.Current.Run(60);
        Assert.Equal("12,980", purse.Gold_Text.Text);
    }

    [Fact]
    public void Tablets_show_the_edges_of_the_next_pages()
    {
        Phone.Set(1200, 1600);
        Resolution.CheckPad();
        // The lobby from the constructor was laid out for a phone, so it gives way to a new one
        // built for the wide screen.
        lobby.Node.Destroy();
        var wide = MainManager.UI.OpenWindow<UI_LobbyWindow>()!;
        World.Current.Run(2);
        UIWindow[] pages = [wide.socialUI, wide.deckUI, wide.lobbyUI, wide.shopUI, wide.clanUI];
        // The chosen page is 1070 wide and the others 750, so neighbouring centres lie 375 + 535 =
        // 910 apart. Home is the third page and needs the strip at -2 * 910 = -1820.
        Assert.Equal([0, 910, 1820, 2730, 3640], pages.Select(static page => page.Node.LocalPosition.X));
        Assert.Equal([750, 750, 1070, 750, 750], pages.Select(static page => page.Node.Box.Width));
        Assert.Equal(-1820, wide.WindowPageSwiper.Node.LocalPosition.X);

        wide.MoveSwiper(eBottomMenu.Home, eBottomMenu.Clan);
        World.Current.Run(40);
        // The extra width moves along with the choice: the clan page is now the wide one, at -4 *
        // 910 = -3640.
        Assert.Equal((-3640, 1070), (wide.WindowPageSwiper.Node.LocalPosition.X, wide.clanUI.Node.Box.Width));
        // The size is held by Phone and not by the lobby, so the default is put back and
        // Resolution checks it again.
        Phone.Set();
        Resolution.CheckPad();
    }

    /// <summary>The chosen tab, and how far the pages stand from where the home page shows.</summary>
    private (eBottomMenu Tab, int Strip) Present =>
        (menu.currentActiveMenu, 1500 + (int)MathF.Round(lobby.WindowPageSwiper.Node.LocalPosition.X));

    /// <summary>
    /// The way is centred on the middle of the screen: -200 runs from 475 to 275, and a negative
    /// way leads to a later page. The finger takes ten moves with a step after each, and midway
    /// runs after the fifth, while the finger is still down.
    /// </summary>
    private static void Swipe(float way, int stepsAfter = 40, float height = 900, Action? midway = null)
    {
        var start = new Vector2(375 - (way / 2), height);
        TouchInput.Current.Press(1, start);
        World.Current.Step();
        for (var i = 1; i <= 10; i++)
        {
            TouchInput.Current.Move(1, start + new Vector2(way * i / 10, 0));
            World.Current.Step();
            if (i == 5)
                midway?.Invoke();
        }
        TouchInput.Current.Release(1, start + new Vector2(way, 0));
        World.Current.Run(stepsAfter);
    }

    /// <summary>A page that is entered may ask the server, and no touch counts until it has answered.</summary>
    private static void LetServerAnswer() =>
        ScriptedServer.RunUntil(static () => MainManager.Network is { SendPacket: null, packetQueue.Count: 0 });

    /// <summary>
    /// Works out where the finger goes from the tab's offset to the middle of the screen, at height
    /// 50 inside the bar. The 40 steps after the release give the page time to arrive.
    /// </summary>
    private void Tap(eBottomMenu tab)
    {
        LetServerAnswer();
        var place = new Vector2(375 + menu.ButtonPos[(int)tab].LocalPosition.X, 50);
        TouchInput.Current.Press(1, place);
        World.Current.Step();
        TouchInput.Current.Release(1, place);
        World.Current.Run(40);
    }
}

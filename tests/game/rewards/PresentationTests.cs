/*
 * Plays the game's reward shows against a stepped world and checks what is on screen, what is
 * still counted and what remains open afterwards. Tests open a window through MainManager, let
 * time go by with Pass, press back or a button, and then look at the window and the shared
 * GameConfig and ClientCheckValues. Amounts and flags must be set before the window opens, since
 * the show is built from them. The last two tests answer requests from a scripted server, and wait
 * for a condition instead of a fixed time where a reply is involved.
 */
using static LateInnings.GameDefine;
using static LateInnings.Tests.Ui.ScreenStand;

namespace LateInnings.Tests.Rewards;

/// <summary>Every presentation shows each thing once, ends, and holds nothing back.</summary>
public sealed class PresentationTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public PresentationTests()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        // Ties the date to the game's clock, so that letting the world run also moves whatever
        // counts by the calendar.
        Clock.SetCalendar(static () => DateTime.UnixEpoch.AddSeconds(Clock.Now));
        MainManager.MyInfo.SetMyToken("t");
        MainManager.MyInfo.MyUserInfo = new UserInfo { GameMoney = 1000, UserTrophyCount = 130, Stadium = 2 };
    }

    private static Ui_BagOpenDirection Chest => MainManager.UI.GetUIWindow<Ui_BagOpenDirection>()!;

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_chest_hands_out_one_reward_a_tap_in_the_order_of_their_kinds()
    {
        // Six entries become three rewards, sorted by kind 1, 3, 5. Of the two entries of kind 1
        // the later counts, so 50 and neither 100 nor 150; the entry with amount 0 and the one of
        // kind 8 drop out.
        var closed = 0;
        Ui_BagOpenDirection.Show(
            2, [Entry(5, 1, 2), Entry(1, 0, 100), Entry(1, 0, 50), Entry(2, 0, 0), Entry(3, 1, 3), Entry(8, 1, 1)],
            () => closed++);
        Pass(1);
        // The count is what is still to come, so the first tap already leaves 2 of 3.
        foreach (var left in (int[])[2, 1, 0])
        {
            PressBack();
            Pass(2);
            Assert.Equal(left, Chest.TotalRewardCount);
            Assert.False(Chest.CardObject.CardBack.Node.IsOn);
        }

        // With nothing left, one more press brings the summary and the next closes it, which runs
        // the callback once.
        PressBack();
        Assert.Equal([50, 3, 2], Chest.ResultObject.Rows.Select(static row => row.Face.Reward.Amount));
        PressBack();
        Assert.Equal((1, null), (closed, MainManager.UI.GetCurrentActiveUI()));

        // What fades away takes the second half of a double click, which would have met the screen behind.
        Assert.Equal(nameof(ClosingPicture), Pointers.Current.ElementAt(new(375, 800))?.Name);
        // The fading picture must be gone after 0.2 seconds, or it would go on taking taps meant
        // for the screen below.
        Pass(0.2f);
        Assert.NotEqual(nameof(ClosingPicture), Pointers.Current.ElementAt(new(375, 800))?.Name);
    }

    [Fact]
    public void Every_chest_opens_in_the_look_of_its_picture()
    {
        // Tries the ids one after another; OfType drops the null that an id without a row gives.
        var kinds = Enumerable.Range(1, 9999).Select(MainManager.Database.LoadGachaBagBaseData).OfType<GachaBagBaseData>();

        // Assert.All passes on an empty list, so without this line a missing table would look like
        // success.
        Assert.NotEmpty(kinds);
        Assert.All(kinds, static kind =>
            Assert.Contains(kind.PortraitTag, ChestSkins.Of(kind)!.Skins["default"].Pieces.Select(static piece => piece.Name)));
    }

    [Theory]
    [InlineData(90001, "1d 1h", "1d")]
    [InlineData(3661, "1h 1m", "1h")]
    [InlineData(7201, "2h", "1h 59m")]
    public void A_countdown_misses_no_change_of_its_text(long seconds, string first, string twoLater)
    {
        // The samples sit one second above a change of text. 3661 is 1h 1m 1s, and two seconds
        // later 3659 is 1h 0m 59s, which drops the zero minutes and reads 1h.
        var countdown = new Node("time").Add<Countdown>();
        var label = countdown.Node.Add<Label>();
        countdown.Follow(() => seconds);
        Assert.Equal(first, label.Text);

        // The two world steps run after each decrement, so the label has to follow within two
        // steps of the value's change.
        for (var i = 0; i < 2; i++, World.Current.Run(2))
            seconds--;
        Assert.Equal(twoLater, label.Text);
    }

    [Fact]
    public void A_package_shows_its_things_then_its_chests_in_turn_and_tells_its_end_once()
    {
        // The tuple starts the count of closings at zero and opens the window in one go.
        var (closed, window) = (0, MainManager.UI.OpenWindow<Ui_PackageOpenDirection>()!);
        GachaRewardResult[] chests = [new() { BaseDataId = 2, GachaRewardEntries = [Entry(1, 0, 10), Entry(2, 0, 1)] },
            new() { BaseDataId = 3, GachaRewardEntries = [Entry(1, 0, 20)] }];
        // The chests come first in the list, yet the gem is shown first; the chests wait until the
        // other things have been seen.
        window.SetPackageContents(
            [new() { ItemType = PurchasedItemType.GachaBagByBase, BagRewardData = chests },
                new() { ItemType = PurchasedItemType.Gem }],
            shopUpdate: false);
        window.SetCloseCallBackFunc(() => closed++);
        Assert.Equal(PurchasedItemType.Gem, window.ProductContentImage.Reward.Kind);
        Pass(1.2f);
        // Closing one chest opens the next without any time passing, hence no Pass in the loop.
        // The callback must stay silent until the last chest is closed.
        foreach (var count in (int[])[2, 1])
        {
            Assert.Equal((count, 0), (Chest.TotalRewardCount, closed));
            Chest.OnClickSkipButton();
            Assert.Equal(count, Chest.ResultObject.Rows.Count);
            Chest.OnClickCloseButton();
        }

        // An empty package has to close by itself. The count staying at 1 also shows that the
        // callback of the first package is not run a second time.
        MainManager.UI.OpenWindow<Ui_PackageOpenDirection>()!.SetPackageContents([], shopUpdate: false);
        Pass(0.1f);
        Assert.Equal((1, null), (closed, MainManager.UI.GetCurrentActiveUI()));
    }

    [Theory]
    [InlineData(eRewardDirection.LeftAdsCoin, true, 0)]
    [InlineData(eRewardDirection.Fieldbonus, true, 13)]
    [InlineData(eRewardDirection.Coin, false, 0)]
    [InlineData(eRewardDirection.SeasonPassFieldBonus, false, 0)]
    public void A_flight_ends_and_releases_everything_whether_it_has_a_target_or_not(
        eRewardDirection kind, bool hasLobby, int points)
    {
        // Without the lobby there is nothing to fly to, and the show must still end and clear its
        // amounts.
        if (hasLobby)
            MainManager.UI.CreateUI<UI_LobbyWindow>();
        // Sits on the window stack to hear the events sent during the flight. The field bonus
        // flashes once for each of its 13 points; the other kinds cause none.
        var listener = new Node("listener").Add<Ui.FirstWindow>();
        MainManager.UI.PushStackUI(listener);
        (GameConfig.CoinDirectionPlusValue, GameConfig.GemDirectionPlusValue, GameConfig.FieldBonusPlusValue) = (300, 5, 13);
        // The order has to be queued before the window opens, because the window takes its work
        // from that queue.
        GameConfig.AddRewardDirectionOrder(kind);
        var window = MainManager.UI.OpenWIndowNotLastClose<Ui_RewardAcquisitionDirection>()!;
        Pass(5);

        Assert.False(window.Node.IsOn || MainManager.UI.CheckContainStack(window));
        // One sum checks three amounts: whichever kind flies, the leftovers of the other two are
        // cleared as well.
        Assert.Equal(0, GameConfig.CoinDirectionPlusValue + GameConfig.GemDirectionPlusValue + GameConfig.FieldBonusPlusValue);
        Assert.Equal(points, listener.Heard.Count(static heard => heard == eUIEvnet.LobobyFieldBonusFlash));
    }

    [Fact]
    public void Winnings_fly_in_over_any_window_and_have_arrived_when_the_counters_leave()
    {
        MainManager.UI.CreateUI<UI_LobbyWindow>();
        MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
        var window = new Node("window").Add<Ui.FirstWindow>();
        MainManager.UI.PushStackUI(window);
        // The first round ends by hiding the bars, so the second starts without counters. No
        // flight window opens then, but the amount and the order still have to be used up.
        foreach (var hasCounters in (bool[])[true, false])
        {
            GameConfig.CoinDirectionPlusValue = 300;
            GameConfig.AddRewardDirectionOrder(eRewardDirection.Coin);
            MatchWinnings.FlyIn();
            Assert.Equal(hasCounters, MainManager.UI.GetOpenWindow<Ui_RewardAcquisitionDirection>() != null);
            Pass(2);
            // Hiding the counters has to finish off the flight, since its target is gone; the
            // window beneath must stay on.
            MainManager.UI.ShowLobbyBars(false);

            Assert.Null(MainManager.UI.GetOpenWindow<Ui_RewardAcquisitionDirection>());
            Assert.Equal((true, 0, 0), (window.Node.IsOn, GameConfig.CoinDirectionPlusValue, GameConfig.RewardDirectionCount()));
        }

        // Those that have yet to begin would fly over the next screen, before what it lets fly itself.
        MainManager.UI.ShowLobbyBars(true);
        // This order is queued without opening a flight, so hiding the bars is what has to drop
        // it.
        GameConfig.AddRewardDirectionOrder(eRewardDirection.Coin);
        MainManager.UI.ShowLobbyBars(false);
        Assert.Equal(0, GameConfig.RewardDirectionCount());
    }

    [Fact]
    public void Coins_fly_out_of_their_source_and_the_next_ones_out_of_the_middle()
    {
        MainManager.UI.CreateUI<UI_LobbyWindow>();
        var tile = new Node("tile") { Position = new(1, 2, 0) };
        Ui_RewardAcquisitionDirection.FlyCoins(300, source: tile);
        var window = MainManager.UI.GetUIWindow<Ui_RewardAcquisitionDirection>()!;
        // Holds the curve object itself, not its values, so the same reference shows the new start
        // point after the second flight.
        var start = window.directionItems[0].BezierCurve;
        Pass(5);
        Assert.Equal(tile.Position, start.BezierPosition_0);

        // This flight names no source. The reused item must start from the window's own position
        // and not from the tile of the flight before.
        GameConfig.AddRewardDirectionOrder(eRewardDirection.ShopCoin);
        MainManager.UI.OpenWIndowNotLastClose<Ui_RewardAcquisitionDirection>();
        Pass(5);
        Assert.Equal(window.Node.Position, start.BezierPosition_0);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(99)]
    public void The_road_refuses_to_close_until_its_show_is_over_also_without_a_stadium_to_unlock(int stadium)
    {
        MainManager.MyInfo.MyUserInfo!.Stadium = stadium;
        ClientCheckValues.Instance.ViewForcedTrophyRoad = ClientCheckValues.Instance.isStadiumOpen = true;
        // 30 of the 130 trophies count as new, so the road opens at 130 - 30 = 100 and climbs to
        // 130 during the show.
        GameConfig.TrophyDirectionPlusValue = 30;
        var road = MainManager.UI.OpenWindow<Ui_TrophyRoad>()!;
        // This press comes during the show and must have no effect; the same press after seven
        // seconds closes the road.
        PressBack();
        Assert.Equal((true, "100"), (road.Node.IsOn, road.rewardScroll.MyTrophyValue.Text));
        Pass(7);
        Assert.Equal((false, "130"), (road.Block.IsOn, road.rewardScroll.MyTrophyValue.Text));
        PressBack();
        // Closing also takes back the stadium flag, including for stadium 99, so the unlocking is
        // not left pending.
        Assert.False(road.Node.IsOn || ClientCheckValues.Instance.isStadiumOpen);
    }

    [Fact]
    public void The_chest_popup_has_its_buttons_again_after_a_look_into_a_chest_and_leaves_when_the_time_is_over()
    {
        var popup = MainManager.Popup.OpenPopup<Ui_PvpRewardChestPopup>()!;
        // The plain look hides the buttons. The popup is used again below, so the next call has to
        // switch them back on.
        popup.SetOnlyBagInfo(2, 1);
        Assert.False(popup.ButtonsObject.IsOn);
        // The price follows the time left: 9 gems * 2 of 4 seconds = 4.5, shown as 5.
        var chest = new ChestItemDto { chestDataIndex = 2, Stadium = 1, rewardTtlSecs = 4, rewardableTimeLeftSeconds = 2,
            SkipCostGem = 9 };
        popup.SetRewardChestPopup(new BagInfo(chest), Ui_RewardSlot.RewardBoxState.Opening);
        Assert.Equal((true, false, "5"),
            (popup.OpenNowButton.Node.IsActive, popup.StartUnLockAdButton.Node.IsOn, popup.NowOpenCostText[0].Text));
        // Three seconds outlast the two that were left, so the popup must leave the screen and the
        // stack without a tap.
        Pass(3);
        Assert.False(popup.Node.IsOn || MainManager.UI.CheckContainStack(popup));
    }

    [Fact]
    public void Thirty_won_rounds_are_collected_without_asking_and_a_refused_end_can_be_asked_again()
    {
        using var server = new ScriptedServer();
        // The end of the game is refused with a server error, which must give the player the
        // button back instead of blocking the screen.
        server.Answers["/strikeout/end"] = (500, "");
        var game = MainManager.Popup.OpenPopup<Ui_AdStrikeOutPopup>()!;
        game.PlayByGem();
        for (var round = 0; round < 30; round++)
        {
            Pass(5);
            // The first argument picks which of the two entries is won. Even rounds win 10 and odd
            // rounds win 1, so thirty rounds add up to 15 * 10 = 150 and 15 * 1 = 15.
            game.RES_StrikeOutPlayPick(round % 2, false, [Entry(1, 0, 10), Entry(5, 1, 1)]);
        }

        Pass(6);
        // Nothing was tapped after the last round: the end is requested by the game itself, and
        // the button becomes usable once the refusal has arrived.
        ScriptedServer.RunUntil(() => game.collectButton.Interactable && !game.blockingObject.IsOn);
        Assert.Equal([150, 15], game.prizes.Entries.Select(static prize => prize.QuantityOrAmount));
    }

    [Fact]
    public void An_ad_that_is_never_confirmed_stops_holding_up_the_requests()
    {
        using var server = new ScriptedServer();
        // The 307 makes the client ask again quietly, so a second request is seen before any
        // message.
        server.Answers["/ads/finishWatch"] = (307, "");
        MainManager.Network.REQ_FinishWatchADS(1);
        ScriptedServer.RunUntil(() => server.Asked.Count == 2);
        Assert.Null(MainManager.Popup.GetPopup<Ui_MessagePopup>());
        // Skips the waiting time. After it the client gives up with a message and clears
        // SendPacket, so that later requests are no longer held up.
        Clock.Sleep(60);
        ScriptedServer.RunUntil(static () => MainManager.Popup.GetPopup<Ui_MessagePopup>() != null);
        Assert.Null(MainManager.Network.SendPacket);
    }

    private static GachaRewardEntry Entry(int type, int row, int amount) =>
        new() { ItemType = type, BaseDataId = row, QuantityOrAmount = amount };

    /// <summary>
    /// Turns seconds into whole steps of the world; the cast drops any fraction of a step.
    /// </summary>
    private static void Pass(float seconds) => World.Current.Run((int)(seconds / Clock.StepLength));
}

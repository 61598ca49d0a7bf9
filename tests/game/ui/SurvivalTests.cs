/*
 * Plays the arena's screens through changes of tier and rank, failed answers and the end of a
 * season. The constructor stores an arena with a running season in MainManager.MyInfo; tests
 * change that object through Arena, mostly before they open a screen. The network is off, so
 * answers are handed in by calling its RES_ methods or the popups' own update methods. Open and
 * Page build the usual window and list, World.Current.Run lets animations and time limits pass,
 * and followUps counts the callbacks of closed popups.
 */
using System.Net;
using System.Net.Sockets;

namespace LateInnings.Tests.Ui;

/// <summary>The arena's screens when ranks drift, answers fail and seasons end.</summary>
public sealed class SurvivalTests : IDisposable
{
    private const int Me = 7;

    private readonly ScreenStand stand = new();
    private int followUps;

    /// <summary>
    /// Ten battles with the reward for five already taken leave one chest to claim. The season ends
    /// tomorrow, so windows stay open unless a test moves that time. The value -1 for rank and tier
    /// means that none has been seen, which keeps animations from starting by themselves.
    /// </summary>
    public SurvivalTests()
    {
        GameContent.OpenAll();
        MainManager.Network.Enabled = false;
        MainManager.MyInfo.MyUserInfo = new UserInfo { UserID = Me };
        MainManager.MyInfo.SetArenaInfo(new UltimateArenaInformationResult
        {
            userUltimateArenaDto = new() { battleCount = 10, playRewardList = [5] },
            ultimateArenaRankInfo = new() { userCount = 2000 },
            currentUltimateArenaSeason = new() { calculateTime = Clock.Utc.AddDays(1) },
        });
        GameConfig.SetLatestRanking(-1);
        GameConfig.SetLatestTier(-1);
    }

    /// <summary>
    /// Returns the live object and no copy, so a change made here is what the screens read next.
    /// </summary>
    private static UltimateArenaInformationResult Arena => MainManager.MyInfo.Arena!;

    public void Dispose() => stand.Dispose();

    [Theory]
    [InlineData(-1, 17, 5, "")]
    [InlineData(0, 17, 5, "up")]
    [InlineData(7, 17, 5, "up")]
    [InlineData(5, 300, 7, "down")]
    [InlineData(5, 0, 0, "down")]
    public void A_new_tier_is_shown_once_and_hiding_the_window_finishes_it(int seen, int rank, int tier, string way)
    {
        Arena.ultimateArenaRankInfo!.rank = rank;
        GameConfig.SetLatestTier(seen);
        var window = Open();
        Assert.Equal((way == "up", way == "down"), (window.focusFx.IsOn, window.tierAshFx.IsOn));
        Assert.Equal(way == "", Ui_SurvivalWindow.IsEscapable());

        // Hiding the window cuts the animation short. What it would have done at its end must
        // still happen: the new tier is shown and remembered, the player can leave again, and no
        // material of the effect stays on the mark.
        window.Node.IsOn = false;
        window.MatchingCancel();
        Assert.Equal(
            (true, tier, false), (Ui_SurvivalWindow.IsEscapable(), (int)window.tierMark.Tier, window.IsUpdateTierOrRanking()));
        Assert.Null(window.tierMark.unit.mark.Material);
    }

    [Fact]
    public void The_window_closes_with_its_season_but_not_in_the_middle_of_a_promotion()
    {
        Arena.ultimateArenaRankInfo!.rank = 17;
        GameConfig.SetLatestTier(0);
        var window = Open();
        // The season ends while the rise from tier 0 still plays. After 60 steps the window must
        // still be there, or the player would miss the promotion.
        Arena.currentUltimateArenaSeason!.calculateTime = Clock.Utc.AddSeconds(-1);
        World.Current.Run(60);
        Assert.True(window.Node.IsOn);

        // The next season may have begun by then.
        Arena.currentUltimateArenaSeason.calculateTime = Clock.Utc.AddDays(1);
        // The end time lies in the future again, so looking at it alone would keep the window
        // open. It has to close all the same once the promotion is over.
        Arena.userUltimateArenaDto!.seasonId++;
        World.Current.Run(130);
        Assert.False(window.Node.IsOn);

        // Without arena data there is nothing to show, and the window closes by itself within the
        // few steps that Open runs.
        MainManager.MyInfo.Arena = null;
        Assert.False(Open().Node.IsOn);
    }

    [Fact]
    public void Only_a_claim_that_succeeds_stays_taken_and_the_arrows_wrap_one_way()
    {
        var window = Open();
        var chest = window.road.Cells[2];
        Assert.Equal([chest], window.road.Cells.Where(static cell => cell.IsClaimable));
        // The chest counts as taken from the click on, before any answer, which keeps a second
        // click from claiming it again.
        chest.OnClickButton();
        Assert.False(chest.IsClaimable);
        // An answer without a result is a failure, so the chest can be claimed again. The 10 tells
        // which reward is meant.
        MainManager.Network.RES_GetUltimateArenaPlayReward(["{}", 10]);
        Assert.True(chest.IsClaimable);
        MainManager.Network.RES_GetUltimateArenaPlayReward(["""{"result":{"claimRewardDto":{}}}""", 10]);
        Assert.Equal((false, true), (chest.IsClaimable, chest.check!.IsOn));

        window.situation.Choose(GameConfig.SurvivalStadiumIndex, 7);
        // Left and then right doesn't lead back to 7 but to 9, so the arrows are not each other's
        // reverse.
        window.OnClickInningLeft();
        window.OnClickInningRight();
        Assert.Equal(9, window.situation.SelectedInning);
    }

    [Fact]
    public void The_change_of_rank_finds_the_player_wherever_he_drifted_and_always_follows_up()
    {
        int[] ranks = [3, 7, 10, 32, 37];
        // The rank's own page comes with its nearest neighbour: 32 is in the upper half of page 4
        // and adds page 3, 37 is in the lower half and adds page 5. Rank 3 has no page before it,
        // so page 1 is enough.
        Assert.Equal([[1], [1, 2], [1, 2], [3, 4], [4, 5]], ranks.Select(Ui_SurvivalRankingPopup.PagesAround));

        // Show is told rank 3, but the list has the player at 9 by now. The row that moves must go
        // by the list.
        var popup = Show(Page(1, own: 9));
        World.Current.Run(100);
        Assert.Equal((true, 9), (popup.mover.Node.IsOn, popup.mover.Data!.rank));
        // Back is ignored while the row moves, so the callback waits for the end and runs once.
        ScreenStand.PressBack();
        Assert.Equal(0, followUps);
        World.Current.Run(160);
        Assert.Equal((false, 1), (popup.Node.IsOn, followUps));
        // If the player isn't in the list, or there is no list, the popup closes at once. It must
        // still follow up, or the game would stop there.
        Assert.Equal((false, 2), (Show(Page(1, own: 0)).Node.IsOn, followUps));
        Assert.Equal((false, 3), (Show(null).Node.IsOn, followUps));

        Ui_SurvivalRankingPopup Show(UltimateArenaRankingEntry[]? page)
        {
            var shown = MainManager.Popup.OpenPopup<Ui_SurvivalRankingPopup>()!;
            shown.Show(20, 3, () => followUps++);
            shown.NextPage(page);
            return shown;
        }
    }

    [Fact]
    public void The_list_shows_nobody_twice_and_a_rank_that_it_corrects_is_played_on_closing()
    {
        Arena.ultimateArenaRankInfo!.rank = 15;
        Open().OnClickInfoButton();
        var popup = MainManager.Popup.GetOpenPopup<Ui_SurvivalInfoPopup>()!;
        popup.UpdateRanking(new() { ultimateArenaRankInfo = new() { rank = 15 }, rankingEntryList = Page(1, own: 0) });
        Assert.Equal((true, "15"), (popup.rankingTab.bottomItem.Node.IsOn, popup.rankingTab.bottomItem.rank.Text));

        var second = Page(2, own: 12);
        // The player above slipped from rank 10 to 11 between the two answers and is now in both
        // pages. He is shown once, so 10 + 10 entries make 19 rows.
        second[0].userId = popup.rankingTab.Rows[^1].Data!.userId;
        // This answer carries no rank info, so the new rank of 12 comes from the player's own
        // entry in the list.
        popup.UpdateRanking(new() { rankingEntryList = second });
        Assert.Equal((19, 12), (popup.rankingTab.Rows.Count, Arena.ultimateArenaRankInfo.rank));
        // The list corrected 15 to 12, so closing leads to the popup that plays the change.
        popup.CloseUI();
        Assert.NotNull(MainManager.Popup.GetOpenPopup<Ui_SurvivalRankingPopup>());
    }

    [Fact]
    public void My_rank_begins_the_list_at_the_player_s_page_and_a_new_season_at_the_first()
    {
        Open().OnClickInfoButton();
        var tab = MainManager.Popup.GetOpenPopup<Ui_SurvivalInfoPopup>()!.rankingTab;
        var asked = new List<int>();
        // Added after the popup opened, so its first request for page 1 isn't in the list.
        tab.list.PageWanted.Add(asked.Add);
        Answer(1, rank: 1037);
        // Rank 1037 is on page 104, ranks 1031 to 1040. The answer says 1042 by now, which isn't
        // on that page, so the tab asks for page 105 and begins at 1041.
        tab.OnClickMoveToMyRank();
        Answer(104, rank: 1042);
        Answer(105, rank: 1042);
        Assert.Equal((1041, false, false), (tab.Rows[0].Data!.rank, tab.topItem.Node.IsOn, tab.bottomItem.Node.IsOn));

        tab.list.AskForPreviousPage();
        // Null stands for a failed answer. It must free the list to ask for the same page again,
        // which is why 104 appears twice in a row below.
        tab.UpdateRanking(null);
        tab.list.AskForPreviousPage();
        Answer(104, rank: 1042);
        // Rows are sorted by their node's index because a page added in front needn't come first
        // in Rows.
        Assert.Equal(
            Enumerable.Range(1031, 20), tab.Rows.OrderBy(static row => row.Node.Index).Select(static row => row.Data!.rank));
        // The request for page 106 is still open when the tab goes to the top. It must not keep
        // page 1 from being asked for and shown alone.
        tab.list.AskForPage();
        tab.OnClickMoveToTop();
        Answer(1, rank: 1042);
        Assert.Equal([104, 105, 104, 104, 106, 1], asked);
        Assert.Equal((10, false, true), (tab.Rows.Count, tab.list.previousPage!.Node.IsOn, tab.bottomItem.Node.IsOn));

        // Showing the tab in another season drops the old rows and starts at page 1.
        Arena.currentUltimateArenaSeason!.seasonId++;
        tab.Show(true);
        Assert.Equal((0, 1), (tab.Rows.Count, asked[^1]));

        void Answer(int page, int rank)
        {
            tab.UpdateRanking(new() { ultimateArenaRankInfo = new() { rank = rank }, rankingEntryList = Page(page, own: rank) });
            World.Current.Run(2);
        }
    }

    [Fact]
    public void Places_end_as_they_are_spoken_and_ranges_as_their_last_place_is()
    {
        // 11, 12, 13 and 111 take TH in spite of their last digit, while 1041 goes by it and takes
        // ST.
        int[] places = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 111, 1041];
        Assert.Equal(
            "1ST 2ND 3RD 4TH 11TH 12TH 13TH 21ST 22ND 23RD 111TH 1041ST",
            string.Join(' ', places.Select(static place => place + Ui_SurvivalObject.WriteRankUnit(place, type: 1))));
        // Only the last place gets an ending, here the TH of 100.
        Assert.Equal("31 - 100TH", Ui_SurvivalObject.DescribeRanks(MainManager.Database.LoadUltimateArenaRankingData(6)!));
    }

    [Fact]
    public void Every_season_can_be_closed_and_a_tier_without_a_row_shows_only_the_place()
    {
        // Tier 99 has no row in the table, so its place is written without an ending and the
        // bracket stays off.
        foreach (var (tier, rank, place) in ((int, int, string)[])[(2, 2, "2ND"), (99, 1234, "1234")])
        {
            GameConfig.SetLatestTier(4);
            var popup = MainManager.Popup.OpenPopup<Ui_SurvivalSeasonPopup>()!;
            popup.Show(new() { lastUltimateArenaRankInfo = new() { rewardIdx = tier, rank = rank } }, () => followUps++);
            Assert.Equal((place, tier == 2), (popup.information.finalRank.Text, popup.information.bracket.IsOn));
            ScreenStand.PressBack();
            // The seen tier goes back to -1, so the new season doesn't begin with a fall from the
            // old tier.
            Assert.Equal((false, -1), (popup.Node.IsOn, GameConfig.GetLatestTier()));
        }
        Assert.Equal(2, followUps);
    }

    [Theory]
    [InlineData(2, 1, 1, "+30", "-20")]
    [InlineData(1, 2, null, "-20", "+30")]
    [InlineData(2, 2, 1, "+5", "+5")]
    [InlineData(2, 1, -1, "-", "-")]
    [InlineData(2, 2, -1, "-", "-")]
    public void A_result_shows_only_points_that_count(int mine, int theirs, int? hoursLeft, string myPoints, string theirPoints)
    {
        Arena.currentUltimateArenaSeason = hoursLeft is { } hours ? new() { calculateTime = Clock.Utc.AddHours(hours) } : null;
        var window = MainManager.UI.OpenWindow<Ui_SurvivalResult>()!;
        window.ShowOutcome(
            new() { UltimateArenaBaseData = new() { WinPoints = 30, LosePoints = 20, DrawPoints = 5 } },
            new() { myScore = mine, oppScore = theirs, bWin = mine > theirs });
        Assert.Equal((myPoints, theirPoints), (window.MyTrophyCount.Text, window.OpponentTrophyCount.Text));
        Assert.Equal(hoursLeft < 0, window.ignoredNotice.IsOn);
    }

    [Fact]
    public void A_relay_that_never_answers_fails_the_search_after_ten_seconds_although_a_bot_is_allowed()
    {
        // Port 0 lets the system pick a free one. The listener takes connections but nothing ever
        // answers on them, so the search can only end by its own time limit.
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        GameConfig.GameServerURL = $"http://{silent.LocalEndpoint}";
        var window = Open();
        Assert.True(window.MatchingStart(botPlayer: true));
        // Sixty steps make a second. After nine seconds the search still covers the window; after
        // eleven it has failed, the window is back in front and offers to try again, and no bot
        // has stepped in.
        World.Current.Run(9 * 60);
        Assert.False(window.Node.IsOn);
        World.Current.Run(2 * 60);
        Assert.True(window.retryPopup.IsActive);
        Assert.Same(window, MainManager.UI.GetCurrentActiveUI());
    }

    private static Ui_SurvivalWindow Open()
    {
        // The window does part of its work in its first steps. It may have closed itself by the
        // time it is returned, so callers check IsOn.
        var window = MainManager.UI.OpenWindow<Ui_SurvivalWindow>()!;
        World.Current.Run(3);
        return window;
    }

    /// <summary>
    /// Page 104 holds ranks 1031 to 1040. The other ids start above 100 and can't equal Me; an own
    /// rank outside the page, such as 0, gives a list without the player.
    /// </summary>
    private static UltimateArenaRankingEntry[] Page(int page, int own) =>
    [
        .. Enumerable.Range((page * 10) - 9, 10).Select(rank =>
            new UltimateArenaRankingEntry { rank = rank, userId = rank == own ? Me : 100 + rank }),
    ];
}

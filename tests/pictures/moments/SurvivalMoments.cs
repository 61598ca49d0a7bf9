/*
 * Stages the survival arena: its window, search, ranking lists, season end and match results.
 * Enter puts a made-up arena record into the shared MyInfo, and Window and Information call it
 * before they open their screens. Window also stores the tier last seen, which, set against the
 * present rank, makes the difference between a plain view, a promotion and a demotion. Result goes
 * another way: it takes the lobby's player and hands the score to its window directly.
 */
using baseballplay;

namespace LateInnings.Pictures;

/// <summary>The survival arena, from its window to the end of a season.</summary>
internal sealed class SurvivalMoments : IMoments
{
    /// <summary>
    /// Rank 17 goes with seen tier 5 and rank 300 with 7. Swapping the tiers gives the other two
    /// cases: rank 17 with 7 is the promotion, rank 300 with 5 the demotion.
    /// </summary>
    public Dictionary<string, Action> Moments => new()
    {
        ["survival_window"] = static () => Window(rank: 17, seenTier: 5),
        ["survival_new"] = static () => Window(rank: 0, seenTier: -1, played: 0),
        ["survival_buy"] = static () => Window(rank: 1, seenTier: 1, played: 52, plays: 0),
        ["survival_rules"] = static () => Window(rank: 1500, seenTier: 12).OnClickRuleButton(),
        ["survival_retry"] = static () => Window(rank: 300, seenTier: 7).MatchingFail(),
        ["survival_promotion"] = static () => Window(rank: 17, seenTier: 7),
        ["survival_demotion"] = static () => Window(rank: 300, seenTier: 5),
        ["survival_chest"] = static () =>
        {
            var window = Window(rank: 17, seenTier: 5, played: 3);
            // The click on the third cell, to match the three matches played, is delayed so that
            // the window has started up first.
            window.After(0.5f, () => window.road.Cells[2].OnClickButton());
        },
        ["survival_search"] = static () => PeopleMoments.Open<Ui_SurvivalMatching>(),
        ["survival_ranking"] = static () => Information().UpdateRanking(
            new() { ultimateArenaRankInfo = new() { rank = 1037, score = 195 }, rankingEntryList = Page(1, own: 0) }),
        ["survival_tiers"] = static () => Information().tabs.Choose(1),
        ["survival_rank_change"] = static () =>
        {
            Enter(rank: 103);
            var popup = PeopleMoments.Open<Ui_SurvivalRankingPopup>();
            popup.Show(140, 103, null);
            // Page 10 holds ranks 91 to 100 and so has no row for the player; page 11 holds 101 to
            // 110, with him in third place.
            popup.NextPage(Page(10, own: 103));
            popup.NextPage(Page(11, own: 103));
        },
        ["survival_season"] = static () => PeopleMoments.Open<Ui_SurvivalSeasonPopup>().Show(
            new()
            {
                lastUltimateArenaRankInfo = new() { rank = 312, rewardIdx = 7 },
                ultimateArenaRankingData = MainManager.Database.LoadUltimateArenaRankingData(7),
            },
            null),
        ["survival_win"] = static () =>
            Result(5, 3).SetMatchingResultWinner(MainManager.Database.LoadUltimateArenaBaseData()!, true, false),
        ["survival_too_late"] = static () => Result(2, 4).SetMatchingResultIgnore(),
    };

    /// <summary>
    /// Points and score both follow from the matches played, 15 for each: 13 give 195. From five
    /// matches on, the reward at 5 counts as already taken; with three, the list is empty.
    /// </summary>
    private static void Enter(int rank, int played = 13, int plays = 3)
    {
        PeopleMoments.Enter();
        MainManager.MyInfo.SetArenaInfo(new UltimateArenaInformationResult
        {
            userUltimateArenaDto = new()
            {
                point = played * 15, battleCount = played, freePlayCount = plays, playRewardList = played < 5 ? [] : [5],
            },
            ultimateArenaRankInfo = new() { rank = rank, score = played * 15, userCount = 2209 },
            currentUltimateArenaSeason = new() { calculateTime = Clock.Utc.AddDays(3.3) },
        });
    }

    private static Ui_SurvivalWindow Window(int rank, int seenTier, int played = 13, int plays = 3)
    {
        Enter(rank, played, plays);
        // The rank and tier last seen are stored before the window opens, so that it can compare
        // them from the start.
        GameConfig.SetLatestRanking(rank);
        GameConfig.SetLatestTier(seenTier);
        var window = MainManager.UI.OpenWindow<Ui_SurvivalWindow>()!;
        window.MoveToLatestPoint();
        return window;
    }

    private static Ui_SurvivalInfoPopup Information()
    {
        Enter(rank: 1037);
        var popup = PeopleMoments.Open<Ui_SurvivalInfoPopup>();
        popup.Show();
        return popup;
    }

    /// <summary>
    /// Makes ten entries: page 1 starts at rank 1, page 10 at 91. The score falls by 5 a rank, from
    /// 745 at rank 1. The rank equal to own gets the player's id, and own 0 matches nobody. Ranks
    /// divisible by three have no clan, to show that case too.
    /// </summary>
    private static UltimateArenaRankingEntry[] Page(int page, int own) =>
    [
        .. Enumerable.Range((page * 10) - 9, 10).Select(rank => new UltimateArenaRankingEntry
        {
            userId = rank == own ? PeopleMoments.Me : 100 + rank,
            rank = rank,
            score = 750 - (rank * 5),
            userProfileBaseDto = PeopleMoments.Person(rank),
            ClanBadge = rank % 3 == 0 ? null : new() { clanName = "HarborOwls", emblemIconType = 3, emblemColorType = 2 },
        }),
    ];

    /// <summary>
    /// Stops short of the outcome: the caller then declares a winner or has the result ignored.
    /// </summary>
    private static Ui_SurvivalResult Result(int mine, int opponents)
    {
        LobbyMoments.BePlayer();
        var window = MainManager.UI.OpenWindow<Ui_SurvivalResult>()!;
        window.SetScore(Mode.MatchResultTypes.Normal, mine, opponents);
        window.SetMatchingResult(3, new BattleUserDto { nickname = "Dex Ortega", PortraitType = 9, tier = 7 });
        return window;
    }
}

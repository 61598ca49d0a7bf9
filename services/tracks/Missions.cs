/*
 * Answers the requests about a player's missions and gifts: it shows the board, pays for finished
 * missions, sells the end of a wait or another mission, and opens chests. The handlers for
 * missions, gifts and tokens reach the board through Board, which first brings it up to the time
 * of the visit, so their checks run on current state. Complete and Replace exchange one mission
 * through PutInPlaceOf and Draw, while OpenChest and Advance go through Begin, which empties the
 * tokens and sets the level. Progress is counted in MissionReports, which takes its limit from
 * GoalOf. Rewards of the season's pass are handed on to SeasonPasses.
 */
using baseballplay;

namespace LateInnings.Services;

/// <summary>Small goals for coins and tokens, and the chests that tokens buy.</summary>
internal static class Missions
{
    /// <summary>
    /// GiftChest is both the chest that a gift opens and the number sent back with it. From
    /// LastLevel on, Advance is refused.
    /// </summary>
    private const int GiftChest = 1, LastLevel = 3;
    /// <summary>
    /// Runs from the claim, but not into the next day: after a claim at 22:00 the next gift is due
    /// at 02:00, yet BeginDay makes the new day's first gift ready at the first call after
    /// midnight.
    /// </summary>
    private static readonly TimeSpan s_giftPause = TimeSpan.FromHours(4);

    public static void Map(Routes routes)
    {
        routes.Get("/user/mission", GetBoard);
        routes.Post("/mission/claimDailyFreeGiftChest", ClaimGift);
        routes.Post<MissionCompleteRequeset>("/mission/complete", Complete);
        routes.Post<MissionUnlockNowRequest>("/mission/unlockNow", UnlockNow);
        routes.Post<MissionRefreshRequset>("/mission/refresh", Replace);
        routes.Post("/mission/claimRewardChest", static visit =>
            OpenChest(visit, static board => board.IsFull, static row => row.ChestDataIdx));
        // The counterpart of the claim above. With 4 tokens at level 3 the claim is refused, and
        // this opens the lesser-gauge chest named by AbandonChestDataIdx in the row of level 3. At
        // level 1 there is nothing to abandon.
        routes.Post("/mission/abandon", static visit =>
            OpenChest(visit, static board => !board.IsFull && board.Level > 1, static row => row.AbandonChestDataIdx));
        routes.Post("/mission/advance", Advance);
        routes.Post<FieldBonusClaimRewardRequest>("/mission/claimFieldBonusReward", ClaimFieldBonus);
    }

    /// <summary>The board as it is now: a new player finds it filled, a new day its gifts.</summary>
    public static MissionBoard Board(Visit visit)
    {
        var board = visit.Account.Missions;
        board.BeginDay(visit.Now);
        board.LimitWaits(visit.Rows, visit.Now);
        // One is drawn at a time because Draw looks at the missions already on the board, so those
        // added here differ in kind.
        while (board.Missions.Count < MissionBoard.Places)
        {
            board.Missions.Add(Draw(visit, visit.Account.NextNumber(), visit.Now));
        }

        return board;
    }

    /// <summary>
    /// The level is the mission's own, not the board's, so a finished mission that outlives a
    /// change of level keeps its goal. A kind without a row has the goal 0, which a count of 0
    /// already meets.
    /// </summary>
    public static int GoalOf(DatabaseManager rows, Mission mission) =>
        rows.LoadMissionBaseDataByMissionIndex(mission.Kind) is not { } row
            ? 0
            : mission.Level switch { 1 => row.GoalLv1, 2 => row.GoalLv2, _ => row.GoalLv3 };

    /// <summary>For who tries things out: nothing is left to do or to wait for.</summary>
    public static void FinishAll(Visit visit) => Board(visit).Missions.ForEach(mission =>
        (mission.ReadyAt, mission.Count) = (visit.Now, GoalOf(visit.Rows, mission)));

    private static UserMissionResult GetBoard(Visit visit)
    {
        // Has to come before DescribeAll, which reads the missions as they are stored and neither
        // fills the board nor shortens waits.
        var board = Board(visit);
        return new UserMissionResult
        {
            dailyFreeGift = DescribeGift(board, visit.Now),
            missionStatus = Status(board),
            missionItems = DescribeAll(visit),
            fieldBonus = DescribeFieldBonus(visit),
            UtcNow = visit.Now,
        };
    }

    private static StatusMissionDto Status(MissionBoard board) => new() { token = board.Tokens, level = board.Level };

    private static MissionItemDto[] DescribeAll(Visit visit) =>
        [.. visit.Account.Missions.Missions.Select(mission => mission.Describe(visit.Now))];

    /// <summary>
    /// After the third claim Gift is 4. The slot then stays at 3, and todayGiftSoldOut tells that
    /// it is taken.
    /// </summary>
    private static DailyGiftDto DescribeGift(MissionBoard board, DateTime now) => new()
    {
        todayGiftSoldOut = board.IsSoldOut,
        rewardSlot = Math.Min(board.Gift, MissionBoard.GiftsADay),
        rewardableAtTtlSeconds = board.GiftReadyAt > now ? WireTime.SecondsUntil(board.GiftReadyAt, now) : 0,
    };

    /// <summary>A mission of a kind that the board doesn't have, by the weights of the kinds.</summary>
    private static Mission Draw(Visit visit, long id, DateTime readyAt)
    {
        var board = visit.Account.Missions;
        // A mission that is being replaced is still on the board here, so its own kind is left
        // out, too.
        var kinds = (visit.Rows.GameDataLoad<MissionBaseDataRecord>("MissionBaseData")?.MissionBaseData ?? [])
            .Where(row => !board.Missions.Exists(mission => mission.Kind == row.Idx))
            .Where(row => IsWithinReach(visit, (MissionType)row.Idx))
            .Select(row => (row.Idx, Weight: board.Level switch { 1 => row.WeightLv1, 2 => row.WeightLv2, _ => row.WeightLv3 }))
            .ToList();
        // Each kind owns a stretch as long as its weight. With weights 5, 3 and 2 the hit is 0 to
        // 9; a hit of 6 becomes 1 after the first kind and -2 after the second, which is drawn.
        // The lambda changes hit, so the kinds must be walked once and in order. At least one kind
        // needs a weight above 0, or First finds nothing and throws.
        var hit = Random.Shared.Next(kinds.Sum(static kind => kind.Weight));
        var drawn = kinds.First(kind => (hit -= kind.Weight) < 0);
        return new Mission { Id = id, Kind = drawn.Idx, Level = board.Level, ReadyAt = readyAt };
    }

    /// <summary>Nobody is sent to an arena that is closed to him, or asked for cards of a rarity that he doesn't own.</summary>
    private static bool IsWithinReach(Visit visit, MissionType kind) => kind switch
    {
        MissionType.PlayUltimateArena =>
            visit.Account.Progress.Stadium >= ServerSetting.Number(visit, "UltimateArenaOpenStadium"),
        MissionType.RareCard => OwnsCard(visit, Rarity.Rare),
        MissionType.EpicCard => OwnsCard(visit, Rarity.Epic),
        MissionType.LegendCard => OwnsCard(visit, Rarity.Legendary),
        _ => true,
    };

    /// <summary>
    /// A card without a row matches no rarity, since null never equals the number.
    /// </summary>
    private static bool OwnsCard(Visit visit, Rarity rarity) =>
        visit.Account.Team.Items.Exists(card => visit.Rows.LoadPlayerData(card.CardDataIndex)?.Rarity == (byte)rarity);

    private static ClaimDailyFreeGiftChestRewardResponse ClaimGift(Visit visit)
    {
        var board = Board(visit);
        Visit.Expect(!board.IsSoldOut && board.GiftReadyAt <= visit.Now, "GIFT_NOT_READY");
        // Counted before IsSoldOut is read again, so the third claim sees 4 and takes the midnight
        // time instead of the pause.
        board.Gift++;
        board.GiftReadyAt = board.IsSoldOut ? WireTime.Midnight(visit.Now) : visit.Now + s_giftPause;
        // Gifts bring tokens at level 1 only; from level 2 on they come from missions alone.
        if (board.Level < 2)
        {
            board.AddTokens(1);
        }

        var grant = new Grant(visit);
        var chest = grant.Open(GiftChest);
        return new ClaimDailyFreeGiftChestRewardResponse
        {
            leagueBonusPercent = chest.LeagueBonusPercent,
            reward = chest.GachaRewardEntries,
            cardItems = grant.Cards,
            consumableItems = grant.Bats,
            ballItems = grant.Balls,
            user = grant.User,
            dailyFreeGift = DescribeGift(board, visit.Now),
            RewardBaseDataId = GiftChest,
            StatusMission = Status(board),
        };
    }

    /// <summary>
    /// Goes through Board, so the mission that the callers check has its wait already limited.
    /// </summary>
    private static Mission Find(Visit visit, long id) =>
        Visit.Expect(Board(visit).Missions.Find(mission => mission.Id == id), "NO_MISSION");

    private static CompleteMissionResult Complete(Visit visit, MissionCompleteRequeset request)
    {
        var mission = Find(visit, request.missionItemId);
        Visit.Expect(mission.ReadyAt <= visit.Now && mission.Count >= GoalOf(visit.Rows, mission), "MISSION_NOT_DONE");
        // Reward and wait follow the level of the finished mission, while the mission drawn in its
        // place gets the level of the board. The two differ when the mission was kept by Begin.
        var reward = Visit.Expect(visit.Rows.LoadMissionLevelDataByLevel(mission.Level), "NO_LEVEL");
        var grant = new Grant(visit);
        grant.Give(GameDefine.GachaRewardEntryItemType.Coin, 0, reward.RewardGamemoney);
        // The gauge stops at 6: with 5 tokens, a reward of 3 leaves 6.
        visit.Account.Missions.AddTokens(reward.RewardMissionToken);
        var next = PutInPlaceOf(visit, mission, visit.Account.NextNumber(), visit.Now.AddSeconds(reward.RefreshPeriodSecs));
        return new CompleteMissionResult
        {
            missionStatus = Status(visit.Account.Missions),
            missionItem = next.Describe(visit.Now),
            User = grant.User,
        };
    }

    private static Mission PutInPlaceOf(Visit visit, Mission old, long id, DateTime readyAt)
    {
        var missions = visit.Account.Missions.Missions;
        // The index is found before Draw runs, and the old mission leaves the list only after it.
        // The new one therefore keeps the position and differs in kind.
        return missions[missions.IndexOf(old)] = Draw(visit, id, readyAt);
    }

    /// <summary>
    /// The same price, by the mission's level, ends a wait or buys another mission. Both callers
    /// run it before they change the mission, so a missing level stops them with the board as it
    /// was.
    /// </summary>
    private static Grant PayForNew(Visit visit, Mission mission)
    {
        var grant = new Grant(visit);
        var level = Visit.Expect(visit.Rows.LoadMissionLevelDataByLevel(mission.Level), "NO_LEVEL");
        grant.Pay(Currency.Gems, level.SkipRefreshCostCash);
        return grant;
    }

    private static UnlockNowMissionResult UnlockNow(Visit visit, MissionUnlockNowRequest request)
    {
        var mission = Find(visit, request.missionItemId);
        Visit.Expect(mission.ReadyAt > visit.Now, "MISSION_IS_READY");
        var grant = PayForNew(visit, mission);
        // Number and kind stay. A time equal to now already counts as ready, here and in
        // MissionReports.
        mission.ReadyAt = visit.Now;
        return new UnlockNowMissionResult { missionItem = mission.Describe(visit.Now), user = grant.User };
    }

    private static RefreshMissionResult Replace(Visit visit, MissionRefreshRequset request)
    {
        var mission = Find(visit, request.missionItemId);
        // The opposite of the check in UnlockNow: a waiting mission can only be unlocked, a ready
        // one only replaced. What was counted for it is lost, as the new one starts at 0.
        Visit.Expect(mission.ReadyAt <= visit.Now, "MISSION_NOT_READY");
        var grant = PayForNew(visit, mission);
        var next = PutInPlaceOf(visit, mission, visit.Account.NextNumber(), visit.Now);
        return new RefreshMissionResult { missionItem = next.Describe(visit.Now), user = grant.User };
    }

    /// <summary>
    /// Begins a level with other missions. They keep the numbers of the old ones: the game finds by them what to replace.
    /// </summary>
    private static MissionRewardLevelData? Begin(Visit visit, int level)
    {
        // Tokens and level are set first, because Draw reads the level from the board for the
        // weights and for the new missions.
        var board = visit.Account.Missions;
        (board.Tokens, board.Level) = (0, level);
        // What is done and waited behind the full gauge can still be claimed.
        foreach (var mission in board.Missions.FindAll(mission => mission.Count < GoalOf(visit.Rows, mission)))
        {
            // FindAll made a list of its own, so changing the board doesn't break the loop.
            // Missions that were still waiting are exchanged as well, and the new ones are ready
            // at once.
            PutInPlaceOf(visit, mission, mission.Id, visit.Now);
        }

        return visit.Rows.LoadMissionRewardLevelDataByLevel(level);
    }

    private static ClaimMissionChestRewardResponse OpenChest(
        Visit visit, Predicate<MissionBoard> isAllowed, Func<MissionRewardLevelData, int> choose)
    {
        var board = Board(visit);
        Visit.Expect(isAllowed(board), "WRONG_TOKENS");
        var grant = new Grant(visit);
        // The chest is chosen by the level reached, so it must be opened before Begin sets the
        // level back to 1. Begin in turn stands first in the answer, since Status and DescribeAll
        // below it shall show the new board.
        var chest = grant.Open(choose(Visit.Expect(visit.Rows.LoadMissionRewardLevelDataByLevel(board.Level), "NO_LEVEL")));
        return new ClaimMissionChestRewardResponse
        {
            MissionRewardLevelData = Begin(visit, 1),
            leagueBonusPercent = chest.LeagueBonusPercent,
            reward = chest.GachaRewardEntries,
            cardItems = grant.Cards,
            consumableItems = grant.Bats,
            ballItems = grant.Balls,
            user = grant.User,
            statusMission = Status(board),
            missionItems = DescribeAll(visit),
        };
    }

    private static AdvanceMissionResult Advance(Visit visit)
    {
        var board = Board(visit);
        // The full gauge is given up for a higher level, without a chest. The next level is read
        // from the row of the present one before Begin changes the board.
        Visit.Expect(board.IsFull && board.Level < LastLevel, "WRONG_TOKENS");
        return new AdvanceMissionResult
        {
            MissionRewardLevelData = Begin(visit, visit.Rows.LoadMissionRewardLevelDataByLevel(board.Level)?.AdvanceLevel ?? 1),
            statusMission = Status(board),
            missionItems = DescribeAll(visit),
        };
    }

    /// <summary>The season's pass in the form in which the missions carry it.</summary>
    private static FieldBonusRewardItemDto DescribeFieldBonus(Visit visit)
    {
        // While the bonus of the last season waits, these are the numbers of that season, but the
        // time below still runs to the end of the current one. The count is capped to fit a byte:
        // 300 points are sent as 255.
        var pass = visit.Desk.Seasons.Describe(visit.Account, visit.Now);
        return new FieldBonusRewardItemDto
        {
            nextSeasonTtlSeconds = WireTime.SecondsUntil(visit.Desk.Seasons.At(visit.Now).End, visit.Now),
            fieldBonusCount = (byte)Math.Min(pass.fieldBonusCount, byte.MaxValue),
            rewardableTier = (byte)pass.rewardAbleTier,
            rewardedTier = (byte)pass.notPassRewardedTier,
            passRewardedTier = (byte)pass.passRewardedTier,
        };
    }

    private static ClaimFieldBonusRewardResponse ClaimFieldBonus(Visit visit, FieldBonusClaimRewardRequest request)
    {
        // The order of tiers is checked in Take, as for the pass's own request. A reward without a
        // chest has the league bonus 0.
        var grant = SeasonPasses.Take(visit, request.tier, request.passPurchased);
        return new ClaimFieldBonusRewardResponse
        {
            leagueBonusPercent = grant.Chests?[0].LeagueBonusPercent ?? 0,
            reward = grant.Entries,
            cardItems = grant.Cards,
            consumableItems = grant.Bats,
            ballItems = grant.Balls,
            user = grant.User,
            fieldBonus = DescribeFieldBonus(visit),
        };
    }
}

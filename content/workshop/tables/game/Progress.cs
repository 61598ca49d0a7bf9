namespace LateInnings.Workshop;

/// <summary>Missions, the trophy road, and what a season's pass gives.</summary>
internal static class Progress
{
    private const int Seasons = 26;

    // Reward kinds of the trophy road.
    private const short Coins = 1, Gems = 2, Card = 3, Bat = 5, Chest = 6, Ticket = 8;

    // Kind of mission, its goals at the three levels, and whether it is offered.
    private static readonly (int Idx, short[] Goals, bool Offered)[] missions =
    [
        (1, [12, 24, 48], true), (2, [1, 2, 4], true), (3, [5, 10, 20], true), (4, [1, 2, 3], true),
        (5, [1, 1, 2], false), (6, [1, 2, 4], true), (7, [3, 6, 12], true), (8, [1, 1, 2], true),
        (9, [6, 12, 24], true), (10, [4, 8, 16], true), (11, [2, 4, 8], false), (13, [4, 8, 16], true),
        (14, [8, 16, 32], true), (15, [1, 1, 1], false), (16, [1, 2, 3], true), (17, [1, 1, 2], false),
        (18, [8, 16, 32], true), (19, [1, 2, 4], true), (26, [2, 4, 8], true), (27, [1, 2, 4], true),
        (28, [1, 2, 4], true), (29, [1, 2, 4], false), (31, [2, 4, 8], true), (32, [1, 1, 2], false),
        (33, [1, 1, 2], false), (34, [1, 1, 2], false), (35, [1, 1, 2], false), (36, [3, 6, 12], true),
        (37, [40, 80, 160], true), (38, [3, 6, 12], true), (39, [1, 2, 3], false), (40, [3, 6, 12], true),
        (41, [2, 5, 10], true), (43, [2, 4, 8], true),
    ];

    // The HUD's own texts, so that a bonus has one name everywhere.
    private static readonly string[] fieldBonusKeys =
    [
        "FieldBonusName.Back-To-backhomerun", "FieldBonusName.Longesthomerun", "FieldBonusName.Inside-the-parkhomerun",
        "FieldBonusName.Perfectbunt", "FieldBonusName.2StolenbaseinArow", "FieldBonusName.Doublesteal",
        "FieldBonusName.Uncaughtthirdstrike", "FieldBonusName.Outfieldassists", "FieldBonusName.Doubleplay",
        "FieldBonusName.Tripleplay", "FieldBonusName.Fineplaybyinfielder", "FieldBonusName.Fineplaybyoutfielder",
        "FieldBonusName.Perfectbuntdefense", "FieldBonusName.Caughtstealing", "FieldBonusName.Perfectgame",
        "FieldBonusName.Tagupplay", "FieldBonusName.Pickoff", "FieldBonusName.Fineplaybyrunner", "FieldBonusName.Make3RBI",
        "FieldBonusName.Grandslam", "FieldBonusName.2Strikeoutinarow", "FieldBonusName.ToughSave", "FieldBonusName.Walk-off",
        "FieldBonusName.3Hitinarow", "FieldBonusName.Persistent\u00A0batting", "FieldBonusName.Hitandrun",
        "FieldBonusName.Winthegame", "MissionName.Homerun", "MissionName.Strikeout", "MissionName.Winner",
    ];

    public static IEnumerable<MissionBaseData> Missions() => missions.Select(mission => new MissionBaseData
    {
        Idx = mission.Idx,
        NameId = Rows.Name("MissionBaseData", mission.Idx),
        DescId = Rows.Desc("MissionBaseData", mission.Idx),
        GoalLv1 = mission.Goals[0],
        GoalLv2 = mission.Goals[1],
        GoalLv3 = mission.Goals[2],
        WeightLv1 = (short)(mission.Offered ? 10 : 0),
        WeightLv2 = (short)(mission.Offered ? 10 : 0),
        WeightLv3 = (short)(mission.Offered ? 10 : 0),
    });

    public static IEnumerable<MissionLevelData> MissionLevels()
    {
        (int Coins, byte Tokens, short Gems)[] levels = [(150, 1, 3), (300, 1, 5), (600, 2, 8)];
        return levels.Select((level, i) => new MissionLevelData
        {
            Level = (short)(i + 1),
            RewardGamemoney = level.Coins,
            RewardMissionToken = level.Tokens,
            RefreshPeriodSecs = 1800,
            SkipRefreshCostCash = level.Gems,
        });
    }

    public static IEnumerable<MissionRewardLevelData> MissionRewards() => Enumerable.Range(1, 3)
        .Select(level => new MissionRewardLevelData
        {
            Level = (short)level,
            ChestDataIdx = Chests.Mini + level - 1,
            AdvanceCostToken = 6,
            AbandonChestDataIdx = Chests.Free + level - 1,
            AdvanceLevel = (short)Math.Min(level + 1, 3),
        });

    /// <summary>A stadium opens at each of its thresholds; between them rewards come in a cycle of nine.</summary>
    public static IEnumerable<TrophyRoadRewardData> TrophyRoad()
    {
        int[] steps = [20, 40, 60, 90, 110, 140, 170, 200];
        var (idx, reward) = (0, 0);
        for (var stadium = 1; stadium <= Rows.Stadiums; stadium++)
        {
            var (opens, ends) = (Stadiums.OpensAt(stadium), Stadiums.OpensAt(stadium + 1));
            yield return Milestone(++idx, opens, 0, stadium, stadium);
            // The road ends with a reward; everywhere else the next stadium stands there.
            var last = stadium == Rows.Stadiums ? ends : ends - 1;
            for (var trophies = opens + steps[stadium - 1]; trophies <= last; trophies += steps[stadium - 1])
            {
                var (kind, value, amount) = RewardOf(reward++, stadium);
                yield return Milestone(++idx, trophies, kind, value, amount);
            }
        }

        static TrophyRoadRewardData Milestone(int idx, int trophies, short kind, int value, int amount) =>
            new() { Idx = idx, TrophyValue = trophies, RewardType = kind, RewardValue1 = value, Amount = amount };
    }

    /// <summary>The five best of a stadium's new cards.</summary>
    public static IEnumerable<TrophyRoadStadiumData> TrophyRoadCards() =>
        from stadium in Enumerable.Range(1, Rows.Stadiums)
        from place in Cards.NewAt(stadium).Take(5).Select((card, i) => (card.Idx, Slot: i + 1))
        select new TrophyRoadStadiumData
        {
            GroupIdx = stadium,
            StadiumIdx = (short)stadium,
            CardSlot = (short)place.Slot,
            CardIdx = (short)place.Idx,
        };

    public static IEnumerable<FieldBonusBaseData> FieldBonuses() =>
        fieldBonusKeys.Select((key, i) => new FieldBonusBaseData { Idx = i + 1, NameId = key });

    public static IEnumerable<FieldBonusTierData> FieldBonusTiers() =>
        [new() { Tier = 1, PassChestDataIdx = Chests.Giant, ChestDataIdx = Chests.Big }];

    /// <summary>The same four advantages every season.</summary>
    public static IEnumerable<PassPerksData> PassPerks() =>
        from season in Enumerable.Range(1, Seasons)
        from perk in Enumerable.Range(1, 4)
        select new PassPerksData
        {
            Idx = 4 * (season - 1) + perk,
            Season = season,
            PerksDecs = Rows.Name("PassPerksData", perk),
            IconTag = Rows.Picture("PassPerk", perk),
        };

    public static IEnumerable<PassPerksDescData> PassPerkTexts() =>
        from season in Enumerable.Range(1, Seasons)
        from perk in Enumerable.Range(1, 4)
        select new PassPerksDescData
        {
            Idx = 4 * (season - 1) + perk,
            Season = season,
            PerksDecs = Rows.Desc("PassPerksData", perk),
        };

    private static (short Kind, int Value, int Amount) RewardOf(int reward, int stadium)
    {
        var round = reward / 9;
        return (reward % 9) switch
        {
            0 => (Coins, 0, 200 * stadium),
            1 => (Card, RareCard(stadium, round), 4),
            2 => (Gems, 0, 20),
            3 => (Chest, Chests.Big, 1),
            4 => (Bat, BatFor(stadium, round), 2),
            5 => (Coins, 0, 400 * stadium),
            6 => (Chest, Chests.Giant, 1),
            7 => (Ticket, 1, 1),
            _ => (Gems, 0, 50),
        };
    }

    private static int RareCard(int stadium, int round)
    {
        var rare = Cards.NewAt(stadium).Where(card => card.Rarity == 2).ToArray();
        return rare[round % rare.Length].Idx;
    }

    private static int BatFor(int stadium, int round)
    {
        var bats = Items.Bats().Where(bat => bat.AbilityTypeALevel == 1 + stadium / 4).ToArray();
        return bats[round % bats.Length].Idx;
    }
}

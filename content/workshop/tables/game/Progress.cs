/*
 * Builds the tables for missions, the trophy road, field bonuses and the season pass. Missions and
 * bonuses are read off the lists at the top, while TrophyRoad walks the stadiums in order and asks
 * RewardOf what stands at each step. RewardOf picks cards and bats through RareCardFor and BatFor,
 * which draw on Cards and Items, so changes to those lists shift what the road gives. Nothing is
 * kept between calls, so the tables can be built in any order.
 */
using baseballplay;
using static baseballplay.MissionType;
using static LateInnings.GameDefine;

namespace LateInnings.Workshop;

/// <summary>Missions, the trophy road, and what a season's pass gives.</summary>
internal static class Progress
{
    /// <summary>
    /// Both perk tables run up to this season; a later one has no rows in either.
    /// </summary>
    private const int Seasons = 26;

    // Each kind with its goals at the three levels, and whether it is offered.
    private static readonly (MissionType Kind, short[] Goals, bool Offered)[] missions =
    [
        (AB, [12, 24, 48], true), (BB, [1, 2, 4], true), (Hit, [5, 10, 20], true), (MissionType.Double, [1, 2, 3], true),
        (Triple, [1, 1, 2], false), (HR, [1, 2, 4], true), (SO, [3, 6, 12], true), (DoublePlay, [1, 1, 2], true),
        (RareCard, [6, 12, 24], true), (EpicCard, [4, 8, 16], true), (LegendCard, [2, 4, 8], false),
        (Run, [4, 8, 16], true), (TotalBase, [8, 16, 32], true), (Pickoff, [1, 1, 1], false), (SB, [1, 2, 3], true),
        (CS, [1, 1, 2], false), (TotalOut, [8, 16, 32], true), (Bunt, [1, 2, 4], true), (PlayGame, [2, 4, 8], true),
        (WinGame, [1, 2, 4], true), (DefenseSkill, [1, 2, 4], true), (RunningSkill, [1, 2, 4], false),
        (Skill, [2, 4, 8], true), (BattingFieldBouns, [1, 1, 2], false), (DefenseFieldBouns, [1, 1, 2], false),
        (RunningFieldBonus, [1, 1, 2], false), (PitchingFieldBonus, [1, 1, 2], false),
        (MissionType.FieldBonus, [3, 6, 12], true), (NumPitch, [40, 80, 160], true), (RBI, [3, 6, 12], true),
        (InfieldHit, [1, 2, 3], false), (GroundOut, [3, 6, 12], true), (FlyOut, [2, 5, 10], true),
        (PlayUltimateArena, [2, 4, 8], true),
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

    /// <summary>
    /// Each kind gets a row, offered or not; one that is not, such as Triple, has weight 0 at all
    /// three levels. The others weigh 10 alike, so none is favoured. Goals are read by index and
    /// need three entries.
    /// </summary>
    public static IEnumerable<MissionBaseData> Missions() => missions.Select(mission => new MissionBaseData
    {
        Idx = (int)mission.Kind,
        NameId = Rows.Name("MissionBaseData", (int)mission.Kind),
        DescId = Rows.Desc("MissionBaseData", (int)mission.Kind),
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

    /// <summary>
    /// Both chests rise with the level, the abandon chest staying one kind lower: level 1 has Mini
    /// and Free, level 3 has Giant and Big. AdvanceLevel stops at 3, so the last level points to
    /// itself.
    /// </summary>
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
        // Trophies between rewards, one entry per stadium; a ninth stadium needs a ninth step, or
        // the index runs out.
        int[] steps = [20, 40, 60, 90, 110, 140, 170, 200];
        // Both counters run on through the stadiums. As reward is not reset, the cycle goes on
        // where the previous stadium left it.
        var (idx, reward) = (0, 0);
        for (var stadium = 1; stadium <= Rows.Stadiums; stadium++)
        {
            // OpensAt is also asked for the stadium after the last, whose threshold serves as the
            // end of the road.
            var (opens, ends) = (Stadiums.OpensAt(stadium), Stadiums.OpensAt(stadium + 1));
            // A stadium's own milestone takes an idx but no turn in the reward cycle.
            yield return Milestone(++idx, opens, TrophyRoadItemType.Stadium, stadium, stadium);
            // The road ends with a reward; everywhere else the next stadium stands there.
            var last = stadium == Rows.Stadiums ? ends : ends - 1;
            // The first reward stands one step past the opening. If a stadium spans 100 trophies
            // in steps of 20, rewards stand 20, 40, 60 and 80 past it, and the place at 100 is
            // left to the next stadium; in the last stadium 100 counts as well.
            for (var trophies = opens + steps[stadium - 1]; trophies <= last; trophies += steps[stadium - 1])
            {
                var (kind, value, amount) = RewardOf(reward++, stadium);
                yield return Milestone(++idx, trophies, kind, value, amount);
            }
        }

        static TrophyRoadRewardData Milestone(int idx, int trophies, TrophyRoadItemType kind, int value, int amount) =>
            new() { Idx = idx, TrophyValue = trophies, RewardType = (short)kind, RewardValue1 = value, Amount = amount };
    }

    /// <summary>The five best of a stadium's new cards.</summary>
    public static IEnumerable<TrophyRoadStadiumData> TrophyRoadCards() =>
        from stadium in Enumerable.Range(1, Rows.Stadiums)
        from place in Cards.NewAt(stadium).Take(5).Select((card, i) => (card.Idx, Slot: i + 1))
        select new TrophyRoadStadiumData
        {
            // Slots follow the order in which Cards.NewAt gives the cards, and a stadium with
            // fewer than five new ones gets fewer rows.
            GroupIdx = stadium,
            StadiumIdx = (short)stadium,
            CardSlot = (short)place.Slot,
            CardIdx = (short)place.Idx,
        };

    /// <summary>
    /// A bonus's number is its place in fieldBonusKeys, so inserting a key renumbers those after
    /// it. The keys are exact strings, down to the no-break space in one of them; a plain space
    /// would make a different key.
    /// </summary>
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
            // A season's perks are consecutive: season 2 has 5 to 8, and season 26 ends at 104.
            // Name and picture go by the perk alone, which is how the seasons share them.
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
            // The same formula as in PassPerks, so that a perk and its text have the same number;
            // change both together.
            Idx = 4 * (season - 1) + perk,
            Season = season,
            PerksDecs = Rows.Desc("PassPerksData", perk),
        };

    private static (TrophyRoadItemType Kind, int Value, int Amount) RewardOf(int reward, int stadium)
    {
        // Counts the finished cycles and moves the card or bat on each time. Reward 13 is round 1
        // with remainder 4, which gives the second bat of the stadium's tier.
        var round = reward / 9;
        return (reward % 9) switch
        {
            0 => (TrophyRoadItemType.Coin, 0, 200 * stadium),
            1 => (TrophyRoadItemType.Card, RareCardFor(stadium, round), 4),
            2 => (TrophyRoadItemType.Gem, 0, 20),
            3 => (TrophyRoadItemType.BagByBase, Chests.Big, 1),
            4 => (TrophyRoadItemType.Bat, BatFor(stadium, round), 2),
            5 => (TrophyRoadItemType.Coin, 0, 400 * stadium),
            6 => (TrophyRoadItemType.BagByBase, Chests.Giant, 1),
            7 => (TrophyRoadItemType.UserTicket, 1, 1),
            _ => (TrophyRoadItemType.Gem, 0, 50),
        };
    }

    private static int RareCardFor(int stadium, int round)
    {
        // Rarity 2 cards new at this stadium are taken in turn by round. There has to be at least
        // one wherever the cycle asks for a card, since a remainder by zero throws.
        var rare = Cards.NewAt(stadium).Where(card => card.Rarity == 2).ToArray();
        return rare[round % rare.Length].Idx;
    }

    private static int BatFor(int stadium, int round)
    {
        // By integer division stadiums 1 to 3 give bats of tier 1, 4 to 7 of tier 2 and 8 of tier
        // 3. At stadium 4, round 2 gives bat 12, and round 9 starts over with bat 10. A tier
        // without bats would throw, as with the cards.
        var bats = Items.Bats().Where(bat => bat.AbilityTypeALevel == 1 + stadium / 4).ToArray();
        return bats[round % bats.Length].Idx;
    }
}

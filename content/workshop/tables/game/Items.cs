/*
 * Builds the tables for bats, balls and gear. Bats and balls come from lists of ability and level
 * pairs, which Item turns into rows with up to three abilities, while gear is computed from type,
 * rarity and level by GearIdx and GearAtLevel. The number of a bat, a ball or a ball ability is
 * its place in its list plus one, so order is part of the data. Shop reads Bats and Balls, and
 * Progress reads Bats; both take the level of an item's first ability as its tier.
 */
using baseballplay;
using static baseballplay.SkillIndex;
using static LateInnings.BallEffect;
using static LateInnings.BatFunction;

namespace LateInnings.Workshop;

/// <summary>Bats, balls and gear.</summary>
internal static class Items
{
    // Players keep bats by their place in this list: what is new goes to its end. None helps with timing, as no swing asks
    // for it.
    private static readonly (BatFunction Function, short Level)[][] bats =
    [
        [(ExitVelocity, 1)], [(PullHit, 1)], [(OppositeHit, 1)],
        [(VisionUp, 1), (ContactUp, 1)], [(LaunchAngle, 1)], [(SweetSpot, 1)],
        [(ContactUp, 1)], [(PowerUp, 1)], [(VisionUp, 1)],

        [(ExitVelocity, 2), (VisionUp, 1)], [(PullHit, 2), (LaunchAngle, 1)], [(OppositeHit, 2), (SweetSpot, 1)],
        [(VisionUp, 2), (ContactUp, 1)], [(LaunchAngle, 2), (PowerUp, 1)], [(SweetSpot, 2), (VisionUp, 1)],
        [(ContactUp, 2), (ExitVelocity, 1)], [(PowerUp, 2), (PullHit, 1)], [(VisionUp, 2), (OppositeHit, 1)],

        [(ExitVelocity, 3), (VisionUp, 2), (ContactUp, 1)], [(PullHit, 3), (LaunchAngle, 2), (PowerUp, 1)],
        [(OppositeHit, 3), (SweetSpot, 2), (VisionUp, 1)], [(VisionUp, 3), (ContactUp, 2), (ExitVelocity, 1)],
        [(LaunchAngle, 3), (PowerUp, 2), (PullHit, 1)], [(SweetSpot, 3), (VisionUp, 2), (OppositeHit, 1)],
        [(ContactUp, 3), (ExitVelocity, 2), (VisionUp, 1)], [(PowerUp, 3), (PullHit, 2), (LaunchAngle, 1)],
        [(VisionUp, 3), (OppositeHit, 2), (SweetSpot, 1)],
    ];

    // What balls can do, and how much at each level. An ability's number is its place: here, too, new ones go to the end.
    private static readonly (BallEffect Effect, int[] Values)[] ballAbilities =
        [(SlowGauge, [3, 2, 1]), (Heavy, [-300, -500, -800]), (WidePerfect, [1000, 2000, 3000]), (NoMiss, [1, 1, 1])];

    // Players keep balls by their place in this list, like bats.
    private static readonly (BallEffect Effect, short Level)[][] balls =
    [
        [(SlowGauge, 1)], [(Heavy, 1)], [(WidePerfect, 1)], [(NoMiss, 1)],

        [(SlowGauge, 2), (Heavy, 1)], [(Heavy, 2), (WidePerfect, 1)],
        [(WidePerfect, 2), (NoMiss, 1)], [(NoMiss, 2), (SlowGauge, 1)],

        [(SlowGauge, 3), (Heavy, 2)], [(Heavy, 3), (WidePerfect, 2)],
        [(WidePerfect, 3), (NoMiss, 2)], [(NoMiss, 3), (SlowGauge, 2)],
    ];

    // Gear: glove, spikes, helmet, protector, fitness, staff.
    private const int GearTypes = 6, Staff = 6, Rarities = 4;
    /// <summary>
    /// Main statistic of each gear type, found by type - 1, so the order has to match that of the
    /// types.
    /// </summary>
    private static readonly SkillStatType[] gearStatistics =
    [
        SkillStatType.FIELDING_VAL, SkillStatType.RUNNING_VAL, SkillStatType.VISION_VAL, SkillStatType.THROWING_VAL,
        SkillStatType.POWER_VAL, SkillStatType.CONTROL_VAL,
    ];
    /// <summary>
    /// Three skills per type, also found by type - 1. The first goes to every rarity, the second
    /// from rarity 3 up, the third to rarity 4 only.
    /// </summary>
    private static readonly SkillIndex[][] gearSkills =
    [
        [NaturalBornIF, StableFielding, ThoroughPreparation], [RunnerOneMoreBase, RunnerSprintTo1B, RunnerRush],
        [LeftPitcher, GuessBreakingBall, RightPitcher], [CompleteFinish, QuickThrow, PowerThrow],
        [LineDrive, WalkOff, UnderDog], [HeadToHead, SetPositionPitch, Closer],
    ];
    /// <summary>
    /// Gear level at which each of the three skills opens. Rarity is checked apart from this, so a
    /// glove of rarity 1 at level 9 still has only its first skill.
    /// </summary>
    private static readonly int[] gearSkillOpens = [1, 5, 9];

    /// <summary>
    /// Bat abilities are numbered by the enum's own values, unlike ball abilities, which go by
    /// place. Changing a BatFunction value renumbers these rows and the types written into the bats
    /// alike.
    /// </summary>
    public static IEnumerable<BatAbilityBaseData> BatAbilityBase() =>
        from function in Enum.GetValues<BatFunction>()
        where function != BatFunction.None
        select new BatAbilityBaseData
        {
            Idx = (int)function,
            NameId = Rows.Name("BatAbilityBaseData", (int)function),
            DescId = Rows.Desc("BatAbilityBaseData", (int)function),
            IconTag = Rows.Picture("BatAbility", (int)function),
        };

    /// <summary>
    /// Nine bats share each first level: 1 to 9 lead with level 1, 10 to 18 with level 2 and 19 to
    /// 27 with level 3. Bat 10 is thus ExitVelocity 2 with VisionUp 1.
    /// </summary>
    public static IEnumerable<BatBaseData> Bats() => bats.Select((functions, i) =>
        Item<BatBaseData>("Bat", i + 1, [.. functions.Select(each => ((short)each.Function, each.Level))]));

    public static IEnumerable<BallAbilityBaseData> BallAbilityBase() =>
        Enumerable.Range(1, ballAbilities.Length).Select(idx => new BallAbilityBaseData
        {
            Idx = idx,
            NameId = Rows.Name("BallAbilityBaseData", idx),
            DescId = Rows.Desc("BallAbilityBaseData", idx),
            IconTag = Rows.Picture("BallAbility", idx),
        });

    /// <summary>
    /// One row per ability and level, so Idx repeats and a row is told apart by Idx and Level
    /// together. Heavy at level 2 gives Idx 2 and value -500.
    /// </summary>
    public static IEnumerable<BallAbilityLevelData> BallAbilityLevels() =>
        from ability in ballAbilities
        from level in Enumerable.Range(1, ability.Values.Length)
        select new BallAbilityLevelData
        {
            // This is the ability's place, which the balls refer to, while Effect1Id carries the
            // enum's value.
            Idx = NumberOf(ability.Effect),
            Level = (short)level,
            Effect1Id = (short)ability.Effect,
            Effect1Value = ability.Values[level - 1],
        };

    public static IEnumerable<BallBaseData> Balls() => balls.Select((effects, i) =>
    {
        // NumberOf translates each effect so that the ball's types match the Idx of the ball
        // ability rows.
        var ball = Item<BallBaseData>("Ball", i + 1, [.. effects.Select(each => (NumberOf(each.Effect), each.Level))]);
        // Item leaves TextureTag unset, so the ball takes over the tag of its icon.
        ball.TextureTag = ball.IconTag;
        return ball;
    });

    /// <summary>
    /// One piece for each type and rarity, 24 in all. Rarity 1 belongs to stadium 4 and rarity 4 to
    /// stadium 7.
    /// </summary>
    public static IEnumerable<GearBaseData> Gear() =>
        from type in Enumerable.Range(1, GearTypes)
        from rarity in Enumerable.Range(1, Rarities)
        let idx = GearIdx(type, rarity)
        select new GearBaseData
        {
            Idx = idx,
            NameId = Rows.Name("GearBaseData", idx),
            DescId = Rows.Desc("GearBaseData", idx),
            Rarity = (byte)rarity,
            Stadium = (short)(3 + rarity),
            StartLevel = 1,
            CardType = (short)(type == Staff ? 2 : 1),
            GearType = (short)type,
            PortraitTag = Rows.Picture("Gear", idx),
        };

    public static IEnumerable<GearLevelBalanceData> GearLevels() =>
        from type in Enumerable.Range(1, GearTypes)
        from rarity in Enumerable.Range(1, Rarities)
        from level in Enumerable.Range(1, Rows.TopLevel)
        select GearAtLevel(type, rarity, level);

    public static IEnumerable<GearQuantityRefundData> GearQuantityRefunds()
    {
        // One amount per rarity, found by rarity - 1; raising Rarities needs a further value here
        // and in GearUpgradeRefunds, or the index runs out.
        int[] gems = [1, 3, 10, 50];
        return Enumerable.Range(1, Rarities).Select(rarity => new GearQuantityRefundData
        {
            Idx = rarity,
            Rarity = rarity,
            RefundGemCost = gems[rarity - 1],
        });
    }

    public static IEnumerable<GearUpgradeRefundData> GearUpgradeRefunds()
    {
        int[] gems = [2, 5, 15, 60];
        // The refund grows by the rarity's amount for each level above the first: at rarity 3,
        // level 1 gives 0 and level 5 gives 15 * 4 = 60.
        return from rarity in Enumerable.Range(1, Rarities)
               from level in Enumerable.Range(1, Rows.TopLevel)
               select new GearUpgradeRefundData
               {
                   Idx = Rows.TopLevel * (rarity - 1) + level,
                   Rarity = rarity,
                   Level = level,
                   RefundGemCost = gems[rarity - 1] * (level - 1),
               };
    }

    /// <summary>
    /// Packs type and rarity into consecutive numbers: type 1 with rarity 1 is 2001, type 2 with
    /// rarity 1 is 2005, and type 6 with rarity 4 is 2024. Base and level rows both use it, which
    /// ties them together.
    /// </summary>
    private static int GearIdx(int type, int rarity) => 2001 + Rarities * (type - 1) + rarity - 1;

    /// <summary>
    /// An effect missing from ballAbilities gives 0, as FindIndex returns -1, so each effect used
    /// in balls has to be listed there.
    /// </summary>
    private static short NumberOf(BallEffect effect) =>
        (short)(1 + Array.FindIndex(ballAbilities, ability => ability.Effect == effect));

    /// <summary>
    /// Needs at least one ability, since the first is read by index. The class name of T is passed
    /// on to Rows.Name, so renaming a row class changes what its names are asked for by.
    /// </summary>
    private static T Item<T>(string thing, int idx, (short Type, short Level)[] abilities) where T : DeckItemData, new()
    {
        // A missing second or third ability comes out as (0, 0), so bat 1 has zeros for B and C.
        var (second, third) = (abilities.ElementAtOrDefault(1), abilities.ElementAtOrDefault(2));
        return new T
        {
            Idx = idx,
            NameId = Rows.Name(typeof(T).Name, idx),
            AbilityTypeA = abilities[0].Type,
            AbilityTypeALevel = abilities[0].Level,
            AbilityTypeB = second.Type,
            AbilityTypeBLevel = second.Level,
            AbilityTypeC = third.Type,
            AbilityTypeCLevel = third.Level,
            IconTag = Rows.Picture(thing, idx),
            Display = 1,
        };
    }

    private static GearLevelBalanceData GearAtLevel(int type, int rarity, int level)
    {
        // Each rarity is worth two levels: rarity 3 at level 5 gives 9, the same as rarity 1 at
        // level 9. Effect2Value is half of this rounded down, hence 0 for rarity 1 at level 1.
        var effect = Math.Min(level + 2 * rarity - 2, 20);
        var skills = Array.ConvertAll(gearSkills[type - 1], InGameValue.changeSkillIndex);
        // Copies are asked for at rarity 1 whatever the gear's rarity, whereas coins follow the
        // real one. At the top level LvupLevel is 0, as no level follows.
        return new GearLevelBalanceData
        {
            Idx = GearIdx(type, rarity),
            Level = (short)level,
            LvupLevel = (short)(level < Rows.TopLevel ? level + 1 : 0),
            LvupExp = Cards.LevelUp(level, rarity: 1).Copies,
            LvupGamemoney = Cards.LevelUp(level, rarity).Coins,
            Effect1Type = (int)gearStatistics[type - 1],
            Effect1Value = effect,
            Effect2Type = (int)(type == Staff ? SkillStatType.FASTBALL_VAL : SkillStatType.CONTACT_VAL),
            Effect2Value = effect / 2,
            Effect3SkillId = skills[0],
            Effect3SkillLv = SkillLevel(0),
            Effect3SkillLvup = SkillLift(0),
            Effect4SkillId = rarity >= 3 ? skills[1] : 0,
            Effect4SkillLv = rarity >= 3 ? SkillLevel(1) : 0,
            Effect4SkillLvup = rarity >= 3 ? SkillLift(1) : 0,
            Effect5SkillId = rarity == 4 ? skills[2] : 0,
            Effect5SkillLv = rarity == 4 ? SkillLevel(2) : 0,
            Effect5SkillLvup = rarity == 4 ? SkillLift(2) : 0,
        };

        // A skill's levels count from where its slot opens, not from gear level 1: slot 1 opens at
        // 5, so gear level 5 gives LevelAt(1) = 1 and level 8 gives LevelAt(4) = 2. Before that it
        // is 0.
        int SkillLevel(int slot) => level >= gearSkillOpens[slot] ? Skills.LevelAt(1 + level - gearSkillOpens[slot]) : 0;

        // The next gear level at which this slot opens or rises, or 0 when none is left. Slot 1
        // gives 5 at level 1 and 8 at level 5. The step of 3 has to match the one in
        // Skills.LevelAt. Max keeps the count from going negative, on which Range throws.
        int SkillLift(int slot) => Enumerable.Range(level + 1, Math.Max(Rows.TopLevel - level, 0))
            .FirstOrDefault(next => next >= gearSkillOpens[slot] && (next - gearSkillOpens[slot]) % 3 == 0);
    }
}

using baseballplay;
using static baseballplay.SkillIndex;

namespace LateInnings.Workshop;

/// <summary>Bats, balls and gear.</summary>
internal static class Items
{
    public const int BatAbilities = 9, BallAbilities = 4, Tiers = 3;

    private const int Timing = 4, Eye = 9;

    // Gear: glove, spikes, helmet, protector, fitness, staff.
    private const int GearTypes = 6, Staff = 6, Rarities = 4;
    private static readonly int[] gearStatistics = [1, 5, 7, 3, 11, 13];
    private static readonly SkillIndex[][] gearSkills =
    [
        [NaturalBornIF, StableFielding, ThoroughPreparation], [RunnerOneMoreBase, RunnerSprintTo1B, RunnerRush],
        [LeftPitcher, GuessBreakingBall, RightPitcher], [CompleteFinish, QuickThrow, PowerThrow],
        [LineDrive, WalkOff, UnderDog], [HeadToHead, SetPositionPitch, Closer],
    ];
    private static readonly int[] gearSkillOpens = [1, 5, 9];

    public static IEnumerable<BatAbilityBaseData> BatAbilityBase() =>
        Enumerable.Range(1, BatAbilities).Select(idx => new BatAbilityBaseData
        {
            Idx = idx,
            NameId = Rows.Name("BatAbilityBaseData", idx),
            DescId = Rows.Desc("BatAbilityBaseData", idx),
            IconTag = Rows.Picture("BatAbility", idx),
        });

    /// <summary>
    /// Three tiers of each ability; the higher ones add a weaker second and third ability. No swing asks for timing: a good
    /// eye stands in for it, with contact from the first tier on.
    /// </summary>
    public static IEnumerable<BatBaseData> Bats() =>
        from tier in Enumerable.Range(1, Tiers)
        from ability in Enumerable.Range(1, BatAbilities)
        let idx = BatAbilities * (tier - 1) + ability
        let second = ability == Timing ? Math.Max(tier - 1, 1) : tier - 1
        select new BatBaseData
        {
            Idx = idx,
            NameId = Rows.Name("BatBaseData", idx),
            AbilityTypeA = Offered(ability),
            AbilityTypeALevel = (short)tier,
            AbilityTypeB = (short)(second > 0 ? Offered(Following(ability, 3, BatAbilities)) : 0),
            AbilityTypeBLevel = (short)second,
            AbilityTypeC = (short)(tier == 3 ? Offered(Following(ability, 6, BatAbilities)) : 0),
            AbilityTypeCLevel = (short)(tier == 3 ? 1 : 0),
            IconTag = Rows.Picture("Bat", idx),
            Display = 1,
        };

    public static IEnumerable<BallAbilityBaseData> BallAbilityBase() =>
        Enumerable.Range(1, BallAbilities).Select(idx => new BallAbilityBaseData
        {
            Idx = idx,
            NameId = Rows.Name("BallAbilityBaseData", idx),
            DescId = Rows.Desc("BallAbilityBaseData", idx),
            IconTag = Rows.Picture("BallAbility", idx),
        });

    public static IEnumerable<BallAbilityLevelData> BallAbilityLevels()
    {
        // A slower gauge, a ball that is hard to lift, a wider perfect zone, no missed pitch.
        (short Effect, int[] Values)[] abilities =
            [(1, [3, 2, 1]), (2, [-300, -500, -800]), (3, [1000, 2000, 3000]), (5, [1, 1, 1])];
        return from ability in Enumerable.Range(1, BallAbilities)
               from level in Enumerable.Range(1, Tiers)
               select new BallAbilityLevelData
               {
                   Idx = ability,
                   Level = (short)level,
                   Effect1Id = abilities[ability - 1].Effect,
                   Effect1Value = abilities[ability - 1].Values[level - 1],
               };
    }

    public static IEnumerable<BallBaseData> Balls() =>
        from tier in Enumerable.Range(1, Tiers)
        from ability in Enumerable.Range(1, BallAbilities)
        let idx = BallAbilities * (tier - 1) + ability
        select new BallBaseData
        {
            Idx = idx,
            NameId = Rows.Name("BallBaseData", idx),
            AbilityTypeA = (short)ability,
            AbilityTypeALevel = (short)tier,
            AbilityTypeB = (short)(tier >= 2 ? Following(ability, 1, BallAbilities) : 0),
            AbilityTypeBLevel = (short)(tier - 1),
            IconTag = Rows.Picture("Ball", idx),
            TextureTag = Rows.Picture("Ball", idx),
            Display = 1,
        };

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

    private static int GearIdx(int type, int rarity) => 2001 + Rarities * (type - 1) + rarity - 1;

    private static short Offered(int ability) => (short)(ability == Timing ? Eye : ability);

    private static int Following(int ability, int steps, int count) => 1 + (ability - 1 + steps) % count;

    private static GearLevelBalanceData GearAtLevel(int type, int rarity, int level)
    {
        var effect = Math.Min(level + 2 * rarity - 2, 20);
        var skills = Array.ConvertAll(gearSkills[type - 1], InGameValue.changeSkillIndex);
        return new GearLevelBalanceData
        {
            Idx = GearIdx(type, rarity),
            Level = (short)level,
            LvupLevel = (short)(level < Rows.TopLevel ? level + 1 : 0),
            LvupExp = Cards.LevelUp(level, rarity: 1).Copies,
            LvupGamemoney = Cards.LevelUp(level, rarity).Coins,
            Effect1Type = gearStatistics[type - 1],
            Effect1Value = effect,
            Effect2Type = type == Staff ? 17 : 9,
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

        int SkillLevel(int slot) => level >= gearSkillOpens[slot] ? Skills.LevelAt(1 + level - gearSkillOpens[slot]) : 0;

        int SkillLift(int slot) => Enumerable.Range(level + 1, Math.Max(Rows.TopLevel - level, 0))
            .FirstOrDefault(next => next >= gearSkillOpens[slot] && (next - gearSkillOpens[slot]) % 3 == 0);
    }
}

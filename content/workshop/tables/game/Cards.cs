/*
 * Builds the player cards, their abilities at each level, the cost of levelling up and the launch
 * angles of hitters. All makes the cards once from the number ranges of hitters, pitchers and
 * starters, and the sorted array they end in feeds the other tables. Levelled first hands every
 * card its skill, then AtLevel combines abilities, cost and skill for each level. The order of the
 * cards matters, since skills are dealt in turn: a card added or moved can change the skills of
 * those after it.
 */
using baseballplay;
using static baseballplay.SkillIndex;
using static LateInnings.GameDefine;

namespace LateInnings.Workshop;

/// <summary>
/// Player cards. Each stadium opens twelve, one for every place in the field and four pitchers; the starting team belongs
/// to the first. Everything but the people themselves follows from a card's number.
/// </summary>
internal static class Cards
{
    private const int Pitcher = (int)ePlayerPosition.SP, Catcher = (int)ePlayerPosition.C, ShortStop = (int)ePlayerPosition.Ss;
    private const int FirstBase = (int)ePlayerPosition.B1, SecondBase = (int)ePlayerPosition.B2;
    private const int ThirdBase = (int)ePlayerPosition.B3, LeftField = (int)ePlayerPosition.Lf;
    private const int CenterField = (int)ePlayerPosition.Cf, RightField = (int)ePlayerPosition.Rf;

    /// <summary>
    /// 64 numbers, eight for each of eight stadiums. Together with the 32 pitchers and the starters
    /// 51 to 62 they cover 1 to 108 without gap or overlap; a number listed twice would make
    /// ToDictionary in HandOutSkills throw.
    /// </summary>
    private static readonly int[] hitters =
        [.. Enumerable.Range(1, 30), .. Enumerable.Range(63, 15), .. Enumerable.Range(87, 19)];
    private static readonly int[] pitchers =
        [.. Enumerable.Range(31, 20), .. Enumerable.Range(78, 9), .. Enumerable.Range(106, 3)];
    private static readonly int[] hitterRarities = [1, 1, 2, 2, 2, 3, 3, 4];

    // Normal 1, heavy 2, slim 3, small 4, by place and by the stadium's number modulo 4.
    private static readonly Dictionary<int, int[]> bodies = new()
    {
        [Pitcher] = [1, 3, 1, 3],
        [Catcher] = [2, 1, 2, 1],
        [FirstBase] = [2, 1, 2, 3],
        [SecondBase] = [4, 3, 1, 4],
        [ThirdBase] = [1, 2, 1, 3],
        [ShortStop] = [3, 4, 1, 3],
        [LeftField] = [1, 2, 3, 1],
        [CenterField] = [3, 4, 3, 1],
        [RightField] = [1, 3, 2, 1],
    };

    // What a place asks for: contact, power, vision, fielding, throwing, speed.
    private static readonly Dictionary<int, int[]> talents = new()
    {
        [Catcher] = [-2, 4, -2, 4, 10, -14],
        [FirstBase] = [2, 10, 0, -4, -4, -4],
        [SecondBase] = [6, -10, 2, 6, -6, 2],
        [ThirdBase] = [2, 8, -2, 0, 4, -12],
        [ShortStop] = [0, -8, -2, 10, 4, -4],
        [LeftField] = [2, 8, 0, -6, -4, 0],
        [CenterField] = [2, -8, 0, 4, -4, 6],
        [RightField] = [0, 6, -2, -4, 8, -8],
    };

    private static readonly SkillIndex[] catcherSkills =
        [NaturlaBornC, CatcherDefender, UnderDog, BuntMaster, RunnerPickoffDefense];
    private static readonly SkillIndex[] infieldSkills =
    [
        NaturalBornIF, Concentration, StableFielding, RunnerSprinter, DivingCatch, GuessBreakingBall, RunnerDoublePlayBreaker,
        DashThrow, LineDrive, RunnerSprintTo1B, QuickThrow, RightPitcher,
    ];
    private static readonly SkillIndex[] outfieldSkills =
    [
        NaturalBornOF, WalkOff, JumpCatch, RunnerOneMoreBase, HomerunSteal, LeftPitcher, PowerThrow, RunnerRush, PerfectFielding,
        ZeroZeroFocus, ThoroughPreparation, RunnerTheSteal, CompleteFinish, Pressure,
    ];
    private static readonly SkillIndex[] pitcherSkills =
    [
        HeadToHead, Anomalous, GetaHeadStart, Closer, GrounderPitcher, StrikeCount, KnucleBall, BallMixing, TwoSeam,
        SetPositionPitch, Fork, DesireToWin, PitcherBuntFielding, PitcherReaction,
    ];
    private static readonly SkillIndex[] legendPitcherSkills = [RisingFast, _12_6Curve, Frisbee, HardSinker];

    /// <summary>
    /// Static fields are set in the order they are written, and All reads the number ranges, the
    /// rarities and the bodies. This field has to stay below them, or they would still be null when
    /// it runs.
    /// </summary>
    private static readonly CardBaseData[] cards = [.. All().OrderBy(card => card.Idx)];

    public static IEnumerable<CardBaseData> Base() => cards;

    public static IEnumerable<CardLevelBalanceData> Levelled()
    {
        // Dealt once, ahead of the query, so that a card keeps the same skill, and a pitcher the
        // same breaking pitches, through all levels.
        var skills = HandOutSkills();
        return from card in cards
               from level in Enumerable.Range(1, Rows.TopLevel)
               select AtLevel(card, level, skills[card.Idx]);
    }

    /// <summary>The cards that a stadium opens, best first. Starters are there from the beginning.</summary>
    public static IEnumerable<CardBaseData> NewAt(int stadium) => cards
        .Where(card => card.Stadium == stadium && !IsStarter(card.Idx))
        .OrderByDescending(card => card.Rarity);

    /// <summary>The angles at which batted balls rise: everybody's, then those of each hitter.</summary>
    public static IEnumerable<StatusValueLaunchAngle> LaunchAngles()
    {
        // The row for everybody has card 0 and no leaning. The hitters follow with Idx from 1,
        // which is a running number and not the card's.
        yield return LaunchAngle(0, 0);
        var idx = 1;
        foreach (var card in cards.Where(card => card.DefenseType != Pitcher))
        {
            // Level 1 will do, because strength is in both abilities and cancels out: only the
            // talent of the place and the card's own leaning remain. Pitchers have to be left out,
            // as talents has no entry for them.
            var strength = Abilities(card, 1);
            yield return LaunchAngle(idx++, card.Idx, strength.AbilPower - strength.AbilContact);
        }
    }

    /// <summary>What the next level costs: copies of the card, and coins.</summary>
    public static (int Copies, int Coins) LevelUp(int level, int rarity)
    {
        if (level == Rows.TopLevel)
            return (0, 0);
        int[] copiesFor = [1, 4, 16, 50];
        int[] halfCoins = [2, 3, 4, 6];
        // The full count is divided by the share of the rarity and rounded up, so at least one
        // copy is always asked for. At level 3 and rarity 2 the count is 7, a quarter of it rounds
        // up to 2, and the coins are 45 * 3 * 4 * 3 = 1620.
        var copies = level * (level + 1) / 2 + 1;
        var share = copiesFor[rarity - 1];
        return ((copies + share - 1) / share, 45 * level * (level + 1) * halfCoins[rarity - 1]);
    }

    /// <summary>
    /// Also ends the loop in All that makes the starters, which begins at 51. Starters count as
    /// cards of stadium 1, so NewAt needs this test to keep them out of what that stadium opens.
    /// </summary>
    private static bool IsStarter(int idx) => idx is >= 51 and <= 62;

    private static IEnumerable<CardBaseData> All()
    {
        for (var k = 0; k < hitters.Length; k++)
        {
            var (stadium, place) = (1 + k / 8, Catcher + k % 8);
            // Eight places in a row reach all eight rarities of the list, so each stadium has
            // exactly one hitter of rarity 4. The shift of 3 for each stadium moves him to another
            // place, 6 in the first and 3 in the second, and over eight stadiums every place gets
            // one.
            yield return Card(hitters[k], stadium, place, hitterRarities[(place - 2 + 3 * stadium) % 8]);
        }
        for (var k = 0; k < pitchers.Length; k++)
            yield return Card(pitchers[k], 1 + k / 4, Pitcher, 1 + k % 4);
        // The first eight starters fill places 2 to 9 and the last four are pitchers, all of
        // rarity 1.
        for (var idx = 51; IsStarter(idx); idx++)
            yield return Card(idx, 1, idx < 59 ? idx - 49 : Pitcher, 1);
    }

    /// <summary>
    /// The number on the back lies between 1 and 99. As 37 and 99 have no common divisor, numbers
    /// repeat only for cards 99 apart, such as 1 and 100, which both wear 38.
    /// </summary>
    private static CardBaseData Card(int idx, int stadium, int place, int rarity) => new()
    {
        Idx = idx,
        NameId = Rows.Name("CardBaseData", idx),
        DescId = Rows.Desc("CardBaseData", idx),
        Backnumber = (short)(1 + 37 * idx % 99),
        Rarity = (byte)rarity,
        Hand = (byte)(IsLeftHanded(idx, place) ? 1 : 2),
        Stadium = (short)stadium,
        StartLevel = 1,
        CardType = (short)(place == Pitcher ? 2 : 1),
        DefenseType = (short)place,
        BodyType = (short)bodies[place][stadium % 4],
        BodyInType = (short)bodies[place][stadium % 4],
        PortraitTag = Rows.Picture("Player", idx),
        SpineTag = Rows.Picture("Player", idx),
        RaceType = (short)(idx % 4),
        DefenseTypeDefault = (short)PlacesOf(place, rarity),
    };

    private static bool IsLeftHanded(int idx, int place) => place switch
    {
        Pitcher => idx % 3 == 0,
        FirstBase or LeftField or CenterField or RightField => idx % 2 == 1,
        _ => false,
    };

    /// <summary>
    /// The order of the cases matters: pitchers come first, so that one of rarity 4 remains a
    /// pitcher, and catchers come before the test for the infield, which would include them too.
    /// Rarity 3 adds a second group of places and rarity 4 opens all.
    /// </summary>
    private static DefenseTypeDefault PlacesOf(int place, int rarity) => (place, rarity) switch
    {
        (Pitcher, _) => DefenseTypeDefault.P,
        (_, 4) => DefenseTypeDefault.ALL,
        (Catcher, 3) => DefenseTypeDefault.IF_C,
        (Catcher, _) => DefenseTypeDefault.C,
        ( <= ShortStop, 3) => DefenseTypeDefault.IF_OF,
        ( <= ShortStop, _) => DefenseTypeDefault.IF,
        (_, 3) => DefenseTypeDefault.OF_C,
        _ => DefenseTypeDefault.OF,
    };

    private static CardLevelBalanceData AtLevel(CardBaseData card, int level, SkillIndex skill)
    {
        var row = card.DefenseType == Pitcher ? PitcherAbilities(card, level, skill) : Abilities(card, level);
        row.Idx = card.Idx;
        row.Level = (short)level;
        // 0 marks that no level follows, in step with LevelUp, which then asks for neither copies
        // nor coins.
        row.LvupLevel = (short)(level < Rows.TopLevel ? level + 1 : 0);
        (row.LvupExp, row.LvupGamemoney) = LevelUp(level, card.Rarity);
        row.Skill1Id = InGameValue.changeSkillIndex(skill);
        row.Skill1Lv = (short)Skills.LevelAt(level);
        row.Skill1Lvup = (short)Skills.NextLift(level);
        return row;
    }

    /// <summary>
    /// A level is worth as much as two stadiums, and a rarity as much as three. The weakest card
    /// starts at 34 and the strongest, of rarity 4 in stadium 8, at 66.
    /// </summary>
    private static int Strength(CardBaseData card, int level) =>
        28 + 6 * card.Rarity + 2 * (card.Stadium - 1) + 4 * (level - 1);

    private static CardLevelBalanceData Abilities(CardBaseData card, int level)
    {
        var strength = Strength(card, level);
        // The six talents of each place add up to 0, and the leaning only moves points between
        // contact and power. Hitters of equal strength therefore have equal totals; keep the sum
        // at 0 when changing a row.
        var talent = talents[card.DefenseType];
        // One in three hits for power, one in three for contact.
        var leaning = (card.Idx % 3) switch { 1 => 4, 2 => -4, _ => 0 };
        return new CardLevelBalanceData
        {
            AbilContact = (short)(strength + talent[0] - leaning),
            AbilPower = (short)(strength + talent[1] + leaning),
            AbilVision = (short)(strength + talent[2]),
            AbilFielding = (short)(strength + talent[3]),
            AbilThrowing = (short)(strength + talent[4]),
            AbilSpeed = (short)(strength + talent[5]),
        };
    }

    private static CardLevelBalanceData PitcherAbilities(CardBaseData card, int level, SkillIndex skill)
    {
        var strength = Strength(card, level);
        int[] breakingPitches = [2, 2, 3, 4];
        // The pitch that belongs to the skill comes first, so that a pitcher with such a skill
        // does throw it; otherwise the card's number chooses.
        var first = BreakingPitchOf(skill) ?? card.Idx % 4;
        var pitches = new short[4];
        // Rarity sets how many pitches are filled, going round from the first, each 2 weaker than
        // the last; the others stay 0. With strength 46, rarity 3 and TwoSeam, the sinker gets 48,
        // the slider 46, the curve 44 and the change-up 0.
        for (var i = 0; i < breakingPitches[card.Rarity - 1]; i++)
            pitches[(first + i) % 4] = (short)(strength + 2 - 2 * i);
        return new CardLevelBalanceData
        {
            AbilContact = (short)(10 + strength / 5),
            AbilPower = (short)(10 + strength / 5),
            AbilVision = (short)(10 + strength / 5),
            AbilFielding = (short)strength,
            AbilThrowing = (short)strength,
            AbilSpeed = (short)(strength / 2),
            AbilControl = (short)strength,
            AbilFastball = (short)(strength + 4),
            AbilSlider = pitches[0],
            AbilCurve = pitches[1],
            AbilChangeup = pitches[2],
            AbilSinker = pitches[3],
            AbilPickoff = 8,
        };
    }

    /// <summary>The breaking pitch that a skill makes special: slider 0, curve 1, change-up 2, sinker 3.</summary>
    private static int? BreakingPitchOf(SkillIndex skill) => skill switch
    {
        Frisbee => 0,
        _12_6Curve => 1,
        KnucleBall => 2,
        TwoSeam or Fork or HardSinker => 3,
        _ => null,
    };

    /// <summary>Each card has one skill. The cards of a group take theirs in turn.</summary>
    private static Dictionary<int, SkillIndex> HandOutSkills()
    {
        // New turns on every call, so that dealing again gives the same result.
        var (catcher, infield, outfield) = (new Turns(catcherSkills), new Turns(infieldSkills), new Turns(outfieldSkills));
        var (pitcher, legendPitcher) = (new Turns(pitcherSkills), new Turns(legendPitcherSkills));
        var (shortStops, secondBasemen) = (0, 0);
        // The cases have side effects: Next moves a group on, and the counters rise only when a
        // card reaches their case. Rarity 4 is tested first, so those cards use up neither a turn
        // nor a count. The third and sixth of the remaining shortstops get Compatibility, and the
        // others fall through to the infield's turns.
        return cards.ToDictionary(card => card.Idx, card => card switch
        {
            { Rarity: 4, DefenseType: Catcher } => FieldCommander,
            { Rarity: 4, DefenseType: FirstBase or ThirdBase } => Bombing,
            { Rarity: 4, DefenseType: SecondBase or ShortStop } => HustlePlay,
            { Rarity: 4, DefenseType: LeftField or RightField } => Assist,
            { Rarity: 4, DefenseType: CenterField } => RunnerFullSprint,
            { Rarity: 4 } => legendPitcher.Next(),
            { DefenseType: Pitcher } => pitcher.Next(),
            { DefenseType: Catcher } => catcher.Next(),
            // Every third man around second base works best with his neighbour.
            { DefenseType: ShortStop } when ++shortStops % 3 == 0 => Compatibility,
            { DefenseType: SecondBase } when ++secondBasemen % 3 == 0 => Compatibility2,
            { DefenseType: <= ShortStop } => infield.Next(),
            _ => outfield.Next(),
        });
    }

    /// <summary>
    /// A positive leaning means more power than contact and narrows fly balls to 20 to 45 degrees;
    /// a negative one lowers the top of line drives from 43 to 35. At exactly 0, as for a first
    /// baseman who leans to contact (8 - 8), the middle values apply.
    /// </summary>
    private static StatusValueLaunchAngle LaunchAngle(int idx, int card, int leaning = 0) => new()
    {
        Idx = idx,
        CardRefid = card,
        FlyOffset = leaning switch { > 0 => 8, < 0 => 13, _ => 10 },
        FlyOffsetMin = leaning switch { > 0 => 8, < 0 => 13, _ => 10 },
        FlyOffsetGab = 8,
        GrounderOffset = 2,
        GrounderOffsetMin = 2,
        GrounderOffsetGab = -8,
        HighFlyAngleMin = 34,
        HighFlyAngleMax = 62,
        FlyAngleMin = leaning > 0 ? 20 : 15,
        FlyAngleMax = leaning > 0 ? 45 : 48,
        DeepGrounderAngleMin = -50,
        DeepGrounderAngleMax = 25,
        GrounderAngleMin = -30,
        GrounderAngleMax = 5,
        FastGrounderAngleMin = -20,
        FastGrounderAngleMax = 15,
        LinedriveAngleMin = 10,
        LinedriveAngleMax = leaning < 0 ? 35 : 43,
    };

    private sealed class Turns(SkillIndex[] skills)
    {
        private int taken;

        public SkillIndex Next() => skills[taken++ % skills.Length];
    }
}

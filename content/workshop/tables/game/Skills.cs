/*
 * Builds the skill tables: Base has a row per skill with its types and counters, Levelled a row
 * per skill and level with chances and effects. Both start from the numbers in all, and
 * InGameValue.changeSkillIndex turns a number into the SkillIndex that the switches test, and
 * back. Types come partly from the range a number lies in and partly from named exceptions.
 * LevelAt turns an owner's level into a skill level, and the gear in Items relies on it as well.
 */
using baseballplay;
using static baseballplay.SkillIndex;
using static LateInnings.SkillStatType;

namespace LateInnings.Workshop;

/// <summary>Skills: what they do at each level, and which of them counter each other.</summary>
internal static class Skills
{
    /// <summary>
    /// Owner levels 1 to 3 give skill level 1, 4 gives 2 and 13 gives 5, so LevelAt stays within
    /// this limit up to owner level 15. NextLift compares with it: owner level 5 leads to 7, and 13
    /// to 0.
    /// </summary>
    public const int Levels = 5;

    /// <summary>
    /// Range takes a start and a count, so the groups are 10101 to 10110, 10201 to 10212, 10301 to
    /// 10318, 10401 to 10407 and 10501 to 10509. TypeOf and InGameTypeOf rely on these hundreds.
    /// </summary>
    private static readonly int[] all =
    [
        .. Enumerable.Range(10101, 10), .. Enumerable.Range(10201, 12), .. Enumerable.Range(10301, 18),
        .. Enumerable.Range(10401, 7), .. Enumerable.Range(10501, 9),
    ];

    /// <summary>
    /// CounterskillId is the skill whose effect this one takes away; the two weak ids are those
    /// that do so to it. PerfectFielding names Pressure, and Pressure has PerfectFielding as its
    /// weak id. Missing ones are 0, and a third answer would not be written.
    /// </summary>
    public static IEnumerable<SkillBaseData> Base() => all.Select(idx => new SkillBaseData
    {
        Idx = idx,
        NameId = Rows.Name("SkillBaseData", idx),
        DescId = Rows.Desc("SkillBaseData", idx),
        SkillType = (short)TypeOf(idx),
        CounterskillId = AnsweredBy(idx),
        CounterskillWeakId = AnswersTo(idx).ElementAtOrDefault(0),
        CounterskillWeak2Id = AnswersTo(idx).ElementAtOrDefault(1),
        IconTag = Rows.Picture("Skill", idx),
        IngameSkillType = (short)InGameTypeOf(idx),
    });

    public static IEnumerable<SkillLevelData> Levelled() =>
        from idx in all
        from level in Enumerable.Range(1, Levels)
        select AtLevel(idx, level);

    /// <summary>The level of a card's or gear's skill, of which there are five for thirteen levels.</summary>
    public static int LevelAt(int ownerLevel) => 1 + (ownerLevel - 1) / 3;

    /// <summary>The owner's level that lifts the skill next; 0 when there is none.</summary>
    public static int NextLift(int ownerLevel) => LevelAt(ownerLevel) < Levels ? LevelAt(ownerLevel) * 3 + 1 : 0;

    /// <summary>
    /// Named skills come before the number rules, which would otherwise claim them. For the rest
    /// the hundreds digit is cast to the type, as in 10207 / 100 % 10 = 2, so the enum's values
    /// have to keep in step with the groups.
    /// </summary>
    private static GameDefine.eSkillType TypeOf(int idx) => InGameValue.changeSkillIndex(idx) switch
    {
        Assist or HustlePlay or FieldCommander => GameDefine.eSkillType.FIELDING,
        Bombing => GameDefine.eSkillType.BATTING,
        RunnerFullSprint => GameDefine.eSkillType.RUNNING,
        _ when idx > 10500 => GameDefine.eSkillType.PITCHING,
        _ => (GameDefine.eSkillType)(idx / 100 % 10),
    };

    /// <summary>
    /// Arms are tried from the top, so each limit sees only what the earlier ones left: below 10400
    /// means the 103 group without its named skills. BuntMaster, LineDrive and Pressure have to
    /// stand before the 10300 limit to be exempt from it. The last arm takes what remains of the
    /// 105 group.
    /// </summary>
    private static GameDefine.InGameSkillType InGameTypeOf(int idx) => InGameValue.changeSkillIndex(idx) switch
    {
        BuntMaster or LineDrive => GameDefine.InGameSkillType.BATTING,
        Pressure => GameDefine.InGameSkillType.BATTING_DEBUFF,
        _ when idx < 10300 => GameDefine.InGameSkillType.STAT_INCREASE,
        NaturlaBornC or StableFielding or ThoroughPreparation or PerfectFielding => GameDefine.InGameSkillType.DEFENSE,
        DashThrow or QuickThrow or PowerThrow or CatcherDefender => GameDefine.InGameSkillType.THROWING,
        _ when idx < 10400 => GameDefine.InGameSkillType.FIELDING,
        _ when idx < 10500 => GameDefine.InGameSkillType.RUNNING,
        Assist or HustlePlay => GameDefine.InGameSkillType.LEGEND_THROWING,
        Bombing => GameDefine.InGameSkillType.LEGEND_BATTING,
        FieldCommander => GameDefine.InGameSkillType.LEGEND_FIELDING,
        RunnerFullSprint => GameDefine.InGameSkillType.LEGEND_RUNNING,
        _ => GameDefine.InGameSkillType.LEGEND_STAT_INCREASE,
    };

    /// <summary>What takes a skill's effect away in a match.</summary>
    private static int[] AnswersTo(int idx) => Array.ConvertAll<SkillIndex, int>(
        InGameValue.changeSkillIndex(idx) switch
        {
            Pressure => [PerfectFielding],
            RunnerDoublePlayBreaker => [Compatibility, Compatibility2],
            RunnerSprintTo1B => [DashThrow, QuickThrow],
            RunnerRush => [CatcherDefender],
            _ => [],
        },
        InGameValue.changeSkillIndex);

    /// <summary>
    /// Searches AnswersTo in reverse. Where a skill answers several, the lowest number wins, since
    /// all is in rising order; where it answers none, the result is 0.
    /// </summary>
    private static int AnsweredBy(int idx) => all.FirstOrDefault(other => AnswersTo(other).Contains(idx));

    private static SkillLevelData AtLevel(int idx, int level)
    {
        // Batting and pitching skills have the full chance at each level, while the others go from
        // 5000 at level 1 to 9000 at level 5.
        var alwaysReady = TypeOf(idx) is GameDefine.eSkillType.BATTING or GameDefine.eSkillType.PITCHING;
        var row = new SkillLevelData
        {
            Idx = idx,
            Level = (short)level,
            ActivateChance = alwaysReady ? 10000 : 4000 + 1000 * level,
            SuccessChance = 10000,
        };
        // Only the first two effects are written, so a third in EffectsOf would be lost; fields
        // without an effect keep their default of 0.
        var effects = EffectsOf(idx, level);
        if (effects.Length > 0)
            (row.Effect1Id, row.Effect1Value) = ((short)effects[0].Stat, effects[0].Value);
        if (effects.Length > 1)
            (row.Effect2Id, row.Effect2Value) = ((short)effects[1].Stat, effects[1].Value);
        return row;
    }

    /// <summary>Statistics and hundredths of a per cent. Skills without any act by being owned or fired; what grows is how often they show.</summary>
    private static (SkillStatType Stat, int Value)[] EffectsOf(int idx, int level)
    {
        // From level 1 to 5 usual goes from 500 to 1300 and strong from 700 to 1500, that is from
        // 5 to 13 and from 7 to 15 per cent.
        var usual = 300 + 200 * level;
        var strong = 500 + 200 * level;
        // A skill without an arm, such as RunnerRush, gets an empty array and still has its level
        // rows, with chances but no effects.
        return InGameValue.changeSkillIndex(idx) switch
        {
            Concentration => [(CONTACT_PER, 100 * level), (POWER_PER, 100 * level)],
            WalkOff or RightPitcher or ZeroZeroFocus or UnderDog or LeftPitcher => [(CONTACT_PER, usual), (POWER_PER, usual)],
            GuessBreakingBall => [(CONTACT_PER, usual), (VISION_PER, usual)],
            LineDrive => [(EXITVELOCITY_PER, 300 + 100 * level)],
            Pressure => [(OPPONENTERROR_PER, 1500 + 500 * level)],
            HeadToHead or Anomalous or GetaHeadStart or Closer or GrounderPitcher or StrikeCount or SetPositionPitch or DesireToWin =>
                [(CONTROL_PER, usual), (BREAK_PER, usual)],
            KnucleBall => [(CHANGEUP_PER, strong)],
            BallMixing => [(FASTBALL_PER, usual), (BREAK_PER, usual)],
            TwoSeam or Fork or HardSinker => [(SINKER_PER, strong)],
            NaturalBornIF or NaturlaBornC or StableFielding or ThoroughPreparation => [(FIELDING_PER, usual)],
            NaturalBornOF or CompleteFinish or CatcherDefender => [(THROWING_PER, usual)],
            Assist => [(THROWINGSPEED_PER, usual)],
            RunnerOneMoreBase or RunnerSprinter or RunnerFullSprint => [(RUNNING_PER, 500 + 100 * level)],
            Bombing => [(EXITVELOCITY_PER, usual)],
            RisingFast => [(FASTBALL_PER, strong)],
            _12_6Curve => [(CURVE_PER, strong), (FIELDING_PER, 500 + 100 * level)],
            Frisbee => [(SLIDER_PER, strong)],
            _ => [],
        };
    }
}

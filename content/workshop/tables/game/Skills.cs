namespace LateInnings.Workshop;

/// <summary>Skills: what they do at each level, and which of them counter each other.</summary>
internal static class Skills
{
    public const int Levels = 5;

    private static readonly int[] all =
    [
        .. Enumerable.Range(10101, 10), .. Enumerable.Range(10201, 12), .. Enumerable.Range(10301, 18),
        .. Enumerable.Range(10401, 7), .. Enumerable.Range(10501, 9),
    ];

    // Statistics that skills change, as StatBaseData counts them.
    private const short Fielding = 2, Throwing = 4, Running = 6, Vision = 8, Contact = 10, Power = 12, Control = 14;
    private const short Fastball = 18, Slider = 20, Curve = 22, ChangeUp = 24, Sinker = 26, Break = 28;
    private const short OpponentError = 29, ExitVelocity = 30, ThrowingSpeed = 31;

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

    private static GameDefine.eSkillType TypeOf(int idx) => idx switch
    {
        10501 or 10502 or 10504 => GameDefine.eSkillType.FIELDING,
        10503 => GameDefine.eSkillType.BATTING,
        10505 => GameDefine.eSkillType.RUNNING,
        > 10500 => GameDefine.eSkillType.PITCHING,
        _ => (GameDefine.eSkillType)(idx / 100 % 10),
    };

    private static GameDefine.InGameSkillType InGameTypeOf(int idx) => idx switch
    {
        10108 or 10109 => GameDefine.InGameSkillType.BATTING,
        10110 => GameDefine.InGameSkillType.BATTING_DEBUFF,
        < 10300 => GameDefine.InGameSkillType.STAT_INCREASE,
        >= 10304 and <= 10306 or 10317 => GameDefine.InGameSkillType.DEFENSE,
        10313 or 10315 or 10316 or 10318 => GameDefine.InGameSkillType.THROWING,
        < 10400 => GameDefine.InGameSkillType.FIELDING,
        < 10500 => GameDefine.InGameSkillType.RUNNING,
        10501 or 10502 => GameDefine.InGameSkillType.LEGEND_THROWING,
        10503 => GameDefine.InGameSkillType.LEGEND_BATTING,
        10504 => GameDefine.InGameSkillType.LEGEND_FIELDING,
        10505 => GameDefine.InGameSkillType.LEGEND_RUNNING,
        _ => GameDefine.InGameSkillType.LEGEND_STAT_INCREASE,
    };

    /// <summary>What takes a skill's effect away in a match.</summary>
    private static int[] AnswersTo(int idx) => idx switch
    {
        10110 => [10317],
        10404 => [10312, 10314],
        10405 => [10313, 10315],
        10406 => [10318],
        _ => [],
    };

    private static int AnsweredBy(int idx) => all.FirstOrDefault(other => AnswersTo(other).Contains(idx));

    private static SkillLevelData AtLevel(int idx, int level)
    {
        var alwaysReady = TypeOf(idx) is GameDefine.eSkillType.BATTING or GameDefine.eSkillType.PITCHING;
        var row = new SkillLevelData
        {
            Idx = idx,
            Level = (short)level,
            ActivateChance = alwaysReady ? 10000 : 4000 + 1000 * level,
            SuccessChance = 10000,
        };
        var effects = EffectsOf(idx, level);
        if (effects.Length > 0)
            (row.Effect1Id, row.Effect1Value) = effects[0];
        if (effects.Length > 1)
            (row.Effect2Id, row.Effect2Value) = effects[1];
        return row;
    }

    /// <summary>Statistics and hundredths of a per cent. Skills without any act by being owned or fired; what grows is how often they show.</summary>
    private static (short Stat, int Value)[] EffectsOf(int idx, int level)
    {
        var usual = 300 + 200 * level;
        var strong = 500 + 200 * level;
        return idx switch
        {
            10101 => [(Contact, 100 * level), (Power, 100 * level)],
            10102 or 10103 or 10104 or 10106 or 10107 => [(Contact, usual), (Power, usual)],
            10105 => [(Contact, usual), (Vision, usual)],
            10109 => [(ExitVelocity, 300 + 100 * level)],
            10110 => [(OpponentError, 1500 + 500 * level)],
            >= 10201 and <= 10206 or 10210 or 10212 => [(Control, usual), (Break, usual)],
            10207 => [(ChangeUp, strong)],
            10208 => [(Fastball, usual), (Break, usual)],
            10209 or 10211 or 10509 => [(Sinker, strong)],
            10302 or 10304 or 10305 or 10306 => [(Fielding, usual)],
            10301 or 10303 or 10318 => [(Throwing, usual)],
            10501 => [(ThrowingSpeed, usual)],
            10401 or 10402 or 10505 => [(Running, 500 + 100 * level)],
            10503 => [(ExitVelocity, usual)],
            10506 => [(Fastball, strong)],
            10507 => [(Curve, strong), (Fielding, 500 + 100 * level)],
            10508 => [(Slider, strong)],
            _ => [],
        };
    }
}

/*
 * Gathers how a player bats, pitches and behaves, so that the patterns can be saved through
 * UserHabbitSaveRequest. A match begins with collectInit on the habit, batting and pitching
 * records; during play collectCase and collectUse raise the habit counters, provided
 * Mode.bUserPatternCollect is on. The batting and pitching tables have a slot for each level of
 * batter, and Levels both fills those slots and checks them. Batting slots are not ready for use
 * until collectInit or a deserializer has filled them.
 */
namespace LateInnings;

public class UserHabbitSaveRequest
{
    public UserPatternDto? userPatternDto;
}

public class UserPatternDto
{
    public UserHabitPatternDto? Habit;
    public UserBattingPatternDto? Batting;
    public UserPitchingPatternDto? Pitching;
}

public class UserHabitPatternDto
{
    /// <summary>
    /// The entries exist from construction, so habits can be counted without a null check even
    /// before collectInit has run.
    /// </summary>
    public UserBotHabbitData good_emoji = new();
    public UserBotHabbitData bad_emoji = new();
    public UserBotHabbitData neutral_emoji = new();
    public UserBotHabbitData cunning_emoji = new();
    public UserBotHabbitData respond_emoji = new();
    public UserBotHabbitData repeat_emoji = new();
    public UserBotHabbitData batflip = new();
    public UserBotHabbitData overrun = new();
    public UserBotHabbitData steal = new();
    public UserBotHabbitData pickoff = new();
    public UserBotHabbitData batuse = new();
    public UserBotHabbitData balluse = new();
    public UserBotHabbitData batting_start_count = new();

    /// <summary>Begins a match. What only the server counts is kept.</summary>
    public void collectInit()
    {
        // The array holds references to the same objects as the fields, so zeroing through it
        // changes the fields themselves. An entry must be listed here to be zeroed, and none of
        // those listed may be null, or the loop below throws.
        UserBotHabbitData[] counted =
        [
            good_emoji, bad_emoji, neutral_emoji, cunning_emoji, respond_emoji, repeat_emoji, batflip, overrun, steal,
            pickoff, batuse,
        ];
        foreach (var habit in counted)
            habit.count = habit.use = 0;
    }

    /// <summary>The player had a chance to show the habit.</summary>
    public void collectCase(HabbitPattern pattern, bool bMyTurn)
    {
        // Raises count, the number of chances. With two chances to steal and one taken, count ends
        // at 2 and use at 1.
        if (Find(pattern, bMyTurn) is { } habit)
            habit.count++;
    }

    /// <summary>The player showed the habit.</summary>
    public void collectUse(HabbitPattern pattern, bool bMyTurn)
    {
        // Raises use and leaves count alone, so the caller must also report the chance through
        // collectCase, or use can outgrow count. A pattern that Find does not accept is dropped
        // silently.
        if (Find(pattern, bMyTurn) is { } habit)
            habit.use++;
    }

    /// <summary>
    /// Gives the live entry, not a copy, so the caller's increment lands in the record. Null comes
    /// back when collecting is off, when the pattern has no entry here, or when it does not fit the
    /// side: Steal with batting false fails its guard and falls to the last arm, as does PickOff
    /// with batting true. The four emoji patterns count on either side.
    /// </summary>
    private UserBotHabbitData? Find(HabbitPattern pattern, bool batting) => !Mode.bUserPatternCollect ? null : pattern switch
    {
        HabbitPattern.Good_Emoji => good_emoji,
        HabbitPattern.Bad_Emoji => bad_emoji,
        HabbitPattern.Emoji_Respond => respond_emoji,
        HabbitPattern.Emoji_Duplicate => repeat_emoji,
        HabbitPattern.OverRun when batting => overrun,
        HabbitPattern.Steal when batting => steal,
        HabbitPattern.BatUse when batting => batuse,
        HabbitPattern.BallUse when batting => balluse,
        HabbitPattern.PickOff when !batting => pickoff,
        _ => null,
    };
}

public class UserBattingPatternDto
{
    /// <summary>
    /// Seven slots, indexes 0 to 6, which are null until collectInit or a deserializer fills them.
    /// </summary>
    public UserBotHabbitData[] powerbatting = new UserBotHabbitData[Levels.Count];
    public UserBotBatterVision[] pinpoint_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] boarderline_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] normal_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] miss_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] pinpoint_good_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] pinpoint_normal_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] boarderline_perfect_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] boarderline_normal_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] normal_perfect_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBatterVision[] normal_good_vision = new UserBotBatterVision[Levels.Count];
    public UserBotBattingValue[] pinpoint_batting = new UserBotBattingValue[Levels.Count];
    public UserBotBattingValue[] boarderline_batting = new UserBotBattingValue[Levels.Count];
    public UserBotBattingValue[] normal_batting = new UserBotBattingValue[Levels.Count];
    public UserBotBattingValue[] pinpoint_good_batting = new UserBotBattingValue[Levels.Count];
    public UserBotBattingValue[] pinpoint_normal_batting = new UserBotBattingValue[Levels.Count];
    public UserBotBattingValue[] boarderline_perfect_batting = new UserBotBattingValue[Levels.Count];
    public UserBotBattingValue[] boarderline_normal_batting = new UserBotBattingValue[Levels.Count];
    public UserBotBattingValue[] normal_perfect_batting = new UserBotBattingValue[Levels.Count];
    public UserBotBattingValue[] normal_good_batting = new UserBotBattingValue[Levels.Count];

    /// <summary>
    /// Builds a new outer array at each read, but over the fields' own tables, so Fill writes into
    /// the record itself and a table replaced by a deserializer is picked up. A new vision table
    /// must be added here too, or neither collectInit nor IsComplete will see it.
    /// </summary>
    private UserBotBatterVision[]?[] Visions =>
    [
        pinpoint_vision, boarderline_vision, normal_vision, miss_vision, pinpoint_good_vision, pinpoint_normal_vision,
        boarderline_perfect_vision, boarderline_normal_vision, normal_perfect_vision, normal_good_vision,
    ];

    /// <summary>
    /// Nine tables against ten of vision, because miss_vision has no batting counterpart. The inner
    /// arrays are nullable since a record that was read may have null in place of a table.
    /// </summary>
    private UserBotBattingValue[]?[] Battings =>
    [
        pinpoint_batting, boarderline_batting, normal_batting, pinpoint_good_batting, pinpoint_normal_batting,
        boarderline_perfect_batting, boarderline_normal_batting, normal_perfect_batting, normal_good_batting,
    ];

    /// <summary>Begins a match: an empty entry for each level of batter.</summary>
    public void collectInit()
    {
        // A single table is wrapped by params into a list of one, whereas Visions and Battings are
        // already lists of tables and pass as they are. Existing entries are replaced rather than
        // zeroed, so a reference kept from an earlier match no longer points into the record.
        Levels.Fill(powerbatting);
        Levels.Fill(Visions);
        Levels.Fill(Battings);
    }

    /// <summary>Whether a server's record lacks none of its tables.</summary>
    public bool IsComplete() => Levels.AreFull(powerbatting) && Levels.AreFull(Visions) && Levels.AreFull(Battings);
}

public class UserPitchingPatternDto
{
    public int total_pitching;
    public UserBotPitchValue[] pitchValue_pinpoint = new UserBotPitchValue[Levels.Count];
    public UserBotPitchValue[] pitchValue_boarderline = new UserBotPitchValue[Levels.Count];
    public UserBotPitchValue[] pitchValue_normal = new UserBotPitchValue[Levels.Count];
    public List<UserBotPitchType> pitchList = [];

    /// <summary>
    /// Unlike the habit counters, this reset does not look at Mode.bUserPatternCollect.
    /// </summary>
    public void collectInit()
    {
        total_pitching = 0;
        Levels.Fill(pitchValue_pinpoint, pitchValue_boarderline, pitchValue_normal);
        // Empties the same list instead of making a new one, so anyone still holding it sees it
        // empty too.
        pitchList.Clear();
    }
}

/// <summary>Tables with an entry for each of the seven levels of batters.</summary>
internal static class Levels
{
    /// <summary>
    /// Sets both the size of new tables and the least length AreFull accepts; raised to 8, it would
    /// make records stored with seven entries count as incomplete.
    /// </summary>
    public const int Count = 7;

    /// <summary>
    /// A null table or one shorter than seven fails, and a longer one passes if its extra entries
    /// are present as well: length 6 is refused, and length 8 with null at index 7 is refused too.
    /// Given no tables at all, it returns true.
    /// </summary>
    public static bool AreFull<T>(params T[]?[] tables) =>
        tables.All(static table => table is { Length: >= Count } && table.All(static entry => entry is not null));

    public static void Fill<T>(params T[]?[] tables)
        where T : new()
    {
        foreach (var table in tables)
        {
            // Comparing with a null length is false, so a missing table is skipped and stays
            // missing. The loop follows the table's own length, not Count: a table of five gets
            // five entries, stays short, and AreFull still refuses it.
            for (var level = 0; level < table?.Length; level++)
                table[level] = new T();
        }
    }
}

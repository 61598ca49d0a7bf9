/*
 * Maps a pitch to the slot under which records of batters keep it, and a slot to its tables. Of
 * gives the slot, and VisionOf and BattingOf turn it into an array that callers index by batter
 * level, so the slot numbers in all three must agree. ControlOf picks the table of a pitcher's
 * record by zone alone.
 */
namespace baseballplay;

/// <summary>Records of batters tell pitches apart by ten slots: where the pitcher aimed, and how well he threw.</summary>
public static class PitchSlots
{
    public const int Count = 10;

    /// <summary>Badly thrown pitches; of those only swings are recorded.</summary>
    public const int Missed = 3;

    // By zone, then by control.
    private static readonly int[,] slots = { { 0, 4, 5 }, { 6, 1, 7 }, { 8, 9, 2 } };

    /// <summary>
    /// Both values serve as indices from 0 to 2. Zone 1 with control 0 gives slot 6, which is read
    /// from the boarderline_perfect tables.
    /// </summary>
    public static int Of(ControlValue zone, ControlValue control) =>
        zone <= ControlValue.Normal && control <= ControlValue.Normal ? slots[(int)zone, (int)control] : Missed;

    public static UserBotBatterVision[] VisionOf(this UserBattingPatternDto record, int slot) => slot switch
    {
        0 => record.pinpoint_vision,
        1 => record.boarderline_vision,
        2 => record.normal_vision,
        4 => record.pinpoint_good_vision,
        5 => record.pinpoint_normal_vision,
        6 => record.boarderline_perfect_vision,
        7 => record.boarderline_normal_vision,
        8 => record.normal_perfect_vision,
        9 => record.normal_good_vision,
        _ => record.miss_vision,
    };

    /// <summary>
    /// Null for Missed, so callers that go through all slots must check.
    /// </summary>
    public static UserBotBattingValue[]? BattingOf(this UserBattingPatternDto record, int slot) => slot switch
    {
        0 => record.pinpoint_batting,
        1 => record.boarderline_batting,
        2 => record.normal_batting,
        4 => record.pinpoint_good_batting,
        5 => record.pinpoint_normal_batting,
        6 => record.boarderline_perfect_batting,
        7 => record.boarderline_normal_batting,
        8 => record.normal_perfect_batting,
        9 => record.normal_good_batting,
        _ => null,
    };

    /// <summary>
    /// Zones past BoarderLine share the normal table.
    /// </summary>
    public static UserBotPitchValue[] ControlOf(this UserPitchingPatternDto record, ControlValue zone) => zone switch
    {
        ControlValue.PinPoint => record.pitchValue_pinpoint,
        ControlValue.BoarderLine => record.pitchValue_boarderline,
        _ => record.pitchValue_normal,
    };
}

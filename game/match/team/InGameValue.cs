/*
 * Translates between card and match: ability points become match values, and the server's skill
 * numbers become SkillIndex values and back. One table of rows feeds two dictionaries, built once
 * in the order in which they are declared, so the table must stay above them. The remaining
 * methods sort skills into passive kinds, which decides where a player's set-up stores them.
 */
using static baseballplay.SkillIndex;

namespace baseballplay;

/// <summary>Ability points of a card as values of a match, and the game server's numbers of skills.</summary>
public static class InGameValue
{
    /// <summary>Skills by the server's numbers: each row counts up from its first.</summary>
    private static readonly (int First, SkillIndex[] Skills)[] serverSkills =
    [
        (10101, [
            Concentration, WalkOff, RightPitcher, ZeroZeroFocus, GuessBreakingBall, UnderDog, LeftPitcher, BuntMaster, LineDrive,
            Pressure,
        ]),
        (10201, [
            HeadToHead, Anomalous, GetaHeadStart, Closer, GrounderPitcher, StrikeCount, KnucleBall, BallMixing, TwoSeam,
            SetPositionPitch, Fork, DesireToWin,
        ]),
        (10301, [
            NaturalBornOF, NaturalBornIF, CompleteFinish, NaturlaBornC, StableFielding, ThoroughPreparation, JumpCatch,
            DivingCatch, HomerunSteal, PitcherBuntFielding, PitcherReaction, Compatibility, DashThrow, Compatibility2,
            QuickThrow, PowerThrow, PerfectFielding, CatcherDefender,
        ]),
        (10401, [
            RunnerOneMoreBase, RunnerSprinter, RunnerPickoffDefense, RunnerDoublePlayBreaker, RunnerSprintTo1B, RunnerRush,
            RunnerTheSteal,
        ]),
        (10501, [Assist, HustlePlay, Bombing, FieldCommander, RunnerFullSprint, RisingFast, _12_6Curve, Frisbee, HardSinker]),
    ];

    /// <summary>
    /// A skill's number is the row's first plus its place: KnucleBall stands seventh in the row
    /// from 10201, hence 10207. Inserting a skill inside a row shifts all behind it, and a row that
    /// runs into the next one's numbers makes ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<int, SkillIndex> skillsById = serverSkills
        .SelectMany(row => row.Skills.Select((skill, place) => (Id: row.First + place, skill)))
        .ToDictionary(entry => entry.Id, entry => entry.skill);

    /// <summary>
    /// Works only while each skill stands in the table once; a repeated one would throw when the
    /// class is first used.
    /// </summary>
    private static readonly Dictionary<SkillIndex, int> idsBySkill =
        skillsById.ToDictionary(entry => entry.Value, entry => entry.Key);

    /// <summary>
    /// An unknown number gives the zero value of the enum, which setSkillInit skips as None.
    /// </summary>
    public static SkillIndex changeSkillIndex(int id) => skillsById.GetValueOrDefault(id);

    /// <summary>
    /// A skill missing from the table gives 1, a number that no row contains.
    /// </summary>
    public static int changeSkillIndex(SkillIndex s) => idsBySkill.GetValueOrDefault(s, 1);

    public static bool isPassiveFieldSkill(SkillIndex s) => isPassiveFielding(s) || isPassiveThrowing(s);

    public static bool isPassiveRunnerSkill(SkillIndex s) => s is RunnerSprinter or RunnerOneMoreBase;

    public static bool isPassiveFielding(SkillIndex s) =>
        s is NaturalBornIF or NaturlaBornC or StableFielding or ThoroughPreparation or PerfectFielding;

    public static bool isPassiveThrowing(SkillIndex s) => s is CatcherDefender or NaturalBornOF;

    public static bool isPassiveSkill(SkillIndex s) => isPassiveFielding(s) || isPassiveRunnerSkill(s) || s == NaturalBornOF;

    /// <summary>
    /// Takes a small index, not a server number: 10 gives 3 levels and 7 gives 5, while anything
    /// from 63 up gives 5.
    /// </summary>
    public static int GetMaxLevel(int index) =>
        index is 6 or (>= 8 and <= 12) or 21 or 28 or (>= 37 and <= 40) or (>= 58 and <= 60) or 62 ? 3 : 5;

    /// <summary>
    /// Here and below, card points become match values tenfold, 80 to 800. CPlayer's averages and
    /// ratings divide by that same ten, so a changed factor must be matched there.
    /// </summary>
    public static int GetContactValue(int value) => value * 10;

    public static int GetPowerValue(int value) => value * 10;

    public static int GetVisionValue(int value) => value * 10;

    public static int GetFieldingValue(int value) => value * 10;

    public static int GetSpeedValue(int value) => value * 10;

    public static int GetThrowingValue(int value) => value * 10;

    public static int GetControlValue(int value) => value * 10;

    public static int GetGuweeValue(int value) => value * 10;

    /// <summary>
    /// The added points use the same factor as the base values, so the two can be summed.
    /// </summary>
    public static int GetAddContactValue(int value) => value * 10;

    public static int GetAddPowerValue(int value) => value * 10;

    public static int GetAddVisionValue(int value) => value * 10;

    public static int GetAddControlValue(int value) => value * 10;

    public static int GetAddGuweeValue(int value) => value * 10;
}

/*
 * Answers questions about a bot's batting, pitching and running with constants, so neither the
 * arguments nor the state of the match affect the result. Checks answer false, timing is PERFECT,
 * the pitch is a FASTBALL, and the methods without a result change nothing.
 */
using System.Numerics;

namespace baseballplay;

// A bot that plays like a recorded player.
public partial class BallPlayManager
{
    public void userBot_batter_setting() { }
    public void userBot_pitcher_setting() { }
    public bool aiBattingValueByUserBot() => false;
    public BattingTiming getTiming_byUserData(int slot) => BattingTiming.PERFECT;
    public BattingContact getContact_byUserData(int slot) => default;
    public bool checkUserPitchingPattern() => false;
    public PitchingArsenal userBotBallSelect() => PitchingArsenal.FASTBALL;
    public Vector2 userBotCourseSelect() => default;
    public UserControlValue userBotControlValue(int zone) => default;
    public bool CheckUserbotPickoff() => false;

    /// <summary>
    /// The habit is not read here or in the three setters below, so null is accepted.
    /// </summary>
    public void SetUserBot_EmojiType(UserHabitPatternDto? habit) { }
    public void SetUserBot_RunnerType(UserHabitPatternDto? habit) { }
    public void SetUserBot_BatUseType(UserHabitPatternDto? habit) { }
    public void SetUserBot_PickoffType(UserHabitPatternDto? habit) { }
    /// <summary>
    /// Answers 0 even for an empty arsenal, so a caller that indexes with it must know there is an
    /// entry.
    /// </summary>
    public int getAlternativeIndex(PitchingArsenal[] arsenal, int slot) => 0;

    public int getUserbotStealPer() => 0;
    public bool CheckUserbotOverRun() => false;
    public void CollectUserHabbitData() { }
    public void SetUserBotPitchPattern() { }
    public void SetUserBotBallThrowType() { }
}

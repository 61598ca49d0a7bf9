/*
 * Decides how the computer's batter answers a pitch and how hard he swings. botDecideSwing chooses
 * the way: the ratings alone outside normal matches, a special rule while RJ_reverseJujackOn is
 * set, and otherwise userPatternBotDecide or baseBotDecide. They read the control values of the
 * pitcher and the count, so the pitch must be settled before they are asked. GetBotPowerLevel and
 * bot_Must_Hit_byJUJAK answer separate questions about the same at-bat.
 */
namespace baseballplay;

// What the bot does with a pitch.
public partial class BallPlayManager
{
    // Answers to a pitch
    private const int ByRating = 0, Take = 1, Miss = 2, Swing = 3;

    /// <summary>
    /// This is the count, not a tally of throws: two balls and one strike make 3.
    /// </summary>
    private int PitchesTaken => nBallCount + nStrikeCount;

    /// <summary>0 leaves it to the batter's ratings, 1 takes the pitch, 2 swings and misses, 3 swings.</summary>
    public int botDecideSwing(bool bStrikeCheck)
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide || Mode.gameMode != Mode.GameMode.NormalGame)
            return ByRating;
        // checkRJ_GoodState is asked only for a ball. Strikes go to the ratings, and the bot's own
        // approach has no say here.
        if (RJ_reverseJujackOn)
            return !bStrikeCheck && checkRJ_GoodState() ? Take : ByRating;
        return botBattingApproch == BotBattingAproch.UserPattern
            ? userPatternBotDecide(bStrikeCheck)
            : baseBotDecide(bStrikeCheck);
    }

    public int baseBotDecide(bool bStrikeCheck)
    {
        var roll = MyMath.Percent();
        // Compares by the order of ControlValue, as userPatternBotDecide does with Bad, so its
        // members must not be reordered. This approach ends here and never reaches the table
        // below.
        if (botBattingApproch == BotBattingAproch.OneStrikeTaker)
            return pitcher.controlValue <= ControlValue.BoarderLine && nStrikeCount == 0 ? Take : ByRating;
        if (!bStrikeCheck)
            return botBattingApproch == BotBattingAproch.NoSwingBall ? Take : ByRating;
        var isLastStrike = nStrikeCount >= 2;
        var isPerfect = pitcher.userControlValue == UserControlValue.Perfect;
        // Each pair holds cumulative limits, not two separate chances. With (25, 45) a roll of 10
        // takes the pitch, 30 misses and 60 is left to the ratings. Two strikes lower the limits
        // except for PinPoint.
        var (taken, missed) = pitcher.controlValue switch
        {
            ControlValue.PinPoint => (20, 50),
            ControlValue.BoarderLine => isLastStrike ? (5, 25) : (25, 45),
            ControlValue.Normal when isPerfect => isLastStrike ? (0, 15) : (15, 33),
            ControlValue.Normal => isLastStrike ? (0, 5) : (10, 20),
            _ => isLastStrike ? (0, 0) : (10, 13),
        };
        return roll < taken ? Take : roll < missed ? Miss : ByRating;
    }

    /// <summary>
    /// Unlike baseBotDecide, this never answers ByRating: each path ends in a take, a miss or a
    /// swing.
    /// </summary>
    public int userPatternBotDecide(bool bStrikeCheck)
    {
        var (control, position) = (pitcher.controlValue, pitcher.controlPositionValue);
        // Early in the count the bot waits, and swings only at a strike whose control is Bad or
        // beyond. A strike with a Normal position skips the waiting and goes on to the rates.
        if (PitchesTaken < userbot_approach_count && !(position == ControlValue.Normal && bStrikeCheck))
            return bStrikeCheck && control >= ControlValue.Bad ? Swing : Take;

        var (missRoll, takeRoll) = (MyMath.Percent(), MyMath.Percent());
        var (misses, takes) = PatternRates(control, position);
        // With two strikes both rates shrink, so the bot swings more: a take rate of 50 becomes
        // about 30, and a roll of 40 no longer lets the ball go by.
        var rate = nStrikeCount >= 2 ? 0.6f : 1;
        if (nStrikeCount < 2 && Mode.userBotLevel >= 6 && AvoidWeakContact() is { } answer)
            return answer;
        if (!bStrikeCheck && takes * rate > takeRoll)
            return Take;
        return misses * rate > missRoll ? Miss : Swing;
    }

    /// <summary>How far the bot winds up, from 0 to 1; from three quarters on it bats with power.</summary>
    public float GetBotPowerLevel()
    {
        // With two strikes only the first UserPattern case can still reach 0.75, the start of
        // power batting; the others stay at 0.7 or below.
        var isLastStrike = nStrikeCount >= 2;
        return botBattingType switch
        {
            BotBattingType.OnlyPower => isLastStrike ? MyMath.GetRand(0.5f, 0.7f) : MyMath.GetRand(0.8f, 1f),
            BotBattingType.Balance => MyMath.Percent() < 20 ? 0 : MyMath.GetRand(0.35f, isLastStrike ? 0.5f : 1),
            BotBattingType.UserPattern when MyMath.Percent() < userbot_powerbatting_per => MyMath.GetRand(0.75f, 1f),
            BotBattingType.UserPattern => MyMath.Half() || isLastStrike ? 0 : MyMath.GetRand(0.35f, 0.55f),
            _ => MyMath.Percent() < 40 || isLastStrike ? 0 : MyMath.GetRand(0.35f, 0.55f),
        };
    }

    /// <summary>A steered at-bat needs a ball in play.</summary>
    public bool bot_Must_Hit_byJUJAK()
    {
        // Against a person, or while the player himself bats, there is no bot at the plate to
        // steer.
        if (Mode.bPvpModeOrvane || bMyTurn)
            return false;
        return Mode.bJUJAK
            ? bOffense_JJ_Going && PitchesTaken >= jujackHitterCount
            : RJ_reverseJujackOn && PitchesTaken >= rjHitCount;
    }

    /// <summary>A good player often leaves a pitch alone that he would hit badly.</summary>
    private int? AvoidWeakContact()
    {
        var roll = MyMath.Percent();
        // Bad contact or poor timing is checked first, so NORMAL contact with LATE timing also
        // gets (20, 55). There a roll of 10 misses, 30 takes and 70 yields null, which sends the
        // caller on to the pattern rates.
        var (missed, taken) = (batter.aiContactPoint, batter.aiTimingPoint) switch
        {
            (BattingContact.BAD, _) or (_, BattingTiming.EARLY or BattingTiming.LATE) => (20, 55),
            (BattingContact.NORMAL, _) => (15, 40),
            _ => (0, 0),
        };
        return roll < missed ? Miss : roll < taken ? Take : null;
    }

    /// <summary>
    /// The field names put the position first and the control second, the reverse of the tuple:
    /// BoarderLine control at a PinPoint position reads pinpoint_good. Pairs not listed, such as
    /// those with Bad, use the miss rates.
    /// </summary>
    private (int Misses, int Takes) PatternRates(ControlValue control, ControlValue position) => (control, position) switch
    {
        (ControlValue.PinPoint, ControlValue.PinPoint) => (userbot_hutswing_per_perfect, userbot_ballwatch_per_perfect),
        (ControlValue.BoarderLine, ControlValue.BoarderLine) => (userbot_hutswing_per_good, userbot_ballwatch_per_good),
        (ControlValue.Normal, ControlValue.Normal) => (userbot_hutswing_per_normal, userbot_ballwatch_per_normal),
        (ControlValue.BoarderLine, ControlValue.PinPoint) =>
            (userbot_hutswing_per_pinpoint_good, userbot_ballwatch_per_pinpoint_good),
        (ControlValue.Normal, ControlValue.PinPoint) =>
            (userbot_hutswing_per_pinpoint_normal, userbot_ballwatch_per_pinpoint_normal),
        (ControlValue.PinPoint, ControlValue.BoarderLine) =>
            (userbot_hutswing_per_border_perfect, userbot_ballwatch_per_border_perfect),
        (ControlValue.Normal, ControlValue.BoarderLine) =>
            (userbot_hutswing_per_border_normal, userbot_ballwatch_per_border_normal),
        (ControlValue.PinPoint, ControlValue.Normal) =>
            (userbot_hutswing_per_normal_perfect, userbot_ballwatch_per_normal_perfect),
        (ControlValue.BoarderLine, ControlValue.Normal) =>
            (userbot_hutswing_per_normal_good, userbot_ballwatch_per_normal_good),
        _ => (userbot_hutswing_per_miss, userbot_ballwatch_per_miss),
    };
}

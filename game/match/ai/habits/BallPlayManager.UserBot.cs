/*
 * Makes a bot bat, pitch, run and send emoticons by the shares found in a player's record. The
 * SetUserBot methods turn habits into percentages, userBot_batter_setting and
 * userBot_pitcher_setting load the tables for the present batter's level, and other methods roll
 * against them. Timing, contact and control are stored as running sums, so that one roll picks a
 * class. Recorded pitches are replayed in order through userbot_pitch_count, which
 * userBotBallSelect only reads and userBotCourseSelect moves on, so the ball must be chosen before
 * its course.
 */
using System.Numerics;

namespace baseballplay;

// A bot that plays like a recorded player.
public partial class BallPlayManager
{
    private const int UsualApproach = 120, EnoughSwings = 50, MostBotPickOffs = 3;

    /// <summary>For a family of pitches that the pitcher lacks, those that are most like it.</summary>
    private static readonly int[][] alternativePitches = [[], [2, 4, 3], [3, 1, 4], [2, 4, 1], [1, 3, 2]];

    /// <summary>
    /// Without a recorded list total_saved_count is -1, so this is false and callers do not touch
    /// userPitchingData, which may then be null.
    /// </summary>
    public bool HasRecordedPitch => userbot_pitch_count < total_saved_count;

    private bool IsUserBotMatch => checkNormalMode() && !Mode.bPvpModeOrvane && Mode.bUserBotOn;

    public void SetUserBot_EmojiType(UserHabitPatternDto? habit)
    {
        if (habit == null)
        {
            makeBotEmojiState();
            return;
        }

        (userbot_good_emoji_per, userbot_bad_emoji_per) = (Share(habit.good_emoji), Share(habit.bad_emoji));
        (userbot_neutral_emoji_per, userbot_respond_emoji_per) = (Share(habit.neutral_emoji), Share(habit.respond_emoji));
        (userbot_cunning_emoji_per, userbot_repeat_emoji_per) = (Share(habit.cunning_emoji), Share(habit.repeat_emoji));
        userbot_batflip_emoji_per = Share(habit.batflip);
    }

    public void SetUserBot_RunnerType(UserHabitPatternDto? habit)
    {
        // Both habits need at least 11 chances on record; otherwise the two are dropped together
        // and the manner is drawn.
        if (habit is { overrun.count: > 10, steal.count: > 10 })
            (userbot_steal_per, userbot_onemore_per) = (Share(habit.steal), Share(habit.overrun));
        else
            makeBotRunnerState();
    }

    public void SetUserBot_BatUseType(UserHabitPatternDto? habit)
    {
        if (habit == null)
        {
            botBatUseType = Mode.CurrentStadium < 3
                ? BotBatUse.Never
                : MyMath.Percent() switch { < 5 => BotBatUse.Never, < 40 => BotBatUse.Often, _ => BotBatUse.Always };
            return;
        }

        userbot_batuse_per = Share(habit.batuse);
        // This is the average pitch of the first swing, times 100: a sum of 250 over 100 at-bats
        // gives 250, which is cut to 230. Below 20 at-bats the usual 120 holds.
        userbot_batting_approach =
            habit.batting_start_count.count < 20 ? UsualApproach : Math.Min(Share(habit.batting_start_count), 230);
    }

    public void SetUserBot_PickoffType(UserHabitPatternDto? habit)
    {
        if (habit is { pickoff.count: > 100 })
            userbot_pickoff_per = Share(habit.pickoff);
        else
            botPickOff = BotPickoff.Never;
    }

    /// <summary>For a new batter: how the recorded player did with one as good as he against such a pitcher.</summary>
    public void userBot_batter_setting()
    {
        // Comes before every return, so that no batter inherits the shares or the once-per-at-bat
        // flags of the one before.
        ForgetLastBatter();
        if (!checkNormalMode())
            return;
        userbot_batter_level = Math.Clamp(
            BattingMechanism.Get_UserBot_BatterLevel(Teams.GetBatter().offenseRating, Teams.GetPitcher().pitherRating), 0,
            Levels.Count - 1);
        // Files the at-bat under the level just set. It must stay above the next return, because
        // it counts the player's own at-bats, for which no bot bats.
        CollectAtBat();
        if (!IsUserBotMatch || !Mode.bUserBattingPattern || bMyTurn)
            return;
        // Takes the whole hundreds of the draw: with an approach of 120, a draw of 80 gives 0 and
        // a draw of 115 gives 1.
        userbot_approach_count = Math.Min(DrawBelow(0, userbot_batting_approach) / 100, 2);
        if (userBattingData is { } record)
            TakeBatting(record, userbot_batter_level);
    }

    public void userBot_pitcher_setting()
    {
        botPickOffInit = false;
        if (!IsUserBotMatch || !Mode.bUserPitchingPattern || !bMyTurn || userPitchingData == null)
            return;
        // The limits are running sums: shares of 30 perfect, 40 good and 20 normal become 30, 70
        // and 90, and a roll above those is a miss.
        for (var zone = 0; zone < userbot_perfect_range.Length; zone++)
        {
            var thrown = userPitchingData.ControlOf((ControlValue)zone)[userbot_batter_level];
            userbot_perfect_range[zone] = Share(thrown.perfect, thrown.count);
            userbot_good_range[zone] = userbot_perfect_range[zone] + Share(thrown.good, thrown.count);
            userbot_normal_range[zone] = userbot_good_range[zone] + Share(thrown.normal, thrown.count);
        }
    }

    public bool aiBattingValueByUserBot() => bAiBattingByBotData && pitcher.controlValue < ControlValue.Miss;

    /// <summary>
    /// The roll starts at -5, and a negative roll is below even a limit of 0, so PERFECT keeps a
    /// small chance whatever the record says. With limits 40, 65, 80 and 90, a roll of 70 is
    /// JUST_LATE, and 90 or more is LATE.
    /// </summary>
    public BattingTiming getTiming_byUserData(int slot) => (int)MyMath.GetRand(0f, 105f) - 5 is var roll
        && roll < timing1[slot] ? BattingTiming.PERFECT
        : roll < timing2[slot] ? BattingTiming.JUST_EARLY
        : roll < timing3[slot] ? BattingTiming.JUST_LATE
        : roll < timing4[slot] ? BattingTiming.EARLY
        : BattingTiming.LATE;

    /// <summary>
    /// Works like the timing, but the roll starts at -25, so a wider band of rolls is SOLID before
    /// the record counts at all.
    /// </summary>
    public BattingContact getContact_byUserData(int slot) => (int)MyMath.GetRand(0f, 125f) - 25 is var roll
        && roll < contact1[slot] ? BattingContact.SOLID
        : roll < contact2[slot] ? BattingContact.GOOD
        : roll < contact3[slot] ? BattingContact.NORMAL
        : roll < contact4[slot] ? BattingContact.BAD
        : BattingContact.HUT_SWING;

    public bool checkUserPitchingPattern() => botPitchType == BotPitch.UserPattern && bMyTurn;

    /// <summary>The next pitch of the record; when those are used up, one as a player of that level would choose.</summary>
    public PitchingArsenal userBotBallSelect()
    {
        if (HasRecordedPitch)
        {
            var (arsenal, family) = (pitcher.pPitcher.getBallType(), userPitchingData!.pitchList[userbot_pitch_count].selected);
            return arsenal[Throws(arsenal, family) ? family : getAlternativeIndex(arsenal, family)];
        }

        // Higher levels lean less on fastballs: a fastball pitcher gets 15 + 35 = 50 at level 3,
        // but 15 + 12 = 27 at level 7.
        var fastballs = (pitcher.checkFastballPitcher() ? 15 : 0) + Mode.userBotLevel switch { < 4 => 35, < 7 => 25, _ => 12 };
        return PitchingMechanism.getSelecteBallByBreakingBall(pitcher.pPitcher, fastballs);
    }

    /// <summary>
    /// Tries the families in the table's order: for slot 2 it asks for 3, then 1, then 4. If none
    /// of them is thrown, or the slot is outside the table, the answer is 0.
    /// </summary>
    public int getAlternativeIndex(PitchingArsenal[] arsenal, int slot) =>
        alternativePitches.ElementAtOrDefault(slot)?.FirstOrDefault(family => Throws(arsenal, family)) ?? 0;

    public Vector2 userBotCourseSelect()
    {
        if (HasRecordedPitch)
        {
            // Moves the record on, so it may run just once per pitch, and only after
            // userBotBallSelect has read the same entry.
            var recorded = userPitchingData!.pitchList[userbot_pitch_count++];
            return new Vector2(recorded.xPos, recorded.yPos);
        }

        var (height, aim, control) = (MyMath.Percent(), MyMath.Percent(), MyMath.Percent());
        // At levels 4 to 6 an aim roll up to 29 starts from the pitcher's own control. Otherwise a
        // control roll of 17 gives Normal, 18 to 64 Good, and 65 or more Perfect.
        var (aimsAbove, normal, good) = Mode.userBotLevel switch
        {
            < 4 => (9, 40, 80),
            < 7 => (29, 18, 65),
            < 10 => (39, 12, 50),
            _ => (49, 5, 28),
        };
        if (aim <= aimsAbove && nBallCount < 3)
            return pitcher.getBallControl() + new Vector2(pitcher.preHenkaX, pitcher.preHenkaY); // he allows for the break later
        // With three balls the branch above is barred and the quality is Perfect at every level,
        // so that the bot does not risk a walk.
        var quality = nBallCount == 3 || control >= good ? UserControlValue.Perfect
            : control >= normal ? UserControlValue.Good
            : UserControlValue.Normal;
        return PitchingMechanism.getCourse(quality, 0, 0, true, height < 30, false);
    }

    public UserControlValue userBotControlValue(int zone)
    {
        // Zones past Normal share its row. With limits 30, 70 and 90, a roll of 75 is Normal.
        var (roll, row) = (MyMath.Percent(), Math.Min(zone, (int)ControlValue.Normal));
        return roll < userbot_perfect_range[row] ? UserControlValue.Perfect
            : roll < userbot_good_range[row] ? UserControlValue.Good
            : roll < userbot_normal_range[row] ? UserControlValue.Normal
            : UserControlValue.Miss;
    }

    public bool CheckUserbotPickoff()
    {
        // The roll comes last and a failed one sets nothing, so the bot may try again. A pickoff
        // blocks further ones until userBot_pitcher_setting clears the flag, and after three there
        // are none until SetUserHabbitDataInit resets the number.
        if (botPickOff != BotPickoff.UserPattern || !bMyTurn || botPickOffInit || bot_pickoff_num >= MostBotPickOffs ||
            !IsTaken(0) || IsTaken(1) || MyMath.Percent() >= userbot_pickoff_per)
            return false;
        bot_pickoff_num++;
        return botPickOffInit = true;
    }

    public int getUserbotStealPer() => userbot_steal_per;

    public bool CheckUserbotOverRun() => MyMath.Percent() < userbot_onemore_per;

    public void CollectUserHabbitData() { } // habits are counted where they show

    public void SetUserBotPitchPattern() { } // the record's own pitches are replayed

    public void SetUserBotBallThrowType() { } // and their spots tell how many are balls

    /// <summary>
    /// Rounds down, gives 0 when nothing was counted, and multiplies as long so that large counts
    /// do not overflow. The result passes 100 where part is greater than whole, as with the
    /// first-swing sum.
    /// </summary>
    private static int Share(int part, int whole) => whole == 0 ? 0 : (int)(part * 100L / whole);

    private static int Share(UserBotHabbitData habit) => Share(habit.use, habit.count);

    private static bool Throws(PitchingArsenal[] arsenal, int family) =>
        arsenal.ElementAtOrDefault(family) != PitchingArsenal.NONE;

    private void ForgetLastBatter()
    {
        bAiBattingByBotData = bApproachCollect = bPowerModeCollect = false;
        Array.Clear(pointData);
        (userbot_batter_level, userbot_powerbatting_per) = (2, 20);
        SetEye(static _ => (0, 100));
    }

    private void TakeBatting(UserBattingPatternDto record, int level)
    {
        // The recorder adds no balls to the Missed slot, so its share would come out as 0; 100 is
        // given instead.
        SetEye(slot => record.VisionOf(slot)[level] is var seen
            ? (Share(seen.swing_miss, seen.count), slot == PitchSlots.Missed ? 100 : Share(seen.ball_look, seen.ball))
            : default);
        userbot_powerbatting_per = Share(record.powerbatting[level]);
        bAiBattingByBotData = true;
        for (var slot = 0; slot < PitchSlots.Count; slot++)
        {
            // BattingOf gives null for Missed. For other slots pointData takes the entry even when
            // few hits stand behind it, but limits are written only from 51 hits on.
            if (record.BattingOf(slot) is not { } table || (pointData[slot] = table[level]) is not { count: > EnoughSwings } met)
                continue;
            AddUp(met.timing, met.count, slot, timing1, timing2, timing3, timing4);
            AddUp(met.contact, met.count, slot, contact1, contact2, contact3, contact4);
        }

        static void AddUp(int[] classes, int count, int slot, params int[][] limits)
        {
            // Four of the five classes get a limit: shares of 40, 25, 15 and 10 give 40, 65, 80
            // and 90. The fifth class takes the rest, including what rounding down has lost.
            for (int index = 0, sum = 0; index < limits.Length; index++)
                limits[index][slot] = sum += Share(classes.ElementAtOrDefault(index), count);
        }
    }

    /// <summary>How often the bot swings through a pitch, and how often it takes a ball, slot by slot.</summary>
    private void SetEye(Func<int, (int Misses, int Takes)> of)
    {
        (userbot_hutswing_per_perfect, userbot_ballwatch_per_perfect) = of(0);
        (userbot_hutswing_per_good, userbot_ballwatch_per_good) = of(1);
        (userbot_hutswing_per_normal, userbot_ballwatch_per_normal) = of(2);
        (userbot_hutswing_per_miss, userbot_ballwatch_per_miss) = of(PitchSlots.Missed);
        (userbot_hutswing_per_pinpoint_good, userbot_ballwatch_per_pinpoint_good) = of(4);
        (userbot_hutswing_per_pinpoint_normal, userbot_ballwatch_per_pinpoint_normal) = of(5);
        (userbot_hutswing_per_border_perfect, userbot_ballwatch_per_border_perfect) = of(6);
        (userbot_hutswing_per_border_normal, userbot_ballwatch_per_border_normal) = of(7);
        (userbot_hutswing_per_normal_perfect, userbot_ballwatch_per_normal_perfect) = of(8);
        (userbot_hutswing_per_normal_good, userbot_ballwatch_per_normal_good) = of(9);
    }
}

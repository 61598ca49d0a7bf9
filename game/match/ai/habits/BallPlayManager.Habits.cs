/*
 * Counts what the player does into collectUserBatting, collectUserPitching and collectUserHabbit
 * while Mode.bUserPatternCollect is on. Habits are kept as pairs: count goes up when a chance
 * arises, use when he takes it, and their quotient later gives the bot its percentage. For
 * emoticons, an event opens a case of some kind, and CollectEmojiUse credits that case once.
 * Batting figures are filed under userbot_batter_level, so the level must be set before an at-bat
 * is counted.
 */
using EmojiState = LateInnings.Ui_InGame_Emoji.EmojiState;

namespace baseballplay;

// Records how the player plays, so that the server can make bots that play like him.
public partial class BallPlayManager
{
    private const int MostRecordedPitches = 30;
    private const float TimeToRespond = 2;

    private bool CollectsBatting => Mode.bUserPatternCollect && bMyTurn;

    /// <summary>The kind of emoticon that an event calls for.</summary>
    /// <param name="state">The event.</param>
    /// <param name="bOffense">Whoever might send it is at bat.</param>
    public EmojiUseType GetEmojiState(EmojiState state, bool bOffense) => state switch
    {
        EmojiState.Score or EmojiState.HitState or EmojiState.HomerunEvent => GoodIf(bOffense),
        EmojiState.StrikeOut or EmojiState.DoblePlay or EmojiState.FieldOutState => GoodIf(!bOffense),
        EmojiState.Pitch => bOffense ? EmojiUseType.None : EmojiUseType.Cunning,
        EmojiState.GameResult => GoodIf(MyLead > 0),
        _ => EmojiUseType.Neutral,
    };

    /// <summary>Something happened that the player might answer. For some seconds nothing else counts.</summary>
    public void CollectEmojiCase(EmojiState state)
    {
        // An open case keeps its kind until its timer ends. With 0 seconds no timer starts, and
        // the next event replaces the case at once.
        if (!Mode.bUserPatternCollect || emojiStateSetting)
            return;
        OpenEmojiCase(GetEmojiState(state, bMyTurn), state switch
        {
            EmojiState.GameResult or EmojiState.HitState or EmojiState.HomerunEvent => 5,
            EmojiState.Score or EmojiState.StrikeOut or EmojiState.DoblePlay or EmojiState.FieldOutState => 3,
            _ => 0,
        });
    }

    /// <summary>The opponent's emoticon is shown.</summary>
    public void ConvertEmojiState(EmojiUseType type)
    {
        if (!Mode.bUserPatternCollect || type != EmojiUseType.Respond)
            return;
        // Unlike an event, an answer breaks into an open case, so the kind it displaces is kept
        // for CollectEmojiUse to credit as well.
        lastUseType = emojiUseType;
        OpenEmojiCase(type, TimeToRespond);
    }

    /// <summary>
    /// Changes the kind of the case without raising its count, and lets it be credited again.
    /// </summary>
    public void ConvertEmojiStateByHit(bool bHitGood) =>
        (emojiUse, emojiUseType) = (false, bHitGood ? GoodIf(bMyTurn) : EmojiUseType.Neutral);

    public void CollectEmojiUse()
    {
        if (!Mode.bUserPatternCollect)
            return;
        // Three emoticons in one case give repeat_emoji a use of 3 and a count of 1, since only
        // the first gets past the next check.
        collectUserHabbit.repeat_emoji.use++;
        if (emojiUse)
            return;
        if (emojiUseType == EmojiUseType.Respond)
        {
            // None would fall to the neutral counter, and Respond is credited below anyway.
            if (lastUseType is not (EmojiUseType.None or EmojiUseType.Respond))
                CounterOf(lastUseType).use++;
            lastUseType = EmojiUseType.None;
        }

        CounterOf(emojiUseType).use++;
        collectUserHabbit.repeat_emoji.count++;
        emojiUse = true;
    }

    public void emojiStateUpdate() => emojiStateSetting = false;

    public void collectPowerBatting()
    {
        // Counts once per at-bat; ForgetLastBatter clears the flag for the next batter.
        if (!CollectsBatting || bPowerModeCollect)
            return;
        bPowerModeCollect = true;
        collectUserBatting.powerbatting[userbot_batter_level].use++;
    }

    /// <summary>Notes at which pitch of an at-bat he first swings.</summary>
    public void collectApproachCount()
    {
        if (!CollectsBatting || bApproachCollect)
            return;
        bApproachCollect = true;
        // With 1 strike and 2 balls this adds 4, so the counts must not yet include the present
        // pitch. SetUserBot_BatUseType turns this sum and the number of at-bats into an average
        // times 100.
        collectUserHabbit.batting_start_count.use += nStrikeCount + nBallCount + 1;
    }

    /// <summary>A pitch went by, or he swung through it.</summary>
    public void collectBattingData_checkCount(bool bStrike, bool bSwing)
    {
        if (!CollectsBatting)
            return;
        if (bSwing)
            collectApproachCount();
        var slot = PitchSlots.Of(pitcher.controlPositionValue, pitcher.controlValue);
        // Balls in the Missed slot are left out of the ball figures; TakeBatting uses a fixed
        // share for them instead.
        var (seen, isBall) = (collectUserBatting.VisionOf(slot)[userbot_batter_level], !bStrike && slot != PitchSlots.Missed);
        seen.count++;
        seen.swing_miss += bSwing ? 1 : 0;
        seen.ball += isBall ? 1 : 0;
        seen.ball_look += isBall && !bSwing ? 1 : 0;
    }

    /// <summary>He met a pitch. Here only its control counts, not where it was aimed.</summary>
    public void collectBattingData_checkHit(bool bStrike)
    {
        if (!CollectsBatting)
            return;
        collectApproachCount();
        // The same value as zone and control picks a slot on the table's diagonal: 0, 1, 2, or
        // else Missed.
        var slot = PitchSlots.Of(pitcher.controlValue, pitcher.controlValue);
        var seen = collectUserBatting.VisionOf(slot)[userbot_batter_level];
        seen.count++;
        // Missed has no batting table, so such a hit counts as seen and goes no further.
        if (collectUserBatting.BattingOf(slot)?[userbot_batter_level] is not { } met)
            return;
        seen.ball += bStrike ? 0 : 1;
        met.count++;
        met.contact[Math.Clamp((int)batter.contact, 0, met.contact.Length - 1)]++;
        // The indices follow the order in which getTiming_byUserData tries its limits; change both
        // together.
        met.timing[batter.timing switch
        {
            BattingTiming.PERFECT => 0,
            BattingTiming.JUST_EARLY => 1,
            BattingTiming.JUST_LATE => 2,
            BattingTiming.EARLY => 3,
            _ => 4,
        }]++;
    }

    public void collectPitchingData(int x, int y, PitchingArsenal type)
    {
        if (!Mode.bUserPatternCollect || bMyTurn)
            return;
        collectUserPitching.total_pitching++;
        if (pitcher.controlPositionValue <= ControlValue.Bad)
            CountControl(collectUserPitching.ControlOf(pitcher.controlPositionValue)[userbot_batter_level]);
        // Pitches after the thirtieth are not listed. The selected value is the family's index in
        // an arsenal, by which userBotBallSelect looks the pitch up.
        if (collectUserPitching.pitchList.Count < MostRecordedPitches)
            collectUserPitching.pitchList.Add(new()
                { xPos = x, yPos = y, selected = (int)PitchingMechanism.getBallType((int)type) });
    }

    private static EmojiUseType GoodIf(bool isGood) => isGood ? EmojiUseType.Good : EmojiUseType.Bad;

    private UserBotHabbitData CounterOf(EmojiUseType type) => type switch
    {
        EmojiUseType.Good => collectUserHabbit.good_emoji,
        EmojiUseType.Bad => collectUserHabbit.bad_emoji,
        EmojiUseType.Cunning => collectUserHabbit.cunning_emoji,
        EmojiUseType.Respond => collectUserHabbit.respond_emoji,
        _ => collectUserHabbit.neutral_emoji,
    };

    private void OpenEmojiCase(EmojiUseType type, float seconds)
    {
        (emojiUse, emojiUseType, emojiStateSetting) = (false, type, seconds > 0);
        CounterOf(type).count++;
        if (emojiStateSetting)
            After(seconds, emojiStateUpdate);
    }

    private void CollectAtBat()
    {
        if (!CollectsBatting)
            return;
        collectUserHabbit.batting_start_count.count++;
        collectUserBatting.powerbatting[userbot_batter_level].count++;
    }

    private void CountControl(UserBotPitchValue thrown)
    {
        thrown.count++;
        _ = pitcher.controlValue switch
        {
            ControlValue.PinPoint => thrown.perfect++,
            ControlValue.BoarderLine => thrown.good++,
            ControlValue.Miss => thrown.miss++,
            _ => thrown.normal++,
        };
    }
}

/*
 * Turns a bot into a copy of a recorded player, one side of his play at a time. makeUserBot reads
 * the Mode flags and runs a step each for pitching, batting and habits. The pitching and batting
 * steps write their flag anew, so that afterwards it tells whether the record was usable. These
 * three steps take the record from pvpmanager.
 */
namespace baseballplay;

// Recorded players whose habits a bot takes over. Without a full record it stays what it was drawn to be.
public partial class BallPlayManager
{
    public void makeUserBot()
    {
        if (Mode.bUserPitchingPattern)
            SetUserPitchingDataInit();
        if (Mode.bUserBattingPattern)
            SetUserBattingDataInit();
        if (Mode.bUserHabbitPattern)
            SetUserHabbitDataInit();
        if (IsBeyondStadium(2))
            makeBotNetworkFake();
    }

    public void SetUserPitchingDataInit()
    {
        // Cleared before the first return, so that HasRecordedPitch answers false unless a list of
        // pitches is found below.
        total_saved_count = -1;
        userPitchingData = null;
        var pattern = pvpmanager.Instance.GetUserPattern();
        Mode.bUserPitchingPattern = false;
        if (pattern?.Pitching is not { } pitching)
        {
            // Without a pitching record the bot's level decides: a level 3 bot is VeryHard when
            // there is no pattern at all, but Easy when only the pitching part is absent.
            botLevel = Mode.userBotLevel >= (pattern == null ? 3 : 4) ? BotLevel.VeryHard : BotLevel.Easy;
            return;
        }

        userbot_pitch_count = 0;
        userPitchingData = pitching;
        if (!Levels.AreFull(pitching.pitchValue_pinpoint, pitching.pitchValue_boarderline, pitching.pitchValue_normal))
            return;
        Mode.bUserPitchingPattern = true;
        botBallThrowType = BallThrow.UserPattern;
        botLevel = BotLevel.VeryHard;
        botPitchType = BotPitch.UserPattern;
        if (pitching.pitchList is { Count: > 0 } pitches)
            total_saved_count = pitches.Count;
    }

    public void SetUserBattingDataInit()
    {
        var batting = pvpmanager.Instance.GetUserPattern()?.Batting;
        Mode.bUserBattingPattern = batting?.IsComplete() == true;
        if (!Mode.bUserBattingPattern)
            return;
        userBattingData = batting;
        botBattingType = BotBattingType.UserPattern;
        botBattingApproch = BotBattingAproch.UserPattern;
    }

    public void SetUserHabbitDataInit()
    {
        if (pvpmanager.Instance.GetUserPattern() is not { } pattern)
            return;
        userHabbitData = pattern.Habit;
        // The types must be set before the SetUserBot calls, because those may take one back: with
        // too few pickoffs on record, botPickOff becomes Never.
        botRunnerType = BotRunner.UserPattern;
        botBatUseType = BotBatUse.UserPattern;
        botEmojiType = BotEmoji.UserPattern;
        botPickOff = BotPickoff.UserPattern;
        emojiStateSetting = false;
        userbot_batting_approach = 120;
        bot_pickoff_num = 0;
        lastUseType = EmojiUseType.None;
        SetUserBot_EmojiType(userHabbitData);
        SetUserBot_RunnerType(userHabbitData);
        SetUserBot_BatUseType(userHabbitData);
        SetUserBot_PickoffType(userHabbitData);
    }

    public void makeBotNetworkFake()
    {
        botFakeNetworkType = BotFakeNetwork.None;
        botGiveupType = MyMath.Percent() switch
        {
            < 40 => BotGiveUp.None,
            < 60 => BotGiveUp.GiveUp_25,
            < 80 => BotGiveUp.GiveUp_50,
            _ => BotGiveUp.GiveUp_80,
        };
        giveupPointGab = 5;
    }
}

/*
 * Draws the habits of a computer opponent into the bot fields, which the decisions about swinging,
 * power and giving up read later. makeBot draws a whole character, and makePvpConvertBot a
 * narrower one with fixed tables. check_and_makeGuideMatchBot and initPveBotHabbit overwrite
 * single traits, so they only have a lasting effect after the draw.
 */
namespace baseballplay;

// The bot's character. Each step of the set-up may replace what an earlier one has drawn.
public partial class BallPlayManager
{
    /// <summary>
    /// There are five candidates, so the limit can only ever shut out the last one in botBats.
    /// </summary>
    private const int MostBotBats = 4;

    /// <summary>How often a bot brings a bat, in per cent.</summary>
    private static readonly (int Bat, int Chance)[] botBats = [(12, 15), (13, 15), (14, 15), (20, 10), (21, 10)];

    /// <summary>
    /// Survival counts as beyond every stadium. Otherwise the comparison is strict: at stadium 3,
    /// IsBeyondStadium(2) holds and IsBeyondStadium(3) does not.
    /// </summary>
    private static bool IsBeyondStadium(int stadium) => Mode.bSurvival || Mode.CurrentStadium > stadium;

    public void makeBot()
    {
        DrawPitching();
        // Pick-offs and giving up are not drawn; among the methods here only initPveBotHabbit can
        // switch them on.
        botPickOff = BotPickoff.Never;
        DrawBatting();
        makeBotRunnerState();
        makeBotBuntType();
        makeBotBatUseType();
        makeBotEmojiState();
        botFakeNetworkType = BotFakeNetwork.None;
        botGiveupType = BotGiveUp.None;
        if (Mode.tutoMatch && !Mode.bSurvival)
            MakeTutor();
    }

    public void makeBotPitchType()
    {
        // One roll serves both branches. Under bJUJAK a 3 gives Ball_50, a 20 Ball_30 and a 70
        // Ball_10. Otherwise a roll from 50 on lifts the lower bound to 1, which makes the enum's
        // value 0 rarer.
        var roll = MyMath.Percent();
        if (Mode.bJUJAK)
            botBallThrowType = roll < 5 ? BallThrow.Ball_50 : roll < 40 ? BallThrow.Ball_30 : BallThrow.Ball_10;
        else
            botBallThrowType = (BallThrow)MyMath.GetRand(roll >= 50 ? 1 : 0, 3);
    }

    public void makeBotRunnerState()
    {
        // Both habits are reset before the early return, or a bot at the first stadium would keep
        // those of the bot before.
        botRunnerType = BotRunner.Never;
        botOneMoreBaseType = BotOneMoreBase.Never;
        if (!IsBeyondStadium(1))
            return;
        botRunnerType = MyMath.Percent() switch { < 20 => BotRunner.LoveSteal, < 50 => BotRunner.Soso, _ => BotRunner.Never };
        // A second roll, so the urge to take an extra base doesn't depend on the urge to steal.
        botOneMoreBaseType = MyMath.Percent() switch
        {
            < 20 => BotOneMoreBase.OneMoreBase_20,
            < 40 => BotOneMoreBase.OneMoreBase_40,
            < 60 => BotOneMoreBase.OneMoreBase_60,
            < 80 => BotOneMoreBase.OneMoreBase_80,
            _ => BotOneMoreBase.Never,
        };
    }

    public void makeBotBuntType() =>
        botBuntType = IsBeyondStadium(3) && !Mode.bJUJAK && MyMath.Percent() < 30 ? BotBunt.BuntTry : BotBunt.Never;

    public void makeBotBatUseType()
    {
        botBatList = [];
        botBatUseType = BotBatUse.Never;
        if (!IsBeyondStadium(2))
            return;
        // The ladder is cumulative: a 7 gives Never, a 30 Often and an 80 Always. Survival skips
        // the roll.
        botBatUseType = Mode.bSurvival ? BotBatUse.Always : MyMath.Percent() switch
        {
            < 10 => BotBatUse.Never,
            < 55 => BotBatUse.Often,
            _ => BotBatUse.Always,
        };
        // The bats are drawn whatever the use type is, because initPveBotHabbit may still replace
        // botBatUseType and doesn't fill the list.
        foreach (var (bat, chance) in botBats)
        {
            if (botBatList.Count < MostBotBats && MyMath.Percent() < chance)
                botBatList.Add(bat);
        }
    }

    /// <summary>
    /// The steps are cumulative, so a 25 gives Normal1. The roll comes from RandomSource.Looks,
    /// unlike the other habits, which use MyMath.
    /// </summary>
    public void makeBotEmojiState() => botEmojiType = !Mode.bEmojiOn ? BotEmoji.Mute : RandomSource.Looks.Range(0, 100) switch
    {
        < 3 => BotEmoji.VeryCrazy,
        < 10 => BotEmoji.Crazy,
        < 20 => BotEmoji.Normal2,
        < 30 => BotEmoji.Normal1,
        < 45 => BotEmoji.Barely2,
        < 60 => BotEmoji.Barely1,
        _ => BotEmoji.Mute,
    };

    /// <summary>A bot for the place of a player who has left.</summary>
    public void makePvpConvertBot()
    {
        DrawPitching();
        DrawBatting();
        makeBotRunnerState();
        botBuntType = BotBunt.Never;
        botBatUseType = BotBatUse.Never;
        botEmojiType = BotEmoji.Mute;
        botLevel = BotLevel.VeryHard;
        rJ_myBadPer_0 = [75, 55, 55, 55, 55];
        rJ_myBadPer_over1 = [75, 65, 65, 65, 65];
        rJ_myBadPer_over2 = [75, 80, 80, 80, 80];
        // From over2 down to under2 the later entries fall from 75 through 60, 52 and 33 to 20,
        // while the first stays at 30.
        rJ_bogGoodPer_0 = [30, 52, 52, 52, 52];
        rJ_bogGoodPer_over1 = [30, 60, 60, 60, 60];
        rJ_bogGoodPer_over2 = [30, 75, 75, 75, 75];
        rJ_bogGoodPer_under1 = [30, 33, 33, 33, 33];
        rJ_bogGoodPer_under2 = [30, 20, 20, 20, 20];
    }

    /// <summary>The opponent of the guided match, who lets the player pitch first.</summary>
    public bool check_and_makeGuideMatchBot()
    {
        if (Mode.tutoMode != Mode.Tutorial.GuideMatch)
            return false;
        botPitchSpeedType = BotPitchSpeed.Slow_Gesei;
        botLevel = BotLevel.Easy;
        // With this approach baseBotDecide takes well-placed pitches until the first strike and
        // then leaves the swing to the ratings.
        botBattingApproch = BotBattingAproch.OneStrikeTaker;
        Mode.instantTutoMode = Mode.InstanceTutorial.Pitching;
        strCPUTeam = "GUIDE BOT";
        return true;
    }

    /// <summary>The server may have a character of its own in mind.</summary>
    public void initPveBotHabbit()
    {
        // Outside normal mode, or without a habit from the server, the drawn character stays as it
        // is.
        if (!checkNormalMode() || pvpmanager.Instance.GetBotHabbit() is not { } habit)
            return;
        botLevel = (BotLevel)habit.BotLevel;
        botPitchType = (BotPitch)habit.BotPitch;
        botPitchSpeedType = (BotPitchSpeed)habit.BotPitchSpeed;
        botBallThrowType = (BallThrow)habit.BallThrow;
        botBattingType = (BotBattingType)habit.BotBattingType;
        // Numbers above UserPattern are cut down to it. The other traits are cast without a limit,
        // and a C# cast accepts numbers that the enum doesn't name.
        botBattingApproch = (BotBattingAproch)Math.Min(habit.BotBattingAproch, (int)BotBattingAproch.UserPattern);
        botRunnerType = (BotRunner)habit.BotRunner;
        botOneMoreBaseType = (BotOneMoreBase)habit.BotOneMoreBase;
        botPickOff = (BotPickoff)habit.BotPickoff;
        botBuntType = (BotBunt)habit.BotBunt;
        botBatUseType = (BotBatUse)habit.BotBatUse;
        botEmojiType = (BotEmoji)habit.BotEmoji;
        botGiveupType = (BotGiveUp)habit.BotGiveUp;
    }

    private void DrawPitching()
    {
        // The number is cast to the enum, so reordering the members of BotPitch changes which
        // characters can be drawn.
        botPitchType = (BotPitch)MyMath.GetRand(0, 3);
        botPitchSpeedType = (BotPitchSpeed)MyMath.GetRand(0, 3);
        makeBotPitchType();
    }

    private void DrawBatting()
    {
        botBattingType = (BotBattingType)MyMath.GetRand(0, 3);
        botBattingApproch = (BotBattingAproch)MyMath.GetRand(0, 3);
    }

    /// <summary>A beginner's opponent throws strikes down the middle.</summary>
    private void MakeTutor()
    {
        // This flag is in Mode and outlasts the match unless it is cleared, whereas the traits
        // below belong to this manager.
        Mode.tutoNoMissPitch = true;
        botLevel = BotLevel.Easy;
        botPitchType = BotPitch.TutorPitcher;
        botBallThrowType = BallThrow.Ball_0;
        botBattingApproch = BotBattingAproch.FirstBallHitter;
        botBuntType = BotBunt.Never;
        botBatUseType = BotBatUse.Never;
        botEmojiType = BotEmoji.Mute;
    }
}

using baseballplay;

namespace LateInnings.Services;

/// <summary>How bots play: by their own temper, by the records of players, or helped so that the player wins again.</summary>
internal static class Bots
{
    private const int Fair = 0, Helping = 2, Recorded = 3, Hindering = 4;
    private const int FirstBattles = 10, LossesUntilHelp = 3, RecordedEvery = 3, RecordedFrom = 3;
    private const string Unchanged = "Random";

    // By stadium; the arena is like the last.
    private static readonly int[] s_strengths = [0, 1, 1, 2, 2, 100, 100, 101];

    // Scenes in which the player's own cards show their skills.
    private static readonly BallPlayManager.GameFlowKeyword[] s_scenes =
    [
        BallPlayManager.GameFlowKeyword.Defenceskill_Active_Player, BallPlayManager.GameFlowKeyword.Runningskill_Active_Player,
        BallPlayManager.GameFlowKeyword.Battingskill_Player, BallPlayManager.GameFlowKeyword.Pitchingskill_Player,
    ];

    public static int LevelAt(int stadium) => Math.Min(stadium * 2, 10);

    /// <summary>Who waits for a person in vain, as everybody does in the arena, meets a bot that plays by records.</summary>
    public static MatchmakingInfoDto Describe(Visit visit, Person opponent, int stadium, bool meetsPerson)
    {
        var type = visit.Desk.Trials.Now.Bot ?? TypeFor(visit.Account.Progress, stadium);
        return new MatchmakingInfoDto
        {
            matchSystemType = stadium == Arena.Stadium
                ? GameDefine.MatchSystemType.SurvivalStadium
                : GameDefine.MatchSystemType.PvESystem,
            botType = type,
            botLevel = type == Recorded ? LevelAt(stadium) : 0,
            userPatternDto = type == Recorded ? Patterns.Draw(visit) : null,
            aiGameData = type == Helping ? Help(stadium) : null,
            aiPlayerData = type == Hindering ? Hinder() : null,
            pvEBotHabbit = visit.Account.Progress.Battles == 0
                ? null
                : DescribeTemper(opponent, stadium, type == Recorded || meetsPerson || stadium == Arena.Stadium),
            playAspectSettings = Script(visit.Desk.Trials.Now.Keywords ?? DrawScenes(visit.Account.Progress, stadium)),
            isBotMatching = !meetsPerson,
        };
    }

    public static PlayAspectSettings[] Script(int[] keywords) =>
    [
        .. keywords.Select(static (keyword, index) =>
            new PlayAspectSettings { Idx = index + 1, AspectIdx = 1, Keyword = (BallPlayManager.GameFlowKeyword)keyword }),
    ];

    /// <summary>An invented player always plays alike; later stadiums let him do more.</summary>
    public static PvEBotHabbit DescribeTemper(Person person, int stadium, bool hasRecords)
    {
        const int BreakingBalls = 2, StrongestBreakingBall = 8;
        var (fate, ground) = (person.Fate(3), Math.Min(stadium, s_strengths.Length));
        int[] pitches = ground < 4 ? [0, 1] : [0, 1, BreakingBalls, StrongestBreakingBall];
        var temper = new PvEBotHabbit
        {
            Idx = 1,
            BotLevel = s_strengths[ground - 1],
            BotPitch = pitches[fate.Next(pitches.Length)],
            BotPitchSpeed = (int)PaceAt(ground, fate.Next(10)),
            BallThrow = ground switch { 1 => 0, 2 => 1, _ => fate.Next(2) },
            BotBattingType = fate.Next(3),
            BotBattingAproch = fate.Next(3),
            BotRunner = ground == 1 ? 2 : fate.Next(3),
            BotOneMoreBase = ground == 1 ? 0 : fate.Next(5),
            BotBunt = ground < 4 ? 0 : fate.Next(2),
            BotBatUse = ground < 3 ? 0 : fate.Next(1, 3),
            BotGiveUp = ground < 3 ? 0 : fate.Next(4),
            BotEmoji = fate.Next(7),
        };
        if (hasRecords && stadium >= RecordedFrom)
        {
            FollowRecords(temper);
        }

        return temper;
    }

    /// <summary>The records tell all but the pace, bunts, extra bases and how soon he gives up.</summary>
    private static void FollowRecords(PvEBotHabbit temper)
    {
        const int AsRecorded = (int)BotPitch.UserPattern;
        temper.BotLevel = (int)BotLevel.VeryHard;
        temper.BotPitch = temper.BallThrow = temper.BotPickoff = temper.BotBattingType = temper.BotBattingAproch = AsRecorded;
        temper.BotRunner = temper.BotBatUse = temper.BotEmoji = AsRecorded;
    }

    /// <summary>Nobody likes to wait for a pitch: beginners never do, and later on it is one opponent in ten who dawdles.</summary>
    private static BotPitchSpeed PaceAt(int stadium, int fate) =>
        stadium < 3 || fate > 4 ? BotPitchSpeed.Fast : fate > 0 ? BotPitchSpeed.Random : BotPitchSpeed.Slow_Gesei;

    private static int[] DrawScenes(Progress progress, int stadium) =>
        progress.Battles % 2 == 1 && stadium > 1 ? [(int)s_scenes[Random.Shared.Next(s_scenes.Length)]] : [];

    /// <summary>The arena helps nobody: its matches don't end a streak of defeats, so the help would never end, either.</summary>
    private static int TypeFor(Progress progress, int stadium)
    {
        var needsHelp = stadium != Arena.Stadium
            && (progress.Battles < FirstBattles || progress.Status.LoseStreak >= LossesUntilHelp);
        return needsHelp ? Helping : stadium >= RecordedFrom && progress.Battles % RecordedEvery == 0 ? Recorded : Fair;
    }

    private static T Tune<T>(T data)
        where T : AITuningData
    {
        data.botLevel = data.botPitch = data.botPitchSpeed = data.botBallThrow = Unchanged;
        data.botBattingType = data.botBattingApproch = data.botRunner = data.botEmoji = Unchanged;
        data.shortFlyAddValue = data.longFlyAddValue = "0";
        (data.soAvoidPercent, data.perfectPitchNerf) = (50, 90);
        return data;
    }

    /// <summary>The bot plans hardly any runs for itself, and the last in the order are steered like all others.</summary>
    public static AIGameData Help(int stadium) => Tune(new AIGameData
    {
        bJujack = bool.TrueString,
        noMoreJujackPer = 20,
        noMoreJujackValue = 5,
        consectiveHitLimit = stadium == 1 ? 4 : 500,
        jujackMaxRun = 1,
        pitcherNerfPercent = 0,
    });

    public static AIPlayerData Hinder() => Tune(new AIPlayerData
    {
        bReverseJujack = bool.TrueString,
        pitcherNerfPercent = 100,
        offenseRjPer = "80,25,25,25,25",
        offenseRjPerOver1 = "80,40,40,40,40",
        offenseRjPerOver2 = "80,55,55,55,55",
        defenseRjPer = "20,25,25,25,25",
        defenseRjPerOver1 = "20,35,35,35,35",
        defenseRjPerOver2 = "20,50,50,50,50",
        defenseRjPerUnder1 = "20,25,25,25,25",
        defenseRjPerUnder2 = "20,5,5,5,5",
    });
}

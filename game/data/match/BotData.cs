namespace LateInnings;

/// <summary>What both kinds of steered bots have in common. Settings are names, "Random" keeps the one chosen before.</summary>
public abstract class AITuningData
{
    public int idx;
    public string botLevel = "";
    public string botPitch = "";
    public string botPitchSpeed = "";
    public string botBallThrow = "";
    public string botBattingType = "";
    public string botBattingApproch = "";
    public string botRunner = "";
    public string botEmoji = "";
    public string shortFlyAddValue = "";
    public string longFlyAddValue = "";
    public int soAvoidPercent;
    public int perfectPitchNerf;
    public int pitcherNerfPercent;
    public int rarityNerfPercent;
    public int rarityBuffPercent;
    public int pitchingGuageSpeed;
}

/// <summary>A bot whose batted balls are steered in the player's favour.</summary>
public class AIGameData : AITuningData
{
    public string bJujack = "";
    public int noMoreJujackPer;
    public int noMoreJujackValue;
    public int consectiveHitLimit;
    public int jujackMaxRun;
    public int jujackMinRun;
}

/// <summary>A bot whose batted balls are steered against the player. Lists hold a chance an inning from the eighth.</summary>
public class AIPlayerData : AITuningData
{
    public string bReverseJujack = "";
    public string offenseRjPer = "";
    public string offenseRjPerOver1 = "";
    public string offenseRjPerOver2 = "";
    public string defenseRjPer = "";
    public string defenseRjPerOver1 = "";
    public string defenseRjPerOver2 = "";
    public string defenseRjPerUnder1 = "";
    public string defenseRjPerUnder2 = "";
}

/// <summary>How a bot plays, as numbers of the match's bot settings.</summary>
public class PvEBotHabbit
{
    public int Idx;
    public int BotLevel;
    public int BotPitch;
    public int BotPitchSpeed;
    public int BallThrow;
    public int BotBattingType;
    public int BotBattingAproch;
    public int BotRunner;
    public int BotOneMoreBase;
    public int BotBunt;
    public int BotBatUse;
    public int BotPickoff;
    public int BotGiveUp;
    public int BotEmoji;
}

/// <summary>One scene that a match against a bot should contain.</summary>
public class PlayAspectSettings
{
    public int Idx;
    public int AspectIdx;
    public BallPlayManager.GameFlowKeyword Keyword;
    public int KeywordValue;
}

/// <summary>The rule by which the game server chose a bot.</summary>
public class PvEMatchingRule
{
    public int Idx;
    public int StadiumIdx;
    public int BotDataRefid;
    public int PhysicalLv;
    public int PlayAspectRefid;
    public int RewardBagRefid;
    public int WinRefid;
    public int DefeatRefid;
    public int ExpectedDeckLv;
    public int ExpectedResult;
    public int InningTopBottom;
    public int BotHabbitRefid;
}

namespace baseballplay;

/// <summary>
/// Settings of the match in hand. They live for the whole run: the screens before a match write them, the match reads
/// and changes them, and whatever nobody clears holds for the next match too.
/// </summary>
public static class Mode
{
    // What is played
    public static GameMode gameMode;
    public static MatchResultTypes MatchResultType;
    public static int finalInning = 9;
    public static int maxInning = 12;
    public static int CurrentStadium = 1;
    public static bool bHomeTeam;
    public static bool bSurvival;
    public static bool bFriendMatch;
    public static bool bNightGame;
    public static bool bSunsetGame;
    public static bool ballChance;
    public static bool adEventEnter;
    public static BallPlayManager.PracticePitchType practicePitchType;
    public static bool bMothersDayEvent;
    public static bool bQuintaroEvent;
    public static bool bOnlyChanceMode;

    // How far it is
    public static bool bIngamePlaying;
    public static bool bPauseGame;
    public static bool bPauseReady;
    public static bool bSimulationQuickPlay;
    public static bool bSiumlSetting;
    public static bool bRecordPossible;
    /// <summary>Matches played in this run; night and sunset take turns by it.</summary>
    public static int ConsectivePlayNum;
    public static int totalBattlecount;
    public static int stadiumBattleCount;

    // The other person
    public static bool bPvpModeOrvane;
    public static bool bPvpNullBotActivate;
    public static bool bPvpFieldDisconnect;
    /// <summary>Seconds that a match waits for a person who dropped out.</summary>
    public static int reConnectTime = 30;

    // The bot
    public static PNR_BotType pnr_botType;
    public static int userBotLevel = 3;
    public static bool bUserBotOn;
    public static bool bUserHabbitPattern;
    public static bool bUserBattingPattern;
    public static bool bUserPitchingPattern;
    public static bool bUserPatternCollect;
    public static bool bSettingBotDeck = true;
    /// <summary>The half in which the player bats against a bot: 0 as the server says, 1 the top, 2 the bottom.</summary>
    public static int PVE_TopBottonSetting;
    /// <summary>Rule by which the bot was found, as text for the result.</summary>
    public static string? pveNumber;
    public static Scenario_StageName scenario_StageName;
    public static bool bVelmoMode;

    // Steering of a bot match
    /// <summary>In the player's favour.</summary>
    public static bool bJUJAK;
    /// <summary>Against the player.</summary>
    public static bool bReverseJUJAK;
    public static bool bKarma;
    public static int HeroJUKAKIndex;

    // Tutorials and guides
    public static Tutorial tutoMode;
    public static InstanceTutorial instantTutoMode;
    public static bool firstStart;
    public static bool tutoMatch;
    public static bool bTutoAlt;
    public static bool guideBatting;
    public static bool textGuide;
    public static bool powerGuide;
    public static bool tutoNoMissPitch;

    // Options and controls
    public static bool bSoundOn = true;
    public static bool bVibOn = true;
    public static bool bEmojiOn = true;
    public static BatControlType batControlType = BatControlType.ReleaseType;
    public static PitchGauge pitchGaugeType = PitchGauge.Normal;
    public static bool NoPitchGauge = true;
    public static bool bCatcherMode;
    public static bool bCatcherModeActiveReady;
    /// <summary>Bits of the overlays that own the back key.</summary>
    public static int backeyState;
    public static bool backeyAvailble;

    // Looks
    public static CameraView cameraView;
    /// <summary>Share of the crowd that is shown, in per cent.</summary>
    public static int crowdPer = 70;
    public static bool bComicEffectOn = true;
    public static bool bBatterFXOn = true;
    public static bool bBatterPressureEffect;
    public static bool bAlphbetType = true;
    /// <summary>Speeds in miles per hour.</summary>
    public static bool bYardPound;

    // Balance
    public static bool bFieldError = true;
    public static bool bBreakBallSystem2 = true;
    public static bool bPitchingControlRarity = true;
    public static bool bPowerDecRarity;
    public static bool bPowerBattingAdv;
    public static bool IngameValueTable;

    public enum GameMode { NormalGame, EventGame1, EventGame2, EventGame3, EventGame4, Practice = 100 }

    public enum Tutorial { None, ControlGuide, GuideMatch }

    public enum InstanceTutorial { None, PowerBatting, Pitching, BaseRunning, BaseRunning2, Pitching2 }

    public enum PitchGauge { Circle, Normal }

    public enum PNR_BotType
    {
        PNR_BASIC, PNR_EASY_BOT, PNR_JUJACK_BOT, PNR_USER_BOT, PNR_YEOGJUJACK_BOT, PNR_INHIBITOR, PNR_SCENARIOBOT
    }

    public enum MatchResultTypes { Normal, GiveUpWin, GiveUpLose, Invalid }

    public enum Scenario_StageName
    {
        None, ScenarioCastrelUse, ScenarioHittingLearn1, ScenarioHittingLearn2, ScenarioHittingLearnLose,
        ScenarioSmallHurdle, ScenarioSmallHurdleLose, ScenarioFirstLoseHurdle, ScenarioHurdleLoseCalmDown,
        ScenarioHurdleLoseUpgrade, ScenarioHurdleLoseNoUpgrade, ScenarioHurdleWinUpgrade, ScenarioHurdleWinNoUpgrade
    }

    /// <summary>An ordinary match, and not the guided first one.</summary>
    public static bool CheckNormalMode() => gameMode == GameMode.NormalGame && tutoMode == Tutorial.None;
}

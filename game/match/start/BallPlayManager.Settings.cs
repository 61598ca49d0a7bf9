/*
 * Prepares a match before its first pitch, with one entry for ordinary games and one for friend
 * games. Each entry resets static Mode flags, settles the balance data and the opponent's bot,
 * copies both profiles and ends in BeginWithLineUps, which needs to know only whether the player
 * is at home. The steps pass results through Mode and the fields of this class rather than through
 * arguments, so their order matters: botTypeSetting, for instance, sets the bot flags that
 * MeetOpponent then reads.
 */
namespace baseballplay;

// Who plays, and by which rules.
public partial class BallPlayManager
{
    private const int SurvivalStadium = 101, MostBattles = 100;

    public void initGameSetting()
    {
        Mode.bIngamePlaying = true;
        Mode.bJUJAK = Mode.bReverseJUJAK = Mode.bKarma = Mode.bUserBotOn = false;
        Mode.bUserHabbitPattern = Mode.bUserBattingPattern = Mode.bUserPitchingPattern = false;
        pvpStartInning = 9;
        tutorialStateSetting();
        // The control guide plays on fresh default balance data and leaves jjData and rjData null;
        // other games take all three sets from the server.
        var server = pvpmanager.Instance;
        (igData, jjData, rjData) = Mode.tutoMode == Mode.Tutorial.ControlGuide
            ? (new InGameBalanceBaseData(), null, null)
            : (server.GetIGData(), server.GetJJData(), server.GetRJData());
        // Easy is the starting point. It has to be set before botTypeSetting, which may replace it
        // with VeryHard or UserPattern.
        botLevel = BotLevel.Easy;
        SetBalanceData();
        botTypeSetting();
        setPitchingGaugeLevel(Mode.CurrentStadium);
        // When the control tutorial takes over, the && skips MeetOpponent, so no bot is made and
        // no profiles are taken here, and the player counts as the visitor.
        var isHome = !check_and_control_tutorialSetting() && MeetOpponent();
        MyBatInfoList = MainManager.MyInfo.GetMyBatInfoList();
        MyBallInfoList = MainManager.MyInfo.GetMyBallInfoList();
        // Unlike &&, the &= runs its right side even when isHome is already false, so the batting
        // tutorial check is made in either case. If it answers true, the player is the visitor.
        isHome &= !check_and_powerbatting_tutorialSetting();
        BeginWithLineUps(isHome);
        SendGameLog(BaseballPlayLog.BasicInfo, "");
    }

    public void initFriendGameSetting()
    {
        Mode.bIngamePlaying = true;
        Mode.bJUJAK = Mode.bReverseJUJAK = Mode.bKarma = Mode.bSurvival = false;
        Mode.bNightGame = Mode.bSunsetGame = Mode.bRecordPossible = false;
        pvpStartInning = 9;
        tutorialStateInit();
        Hud.TutorialSetting();
        SetBalance_Friend();
        // Friend games are fixed to stadium 1, and this must come before the next line passes the
        // stadium on.
        Mode.CurrentStadium = 1;
        initJJSetting(Mode.CurrentStadium);
        PitchingMechanism.GUAGE_LEVEL = 2;
        botLevel = BotLevel.Easy;
        makeBot();
        setNoMoreJujack();
        myMissionInfo = [];
        TakeProfiles();
        setTeamColorInfo();
        MyBatInfoList = MainManager.MyInfo.GetMyBatInfoList();
        MyBallInfoList = [];
        // Without friend data the player is the visitor and so bats first.
        BeginWithLineUps(pvpmanager.Instance.GetFriendGameData()?.IsHomeTeam ?? false);
    }

    public void botTypeSetting()
    {
        converHomeAwaySetting = -1;
        bOppNoScoreFlag = bScenarioChoboModeOn = false;
        // These games are forced to the basic bot with its switches off, yet they collect the
        // user's patterns at any stadium. The other branch collects only above stadium 2 and
        // against the user bot.
        if (Mode.bPvpModeOrvane)
        {
            Mode.pnr_botType = Mode.PNR_BotType.PNR_BASIC;
            Mode.bUserPatternCollect = true;
            Mode.bUserBotOn = Mode.bJUJAK = Mode.bReverseJUJAK = false;
            survivalStateSetting();
            shortFlyAddValue = longFlyAddValue = 0;
        }
        else
        {
            // The switches come first because bUserPitchingPattern, set in there, decides below
            // whether the level becomes UserPattern.
            SetBotSwitches();
            survivalStateSetting();
            initJJSetting(Mode.CurrentStadium);
            initRJSetting(Mode.CurrentStadium);
            if (Mode.bUserPitchingPattern)
                botLevel = BotLevel.UserPattern;
            Mode.bUserPatternCollect = Mode.CurrentStadium > 2 && Mode.pnr_botType == Mode.PNR_BotType.PNR_USER_BOT;
        }

        collectUserHabbit.collectInit();
        collectUserBatting.collectInit();
        collectUserPitching.collectInit();
        userbot_batflip_emoji_per = 70;
    }

    public void survivalStateSetting()
    {
        Mode.bSunsetGame = Mode.bNightGame = false;
        if (Mode.bSurvival)
        {
            // Survival is played at night except at stadium 4, which stays in daylight.
            Mode.bNightGame = Mode.CurrentStadium != 4;
            if (!Mode.bPvpModeOrvane && Mode.pnr_botType == Mode.PNR_BotType.PNR_YEOGJUJACK_BOT)
            {
                Mode.bReverseJUJAK = true;
                botLevel = BotLevel.VeryHard;
            }
        }
        else if (!Mode.bPvpModeOrvane && Mode.CurrentStadium is not (1 or 4))
        {
            // Consecutive games run in a cycle of four: numbers 4 and 5 are by day, 6 at sunset, 7
            // at night. Stadiums 1 and 4 stay out of the cycle.
            Mode.bNightGame = Mode.ConsectivePlayNum % 4 == 3;
            Mode.bSunsetGame = Mode.ConsectivePlayNum % 4 == 2;
        }

        // Survival and stadiums above 3 use the fixed count of 100; the others take the count held
        // in Mode.
        stadiumBattleCount = Mode.bSurvival || Mode.CurrentStadium > 3 ? MostBattles : Mode.stadiumBattleCount;
    }

    private static void SetBotSwitches()
    {
        var type = Mode.pnr_botType;
        // A type outside these four leaves the three switches as they were, whereas the pattern
        // flags below are set for every type.
        if (type is Mode.PNR_BotType.PNR_BASIC or Mode.PNR_BotType.PNR_JUJACK_BOT or Mode.PNR_BotType.PNR_USER_BOT or
            Mode.PNR_BotType.PNR_YEOGJUJACK_BOT)
        {
            Mode.bUserBotOn = type == Mode.PNR_BotType.PNR_USER_BOT;
            Mode.bJUJAK = type == Mode.PNR_BotType.PNR_JUJACK_BOT;
            Mode.bReverseJUJAK = type == Mode.PNR_BotType.PNR_YEOGJUJACK_BOT;
        }

        Mode.bUserHabbitPattern = Mode.bUserBattingPattern = Mode.bUserPitchingPattern =
            type == Mode.PNR_BotType.PNR_USER_BOT && (Mode.bSurvival || Mode.CurrentStadium >= 3);
    }

    /// <summary>Takes the opponent as the server found him, and answers whether the player is at home.</summary>
    private bool MeetOpponent()
    {
        Mode.bRecordPossible = true;
        makeBot();
        if (Mode.bUserBotOn)
            makeUserBot();
        setNoMoreJujack();
        if (Mode.bPvpModeOrvane)
            Mode.bUserBotOn = Mode.bReverseJUJAK = Mode.bJUJAK = false;
        else
            jujack_reversejujack_setting();
        myMissionInfo = MainManager.MyInfo.MyMissionInfo?.missionList ?? [];
        TakeProfiles();
        // The flag and tier are read from oppUserInfo, so TakeProfiles has to come first.
        nationalFlag = oppUserInfo.NationalFlag;
        opponentTier = oppUserInfo.tier;
        setTeamColorInfo();
        // A setting of 0 follows bHomeTeam, 1 makes the player the visitor, and other values put
        // him at home.
        var isHome = Mode.bPvpModeOrvane || Mode.PVE_TopBottonSetting == 0 ? Mode.bHomeTeam : Mode.PVE_TopBottonSetting != 1;
        // The guide match check stands on the left so that it runs even when isHome is true. Its
        // true answer puts the player at home.
        return check_and_makeGuideMatchBot() || isHome;
    }

    private void TakeProfiles()
    {
        // An empty profile replaces a missing one, so the reads below don't fail on null.
        myUserInfo = pvpmanager.Instance.GetMyProfile() ?? new BattleUserDto();
        oppUserInfo = pvpmanager.Instance.GetOppProfile() ?? new BattleUserDto();
        strMyTeam = myUserInfo.nickname;
        strCPUTeam = oppUserInfo.nickname;
        cpuPortraitType = oppUserInfo.PortraitType;
        // The photo address is kept only for portrait type 0; other types leave it empty.
        strCPUPhotoURL = cpuPortraitType == 0 ? oppUserInfo.photoUrl : "";
        clanName = oppUserInfo.clanBadge?.clanName ?? "";
        clanEmblemIcon = oppUserInfo.clanBadge?.emblemIconType ?? 0;
        clanEmblemColor = oppUserInfo.clanBadge?.emblemColorType ?? 0;
    }

    private void BeginWithLineUps(bool isHome)
    {
        OppBatInfoList = [];
        OppBallInfoList = [];
        batInit();
        pitcherBallInit();
        // The visitors bat first in baseball, so a player at home starts without the turn.
        bMyTurn = !isHome;
        Run(initLineup(isHome));
        bCurrentChanceModeState = false;
    }
}

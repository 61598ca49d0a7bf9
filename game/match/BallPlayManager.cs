/*
 * Keeps the state of a running match in public fields of one singleton, so the stages of play pass
 * results on by writing here rather than through arguments. Created clears the back key state and
 * subscribes to disconnects and to plays from the other side, which ReceivePlay hands to OnPlay as
 * a code and its content; Destroyed removes those same handlers. unloadGameResourcesProcess stops
 * play by clearing bUpdate, then loads the next scene or destroys the linked nodes one a step. The
 * links have to be set before that, and initialisers run once per instance, so a second match on
 * the same instance starts from whatever the first left.
 */
namespace baseballplay;

/// <summary>
/// The match: who plays, how it stands, and its flow from the opening to the report. Every class of a match reads it.
/// </summary>
public partial class BallPlayManager : Singleton<BallPlayManager>
{
    // Screen and cameras
    public const int m_lcdW = 750, m_lcdWC = 375, m_lcdH = 1334, m_lcdHC = 667, BATTINGVIEW_CAMERA_INITX = 0,
        BATTINGVIEW_CAMERA_INITY = 0, FIELDVIEW_CAMERA_INITX = 8000, FIELDVIEW_CAMERA_INITY = 0,
        ACTIVE_CENTER_CAMERA_INITX = 0, ACTIVE_CENTER_CAMERA_INITY = -8000;
    /// <summary>
    /// The two views are 0 and 1; the batter camera is 100, well clear of them, so a view number
    /// can't be used to index an array without ruling that one out.
    /// </summary>
    public const int _BATTINGVIEW = 0, _FIELDVIEW = 1, _BATTERCAMERA = 100;

    // Sizes
    public const int PLAYING_PLAYER = 25, NUM_FIELDER = 14, NUM_PITCHER = 11, NUM_LINEUP = 9, PLAYING_TEAM = 2, MAX_MISSION = 50,
        MAX_FIELDBONUS = 50, MAX_FIELDER = 30, MAX_RUNNER = 20;

    // Owners of the back key
    public const int GAME_POPUP = 16, QUIT_POPUP = 256, QUIT_EMOJI_UI = 4096, QUIT_BAT_UI = 65536;

    /// <summary>Seconds away from a match against a bot that lose it.</summary>
    public const int BotOffTime = 15;

    // What happened in an out
    public const int _SO_FLAG = 1, _DP_FLAG = 2, _K_FLAG = 4, _PO_FLAG = 8, _A_FLAG = 16, _CS_FLAG = 32, _SBF_FLAG = 64;

    // Links
    public Pitcher pitcher = null!;
    /// <summary>
    /// The null! only silences the compiler: the field is null until it is assigned. Teardown reads
    /// batter.Node and pitcher.Node without a null check, as do BatterOnOff and PitcherOnOff.
    /// </summary>
    public Batter batter = null!;
    /// <summary>
    /// Teardown reaches the fielders, the runners and the firework through this link, so those have
    /// to be collected before the field's own node is destroyed. A runner slot may be null, a
    /// fielder slot may not.
    /// </summary>
    public Field field = null!;
    /// <summary>
    /// Its center, right and left nodes are destroyed before its own node. Parts already gone by
    /// their turn are skipped, so the order can't destroy one twice.
    /// </summary>
    public Batting battingview = null!;
    /// <summary>
    /// Two separate links of one type; setting one leaves the other null.
    /// </summary>
    public PitchSystem pitch = null!, pitchPv = null!;
    /// <summary>
    /// These may stay null in a valid match: SetOutGameComponent skips a missing social or ads node
    /// instead of failing.
    /// </summary>
    public Node? loadObj, socialEventObj, adsEventObj;

    // Others of the scene, there from its beginning to its end
    public static ui_manager Hud => ui_manager.GetInstance!;
    /// <summary>
    /// Looked up anew at each read, so it follows the current instance. The ! hides a null from the
    /// compiler but doesn't prevent one.
    /// </summary>
    public static FieldInfoManager Park => FieldInfoManager.GetInstance!;
    /// <summary>
    /// Teardown destroys this manager's node first and asks for it with ?. rather than through this
    /// property, since by then it may be missing.
    /// </summary>
    public static PlayerManager Teams => PlayerManager.GetInstance!;

    // Flow
    public PlayState playState;
    /// <summary>
    /// Starts, like the other enums here without an initialiser, at whichever member has the value
    /// 0.
    /// </summary>
    public EventProcessType eventProcess;
    public BeanBallMode beanBallMode;
    /// <summary>
    /// Set explicitly to NONE, so that no board event is pending at the start whatever number NONE
    /// has.
    /// </summary>
    public CenterBoard.BoardEvent boardEvent = CenterBoard.BoardEvent.NONE;
    public float batterloadingTime;
    public int inningChangeNum, displayEffectType;
    /// <summary>
    /// Runs from 0 to 3. It is a count and doesn't tell which bases are taken: 1 may be a runner on
    /// first or on third.
    /// </summary>
    public int currentRunnerNum; // bases occupied
    /// <summary>
    /// Teardown clears this before it destroys anything. As it yields after each part, steps go on
    /// running meanwhile, and play left on would reach for nodes already gone.
    /// </summary>
    public bool bUpdate; // per-step play runs
    /// <summary>
    /// bGameFocusOn is the one flag of this group that starts true; the others have to be raised by
    /// the flow.
    /// </summary>
    public bool bGameStarted, bPvpGameStarted, bGameOver, bGameSet, bThreeOutChange, bInningFirstFlag, bUISkip, bFielderLoadComp,
        bNextRoundInit, bLoadingComplete, bGameFocusOn = true, noStopCoroutine, bCameraZoomoutState, bFromFoulCase,
        bBatterForceLoad, bPowerBattingSetting, bPitchingProcessDoubleFlag, reservedNewBatter, bPitchProcessReady,
        startPitchEvent, pitchTypeSelected, bBatFlipSet, bBatChangeUI;
    public bool bGoodByeHitCall; // walk-off
    public bool bWalkOffSound; // its jingle was asked for

    // Sides and innings
    public bool bMyHome, bTopInning, bTopInningFinish;
    /// <summary>
    /// Has to agree with bMyHome and bTopInning, as visitors bat in the top half: bMyHome false
    /// with bTopInning true means batting, and bMyHome true with bTopInning true means fielding.
    /// Change it along with the half inning.
    /// </summary>
    public bool bMyTurn; // the player's side bats
    /// <summary>
    /// converHomeAwaySetting starts at -1, where its neighbours start at 0, so it isn't a usable
    /// array index before it is set. pvpStartInning starts at 9 and is a field, not a constant, so
    /// it can be changed for a match.
    /// </summary>
    public int offenseIndex, defenseIndex, converHomeAwaySetting = -1, myHittingOrder, myPickoffNum, currentPickoffNum,
        bRunnerSettingCount, nInningCount, pvpStartInning = 9, stadiumBattleCount;
    public StadiumBaseData? curStadiumRule;

    // Counts and outs
    public int nOutCount, nStrikeCount, nBallCount, outCountIF, fieldOutCountNum, nBatterCount,
        poIndex, aoIndex, sbfIndex;
    /// <summary>
    /// A snapshot, despite the word new: the live counts are nOutCount, nStrikeCount and
    /// nBallCount. With 1 here and nOutCount at 3, the pitch brought two outs. Taking it again
    /// during the play would lose that difference.
    /// </summary>
    public int newOutCount, newStrikeCount, newBallCount; // as the pitch began
    /// <summary>
    /// Each flag is its own power of two, so several can hold at once: _SO_FLAG | _DP_FLAG is 1 + 2
    /// = 3. Test with &amp; rather than ==, and set back to 0 before the next play, or old bits
    /// stay in.
    /// </summary>
    public int outFlag; // bits from _SO_FLAG on
    public bool bStrike, bStrikeOut, bStealStrikeOut, bStrikeCheck, bBall, bBaseOnBalls, bSqueeze;
    public HITBALLTYPE hitBallType;

    // Score, 0 the player, 1 the opponent
    public int[] nGameScore = new int[2], nCurScore = new int[2], nHitCount = new int[2], nErrorCount = new int[2],
        nFourballCount = new int[2], nStrikeOutCount = new int[2], nHomerunCount = new int[2], nDPCount = new int[2],
        nStealCount = new int[2], nCurPitcherPitchNum = new int[2], winPitcherIndex = new int[2], losePitcherIndex = new int[2];
    /// <summary>
    /// The side comes first, then the inning counted from 0, so the ninth inning is column 8 and
    /// the last column is 11. A new array holds 0, which reads as a scoreless inning, so the
    /// negative marks have to be written, and a sum of the row has to leave them out.
    /// </summary>
    public int[,] nInningScore = new int[2, 12]; // below 0: not played, or the winner's last half
    public int nLastScore;
    /// <summary>
    /// One flag a side, with the same 0 and 1 as the scores.
    /// </summary>
    public bool[] bTurnAroundFlag = new bool[2];
    public string strBatterResult = "", strFieldOutType = "", strHitType = "", strHitType2 = "";

    // Streaks
    public int consecutiveHR, consecutiveSteal, consecutiveHit, consecutiveK, leadOff, onceStealNum;
    /// <summary>
    /// Counts for one batter only and has to return to 0 with the next, unlike nCurPitcherPitchNum,
    /// which is kept per side.
    /// </summary>
    public int pitchCount; // to this batter
    public bool hitAllowed; // the last plate appearance was a hit
    public float hitterPressure = 1;

    // Result
    public bool bInvalid, bRetired, bResultReceive, bBattleEndError, battleRealStartSuccess, bFirstConnectCheck, bFoceceGameOver;
    public int battleEndError, battleRealStartCount;
    /// <summary>
    /// Starts as an empty object rather than null, so it can be filled in field by field.
    /// </summary>
    public BattleProfileDto battleProfileDto = new();

    // Teams as they are shown
    public string strAwayTeam = "", strHomeTeam = "", strMyTeam = "", strCPUTeam = "", strCPUPhotoURL = "", nationalFlag = "",
        clanName = "";
    public int cpuPortraitType, clanEmblemIcon, clanEmblemColor, opponentTier, myUniform, oppUniform, myLogoIndex, oppLogoIndex,
        reservedColor1, reservedColor2;
    /// <summary>
    /// Null until the users are known, whatever the type says; reading a member earlier throws.
    /// </summary>
    public BattleUserDto myUserInfo = null!, oppUserInfo = null!;
    /// <summary>
    /// Starts empty rather than null, so a match without missions can still loop over it.
    /// </summary>
    public List<MissionItemInfo> myMissionInfo = [];
    public Color myColor1, myColor2, oppColor1, oppColor2, myColor1_dash, myColor2_dash, oppColor1_dash, oppColor2_dash;

    // Balls and bats
    public int pitcher_ball_gauge, pitcher_ball_heavy, pitcher_ball_perfect, pitcher_ball_nomiss, pitcher_ball_fastball,
        pitcher_ball_breaking, ballUseCount, batUseCount, launchAngleLevel, exitVelocityLevel, batTimingLevel, batSweetSpotLevel,
        pullHitLevel, oppositHitLevel, addPowerLevel, addContactLevel, addVisionLevel, bot_bat_use_count;
    public float batTimeRemain = 10;
    public bool bot_bat_use;
    public List<int> botBatList = [];
    /// <summary>
    /// Each side has its own list. Adding a ball to one doesn't show in the other.
    /// </summary>
    public List<BallInfo> MyBallInfoList = [], OppBallInfoList = [];
    public List<BatInfo> MyBatInfoList = [], OppBatInfoList = [];
    /// <summary>
    /// Null stands for no ball chosen, so check it before reading; the same goes for curBatInfo.
    /// </summary>
    public BallInfo? curBallInfo;
    public BatInfo? curBatInfo;
    /// <summary>
    /// Two separate bats, made here at once, so changing userBat[0] leaves userBat[1] alone.
    /// </summary>
    public CBat[] userBat = [new(), new()];

    // Skills
    public SkillIndex afterHitBattterSkill, wideRangeBattterSkill, dynamicChangePitcherSkill, gujongAddSkill;
    /// <summary>
    /// Lists, as several skills can be active together. Clear them rather than setting them to
    /// null, since they are declared as never null.
    /// </summary>
    public List<SkillIndex> activeBatterSkillList = [], activePitcherSkillList = [];
    public bool bInitBatChecker, bLastFastBallType, bPitcherSkillUIChange, bApplySkillEffectOn;
    public int addPower, addContact, addEye, afterHitPower, afterHitContact, afterHitEye, afterHitSpecialValue, wideHitPower,
        wideHitContact, wideHitEye, wideHitSpecialValue, addControl, specialPitcherSkillValue, batterSkillUIShowNum,
        batterSkillActiveCount, pitcherSkillUIShowNum;
    /// <summary>
    /// Five slots each, indexes 0 to 4. The two arrays are separate, so clearing one leaves the
    /// other's values in force.
    /// </summary>
    public int[] addPitchValue = new int[5], afterPitchValue = new int[5];

    // Missions, field bonus and totals
    public bool[] bMissionAvailble = new bool[50], bFieldBonusAcquired = new bool[50];
    /// <summary>
    /// Looked up by key, while bMissionAvailble is indexed by position and ends at 49. A key of 50
    /// or more is fine here but would throw there.
    /// </summary>
    public Dictionary<int, MissionItemInfo> missionInfo = [];
    public FieldBonus reserveFieldBonus;
    /// <summary>
    /// Nine slots each, as in NUM_LINEUP. The 9 is written out, so changing the constant doesn't
    /// resize them.
    /// </summary>
    public bool[] bInfielderFinePlay = new bool[9], bInfielderAssist = new bool[9], bOutFielderFinePlay = new bool[9],
        bOutFielderAssist = new bool[9];
    public int fieldBonusAcquiredNum, buntPerfectDefenseStep, fTotalPitchTry, fTotalPitchMiss, fTotalPitchTimeOver,
        fTotalSwingTry, fTotalSwingMiss, lastChanceScore, chanceCount;
    public bool bFieldbonusGet, bFieldBounsShow, bDelayFieldBonus, underbaseChecker, infieldsprint1b, insideparkHRChecker,
        goodbyeErrorCase, bOppFieldBonusEvent, bCurrentChanceModeState, simualtorChangeInning, bPitcherChangeException;

    // The bot
    public BotLevel botLevel;
    public BotPitch botPitchType;
    public BotPitchSpeed botPitchSpeedType;
    public BallThrow botBallThrowType;
    public BotBattingType botBattingType;
    public BotBattingAproch botBattingApproch;
    /// <summary>
    /// The one bot setting here given a named start: until a level or habit says otherwise, the
    /// bot's runners stay at Never.
    /// </summary>
    public BotRunner botRunnerType = BotRunner.Never;
    public BotOneMoreBase botOneMoreBaseType;
    public BotPickoff botPickOff;
    public BotBunt botBuntType;
    public BotBatUse botBatUseType;
    public BotEmoji botEmojiType;
    public BotFakeNetwork botFakeNetworkType;
    public BotGiveUp botGiveupType;
    public bool easybotJujackOn, easybotReverse;
    public int botInningScore, batterLevel, pitcherLevel;

    // Event games and practice
    public EventGameStartGameResult? eventStartGame;
    /// <summary>
    /// The rule tables are null until an event game supplies them, so an ordinary match has to get
    /// by without them.
    /// </summary>
    public Event_Game1_Rules[]? event1_rule;
    public Event_Game2_Rules[]? event2_rule;
    public Event_Game4_Rules[]? event4_rule;
    /// <summary>
    /// Empty rather than null, so its Length can be read at any time; index 0 is valid only once it
    /// has been filled.
    /// </summary>
    public EventGamePitchBaseData[] event_pitchDatas = [];
    /// <summary>
    /// Only the last move is given a start, Move; the current one begins at the enum's 0 member.
    /// Comparing the two before the first pitch therefore compares defaults.
    /// </summary>
    public Event2_MoveType event2_curMoveType, event2_lastType = Event2_MoveType.Move;
    public AreaType curAreaType;
    /// <summary>
    /// Both areas start at None, named outright so that the start doesn't hang on None being 0.
    /// </summary>
    public AreaEffectZone scoreup = AreaEffectZone.None, expansion = AreaEffectZone.None;
    public PracticePitchType practicePitchType;
    public bool event_addPitch, bEventFirstBatting;
    public float e2_arriveX, e2_arriveY;
    /// <summary>
    /// These are starting values, not constants, so a rule can overwrite them. The scores for a
    /// ball outside are already negative, -20 and -10, so they are added like the others: 30 plus
    /// -20 leaves 10. Subtracting them would reward a miss.
    /// </summary>
    public int eventGame1_pitchNum, evengGame1_Score, event_combo_num, max_eventGame1_num = 10, event_addPitchCount = 4,
        event_pitch_phase1 = 4, event_pitch_phase2 = 10, event_pitch_phase3 = 10, event_pitch_phase4 = 10,
        event_pitch_phase5 = 10, event1_InsideAreaScore1 = 10, event1_InsideAreaScore2 = 20, event1_InsideAreaScore3 = 30,
        event2_InsideAreaScore1 = 10, event2_InsideAreaScore2 = 20, event2_InsideAreaComboScore1 = 15,
        event2_InsideAreaComboScore2 = 30, event2_OutSideAreaScore = -20, InsideAreaScore_1 = 10, InsideAreaScore_2 = 20,
        InsideAreaScore_3 = 30, OutSideAreaScore = -10, scoreup_mutiple = 2;

    // Scenes to contain
    public List<PVE_GameFlowElement> gameFlowKeywordList = [], currentUsableKeyword = [];
    /// <summary>
    /// One keyword at a time; None is 0, so no scene is being played until one is picked.
    /// </summary>
    public GameFlowKeyword activeKeyword;
    public SkillIndex activeKeywordBattingSkill, activeKeywordPitcherSkill, activeKeywordDefenseSkill, activeKeywordRunningSkill;
    /// <summary>
    /// The three indexes start at -1 because 0 is a real position. Check for a value below 0 before
    /// using one on an array such as bErrorPossible.
    /// </summary>
    public int keyWordSearchType, remainOutCount, defensiveSkillPosindex = -1, runningSkillindex = -1, errorSettingFielder = -1;
    public bool[] bErrorPossible = new bool[9];
    public List<int> errorFielder = [];
    public float realPower, realAngleZ, realAngleX;
    public bool bGameFlowAvailable, bGameFlowCurrentOn, bNoPlayerError, bNoBotError, bNoPlayerDP, bNoBotDP, bNoPlayerWildPitch,
        bNoBotWildPitch, bNoPlayerHomerun, bNoBotHomerun, bNoPlayerHit, bNoBotHit, bHutSwingBot, bPre_JJ_Condition,
        bJJ_MakeBatterHit, bKeywordHutSwing, bThrowingSkill_BotOverrun;
    /// <summary>
    /// The lists here group skills by role, the same roles as the activeKeyword skill fields. They
    /// are arrays on the instance, so writing to an element changes the list for whoever reads it
    /// afterwards.
    /// </summary>
    public SkillIndex[] defenseActive =
    [
        SkillIndex.DivingCatch, SkillIndex.JumpCatch, SkillIndex.QuickThrow, SkillIndex.DashThrow, SkillIndex.HomerunSteal,
        SkillIndex.PowerThrow, SkillIndex.Compatibility, SkillIndex.Compatibility2, SkillIndex.Assist, SkillIndex.FieldCommander,
    ];
    /// <summary>
    /// Shares no member with runningPassive; a runner's skill put in both would count as both
    /// kinds.
    /// </summary>
    public SkillIndex[] runningActive =
        [SkillIndex.RunnerDoublePlayBreaker, SkillIndex.RunnerSprintTo1B, SkillIndex.RunnerRush];
    public SkillIndex[] battingActive =
    [
        SkillIndex.ZeroZeroFocus, SkillIndex.LeftPitcher, SkillIndex.RightPitcher, SkillIndex.WalkOff,
        SkillIndex.GuessBreakingBall, SkillIndex.UnderDog, SkillIndex.LineDrive, SkillIndex.Concentration, SkillIndex.Pressure,
        SkillIndex.Bombing,
    ];
    /// <summary>
    /// Holds 15 skills against 10 for batting, so a random index has to be drawn from this array's
    /// own Length.
    /// </summary>
    public SkillIndex[] pitchingActive =
    [
        SkillIndex.RisingFast, SkillIndex.Frisbee, SkillIndex.HardSinker, SkillIndex.KnucleBall, SkillIndex.TwoSeam,
        SkillIndex.Fork, SkillIndex.StrikeCount, SkillIndex.SetPositionPitch, SkillIndex.GetaHeadStart, SkillIndex.HeadToHead,
        SkillIndex.Anomalous, SkillIndex.Closer, SkillIndex.GrounderPitcher, SkillIndex.BallMixing, SkillIndex.DesireToWin,
    ];
    public SkillIndex[] runningPassive =
        [SkillIndex.RunnerSprinter, SkillIndex.RunnerFullSprint, SkillIndex.RunnerOneMoreBase];

    // Steering
    public JJ_SpecificState jjspecificState = JJ_SpecificState.None;
    /// <summary>
    /// None is the last member, with the value 5, and 0 is JJ_Perfect. Without the initialiser, or
    /// after a reset to default, a pitch would be steered to perfect.
    /// </summary>
    public JJ_Pitch jjPitch = JJ_Pitch.None;
    /// <summary>
    /// Needs no initialiser, as None is the first member here, unlike in the other steering enums.
    /// </summary>
    public JJ_FieldingJujack fieldJujack;
    /// <summary>
    /// None is 3 and is the only named member, so the 0 of an unset field would not compare equal
    /// to it. Reset it with None, never with default; the same holds for the swing type, where None
    /// is 4, and the steal, where it is 2.
    /// </summary>
    public JJ_Swing jjSwing = JJ_Swing.None;
    public JJ_Swing_Type jjSwingType = JJ_Swing_Type.None;
    public JJ_Steal jjSteal = JJ_Steal.None;
    public InGameBalanceBaseData? igData;
    public AIGameData? jjData;
    public AIPlayerData? rjData;
    public bool bOffense_JJ_Going; // this batter's ball is steered
    public bool bDefense_JJ_Going, bOppNoScoreFlag, NotHomeRun, NotDoublePlay, noMoreJujack, bNoStrikeOutFlag,
        JJ_Stadium1SpecialRule, noHitGoodFlag, RJ_reverseJujackOn, inhibitorJujackOn, inhibitorReverse, bKarmaJujackOn;
    /// <summary>
    /// Whole numbers throughout. Where one serves as a percentage, multiply before dividing: 50 *
    /// 90 / 100 is 45, but 90 / 100 * 50 is 0. JJ_MinRun starts at 0 and JJ_MaxRun at 2, and the
    /// minimum has to stay at or below the maximum.
    /// </summary>
    public int JJ_AI_Score, JJ_MyScore, jujackHitterCount, JJ_noMoreScenarioJujack = 10, JJ_consectiveHitCount,
        JJ_consectiveHitLimit = 500, JJ_noMorejujackPer = 20, JJ_noMoreJujackValue = 5, JJ_MinRun, JJ_MaxRun = 2,
        JJ_SO_AvoidPer = 50, JJ_Perfect_Pitch_Nerf = 90, JJ_Pitcher_Nerf = 100, JJ_Rarity_Nerf = 100, JJ_Rarity_Buff = 100,
        JJ_rarityGab, karmaPoint = 50, karmaScore = 2, giveupPointGab = 5, rjHitCount, myBadPer = 44, botGoodPer = 30;
    public float shortFlyAddValue, longFlyAddValue, JJ_powerBuf, Test_Jumping_AngleZ = 10;

    // Chances by inning from the eighth
    public int[] rJ_myBadPer_0 = new int[5], rJ_myBadPer_over1 = new int[5], rJ_myBadPer_over2 = new int[5],
        rJ_bogGoodPer_0 = new int[5], rJ_bogGoodPer_over1 = new int[5], rJ_bogGoodPer_over2 = new int[5],
        rJ_bogGoodPer_under1 = new int[5], rJ_bogGoodPer_under2 = new int[5];

    // Script
    public bool ScenarioJujackOn, ScenarioBotBattingSystem, bScenarioChoboModeOn;
    public int[] scenario_count = new int[2];
    /// <summary>
    /// Two separate lists, matching the two slots of scenario_count. The records in them can't be
    /// changed, so a script moves on by picking another entry.
    /// </summary>
    public List<s_value>[] scenario_value = [[], []];
    public s_value? curScenaroiValue;
    /// <summary>
    /// Each entry carries its own range of score gaps and parallel arrays: one index into xPos,
    /// yPos, bMiss and selected describes one pitch, so the four have to be equally long.
    /// </summary>
    public List<s_pitch_value> scenario_pitch_value = [];
    /// <summary>
    /// Null while no scripted pitches apply. Replace it together with curPitch, or the old index is
    /// used on the new entry's arrays.
    /// </summary>
    public s_pitch_value? curPitchValue;
    public int scenario_pitch_count, curPitch, bScenarioMissballControlType;

    // Habits, copied and recorded
    public UserHabitPatternDto? userHabbitData;
    /// <summary>
    /// What this match records, made at once so that it can be added to from the first pitch.
    /// userHabbitData, the pattern that is copied, may be null; batting and pitching follow the
    /// same pairing.
    /// </summary>
    public UserHabitPatternDto collectUserHabbit = new();
    public UserBattingPatternDto? userBattingData;
    public UserBattingPatternDto collectUserBatting = new();
    public UserPitchingPatternDto? userPitchingData;
    public UserPitchingPatternDto collectUserPitching = new();
    /// <summary>
    /// Both begin at None, so the first emoticon has no earlier one to be compared with.
    /// </summary>
    public EmojiUseType emojiUseType, lastUseType;
    public UserBotBattingValue[] pointData = new UserBotBattingValue[10];
    public bool bOverCaseCollect, bOverUseCollect, emojiUse, emojiStateSetting, botPickOffInit, bPowerModeCollect,
        bApproachCollect, bAiBattingByBotData;
    /// <summary>
    /// Of these only userbot_batflip_emoji_per starts above 0, at 70; the rest stay at 0 until a
    /// habit is loaded.
    /// </summary>
    public int userbot_good_emoji_per, userbot_bad_emoji_per, userbot_neutral_emoji_per, userbot_respond_emoji_per,
        userbot_repeat_emoji_per, userbot_cunning_emoji_per, userbot_batflip_emoji_per = 70, userbot_steal_per,
        userbot_onemore_per, userbot_batuse_per, userbot_batting_approach, bot_pickoff_num, userbot_pickoff_per,
        userbot_approach_count, userbot_batter_level, userbot_powerbatting_per, c_value, userbot_pitch_count, total_saved_count;
    /// <summary>
    /// Each hutswing value has a ballwatch twin with the same ending. A case added to one half
    /// needs its partner in the other.
    /// </summary>
    public int userbot_hutswing_per_perfect, userbot_hutswing_per_good, userbot_hutswing_per_normal, userbot_hutswing_per_miss,
        userbot_hutswing_per_pinpoint_good, userbot_hutswing_per_pinpoint_normal, userbot_hutswing_per_border_perfect,
        userbot_hutswing_per_border_normal, userbot_hutswing_per_normal_perfect, userbot_hutswing_per_normal_good,
        userbot_ballwatch_per_perfect, userbot_ballwatch_per_good, userbot_ballwatch_per_normal, userbot_ballwatch_per_miss,
        userbot_ballwatch_per_pinpoint_good, userbot_ballwatch_per_pinpoint_normal, userbot_ballwatch_per_border_perfect,
        userbot_ballwatch_per_border_normal, userbot_ballwatch_per_normal_perfect, userbot_ballwatch_per_normal_good;
    /// <summary>
    /// Ten slots each, the same length as pointData, in eight separate arrays.
    /// </summary>
    public int[] timing1 = new int[10], timing2 = new int[10], timing3 = new int[10], timing4 = new int[10],
        contact1 = new int[10], contact2 = new int[10], contact3 = new int[10], contact4 = new int[10];
    /// <summary>
    /// Room for 30 entries, indexes 0 to 29; a longer record has to be cut or wrapped before it is
    /// written.
    /// </summary>
    public int[] userbot_pitch_order = new int[30];
    public int[] userbot_perfect_range = new int[3], userbot_good_range = new int[3], userbot_normal_range = new int[3];

    // Tutorials
    public GuideMathStep guideStep;
    /// <summary>
    /// The numbers have gaps: PowerBatting is 6, Finish 10 and PowerGuide 14. Adding 1 to
    /// PowerBatting gives 7, which names no lesson, and PowerGuide and PitchingGuide compare as
    /// greater than Finish, so a test for being past the end can't rely on &gt;.
    /// </summary>
    public TutorialStep tutoStep;
    public int tutoPhaseStep, tutoRetry, tutoBatterNumber;
    /// <summary>
    /// The default 0 already means waiting, so a match that makes no offer has to be told apart by
    /// other state.
    /// </summary>
    public int powerBattingSetting; // -2 offered, -1 declined, 0 waiting, 1 dragging, 2 done
    public bool tutoForcedBatting, bTutoSwing, bTutoFocecedPitchCancle, bFromOption, tutoNoSwingFlag, nextStep, bactToFirst,
        bScreenTouched, bHitPopupShow, bHitBallFail, bBatPositionSuccess;

    // Real-time match
    public bool bPvpDisconnectionAsked, bPvpDisconnectionBattingviewSync, bPvpGameReadyCheck, bPvpBatterReadyCheck,
        bPvpPitchReadyCheck, bPvpPitchInfoSending, bPvpPitchInfoRecieve, bPvpPitchInfoSendCheck, bPVPHitInfoCheck, bPVPStealCheck,
        bPVPBattingInfoCheck, bPvpPickOffCheck, bPvpFinishGameCheck, bPvpBatUIOpenCheck, pitchingActionDone, bPvpChangeInningFlag,
        bPvpIBBFlag, bTestTestPVP_reask_counter;
    public float pvpPowerProcess, pvpTimerChecker;
    public int pvpCheckLineupCount, pvpCheckSelectedInning;

    // Received
    public bool Pvp_bStrikeCheck, Pvp_bSwing, Pvp_bBunt, Pvp_bContact, Pvp_bBuntContact, Pvp_bBuntPose, Pvp_HookorSlice,
        Pvp_FiendSync, Pvp_FiendResultSync, Pvp_callIgnore, Pvp_bThreeOut, Pvp_bGoodBye, Pvp_bSOThreeOut;
    /// <summary>
    /// Four slots here but three in Pvp_bOnBase, so index 3 is valid for this array and throws for
    /// that one.
    /// </summary>
    public bool[] Pvp_OneMore = new bool[4];
    public bool[] Pvp_bOnBase = new bool[3];
    /// <summary>
    /// Kept apart from this side's own score and out count, so the two can be compared before one
    /// replaces the other.
    /// </summary>
    public int Pvp_RandonSeed, Pvp_BuntFielder, Pvp_RelayTarget, Pvp_myScore, Pvp_otherScore, Pvp_outCount, Pvp_pitcherRange,
        Pvp_pitcherRange2, Pvp_batterRange, Pvp_batterRange2;
    public float Pvp_BallPower, Pvp_AngleZ, Pvp_Angle, Pvp_AngleHookSlice, Pvp_TopSpin;
    public float[] Pvp_OnemoreBaseDelay = new float[4];
    /// <summary>
    /// Nine slots each, with one index shared by the four arrays; fill them for the same play, or
    /// times and distances from different balls get mixed.
    /// </summary>
    public float[] Pvp_GroundTimeH = new float[9], Pvp_GroundTimeF = new float[9], Pvp_possibleDis = new float[9],
        Pvp_distanceToBall = new float[9];
    public float[] Pvp_StealShare = new float[3];
    public int[] Pvp_throwTarget = new int[9], Pvp_throwAvail = new int[9], Pvp_throwOrder = new int[9];
    /// <summary>
    /// A new array is filled with 0, which doesn't read as none, so -100 has to be written into the
    /// slots that have no target.
    /// </summary>
    public int[] Pvp_OverrunTarget = new int[9]; // -100 = none
    /// <summary>
    /// Three slots, like Pvp_bOnBase and Pvp_StealShare, so one index from 0 to 2 serves the three
    /// arrays.
    /// </summary>
    public int[] Pvp_OnBaseRunnerOrder = new int[3];
    /// <summary>
    /// Named outright as None, so a match starts without a no-hit result even if None isn't 0.
    /// </summary>
    public NoHitStatus nohitType = NoHitStatus.None;
    public BattingTiming Pvp_TimingPoint;
    public BattingContact Pvp_ContactPoint;
    public SimulBuntType Pvp_BuntType;
    public SpecificBuntType Pvp_BuntResult;
    public BuntHitType Pvp_BuntHitType;
    public RunningState[] Pvp_AssistOut = new RunningState[4];
    /// <summary>
    /// Separate from Pvp_BaseForceOut and Pvp_BaseTagDecision, though equally long; the states of
    /// one play lie across these arrays at the same index.
    /// </summary>
    public BaseState[] Pvp_BaseTagOut1 = new BaseState[4], Pvp_BaseTagOut2 = new BaseState[4],
        Pvp_BaseForceOut = new BaseState[4];
    public BaseTagDecision[] Pvp_BaseTagDecision = new BaseTagDecision[4];
    public PvpBaseStateInfo? aaa;

    // Lost connections
    public ReconnectFlowType reconnectType;
    /// <summary>
    /// These flags stand beside reconnectType, which tells the stage reached. Ending a reconnection
    /// means putting back both, or the next drop starts halfway.
    /// </summary>
    public bool bReconnectFlow, bReconnectSyncProcess, bReconnectionComplte, pvp_fieldCancel, bGameCrashFieldFlag, bMyWait;
    /// <summary>
    /// Timers are floats that gather parts of a second, whereas the limits and tries below are
    /// whole numbers.
    /// </summary>
    public float reconnectWaitTimer, reconnectConnectingTimer, reconnectTimer2;
    public int pvpReconnectCompleteType, pvpSyncAskPitchReadySkipStep, reconnectTryTime, reconnectWaitTime, disconnectCheckTime;
    /// <summary>
    /// Differs from totalOffTime only in its first letter: this is the limit, that the sum. It is
    /// for matches between players; against a bot the constant BotOffTime, 15, applies.
    /// </summary>
    public int TotalOffTime = 40; // allowed
    /// <summary>
    /// Adds up over several absences rather than starting again: 30 seconds away and then 12 more
    /// make 42, which is over a limit of 40, though neither absence alone is.
    /// </summary>
    public double totalOffTime; // seconds away so far
    /// <summary>
    /// A moment, not a duration. Leaving at 100 and returning at 112 is 12 seconds away, and only
    /// that difference belongs in totalOffTime.
    /// </summary>
    public double offTime; // when the player left, in real time
    /// <summary>
    /// Null until a routine is put here; check before using it.
    /// </summary>
    public Routine? pitchdealy;
}

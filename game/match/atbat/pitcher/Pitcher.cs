/*
 * Holds the state by which the pitcher is drawn, aimed, thrown and judged. initInstance fills the
 * references and initPitcher the values of the man on the mound; after that pitchingFrame advances
 * curTime and acts by pState. A pitch goes from release through finish to the count, and the
 * fields for the other player's report can hold it at the finish.
 */
namespace baseballplay;

/// <summary>The pitcher of either side: chooses, aims and throws, and calls what the pitch was.</summary>
public partial class Pitcher : Component
{
    public BallPlayManager manager = null!;
    public Batter batter = null!;
    public Field field = null!;
    public runnerManager run = null!;
    public Batting battingview = null!;
    public PitchSystem pitch = null!, pitchPv = null!;
    public Zone zoneUI = null!;
    /// <summary>
    /// releaseFrame moves it to _FINISH and CountPitch to _CHECKCOUNT. In _NONE pitchingFrame only
    /// adds up time.
    /// </summary>
    public PitcherState pState;
    public int stateStep;
    /// <summary>
    /// While a report is awaited, finishFrame's helpers put curTime back to 0.1, so the next look
    /// comes about 0.1 seconds later, and add 0.1 to pvp_wait_time.
    /// </summary>
    public float curTime, pitchWaitTime, pvp_wait_time, pvp_gara_wait_delay, pvp_steal_delay;
    public bool bRelease, bGetSign, bStartPitch, bPitchingPossible, bReadyAnim, bSetPosReady, bEventAnim, checkCountDone,
        bPvpSoundCheck, bPvpSyncStrikeOut, bPvpSyncBaseOnBalls, bPitchTimerOn;
    public CPlayer pPitcher = null!;
    public CPlayer? pLastPitcher;
    public int pitchHand; // 0 left
    public int nSign; // 1 right, -1 left
    public PlayerBody bodyType;
    public PitchingArsenal selectedBallIndex;
    public float curBallSpeed; // km/h
    public float henkaRatio;
    public bool bBreakingBallType, bPitchOut, bPitchNoOffset, bLastFastBall;
    public int pControl, pGuwee, pFinalGuwee, hitByPitchStep, userSettingPosX, userSettingPosY, fastballCon;
    public UserControlValue userControlValue;
    /// <summary>
    /// The first comes from the player's timing, the second from the spot aimed at. A Miss in the
    /// first halves pGuwee: 90 becomes 45.
    /// </summary>
    public ControlValue controlValue, controlPositionValue;
    public MissControlType missControlType;
    public WildPitchType wildPitchType;
    public float courseX, courseY, courseX2, courseY2, coursePvpX, coursePvpY, preHenkaX, preHenkaY, preArriveX, preArriveY,
        arriveX, arriveY, aiMissOffsetX, aiMissOffsetY;
    public int knuckCurveRand, knuckleRandA, knuckleRandB, knuckleRandC;

    // What the batter sees of the pitch
    public BallVisionState BallAppearState, BallChangeState;
    /// <summary>
    /// Table rows hold tenths, so 7 is stored as 0.7.
    /// </summary>
    public float BallAppearTiming, BallChangeTiming;
    /// <summary>
    /// ByEye uses it as an index into four rates, so its values must stay 0 to 3. A batter who
    /// qualifies with level 12 against level 10 gets _2Down.
    /// </summary>
    public BatterEyeAdv batterEyeAdv;
    public StatusValueAutoPitching[] statusValueAutoPitching = [];
    public StatusValueControl[] statusValueControl = [];

    // Control of a bot, of 10000
    public BotLevel curBotLevel;
    public int veryHardPerfect = 4001, veryHardGood = 7001, veryHardNormal = 9001, hardPerfect = 2001, hardGood = 6001,
        hardNormal = 9001, easyPerfect = 501, easyGood = 1001, easyNormal = 3001;

    // Figure
    public Figure anim = null!, effectAnim1 = null!, effectAnim2 = null!, munjiAnim = null!;
    public SpriteView ballAnim = null!, icon = null!;
    public FigureFollower ballFollower = null!;
    public SkillEffectDirection NormalSkillFx = null!, LegendSkillFx = null!;
    public Dictionary<int, int> faceList = []; // card → face type
    public string faceNumber = "", strID = "", strName = "";
    public int animType = 1;
    public bool bForcedOrvaneMan, bOrvaneMan, bNewPitcher;
    public int _initPosX = 0, _initPosY = -45, _initZOrder = -2, condition, conHit, conHR, conRun;
    public int[] allowRun = new int[2]; // runs allowed

    // Check swing
    public bool bCheckSwingAsk;

    // Catcher
    public bool bCatcherMoveFlag;

    // Uniform
    public Uniform uniform;

    /// <summary>How far a good eye brings the break of a pitch forward.</summary>
    public enum BatterEyeAdv { None, _1Down, _2Down, _3Down }
}

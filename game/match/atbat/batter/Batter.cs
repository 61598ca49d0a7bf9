/*
 * Keeps the batter's state in public fields that other components read and write directly. For a
 * pitch, PitchOrigin compares sign with the pitcher's to place the ball in the hand. After a
 * contact, BattingSystem reaches the batter through its manager, starts the ball from effectX and
 * effectY, and lets bHitGood choose the camera work and the moment at which the field is shown.
 * Those fields must therefore be set before setHitVector runs. The static tables are shared by
 * every batter, so a write to one changes it for all.
 */
namespace baseballplay;

/// <summary>The batter of either side: watches, swings, bunts, and turns a contact into a batted ball.</summary>
public partial class Batter : Component
{
    /// <summary>
    /// The null! only quiets the compiler: these references stay null until they are assigned, and
    /// using one earlier throws.
    /// </summary>
    public BallPlayManager manager = null!;
    public Pitcher pitcher = null!;
    public Field field = null!;
    public runnerManager run = null!;
    public Batting battingview = null!;
    public CPlayer pBatter = null!;
    public BatterState bState;
    public int initPosX, initPosY, initZDepth, position, curLineupCount;
    public int sign; // 1 right, -1 left
    /// <summary>
    /// Has three values where sign has two, and counts left as 0 rather than -1, so neither can
    /// stand in for the other.
    /// </summary>
    public int batterHand; // 0 left, 1 right, 2 both
    public PlayerBody bodyType;
    public string batPos = "", batCourse = "", strID = "";
    public bool bNewBatter, bNewBatterInfo, bLastBuntTry, bSwing, bForcedSwingPrevent, bSacFly, bLeft, bStealReservation,
        bAlphState, bReadyAnim, bHitted, bHitChecked, bPreHitCheck, bCheckSwing, bCheckSwingActivate, bCheckSwinged;
    public SpriteView ballImage = null!;
    public Figure anim = null!, effectAnim1 = null!;
    public SkillEffectDirection NormalSkillFx = null!, LegendSkillFx = null!;
    /// <summary>
    /// setHitVector scales effectX and effectY by 0.2 for its scene: an effectX of 50 starts the
    /// ball at x = 10.
    /// </summary>
    public float effectX, effectY, ballImageX, ballImageY, batterPerfectTime;
    public Routine? batterLoadProcess;
    public string _waitAnim = "wait", _waitAnim_little = "wait_little", _waitAnim_half = "power_wait_half",
        _waitAnim_half_little = "power_wait_half_little", _waitAnim_power = "power_wait_full",
        _waitAnim_power_little = "power_wait_full_little", _swingAnim = "swing", _earlyswingAnim = "swing",
        _brokenswingAnim = "swing", _hitAnim = "hit", _followAnim = "follow", _buntAnim = "bunt", _takeback = "take_back1",
        _takeback2 = "take_back2", _takeback_half = "power_tack_back_half", _takeback_power = "power_take_back_full",
        _event_lookingAnim = "event_looking", _powerchangeAnim = "power_change", _powerchangeAnim_little = "power_change_little";

    // Swing
    public BattingTiming timing, aiTimingPoint;
    /// <summary>
    /// The initializer covers contact alone; aiContactPoint starts at the enum's zero value.
    /// </summary>
    public BattingContact contact = BattingContact.NO_SWING, aiContactPoint;
    public float userHitRate, cursorX, cursorY, cursorDX, cursorDY, battingOffsetX, battingOffsetY;
    public bool bStrkeSwing, bBadballSwingFar, bBadballSwingNear, bBadballSwingHigh, bBadballSwingLow, bFarBatting, bNearBatting,
        bHighBatting, bLowBatting, bStrikeCheck, bGuessCorrect, bArrivePointGuess;
    public float contact_perfect, contact_good, contact_normal, _PERFECT_FAST, _JUST_EARLY_TIMING, _EARLY_TIMING, _PERFECT_LATE,
        _JUST_LATE_TIMING, _LATE_TIMING, _PERFECT_TIMING, peGab, plGab, jeGab, jlGab, eGab, lGab;
    /// <summary>
    /// Only the three power factors start at 1. The contact and timing factors start at 0, so a
    /// product that uses one before it is set comes to 0.
    /// </summary>
    public float contaceCoef_solid, contaceCoef_good, contaceCoef_normal, contaceCoef_bad, timingCoef_perfect, timingCoef_just,
        timingCoef_early_late, timingCoef_bad, powerCoef1 = 1, powerCoef2 = 1, powerCoef3 = 1;
    /// <summary>
    /// There are five slots, so a BallMoveType numbered 5 or higher would throw as an index.
    /// </summary>
    public int[] typePitchNum = new int[5]; // by BallMoveType
    public int conSameBall;
    public PitchingArsenal lastSelectBall;

    // Hit
    public float maxPower, maxPowerLimit = 40, flylyballOffsetY, grounderOffsetY, high_fly_offsetY, deep_grounder_offsetY,
        more_deep_grounder_offsetY, high_fly_angle, fly_angle, linerAngle, grounder_angle, deep_grounder_angle,
        more_deep_grounder_angle;
    public float[] _basicFlyAngle = new float[8], _basicGrounderAngle = new float[8];
    public bool babibSin;
    /// <summary>
    /// For a ball that is no grounder, bHitGood halves the sideways speed in the scene and holds
    /// the change to the field until the ball starts to fall. Without it the change begins at once
    /// and takes about 0.6 seconds.
    /// </summary>
    public bool bHitGood, bHitHomeRun, onTimingSwing, bHitGoodSoundField, bWawaSound, bBatFlipEventPossible;
    /// <summary>
    /// The four max_power tables have 15 entries, index 0 to 14, and at each index the value grows
    /// from pinpoint over boarderline and normal to miss: 250, 260, 320 and 400 at index 0.
    /// </summary>
    public static int[] max_power_pinpoint = [250, 255, 260, 270, 280, 290, 300, 310, 320, 340, 360, 380, 390, 395, 400];
    public static int[] max_power_boarderline = [260, 272, 284, 296, 308, 320, 332, 350, 365, 380, 395, 410, 415, 420, 425];
    public static int[] max_power_normal = [320, 330, 340, 350, 360, 370, 380, 390, 400, 410, 420, 430, 440, 450, 460];
    public static int[] max_power_miss = [400, 407, 414, 421, 428, 435, 442, 449, 456, 463, 470, 477, 484, 491, 500];

    // Bunt
    public SimulBuntType buntPreType, buntType, buntSuccess;
    public SpecificBuntType buntResult;
    public BuntHitType buntHitType;
    public bool bBunt, bBuntHit, bSqueezeFoul;
    public int buntFielder, squeezeTryNum;
    public float buntAdjustAngle;

    // Ratings and power
    public float powerProgress, battingPowerAdjust = 1, battingDirectionAdjust = 1, battingSizeRate = 1, batRealSizeX = 75,
        batRealSizeY = 30;
    public bool bLittle, bPowerVoice, bPowerChangeAnim, bPowerBatting;
    /// <summary>
    /// The fields with a b in front are numbers here, not flags.
    /// </summary>
    public int currentPowerLevel, bEye, bContact, bPower, bLastContact, powerGab100 = 20, lastContactBonus, lastPowerBonus;
    /// <summary>
    /// Each pair is a range, and the ranges of one group do not overlap: solid covers 1 to 1.1,
    /// good 0.8 to 0.9. Keep each min below its max when tuning.
    /// </summary>
    public float solidMax = 1.1f, solidMin = 1, goodMax = 0.9f, goodMin = 0.8f, normalMax = 0.75f, normalMin = 0.7f,
        badMax = 0.55f, badMin = 0.45f, p_timing_max = 1.04f, p_timing_min = 0.98f, j_timing_max = 0.96f, j_timing_min = 0.88f,
        el_timing_max = 0.84f, el_timing_min = 0.74f, bad_timing_max = 0.7f, bad_timing_min = 0.6f;
    /// <summary>
    /// Empty until filled, so indexing any of these lists before that throws.
    /// </summary>
    public StatusValueContact[] statusValueContact = [];
    public StatusValueMaxPower[] statusValueMaxPower = [];
    public StatusValuePower[] statusValuePower = [];
    public StatusValueVision[] statusValueVision = [];
    public StatusValueLaunchAngle[] statusValueLaunchAngle = [];
    /// <summary>
    /// These tables have 16 entries, one more than the max_power ones, and index 0 holds 0. Each
    /// max and min pair bounds one contact grade: at index 5 solid is 94 to 102, good 88 to 93,
    /// normal 69 to 75 and bad 58 to 64.
    /// </summary>
    public static int[] solid_max = [0, 100, 100, 102, 102, 102, 102, 102, 102, 103, 104, 106, 108, 110, 112, 117];
    public static int[] solid_min = [0, 90, 91, 92, 93, 94, 95, 96, 97, 98, 100, 102, 103, 104, 105, 106];
    public static int[] good_max = [0, 89, 90, 91, 92, 93, 95, 95, 95, 95, 96, 97, 98, 99, 99, 100];
    public static int[] good_min = [0, 82, 83, 83, 85, 88, 88, 88, 88, 89, 90, 92, 93, 93, 94, 94];
    public static int[] normal_max = [0, 74, 74, 74, 74, 75, 77, 78, 80, 80, 82, 83, 84, 85, 86, 87];
    public static int[] normal_min = [0, 65, 66, 67, 68, 69, 70, 70, 71, 72, 72, 75, 75, 75, 75, 75];
    public static int[] bad_max = [0, 60, 61, 62, 63, 64, 65, 66, 67, 68, 69, 70, 70, 70, 70, 70];
    public static int[] bad_min = [0, 53, 53, 53, 53, 58, 58, 58, 60, 61, 62, 63, 65, 66, 67, 68];
    public static int[] powerLimit = [0, 330, 340, 350, 360, 365, 370, 380, 400, 410, 418, 425, 430, 435, 440, 450];

    // Batting without a player
    public bool bAiCheck, bReleaseCheck, bDecideSwing, botBuntSet, botBunt;
    public int aiCheckStep, botBuntNum;
    public AISwingFlag aiSwingFlag;
    public float aiTIming, botPowerProgress;

    // Looks
    public bool bFaceAnim, bBatterLoadingCompelte;
    /// <summary>
    /// Reading a key that was not added throws, so look it up with TryGetValue where it may be
    /// absent.
    /// </summary>
    public Dictionary<int, int> faceList = [];
    public batter_bone batterBone = null!;

    public PlayerBody battingBodyType;

    // Uniform
    public Uniform uniform;

    /// <summary>What a batter without a player does for certain.</summary>
    public enum AISwingFlag { None, NoSwing, HutSwing }
}

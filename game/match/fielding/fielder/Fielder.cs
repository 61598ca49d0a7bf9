/*
 * Holds the state of one fielder and drives it once per step. Created tags and scales the node and
 * hooks up its contact box; initInstance supplies the field, through which ball, runners and
 * manager are reached, and initParameter puts a player into the position. While bFielderActive is
 * set, Step refreshes deltaTime and runs nextFrame. The catching, throwing and stealing methods
 * share these fields, above all actState, aStep, moveStep and curTime, which say what he is doing
 * and how far he has got.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

/// <summary>
/// One of the nine fielders: goes for the ball, covers, throws, tags. He counts in field units, x towards first base and y
/// towards centre field, and faces one of eight directions, from 0 north clockwise.
/// </summary>
public partial class Fielder : Component
{
    public Field field = null!;
    public CPlayer pFielder = null!;
    public int posIndex;
    public Label fielderName = null!;
    public Node origin = null!;
    public SpriteView shadow = null!, errorMark = null!;
    public Figure anim = null!, comicsAnim = null!;
    public ContactBox _collider = null!;
    /// <summary>
    /// Read in Created for the node's scale, so changing this field alone later does not resize
    /// him. At 0.35 a contact box 700 wide spans 245.
    /// </summary>
    public float sizeRate = 0.35f;
    public Color skinColor = Color.White;
    public bool bObjectInit, bFielderActive, bStun;
    public FielderAction actState, lastActState;
    public ActionStep aStep;
    public NextAction nextMove;
    /// <summary>
    /// moveStep counts within one action. Code that begins an action sets it back to 0, or the new
    /// motion would start halfway.
    /// </summary>
    public int stateStpe, moveStep;
    /// <summary>
    /// curTime is compared with limits such as fieldingTime and is zeroed when a new phase begins;
    /// deltaTime is the length of the current step.
    /// </summary>
    public float curTime, deltaTime;
    public FlyCatch flyballCatchType;
    public GrounderCatch grounderCatchType;
    public ThrowType throwType, throwTypeFirstBase;
    public int tagState = -1;
    public FieldParm.ThrowAgain throwAgainState;
    public float posX = 100000, posY, originX, originY, screenX, screenY, dX, dY, speed, angleDir, dstX, dstY, offsetX,
        curOffsetX, offsetDV, dstOffsetX, dstOffsetY, positionOffsetX, positionOffsetY, dashRatio;
    /// <summary>
    /// Directions run from 0 to 7, so -100, or the -1 set during an approach, matches none of them
    /// and marks the last direction as unknown.
    /// </summary>
    public int nFielderDir, nLastDir = -100;
    public bool bOffsetLinear, bNoDirChange, bNoDirChange2;
    public int fieldingAbil, throwingAblil, runningAbil, Error_Rate;
    public float FIELD_DELAY, RELAY_DELAY, FIELDER_SPEED, BASIC_CATCH_DELAY_RATE, THROW_SPEED, THROW_ADD_SPEED, THROW_DELAY,
        THROW_WRIST, fielder_infield_out_delay, catchDelayRate = 1, throwDelayRate, throwSpeedRate = 1, taggingDelay,
        longTagDelay, specialThrowCatchDelayRate = 1000, throwReadyDelay = 0.3f;
    public string _strID = "", strID = "", lastStrID = "null", strThrowAfterDelay = "";
    public bool loop, bSpecialAnim, noDelayAnim, bBlending, bThrowBlending;
    public float timeScale, timeScaleRate = 1, nextDelayAniTime = 1.5f;
    public int track = 1, lastTrack = 1;

    // Pursuit
    public float distanceToBall, remainTime, fieldingTime, flyRemainingTime, flyTimeGab, grounderRemainTime, grounderDistance,
        fielder_distance_to_ball, specialTimeGabX, tryDstX, tryDstY, nextDashTime;
    /// <summary>
    /// fieldingMoveFrame asks bFlyCatchAvail, bJumpingCatchAvail, bGrounderAvail and bDeepFlyChase
    /// in that order, and the first one set decides what he does.
    /// </summary>
    public bool bFlyCatchAvail, bFlyCatchTry, bJumpingCatchAvail, bFlySlowMove, bFlyFastMove, bGrounderAvail, bGrounderTry,
        bVeryShortGrounder, bDeepFlyChase, bFlyCoverChase, bFlyCoverChase2, bOverHead, bFenceReady, bRoundingReady, bDashCatched,
        bDashCatchTry, bSideChase, bAfterBoundChaseFlag, bOutfieldConerCase, bChaseColliderCheck, bFlyballCatch, bNoCatchFlag,
        bDustOn, bSpecialEnable;

    // Covers
    public int nCoveringIndex = -1;
    public bool bBaseCovering, bPositionCovering, bBaseLeave, bRelayPositioning, bRelayStart, bRunnerArrivedOnBase, bSecondMove,
        bSecondDelayCover;

    // Throw
    public float tdX, tdY, tStartX, tStartY, tStartZ, tSpeed, tDir, throwMoveRate, throwStopRate, throwDelayTime, dstBaseX,
        dstBaseY, throwGabX, throwGabY, throwingWaitDelay;
    public int throwCatchDir, throwingWaitStep, catchDir = -100, slidingQuickTarget;
    public bool bTossTaking, bTossTaked, bThrow, bThrowAvailable, bForcedThrow, bThrowAddDelay, bThrowableChecked, bThrowAnimFlag,
        bTimeScaleForThrow;

    // Errors
    private bool isTagPending;
    /// <summary>
    /// setErrorException sets bThrowErrorException to protect the zone it has just placed; the next
    /// setThrowingCatchCollider clears the flag and leaves that zone alone.
    /// </summary>
    public bool bCatchErrorFlag, bThrowErrorFlag, bErrorFieldingFirstCheck, bThrowErrorCoverd, bThrowErrorException;
    public int errorCoverFielder, fumbleGroundAngleX, fumbleGroundAngleZ, fumbleFlyAngleZ;

    // Skills
    public byte[] skillBuffer = new byte[30];
    public SkillIndex passiveSkillIndex, pitcherReactSkill;
    public bool bFieldSkillSuccess, bCompatibilityActive, bAssistSkillOn, bHustlePlayException, diving_throwing_sametime;
    /// <summary>
    /// vsFielderRange is the roll his share of a duel must exceed: a share of 47 beats 46 but not
    /// 47. A higher value is therefore worse for him.
    /// </summary>
    public int vsFielderRange, skillRange;
    public SkillEffectDirection NormalSkillFx = null!, LegendSkillFx = null!;
    /// <summary>
    /// The same lower bounds stand as plain numbers in SkillParm's onlyFielderSkill,
    /// onlyCatcherSkill and onlyPitcherSkill; change them together.
    /// </summary>
    public const int FIELDER_SKILL_INDEX = 1000, CATCHER_SKILL_INDEX = 2000, PITCHER_SKILL_INDEX = 2100;

    // Uniform
    public Uniform uniform;

    public const string FielderTag = "FIELDER_TAG";

    private static FieldInfoManager Park => BallPlayManager.Park;

    private static ui_manager Hud => BallPlayManager.Hud;

    protected override int StepOrder => PlayOrder.Fielders;

    /// <summary>
    /// Ball and Runners go through field in the same way, so initInstance has to run before any of
    /// them is read.
    /// </summary>
    private BallPlayManager Manager => this.field.manager;

    private FBall Ball => this.field.ball;

    private runnerManager Runners => this.field.run;

    /// <summary>
    /// The exact opposite of IsOutfielder, so every posIndex falls on one side or the other.
    /// </summary>
    private bool IsInfielder => posIndex <= _SHORTSTOP;

    private bool IsOutfielder => posIndex > _SHORTSTOP;

    private bool IsCatcher => posIndex == _CATCHER;

    private bool IsMiddleInfielder => posIndex is _SECONDBASEMAN or _SHORTSTOP;

    /// <summary>Infielders who may catch to the side and throw out of that.</summary>
    private bool IsAgile => posIndex is _SECONDBASEMAN or _THIRDBASEMAN or _SHORTSTOP;

    /// <summary>The other player of a real-time match bats: what he told decides.</summary>
    private bool IsToldByPeer => Mode.bPvpModeOrvane && !Manager.bMyTurn;

    private bool IsBallLoose =>
        Ball.step is BallStep.BALL_HIT or BallStep.BALL_THROW or BallStep.BALL_ERROR_STATE or BallStep.BALL_WILD_PITCH;

    /// <summary>
    /// The indexes in field may still name him after the ball has left his hand, so a loose ball
    /// rules him out first.
    /// </summary>
    public bool HasBall => !IsBallLoose && (this.field.nCarrierIndex == posIndex || this.field.nCatchIndex == posIndex);

    public void initInstance(BallPlayManager manager) => field = manager.field;

    /// <summary>Takes over for a player of the side in the field.</summary>
    public void initParameter(CPlayer player, int position)
    {
        (pFielder, posIndex) = (player, position);
        lastActState = FielderAction._NOTHING_STATE;
        nLastDir = -100;
        fielderName.Text = player.m_strName;
        fieldingAbil = player.fieldValue;
        throwingAblil = player.getThrowing();
        // Slow players are raised to 500: 430 becomes 500, 720 stays. The throwing value has no
        // such floor.
        runningAbil = Math.Max(player.getSpeed_fielding(), 500);
    }

    public void addRecord(int type, int num)
    {
        // Counts only while the player's own side is in the field. A missing player or card is
        // passed over silently.
        if (Mode.bRecordPossible && !Manager.bMyTurn && pFielder?.curCard is { } card)
            RecordUtil.AddRecord(card.cardDataIndex, type, num);
    }

    /// <summary>Names him in the top bar, with the skill that he always has.</summary>
    public void SetNameActive(bool bActive)
    {
        // False does nothing, so it does not take a name off the bar.
        if (bActive)
            Hud.Control.SetTopoUIFielderView(!Manager.bMyTurn, Manager.bMyTurn, pFielder, passiveSkillIndex);
    }

    protected override void Created()
    {
        Node.Tag = FielderTag;
        Node.LocalScale = new(sizeRate);
        anim.State.Events.Add(HandleEvent);
        _collider = Node.Add<ContactBox>();
        // Meet and Touch sort contacts by these same three tags; a new kind of contact needs a
        // branch there too.
        _collider.LooksFor = [ColliderCheck.BallTag, FielderTag, ColliderCheck.SideFenceTag];
        _collider.Entered.Add(Meet);
        // Entered reports fielders and fences once, while Stayed repeats the check for the ball. A
        // ball already inside the box when bObjectInit turns true is thus still noticed.
        _collider.Stayed.Add(Touch);
    }

    protected override void Step()
    {
        if (!bFielderActive)
            return;
        // Set before nextFrame, because movement such as the slide in checkOffsetX multiplies by
        // it and would otherwise use the length of an earlier step.
        deltaTime = field.getDeltaTime();
        nextFrame();
    }
}

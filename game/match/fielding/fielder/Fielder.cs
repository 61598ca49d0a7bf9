namespace LateInnings;

/// <summary>One of the nine fielders.</summary>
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
    public float sizeRate = 0.35f;
    public Color skinColor = Color.White;
    public bool bObjectInit, bFielderActive, bStun;
    public FielderAction actState, lastActState;
    public ActionStep aStep;
    public NextAction nextMove;
    public int stateStpe, moveStep;
    public float curTime, deltaTime;
    public FlyCatch flyballCatchType;
    public GrounderCatch grounderCatchType;
    public ThrowType throwType, throwTypeFirstBase;
    public int tagState = -1;
    public FieldParm.ThrowAgain throwAgainState;
    public float posX = 100000, posY, originX, originY, screenX, screenY, dX, dY, speed, angleDir, dstX, dstY, offsetX,
        curOffsetX, offsetDV, dstOffsetX, dstOffsetY, positionOffsetX, positionOffsetY, dashRatio;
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
    public bool bCatchErrorFlag, bThrowErrorFlag, bErrorFieldingFirstCheck, bThrowErrorCoverd, bThrowErrorException;
    public int errorCoverFielder, fumbleGroundAngleX, fumbleGroundAngleZ, fumbleFlyAngleZ;

    // Skills
    public byte[] skillBuffer = new byte[30];
    public SkillIndex passiveSkillIndex, pitcherReactSkill;
    public bool bFieldSkillSuccess, bCompatibilityActive, bAssistSkillOn, bHustlePlayException, diving_throwing_sametime;
    public int vsFielderRange, skillRange;
    public SkillEffectDirection NormalSkillFx = null!, LegendSkillFx = null!;
    public const int FIELDER_SKILL_INDEX = 1000, CATCHER_SKILL_INDEX = 2000, PITCHER_SKILL_INDEX = 2100;

    // Uniform
    public int uniformType, numSlot1, numSlot2;
    public FigureSlot[] SlotColor1 = new FigureSlot[3], SlotColor2 = new FigureSlot[10], SlotColor3 = new FigureSlot[2];
    public Color fcolor1, fcolor2, fcolor3;

    protected override int StepOrder => PlayOrder.Fielders;

    public void initInstance(BallPlayManager manager) { }
    public void initParameter(CPlayer player, int position) { }
    public void initSetting(int index, bool positionInit) { }
    public void setInitPosition() { }
    public void setPosition() { }
    public void setState(FielderAction action, ActionStep step) { }
    public void setStop(bool nohold) { }
    public void setFieldingReady() { }
    public void SetNameActive(bool bActive) { }
    public void addRecord(int type, int num) { }

    public void setAbility() { }
    public void setRecheckThrow2() { }
    public void setNewSpeedByFrame(float time, float x, float y) { }
    public void setCollider(GrounderCatch type) { }
    public void setFlyCollider(FlyCatch type) { }
    public void setBigCollider() { }
    public void setPitcherTossTakeCollider() { }
    public void setErrorRecoverCollider() { }
    public void setNoCatchCollider(bool bFlag) { }
}

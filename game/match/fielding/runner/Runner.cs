namespace LateInnings;

/// <summary>One runner, the batter-runner included.</summary>
public partial class Runner : Component
{
    public Field field = null!;
    public runnerManager run = null!;
    public CPlayer pRunner = null!;
    public int runnerIndex, arrayIndex, runnerOrder, lineupCount, runnerRating;
    public string runnerName = "", strID = "", lastStrID = "", _strID = "";
    public RunState state, lastState, nextState;
    public int nMotionStep, nDir, nLastDir;
    public float curTime, maxTime, deltaTime, timeScaleRate = 0.6f;
    public bool bRunnerActive, bMoving, destroyCall, bForcedDisable, loop, bCameraOn, bLastPitcher, bOneBaseMore, bChangedRunner;
    public Figure anim = null!, comicsAnim = null!;
    public SpriteView errorMark = null!;
    public Camera _camera = null!;
    public float sizeRate = 0.35f;
    public Color skinColor = Color.White;
    public const float INIT_RUNNER_TIME_SCALE = 1.35f;

    // Movement
    public float posX, posY, startX, startY, dstX, dstY, dX, dY, curDX, curDY, aX, aY, accelTimeRate, turnDX, turnDY, turnSpeed,
        turnAccel, baseDistance, baseAngle, screenX, screenY, RUNNER_SPEED, RUNNER_SPEED_DEFAULT, RUNNER_DELAY, curSpeed,
        curDelay, accelRate;
    public int turningDir, currentPos, lastPos, destPos;
    public bool bBaseTurning, bMoveForward, bForcedOutBackMove;

    // Arrival
    public RunnerOutMotion outMotion;
    public bool bErrorRunner, bErrorCheck, bHitCheck, bGroundOutCall, bThrowErrorHappen, bTagWaitState, bNotBenchYet,
        bBenchAlready;
    public float tagWaitTimer;
    public int tagWaitState;

    // Extra base
    public RunningState runningState;
    public bool bForcedOneMoreBase, bForcedOneMoreBase2, bErrorRunFlag, bDelayedRushButton, oneMoreBaseByUser, oneMoreBaseByBot,
        oneMoreBasePossibleUI, omeMoreBase_PreCheck, jujackNomreBase;
    public int oneMoreBaseIndex = -1, runnerOverrunDest = -1, bot_overrun_jujackNum;

    // Flies and grounders
    public BaseTagDecision basetagDecision;
    public RunnerUI baseTagPossibleUI;
    public bool baseTagPrepare, bFlyBallCatchedFlag, bGrounderWaitFlag, bThirdRunnerGrounderWait, bForeRunnerCheck;

    // Skills
    public byte[] skillBuffer = new byte[20];
    public SkillIndex usedSkill;
    public int runningSpeedBonus, sRunningSense, sLead, sSliding;
    public SlidingType slidingType;
    public bool bClosePlay, noSlidingNeeded, bSlidingMotion, bSkillEffectOn;
    public Node skillEffect1 = null!, skillEffect2 = null!, lineEffect = null!, NormalRunningFx = null!, LegendRunningFx = null!;
    public SkillEffectDirection NormalSkillFx = null!, LegendSkillFx = null!;

    // Steals
    public bool bStealFlag, bStealFlagReserve, bPickOffFlag, bLead;
    public float stealDelay, pickOffDelay, slidingTime;

    // Controls
    public Node runnerButtonObj = null!, runnerButtonObj_Back = null!, runnerButtonObj2 = null!;
    public int __pos;
    public bool infieldRushCheck, infieldrushNormal = true, bAfterBaseTagFielderCatch;
    public float baseArriveTime, baseTagGoingTime;
    public Routine? pvpBaseTag, pvpInfieldRush, pvpRunnerBack;

    // Uniform
    public int uniformType, numSlot1, numSlot2;
    public FigureSlot[] SlotColor1 = new FigureSlot[3], SlotColor2 = new FigureSlot[10], SlotColor3 = new FigureSlot[3];
    public Color fcolor1, fcolor2, fcolor3;

    protected override int StepOrder => PlayOrder.Runners;

    public void initSetting(CPlayer player, Field field, int index, bool team, int arrayIndex) { }
    public void init_WhenFieldView() { }
    public void initSpecialFlag() { }
    public void setUpdate() { }
    public void destroyRunner() { }
    public void setTimeScale(float scale) { }
    public void initCamera() { }
    public void setCamera(bool bActive) { }
    public bool checkActive() => false;
    public void setDoNothing(bool initPos) { }
    public void SetNameActive(bool bActive) { }
    public void setBvCamera(bool bActive) { }

    public void setPosition() { }
    public void setRatio() { }
}

using System.Numerics;

namespace LateInnings;

/// <summary>
/// One runner, the batter-runner included. He counts in field units, x towards first base and y towards centre field, and
/// faces one of eight directions, from 0 north clockwise.
/// </summary>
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
        turnAccel, baseDistance, baseAngle, turningDir, screenX, screenY, RUNNER_SPEED, RUNNER_SPEED_DEFAULT,
        RUNNER_DELAY, curSpeed, curDelay, accelRate;
    public int currentPos, lastPos, destPos;
    public bool bBaseTurning, bMoveForward, bForcedOutBackMove;

    // Arrival
    public RunnerOutMotion outMotion;
    public bool bErrorRunner, bErrorCheck, bHitCheck, bGroundOutCall, bTagWaitState, bNotBenchYet, bBenchAlready;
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
    public Node? skillEffect1, skillEffect2, lineEffect;
    public Node NormalRunningFx = null!, LegendRunningFx = null!;
    public SkillEffectDirection NormalSkillFx = null!, LegendSkillFx = null!;

    // Steals
    public bool bStealFlag, bStealFlagReserve, bPickOffFlag, bLead;
    public float stealDelay, pickOffDelay, slidingTime;

    // Controls
    public Node? runnerButtonObj, runnerButtonObj_Back, runnerButtonObj2;
    public int __pos;
    public bool infieldRushCheck, infieldrushNormal = true, bAfterBaseTagFielderCatch;
    public float baseArriveTime, baseTagGoingTime;
    public Routine? pvpBaseTag, pvpInfieldRush, pvpRunnerBack;

    // Uniform
    public Uniform uniform;

    private const int First = FieldParm.FIRSTBASE_INDEX, Second = FieldParm.SECONDBASE_INDEX, Third = FieldParm.THIRDBASE_INDEX,
        Home = FieldParm.HOMEBASE_INDEX;

    private static FieldInfoManager Park => BallPlayManager.Park;

    private static ui_manager Hud => BallPlayManager.Hud;

    protected override int StepOrder => PlayOrder.Runners;

    private BallPlayManager Manager => this.field.manager;

    private FBall Ball => this.field.ball;

    /// <summary>His play goes on, and he has a part in it.</summary>
    public bool HearsPlayer => !IsDestroyed && this.field.bFieldViewActive && !this.field.bPlayEndTaken && checkActive();

    private bool IsBatter => runnerIndex == run.nHitterRunnerIndex;

    /// <summary>The other player of a real-time match bats: what he told decides.</summary>
    private bool IsToldByPeer => Mode.bPvpModeOrvane && !Manager.bMyTurn;

    /// <summary>A bot decides for him.</summary>
    private bool IsBots => !Mode.bPvpModeOrvane && !Manager.bMyTurn;

    public void initSetting(CPlayer player, Field field, int index, bool team, int arrayIndex)
    {
        (pRunner, this.field, run, this.arrayIndex) = (player, field, field.run, arrayIndex);
        if (index != -1)
            runnerIndex = index;
        bGroundOutCall = bForcedDisable = destroyCall = bErrorRunner = bErrorRunFlag = bDelayedRushButton = false;
        bFlyBallCatchedFlag = bBenchAlready = false;
        bot_overrun_jujackNum = 0;
        setTimeScale(0.6f);
        init_WhenFieldView();
        initSkill();
        setCamera(false);
        HideMarks();
    }

    /// <summary>Another player runs in his place.</summary>
    public void setRunnerChange(CPlayer player) =>
        (pRunner, runnerName, runnerRating) = (player, player.m_strName, player.getSpeed());

    public void init_WhenFieldView()
    {
        Node.LocalScale = new Vector3(sizeRate);
        curTime = 0;
        setRatio();
    }

    public void initSpecialFlag()
    {
        bForcedOneMoreBase = bForcedOneMoreBase2 = bBaseTurning = bStealFlag = bPickOffFlag = false;
        outMotion = RunnerOutMotion._NORMAL;
        basetagDecision = BaseTagDecision.None;
        baseTagPossibleUI = RunnerUI.Ready;
    }

    /// <summary>After a play: gets ready for the next pitch, or goes for good when he is out or home.</summary>
    public void setUpdate()
    {
        if (!checkActive() || (currentPos == Home && !IsBatter))
        {
            WalkAway();
            currentPos = -1;
            return;
        }

        initSpecialFlag();
        bGrounderWaitFlag = baseTagPrepare = bForeRunnerCheck = bThirdRunnerGrounderWait = bErrorCheck = bHitCheck = false;
        bStealFlagReserve = bForcedOutBackMove = noSlidingNeeded = bFlyBallCatchedFlag = bBenchAlready = bLead = false;
        bErrorRunFlag = bDelayedRushButton = false;
        bRunnerActive = bMoving = mayHearLate = false;
        runnerOverrunDest = -1;
        lastPos = currentPos;
        bot_overrun_jujackNum = 0;
        pose?.Stop();
        setCamera(false);
        HideMarks();
        initSkill();
        if (currentPos == Home)
            setRunnerSkipMove();
    }

    public void destroyRunner()
    {
        if (Retire())
            Node.Destroy();
    }

    /// <summary>Is gone for the match, but seen on his way to the bench as long as the field is.</summary>
    public void WalkAway()
    {
        if (!Retire())
            return;
        if (!Node.IsActive || CameraManager.GetCameraState() != BallPlayManager._FIELDVIEW)
        {
            Node.Destroy();
            return;
        }

        HideMarks();
        destroyEffect();
        curSpeed = RUNNER_SPEED;
        WalkOff(0);
        PlayFacing();
        Node.Add<WayToBench>().Begin(field, anim, new(curDX, curDY), new(dstX, dstY));
        Node.Get<ContactBox>()?.Destroy();
        Destroy();
    }

    public void setTimeScale(float scale) => timeScaleRate = anim.State.Speed = scale;

    /// <summary>Still has a part in the play.</summary>
    public bool checkActive() => !bForcedDisable && state > RunState.GO_BENCH;

    /// <summary>The ball is dead: he stops where he is.</summary>
    public void setDoNothing(bool initPos)
    {
        state = RunState.DO_NOTHING;
        SetVelocity(0, 0);
        setStopAnim();
        if (initPos)
            setUpdate();
    }

    public void SetNameActive(bool bActive) { } // runners wear no name plates

    public void setBvCamera(bool bActive) { } // he is never seen from the plate

    public void standbyFrame() { } // he only waits

    public bool checkRunnerAI() => true; // he always thinks for himself too

    protected override void Created()
    {
        var body = Node.Add<ContactBox>();
        body.Size = new Vector2(150, 100);
        body.LooksFor = [Fielder.FielderTag];
        body.Entered.Add(MeetFielder);
        body.Stayed.Add(MeetFielder); // he may have to come to a stand first
    }

    protected override void Step()
    {
        if (!bRunnerActive)
            return;
        if (bFlyBallCatchedFlag && baseTagPrepare)
        {
            bFlyBallCatchedFlag = false;
            setBaseTag();
        }

        if (bThirdRunnerGrounderWait)
            checkThirdRunnerMakeSure();
        if (bForeRunnerCheck)
            checkForeRunner(currentPos);
        if (mayHearLate)
            HearLateOrder();
        deltaTime = field.getDeltaTime();
        nextFrame();
    }

    /// <summary>Makes room for others. Answers whether he hadn't done so before.</summary>
    private bool Retire()
    {
        if (destroyCall)
            return false;
        run.runnerActive[arrayIndex] = false;
        setCamera(false);
        runnerButtonDeactive();
        baseTagDeactive();
        return destroyCall = true;
    }

    private void HideMarks()
    {
        errorMark.Node.IsOn = comicsAnim.Node.IsOn = false;
        usedSkill = SkillIndex.None;
    }

    /// <summary>A fielder who holds a base makes room for the runner on it.</summary>
    private void MeetFielder(ContactBox other)
    {
        if (state == RunState.STANDBY)
            other.Node.Get<Fielder>()?.collideWithRunner();
    }
}

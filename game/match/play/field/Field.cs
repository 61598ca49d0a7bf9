/*
 * Holds the state that the methods of Field share during a play: who goes for the ball, where it
 * is thrown, the runs, the calls and the zoom. Created and initInstance fill the main references,
 * and BeginFielding and initPitcher_EventGame put many of the flags back for the next play. Much
 * of it is public and can be changed from outside, so look for other writers before relying on a
 * value.
 */
namespace LateInnings;

/// <summary>The director of a play: assigns the fielders, sets zoom and speed, makes the calls and ends the play.</summary>
public partial class Field : Component
{
    /// <summary>
    /// Null until initInstance sets it, together with pitcher, batter and battingview.
    /// </summary>
    public BallPlayManager manager = null!;
    public Pitcher pitcher = null!;
    public Batter batter = null!;
    public FBall ball = null!;
    public runnerManager run = null!;
    public judgeManager judge = null!;
    /// <summary>
    /// The index is the place on the field: 0 the pitcher, 1 the catcher, 2 to 5 the other
    /// infielders, 6 to 8 the outfielders.
    /// </summary>
    public Fielder[] fielder = new Fielder[9];
    public Batting battingview = null!;
    public Node fieldTransform = null!;
    public Node fireWorkObj = null!, firstBound = null!;
    /// <summary>
    /// bAddScore turns true when the runs of the play are in the score, and setAddScore clears it
    /// at its next start.
    /// </summary>
    public bool bFieldViewActive, bReturnBattingView, bReturnCheck, bReturnException, bWildPitchCatcherBlock, bNormalFielding,
        bUpdateStealOrPickOff, bFieldingSkillActive, bRunningSkillActive, bHomerunCeremony, bSkyShown, bAddScore, bBuntFlyOut,
        bSqueezeFlagOn, bFieldFirst;
    public FieldState fieldState;
    public FieldParm.WildPitchCase wildPitchCase;
    public CameraView fireWorkView;
    /// <summary>
    /// The base coordinates are in field units and valid after TakeBases. timeScale is 1 at normal
    /// speed; change it through setTimeScale, or the actors will not follow.
    /// </summary>
    public float curTime, timeScale = 1, returnCheckTime, returnWaitTime = 1.2f, returnCheckTime2, homeX, homeY, secondX, secondY,
        thirdX, thirdY, baseHomePosY, throwW = 375, throwH = 667, nBenchPosX, nBenchPosY;
    /// <summary>
    /// getAddScore is the count that gets booked. realAddScore replaces it when the play brings the
    /// third out, and getAddErrScore goes into a separate pitcher record.
    /// </summary>
    public int doublePlayCheckCount, getAddScore, realAddScore, getAddErrScore, tempAddScore, lastPitcherAddScore;
    public bool bPlayEndTaken; // one end-of-play routine a play
    /// <summary>Plays that had to be closed by force: each of them is a fault.</summary>
    public int nForcedEnds;

    // Launch
    public float ballPower, firstBallSpeed, windGabX;
    public bool bBuntFielding, bBuntSuccess;
    public int curBatterFoulNum;

    // Assignment
    public int flyCatchFielder = -1, groundCatchFielder = -1, of_groundCatchFielder = -1;
    /// <summary>
    /// fastRemainTime keeps the shortest time reported in the play; BeginFielding sets it high so
    /// that the first report wins.
    /// </summary>
    public float fastRemainTime, groundingDstX, groundingDstY;
    public bool[] bBaseCoverd = new bool[4], bBaseCovering = new bool[4];
    /// <summary>
    /// checkDistance leaves at most one of grounder, infieldFlyOut and deepFlyOut true, and
    /// earlygrounder only together with grounder.
    /// </summary>
    public bool grounder, earlygrounder, infieldFlyOut, deepFlyOut, bGrounderAvailble, bGrounderSpecial, bSpecialMoveActivte,
        bOutofInfield, bMoreDouble, bCollisionFlag, bFoulFlyOut, linerOutPossible, bNoRecoverError, bPitcherException, bFieldZoom;

    // Zoom
    public float _ZOOM_SIZE = 1, curZoom = 1, destZoom, zoomSpeed;
    /// <summary>
    /// setZoomTo sets exactly one of the first two flags, and setZoomStop clears both. bAssistCase
    /// is used up by the next throw that setThrowingZoom handles.
    /// </summary>
    public bool bZoomInState, bZoomOutState, bAssistCase, bMustSlowMove, bFieldPerspectiveZoom, bThrowZoom;

    // Calls
    public bool bOutCalled, bOutByFlyball, bPutOut, bAssist, bFieldStealFlag, bFieldPickOffFlag, bFieldDelayStealFlag,
        bDelayedCall, bHomerunStealTry, bErrorFlag, bStealThrow;
    public float delayedCallTime = 0.01f;
    public SimulResultState chanceResult = SimulResultState.Grounder;

    // Throw target
    public int nTargetIndex, nCatchIndex = -1, nCarrierIndex, nThrowIndex = -1, nFirstThrower = -100, nFirstThrowIndex = -1,
        firstThrowTarget = -1, throwFielder, throwFielder2 = -1, curThrowIndex, nRelayFielderIndex = -1, nRecheckTarget,
        nThrowingTime, throwTic, doublePlayType = -2, dpBreakResult, nCheckBaseNum = -1, nMustFlyCatchStep = -1, nErrorFielder,
        errorValue = -1;
    public FieldParm.ErrorType errorType;

    // Throw
    public bool bFirstThrow, bThrowing, bRelaying, bTossThrow, bThrowBallCatched, fielderThrowingStart, bThrowErrorFlag,
        bInfieldThrowErrorFlag, bThrowErrorCoverState, bNoCheckReThrow, bBaseCoverAfterLiner, bOnceWildThrow, bCrushDelay,
        bOverRunHappen, overrunResponseChecking, dpBreakTry, bTagDelayOn, bRunnerBackCase, bRunnerBackHappen, infieldGoingCheck,
        bFielderCrushEffect, bCatcherFieldChecked, bBallTail = true;
    public float infieldGoingTime;

    /// <summary>How long the play is on the screen: the clock that two machines have in common.</summary>
    public int PlaySteps { get; private set; }

    /// <summary>
    /// Null as long as no overrun routine has been stored.
    /// </summary>
    public Routine? overrunResponse;

    // Team
    public int flyCatchAvaiableCount, normalflyCatchCount, fieldShift, pickOffCount;
    /// <summary>
    /// hitBallCamera clears bInfieldFlyCameraAngle once it has used it, so it must be set anew for
    /// another ball.
    /// </summary>
    public bool bInfieldFlyCameraAngle, bDeepFly;
    public int[] pitckOffVsRange = new int[9];
    /// <summary>
    /// Empty rather than null at the start, because the getters test Length to learn whether there
    /// is a curve.
    /// </summary>
    public StatusValueFielding[] statusValueFielding = [];
    public StatusValueThrowing[] statusValueThrowing = [];
    public StatusValueRunning[] statusValueRunning = [];
    public StatusValueNoErrorSystem[] statusValueNoErrorSystem = [];

    /// <summary>
    /// Made in Created, so it cannot be used before that.
    /// </summary>
    private ContactRound contacts = null!;
    private bool isOpened; // a bunt opens the view twice, but it is one play with one seed

    /// <summary>
    /// Looked up at each use and not kept, so a new park in BallPlayManager is seen at once.
    /// </summary>
    private static FieldInfoManager Park => BallPlayManager.Park;

    private static ui_manager Hud => BallPlayManager.Hud;
}

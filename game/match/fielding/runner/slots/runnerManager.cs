namespace LateInnings;

/// <summary>
/// The runners of the side at bat, and what is known of each base: 0 first, 1 second, 2 third base, 3 home plate. A runner
/// has a slot, 0 to 3, and a serial number, by which the batter-runner is known.
/// </summary>
public partial class runnerManager : Component
{
    public BallPlayManager manager = null!;
    public Pitcher pitcher = null!;
    public Batter batter = null!;
    public Field field = null!;
    public Batting battingview = null!;
    public Runner[] runner = new Runner[4]; // a slot keeps the last one it held
    public bool[] runnerActive = new bool[4], runnerRunScore = new bool[4];
    public int[] runnerLastPos = new int[4];
    public CPlayer[] runnerData = new CPlayer[4];
    public int runnerRegenIndex, nLastRunnerPos, nHitterRunnerIndex, n2ndBaseTagIndex, arrayIndex, StealIndex, StartBase;
    public bool bHitterRunnerSafe, bRunDownCase, bRunnerHomeRun, bHomeRunEventOver, bRunnerFoul, bRunnerWalk, bHitAndRun,
        bOnlyOneBaseFlag, bWildPitchRunning, bUnderbaseCase, bThirdBaseTag, bNotOutRunning;
    public HomeShobu homeShobu = HomeShobu._NONE;
    public const int _NUM_BASE = 4, RunnerZOrder = 4, initZOrder = 8;
    public bool[] bOnBase = new bool[4], bOnBase2 = new bool[4], bBaseWait = new bool[4], bOnRunning = new bool[4],
        bOnBackRunning = new bool[4], bBaseTagFree = new bool[4], bForceOutFlag = new bool[4], bBallOnBase = new bool[4],
        bBaseTagCheck = new bool[4], bBaseTagGo = new bool[4], bOneMoreBaseFlag = new bool[4], bPickoffChecker = new bool[4];

    // Steals
    public bool bStealSignOn, bStealBase, bHomeSteal, bPickOff, bPickOffSignOn, bPickOffResultOut;
    public PickOffState pickOffState;
    public int stealCount, stealBase = -1, stealRunner, __target;

    private const int First = FieldParm.FIRSTBASE_INDEX, Second = FieldParm.SECONDBASE_INDEX, Third = FieldParm.THIRDBASE_INDEX,
        Home = FieldParm.HOMEBASE_INDEX;

    public ActiveRunners Active => new(this);

    private static ui_manager Hud => BallPlayManager.Hud;
}

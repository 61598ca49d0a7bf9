namespace LateInnings;

public class PvpUserInfo
{
    public string UserName = "";
    public int stadiumIndex;
    public int pitcherIndex;
    public int batterOrder;
}

public class PvpGameReadySync
{
    public int lineUp;
    public int selectedInning;
}

/// <summary>The random numbers of one plate appearance, drawn by the side at bat.</summary>
public class PvpBatterSync
{
    public int randSeed;
    public int randSeed2;
    public int ballCount;
    public int strikeCount;
    public int outCount;
    public int batterRange;
    public int batterRange2;
    public int pitcherRange;
    public int pitcherRange2;
    public byte[,] fielder_skillBuffer = new byte[9, 30];
    public int[,] randomVector = new int[9, 5];
    public byte[,] runner_skillBuffer = new byte[4, 20];
    public int[] pickOffRange = new int[9];
}

public class PvpPitchInfo
{
    public int curBallSpeed;
    public int selectBallType;
    public int userControlValue;
    public int hitByPitchStep;
    public int knuckCurveRand;
    public int knuckleRandA;
    public int knuckleRandB;
    public int knuckleRandC;
    public MissControlType missControlType;
    public WildPitchType wildPitchType;
    public float courseX;
    public float courseY;
}

public class PvpPitchInfo2
{
    public int ballCount;
    public int strikeCount;
    public int outCount;
    public int nInningCount;
    public bool bStealSignOn;
    public bool[] bCatchError = new bool[9];
    public bool[] bThrowError = new bool[9];
}

public class PvpNoHitInfo
{
    public NoHitStatus noHitType;
    public WildPitchType wildPitchType;
    public bool bStrikeCheck;
    public BattingTiming TimingPoint;
    public int ball;
    public int strike;
    public int outCount;
}

public class PvpBattingInfo
{
    public float ballPower;
    public float angleZ;
    public float angle;
    public float angleHookSlice;
    public bool bHookorSlice;
    public bool bBunt;
    public SimulBuntType buntType;
    public SpecificBuntType buntResult;
    public int buntFielder;
    public BuntHitType buntHitType;
    public float[] possibleDis = new float[9];
    public float[] distanceToBall = new float[9];
}

public class PvpFieldingSyncInfo
{
    public float[] groundTimeH = new float[9];
    public float[] groundTimeF = new float[9];
}

public class PvpThrowingSyncInfo
{
    public int index;
    public int target;
    public int order;
    public int available;
}

public class PvpRunnerRunnerMoveInfo
{
    public int pos;
    public float baseRate;
    public bool bBackMove;
    public bool bNormal;
}

public class PvpBaseTagupInfo
{
    public int curPos;
    public BaseTagDecision state;
}

public class PvpOnemoreInfo
{
    public int dst;
    public bool oneMore;
}

public class PvpAssistOutInfo
{
    public int dst;
    public RunningState state;
}

public class PvpBaseStateInfo
{
    public int dst;
    public BaseState state;
}

public class PvpStealInfo
{
    public int stealTarget;
}

/// <summary>How a play ended for the side at bat.</summary>
public class PvpFieldResultSync
{
    public bool[] bOnBase = new bool[3];
    public int[] onBaseRunnerOrder = new int[3];
    public int myScore;
    public int otherScore;
    public int outCount;
    public bool bThreeOut;
    public bool bGoodBye;
}

/// <summary>The state of the match before a plate appearance.</summary>
public class PvpBattingReadyInfo
{
    public bool[] bOnBase = new bool[3];
    public int[] onBaseRunnerOrder = new int[3];
    public bool bGameOver;
    public bool bTopInning;
    public int homeScore;
    public int awayScore;
    public int ballCount;
    public int strikeCount;
    public int outCount;
    public int otherOrder;
    public int myOrder;
    public int windSpeed;
    public ParkFactorWindDirection windDir;
    public ParkFactorDensity density;
}

/// <summary>The state of the match for a player who comes back.</summary>
public class PvpBatterSync_Diconnect
{
    public bool bMyTurn;
    public bool bTopInning;
    public int nInning;
    public int nBall;
    public int nStrike;
    public int nOut;
    public int nMyScore;
    public int nOppScore;
    public int batterOrder;
    public int firstRunnerOrder;
    public int secondRunnerOrder;
    public int thirdRunnerOrder;
}

public class PvpBatSetting
{
    public BatInfo? batInfo;
}

public class PvpBaseSafeOutInfo
{
    public int target;
    public bool bOut;
}

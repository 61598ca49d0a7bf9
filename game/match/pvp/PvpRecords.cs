/*
 * Carries the state and decisions of a match between its two machines as plain fields, with a test
 * of their ranges. Holds has to be asked before a record is handed on: the Get methods of
 * BallPlayManager use positions as array indexes, cast ints to enums and walk arrays without
 * looking again. Whoever adds a field that is used in such a way has to extend Holds with it.
 */
namespace LateInnings;

/// <summary>What the other player's machine tells during a play. None of it is used unless all of it holds.</summary>
public interface IPvpRecord
{
    bool Holds();
}

public class PvpUserInfo : IPvpRecord
{
    public string UserName = "";
    public int stadiumIndex;
    public int pitcherIndex;
    public int batterOrder;

    /// <summary>
    /// A name of 100 characters passes, one of 101 fails the whole record.
    /// </summary>
    public bool Holds() => UserName.Length <= 100 && stadiumIndex is >= 0 and <= 6 && pitcherIndex is >= 0 and <= 4 &&
        PvpLimits.IsOrder(batterOrder);
}

public class PvpGameReadySync : IPvpRecord
{
    public int lineUp;
    public int selectedInning;

    /// <summary>
    /// Wider than PvpLimits.IsInning, which starts at 1: here -1 and 0 pass as well.
    /// </summary>
    public bool Holds() => PvpLimits.IsOrder(lineUp) && selectedInning is >= -1 and <= 12;
}

/// <summary>The random numbers of one plate appearance, drawn by the side at bat.</summary>
public class PvpBatterSync : IPvpRecord
{
    /// <summary>
    /// The two seeds serve different draws: GetBatterSync gives randSeed to SeedPitch, while
    /// randSeed2 becomes Pvp_RandonSeed.
    /// </summary>
    public int randSeed;
    public int randSeed2;
    public int ballCount;
    public int strikeCount;
    public int outCount;
    public int batterRange;
    public int batterRange2;
    public int pitcherRange;
    public int pitcherRange2;
    /// <summary>
    /// One row for each fielder. CopyRow reads as many columns as the fielder's own skillBuffer
    /// has, so that buffer can't be longer than a row here.
    /// </summary>
    public byte[,] fielder_skillBuffer = new byte[9, 30];
    /// <summary>
    /// A row belongs to a fielder. TakeChances reads columns 0 and 1 as the X and Z angles of a
    /// ground fumble, 2 as the Z angle of a fly fumble, 3 as vsFielderRange and 4 as skillRange.
    /// </summary>
    public int[,] randomVector = new int[9, 5];
    /// <summary>
    /// The row is the runner's index in field.run.runner, not his base or batting order; rows of
    /// runners who aren't active are not read.
    /// </summary>
    public byte[,] runner_skillBuffer = new byte[4, 20];
    public int[] pickOffRange = new int[9];

    /// <summary>
    /// Both dimensions are tested, as 30 rows of 9 would have the same total length as 9 rows of 30
    /// and still break the row reads.
    /// </summary>
    public bool Holds() => PvpLimits.IsCount(ballCount, strikeCount, outCount) && PvpLimits.Is(fielder_skillBuffer, 9, 30) &&
        PvpLimits.Is(randomVector, 9, 5) && PvpLimits.Is(runner_skillBuffer, 4, 20) && pickOffRange.Length == 9;
}

public class PvpPitchInfo : IPvpRecord
{
    public int curBallSpeed;
    /// <summary>
    /// Sent as an int and cast to PitchingArsenal by GetPitchInfo, so Holds makes the same cast to
    /// see whether the value is defined.
    /// </summary>
    public int selectBallType;
    public int userControlValue;
    public int hitByPitchStep;
    public int knuckCurveRand;
    public int knuckleRandA;
    public int knuckleRandB;
    public int knuckleRandC;
    public MissControlType missControlType;
    public WildPitchType wildPitchType;
    /// <summary>
    /// GetPitchInfo subtracts the pitcher's preHenkaX from this, and preHenkaY from courseY, before
    /// the course is used.
    /// </summary>
    public float courseX;
    public float courseY;

    public bool Holds() => curBallSpeed is >= 30 and <= 250 && Enum.IsDefined((PitchingArsenal)selectBallType) &&
        Enum.IsDefined((UserControlValue)userControlValue) && Enum.IsDefined(missControlType) && Enum.IsDefined(wildPitchType) &&
        hitByPitchStep is >= 0 and <= 2 && courseX is >= -1000 and <= 1000 && courseY is >= -1000 and <= 1000 &&
        knuckCurveRand is >= -10000 and <= 10000 && knuckleRandA is >= -120000 and <= 120000 &&
        knuckleRandB is >= -30000 and <= 30000 && knuckleRandC is >= -30000 and <= 30000;
}

public class PvpPitchInfo2 : IPvpRecord
{
    public int ballCount;
    public int strikeCount;
    public int outCount;
    public int nInningCount;
    public bool bStealSignOn;
    /// <summary>
    /// Both arrays are indexed by a fielder's posIndex, hence the fixed length of 9.
    /// </summary>
    public bool[] bCatchError = new bool[9];
    public bool[] bThrowError = new bool[9];

    public bool Holds() => PvpLimits.IsCount(ballCount, strikeCount, outCount) && PvpLimits.IsInning(nInningCount) &&
        bCatchError.Length == 9 && bThrowError.Length == 9;
}

public class PvpNoHitInfo : IPvpRecord
{
    public NoHitStatus noHitType;
    public WildPitchType wildPitchType;
    public bool bStrikeCheck;
    /// <summary>
    /// GetNohitInfo takes this over only for a swing, but it has to be a defined value in any case.
    /// </summary>
    public BattingTiming TimingPoint;
    public int ball;
    public int strike;
    public int outCount;

    public bool Holds() => Enum.IsDefined(noHitType) && Enum.IsDefined(wildPitchType) && Enum.IsDefined(TimingPoint);
}

public class PvpBattingInfo : IPvpRecord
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

    /// <summary>
    /// What the contact itself has done to the fielders: a skill may make them err, a pop-up starts them sooner.
    /// </summary>
    public bool[] bCatchError = [];
    /// <summary>
    /// Goes together with bCatchError: both are empty or both have 9 entries. setPvpBattingInfo
    /// loops over this length and reads both arrays, so empty ones leave the fielders as they are.
    /// </summary>
    public float[] fieldDelay = [];

    /// <summary>
    /// The range patterns are false for NaN, so a float that is no number fails without a test of
    /// its own. The bunt fields are tested even when bBunt is false, because GetBattingInfoAgain
    /// copies them regardless.
    /// </summary>
    public bool Holds() => ballPower is > 0 and < 200 && angleZ is >= -90 and <= 90 && angle is >= -180 and <= 180 &&
        angleHookSlice is >= -90 and <= 90 && PvpLimits.IsFielder(buntFielder) && Enum.IsDefined(buntType) &&
        Enum.IsDefined(buntResult) && Enum.IsDefined(buntHitType) && PvpLimits.AreForFielders(possibleDis) &&
        PvpLimits.AreForFielders(distanceToBall) && bCatchError.Length == fieldDelay.Length && fieldDelay.Length is 0 or 9 &&
        Array.TrueForAll(fieldDelay, static delay => delay is >= 0 and <= 5);
}

public class PvpFieldingSyncInfo : IPvpRecord
{
    public float[] groundTimeH = new float[9];
    public float[] groundTimeF = new float[9];

    /// <summary>For each base, how much of his way a runner who went with the pitch has behind him.</summary>
    public float[] stealShare = new float[3];

    /// <summary>
    /// A share of 0.25 is a quarter of the way; 0 and 1 themselves pass.
    /// </summary>
    public bool Holds() => PvpLimits.AreForFielders(groundTimeH) && PvpLimits.AreForFielders(groundTimeF) &&
        stealShare.Length == 3 && Array.TrueForAll(stealShare, static share => share is >= 0 and <= 1);
}

public class PvpThrowingSyncInfo : IPvpRecord
{
    public int index;
    public int target;
    /// <summary>
    /// Together with index this names one decision: FindToldThrow looks for both, so the same
    /// fielder can have one for order 0 and another for order 2.
    /// </summary>
    public int order;
    public int available;

    /// <summary>
    /// The target's range starts at RELAY_INDEX instead of first base, so IsBase wouldn't do here.
    /// </summary>
    public bool Holds() => PvpLimits.IsFielder(index) && target is >= FieldParm.RELAY_INDEX and <= FieldParm.HOMEBASE_INDEX;
}

public class PvpRunnerRunnerMoveInfo : IPvpRecord
{
    public int pos;
    /// <summary>
    /// Passed to the runner at pos. If nobody is there yet and it isn't a move back, MoveRunner
    /// keeps it in Pvp_OnemoreBaseDelay for that base.
    /// </summary>
    public float baseRate;
    public bool bBackMove;
    public bool bNormal;

    /// <summary>The step of the play at which the order was given.</summary>
    public int playStep;

    public bool Holds() => PvpLimits.IsBase(pos) && float.IsFinite(baseRate);
}

public class PvpBaseTagupInfo : IPvpRecord
{
    public int curPos;
    public BaseTagDecision state;

    /// <summary>
    /// curPos indexes Pvp_BaseTagDecision, which is written even when no runner stands at that
    /// base.
    /// </summary>
    public bool Holds() => PvpLimits.IsBase(curPos) && Enum.IsDefined(state);
}

public class PvpOnemoreInfo : IPvpRecord
{
    public int dst;
    public bool oneMore;

    public bool Holds() => PvpLimits.IsBase(dst);
}

public class PvpAssistOutInfo : IPvpRecord
{
    public int dst;
    public RunningState state;

    public bool Holds() => PvpLimits.IsBase(dst) && Enum.IsDefined(state);
}

public class PvpBaseStateInfo : IPvpRecord
{
    /// <summary>
    /// The record doesn't say which kind of out it tells: GetTagoutInfo1, GetTagoutInfo2 and
    /// GetForceoutInfo take the same type and file it in different arrays.
    /// </summary>
    public int dst;
    public BaseState state;

    public bool Holds() => PvpLimits.IsBase(dst) && Enum.IsDefined(state);
}

public class PvpStealInfo : IPvpRecord
{
    /// <summary>
    /// Steals and pickoffs share this record; the method that receives it decides which one the
    /// base is meant for.
    /// </summary>
    public int stealTarget;

    public bool Holds() => PvpLimits.IsBase(stealTarget);
}

/// <summary>How a play ended for the side at bat.</summary>
public class PvpFieldResultSync : IPvpRecord
{
    public bool[] bOnBase = new bool[3];
    public int[] onBaseRunnerOrder = new int[3];
    public int myScore;
    public int otherScore;
    public int outCount;
    public bool bThreeOut;
    public bool bGoodBye;

    /// <summary>
    /// The zeros stand in for balls and strikes, which aren't told here, so IsCount tests just the
    /// outs, from 0 to 3. AreRunners wants a place in the line-up for all three bases, even where
    /// bOnBase is false: -1 would fail.
    /// </summary>
    public bool Holds() => PvpLimits.AreRunners(bOnBase, onBaseRunnerOrder) && PvpLimits.AreScores(myScore, otherScore) &&
        PvpLimits.IsCount(0, 0, outCount);
}

/// <summary>The state of the match before a plate appearance.</summary>
public class PvpBattingReadyInfo : IPvpRecord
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

    /// <summary>
    /// As in PvpFieldResultSync, an empty base still needs a valid order beside its false bOnBase.
    /// </summary>
    public bool Holds() => PvpLimits.AreRunners(bOnBase, onBaseRunnerOrder) && PvpLimits.AreScores(homeScore, awayScore) &&
        PvpLimits.IsCount(ballCount, strikeCount, outCount) && PvpLimits.IsOrder(otherOrder) && PvpLimits.IsOrder(myOrder) &&
        windSpeed is >= 0 and <= 100 && Enum.IsDefined(windDir) && Enum.IsDefined(density);
}

/// <summary>The state of the match for a player who comes back.</summary>
public class PvpBatterSync_Diconnect : IPvpRecord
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

    /// <summary>
    /// There is no bOnBase here, so a runner's order may also be -1, which AreRunners would refuse.
    /// </summary>
    public bool Holds() => PvpLimits.IsInning(nInning) && PvpLimits.IsCount(nBall, nStrike, nOut) &&
        PvpLimits.AreScores(nMyScore, nOppScore) && PvpLimits.IsOrder(batterOrder) &&
        Array.TrueForAll([firstRunnerOrder, secondRunnerOrder, thirdRunnerOrder],
            order => order == -1 || PvpLimits.IsOrder(order));
}

public class PvpBatSetting
{
    public BatInfo? batInfo;
}

/// <summary>
/// Not an IPvpRecord, so there is no Holds to ask about target.
/// </summary>
public class PvpBaseSafeOutInfo
{
    public int target;
    public bool bOut;
}

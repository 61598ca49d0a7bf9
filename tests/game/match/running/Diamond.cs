using LateInnings.Tests.Match.Play;

namespace LateInnings.Tests.Match.Running;

/// <summary>Runners on real bases, and a ball that is where the test puts it: the fielders stand still.</summary>
internal sealed class Diamond
{
    public const uint UsualOpening = 2;

    private readonly Ballpark park = new();

    public Diamond(int outs = 0, params int[] onBase)
        : this(outs, onBase, UsualOpening)
    {
    }

    /// <summary>The opening's seed decides what a match draws before its first batter.</summary>
    public Diamond(int outs, int[] onBase, uint opening)
    {
        MyMath.Source.Seed(opening);
        park.Table.Open();
        MyMath.Source.Seed(2);
        Run.initRunner_ChangeInning();
        Run.initRunner_StartInning();
        Manager.nOutCount = Manager.newOutCount = outs;
        Manager.bMyTurn = true;
        foreach (var index in onBase)
            Run.makeChanceRunner(BallPlayManager.Teams.GetBatter(index), index, index);
        Run.bHitterRunnerSafe = true;
        Manager.batter.batterHand = 1;
        Run.makeHitterRunner(BallPlayManager.Teams.GetBatter(5), 5);
        Run.setRunnerInitPos();
        Field.initFieldView();
    }

    public BallPlayManager Manager => park.Manager;

    public MatchTable Table => park.Table;

    public Field Field => park.Field;

    public FBall Ball => park.Ball;

    public runnerManager Run => Field.run;

    public Runner Batter => Run.runner[Run.getHitterRunnerArrayIndex()];

    /// <summary>Which bases are taken, as digits from first base on.</summary>
    public string Bases => string.Concat(Enumerable.Range(0, 3).Select(index => Run.getRunnerIndex(index) >= 0 ? '1' : '0'));

    /// <summary>Lets the play go on, which nobody closes however long it lasts.</summary>
    public void Wait(float seconds)
    {
        Field.returnCheckTime2 = 0;
        World.Current.Run((int)(seconds * 60));
    }

    /// <summary>Hits a ball that these fielders, if any, could catch in the air or on the ground.</summary>
    public void Hit(
        float power, float angleZ, float angle, int flyCatcher = -1, int groundCatcher = -1, bool extraBases = false)
    {
        park.Hit(power, angleZ, angle);
        Ball.setActive(true);
        Field.setCharActive();
        Field.setFielderDeactive();
        Field.setBaseCoverInit();
        (Field.flyCatchFielder, Field.groundCatchFielder) = (flyCatcher, groundCatcher);
        Field.flyCatchAvaiableCount = flyCatcher < 0 ? 0 : 1;
        Field.bGrounderAvailble = groundCatcher >= 0;
        Field.checkDistance();
        Run.checkRunning();
        Run.bOnlyOneBaseFlag = !extraBases;
        Field.bPlayEndTaken = true;
    }

    /// <summary>A fielder catches the ball in the air.</summary>
    public void Catch(int index)
    {
        Field.nCatchIndex = index;
        Ball.setBallCatched(index, Ball.nBallX, Ball.nBallY);
        Field.setFlyOut();
    }

    /// <summary>A fielder catches a throw on this base.</summary>
    public void HoldBallOn(int index)
    {
        Array.Clear(Run.bBallOnBase);
        Run.bBallOnBase[index] = true;
        Ball.step = BallStep.BALL_THROW_CATCH;
        Ball.setBallStop();
        Field.nTargetIndex = index;
        Run.setForceOutRunner(index);
    }

    /// <summary>Lets them run until everybody stands somewhere.</summary>
    public void Settle() => park.Until(() =>
    {
        Field.returnCheckTime2 = 0;
        return Field.noRunnerMove() && !Run.bOnRunning.Contains(true);
    });
}

using LateInnings.Tests.Match.Running;

namespace LateInnings.Tests.Match.Fielding;

/// <summary>Nine men in the field against a batted ball and the runners, up to the end of the play.</summary>
internal sealed class Defense
{
    private readonly Diamond diamond;
    private readonly List<int> hands = [];

    /// <param name="onBase">Which bases are taken, as digits from first base on.</param>
    /// <param name="rating">How well all of them run, catch and throw.</param>
    public Defense(string onBase = "000", int rating = 600, uint opening = Diamond.UsualOpening)
    {
        diamond = new Diamond(0, [.. Enumerable.Range(0, 3).Where(index => onBase[index] == '1')], opening);
        foreach (var fielder in Field.fielder)
            fielder.initParameter(MakePlayer(rating), fielder.posIndex);
        foreach (var runner in Run.Active)
            runner.pRunner = MakePlayer(rating);
        Field.setFieldShift(false, 1);
        BeginPitch();
        Field.setFielderSkill();
    }

    public BallPlayManager Manager => diamond.Manager;

    public Field Field => diamond.Field;

    public FBall Ball => diamond.Ball;

    public runnerManager Run => diamond.Run;

    /// <summary>Everybody who held the ball, in order: "5-3-2" is short to second to first.</summary>
    public string Hands => string.Join('-', hands);

    /// <summary>Outs, runs and which bases are taken.</summary>
    public string Result => $"{Manager.nOutCount} out, {Manager.nGameScore[0]} in, {diamond.Bases}";

    public Fielder this[int index] => Field.fielder[index];

    public Defense Hit(float power, float angleZ, float angle)
    {
        (Field.ballPower, Ball.angleZ, Ball.angle) = (power, angleZ, angle);
        Field.Launch();
        return Begin();
    }

    public Defense Bunt(SimulBuntType type, bool succeeds, float angle)
    {
        var batter = Manager.batter;
        (batter.buntType, batter.buntAdjustAngle, batter.bBuntHit, batter.buntHitType) = (type, angle, true, BuntHitType.Normal);
        batter.buntResult = succeeds ? SpecificBuntType.SAC_SUCCESS : SpecificBuntType.SAC_FAIL;
        Field.setHitVector(true);
        return Begin();
    }

    /// <summary>A runner breaks with the pitch.</summary>
    public Defense Break(int from)
    {
        Manager.playState = PlayState.PLAY_BATTING_VIEW;
        Run.set_Steal_Pickoff(from, false);
        Run.Run(Run.runnerCheckSteal(0.2f));
        World.Current.Run(40);
        return this;
    }

    /// <summary>He breaks, and the catcher holds the pitch.</summary>
    public Defense Steal(int from)
    {
        Break(from);
        Field.setStealState();
        return this;
    }

    /// <summary>The pitcher throws to a base, whose runner may have been about to steal.</summary>
    public Defense PickOff(int onBase, bool isStealing)
    {
        if (isStealing)
            Run.set_Steal_Pickoff(onBase, false);
        Run.set_Steal_Pickoff(onBase, true);
        Field.setPickOff(onBase);
        return this;
    }

    /// <summary>Lets the play go on until something has happened.</summary>
    public Defense Until(Func<bool> happened)
    {
        MatchTable.RunUntil(() =>
        {
            if (Field.nCatchIndex is >= 0 and var index && (hands.Count == 0 || hands[^1] != index))
                hands.Add(index);
            return happened();
        });
        return this;
    }

    /// <summary>Plays on to the end. Nothing may have been left for the clock to close.</summary>
    public Defense Finish()
    {
        Until(() => !Field.bFieldViewActive);
        Assert.Equal(0, Field.nForcedEnds);
        return this;
    }

    /// <summary>Goes on to the next pitch, which the pitcher has begun when this returns.</summary>
    public Defense NextPitch()
    {
        diamond.Table.Duel();
        Until(() => Manager.eventProcess == EventProcessType.PitchTimer);
        BeginPitch();
        return this;
    }

    private static CPlayer MakePlayer(int rating) => new() { fieldValue = rating, throwValue = rating, runningValue = rating };

    private void BeginPitch()
    {
        Field.initPitcher(true);
        Run.initRunnerEveryPitch();
    }

    private Defense Begin()
    {
        Ball.step = BallStep.BALL_HIT;
        Manager.pitch.battingSystem.activateField();
        Manager.changeFieldView(0);
        return this;
    }
}

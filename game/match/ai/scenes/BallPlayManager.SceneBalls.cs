/*
 * Reshapes a batted ball so that the chosen scene can happen. The methods start from realPower,
 * realAngleZ and realAngleX, bring them within limits or search with the simulators of field.ball,
 * and hand the result on through BattedBall or, for balls to the fence, straight into field. Some
 * write the real values and then call gameFlowGrounderSetting or gameFlowFenceHitSetting, which
 * read them, so that order matters. Positive side angles point towards third base and left field,
 * negative ones towards first and right.
 */
namespace baseballplay;

// Balls made to order: over the fence, against it, or for one fielder. Each leaves a foul alone.
public partial class BallPlayManager
{
    /// <summary>
    /// Ends the search for the fence when even this power does not reach it.
    /// </summary>
    private const float HardestHit = 50;

    /// <summary>The ball as the swing made it, and as a scene has changed it since.</summary>
    private HitVector SceneBall => new(realPower, realAngleZ, realAngleX);

    private int SceneSide => realAngleX > 0 ? 1 : -1;

    /// <summary>
    /// A ball on a border goes to the side of first base: 28 to the shortstop, 0 to the second
    /// baseman, -28 to the first baseman.
    /// </summary>
    public int nearInfieldAngle(float angle) => angle switch
    {
        > 28 => CPlayer._THIRDBASEMAN,
        > 0 => CPlayer._SHORTSTOP,
        > -28 => CPlayer._SECONDBASEMAN,
        _ => CPlayer._FIRSTBASEMAN,
    };

    public int nearOutfieldAngle(float angle) =>
        angle switch { > 15 => CPlayer._LEFTFIELDER, < -15 => CPlayer._RIGHTFIELDER, _ => CPlayer._CENTERFIELDER };

    public void gameFlowHomerunSetting()
    {
        if (GameFlow_FoulException())
            return;
        var hit = new HitVector(Math.Max(realPower, 32), Math.Clamp(realAngleZ, 20, 55), realAngleX);
        // Further adds 1.5 of power a try and moves the angle by 2.5 into the band from 35 to 40:
        // 20 arrives at 35 after six tries, 55 at 40. If no try clears the fence, a fixed ball of
        // 40 and 40 is used.
        BattedBall = HitVector.TryUntil(ref hit, ClearsFence, static tried => Further(tried, 1.5f)) ? hit
            : new(40, 40, realAngleX);
    }

    /// <summary>A ball that reaches the fence and stays in the park.</summary>
    public void gameFlowFenceHitSetting()
    {
        if (GameFlow_FoulException())
            return;
        var hit = new HitVector(Math.Max(realPower, 30), Math.Clamp(realAngleZ, 20, 55), realAngleX);
        // A ball that is already out starts again from 33, which leaves less to take off below.
        if (hit.Power > 33 && ClearsFence(hit))
            hit = hit with { Power = 33 };
        // Raise first, then lower: a step of 0.5 may carry the ball over the fence, and the finer
        // steps of 0.2 below bring it back into the park.
        while (!ReachesFence(hit) && hit.Power < HardestHit)
            hit = Further(hit, 0.5f);
        while (ClearsFence(hit))
            hit = hit with { Power = hit.Power - 0.2f };
        (field.ballPower, field.ball.angleZ) = (hit.Power, hit.AngleZ);
    }

    public void gameFlowStroingLinerHit()
    {
        // Has to be set before the call, which takes its starting angle from it.
        realAngleZ = MyMath.GetRand(20f, 25f);
        gameFlowFenceHitSetting();
    }

    public void gameFlowStroingGrounderHit()
    {
        if (!GameFlow_FoulException())
            BattedBall = new(AtLeast(realPower, 33, 33, 37), AtLeast(realAngleZ, -10, -10, 0), grounderBabibOn(realAngleX));
    }

    /// <summary>
    /// The ball stays as the swing made it; only the foul check runs.
    /// </summary>
    public void gameFlowFlySetting() => GameFlow_FoulException();

    public void GameFlow_MakeGrounder() { } // gameFlowGrounderSetting makes all grounders

    /// <summary>Lifts a ball, and takes pace off a hard one, until this fielder is under it.</summary>
    public void GameFlow_MakeFlyOut(int pos)
    {
        if (GameFlow_FoulException())
            return;
        // Decided once from the swing's power, so a ball that drops below 32 during the search
        // goes on losing 1.5 a try. Other balls keep their power and only rise by 4, until the
        // angle is 60 or more.
        var isHard = IsOutfield(pos) && realPower > 32;
        var hit = new HitVector(
            isHard ? Math.Min(realPower, 37) : realPower, IsOutfield(pos) ? Math.Max(realAngleZ, 20) : realAngleZ, realAngleX);
        HitVector.TryUntil(
            ref hit,
            tried => field.ball.getFlyCatchCountSimulator_OnePlayer(pos, tried.Power, tried.AngleZ, tried.Angle, false),
            tried => tried with { Power = tried.Power - (isHard ? 1.5f : 0),
                AngleZ = tried.AngleZ + (tried.AngleZ < 60 ? 4 : 0) });
        // Takes what the search left in hit, whether or not it succeeded.
        BattedBall = hit;
    }

    public void GameFlow_MakeDivingCatch(int pos)
    {
        if (GameFlow_FoulException())
            return;
        // Outfielders dive for flies only, and an infielder does so from an angle of 35; lower
        // balls become grounders beside him.
        if (IsOutfield(pos) || realAngleZ >= 35)
        {
            BattedBall = field.ball.getFlyCatchCountSimulator_DivingCatch(pos, SceneSide, !IsOutfield(pos));
            return;
        }

        // Power inside the limits is kept and the rest is drawn anew: for a shortstop 25 becomes
        // 30 to 33, 45 becomes 36 to 40, and 35 stays.
        var power = pos is CPlayer._SHORTSTOP or CPlayer._SECONDBASEMAN
            ? AtMost(AtLeast(realPower, 30, 30, 33), 40, 36, 40)
            : AtMost(AtLeast(realPower, 28, 28, 33), 37, 34, 37);
        var (angleZ, straight) = (AtMost(AtLeast(realAngleZ, -20, -20, -15), 5, -5, 5), defenseDefaultAngle(pos));
        BattedBall = new(
            power, angleZ,
            field.ball.getGrounderCatchCountSimulator_GrounderDiving(pos, power, angleZ, straight, realAngleX > straight));
    }

    public void GameFlow_MakeJumpCatch(int pos)
    {
        if (pos <= CPlayer._CATCHER || GameFlow_FoulException())
            return;
        // A low ball to an infielder becomes a fixed liner straight at him.
        BattedBall = !IsOutfield(pos) && realAngleZ < 20
            ? new HitVector(30, 12, defenseDefaultAngle(pos))
            : field.ball.getFlyCatchCountSimulator_DivingCatch(pos, SceneSide, true);
    }

    public void GameFlow_MakeShorFly(int pos)
    {
        if (!GameFlow_FoulException())
            BattedBall = field.ball.getFlyCatchCountSimulator_FlyballCatch(pos, -SceneSide, true);
    }

    /// <summary>A grounder after which his throw decides.</summary>
    /// <param name="pos">His position.</param>
    /// <param name="dash">For an infielder: 2 makes it so slow that he has to charge it, 1 a little slow.</param>
    public void GameFlow_MakeThrowingSkill(int pos, int dash)
    {
        if (GameFlow_FoulException())
            return;
        (realPower, realAngleZ) = dash switch
        {
            _ when IsOutfield(pos) => (realPower, AtLeast(realAngleZ, -5, -5, 0)),
            2 => (AtMost(realPower, 26, 24, 26), AtMost(realAngleZ, -20, -35, -20)),
            1 => (AtMost(realPower, 30, 28, 30), AtMost(realAngleZ, 0, -10, 0)),
            _ => (realPower, realAngleZ),
        };
        // Aims within three degrees of his usual place, before gameFlowGrounderSetting reads the
        // angle.
        realAngleX = defenseDefaultAngle(pos) + MyMath.GetRand(-3f, 3f);
        gameFlowGrounderSetting(pos);
        // Goes by the position that fielderKeyword stored, not by pos; infield grounders are
        // finished here.
        if (!IsOutfield(defensiveSkillPosindex))
            return;
        // Must follow the grounder setting. Centre field ends up between 31.5 and 34, the corners
        // between 29.5 and 32.
        field.ballPower = field.ballPower is < 29.5f or > 32 ? MyMath.GetRand(29.5f, 32f) : field.ballPower;
        field.ballPower += defensiveSkillPosindex == CPlayer._CENTERFIELDER ? 2 : 0;
        bThrowingSkill_BotOverrun = true;
    }

    public void gameFlowGrounderSetting(int pos)
    {
        // The lowered angle is stored in realAngleZ as well, so later readers see the ball that
        // was made.
        if (!GameFlow_FoulException())
            BattedBall = field.ball.getGrounderCatch_NormalGrounder(pos, realPower,
                realAngleZ = AtMost(realAngleZ, 5, -10, 5), realAngleX);
    }

    public void GameFlow_MakeHomerunCatch(int pos)
    {
        const float DeeperStart = 150;
        if (!IsOutfield(pos) || GameFlow_FoulException())
            return;
        var isCentre = pos == CPlayer._CENTERFIELDER;
        realAngleX = defenseDefaultAngle(pos) + (isCentre ? MyMath.GetRand(-5f, 5f) : MyMath.GetRand(-3f, 3f));
        realAngleZ = MyMath.GetRand(35f, 55f);
        // Reads both angles set above but writes only power and height, which is why the extra
        // power and the side angle follow it.
        gameFlowFenceHitSetting();
        // Moves him back towards the fence so that he can get to the ball.
        field.fielder[pos].posY += DeeperStart;
        field.ballPower += isCentre ? 0.3f : 0;
        field.ball.angle = realAngleX;
    }

    /// <summary>A grounder for the two who turn the double play.</summary>
    public void GameFlow_MakeCompatibility(int pos)
    {
        if (GameFlow_FoulException())
            return;
        realPower = AtMost(realPower, 28, 25, 28);
        // The second baseman's ball is shifted towards the shortstop's side, the shortstop's
        // mostly towards second base.
        realAngleX = defenseDefaultAngle(pos) +
            pos switch { CPlayer._SECONDBASEMAN => MyMath.GetRand(3f, 6f),
                CPlayer._SHORTSTOP => MyMath.GetRand(-3f, 2f), _ => 0 };
        gameFlowGrounderSetting(defensiveSkillPosindex);
    }

    private static bool IsOutfield(int position) => position >= CPlayer._LEFTFIELDER;

    /// <summary>The value, or one from the range in place of one below the limit.</summary>
    private static float AtLeast(float value, float limit, float from, float to) =>
        value < limit ? MyMath.GetRand(from, to) : value;

    /// <summary>
    /// A value equal to the limit is kept, and the range may start well below it: 45 with limit 40
    /// is drawn from 36 to 40.
    /// </summary>
    private static float AtMost(float value, float limit, float from, float to) =>
        value > limit ? MyMath.GetRand(from, to) : value;

    /// <summary>Harder, and nearer to the angle that carries best.</summary>
    private static HitVector Further(HitVector hit, float power) =>
        hit with { Power = hit.Power + power, AngleZ = hit.AngleZ + hit.AngleZ switch { > 40 => -2.5f, < 35 => 2.5f, _ => 0 } };

    private bool ReachesFence(HitVector hit) => field.ball.getFirstBoundSimulator(hit.Power, hit.AngleZ, hit.Angle, true);

    private int FindGrounderCatcher() => field.ball.getGrounderCatchCountSimulator(realPower, realAngleZ, realAngleX);
}

using static baseballplay.CPlayer;

namespace LateInnings;

// Whether and how he gets to a ball before it comes down.
public partial class Fielder
{
    private const float ReachBonus = 1.1f;

    private bool CanDive => Shows(SkillIndex.DivingCatch) || Shows(SkillIndex.FieldCommander);

    public bool checkFlyCatchAvailable()
    {
        checkOverHead();
        bFlyCoverChase2 = false;
        remainTime = Ball.firstBoundTime - FIELD_DELAY;
        var reach = ShareReach() * ReachBonus;
        catchDelayRate = throwDelayRate = throwSpeedRate = 1;
        flyTimeGab = (distanceToBall / FIELDER_SPEED) - remainTime;
        var share = distanceToBall / reach;
        if (distanceToBall <= reach)
            return CatchInTime(share);
        if (posIndex >= _FIRSTBASEMAN && CatchSpecially(share))
            return true;
        if (!bFlyCatchAvail)
            bFlyCatchTry |= IsBackUp(reach);
        return false;
    }

    /// <summary>The ball comes down behind him. For a catcher every one does.</summary>
    public void checkOverHead() => bOverHead = IsCatcher || DistanceTo(field.homeX, field.homeY) + 20 <
        MyMath.getDistance(Ball.nFirstBoundX, field.homeX, Ball.nFirstBoundY, field.homeY);

    /// <summary>Gets under a line drive that passes right over him.</summary>
    public bool getLinerDstPos()
    {
        var x = CrossingX(posY, Ball.nBallDX, Ball.nBallDY);
        if (posY >= Ball.nFirstBoundY || Ball.firstAngleZ is <= 5 or >= 20 || MathF.Abs(x - posX) >= 50)
            return false;
        bJumpingCatchAvail = true;
        setJumpingReady(x);
        return true;
    }

    /// <summary>Waits there for a line drive to leap at.</summary>
    public void setJumpingReady(float x)
    {
        setState(FielderAction._FIELDING, ActionStep._JUMPING_READY);
        posX = x;
    }

    /// <summary>Gets under a soft liner that passes close by, low enough to leap at.</summary>
    public bool checkJumpCatch()
    {
        var (x, depth) = (CrossingX(posY, Ball.nBallDX, Ball.nBallDY), posY - field.homeY);
        if (field.ballPower >= 35 || depth <= 0 || Ball.nBallDY <= 0 || MathF.Abs(x - posX) / depth >= 0.4f)
            return false;
        var time = depth / Ball.nBallDY;
        if (Ball.nBallZ + (Ball.nBallDZ * time) + (Ball.curGravityAccel / 2 * time * time) >= 190)
            return false;
        posX = x;
        return true;
    }

    /// <summary>A fly that he didn't expect to reach drops into his hands.</summary>
    public void exceptionFlyCatch() => bFlyCatchAvail |= !Ball.bBound && Ball.nBallDZ < 0 && Ball.nBallZ < 100;

    /// <summary>1 when he would catch such a fly, 2 when only with a dive, 0 otherwise.</summary>
    public int checkFlyCatchSimulator(float firstBoundTime, float fx, float fy, float range, float divingRange)
    {
        fielder_distance_to_ball = DistanceTo(fx, fy);
        var reach = MathF.Max(FIELDER_SPEED * (firstBoundTime - FIELD_DELAY) * ReachBonus, 0);
        var share = fielder_distance_to_ball / reach;
        if (fielder_distance_to_ball <= reach || (posIndex >= _FIRSTBASEMAN && share < range))
            return 1;
        return posIndex >= _FIRSTBASEMAN && share < divingRange ? 2 : 0;
    }

    public float getRemainTime(float dstX, float dstY) => (DistanceTo(dstX, dstY) / FIELDER_SPEED) + 0.1f;

    /// <summary>Seconds from a catch to the start of a throw.</summary>
    public float getCatchingDelay(bool bFly) => bFly
        ? flyballCatchType switch
        {
            FlyCatch.FLYCATCH_SLOWMOVE => 0.7f,
            FlyCatch.FLYCATCH_FULLSPEED or FlyCatch.FLYCATCH_FULLSPEED_JUMPING => 1.6f,
            FlyCatch.FLYCATCH_DIVING => 2.1f,
            _ => 0.1f,
        }
        : IsInfielder ? 0.1f : bOverHead || Ball.bFenceCol ? 0.8f : 0.3f;

    /// <summary>
    /// How far he gets while the ball is in the air; nowhere when it is down before he starts. In a real-time match the side
    /// at bat measures for both.
    /// </summary>
    private float ShareReach()
    {
        if (IsToldByPeer)
        {
            distanceToBall = Manager.Pvp_distanceToBall[posIndex];
            return Manager.Pvp_possibleDis[posIndex];
        }

        distanceToBall = DistanceTo(Ball.nFirstBoundX, Ball.nFirstBoundY - (Ball.bHookorSlice ? 30 : 0));
        var reach = FIELDER_SPEED * MathF.Max(remainTime, 0);
        if (Mode.bPvpModeOrvane)
            (Manager.Pvp_possibleDis[posIndex], Manager.Pvp_distanceToBall[posIndex]) = (reach, distanceToBall);
        return reach;
    }

    private bool CatchInTime(float share)
    {
        if (Ball.bHomeRunGuess)
            return Shows(SkillIndex.HomerunSteal) && StealHomerun();
        if (share > 0.75f && posIndex >= _FIRSTBASEMAN)
            flyballCatchType = FlyCatch.FLYCATCH_SLOWMOVE;
        field.bInfieldFlyCameraAngle |= IsInfielder && Ball.angleZ >= 40;
        field.normalflyCatchCount++;
        return bFlySlowMove = bFlyCatchAvail = true;
    }

    /// <summary>Runs as fast as he can, dives or leaps.</summary>
    private bool CatchSpecially(float share)
    {
        var (running, diving) = (FieldingMechanism.SPECIAL_FLYCATCH_MIN_VALUE, FieldingMechanism.DIVING_CATCH_OFFSET);
        if (Ball.bHomeRunGuess || Ball.bFenceColGuess)
        {
            if (!IsOutfielder || share >= FieldingMechanism.HOMERUN_STEAL_RATE * running || !Shows(SkillIndex.HomerunSteal))
                return false;
            if (share >= running)
                (bFlyFastMove, flyballCatchType) = (true, FlyCatch.FLYCATCH_HOMERUNSTEAL);
            return StealHomerun();
        }

        if (share < running)
        {
            field.normalflyCatchCount++;
            return RunFor(FlyCatch.FLYCATCH_FULLSPEED);
        }

        if (share >= running + diving)
            return false;
        if (CanDive)
        {
            bFieldSkillSuccess = true;
            return RunFor(FlyCatch.FLYCATCH_DIVING);
        }

        if (!Shows(SkillIndex.JumpCatch) || IsTowardsHome())
            return false;
        bFieldSkillSuccess = skillResult(SkillIndex.JumpCatch) == 1;
        return RunFor(FlyCatch.FLYCATCH_FULLSPEED_JUMPING);
    }

    private bool StealHomerun() => field.bHomerunStealTry = bFlyCatchAvail = true;

    private bool RunFor(FlyCatch style)
    {
        flyballCatchType = style;
        return bFlyFastMove = bFlyCatchAvail = true;
    }

    private bool IsTowardsHome() => IsSouthern(
        FieldParm.getDir((int)(Ball.nFirstBoundX - posX), (int)(Ball.nFirstBoundY - posY), DeadZone));

    /// <summary>Runs in although he can't catch it, to have it near.</summary>
    private bool IsBackUp(float reach)
    {
        var isLeft = Ball.firstAngle > 0;
        if (Ball.bFairBallGuess)
            return posIndex == (isLeft ? _SHORTSTOP : _SECONDBASEMAN) && Ball.firstAngle != 0 && Ball.nFirstBoundY > posY &&
                reach >= distanceToBall * 0.5f;
        if (Ball.nFirstBoundY < Park.secondY)
            return posIndex == (isLeft ? _THIRDBASEMAN : _FIRSTBASEMAN);
        return posIndex == (isLeft ? _LEFTFIELDER : _RIGHTFIELDER);
    }

    /// <summary>Where a ball's way from home plate crosses a depth of the field.</summary>
    private float CrossingX(float depth, float ballDX, float ballDY) =>
        ballDY == 0 ? field.homeX : field.homeX + ((depth - field.homeY) * ballDX / ballDY);
}

/*
 * Weighs the ball's time against an infielder's own to the point where its way crosses his depth,
 * and picks the kind of catch from their ratio. getGrounderDstPos stores that point in tryDstX and
 * tryDstY early, because the throwing skills and a later run after a hopeless ball read it.
 * FieldInTime or FieldLate then fills the catch type and, for a run to the crossing, the
 * destination, remainTime and distanceToBall that set his pace once he starts. Outfielders are
 * handed to their own search. checkGrounderSimulator judges by the same ratio without changing a
 * field.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Where an infielder cuts off a ball on the ground: he keeps his depth and goes to where its way crosses it.
public partial class Fielder
{
    private const float SideThrowBonus = 0.15f, LongestSideCatch = 1.45f;

    /// <summary>
    /// Compares tryDstX with posX, so it has to be asked before a catch shifts posX. With the ball
    /// coming straight at him neither skill counts.
    /// </summary>
    private bool CanThrowOutOfTurn =>
        tryDstX > posX ? Shows(SkillIndex.AcrobaticThrow) : tryDstX < posX && Shows(SkillIndex.ReverseJumpThrow);

    public bool getGrounderDstPos()
    {
        if (bOverHead || Ball.firstSpeed == 0)
            return false;
        (tryDstX, tryDstY) = (CrossingX(posY, Ball.nBallDX, Ball.nBallDY), posY);
        if (IsOnFarSide())
            return false;
        if (IsOutfielder)
            return getGrounderDstPosOutFielder(posX, posY, field.homeX, field.homeY);
        if (field.bBuntFielding && IsMiddleInfielder)
            return false;

        // Flight up to the first bounce plus the roll from there to the crossing. getGroundTime
        // takes both x values before both y values, unlike getTime.
        var (ballTime, ownTime) = ShareTimes(
            Ball.firstBoundTime + FieldingMechanism.getGroundTime(
                Ball.nFirstBoundX, tryDstX, Ball.nFirstBoundY, tryDstY, Ball.firstSpeed),
            TimeTo(tryDstX, tryDstY));
        catchDelayRate = throwDelayRate = 1;
        grounderDistance = MathF.Abs(tryDstX - posX);
        grounderRemainTime = ownTime;
        // A corner infielder gets a fifth more time on a bunt: with the ball there after 2 s, 2.3
        // s of his own still pass, since the limit is 2.4.
        var isBuntForCorner = field.batter.bBuntHit && posIndex is _FIRSTBASEMAN or _THIRDBASEMAN;
        return ownTime < ballTime * (isBuntForCorner ? 1.2f : 1)
            ? FieldInTime(ballTime, ownTime)
            : FieldLate(ballTime, ownTime);
    }

    /// <summary>The ball has come down: outfielders who waited for that go after it.</summary>
    public void setAfterBoundChase()
    {
        if (!bAfterBoundChaseFlag)
            return;
        bAfterBoundChaseFlag = false;
        setBallChase(false);
    }

    /// <summary>1 when he would be in time for it, 2 when only on the move, 3 when only with a dive, 0 otherwise.</summary>
    public int checkGrounderSimulator(
        float speed, float nBallDX, float nBallDY, float firstBoundTime, float fx, float fy, float range, float divingRange)
    {
        var x = CrossingX(posY, nBallDX, nBallDY);
        var ballTime = FieldingMechanism.getGroundTime(fx, x, fy, posY, speed) + firstBoundTime;
        // 2.4 s of his own against 2 s for the ball give 1.2, which returns 2 with a range of 1.3.
        var share = TimeTo(x, posY) / ballTime;
        return share < 1 ? 1 : share < range ? 2 : share < divingRange ? 3 : 0;
    }

    /// <summary>Holds, and then runs for a ball that he won't get.</summary>
    public IEnumerator<Wait> setGrounderTry(float delay)
    {
        setStop(false);
        yield return Wait.Seconds(delay);
        // The play may have moved on during the wait, or he may be busy with something else; then
        // the try is dropped.
        if (actState != FielderAction._STANDBY || Ball.step != BallStep.BALL_HIT)
            yield break;
        bGrounderTry = true;
        setGrounderFielding(true);
        setNoCatchCollider(true);
    }

    private float TimeTo(float x, float y) => FieldingMechanism.getTime(posX, posY, x, y, FIELDER_SPEED, FIELD_DELAY);

    /// <summary>
    /// An angle of 0 is judged with the negative ones. There the first baseman also drops out once
    /// the angle reaches his limit, unless a bunt is being fielded.
    /// </summary>
    private bool IsOnFarSide() => Ball.firstAngle > 0
        ? FieldingMechanism.checkRightCornerFielder(posIndex)
        : FieldingMechanism.checkLeftCornerFielder(posIndex) || (posIndex == _FIRSTBASEMAN && !field.bBuntFielding &&
            Ball.firstAngle >= FieldingMechanism.FIRSTBASE_COVER_LIMIT_ANGLE);

    /// <summary>In a real-time match the side at bat measures for both.</summary>
    private (float Ball, float Own) ShareTimes(float ballTime, float ownTime)
    {
        if (!Mode.bPvpModeOrvane)
            return (ballTime, ownTime);
        ref var ball = ref Manager.Pvp_GroundTimeH[posIndex];
        ref var own = ref Manager.Pvp_GroundTimeF[posIndex];
        // The measuring side stores rounded times and reads them back itself, so it decides on the
        // shared numbers and not on its raw ones.
        if (Manager.bMyTurn)
            (ball, own) = (Util.DecimalRound(ballTime, 5), Util.DecimalRound(ownTime, 5));
        return (ball, own);
    }

    private bool FieldInTime(float ballTime, float ownTime)
    {
        bGrounderAvail = true;
        field.setFastFieldTime(ballTime);
        var share = ownTime / ballTime;
        // A soft ball hit downwards is charged instead of awaited. Without a delay he starts at
        // once, and no destination is set, because the chase follows the ball itself.
        if (field.ballPower < 22 && Ball.firstAngleZ < 0 && share < dashRatio)
        {
            grounderCatchType = GrounderCatch.GROUNDERCATCH_DASH_FIRST;
            FIELD_DELAY = 0;
            grounderRemainTime = ballTime;
            return true;
        }

        GoToCrossing(ownTime - FIELD_DELAY);
        throwDelayRate = 0.1f;
        grounderCatchType = GrounderCatch.GROUNDERCATCH_NORMAL;
        if (share < 0.85f || field.ballPower < 20 || posIndex == _FIRSTBASEMAN)
            return true;
        // Stretched before the division below, so that he runs slower and is still moving at the
        // catch. The gap is negative while he is ahead of the ball.
        remainTime *= 1.3f;
        specialTimeGabX = (ownTime - ballTime) * MathF.Min(FIELDER_SPEED, distanceToBall / remainTime);
        CatchSpecially(GrounderCatch.GROUNDERCATCH_MOVING_NORMAL);
        return true;
    }

    /// <summary>Only a hard-hit ball is worth a catch out of reach.</summary>
    private bool FieldLate(float ballTime, float ownTime)
    {
        bGrounderAvail = false;
        if (posIndex < _FIRSTBASEMAN || field.firstBallSpeed <= FieldingMechanism.SPECIAL_GROUNDER_BALLSPEED)
            return false;
        var (least, share) = (FieldingMechanism.SPECIAL_GROUNDER_MIN_VALUE, ownTime / ballTime);
        // The side throw widens the moving catch up to 1.45. At that cap a middle infielder still
        // makes a vain run below 2.45, the others below 1.95.
        var moving = MathF.Min(least + (CanThrowOutOfTurn ? SideThrowBonus : 0), LongestSideCatch);
        if (share < moving)
            return CatchMoving(ballTime, ownTime);
        if (share < least + FieldingMechanism.SLIDING_CATCH_OFFSET && CanDive)
            return CatchDiving(ballTime, ownTime);
        if (share >= moving + (IsMiddleInfielder ? 1 : 0.5f))
            return false;
        (dstX, dstY) = (tryDstX, tryDstY);
        bGrounderTry = true;
        setNoCatchCollider(true);
        return false;
    }

    private bool CatchMoving(float ballTime, float ownTime)
    {
        field.setFastFieldTime(ballTime);
        GoToCrossing((ballTime - FIELD_DELAY) * 1.3f);
        field.bSpecialMoveActivte |= IsAgile && CanThrowOutOfTurn;
        // Half of his lag is made up by moving him: 0.2 s late counts as 0.1 s of running, plus a
        // fixed offset for the side.
        specialTimeGabX = (ownTime - ballTime) * FIELDER_SPEED * 0.5f;
        dstOffsetX = tryDstX > posX
            ? specialTimeGabX + FieldingMechanism.MOVING_GROUNDER_OFFSET_FORE
            : FieldingMechanism.MOVING_GROUNDER_OFFSET_BACK - specialTimeGabX;
        posX += dstOffsetX;
        CatchSpecially(GrounderCatch.GROUNDERCATCH_MOVING);
        // Has to follow CatchSpecially, which sets it to true.
        bSpecialEnable = IsAgile;
        return true;
    }

    private bool CatchDiving(float ballTime, float ownTime)
    {
        field.setFastFieldTime(ballTime);
        GoToCrossing((ballTime - FIELD_DELAY) * 1.3f);
        specialTimeGabX = (ownTime - ballTime) * FIELDER_SPEED;
        var shift = tryDstX > posX
            ? specialTimeGabX + FieldingMechanism.DIVING_GROUNDER_OFFSET_FORE
            : FieldingMechanism.DIVING_GROUNDER_OFFSET_BACK - specialTimeGabX;
        posX += shift;
        dstOffsetX = -shift;
        bFieldSkillSuccess = field.bSpecialMoveActivte = true;
        CatchSpecially(GrounderCatch.GROUNDERCATCH_DIVING);
        return true;
    }

    private void GoToCrossing(float time)
    {
        (dstX, dstY) = (field.groundingDstX, field.groundingDstY) = (tryDstX, tryDstY);
        remainTime = time;
        distanceToBall = DistanceTo(dstX, dstY);
    }

    private void CatchSpecially(GrounderCatch style)
    {
        grounderCatchType = style;
        setCollider(style);
        field.bGrounderSpecial = bSpecialEnable = bGrounderAvail = true;
        bGrounderTry = false;
    }
}

/*
 * Sets the ball in flight from the thrower's hand towards an end point. setThrowingVector places
 * the ball, fixes gravity and speed, aims, and then lets ThrowWild spoil the aim if an error is
 * due, before the velocity is set. ThrowWild also moves the receiver and records errorType, which
 * the choice of the next throw reads after a pickoff.
 */
namespace LateInnings;

// A throw leaves the hand.
public partial class Field
{
    public bool IsThrowingHome => bThrowing && nTargetIndex == FieldParm.HOMEBASE_INDEX;

    private const float TossGravity = -810;

    public void setThrowingVector(
        float startX, float startY, float startZ, float endX, float endY, float throwSpeed, float wrist, int dir,
        bool bThrowError)
    {
        // The ball's position must be set before Aim, which measures the direction from it.
        ball.bBound = false;
        (ball.nBallX, ball.nBallY) = (startX, startY);
        // A toss starts at a fifth of the hand's height and has its own gravity.
        ball.nBallZ = bTossThrow ? startZ / 5 : startZ;
        ball.curThrowGravityAccel = bTossThrow ? TossGravity : FBall._GRAVITY_ACCELERATION_THROW;
        ball.throwWrist = wrist;
        ball.speed = throwSpeed == 0 ? FieldingMechanism.BASIC_THROW_SPEED : throwSpeed;
        Aim(endX, endY);
        ball.angleZ = ball.getThrowAngleZ2(endX, endY);
        // This has to follow Aim and the angleZ calculation, because it turns the one and scales
        // the other.
        if (bThrowError)
            ThrowWild(endX, endY);
        ball.setVelocity();
        ball.nBallDZ = ball.angleZ;
        ball.nScreenBallZ = ball.nBallZ;
        ball.bBallHidden = true;
        ball.curTime = 0;
    }

    private void Aim(float x, float y) =>
        ball.angle = MyMath.GetAtan_Degree(y - ball.nBallY, x - ball.nBallX) - 90;

    /// <summary>The ball goes to one side of the line, and whoever waits for it has to reach there.</summary>
    private void ThrowWild(float endX, float endY)
    {
        // Taking 90 off in Aim makes this direction square to the throw: at angle 0 the ball flies
        // along y, and the offset is (1, 0) or (-1, 0).
        var (sin, cos) = MathF.SinCos((ball.angle + (MyMath.Half() ? 0 : 180)) * 0.017453292f);
        var cover = nTargetIndex < 0 ? -1 : getBaseCoverIndex(nTargetIndex);
        if (curThrowIndex > LastInfielder)
        {
            errorType = FieldParm.ErrorType.WildWrongPlace;
            var miss = MyMath.GetRand(50, 200);
            if (cover < 0)
                return;
            // Receiver and aim shift by the same amount, so the ball still goes to him, but away
            // from the base.
            fielder[cover].posX += cos * miss;
            fielder[cover].posY += sin * miss;
            Aim(endX + (cos * miss), endY + (sin * miss));
            return;
        }

        var gap = MyMath.GetRand(50, 100);
        var isLow = MyMath.Half();
        errorType = isLow ? FieldParm.ErrorType.WildThrow : FieldParm.ErrorType.WildThrowUp;
        // A low throw keeps 0.3 of its vertical angle, a high one gets 1.3 times as much.
        ball.angleZ *= isLow ? 0.3f : 1.3f;
        if (cover >= 0)
        {
            // With an offset of (1, 0) and a gap of 80, the aim moves 80 sideways and the receiver
            // is given (80, 50).
            fielder[cover].setErrorException(cos * gap, (sin * gap) + 50);
            Aim(endX + (cos * gap), endY + (sin * gap));
        }

        // On a steal or pickoff at second the centre fielder shifts to the side of the miss, by
        // twice its x part.
        if ((bFieldStealFlag || bFieldPickOffFlag) && nTargetIndex == FieldParm.SECONDBASE_INDEX)
            fielder[CentreFielder].posX += 2 * cos * gap;
    }
}

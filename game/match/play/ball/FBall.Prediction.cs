namespace LateInnings;

// Where and when the ball will come down, worked out once as it leaves the bat.
public partial class FBall
{
    private const float CurveStep = 0.08f;

    public void getFirstBound2()
    {
        firstSpeed = speed;
        var gravity = getNormalGraivty(firstAngleZ);
        firstBoundTime = FallTime(nBallDZ, gravity);
        var carryTime = MathF.Min(firstBoundTime, -speed / airFriction);
        firstBoundDistance = Carry(carryTime, airFriction);
        var highest = carryTime / 2;
        hitBallMaxHeight = (gravity / 2 * highest * highest) + (nBallDZ * highest) + FieldParm.BALL_INIT_HEIGHT;
        (nFirstBoundX, nFirstBoundY) = FromHome(angle, firstBoundDistance);
        var calmTime = MathF.Min(firstBoundTime, -speed / airFriction_noWind);
        (noWindBoundX, noWindBoundY) = FromHome(angle, Carry(calmTime, airFriction_noWind));
        if (bHookorSlice && firstBoundTime > 0)
            Curve();
        field.windGabX = nFirstBoundX - noWindBoundX;
        PlaceMarker(carryTime);
        Judge();
    }

    /// <summary>Seconds that a ball needs to the ground from the height of the bat; 0 when it never gets there.</summary>
    private static float FallTime(float dz, float gravity) =>
        MyMath.getEquation(gravity / 2, dz, FieldParm.BALL_INIT_HEIGHT, false);

    private float Carry(float time, float friction) => (speed * time) + (friction / 2 * time * time);

    private (float X, float Y) FromHome(float direction, float distance)
    {
        var (x, y) = Way(direction, distance);
        return (field.homeX + x, field.homeY + y);
    }

    /// <summary>Follows the way that a side wind bends.</summary>
    private void Curve()
    {
        (nFirstBoundX, nFirstBoundY) = (field.homeX, field.homeY);
        var (dx, dy, way, pace) = (nBallDX, nBallDY, angle, speed);
        for (var time = 0f; time < firstBoundTime; time += CurveStep)
        {
            way += angleHookSlice * 2 * CurveStep;
            pace += airFriction * CurveStep;
            nFirstBoundX += dx * CurveStep;
            nFirstBoundY += dy * CurveStep;
            (dx, dy) = Way(way, pace);
        }
    }

    /// <summary>The mark begins where the ball would land without wind, and drifts to where it will.</summary>
    private void PlaceMarker(float carryTime)
    {
        (ScreenFirstBoundX, ScreenFirstBoundY) = (noWindBoundX, FieldParm.ScreenY(noWindBoundY));
        var share = carryTime == 0 ? 0 : 1 / carryTime;
        boundDX = (nFirstBoundX - ScreenFirstBoundX) * share;
        boundDY = (FieldParm.ScreenY(nFirstBoundY) - ScreenFirstBoundY) * share;
    }

    private void Judge()
    {
        var (x, y) = (nFirstBoundX, FieldParm.ScreenY(nFirstBoundY));
        bFenceMeetGuess = bFenceColGuess = fenceEquation(x, y, false);
        bHomeRunGuess = fenceEquation(x, y, true);
        field.checkFlyCatchCount();
        bFoulCheck = checkFoul(x, y);
        bFairBallGuess = !bFoulCheck;
        if (bFoulCheck)
        {
            bFoulHomerunGuess = bHomeRunGuess || poleEquation(x, y);
            bHomeRunGuess = false;
        }
        else if (!bHomeRunGuess && !bFenceMeetGuess)
        {
            setFirstBound(true);
        }
    }
}

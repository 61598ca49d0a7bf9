using System.Numerics;

namespace LateInnings;

// Fences and foul poles.
public partial class FBall
{
    private const float LowFence = 80, WalkStep = 10, FarthestFence = 5000;
    private const int BounceSteps = 6;

    private int stepsInSideFence;

    public void checkFence()
    {
        if (!bHomeRunCall && !bFenceCol && checkOutFenceCol())
            setFenceCol();
    }

    public bool checkOutFenceCol()
    {
        if (bHomeRunGuess || bFoulHomerunGuess || screenY < Park.fence_left_poleY || !fenceEquation(screenX, screenY, false))
            return false;
        angleOfReflect = angle + 180;
        return true;
    }

    public void setFenceCol()
    {
        bFenceCol = true;
        soundmanager.Instance.WallSound();
        angle = angleOfReflect;
        speed = MathF.Min(speed / 5, 150);
        if (!bBound)
        {
            state = BallState.BALL_FAIR;
            bFoulCheck = IsFoul();
            bFairBall = !bFoulCheck;
            if (bFoulCheck)
                field.setFoulCall();
        }

        field.setCatchErrorInit();
        field.fielder[firstAngle > 0 ? 5 : 3].setRelayPosition(FieldParm.HOMEBASE_INDEX, nBallX, nBallY);
    }

    /// <summary>The low fences along the lines and behind the plate, which a ball can fly over.</summary>
    /// <param name="angle">How the fence is turned, in degrees.</param>
    public void setSideFenceCol(float angle)
    {
        if (nBallZ >= LowFence || bSideFenceCol)
            return;
        speed *= 0.25f;
        if (field.bFieldPickOffFlag || field.bThrowing)
        {
            this.angle += 180;
            setVelocity();
        }
        else
        {
            this.angle = firstAngle switch
            {
                > 140 => firstAngle - 180,
                < -140 => firstAngle + 180,
                > 0 => -firstAngle - (angle - 40),
                _ => -firstAngle - (angle + 40),
            };
            setVelocity();
            firstAngle = Signed(this.angle);
        }

        bSideFenceCol = bSideFenceBallDraw = true;
        nBoundNum = 100;
    }

    /// <summary>A ball seen to pass inside its pole is a home run after all.</summary>
    public void recheckFoulHomerun()
    {
        if (!bFoulHomerunGuess || bFoulHomerunCheck || screenY < Park.fence_left_poleY)
            return;
        if (firstAngle > 0 ? screenX <= Park.fence_left_poleX : screenX >= Park.fence_right_poleX)
            return;
        bFoulHomerunGuess = false;
        bFoulHomerunCheck = bHomeRunGuess = bFairBallGuess = true;
        field.run.setRunnerMoveOnBase();
        field.judge.setCall(0, CallType._HOMERUN);
    }

    /// <summary>Where the ball's way from home plate meets the fence, in field units.</summary>
    public Vector2 getFencePosition()
    {
        var home = new Vector2(Park.homeX, Park.homeY);
        var way = new Vector2(nFirstBoundX, FieldParm.ScreenY(nFirstBoundY)) - home;
        way = way == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(way);
        var place = home;
        for (float far = Park.fence_left_poleY; far < FarthestFence; far += WalkStep)
        {
            place = home + (way * far);
            if (fenceEquation(place.X, place.Y, false))
                break;
        }

        return place with { Y = FieldParm.OriginY(place.Y) };
    }

    internal void HideBehindSideFence(bool isInside)
    {
        // One that bounces off is out again at once, and would only blink.
        stepsInSideFence = isInside ? stepsInSideFence + 1 : 0;
        if (!bSideFenceCol || bSideFenceBallDraw != isInside || (isInside && stepsInSideFence < BounceSteps))
            return;
        bSideFenceBallDraw = !isInside;
        setDraw(!isInside);
    }

    /// <summary>A direction from −180 to 180, as those of a launch are.</summary>
    private static float Signed(float angle) => angle > 180 ? angle - 360 : angle;
}

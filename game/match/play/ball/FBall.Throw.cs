/*
 * Flies a thrown ball until a fielder gets it or it comes to rest. getThrowAngleZ2 plans the
 * flight time and the vertical speed, setBallThrow opens the throw, and throwFlight moves the ball
 * while step is BALL_THROW or BALL_ERROR_STATE. A catch changes step, which ends that flight; in
 * BALL_CATCH and BALL_CARRY rideWithFielder keeps the ball at its holder's position. The flags
 * bBound and bBallStop choose between flying, rolling and lying still.
 */
namespace LateInnings;

// Throws and catches.
public partial class FBall
{
    private const int LastInfielder = 5;

    /// <summary>Plans a throw's time; answers the vertical speed that brings it to a glove.</summary>
    public float getThrowAngleZ2(float x, float y)
    {
        var distance = MyMath.getDistance(nBallX, x, nBallY, y);
        throwingTime = 0;
        if (distance == 0)
            return 0;
        // Friction makes the distance speed * t - 75 * t * t, so the time is a root of that
        // quadratic. A root that isn't above 0 and at most 10 gives way to the distance over 90%
        // of the speed: 900 units at speed 1000 take 1 second.
        var time = MyMath.getEquation(_AIR_FRICTION_COEFF2 / 2, speed, -distance, true);
        throwingTime = time is > 0 and <= 10 ? time : distance / (0.9f * speed);
        var drop = -_GRAVITY_ACCELERATION_THROW / 2 * throwingTime * throwingTime;
        // The start speed makes up for a fall of 300 * t * t and for the height difference. At
        // equal heights 1 second needs 300; 1.5 seconds would need 450 but get the cap of 400, so
        // such a throw arrives lower.
        return MathF.Min((drop - (nBallZ - FieldParm.BALL_INIT_HEIGHT_END)) / throwingTime, 400);
    }

    public void setBallThrow()
    {
        CameraManager.AngleChangeDeactive();
        field.fielderThrowingStart = false;
        Array.Clear(field.run.bBallOnBase);
        bFenceCol = bSideFenceCol = bBallStop = false;
        step = BallStep.BALL_THROW;
        setBallRotation(nBallDX, nBallDY, true, false);
        bRightBound = bLeftBound = false;
        field.nThrowingTime++;
    }

    public void setBallCatched(int index, float x, float y)
    {
        field.throwFielder2 = index;
        field.checkNoReceiveState();
        field.fielder[index].SetNameActive(true);
        CameraManager.AngleChangeDeactive();
        // A ball caught before it touched the ground counts as fair wherever it was, so
        // SettleAtBat doesn't take it for a foul.
        if (!bBound)
            bFairBall = true;
        step = BallStep.BALL_CATCH;
        field.bThrowing = false;
        bBallCatched = true;
        setBallStop();
        setDraw(false);
        setFirstBound(false);
        field.setCatched(index);
        field.nCarrierIndex = field.nThrowIndex = index;
        if (field.nFirstThrowIndex == -1)
            field.nFirstThrowIndex = index;
        field.returnCheck(-2);
        (nBallX, nBallY) = (x, y);
    }

    public void setThrowBallCatched(int index, bool bOnBase)
    {
        soundmanager.Instance.PlaySound(SoundType.ThrowBallCatch, 0);
        field.throwFielder2 = -1;
        field.fielder[index].SetNameActive(true);
        field.bThrowBallCatched = true;
        if (bOnBase && field.nTargetIndex is >= FieldParm.FIRSTBASE_INDEX and <= FieldParm.HOMEBASE_INDEX)
            field.run.bBallOnBase[field.nTargetIndex] = true;
        setThrowBallCatchedTagReady(index);
        setParticleDraw(false, 0.1f);
    }

    public void setThrowBallCatchedTagReady(int index)
    {
        field.checkNoReceiveState();
        field.bThrowing = field.bRelaying = false;
        step = BallStep.BALL_THROW_CATCH;
        setBallStop();
        setDraw(false);
        field.nCarrierIndex = field.nThrowIndex = index;
    }

    public void checkScroll()
    {
        screenX = nScreenX = nBallX;
        screenY = nScreenY = FieldParm.ScreenY(nBallY);
    }

    public bool checkThrowingToThisBase(int baseIndex) => step == BallStep.BALL_THROW && baseIndex == field.nTargetIndex;

    /// <summary>
    /// With a planned time of 2 seconds and a share of 0.8, this turns true once curTime passes
    /// 1.6.
    /// </summary>
    public bool checkClosePlay(float share) => share < curTime / throwingTime;

    public void throwFlight(float time)
    {
        if (bBallHidden && curTime > 0.05f)
        {
            setDraw(true);
            bBallHidden = false;
        }

        Advance(time, curThrowGravityAccel);
        nScreenBallZ = nBallZ;
        if (nBallZ <= 0)
        {
            nBallZ = nScreenBallZ = 0;
            setThrowingBound();
        }

        if (bBallStop)
            return;
        // setThrowingBound has already set bBound on the step of the first contact, so that step
        // counts as rolling too. The loss of 2 here is per step, while the one in the air is
        // scaled by time.
        if (bBound)
        {
            checkFence();
            speed += _BOUND_SPEED_DECREASE;
            if (speed < 0)
                setBallStop();
        }
        else
        {
            speed += _AIR_FRICTION_COEFF2 * time;
        }

        if (speed != nLastSpeed || angle != nLastAngle)
            setVelocity();
        if (!bRounding && ++field.throwTic > 10)
            TrackScreen();
    }

    public void rideWithFielder()
    {
        var index = step == BallStep.BALL_CATCH ? field.nCatchIndex : field.nCarrierIndex;
        if (index < 0)
            return;
        (nBallX, nBallY) = (field.fielder[index].posX, field.fielder[index].posY);
        checkScroll();
    }

    public void setThrowingBound()
    {
        if (!bBound)
        {
            setParticleDraw(false, 0.1f);
            cameraWork = CameraWork.Shadow_Chase;
            bBound = true;
            // An infielder's throw keeps 85% of its speed on the first bounce; one by any other
            // index, -1 included, keeps 70%.
            speed *= field.nThrowIndex is >= 0 and <= LastInfielder ? 0.85f : 0.7f;
        }

        if (++nBoundNum2 < 5)
            RaiseDust();
        if (bBallStop)
        {
            ComeToRest();
            nBallDZ = 0;
            return;
        }

        nBallDZ /= -3;
        if (speed <= 0)
            setBallStop();
    }

    /// <summary>Somebody has to fetch a throw that reached nobody.</summary>
    private void ComeToRest()
    {
        // The latch lets this pass once; otherwise a further call would start another closing
        // routine and another chase.
        if (bBallStopCheck || (field.bOnceWildThrow && field.errorType != FieldParm.ErrorType.WildWrongPlace))
            return;
        bBallStopCheck = true;
        field.Run(field.CloseForgottenPlay());
        field.fielder[field.getCloseFielderIndexError(-1, false, nBallX, nBallY)].setBallChase(false);
    }
}

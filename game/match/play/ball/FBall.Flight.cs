/*
 * Launches the ball and moves it one time step at a time. setBallInit clears the last play and
 * sets the friction and side wind, on which both the flight and the landing forecast rest, so it
 * comes before either. Speed and angle are the leading values on the ground plane, and setVelocity
 * derives nBallDX and nBallDY from them. hitFlight moves the ball, deals with ground and fence,
 * lets friction change speed and angle, and has FollowCourse renew the velocity for the next step.
 */
using System.Numerics;

namespace LateInnings;

// Launch and flight.
public partial class FBall
{
    public void initInstance(BallPlayManager manager)
    {
        ballMoveScroll = true;
        Node.Position = new Vector3(BallPlayManager.FIELDVIEW_CAMERA_INITX, 0, initZOrder);
        bStunBall = bBallActive = bBallDeadState = false;
        // setBallInit, setFirstBound and hitFlight all work through field, so this has to run
        // before them.
        field = manager.field;
        field.initFieldWhenChangeInning();
        colliderObj.LocalPosition = Vector3.Zero;
    }

    public void ballPositionInit() => Node.LocalPosition = Vector3.Zero;

    public void setBorderValue()
    {
        var borders = Park.GetBoarderValue();
        (leftBorder, rightBorder, topBorder, bottomBorder) = (borders.X, borders.Y, borders.Z, borders.W);
    }

    /// <summary>Forgets the last play and takes the wind of the next.</summary>
    public void setBallInit()
    {
        bCameraBallMove = bRotate = true;
        bFenceCol = bNoFoulCheck = bBound = bSideFenceCol = bSideFenceOverCheck = bRounding = bLeftBound = bRightBound = false;
        bFoulHomerunCheck = bFoulCheck = bBallStop = bBallStopCheck = bBallCatched = bHighDivingCatched = false;
        bFairBall = bFoulCall = bHomeRunCall = false;
        bFairBallGuess = bHomeRunGuess = bFenceMeetGuess = bFoulHomerunGuess = false;
        nBoundNum = nBoundNum2 = 0;
        nFirstBoundX = nFirstBoundY = curTime = 0;
        wallLift = null;
        eventStep = BallEvent.EVENT_NOTHING;
        ClearSkillEffects();
        ShowSkillEffects(false);

        // A steered play takes neither air density nor wind, so the ball goes where it was aimed.
        // Otherwise airFriction_noWind keeps the density alone, from which the forecast finds the
        // landing place without wind.
        var isSteered = field.manager.checkNoParkFactor_by_GameFlow();
        airFriction_noWind = isSteered ? _AIR_FRICTION_COEFF : _AIR_FRICTION_COEFF * Park.GetDensityCoef();
        airFriction = isSteered ? _AIR_FRICTION_COEFF : airFriction_noWind * Park.GetWindCoef_NS();
        var sideWind = isSteered ? 0 : Park.GetWindCoef_EW();
        setHookorSlice(sideWind != 0, sideWind);
    }

    public void setHookorSlice(bool bAvail, float angle) => (bHookorSlice, angleHookSlice) = (bAvail, angle);

    /// <summary>Makes a velocity of speed and direction. Directions are kept from 0 to 360: above 180 right of centre.</summary>
    public void setVelocity()
    {
        // An angle of −30 becomes 330, which checkFoul relies on when it takes 0 to 180 as left.
        if (angle is < 0 or >= 360)
            angle = Angle.Positive(angle);
        (nBallDX, nBallDY) = Way(angle, speed);
        (nLastSpeed, nLastAngle) = (speed, angle);
    }

    public void setVelocityZ(float power)
    {
        nScreenBallZ = nBallZ * _Z_AXIS_PROJECTION_COEFF;
        nBallDZ = MathF.Sin(angleZ * Radians) * power / NORMAL_DELTATIME;
    }

    public void setNormalGraivty(float angleZ) => curGravityAccel = getNormalGraivty(angleZ);

    /// <summary>Marks the place where the ball will come down.</summary>
    public void setFirstBound(bool bActive)
    {
        // While this flag is set, DriftMarker moves the mark on from ScreenFirstBoundX and
        // ScreenFirstBoundY, so those must be set first.
        bFirstBoundActive = bActive;
        field.firstBound.IsOn = bActive;
        if (bActive)
            field.firstBound.LocalPosition = new Vector3(ScreenFirstBoundX, ScreenFirstBoundY, -0.01f);
    }

    public bool fenceEquation(float x, float y, bool bHomerunCheck) => Park.fenceEquation(x, y, bFairBallGuess, bHomerunCheck);

    /// <summary>
    /// A launch of 45 degrees or more to either side is foul wherever the ball is; a narrower one
    /// is measured against the line on the side it now heads for.
    /// </summary>
    public bool checkFoul(float x, float y) =>
        !bNoFoulCheck && (firstAngle is >= 45 or <= -45 || foulEquation(x, y, angle is >= 0 and <= 180));

    public bool foulEquation(float x, float y, bool bLeft) => speed < 0 || Park.foulEquation(x, y, bLeft);

    public void setBallRotation(float dx, float dy, bool bThrow, bool bReverse)
    {
        bRotate = true;
        rotateSpeed = bThrow ? 1400 : bReverse ? -1200 : 1200;
        ballObj2.LocalAngles = new Vector3(0, 0, 90 + MyMath.GetAtan_Degree(dy, dx));
    }

    public void setBallStop()
    {
        bBallStop = true;
        bRotate = false;
        // Speed is cleared along with the velocity, since FollowCourse would make a new velocity
        // from what is left of it.
        nBallDX = nBallDY = speed = 0;
    }

    public void hitFlight(float time)
    {
        Fly(time);
        DriftMarker(time);
        if (nBallZ <= 0)
        {
            nBallZ = nScreenBallZ = 0;
            if (step == BallStep.BALL_HIT_EVENT_GAME)
                setBound_EventGame();
            else
                setBound();
        }

        if (bBallStop)
            return;
        // Comes before FollowCourse because setFenceCol changes only speed and angle; the ball
        // turns back when the velocity is renewed from them below.
        checkFence();
        if (bBound)
            Roll(time);
        else
            Drag(time);
        FollowCourse();
    }

    /// <summary>
    /// The forecast picks its gravity here too, so flight and forecast agree only if both pass the
    /// same launch angle.
    /// </summary>
    public float getNormalGraivty(float angleZ) => angleZ < 10
        ? _GRAVITY_ACCELERATION
        : field.manager.fieldJujack == BallPlayManager.JJ_FieldingJujack.OutfieldDiving
            ? THIN_GRAVITY_ACCELERATION
            : NORMAL_GRAVITY_ACCELERATION;

    public bool poleEquation(float x, float y) => Park.poleEquation(x, y);

    private static (float X, float Y) Way(float angle, float length)
    {
        // Angle 0 points straight out from the plate, 90 to the left and 270 to the right, hence
        // the minus before the sine.
        var (sin, cos) = MathF.SinCos(angle * Radians);
        return (-length * sin, length * cos);
    }

    /// <summary>Moves through the air, first by the speed it had, then gravity acts.</summary>
    private void Advance(float time, float gravity)
    {
        nBallX += nBallDX * time;
        nBallY += nBallDY * time;
        screenX = nBallX;
        screenY = FieldParm.ScreenY(nBallY);
        nBallZ += nBallDZ * time;
        nBallDZ += gravity * time;
    }

    private void Fly(float time)
    {
        Advance(time, curGravityAccel);
        // After the first bounce, hops are drawn lower the farther out they are: 0.8 of their
        // height at a screenY of 500, and 0.3 from 1750 on.
        var far = bBound ? MathF.Max(1 - (0.0004f * screenY), 0.3f) : 1;
        nScreenBallZ = nBallZ * _Z_AXIS_PROJECTION_COEFF * far;
        recheckFoulHomerun();
    }

    private void Roll(float time)
    {
        speed += _BOUND_FRICTION_COEFF * time;
        if (speed <= 0)
        {
            setBallStop();
            if (!bBallCatched)
                field.checkNearFielderActive();
        }

        // Balls hit wide curl further round to their own side, by 10 degrees a second.
        if (firstAngle >= 45)
            angle += 10 * time;
        else if (firstAngle <= -45)
            angle -= 10 * time;
    }

    private void Drag(float time)
    {
        speed += airFriction * time;
        // Curve bends the forecast with the same doubled angle; change both together, or the ball
        // misses its forecast landing place.
        if (bHookorSlice)
            angle += angleHookSlice * 2 * time;
    }

    private void FollowCourse()
    {
        if (speed != nLastSpeed || angle != nLastAngle)
            setVelocity();
        TrackScreen();
    }

    /// <summary>The last place on the screen at which the ball still moved.</summary>
    private void TrackScreen()
    {
        if (speed <= 0)
            speed = 0;
        else
            (nScreenX, nScreenY) = (screenX, screenY);
    }

    private void DriftMarker(float time)
    {
        if (!bFirstBoundActive)
            return;
        var size = Math.Clamp(0.3f * nBallZ, 20, 120);
        field.firstBound.LocalScale = new Vector3(size, FieldParm.ScreenY(size), 1);
        // The mark waits until the ball falls, which leaves about half the carry time, and so
        // drifts at double speed. For a gap of 60 and a carry of 4 seconds, boundDX is 15, and 2
        // seconds at 30 cover the 60.
        if (nBallDZ >= 0)
            return;
        ScreenFirstBoundX += boundDX * 2 * time;
        ScreenFirstBoundY += boundDY * 2 * time;
        field.firstBound.LocalPosition = new Vector3(ScreenFirstBoundX, ScreenFirstBoundY, -0.01f);
    }
}

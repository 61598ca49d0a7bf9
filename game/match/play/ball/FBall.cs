/*
 * Holds the state of the ball and drives it once per step. Step moves the ball, then the camera,
 * then the spin, so the camera works with the position of the same step. Move adds to the clock
 * curTime and lets the value of step choose the one flight method that runs. Methods that start a
 * throw, a catch or a wild pitch therefore steer the ball by setting step and the motion fields,
 * which the next call picks up.
 */
namespace LateInnings;

/// <summary>
/// The ball of the field view. It counts in field units: x towards first base, y towards centre field, heights above the
/// ground. On the screen y is shortened to 0.6. Angles are degrees, 0 to centre field, positive towards third base.
/// </summary>
public partial class FBall : Component
{
    /// <summary>
    /// These are null until they are assigned from outside. Step needs field as soon as bBallActive
    /// is on, and ballObj3 once bRotate is.
    /// </summary>
    public Node ballObj = null!, ballObj2 = null!, ballObj3 = null!, colliderObj = null!;
    public SpriteView spr = null!;
    public Field field = null!;
    public BallState state;
    public BallStep step;
    /// <summary>
    /// Wild pitches count their bounces in nBoundNum, throws in nBoundNum2, where the count also
    /// limits the dust.
    /// </summary>
    public int nBoundNum, nBoundNum2, flyCatchClosestFielder;
    /// <summary>
    /// speed and angle describe the course over the ground, nBallDZ the rise or fall. throwFlight
    /// compares speed and angle with nLastSpeed and nLastAngle and calls setVelocity only on a
    /// change.
    /// </summary>
    public float curTime, nBallX, nBallY, nBallZ, nBallDX, nBallDY, nBallDZ, screenX, screenY, nScreenX, nScreenY, nScreenBallZ,
        nBallDepth, speed, angle, angleZ, nLastSpeed, nLastAngle, firstSpeed, firstAngle, firstAngleZ, curGravityAccel,
        airFriction, airFriction_noWind, angleHookSlice, rotationX, rotateSpeed, nFirstBoundX, nFirstBoundY, noWindBoundX,
        noWindBoundY, ScreenFirstBoundX, ScreenFirstBoundY, boundDX, boundDY, firstBoundDistance, firstBoundTime,
        hitBallMaxHeight, angleOfReflect;
    /// <summary>
    /// bBound is set at the first contact with the ground, so that the loss of speed there happens
    /// once. bBallStopCheck does the same for what follows a stop.
    /// </summary>
    public bool bHookorSlice, bRotate, bBallActive, ballMoveScroll, bBallStop, bBallStopCheck, bBallCatched, bBound, bStunBall,
        bHighDivingCatched, bBallHidden, bFairBallGuess, bHomeRunGuess, bFenceMeetGuess, bFenceColGuess, bFoulHomerunGuess,
        bFoulCheck, bNoFoulCheck, bFairBall, bFoulCall, bHomeRunCall, bFenceCol, bSideFenceCol, bSideFenceBallDraw,
        bSideFenceOverCheck, bFoulHomerunCheck, hrSoundActive, bFirstBoundActive;

    // Throw
    public float curThrowGravityAccel, throwingTime, throwWrist;
    /// <summary>
    /// While bRounding is set, throwFlight neither counts throwTic nor tracks the screen.
    /// </summary>
    public bool bRounding, bLaserThrowFlag;

    // Camera
    public CameraWork cameraWork;
    public BallEvent eventStep;
    public bool bCameraBallMove, bThrowStart, bRightBound, bLeftBound, bBallDeadState, bNoEventCamera;
    public int focusRunnerIndex, focusFielderIndex, focusBase, nextStep, nextIndex;
    public float curCameraX, curCameraY, curCameraDX, curCameraDY, cameraDV = 4.5f, cameraTime, lastCameraX, lastCameraY,
        throwingApprochTime, leftBorder, rightBorder, topBorder, bottomBorder, nEventX, nEventY, eventCurX, eventCurY, eventDX,
        eventDY, eventMoveTime, eventRemainTime;
    public Node particle = null!, skillBallParticle_Throw_Normal = null!, skillBallParticle_Throw_Legend = null!,
        skillBallParticle_Hitting_Normal = null!, skillBallParticle_Hitting_Legend = null!;
    public TrailView ballTrail = null!;
    public bool skillBallEffect_Hit_OnOff, skillBallEffect_Throw_Normal_OnOff, skillBallEffect_Throw_Legend_OnOff,
        skillBallEffect_Hitting_Normal_OnOff, skillBallEffect_Hitting_Legend_OnOff;
    /// <summary>
    /// Accelerations are negative because heights count upwards. getThrowAngleZ2 plans with
    /// _AIR_FRICTION_COEFF2 and _GRAVITY_ACCELERATION_THROW, and throwFlight slows the ball by the
    /// former, so a change to one side only would make throws miss their planned time.
    /// </summary>
    public const float _BALLSPEED_COEF = 50, NORMAL_DELTATIME = 0.01656688f, _GRAVITY_ACCELERATION = -800,
        _GRAVITY_ACCELERATION_30 = -1000, _GRAVITY_ACCELERATION_40 = -1200, _GRAVITY_ACCELERATION_50 = -1400,
        _GRAVITY_ACCELERATION_THROW = -600, _Z_AXIS_PROJECTION_COEFF = 0.85f, _AIR_FRICTION_COEFF = -100,
        _AIR_FRICTION_COEFF2 = -150, _BOUND_FRICTION_COEFF = -120, _FIRST_BOUND_SPEED_RATE = 0.75f, _BOUND_SPEED_RATE = 0.95f,
        _BOUND_SPEED_DECREASE = -2;
    public const int initZOrder = 4;
    public static float FAT_GRAVITY_ACCELERATION = -800, NORMAL_GRAVITY_ACCELERATION = -880, THIN_GRAVITY_ACCELERATION = -960,
        SMALL_GRAVITY_ACCELERATION = -1000;

    private const float Radians = 0.017453292f;

    private static FieldInfoManager Park => BallPlayManager.Park;

    protected override int StepOrder => PlayOrder.Ball;

    protected override void Step()
    {
        if (!bBallActive)
            return;
        // A ball that is active but not released by both flags stands still, and its clock stands
        // with it.
        if (field.bFieldViewActive && ballMoveScroll)
            Move(field.getDeltaTime());
        if (field.manager.playState == PlayState.PLAY_FIELDING_VIEW)
            cameraFrame();
        if (bRotate)
        {
            // The spin follows Clock.Step and not the field's own time, so it goes on while Move
            // is held back.
            rotationX = Angle.Positive(rotationX + (rotateSpeed * Clock.Step));
            ballObj3.LocalAngles = new(0, 0, rotationX);
        }
    }

    private void Move(float time)
    {
        curTime += time;
        // A step without a case here, such as BALL_THROW_CATCH, leaves the ball where it is,
        // though curTime goes on.
        switch (step)
        {
            case BallStep.BALL_HIT or BallStep.BALL_HIT_EVENT_GAME:
                hitFlight(time);
                break;
            case BallStep.BALL_THROW or BallStep.BALL_ERROR_STATE:
                throwFlight(time);
                break;
            case BallStep.BALL_CATCH or BallStep.BALL_CARRY:
                rideWithFielder();
                break;
            case BallStep.BALL_WILD_PITCH:
                wildPitchFlight(time);
                break;
        }
    }
}

using System.Numerics;

namespace LateInnings;

/// <summary>The flight of a pitch and the aim mark that shows it beforehand, in units of the pitch view.</summary>
public partial class PitchOrigin : Component
{
    public PitchingArsenal ballType = PitchingArsenal.SLIDER;
    public BallMoveType moveType;
    public int pHandSign;
    public bool bRelease, bZoneCheck, bFinish, bMissCase, bHitByPitched, bHit, bBallHit, bPreBreakCheck, bCursorCheck, bMyTurn;
    public float pBallSpeed, pMovement1, pMovement2, pMovement3, pMovement4, knuckCurveRand, knuckleRandA, knuckleRandB,
        knuckleRandC, INIT_BALL_HEIGHT = 5, INIT_BALL_GAB, pitchTypeOffsetY, startOffsetY, x, y, z, dx, dy, dz, gravity_acc,
        breakPoint, breakPointZ, preBreakRate = 1, preBreakPointZ, offsetX, movementAX, movementAY, curvatureAX, curvatureAY,
        addDY;
    public float ballSpeed; // km/h
    public float zoneX, zoneY, zoneDX, zoneDY, zoneMoveX, zoneMoveY, pX, pY, arriveX, arriveY, perfectTime, breakingTime,
        curOffsetX, curOffsetY;
    public Node ball = null!, tail = null!, pPointer = null!;
    public SpriteView ballObjSpr = null!;

    // Aim mark
    public Node cursorBall = null!;
    public PitchIndicator indicator = null!;
    public int indicatorLineNum;
    public Vector3 cursorInitVector;
    public const float HALF_CHECK = -130, TUTO_GUIDE = -224, ZONE_CHECK2 = -249, ZONE_CHECK = -254, ZONE_DISTANCE = -255,
        END_DISTANCE_MITT = -285, END_DISTANCE = -300, BASE_REAL_SPEED = 140, BASE_SPEED = 250, SPEED_GRADIENT = 2.875f,
        STRIKE_ZONE_WIDTH = 2.12f, STRIKE_ZONE_HEIGHT = 2.667096f, ZONE_HEIGHT = 3, ZONE_CALIBRATE_Y = -0.7f,
        OVER_INIT_BALL_GAB_SHORT = 17, OVER_INIT_BALL_GAB_LONG = 40, OFFSET_UNIT = 150, GRAVITY_ACC_FAST = -40,
        GRAVITY_ACC_CURVE = -70, GRAVITY_ACC_OFFSPEED = -80, GRAVITY_ACC_SLIDER = -50, GRAVITY_ACC_FASTBREAK = -45,
        CURVE_CURVATURE = 12, POWER_CURVE_CURVATURE = 12, SLOW_CURVE_CURVATURE = 15, _12_6_CURVE_CURVATURE = 0,
        KNUCKLE_CURVE_CURVATURE = 6, SCREW_CURVATURE = -12, SLIDER_CURVATURE = 5, H_SLIDER_CURVATURE = 4, SLUVE_CURVATURE = 7,
        SINKER_CURVATURE = -5, CIRCLE_CURVATURE = -2, TWOSEAM_FAST_CURVATURE = -2, CUT_FAST_CURVATURE = 4,
        SINKING_FAST_CURVATURE = -2;
}

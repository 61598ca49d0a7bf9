using System.Numerics;

namespace LateInnings;

/// <summary>
/// The flight of a pitch and the aim mark that shows it beforehand, in units of the pitch view: x across the plate, y up,
/// and z from the hand at 0 down to the plate.
/// </summary>
public partial class PitchOrigin : Component
{
    // Depths
    public const float HALF_CHECK = -130, TUTO_GUIDE = -224, ZONE_CHECK2 = -249, ZONE_CHECK = -254, ZONE_DISTANCE = -255,
        END_DISTANCE_MITT = -285, END_DISTANCE = -300;

    // Speed: 140 km/h are 250 units a second
    public const float BASE_REAL_SPEED = 140, BASE_SPEED = 250, SPEED_GRADIENT = 2.875f;

    // Half the strike zone, and the height of its middle
    public const float STRIKE_ZONE_WIDTH = 2.12f, STRIKE_ZONE_HEIGHT = 2.667096f, ZONE_HEIGHT = 3, ZONE_CALIBRATE_Y = -0.7f;

    // The hand
    public const float OVER_INIT_BALL_GAB_SHORT = 17, OVER_INIT_BALL_GAB_LONG = 40, OFFSET_UNIT = 150;

    public const float GRAVITY_ACC_FAST = -40, GRAVITY_ACC_CURVE = -70, GRAVITY_ACC_OFFSPEED = -80, GRAVITY_ACC_SLIDER = -50,
        GRAVITY_ACC_FASTBREAK = -45;

    // How far each kind of pitch swings out before it breaks
    public const float CURVE_CURVATURE = 12, POWER_CURVE_CURVATURE = 12, SLOW_CURVE_CURVATURE = 15, _12_6_CURVE_CURVATURE = 0,
        KNUCKLE_CURVE_CURVATURE = 6, SCREW_CURVATURE = -12, SLIDER_CURVATURE = 5, H_SLIDER_CURVATURE = 4, SLUVE_CURVATURE = 7,
        SINKER_CURVATURE = -5, CIRCLE_CURVATURE = -2, TWOSEAM_FAST_CURVATURE = -2, CUT_FAST_CURVATURE = 4,
        SINKING_FAST_CURVATURE = -2;

    // The pitch
    public PitchingArsenal ballType = PitchingArsenal.SLIDER;
    public BallMoveType moveType;
    public int pHandSign; // 1 right, -1 left
    public float pBallSpeed, ballSpeed; // km/h, as thrown and as it flies
    public float pMovement1, pMovement2, pMovement3, pMovement4; // slider, curve, change-up, fast break
    public float knuckCurveRand, knuckleRandA, knuckleRandB, knuckleRandC;

    // The hand and the ball
    public float INIT_BALL_HEIGHT = 5, INIT_BALL_GAB, pitchTypeOffsetY, startOffsetY, x, y, z, dx, dy, dz, gravity_acc;

    // The break. Its depth is a share of the way; batters with a good eye see it coming before.
    public float breakPoint, breakPointZ, preBreakRate = 1, preBreakPointZ, offsetX, movementAX, movementAY, curvatureAX,
        curvatureAY, addDY;

    // Where it crosses the plate: aimed at, moved by the break so far, expected now, and foreseen at the release
    public float zoneX, zoneY, zoneDX, zoneDY, zoneMoveX, zoneMoveY, pX, pY, arriveX, arriveY;
    public float perfectTime, breakingTime, curOffsetX, curOffsetY;

    public bool bRelease, bZoneCheck, bFinish, bMissCase, bHitByPitched, bPreBreakCheck, bCursorCheck, bMyTurn;
    public bool bBallHit; // the bat met it: the flight never ends by itself
    public bool bHit; // it vanishes at the plate

    public Node ball = null!, pPointer = null!;
    public TrailView tail = null!;
    public SpriteView ballObjSpr = null!;

    // Aim mark
    public Node cursorBall = null!;
    public PitchIndicator indicator = null!;
    public int indicatorLineNum;
    public Vector3 cursorInitVector;

    public void setMiss(bool bMiss) => bMissCase = bMiss;

    public void setPitchCursor(bool bActive) => pPointer.IsOn = bActive;

    public void setFirstPos() => pPointer.LocalPosition = Vector3.Zero;

    public bool checkCount() => bFinish;
}

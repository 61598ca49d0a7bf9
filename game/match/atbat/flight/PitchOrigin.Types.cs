using static LateInnings.PitchingArsenal;

namespace LateInnings;

// How each kind of pitch moves.
public partial class PitchOrigin
{
    private static readonly Dictionary<PitchingArsenal, Break> breaks = new()
    {
        [CURVE] = new(0.5f, CURVE_CURVATURE, 5, -10),
        [POWER_CURVE] = new(0.5f, POWER_CURVE_CURVATURE, 1.5f, -15) { Hump = 12 },
        [SLOW_CURVE] = new(0.5f, SLOW_CURVE_CURVATURE, 3, -10),
        [_12_6_CURVE] = new(0.5f, _12_6_CURVE_CURVATURE, 0, -10) { Hump = 10 },
        [KNUCKLE_CURVE] = new(0.5f, KNUCKLE_CURVE_CURVATURE, -5, -10) { Hump = 7 },
        [GIRO_CURVE] = new(0.5f, SCREW_CURVATURE, -5, -10) { Hump = 20 },

        [SLIDER] = new(0.65f, SLIDER_CURVATURE, 20, -4),
        [H_SLIDER] = new(0.65f, H_SLIDER_CURVATURE, 25, 0),
        [SLURVE] = new(0.65f, SLUVE_CURVATURE, 12, -12),
        [FRISBEE] = new(0.5f, 20, 18, 0),
        [SINKER] = new(0.65f, SINKER_CURVATURE, -10, -12),

        [CHANGEUP] = new(0.7f, 0, 0, -15) { Lift = -31 },
        [CIRCLE] = new(0.7f, CIRCLE_CURVATURE, -6, -12) { Lift = -31 },
        [VULCAN] = new(0.7f, CIRCLE_CURVATURE, -20, -12) { Lift = -31 },
        [PALM] = new(0.5f, 0, 0, -7),
        [KNUCKLE] = new(0.5f, 0, 1, 1) { Lift = -60 },
        [FORK] = new(0.6f, 0, 0, -8) { Lift = -10, Hand = 5 },
        [H_FORK] = new(0.6f, 0, 0, -10) { Lift = -20, Hand = 5 },
        [SFF] = new(0.75f, 0, 0, -14) { Lift = -25, Hand = 5 },

        [TWOSEAM] = new(0.7f, TWOSEAM_FAST_CURVATURE, -11, -3),
        [RISING] = new(0.7f, 0, 0, 6),
        [CUT_FAST] = new(0.7f, CUT_FAST_CURVATURE, 10, -4),
        [HARD_SINKER] = new(0.7f, SINKING_FAST_CURVATURE, -4, -10),
    };

    public void setMoveTypeAndGuwee(BallMoveType type) => moveType = type;

    public void setSign(Pitcher pitcher)
    {
        pHandSign = pitcher.pitchHand == CPlayer._LEFTHAND ? -1 : 1;
        setMoveMent(pitcher);
    }

    public void setKnuckleMovement(Pitcher pitcher) => setMoveMent(pitcher);

    /// <summary>How much this pitcher's pitch moves, by family, and the whims of a knuckleball.</summary>
    public void setMoveMent(Pitcher pitcher)
    {
        var movement = PitchingMechanism.GetBallMovemnet(pitcher, (int)ballType);
        pMovement1 = pitcher.henkaRatio * (0.6f + (movement * 0.011f * PitchingMechanism.SLIDER_RANGE));
        pMovement2 = pitcher.henkaRatio * (0.4f + (movement * 0.013f * PitchingMechanism.CURVE_RANGE));
        pMovement3 = pitcher.henkaRatio * (0.4f + (movement * 0.019f * PitchingMechanism.CHANGEUP_RANGE));
        pMovement4 = pitcher.henkaRatio * (1 + (movement * 0.025f * PitchingMechanism.FASTBREAK_RANGE));
        if (ballType is VULCAN or PALM or KNUCKLE)
            pMovement3 *= 0.6f;

        knuckCurveRand = pitcher.knuckCurveRand * 0.0001f;
        knuckleRandA = pitcher.knuckleRandA * 0.0001f;
        knuckleRandB = pitcher.knuckleRandB * 0.0003f;
        knuckleRandC = pitcher.knuckleRandC * 0.0002f;
    }

    /// <summary>Sets up gravity, break and height of the hand for the pitch.</summary>
    public void setBallDetail(BallMoveType type)
    {
        gravity_acc = type switch
        {
            BallMoveType.Curve => GRAVITY_ACC_CURVE,
            BallMoveType.OffSpeed => GRAVITY_ACC_OFFSPEED,
            BallMoveType.Slide => GRAVITY_ACC_SLIDER,
            BallMoveType.FastBreaking => GRAVITY_ACC_FASTBREAK,
            _ => GRAVITY_ACC_FAST,
        };
        pitchTypeOffsetY = 0;
        if (type != BallMoveType.Straight)
            SetBreak(type, breaks.GetValueOrDefault(ballType, new Break(0.7f, 0, 0, 0)));

        startOffsetY = Math.Min(0, ballSpeed - OFFSET_UNIT) / OFFSET_UNIT;
        preBreakRate = BallPlayManager.GetInstance!.pitcher.GetBreakLevel();
        preBreakPointZ = preBreakRate * breakPointZ;
    }

    /// <summary>Spreads the break over the rest of the way, so that the ball still meets its target.</summary>
    public void setCurvatureAcc(BallMoveType type, float T)
    {
        if (type == BallMoveType.Straight)
        {
            curvatureAX = zoneDX = zoneDY = 0;
            return;
        }

        var rest = (1 - breakPoint) * T;
        curvatureAX = -2 * offsetX / (rest * rest);
        zoneDX = 0.5f * movementAX * rest;
        zoneDY = 0.5f * movementAY * rest;
        if (type == BallMoveType.OffSpeed)
            curvatureAY = -2 * addDY / T;
    }

    private void SetBreak(BallMoveType type, Break form)
    {
        var strength = type switch
        {
            BallMoveType.Curve => pMovement2,
            BallMoveType.Slide => pMovement1,
            BallMoveType.OffSpeed when ballType != SFF => pMovement3,
            _ => pMovement4,
        };
        var (side, up) = ballType switch
        {
            KNUCKLE => (knuckleRandB, knuckleRandC),
            KNUCKLE_CURVE => (form.Side * knuckCurveRand, form.Up),
            _ => (form.Side, form.Up),
        };

        breakPoint = form.Point;
        breakPointZ = breakPoint * ZONE_DISTANCE;
        offsetX = ballType == KNUCKLE ? knuckleRandA : -form.Curvature * pHandSign;
        movementAX = side * pHandSign * strength;
        movementAY = up * strength;
        curvatureAY = form.Hump;
        addDY = form.Lift;
        pitchTypeOffsetY = type switch { BallMoveType.Curve => 7, BallMoveType.Slide => 5, _ => form.Hand };
        if (ballType == KNUCKLE)
            ballSpeed *= 0.65f;
    }

    /// <param name="Point">Share of the way at which it begins.</param>
    /// <param name="Curvature">How far the ball swings out before it, toward the throwing hand.</param>
    /// <param name="Side">Push away from the throwing hand.</param>
    /// <param name="Up">Push upwards; most pitches drop.</param>
    private readonly record struct Break(float Point, float Curvature, float Side, float Up)
    {
        /// <summary>How fast a curve rises before the break, and sinks after it.</summary>
        public float Hump { get; init; }

        /// <summary>Speed upwards that an off-speed pitch starts with and loses on the way.</summary>
        public float Lift { get; init; }

        /// <summary>How much higher the hand is.</summary>
        public float Hand { get; init; }
    }
}

namespace LateInnings;

/// <summary>Every kind of pitch.</summary>
public enum PitchingArsenal
{
    NONE, FASTBALL, TWOSEAM, RISING, CURVE, POWER_CURVE, SLOW_CURVE, _12_6_CURVE, KNUCKLE_CURVE, CHANGEUP, CIRCLE,
    VULCAN, PALM, KNUCKLE, SLIDER, H_SLIDER, SLURVE, CUT_FAST, FRISBEE, FORK, SINKER, SFF, HARD_SINKER, EEPHUS,
    GIRO_CURVE,
    H_FORK = 106, UPSHOOT
}

/// <summary>The five families of pitches, each with a rating of its own.</summary>
public enum PitchType { FASTBALL, SLIDER, CURVE, CHANGEUP, SINKER }

/// <summary>How a pitch moves.</summary>
public enum BallMoveType { Straight, Curve, OffSpeed, Slide, FastBreaking }

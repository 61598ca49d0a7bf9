using static LateInnings.PitchingArsenal;

namespace LateInnings;

public static class BaseballUtil
{
    /// <summary>The kind of movement that a batter remembers. A few pitches fly in another way than he thinks.</summary>
    public static BallMoveType GetMoveType(int pitch) => (PitchingArsenal)pitch switch
    {
        >= CURVE and <= KNUCKLE_CURVE => BallMoveType.Curve,
        (>= CHANGEUP and <= KNUCKLE) or FORK => BallMoveType.OffSpeed,
        >= SLIDER and <= FRISBEE => BallMoveType.Slide,
        TWOSEAM or RISING or SINKER or SFF or HARD_SINKER => BallMoveType.FastBreaking,
        _ => BallMoveType.Straight,
    };
}

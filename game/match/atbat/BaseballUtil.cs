/*
 * Answers Straight, the zero value of BallMoveType, for every pitch.
 */
namespace LateInnings;

public static class BaseballUtil
{
    public static BallMoveType GetMoveType(int pitch) => default;
}

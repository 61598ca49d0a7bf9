/*
 * Turns ratings, throw situations and directions into the speeds, delays, throw types and facings
 * that a fielder uses. The methods keep no state: a result depends on the arguments and, for the
 * speeds and most delays, on static weights that have to be in place first. A ThrowState becomes a
 * ThrowType in getThrowType, getDPThrowException can replace that type for the middle infielders,
 * and the type then selects delays in getThrowReadyDelay and getCatchDelayRate. The direction
 * methods map one compass direction to another that suits a certain motion.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

/// <summary>What ratings make of a fielder, and where he faces in special cases. The weights come with each match.</summary>
public static partial class FieldingMechanism
{
    /// <summary>
    /// The numbers matter as well as the names: getJumpCatchException and getGrounderDir compare
    /// them by size, and a fielder's direction also indexes tables such as FieldParm._dir.
    /// </summary>
    private const int North = FieldParm._NORTH, NorthEast = FieldParm._NORTHEAST, East = FieldParm._EAST,
        SouthEast = FieldParm._SOUTHEAST, South = FieldParm._SOUTH, SouthWest = FieldParm._SOUTHWEST, West = FieldParm._WEST,
        NorthWest = FieldParm._NORTHWEST;

    /// <summary>Seconds until he starts after a ball.</summary>
    public static float getFieldDelay(int fielding) => Math.Clamp(BASIC_FIELD_DELAY - (0.0002f * fielding), 0.2f, 0.55f);

    /// <summary>
    /// Both ratings count half, so 400 and 600 give 500 before the weight is applied.
    /// </summary>
    public static float getFieldSpeed(int a, int b)
    {
        // The floor of 250 holds after weighting, so a poor or missing rating can't make him
        // slower than that.
        var rating = MathF.Max(((a * 0.5f) + (b * 0.5f)) * FIELDING_ADJUST_RATE, 250);
        // A rating of 500 leaves the basic speed unchanged. At 1000 the bonus reaches its limit of
        // 73, at the floor of 250 it is -36.5, and the factor 1.15 applies to the sum.
        return (Math.Clamp((rating - 500) * 0.146f, -45, 73) + BASIC_FIELDER_SPEED) * 1.15f;
    }

    public static float getThrowSpeed(int throwing, bool bOutField)
    {
        var rating = MathF.Max(throwing * (bOutField ? OUTFIELD_THROWING_ADJUST_RATE : INFIELD_THROWING_ADJUST_RATE), 250);
        // The bonus runs from -312.5 at the floor of 250 through 0 at 500 to its limit of 625 at
        // 1000.
        return Math.Clamp((rating - 500) * 1.25f, -625, 625) + BASIC_THROW_SPEED;
    }

    /// <summary>
    /// A factor without limits: 1.0 at a rating of 250, 0.8 at 500, and still falling above that.
    /// </summary>
    public static float getNormalThrowDelayRate(int fielding) => 1.2f - (0.0008f * fielding);

    /// <summary>
    /// A factor for the delay after the catch: the special throws cut it to a fraction, and only
    /// the spin has a slower variant.
    /// </summary>
    public static float getCatchDelayRate(ThrowType type, int fielding, bool spinDelay) => type switch
    {
        ThrowType._INFIELD_SIDE_QUICK => 0.65f,
        ThrowType._INFIELD_SIDE_SPIN => spinDelay ? 0.15f : 0.1f,
        ThrowType._INFIELD_OVER_JUMPING => 0.1f,
        _ => 1,
    };

    public static float getThrowReadyDelay(ThrowType type) => type switch
    {
        ThrowType._INFIELD_SIDE_SPIN => DELAY_THROW_SIDESPIN,
        ThrowType._INFIELD_SIDE_QUICK => DELAY_THROW_SIDEQUICK,
        ThrowType._INFIELD_OVER_JUMPING => DELAY_THROW_JUMPING,
        _ => DELAY_THROW_NORMAL,
    };

    public static float getTaggingDelay(int fielding, int throwing) => DELAY_TAGGING;

    public static float getThrowDelay() => BASIC_THROW_DELAY;

    public static bool checkQuickThrow(ThrowState state) =>
        state is ThrowState.DOUBLE_PLAY or ThrowState.FORE_HAND_CATCH or ThrowState.CENTER_MOVING;

    /// <summary>How much further the men at the corners reach for a soft ball down their line.</summary>
    public static float getCornerInfielderRangeOffset(int posIndex, float power, float angle) =>
        posIndex is _FIRSTBASEMAN or _THIRDBASEMAN && power < 28 && MathF.Abs(angle) > 40 ? 0.1f : 0;

    /// <summary>
    /// CENTER_MOVING shares the quick side throw with the double play. States not listed, now or
    /// later, become normal throws.
    /// </summary>
    public static ThrowType getThrowType(ThrowState state) => state switch
    {
        ThrowState.DOUBLE_PLAY or ThrowState.CENTER_MOVING => ThrowType._INFIELD_SIDE_QUICK,
        ThrowState.FORE_HAND_CATCH => ThrowType._INFIELD_SIDE_SPIN,
        ThrowState.BACK_HAND_CATCH => ThrowType._INFIELD_OVER_JUMPING,
        _ => ThrowType._NORMAL,
    };

    /// <summary>The middle infielders stand too near to second base for some throws there.</summary>
    public static ThrowType getDPThrowException(int posIndex, ThrowType type) => (posIndex, type) switch
    {
        (_SECONDBASEMAN, ThrowType._INFIELD_OVER_JUMPING) or
            (_SECONDBASEMAN or _SHORTSTOP, ThrowType._INFIELD_SIDE_SPIN) => ThrowType._INFIELD_SIDE_QUICK,
        _ => type,
    };

    /// <summary>Whether such a throw can wait for the man at the base.</summary>
    public static bool getThrowAddDelayException(int posIndex, ThrowType type) => (posIndex, type) is not (
        (_SHORTSTOP or _THIRDBASEMAN, ThrowType._INFIELD_OVER_JUMPING) or
        (_SECONDBASEMAN or _THIRDBASEMAN, ThrowType._INFIELD_SIDE_SPIN));

    /// <summary>Who takes a throw that nobody was sent for.</summary>
    public static int getCoverIndexException(int posIndex, float firstAngle) =>
        posIndex < _LEFTFIELDER ? _FIRSTBASEMAN : firstAngle > 0 ? _SHORTSTOP : _SECONDBASEMAN;

    /// <summary>
    /// The last case also takes the pitcher and the centre fielder when the angle is 0 or less,
    /// because the guard covers both of them. For the centre fielder 20 gives SouthEast, -20
    /// SouthWest and 10 South.
    /// </summary>
    public static int getFielderCatchReadyDir(int posIndex, float firstAngle)
    {
        // An angle of exactly 17 still counts as straight.
        var isAside = MathF.Abs(firstAngle) > 17;
        return posIndex switch
        {
            _CATCHER => North,
            _THIRDBASEMAN or _SHORTSTOP or _LEFTFIELDER => isAside ? SouthEast : South,
            _PITCHER or _CENTERFIELDER when firstAngle > 0 => isAside ? SouthEast : South,
            _ => isAside ? SouthWest : South,
        };
    }

    /// <summary>
    /// The thrower's position decides first. For the others the ball's angle does, positive being
    /// the third-base side: 20 gives NorthWest, -20 NorthEast, and 15 itself North.
    /// </summary>
    public static int getCatcherCatchException(int throwerIndex, float angle) => throwerIndex switch
    {
        _FIRSTBASEMAN or _RIGHTFIELDER => NorthEast,
        _THIRDBASEMAN or _LEFTFIELDER => NorthWest,
        _ => angle > 15 ? NorthWest : angle < -15 ? NorthEast : North,
    };

    /// <summary>Of a diagonal direction the side to which most of the way goes.</summary>
    public static int getDirException(int dir, float dX, float dY)
    {
        // Only the sizes count, not the signs. For NorthEast, 3 across and 5 up gives North, while
        // equal distances go sideways to East.
        var isSteep = MathF.Abs(dX) < MathF.Abs(dY);
        return dir switch
        {
            NorthEast => isSteep ? North : East,
            SouthEast => isSteep ? South : East,
            SouthWest => isSteep ? South : West,
            NorthWest => isSteep ? North : West,
            _ => dir,
        };
    }

    /// <summary>
    /// Limits him to the three southern directions. Math.Clamp throws if its lower bound is the
    /// greater, so SouthEast must not be numbered above SouthWest.
    /// </summary>
    public static int getJumpCatchException(int dir, int posIndex) =>
        posIndex == _PITCHER ? South : Math.Clamp(dir, SouthEast, SouthWest);

    public static int getDashDir(int posIndex) => posIndex switch
    {
        _FIRSTBASEMAN or _RIGHTFIELDER => SouthWest,
        _THIRDBASEMAN or _LEFTFIELDER => SouthEast,
        _ => South,
    };

    /// <summary>
    /// The southern half is mirrored to the north and the sides become diagonals, so he ends up
    /// facing North, NorthEast or NorthWest.
    /// </summary>
    public static int getFenceColException(int dir) => dir switch
    {
        East or SouthEast => NorthEast,
        South => North,
        SouthWest or West => NorthWest,
        _ => dir,
    };

    public static int getDashDirException(int dir) => dir switch
    {
        NorthEast or East => SouthEast,
        West or NorthWest => SouthWest,
        _ => dir,
    };

    public static int getCatcherTagException(int dir) => dir switch
    {
        East or SouthEast or South => NorthEast,
        SouthWest or West => NorthWest,
        _ => dir,
    };

    /// <summary>
    /// Exactly South counts with the western half, so this only ever answers East or West.
    /// </summary>
    public static int getGrounderDir(int dir) => dir < South ? East : West;

    public static int getFlyballDirException(int dir) => dir is SouthEast or SouthWest ? dir : South;

    public static int getSlidingUpException(int dir) => dir switch
    {
        North or East or South => SouthEast,
        West => SouthWest,
        _ => dir,
    };

    /// <summary>
    /// Differs from getSlidingUpException only for NorthEast, which that one leaves alone.
    /// </summary>
    public static int getSlidingUpException2(int dir) => dir == NorthEast ? SouthEast : getSlidingUpException(dir);

    /// <summary>A hard hop straight back at a pitcher who still stands near the mound.</summary>
    public static bool checkPitcherActRange(float posY, float originY, float power, bool bBound, float angle, float angleZ) =>
        bBound && power >= 27 && MathF.Abs(posY - originY) < 65 && angleZ > -30 && MathF.Abs(angle) <= 5;

    /// <summary>
    /// This check and checkLeftCornerFielder include a middle infielder. The variants ending in 2
    /// leave him out.
    /// </summary>
    public static bool checkRightCornerFielder(int index) => index is _FIRSTBASEMAN or _SECONDBASEMAN or _RIGHTFIELDER;

    public static bool checkRightCornerFielder2(int index) => index is _FIRSTBASEMAN or _RIGHTFIELDER;

    public static bool checkLeftCornerFielder2(int index) => index is _THIRDBASEMAN or _LEFTFIELDER;

    public static bool checkLeftCornerFielder(int index) => index is _THIRDBASEMAN or _SHORTSTOP or _LEFTFIELDER;

    /// <summary>
    /// Takes both x values first and then both y values, unlike getTime, which takes its points one
    /// after the other and reorders them here.
    /// </summary>
    public static float getDistance(float x1, float x2, float y1, float y2) => MyMath.getDistance(x1, x2, y1, y2);

    /// <summary>Seconds that a ball rolls from one place to another.</summary>
    public static float getGroundTime(float x1, float x2, float y1, float y2, float firstSpeed)
    {
        var distance = getDistance(x1, x2, y1, y2);
        var pace = 0.75f * firstSpeed;
        // The numbers stand as the terms of a quadratic in time: a ball that starts at 95% of the
        // pace and is slowed by friction. The result is stretched by 5%.
        var time = 1.05f * MyMath.getEquation(-60, 0.95f * pace, -distance, true);
        // A result of 0 is taken as no answer, and the ball is then timed at a steady pace: a
        // distance of 300 at a first speed of 400 has a pace of 300 and takes 1 second.
        return time == 0 ? distance / pace : time;
    }

    /// <summary>
    /// The delay comes on top of the run: a distance of 300 at speed 150 with a delay of 0.5 takes
    /// 2.5 seconds. The speed must not be 0.
    /// </summary>
    public static float getTime(float ox, float oy, float dx, float dy, float speed, float delay) =>
        (getDistance(ox, dx, oy, dy) / speed) + delay;
}

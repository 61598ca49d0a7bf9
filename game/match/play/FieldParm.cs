/*
 * Holds the constants and tables of the field view, converts heights between field and screen, and
 * turns steps or angles into one of eight directions. Directions run clockwise from north, 0 to 7,
 * and index the name tables. DIR is indexed differently, by eighths of a turn counted
 * anticlockwise from east.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Numbers of the field view and conversions between its units.</summary>
public static partial class FieldParm
{
    /// <summary>
    /// InverseRatio is 1 / InitRatio written out. Change both together, or ScreenY and OriginY no
    /// longer undo each other: 100 becomes 60 and then 100 again.
    /// </summary>
    public const float InitRatio = 0.6f, InverseRatio = 1.6666666f, InitZoom = 1.2f, InitActiveRatio = 1,
        _DEFAULT_ZOOM_SPEED = 0.01f, FENCE_DELAY = 0.5f, RELAY_DELAY = 0.2f, CHAR_SIZE_RATE = 0.32f, CHAR_SIZE_RATE_FAT = 0.32f,
        CHAR_SIZE_RATE_THIN = 0.31f, CHAR_SIZE_RATE_SMALL = 0.3f, JUDGE_SIZE_RATE = 0.35f, CHAR_ZOOM_SIZE_RATE = 0.25f,
        ReturnWait = 0.7f, ReturnWait_Out_Strong = 1.2f, ReturnWait_Safe = 1.4f, ReturnWait_Ceremony = 2.7f;
    /// <summary>
    /// The relay and rounding values are negative to stay apart from the bases 0 to 3, so they
    /// can't be used as array indexes.
    /// </summary>
    public const int FIRSTBASE_INDEX = 0, SECONDBASE_INDEX = 1, THIRDBASE_INDEX = 2, HOMEBASE_INDEX = 3, RELAY_INDEX = -1,
        RELAY_INDEX2 = -2, Rounding = -3, BALL_INIT_HEIGHT = 50, BALL_INIT_HEIGHT_END = 10, BALL_INIT_HEIGHT2 = 150,
        JUMPCATCH_HEIGHT = 100, JUMPCATCH_HEIGHT2 = 150, STANDINGCATCH_HEIGHT = 45, CARRY_DISTANCE = 100, TOSS_DISTANCE = 150,
        AICONTROL = 300, LongHR_Distance = 4500, NoLink = -100, NO_DOUBLEPLAY = -1, NOT_CHECKED = -2, DOUBLEPLAY_ETC = 100;
    public const int _NORTH = 0, _NORTHEAST = 1, _EAST = 2, _SOUTHEAST = 3, _SOUTH = 4, _SOUTHWEST = 5, _WEST = 6, _NORTHWEST = 7;
    /// <summary>
    /// The tens are the name's first digit less one. The units follow its middle digit: 4 or 6
    /// gives 0, 5 gives 1 and 2 gives 2, so 523 is 42.
    /// </summary>
    public const int DOUBLEPLAY_163 = 0, DOUBLEPLAY_153 = 1, DOUBLEPLAY_123 = 2, DOUBLEPLAY_263 = 10, DOUBLEPLAY_253 = 11,
        DOUBLEPLAY_361 = 20, DOUBLEPLAY_351 = 21, DOUBLEPLAY_321 = 22, DOUBLEPLAY_463 = 30, DOUBLEPLAY_453 = 31,
        DOUBLEPLAY_421 = 32, DOUBLEPLAY_543 = 40, DOUBLEPLAY_553 = 41, DOUBLEPLAY_523 = 42, DOUBLEPLAY_643 = 50,
        DOUBLEPLAY_653 = 51, DOUBLEPLAY_621 = 52;
    /// <summary>
    /// _angleDir leads from a direction to its degrees, so _SOUTHEAST gives 315; DIR leads back
    /// from a sector of 45 degrees.
    /// </summary>
    public static int[] DIR = [2, 1, 0, 7, 6, 5, 4, 3], _angleDir = [90, 45, 0, 315, 270, 225, 180, 135];
    public static string[] _dir = ["N", "NE", "E", "SE", "S", "SW", "W", "NW"],
        _dir2 = ["n", "ne", "e", "se", "s", "sw", "w", "nw"];
    public static int[,]
        forceoutOffset = { { 0, 25 }, { 25, 10 }, { 15, 0 }, { 25, -10 }, { 0, -30 }, { -20, -5 }, { -15, 5 }, { -25, 10 } };
    public static float[] CATCH_ZOOM = [1.1f, 1.1f, 1.3f, 1.4f, 1.3f, 1.4f, 1.5f, 1.5f, 1.5f];

    public static float ScreenY(float orginalY) => orginalY * InitRatio;

    public static float OriginY(float screenY) => screenY * InverseRatio;

    /// <summary>The direction of a step; sides shorter than the offset don't count.</summary>
    public static int getDir(int dx, int dy, int offset)
    {
        // Tested first, so a step that is short both ways still gets an answer: with an offset of
        // 5, (2, 3) is _EAST and (0, 0) is _WEST.
        if (Math.Abs(dy) < offset)
            return dx > 0 ? _EAST : _WEST;
        if (Math.Abs(dx) < offset)
            return dy < 0 ? _SOUTH : _NORTH;
        return dy >= 0 ? (dx > 0 ? _NORTHEAST : _NORTHWEST) : dx > 0 ? _SOUTHEAST : _SOUTHWEST;
    }

    /// <summary>The direction nearest to an angle in radians, 0 east.</summary>
    public static int getDir(float angleDir)
    {
        var degrees = (int)(angleDir * 57.29578f);
        // 383 is a full turn plus about half a sector, which centres each sector on its direction:
        // 0 gives 23 / 45 = 0, east, and 90 gives 113 / 45 = 2, north. Angles below -383 leave a
        // negative remainder, and Max turns them all into east.
        return DIR[Math.Max((degrees + 383) % 360 / 45, 0)];
    }

    /// <summary>Where a speech bubble stands beside a head.</summary>
    public static Vector3 GetComicsPos(int dir) =>
        new(dir switch { >= _SOUTHWEST => -30, _NORTH or _SOUTH => 0, _ => 30 }, 240, 0);

    public static string GetFielderDefaultSkin(int cardIndex) =>
        cardIndex is 3 or 7 or 12 or 16 or 20 or 21 or 28 or 36 or 44 or 47 or 49 or > 50 ? "98" : "99";
}

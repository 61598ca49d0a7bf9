/*
 * Answers where bases, fielders, umpires and bunted balls belong, from the whole-number places
 * that resetPositionInfo reads off the stadium's markers, so that has to run first. Heights are
 * kept in screen units and turned into field units by FieldParm.OriginY on request; x is the same
 * in both.
 */
using System.Numerics;

namespace LateInnings;

// Where bases are, and where people stand. Names with "Origin" answer in field units, the others in screen units.
public partial class FieldInfoManager
{
    /// <summary>
    /// Offsets from home plate, not places: the last one stands 150 units behind it.
    /// </summary>
    private static readonly (int X, int Y)[] umpires = [(858, 410), (0, 770), (-858, 410), (0, -150)];

    public float getHomeOriginY() => FieldParm.OriginY(homeY);

    public float getSecondOriginY() => FieldParm.OriginY(secondY);

    public float getThirdOriginY() => FieldParm.OriginY(thirdY);

    public float getMoundOriginY() => FieldParm.OriginY(moundY);

    public float getInfieldFlyDistance() => FieldParm.OriginY(infieldY);

    public float getEarlyGrounderDistance() => FieldParm.OriginY(moundY);

    /// <summary>
    /// Counts from first base, unlike base_position, where home comes first. Any index but 0 to 2,
    /// such as 3 or -1, means home.
    /// </summary>
    public float getBasePosX(int index) => index switch { 0 => firstX, 1 => secondX, 2 => thirdX, _ => homeX };

    public float getBasePosY(int index) => index switch { 0 => firstY, 1 => secondY, 2 => thirdY, _ => homeY };

    public float getBaseOriginY(int index) => FieldParm.OriginY(getBasePosY(index));

    public float getFielderPosX(int index) => _positionX[index];

    public float getFielderPosY(int index) => _positionY[index];

    public float getFielderOriginY(int index) => FieldParm.OriginY(_positionY[index]);

    public float getRunnerInitPosX(int index) => getBasePosX(index);

    /// <summary>
    /// The 4 units for first and third are screen units, so they are added before the conversion.
    /// </summary>
    public float getRunnerInitOriginY(int index) => FieldParm.OriginY(getBasePosY(index) + (index is 0 or 2 ? 4 : 0));

    public float getJudgePosX(int index) => homeX + umpires[index].X;

    public float getJudgePosY(int index) => homeY + umpires[index].Y;

    public float getBuntPosX(int index, bool bInfieldHit) => index switch
    {
        0 => moundX,
        1 => homeX,
        2 => homeX + 477,
        3 => homeX + 319,
        4 => homeX - 477,
        _ => homeX - 319,
    };

    /// <summary>
    /// Pairs with getBuntPosX: index 3 gives homeX + 319 and homeY + 707, and 5 is its mirror image
    /// on the other side.
    /// </summary>
    public float getBuntPosY(int index, bool bInfieldHit) => index switch
    {
        0 => moundY,
        1 => homeY - 100,
        2 or 4 => homeY + 374,
        _ => homeY + 707,
    };

    /// <summary>The edges of the view: left, right, top, bottom.</summary>
    public Vector4 GetBoarderValue() => new(left, right, top, bottom);
}

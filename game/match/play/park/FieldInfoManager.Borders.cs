namespace LateInnings;

// On which side of a border a point lies. Points are in screen units.
public partial class FieldInfoManager
{
    /// <summary>Beyond the fence; for a home run it has to clear the fence's height too.</summary>
    public bool fenceEquation(float x, float y, bool bFairBallGuess, bool bHomerunCheck) =>
        fence.IsBeyond(x, y, bHomerunCheck ? _fence_height : null) || (bFairBallGuess && poleEquation(x, y));

    public bool poleEquation(float x, float y) =>
        (x < fence_left_poleX && y >= fence_left_poleY) || (x > fence_right_poleX && y >= fence_right_poleY);

    /// <summary>Foul: flatter than the line through the pole. So is home plate itself.</summary>
    public bool foulEquation(float xPoint, float yPoint, bool bLeft) =>
        !(Slope(xPoint, yPoint) >= (bLeft ? Slope(fence[0]) : Slope(fence[10])));

    public bool eventBoarderEquation1(float x, float y) => event1Border?.IsBeyond(x, y) ?? false;

    public bool eventBoarderEquation2(float x, float y) => event2Border?.IsBeyond(x, y) ?? false;

    /// <summary>Whether a ball landed where the third batting game wanted it.</summary>
    public bool Get_Event4_Area(AreaType areaType, float xPoint, float yPoint)
    {
        if (event2Border is not { } border)
            return false;
        var slope = Slope(xPoint, yPoint);
        bool Within(int pole, int marker) => slope >= Slope(fence[pole]) && slope < Slope(border[marker]);
        return areaType switch
        {
            AreaType.Normal_Center => slope >= Slope(border[xPoint < 0 ? 3 : 7]),
            AreaType.Hard_Center => slope >= Slope(border[xPoint < 0 ? 4 : 6]),
            AreaType.Normal_Left => xPoint < 0 && Within(0, 2),
            AreaType.Hard_Left => xPoint < 0 && Within(0, 1),
            AreaType.Normal_Right => xPoint > 0 && Within(10, 8),
            AreaType.Hard_Right => xPoint > 0 && Within(10, 9),
            _ => false,
        };
    }

    /// <summary>Steepness of the way there from home plate.</summary>
    private float Slope(float x, float y) => MathF.Abs((y - homeY) / (x - homeX));

    private float Slope((int X, int Y) place) => Slope(place.X, place.Y);
}

using System.Numerics;

namespace LateInnings;

/// <summary>Edges of a rectangle in the world, as its own corners have them: turned upside down, its top lies below.</summary>
public static class UIExtension
{
    public static float minX(this Node rect) => Corner(rect, 0).X;

    public static float minY(this Node rect) => Corner(rect, 0).Y;

    public static float maxX(this Node rect) => Corner(rect, 2).X;

    public static float maxY(this Node rect) => Corner(rect, 1).Y;

    private static Vector3 Corner(Node rect, int index)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.Box.GetCorners(corners);
        return corners[index];
    }
}

public static class GameObjectExtensions
{
    public static bool GetActive(this Node obj) => obj.IsActive;
}

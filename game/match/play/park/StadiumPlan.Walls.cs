using System.Numerics;

namespace LateInnings;

// The low walls in foul ground, from pole to pole behind the plate, and the edges of what the camera may show.
public sealed partial class StadiumPlan
{
    private const float DugoutStart = 470, DugoutEnd = 1200, DugoutGap = 430, WallDepth = 80;
    private const int BackstopPieces = 4;

    /// <summary>A place by its way along a foul line and its distance from it. Side 1 is that of first base.</summary>
    private static Vector2 BesideLine(float along, float away, int side) =>
        new Vector2(side * (along + away), (along - away) * FieldParm.InitRatio) * MathF.Sqrt(0.5f);

    private void BuildWalls(Node origin)
    {
        var walls = new Node("walls", origin);
        List<Vector2> line = [.. SideWall(-1, row.FieldLeftsize), .. Backstop(), .. SideWall(1, row.FieldRightsize).Reverse()];
        foreach (var (from, to) in line.Zip(line.Skip(1)))
        {
            var way = to - from;
            var outwards = Vector2.Normalize(new Vector2(way.Y, -way.X));
            AddBox(walls, ColliderCheck.SideFenceTag, ((from + to) / 2) + (outwards * WallDepth / 2),
                new Vector2(way.Length(), WallDepth), MyMath.GetAtan_Degree(way.Y, way.X));
        }

        var (corner, opposite) = (places[^2], places[^1]);
        var tall = new Vector2(WallDepth, 2 * (corner.Y - opposite.Y));
        AddBox(walls, ViewBorderTag, new Vector2(corner.X, corner.Y / 2), tall, 0);
        AddBox(walls, ViewBorderTag, new Vector2(opposite.X, corner.Y / 2), tall, 0);
    }

    private static void AddBox(Node walls, string tag, Vector2 place, Vector2 size, float turn)
    {
        var wall = new Node(tag, walls) { Tag = tag, LocalPosition = new(place, 0), LocalAngles = new(0, 0, turn) };
        wall.Add<ContactBox>().Size = size;
    }

    /// <summary>From behind the pole to the inner end of the dugout.</summary>
    private Vector2[] SideWall(int side, float poleFeet)
    {
        var (pole, wide) = (Foot * poleFeet, 190 + (2.6f * row.FoulTerritory));
        return
        [
            BesideLine(0.86f * pole, 0.62f * wide, side), BesideLine(0.62f * pole, wide, side),
            BesideLine(DugoutEnd, DugoutGap, side), BesideLine(DugoutStart, DugoutGap, side),
        ];
    }

    /// <summary>A bow from dugout to dugout.</summary>
    private IEnumerable<Vector2> Backstop()
    {
        var end = BesideLine(DugoutStart, DugoutGap, 1);
        var deep = (500 + (2.2f * row.FoulTerritory)) * FieldParm.InitRatio;
        for (var piece = 1; piece < BackstopPieces; piece++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (1 + ((float)piece / BackstopPieces)));
            yield return new Vector2(end.X * cos, end.Y + (deep * sin));
        }
    }
}

using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>Numbers on the backs of jerseys.</summary>
internal static class Numerals
{
    /// <summary>A digit is 5 by 7 units; the next one begins so many after it.</summary>
    private const float Step = 5.9f;

    private static readonly Vector2 s_middle = new(2.5f, 3.5f);
    private static readonly Vector2 s_scale = new(5.6f, 6.6f);

    /// <summary>Lays the look's number around the back of a chest, with a border in a second colour.</summary>
    public static void Lay(Pen pen, in Orb chest, Look look)
    {
        if (chest.Faces(180, 6) > 0.05f)
        {
            Collect(pen, chest, look.Number, pen.Ink * 1.1f);
            pen.Flush(look.NumberBorder);
            Collect(pen, chest, look.Number, 0);
            pen.Flush(look.NumberColor);
        }
    }

    private static void Collect(Pen pen, in Orb chest, IReadOnlyList<Sign> digits, float border)
    {
        var way = pen.View.Mirrored ? -1 : 1;
        for (var i = 0; i < digits.Count; i++)
        {
            var across = (i - ((digits.Count - 1) / 2f)) * Step;
            if (chest.Faces(180 + (across * s_scale.X * way), 6) > 0.22f)
            {
                var corner = new Vector2(across, 0) - s_middle;
                digits[i].Collect(pen, chest, new Vector2(180, 6) + (corner * s_scale * new Vector2(way, 1)), s_scale, border);
            }
        }
    }
}

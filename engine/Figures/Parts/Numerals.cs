/*
 * Turns a player's number into outlines that bend around the back of the jersey. Lay runs Collect
 * twice, first widened for the border and then at true size on top, and flushes the pen after each
 * so that the two get their own colours. Collect splits the number into digits, centres them on a
 * bearing and maps the corners of the grid to degrees on the orb.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>The block figures on the back of a jersey, drawn on a grid of 5 by 7.</summary>
internal static class Numerals
{
    /// <summary>
    /// Degrees of bearing for each column of the grid: a digit 5 columns wide takes 28 degrees.
    /// </summary>
    private const float Wide = 5.6f;
    /// <summary>
    /// Degrees of height for each row: 7 rows take 46.2 degrees.
    /// </summary>
    private const float Tall = 6.6f;
    /// <summary>
    /// Columns from the start of one digit to the next: 5 for the digit and 0.9 for the gap.
    /// </summary>
    private const float Step = 5.9f;

    /// <summary>
    /// Indexed by digit, then outline, then corner, with y upwards. The first outline is the outer
    /// edge, and further ones are holes that run the opposite way round; keep that direction when
    /// changing a shape.
    /// </summary>
    private static readonly Vector2[][][] s_digits =
    [
        [[new(1.1f, 0), new(3.9f, 0), new(5, 1.1f), new(5, 5.9f), new(3.9f, 7), new(1.1f, 7), new(0, 5.9f), new(0, 1.1f)],
            [new(1.7f, 1.5f), new(1.7f, 5.5f), new(3.3f, 5.5f), new(3.3f, 1.5f)]],
        [[new(1, 0), new(4.4f, 0), new(4.4f, 1.4f), new(3.6f, 1.4f), new(3.6f, 7), new(2.2f, 7), new(0.7f, 5.9f), new(0.7f, 4.7f), new(1.9f, 5.1f), new(1.9f, 1.4f), new(1, 1.4f)]],
        [[new(0, 0), new(5, 0), new(5, 1.5f), new(2.4f, 1.5f), new(5, 3.9f), new(5, 5.9f), new(3.9f, 7), new(1.1f, 7), new(0, 5.9f), new(0, 4.6f), new(1.7f, 4.6f), new(1.7f, 5.5f), new(3.3f, 5.5f), new(3.3f, 4.5f), new(0, 1.5f)]],
        [[new(1.1f, 0), new(3.9f, 0), new(5, 1.1f), new(5, 3), new(4.4f, 3.6f), new(5, 4.2f), new(5, 5.9f), new(3.9f, 7), new(1.1f, 7), new(0, 5.9f), new(0, 4.8f), new(1.7f, 4.8f), new(1.7f, 5.5f), new(3.3f, 5.5f), new(3.3f, 4.3f), new(1.9f, 4.3f), new(1.9f, 2.9f), new(3.3f, 2.9f), new(3.3f, 1.5f), new(1.7f, 1.5f), new(1.7f, 2.2f), new(0, 2.2f), new(0, 1.1f)]],
        [[new(2.8f, 0), new(4.4f, 0), new(4.4f, 1.4f), new(5.1f, 1.4f), new(5.1f, 2.8f), new(4.4f, 2.8f), new(4.4f, 7), new(2.6f, 7), new(0, 2.9f), new(0, 1.4f), new(2.8f, 1.4f)],
            [new(1.7f, 2.8f), new(2.8f, 4.7f), new(2.8f, 2.8f)]],
        [[new(1.1f, 0), new(3.9f, 0), new(5, 1.1f), new(5, 3.4f), new(3.9f, 4.5f), new(1.7f, 4.5f), new(1.7f, 5.5f), new(4.8f, 5.5f), new(4.8f, 7), new(0, 7), new(0, 3.1f), new(3.3f, 3.1f), new(3.3f, 1.5f), new(1.7f, 1.5f), new(1.7f, 2.2f), new(0, 2.2f), new(0, 1.1f)]],
        [[new(1.1f, 0), new(3.9f, 0), new(5, 1.1f), new(5, 3.3f), new(3.9f, 4.4f), new(1.7f, 4.4f), new(1.7f, 5.5f), new(3.3f, 5.5f), new(3.3f, 5), new(5, 5), new(5, 5.9f), new(3.9f, 7), new(1.1f, 7), new(0, 5.9f), new(0, 1.1f)],
            [new(1.7f, 1.5f), new(1.7f, 3), new(3.3f, 3), new(3.3f, 1.5f)]],
        [[new(1.2f, 0), new(3.1f, 0), new(5, 5.5f), new(5, 7), new(0, 7), new(0, 5.5f), new(3.2f, 5.5f)]],
        [[new(1.1f, 0), new(3.9f, 0), new(5, 1.1f), new(5, 3), new(4.4f, 3.6f), new(5, 4.2f), new(5, 5.9f), new(3.9f, 7), new(1.1f, 7), new(0, 5.9f), new(0, 4.2f), new(0.6f, 3.6f), new(0, 3), new(0, 1.1f)],
            [new(1.7f, 1.5f), new(1.7f, 2.9f), new(3.3f, 2.9f), new(3.3f, 1.5f)],
            [new(1.7f, 4.3f), new(1.7f, 5.5f), new(3.3f, 5.5f), new(3.3f, 4.3f)]],
        [[new(1.1f, 0), new(3.9f, 0), new(5, 1.1f), new(5, 5.9f), new(3.9f, 7), new(1.1f, 7), new(0, 5.9f), new(0, 3.7f), new(1.1f, 2.6f), new(3.3f, 2.6f), new(3.3f, 1.5f), new(1.7f, 1.5f), new(1.7f, 2), new(0, 2), new(0, 1.1f)],
            [new(1.7f, 4), new(1.7f, 5.5f), new(3.3f, 5.5f), new(3.3f, 4)]],
    ];

    /// <summary>Lays the look's number around a bearing of the orb, with a border in a second colour.</summary>
    public static void Lay(Pen pen, in Orb orb, float bearing, float height, Look look)
    {
        // Nothing is drawn for a look without a number, or when the middle of the number is turned
        // away.
        if (look.Number is not { } number || orb.Faces(bearing, height) < 0.05f)
        {
            return;
        }

        Collect(pen, orb, bearing, height, number, -pen.Ink * 1.1f);
        pen.Flush(look.NumberBorder);
        Collect(pen, orb, bearing, height, number, 0);
        pen.Flush(look.NumberColor);
    }

    private static void Collect(Pen pen, in Orb orb, float bearing, float height, int number, float aside)
    {
        // Only the last two digits count: 123 gives 2 and 3. Below 10 the leading zero is cut off,
        // so 7 stands alone.
        Span<int> digits = [number / 10 % 10, number % 10];
        if (number < 10)
        {
            digits = digits[1..];
        }

        // A mirrored view would turn the digits round; reversing their bearings as well keeps them
        // readable.
        var way = pen.View.Mirrored ? -1 : 1;
        // Half the whole width to the left, without the gap after the last digit: −2.5 for one
        // digit, −5.45 for two.
        var left = -((Step * digits.Length) - (Step - 5)) / 2;
        // The longest outline, that of the 3, has 23 corners. A longer one than 24 would not fit.
        Span<Vector2> points = stackalloc Vector2[24];
        foreach (var digit in digits)
        {
            // For two digits the middles lie 16.52 degrees to either side of the bearing, for one
            // digit right on it.
            var middle = bearing + ((left + 2.5f) * Wide * way);
            left += Step;
            // Each digit disappears by itself as it turns out of sight. The start has already
            // moved on, so the other keeps its place.
            if (orb.Faces(middle, height) < 0.22f)
            {
                continue;
            }

            foreach (var outline in s_digits[digit])
            {
                for (var k = 0; k < outline.Length; k++)
                {
                    // The middle of the grid, (2.5, 3.5), lands on the digit's middle. Corner (0,
                    // 0) lies 14 degrees aside and 23.1 below it.
                    points[k] = orb.At(middle + ((outline[k].X - 2.5f) * Wide * way), height + ((outline[k].Y - 3.5f) * Tall));
                }

                pen.Collect(points[..outline.Length], aside);
            }
        }
    }
}

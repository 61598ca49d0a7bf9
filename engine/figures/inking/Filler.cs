using System.Numerics;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>
/// Fills shapes on a piece of a film. A path costs Skia several microseconds however small it is, and a figure has hundreds of
/// shapes; here most of them take a fraction of one, without allocating anything and on any thread.
/// </summary>
internal sealed class Filler
{
    /// <summary>Each row of pixels is measured on this many lines, which smooths the edges of a hull.</summary>
    private const int Lines = 8;

    private static readonly Vector256<float> s_lineSteps = Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7) / Lines;

    private readonly Outline _outline = new();
    private float[] _left = [];
    private float[] _right = [];
    private FilmPiece _film;

    public void Begin(in FilmPiece film)
    {
        _film = film;
        _outline.Begin(film.Width, film.Height);
        var lines = (film.Height + 1) * Lines;
        if (_left.Length < lines)
        {
            (_left, _right) = (new float[lines], new float[lines]);
        }
    }

    /// <summary>Fills a convex polygon, given by its outermost point in each direction of a compass.</summary>
    public void FillHull(ReadOnlySpan<Vector2> hull, SKColor colour)
    {
        var (top, bottom) = Measure(hull);
        var paint = FilmPiece.Pixel(colour);
        for (var y = top; y < bottom; y++)
        {
            var left = Vector256.Create(_left, y * Lines);
            var right = Vector256.Create(_right, y * Lines);
            var (outerLeft, innerLeft) = Range(left);
            var (innerRight, outerRight) = Range(right);
            var row = _film.Row(y);
            var from = Math.Clamp((int)outerLeft, 0, row.Length);
            var to = Math.Clamp((int)outerRight + 1, from, row.Length);
            var solidFrom = Math.Clamp((int)innerLeft + 1, from, to);
            var solidTo = Math.Clamp((int)innerRight, solidFrom, to);
            for (var x = from; x < solidFrom; x++)
            {
                Mix(ref row[x], paint, Covered(left, right, x));
            }

            row[solidFrom..solidTo].Fill(paint);
            for (var x = solidTo; x < to; x++)
            {
                Mix(ref row[x], paint, Covered(left, right, x));
            }
        }
    }

    /// <summary>
    /// Adds any polygon to the shape in hand; where two overlap they must run the same way round, else they cut a hole.
    /// </summary>
    public void Collect(ReadOnlySpan<Vector2> polygon) => _outline.Add(polygon);

    /// <summary>Fills the shape in hand.</summary>
    public void FillCollected(SKColor colour) => FillCollected(new PlainPaint(FilmPiece.Pixel(colour)));

    /// <summary>Fills the shape in hand: with the lit tone inside the light, with the shade outside.</summary>
    public void FillCollected(Tone tone, in Disc light) => FillCollected(new LitPaint(tone, light));

    private void FillCollected<T>(T paint)
        where T : struct, IPaint
    {
        var area = _outline.Area;
        for (var y = area.Top; y < area.Bottom; y++)
        {
            var row = _film.Row(y);
            var changes = _outline.Row(y);
            var covered = 0f;
            for (var x = area.Left; x < area.Right; x++)
            {
                covered += changes[x];
                changes[x] = 0;
                var share = (uint)(MathF.Min(MathF.Abs(covered), 1) * 256);
                if (share > 0)
                {
                    Mix(ref row[x], paint.At(x, y), share);
                }
            }
        }

        _outline.Reset();
    }

    /// <summary>Notes where each line enters and leaves the hull, and returns the rows it touches.</summary>
    private (int Top, int Bottom) Measure(ReadOnlySpan<Vector2> hull)
    {
        // The points follow the compass: the outermost ones are a quarter apart, beginning with the right.
        var quarter = hull.Length / 4;
        var first = Math.Clamp(LineAt(hull[3 * quarter].Y), 0, _film.Height * Lines);
        var end = Math.Clamp(LineAt(hull[quarter].Y), first, _film.Height * Lines);
        if (first == end)
        {
            return (0, 0);
        }

        var (top, bottom) = (first / Lines, (end + Lines - 1) / Lines);
        Trace(_right, hull, 1, first, end);
        Trace(_left, hull, -1, first, end);
        Skip(top * Lines, first);
        Skip(end, bottom * Lines);
        return (top, bottom);
    }

    private void Skip(int first, int end)
    {
        for (var line = first; line < end; line++)
        {
            (_left[line], _right[line]) = (_film.Width, 0);
        }
    }

    /// <summary>Follows one side of the hull from its top to its bottom, and may write a few lines more.</summary>
    private static void Trace(float[] side, ReadOnlySpan<Vector2> hull, int step, int first, int end)
    {
        var i = 3 * hull.Length / 4;
        for (var line = first; line < end;)
        {
            var upper = hull[i];
            i += step;
            if (i == hull.Length)
            {
                i = 0;
            }

            var lower = hull[i];
            var until = Math.Min(LineAt(lower.Y), end);
            if (until <= line)
            {
                continue;
            }

            var slope = (lower.X - upper.X) / (lower.Y - upper.Y);
            var x = upper.X + ((((line + 0.5f) / Lines) - upper.Y) * slope);
            for (; line < until; line += Lines, x += slope)
            {
                (Vector256.Create(x) + (s_lineSteps * slope)).CopyTo(side, line);
            }

            line = until;
        }
    }

    /// <summary>The first line whose middle lies below a height.</summary>
    private static int LineAt(float y) => (int)MathF.Ceiling((y * Lines) - 0.5f);

    private static (float Least, float Most) Range(Vector256<float> v)
    {
        var low = Vector128.Min(v.GetLower(), v.GetUpper());
        var high = Vector128.Max(v.GetLower(), v.GetUpper());
        low = Vector128.Min(low, Vector128.Shuffle(low, Vector128.Create(2, 3, 0, 1)));
        high = Vector128.Max(high, Vector128.Shuffle(high, Vector128.Create(2, 3, 0, 1)));
        return (MathF.Min(low[0], low[1]), MathF.Max(high[0], high[1]));
    }

    /// <summary>How much of a pixel the lines cover, of 256.</summary>
    private static uint Covered(Vector256<float> left, Vector256<float> right, int x)
    {
        var covered = Vector256.Min(right, Vector256.Create(x + 1f)) - Vector256.Max(left, Vector256.Create((float)x));
        return (uint)(Vector256.Sum(Vector256.Max(covered, Vector256<float>.Zero)) * (256f / Lines));
    }

    /// <summary>Lays the paint over a pixel, as thickly as it is covered.</summary>
    private static void Mix(ref uint pixel, uint paint, uint share)
    {
        var rest = 256 - share;
        var even = ((((paint & 0xFF00FF) * share) + ((pixel & 0xFF00FF) * rest)) >> 8) & 0xFF00FF;
        var odd = ((((paint >> 8) & 0xFF00FF) * share) + (((pixel >> 8) & 0xFF00FF) * rest)) & 0xFF00FF00;
        pixel = even | odd;
    }

    /// <summary>Gives the colour of a pixel. As a structure it costs no call.</summary>
    private interface IPaint
    {
        uint At(int x, int y);
    }

    private readonly struct PlainPaint(uint colour) : IPaint
    {
        public uint At(int x, int y) => colour;
    }

    private readonly struct LitPaint(Tone tone, Disc light) : IPaint
    {
        public uint At(int x, int y) => FilmPiece.Pixel(Tone.Mix(tone.Shade, tone.Lit, light.Covers(x + 0.5f, y + 0.5f)));
    }
}

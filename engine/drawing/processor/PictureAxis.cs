using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Which column or row of a picture lies at each place of an object.</summary>
internal readonly record struct PictureAxis
{
    /// <summary>The place in the picture, in its pixels, that lies at the object's 0.</summary>
    public float Offset { get; init; }

    /// <summary>Pixels of the picture for each unit.</summary>
    public float Scale { get; init; }

    /// <summary>The first pixel that may be shown.</summary>
    public int First { get; init; }

    /// <summary>The last one; it lies behind the first.</summary>
    public int Last { get; init; }

    public SKShaderTileMode Beyond { get; init; }

    /// <summary>Nothing is stretched more than the rest.</summary>
    public bool IsEven => !IsSliced;

    private bool IsSliced { get; init; }

    private Stretch Middle { get; init; }

    /// <summary>The pixels from first to end cover the places between from and to.</summary>
    public static PictureAxis Even(float from, float to, float first, float end, SKShaderTileMode beyond = SKShaderTileMode.Clamp)
    {
        var scale = (end - first) / (to - from);
        return new PictureAxis
        {
            Offset = first - (from * scale),
            Scale = scale,
            First = (int)MathF.Floor(first + 0.01f),
            Last = (int)MathF.Ceiling(end - 0.01f) - 1,
            Beyond = beyond,
        };
    }

    /// <summary>The pixels outside the middle keep their scale, as long as there is room for them.</summary>
    public static PictureAxis Sliced(float from, float to, int length, (int First, int End) middle, float scale)
    {
        var borders = length - middle.End + middle.First;
        scale = Math.Max(scale, borders / (to - from));
        var (begin, end) = (from + (middle.First / scale), to - ((length - middle.End) / scale));
        var inside = (middle.End - middle.First) / Math.Max(end - begin, 0.001f);
        var leap = length - ((to - from) * scale);
        return new PictureAxis
        {
            Offset = -from * scale,
            Scale = scale,
            Last = length - 1,
            IsSliced = true,
            Middle = new Stretch(begin, end, inside, middle.First + 0.5f, middle.End - 0.5f, leap),
        };
    }

    /// <summary>For each place the nearer of the two pixels that it lies between, and the other one's share, of 256.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector<int> Find(Vector<float> places, out Vector<int> shares)
    {
        var at = (places * Scale) + new Vector<float>(Offset);
        if (!IsEven)
        {
            at = Middle.Apply(places, at);
        }
        else if (Beyond != SKShaderTileMode.Clamp)
        {
            at = Fold(at);
        }

        at = Vector.ClampNative(at - new Vector<float>(0.5f), new Vector<float>(First), new Vector<float>(Last));
        var fine = Vector.ConvertToInt32Native((at * 256) + new Vector<float>(0.5f));
        var pixels = Vector.Clamp(fine >> 8, new Vector<int>(First), new Vector<int>(Last - 1));
        shares = fine - (pixels << 8);
        return pixels;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Vector<float> Fold(Vector<float> at)
    {
        float length = Last + 1;
        var period = Beyond == SKShaderTileMode.Mirror ? 2 * length : length;
        at -= Vector.Floor(at * (1 / period)) * period;
        return new Vector<float>(length) - Vector.Abs(at - new Vector<float>(length));
    }

    /// <summary>Between two places the picture has another scale, and behind them it goes on so many pixels later.</summary>
    private readonly record struct Stretch(float From, float To, float Scale, float Least, float Most, float Leap)
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Vector<float> Apply(Vector<float> places, Vector<float> even)
        {
            var inside = ((places - new Vector<float>(From)) * Scale) + new Vector<float>(Least - 0.5f);
            inside = Vector.ClampNative(inside, new Vector<float>(Least), new Vector<float>(Most));
            var later = Vector.ConditionalSelect(
                Vector.LessThan(places, new Vector<float>(To)), inside, even + new Vector<float>(Leap));
            return Vector.ConditionalSelect(Vector.LessThan(places, new Vector<float>(From)), even, later);
        }
    }
}

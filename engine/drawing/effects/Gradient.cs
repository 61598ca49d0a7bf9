using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// Tints the picture or text of the same object from one colour to another. Disabled it has no effect.
/// </summary>
public class Gradient : Component
{
    /// <summary>The colour at the top, or where <see cref="Turn"/> takes it.</summary>
    public Color From
    {
        get;
        set => Set(ref field, value);
    } = Color.White;

    /// <summary>The colour at the other end.</summary>
    public Color To
    {
        get;
        set => Set(ref field, value);
    } = Color.White;

    /// <summary>Direction in degrees, counted against the clock: 0 runs from top to bottom, 90 from left to right.</summary>
    public float Turn
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Stretches the direction with the area: 45 always runs from corner to corner.</summary>
    public bool Stretches
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Where the first colour ends, as a share of the way.</summary>
    public float Begin
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Where the second colour begins, as a share of the way.</summary>
    public float End
    {
        get;
        set => Set(ref field, value);
    } = 1;

    /// <summary>Alphas along the way beside those of the colours, as pairs of share and alpha; none are needed.</summary>
    public IReadOnlyList<Vector2> AlphaKeys
    {
        get;
        set => Set(ref field, value);
    } = [];

    internal int Version { get; private set; }

    /// <summary>The colours over an area.</summary>
    internal SKShader MakeShader(SKRect area)
    {
        var (start, end) = WayOver(area);

        // Hardly any has keys. The sorting takes some ms to compile, which a screen that opens would wait for.
        float[] places = AlphaKeys.Count == 0 && Begin < End ? [Begin, End]
            : [.. AlphaKeys.Select(static key => key.X).Append(Begin).Append(End).Order().Distinct()];
        var colors = Array.ConvertAll(places, place => (SKColorF)ColorAt(place));
        return SKShader.CreateLinearGradient(start, end, colors, null, places, SKShaderTileMode.Clamp);
    }

    /// <summary>Multiplies all that a painter has drawn by the colours over an area.</summary>
    internal void Tint(Painter painter, SKRect area)
    {
        const int Shades = 512;
        const float Far = 10_000;

        // Two equal rows of all shades, laid along the way and stretched far beyond it.
        Span<uint> strip = stackalloc uint[2 * Shades];
        for (var shade = 0; shade < Shades; shade++)
        {
            strip[shade] = strip[Shades + shade] = Pixels.Pack(ColorAt((shade + 0.5f) / Shades), isRedFirst: false);
        }

        using var shades = SKImage.FromPixelCopy(new SKImageInfo(Shades, 2, SKColorType.Bgra8888), MemoryMarshal.AsBytes(strip));
        var (start, end) = WayOver(area);
        var way = end - start;
        painter.Placing.Save();
        painter.Placing.Concat(new SKMatrix(way.X, -way.Y, start.X, way.Y, way.X, start.Y, 0, 0, 1));
        var pattern = PlacedPicture.Pattern(Pixels.Of(shades), SKRect.Create(1, 1), SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp);
        var isStamped = painter.TryStamp(pattern, new SKRect(-Far, -Far, Far, Far), SKBlendMode.Modulate, smoothsEdges: false);
        painter.Placing.Restore();
        painter.End();
        if (!isStamped)
        {
            using var shader = MakeShader(area);
            using var paint = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = shader };
            painter.Canvas.DrawPaint(paint);
        }
    }

    private (SKPoint Start, SKPoint End) WayOver(SKRect area)
    {
        var turn = Turn * MathF.PI / 180;
        var way = new SKPoint(MathF.Sin(turn), MathF.Cos(turn));
        if (Stretches)
        {
            // Across the lines of one colour, which are turned the other way by stretching.
            way = new SKPoint(way.X * area.Height, way.Y * area.Width);
            way = new SKPoint(way.X / way.Length, way.Y / way.Length);
        }

        var half = ((Math.Abs(way.X) * area.Width) + (Math.Abs(way.Y) * area.Height)) / 2;
        var (middle, reach) = (new SKPoint(area.MidX, area.MidY), new SKPoint(way.X * half, way.Y * half));
        return (middle - reach, middle + reach);
    }

    private Color ColorAt(float place)
    {
        var share = End > Begin ? Math.Clamp((place - Begin) / (End - Begin), 0, 1) : place < Begin ? 0 : 1;
        return Color.Lerp(From, To, share) * new Color(1, 1, 1, AlphaAt(place));
    }

    private float AlphaAt(float place)
    {
        var keys = AlphaKeys;
        for (var i = 0; i < keys.Count; i++)
        {
            if (place <= keys[i].X)
            {
                var before = keys[Math.Max(i - 1, 0)];
                var way = keys[i].X - before.X;
                return way <= 0 ? keys[i].Y : before.Y + ((keys[i].Y - before.Y) * (place - before.X) / way);
            }
        }

        return keys.Count == 0 ? 1 : keys[^1].Y;
    }

    private void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Version++;
        }
    }
}

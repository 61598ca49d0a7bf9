using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>Even directions around the circle, clockwise on the screen: few for small shapes, many for large ones.</summary>
internal sealed class Compass
{
    public const int Most = 72;

    private static readonly Compass s_coarse = new(16);
    private static readonly Compass s_medium = new(24);
    private static readonly Compass s_fine = new(40);
    private static readonly Compass s_finest = new(Most);

    private Compass(int count)
    {
        X = [.. Enumerable.Range(0, count).Select(i => MathF.Cos(i * MathF.Tau / count))];
        Y = [.. Enumerable.Range(0, count).Select(i => MathF.Sin(i * MathF.Tau / count))];
        Ways = [.. X.Zip(Y, static (x, y) => new Vector2(x, y))];
    }

    public float[] X { get; }

    public float[] Y { get; }

    public Vector2[] Ways { get; }

    /// <summary>The one that suits the largest of some discs.</summary>
    public static Compass For(ReadOnlySpan<Disc> discs)
    {
        var size = 0f;
        foreach (ref readonly var disc in discs)
        {
            size = MathF.Max(size, disc.Xx + disc.Yy);
        }

        return size switch
        {
            < 100 => s_coarse,
            < 1000 => s_medium,
            < 6000 => s_fine,
            _ => s_finest,
        };
    }

    /// <summary>The one with so many directions.</summary>
    public static Compass For(int count) => count switch
    {
        16 => s_coarse,
        24 => s_medium,
        40 => s_fine,
        _ => s_finest,
    };
}

using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>
/// A part of a cut-out figure: it carries others, shows a picture, or both. Degrees count to the left, y goes up.
/// </summary>
/// <param name="Name">What motions, skins and code call it.</param>
internal sealed record CutoutPart(string Name)
{
    /// <summary>The index of the part that it hangs on; −1 for the figure itself.</summary>
    public int Parent { get; init; } = -1;

    /// <summary>What it shows by itself; null for nothing.</summary>
    public string? Picture { get; init; }

    /// <summary>Relative to the parent.</summary>
    public Vector2 Place { get; init; }

    public float Turn { get; init; }

    public float Scale { get; init; } = 1;

    /// <summary>The point of the picture that lies on the part's place, as shares from its lower left corner.</summary>
    public Vector2? Held { get; init; }

    /// <summary>How the picture meets what is drawn already.</summary>
    public SKBlendMode Blend { get; init; } = SKBlendMode.SrcOver;
}

/// <summary>What motions change of a part, by the order of the values in a pose.</summary>
internal enum CutoutValue
{
    /// <summary>Units away from the place that the part has by itself.</summary>
    X,
    Y,

    /// <summary>Degrees more than it is turned by itself.</summary>
    Turn,
    ScaleX,
    ScaleY,
    Alpha,
    Red,
    Green,
    Blue,

    /// <summary>Which of the figure's pictures it shows; 0 for that of the skin.</summary>
    Picture,
}

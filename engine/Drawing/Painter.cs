using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>What a <see cref="Visual"/> draws with.</summary>
public sealed class Painter
{
    /// <summary>The canvas, already moved, turned and scaled to the object's own coordinates.</summary>
    public SKCanvas Canvas { get; internal set; } = null!;

    /// <summary>The object's colour times that of all groups above it: everything drawn is multiplied by it.</summary>
    public Color Tint { get; internal set; } = Color.White;

    /// <summary>How many pixels of the window one unit of the object takes: pictures are prepared for that size.</summary>
    public float PixelsPerUnit { get; internal set; } = 1;
}

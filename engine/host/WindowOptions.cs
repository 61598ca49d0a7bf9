using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>What a <see cref="GameWindow"/> shall be like.</summary>
public sealed record WindowOptions(string Title)
{
    public Texture? Icon { get; init; }

    /// <summary>Its size on the desktop; null takes the last one.</summary>
    public SKSizeI? Size { get; init; }

    /// <summary>Whether OpenGL draws, if there is any; null takes it where a real graphics card stands behind it.</summary>
    public bool? UsesOpenGl { get; init; }

    /// <summary>Only makes pictures and shows them nowhere, so that no display is needed.</summary>
    public bool IsOffscreen { get; init; }

    /// <summary>
    /// Shows pictures as the display can take them. Off, each one is finished before the next begins: then time tells what
    /// it costs.
    /// </summary>
    public bool WaitsForDisplay { get; init; } = true;
}

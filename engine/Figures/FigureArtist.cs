using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Draws one figure, and keeps what it needs for the next time.</summary>
public abstract class FigureArtist : IDisposable
{
    /// <param name="canvas">Its origin is the figure's own: for people the ground below them.</param>
    /// <param name="state">How the figure stands.</param>
    /// <param name="spot">How it is looked at.</param>
    /// <param name="paint">Tints and fades the whole figure; none leaves it as it is.</param>
    public abstract void Draw(SKCanvas canvas, FigureState state, in FigureSpot spot, SKPaint? paint);

    public virtual void Dispose()
    {
    }
}

/// <summary>How a figure is looked at.</summary>
/// <param name="Size">Units of the canvas that a body is tall.</param>
/// <param name="Pitch">How steeply the viewer looks down, in degrees.</param>
/// <param name="Mirrored">Left and right are exchanged: a left-handed player.</param>
public readonly record struct FigureSpot(float Size, float Pitch = 10, bool Mirrored = false);

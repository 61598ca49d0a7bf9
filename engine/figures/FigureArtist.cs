using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Draws one figure, and keeps what it needs for the next time.</summary>
internal abstract class FigureArtist : IDisposable
{
    /// <summary>Whether any of it lay on the canvas when it was drawn last.</summary>
    public virtual bool IsInSight => true;

    /// <param name="painter">Stands at the figure's own place: for people on the ground below them.</param>
    /// <param name="state">How the figure stands.</param>
    /// <param name="view">How it is looked at.</param>
    public abstract void Draw(Painter painter, FigureState state, in FigureView view);

    /// <inheritdoc cref="Visual.BeginPicture"/>
    public virtual int BeginPicture(in SKMatrix place, float pixelsPerUnit, FigureState state, in FigureView view) => 0;

    /// <inheritdoc cref="Visual.PaintPiece"/>
    public virtual void PaintPiece(int piece, FigureState state)
    {
    }

    /// <summary>For artists that keep pictures of their own.</summary>
    public virtual void Dispose()
    {
    }
}

/// <summary>How a figure is looked at.</summary>
/// <param name="Pitch">How steeply the viewer looks down, in degrees.</param>
/// <param name="Mirrored">Left and right are exchanged.</param>
internal readonly record struct FigureView(float Pitch, bool Mirrored);

namespace LateInnings.Engine.Figures;

/// <summary>The way of some values of a pose over a motion.</summary>
internal abstract class FigureCurve
{
    /// <summary>The time of its last key.</summary>
    public abstract float End { get; }

    public abstract bool Moves(int channel);

    /// <summary>Writes its values into a pose.</summary>
    public abstract void Sample(float time, Span<float> pose);
}

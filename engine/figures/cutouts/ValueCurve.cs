/*
 * Writes one curve's value at a time into a single channel of a pose.
 */
namespace LateInnings.Engine.Figures;

/// <summary>The way of one value.</summary>
internal sealed class ValueCurve(int channel, Curve curve) : FigureCurve
{
    public override float End => curve.Length;

    public override bool Moves(int other) => other == channel;

    /// <summary>
    /// Replaces rather than adds; other channels stay untouched.
    /// </summary>
    public override void Sample(float time, Span<float> pose) => pose[channel] = curve.At(time);
}

namespace LateInnings.Engine.Figures;

/// <summary>A curve that begins anew at its end, however long the motion is that it belongs to.</summary>
internal sealed class RoundCurve(FigureCurve round) : FigureCurve
{
    public override float End => 0;

    public override bool Moves(int channel) => round.Moves(channel);

    public override void Sample(float time, Span<float> pose) => round.Sample(time % round.End, pose);
}

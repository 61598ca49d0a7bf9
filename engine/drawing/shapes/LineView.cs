using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A line through places of the world, in any depth, with a width and a colour at each end.</summary>
public sealed class LineView : Visual
{
    private readonly Ribbon _ribbon = new();

    public LineView() => TakesTouches = false;

    /// <summary>The places in the world, or in the object's own coordinates.</summary>
    public IReadOnlyList<Vector3> Points
    {
        get;
        set => Set(ref field, value);
    } = [];

    /// <summary>The places don't move with the object.</summary>
    public bool IsInWorld
    {
        get;
        set => Set(ref field, value);
    } = true;

    public float StartWidth
    {
        get;
        set => Set(ref field, value);
    } = 1;

    public float EndWidth
    {
        get;
        set => Set(ref field, value);
    } = 1;

    public Color StartColor
    {
        get;
        set => Set(ref field, value);
    } = Color.White;

    public Color EndColor
    {
        get;
        set => Set(ref field, value);
    } = Color.White;

    protected internal override SKRect Bounds => SKRect.Empty;

    protected internal override bool IsFlat => false;

    protected internal override void Draw(Painter painter)
    {
        _ribbon.Begin();
        for (var i = 0; i < Points.Count; i++)
        {
            var share = i / Math.Max(1f, Points.Count - 1);
            _ribbon.Add(
                painter,
                IsInWorld ? Points[i] : Node.ToWorldPoint(Points[i]),
                StartWidth + ((EndWidth - StartWidth) * share),
                Color.Lerp(StartColor, EndColor, share));
        }

        _ribbon.Draw(painter);
    }
}

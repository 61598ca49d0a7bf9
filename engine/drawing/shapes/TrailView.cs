using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>The way that its object took in the last moments, drawn as a band that thins out.</summary>
public sealed class TrailView : Visual
{
    private readonly Ribbon _ribbon = new();
    private readonly List<(Vector3 Place, double Time)> _places = [];

    public TrailView() => TakesTouches = false;

    /// <summary>Seconds of game time that a place stays.</summary>
    public float Lifetime { get; set; } = 0.5f;

    /// <summary>Width at the object.</summary>
    public float StartWidth { get; set; } = 1;

    /// <summary>Width where the trail ends.</summary>
    public float EndWidth { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.Clear;

    protected internal override SKRect Bounds => SKRect.Empty;

    protected internal override bool IsFlat => false;

    /// <summary>Forgets the way so far, as after a jump to another place.</summary>
    public void Clear() => _places.Clear();

    protected internal override void SwitchedOn() => Clear();

    protected internal override void Animate()
    {
        var gone = 0;
        while (gone < _places.Count && Clock.Now - _places[gone].Time > Lifetime)
        {
            gone++;
        }

        _places.RemoveRange(0, gone);
        var place = Node.Position;
        if (_places.Count == 0 || _places[^1].Place != place)
        {
            _places.Add((place, Clock.Now));
        }

        LooksChanged();
    }

    protected internal override void Draw(Painter painter)
    {
        _ribbon.Begin();
        for (var i = _places.Count - 1; i >= 0; i--)
        {
            // A trail that has just begun is short, and thins out all the same.
            var age = Math.Clamp((float)((Clock.Now - _places[i].Time) / Lifetime), 1 - (i / Math.Max(_places.Count - 1f, 1)), 1);
            _ribbon.Add(
                painter, _places[i].Place, StartWidth + ((EndWidth - StartWidth) * age), Color.Lerp(StartColor, EndColor, age));
        }

        _ribbon.Draw(painter);
    }
}

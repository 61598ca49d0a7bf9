using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Collects placed glyphs, whatever faces they come from, into something that can be drawn at once.</summary>
internal sealed class LetterBuilder(float size, int weight, bool italic) : IDisposable
{
    private readonly SKTextBlobBuilder _builder = new();
    private readonly List<ushort> _ids = [];
    private readonly List<SKPoint> _places = [];
    private Face? _face;
    private bool _isForeign;
    private bool _isEmpty = true;

    public void Add(ShapedText.Glyph glyph, float x, float y)
    {
        if (!ReferenceEquals(glyph.Face, _face))
        {
            EndRun();
            (_face, _isForeign) = (glyph.Face, glyph.IsForeign);
        }

        _ids.Add(glyph.Id);
        _places.Add(new SKPoint(x, y));
    }

    /// <summary>What was added since the last call; null when that is nothing.</summary>
    public SKTextBlob? Build()
    {
        EndRun();
        _face = null;
        var letters = _isEmpty ? null : _builder.Build();
        _isEmpty = true;
        return letters;
    }

    public void Dispose() => _builder.Dispose();

    private void EndRun()
    {
        if (_ids.Count == 0)
        {
            return;
        }

        using var font = new SKFont(_face!.Typeface, size)
        {
            Subpixel = true,
            Hinting = SKFontHinting.None,
            LinearMetrics = true,
        };
        if (_isForeign)
        {
            // A face found on the machine has one weight and no slant: both are made here.
            font.Embolden = weight >= 600 && _face.Weight < 600;
            font.SkewX = italic && !_face.IsItalic ? -0.2f : 0;
        }

        _builder.AddPositionedRun(_ids.ToArray(), font, _places.ToArray());
        _ids.Clear();
        _places.Clear();
        _isEmpty = false;
    }
}

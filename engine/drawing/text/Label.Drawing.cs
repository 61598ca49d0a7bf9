using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

public partial class Label
{
    private readonly List<Part> _parts = [];
    private ShapedText? _shaped;
    private List<(int From, Color? Color)> _colors = [];
    private TextLayout? _layout;
    private Vector2 _room;
    private Vector2 _corner;
    private SKShader? _gradient;
    private int _gradientVersion;
    private bool _overflows;

    /// <summary>The size that the text needs without breaking lines by itself.</summary>
    public Vector2 PreferredSize => new TextLayout(Shaped, Style, Size, float.PositiveInfinity).Extent;

    /// <summary>The height that the text needs in the rectangle's present width.</summary>
    public float PreferredHeight => HeightAt(Node.Box.Width);

    /// <summary>Number of lines as they are shown.</summary>
    public int LineCount => Layout.Lines.Count;

    /// <summary>Distance of two lines as they are shown.</summary>
    public float LineHeight => Layout.LineHeight;

    /// <summary>The letters' size as they are shown: smaller than wanted when the text was made to fit.</summary>
    public float ShownSize => Layout.Size;

    /// <summary>The whole text doesn't fit its rectangle, not even at its smallest size.</summary>
    public bool Overflows => Layout is not null && _overflows;

    /// <summary>The letters as they are shown: without marks, and shortened if need be.</summary>
    public string ShownText => Layout.Text.Text;

    protected internal override SKRect Bounds
    {
        get
        {
            // Letters may hang out of the rectangle, and lines that don't fit surely do.
            var extent = Layout.Extent;
            var margin = Size + OutlineWidth + Math.Abs(ShadowOffset.X) + Math.Abs(ShadowOffset.Y);
            return SKRect.Inflate(
                SKRect.Union(base.Bounds, new SKRect(_corner.X, _corner.Y, _corner.X + _room.X, _corner.Y + extent.Y)),
                margin + Math.Max(0, extent.X - _room.X),
                margin);
        }
    }

    private TextStyle Style => new(Size, SmallestSize, Wraps, LineSpacing, LetterSpacing);

    private ShapedText Shaped
    {
        get
        {
            if (_shaped is null)
            {
                var text = Text.Replace("\r", "");
                (text, _colors) = ReadsTags ? TextTags.Read(text) : (text, []);
                _shaped = new ShapedText(IsUpperCase ? text.ToUpperInvariant() : text, Font!, Weight, IsItalic);
            }

            return _shaped;
        }
    }

    /// <summary>The lines in the present rectangle.</summary>
    private TextLayout Layout
    {
        get
        {
            var room = Node.HasBox ? Node.Box.Size : Vector2.Zero;
            if (_layout is null || room != _room)
            {
                _room = room;
                _layout = TextLayout.Fit(Shaped, Style, room);
                _layout = EvensLines && Wraps ? _layout.Evened() : _layout;
                _overflows = room.X > 0 && (Wraps ? _layout.Extent.Y > room.Y + (Size / 2) : _layout.Extent.X > room.X + 1);
                if (_overflows && SmallestSize > 0 && !Wraps && _layout.Lines.Count == 1)
                {
                    _layout = Shorten(_layout, room.X);
                }

                PlaceParts(_layout);
            }

            return _layout;
        }
    }

    /// <summary>The height that the text needs in a width, lines broken if it does so.</summary>
    public float HeightAt(float width) =>
        new TextLayout(Shaped, Style, Size, Wraps ? width : float.PositiveInfinity).Extent.Y;

    /// <summary>
    /// Upper left corner of a character as it is shown, in the object's own coordinates. Marks don't count as characters.
    /// </summary>
    public Vector2 GetCharacterPlace(int index)
    {
        var (layout, glyphs) = (Layout, Layout.Text.Glyphs);
        var line = 0;
        while (line < layout.Lines.Count - 1 && Shaped.CharacterAt(layout.Lines[line + 1].First) <= index)
        {
            line++;
        }

        // Blanks that end a line have places too: a caret stands behind them.
        var end = line < layout.Lines.Count - 1 ? layout.Lines[line + 1].First : glyphs.Count;
        var glyph = layout.Lines[line].First;
        while (glyph < end && glyphs[glyph].Character < index)
        {
            glyph++;
        }

        var place = LineCorner(layout, line);
        return new Vector2(place.X + layout.Start(glyph) - layout.Start(layout.Lines[line].First), -place.Y);
    }

    protected internal override void Draw(Painter painter)
    {
        _ = Layout;
        var gradient = Get<Gradient>() is { IsRunning: true } found ? found : null;
        if (_parts.Count > 0 && !TryShowPicture(painter, gradient))
        {
            painter.RoundPlace();
            DrawText(painter, gradient);
        }
    }

    protected internal override void Destroyed()
    {
        ForgetParts();
        _picture?.Dispose();
        (_layout, _picture) = (null, null);
    }

    private void DrawText(Painter painter, Gradient? gradient)
    {
        if (ShadowOffset != Vector2.Zero && ShadowColor.A > 0)
        {
            var at = new Vector2(ShadowOffset.X, -ShadowOffset.Y);
            DrawOutline(painter, at, ShadowColor);
            DrawLetters(painter, at, ShadowColor);
        }

        DrawOutline(painter, Vector2.Zero, StandInOutline ?? OutlineColor);
        DrawLetters(painter, Vector2.Zero, null, gradient is null ? null : ShaderOf(gradient));
    }

    private void SetText<T>(ref T field, T value)
    {
        var before = LooksVersion;
        Set(ref field, value);
        if (LooksVersion != before)
        {
            _shaped = null;
            _layout = null;
            SizeChanged();
        }
    }

    /// <summary>As much of the line as fits before a "…".</summary>
    private TextLayout Shorten(TextLayout whole, float width)
    {
        var dots = new TextLayout(new ShapedText("…", Font!, Weight, IsItalic), Style, whole.Size, float.PositiveInfinity);
        var glyphs = 0;
        while (whole.Start(glyphs + 1) + dots.Extent.X <= width && glyphs < Shaped.Glyphs.Count)
        {
            glyphs++;
        }

        var text = new ShapedText(Shaped.Text[..Shaped.CharacterAt(glyphs)].TrimEnd() + "…", Font!, Weight, IsItalic);
        return new TextLayout(text, Style, whole.Size, float.PositiveInfinity);
    }

    private void DrawOutline(Painter painter, Vector2 at, Color color)
    {
        if (OutlineWidth <= 0)
        {
            return;
        }

        var paint = painter.Paint(color);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.StrokeWidth = OutlineWidth;
        foreach (var part in _parts)
        {
            painter.Canvas.DrawText(part.Letters, at.X, at.Y, paint);
        }
    }

    private void DrawLetters(Painter painter, Vector2 at, Color? color, SKShader? gradient = null)
    {
        foreach (var part in _parts)
        {
            var paint = painter.Paint(color ?? part.Color ?? Color.White);
            if (gradient is not null && part.Color is null)
            {
                paint = painter.PicturePaint();
                paint.Shader = gradient;
            }

            painter.Canvas.DrawText(part.Letters, at.X, at.Y, paint);
        }
    }

    /// <summary>A gradient colours the letters and leaves their outline; it runs over the lines, not over empty space.</summary>
    private SKShader ShaderOf(Gradient gradient)
    {
        if (_gradient is null || _gradientVersion != gradient.Version)
        {
            _gradient?.Dispose();
            var extent = _layout!.Extent;
            _gradient = gradient.MakeShader(SKRect.Create(_corner.X + ((_room.X - extent.X) / 2), _corner.Y, extent.X, extent.Y));
            _gradientVersion = gradient.Version;
        }

        return _gradient;
    }

    private Vector2 LineCorner(TextLayout layout, int line)
    {
        var spare = _room.X - layout.Lines[line].Width;
        var x = Align switch
        {
            TextAlign.Left => 0,
            TextAlign.Right => spare,
            _ => spare / 2,
        };
        return new Vector2(_corner.X + x, _corner.Y + (line * layout.LineHeight));
    }

    /// <summary>Makes the letters ready for drawing: one part for each colour.</summary>
    private void PlaceParts(TextLayout layout)
    {
        ForgetParts();
        var spare = _room.Y - layout.Extent.Y;
        var top = VerticalAlign switch
        {
            VerticalAlign.Top => 0,
            VerticalAlign.Bottom => spare,
            _ => spare / 2,
        };
        var min = Node.HasBox ? Node.Box.LocalMin : Vector2.Zero;
        _corner = new Vector2(min.X, top - min.Y - _room.Y);

        using var builder = new LetterBuilder(layout.Size, Weight, IsItalic);
        Color? color = null;
        var nextColor = 0;
        for (var line = 0; line < layout.Lines.Count; line++)
        {
            var (first, end, _) = layout.Lines[line];
            var corner = LineCorner(layout, line);
            var baseline = corner.Y + (layout.Text.Ascent * layout.Size);
            for (var i = first; i < end; i++)
            {
                var glyph = layout.Text.Glyphs[i];
                while (nextColor < _colors.Count && _colors[nextColor].From <= glyph.Character)
                {
                    AddPart(builder, color);
                    color = _colors[nextColor++].Color;
                }

                builder.Add(glyph, corner.X + layout.Start(i) - layout.Start(first), baseline + (glyph.Y * layout.Size));
            }
        }

        AddPart(builder, color);
    }

    private void AddPart(LetterBuilder builder, Color? color)
    {
        if (builder.Build() is { } letters)
        {
            _parts.Add(new Part(letters, color));
        }
    }

    private void ForgetParts()
    {
        _parts.ForEach(static part => part.Letters.Dispose());
        _parts.Clear();
        _gradient?.Dispose();
        _gradient = null;
    }

    private readonly record struct Part(SKTextBlob Letters, Color? Color);
}

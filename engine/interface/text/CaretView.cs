/*
 * Paints over a label the marks that InputField.ShowCaret sets as character indexes; Draw asks the
 * label where those characters stand and turns the answers into rectangles.
 */
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Draws caret, selection and the line under what an input method composes over the label on the same object.</summary>
internal sealed class CaretView : Visual
{
    public const float Thickness = 3;

    public CaretView() => TakesTouches = false;

    /// <summary>Before which character the caret stands; below 0 it isn't shown.</summary>
    public int Caret
    {
        get;
        set => Set(ref field, value);
    } = -1;

    public (int Start, int End) Selection
    {
        get;
        set => Set(ref field, value);
    }

    public (int Start, int End) Composition
    {
        get;
        set => Set(ref field, value);
    }

    protected internal override void Draw(Painter painter)
    {
        if (Get<Label>() is not { } label)
        {
            return;
        }

        // An empty range, such as the default (0, 0), paints nothing.
        if (Selection.End > Selection.Start)
        {
            painter.Canvas.DrawRect(Area(label, Selection), painter.Paint(Color.White.WithAlpha(0.35f)));
        }

        if (Composition.End > Composition.Start)
        {
            var line = Area(label, Composition);
            line.Top = line.Bottom - 2;
            painter.Canvas.DrawRect(line, painter.Paint(Color.White));
        }

        if (Caret >= 0)
        {
            // Equal ends give an area without width, so the right edge is set from the left one.
            var line = Area(label, (Caret, Caret));
            line.Right = line.Left + Thickness;
            painter.Canvas.DrawRect(line, painter.Paint(Color.White));
        }
    }

    /// <summary>
    /// Negates y because the canvas counts it downwards: places (10, -5) and (40, -5) with a line
    /// height of 20 give left 10, top 5, right 40, bottom 25. The end's y is ignored, so both must
    /// lie on one line.
    /// </summary>
    private static SKRect Area(Label label, (int Start, int End) part)
    {
        var (from, to) = (label.GetCharacterPlace(part.Start), label.GetCharacterPlace(part.End));
        return new SKRect(from.X, -from.Y, to.X, -from.Y + label.LineHeight);
    }
}

/*
 * Paints the parts in the order of the data's list, so later ones cover earlier ones. Draw sets up
 * the painter, lets DrawPart place and colour each picture from the pose, and puts back the
 * caller's tint, scale and flags. Between calls it keeps each part's last picture and whether the
 * figure was in sight.
 */
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Draws a figure of pictures, from the farthest to the nearest.</summary>
internal sealed class CutoutArtist(CutoutData data) : FigureArtist
{
    private readonly (string? Name, Sprite? Sprite)[] _shown = new (string?, Sprite?)[data.Parts.Count];
    private readonly bool _needsLayer = data.Parts.Any(static part => part.Blend == SKBlendMode.SrcATop);

    private bool _isInSight = true;

    public override bool IsInSight => _isInSight;

    public override void Draw(Painter painter, FigureState state, in FigureView view)
    {
        _isInSight = false;
        var (canvas, tint, scale, upright, snapped) =
            (painter.Placing, painter.Tint, painter.PixelsPerUnit, painter.IsUpright, painter.IsSnapped);
        (painter.IsUpright, painter.IsSnapped) = (false, false);
        var saved = canvas.Save();
        if (view.Mirrored)
        {
            canvas.Scale(-1, 1);
        }

        if (_needsLayer)
        {
            // What is drawn inside other parts must not show on what lies below the figure.
            painter.BeginLayer();
        }

        for (var i = 0; i < data.Parts.Count; i++)
        {
            if (SpriteOf(i, state) is { } sprite)
            {
                // DrawPart multiplies tint and scale, so each part must start from the caller's
                // values, not from those of the part before.
                painter.Tint = tint;
                painter.PixelsPerUnit = scale;
                DrawPart(painter, state, i, sprite);
            }
        }

        if (_needsLayer)
        {
            painter.EndLayer();
        }

        canvas.RestoreToCount(saved);
        (painter.Tint, painter.PixelsPerUnit, painter.Blend) = (tint, scale, SKBlendMode.SrcOver);
        (painter.IsUpright, painter.IsSnapped) = (upright, snapped);
    }

    private void DrawPart(Painter painter, FigureState state, int index, Sprite sprite)
    {
        var part = data.Parts[index];
        var values = state.Pose.Slice(index * CutoutData.Values, CutoutData.Values);
        var place = data.PlaceOf(index, state.Pose);
        // One measure for both axes: twice as wide and half as high gives 1. Mirrored places have
        // a negative determinant.
        var scale = MathF.Sqrt(MathF.Abs(place.GetDeterminant()));
        var size = sprite.Size / sprite.PixelsPerUnit;
        var held = part.Held ?? sprite.Pivot;
        // The held point lies at the origin, its height counted from the bottom: 2 by 4 units held
        // at (0.5, 0) begin at -1 and -4.
        var area = SKRect.Create(-size.X * held.X, -size.Y * (1 - held.Y), size.X, size.Y);
        painter.Tint *= state.Shows(index).Color * new Color(
            values[(int)CutoutValue.Red], values[(int)CutoutValue.Green], values[(int)CutoutValue.Blue],
            values[(int)CutoutValue.Alpha]);
        painter.PixelsPerUnit *= scale;
        painter.Blend = part.Blend;
        painter.Placing.Save();
        // Places count upwards, the canvas downwards, so these terms change sign: a height of 120
        // becomes -120.
        painter.Placing.Concat(new SKMatrix(place.M11, -place.M21, place.M31, -place.M12, place.M22, -place.M32, 0, 0, 1));
        // A picture that nobody sees isn't even prepared.
        var isInSight = scale < 0.001f || painter.Sees(area);
        if (isInSight && scale >= 0.001f && painter.Tint.A > 0)
        {
            painter.DrawSprite(sprite, area);
        }

        // One part is enough. A part shrunk to almost nothing counts as in sight, though it isn't
        // drawn.
        _isInSight |= isInSight;
        painter.Placing.Restore();
    }

    /// <summary>The picture of a part, looked up only when it shows another one.</summary>
    private Sprite? SpriteOf(int index, FigureState state)
    {
        var name = data.PictureOf(index, state);
        if (!ReferenceEquals(name, _shown[index].Name))
        {
            _shown[index] = (name, data.Find(name));
        }

        return _shown[index].Sprite;
    }
}

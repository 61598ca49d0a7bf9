using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Keeps the canvas cut to the masks of what is drawn next, changing only what differs from the last.</summary>
internal sealed class MaskStack
{
    private static readonly SKPaint s_keepInside = new() { BlendMode = SKBlendMode.DstIn };
    private static readonly SKPaint s_keepOutside = new() { BlendMode = SKBlendMode.DstOut };

    private readonly List<(Mask Mask, bool IsInverted, int SaveCount)> _applied = [];
    private readonly List<(Mask Mask, bool IsInverted)> _wanted = [];

    public void Apply(Painter painter, MaskRule rule, Mask? mask)
    {
        _wanted.Clear();
        for (var next = rule == MaskRule.Ignore ? null : mask; next is not null; next = next.Above)
        {
            _wanted.Add((next, rule == MaskRule.Outside && ReferenceEquals(next, mask)));
        }

        var same = 0;
        while (same < _applied.Count && same < _wanted.Count && IsApplied(same, _wanted[^(same + 1)]))
        {
            same++;
        }

        while (_applied.Count > same)
        {
            End(painter);
        }

        while (_applied.Count < _wanted.Count)
        {
            var (next, inverted) = _wanted[^(_applied.Count + 1)];
            Begin(painter, next, inverted);
        }
    }

    private static bool NeedsLayer(Mask mask) => mask.ByShape || mask.Softness != default;

    private static void Begin(Painter painter, SKCanvas canvas, Mask mask, bool inverted)
    {
        canvas.SetMatrix(Plane.Of(mask.Node, painter.WorldToPixel).Matrix);
        if (!inverted || !NeedsLayer(mask))
        {
            canvas.ClipRect(mask.Area, inverted ? SKClipOperation.Difference : SKClipOperation.Intersect, antialias: true);
        }

        if (NeedsLayer(mask))
        {
            canvas.SaveLayer();
        }
    }

    /// <summary>Takes away what the mask's shape or soft edges cut off.</summary>
    private static void Cut(Painter painter, SKCanvas canvas, Mask mask, bool inverted)
    {
        var plane = Plane.Of(mask.Node, painter.WorldToPixel);
        canvas.SetMatrix(plane.Matrix);
        canvas.SaveLayer(inverted ? s_keepOutside : s_keepInside);
        if (mask.ByShape)
        {
            (painter.Tint, painter.PixelsPerUnit) = (Color.White, plane.PixelsPerUnit);
            mask.Get<Visual>()?.Draw(painter);
        }
        else
        {
            DrawSoft(canvas, mask.Area, mask.Softness.X, mask.Softness.Y);
        }

        canvas.Restore();
    }

    private static void DrawSoft(SKCanvas canvas, SKRect area, float across, float down)
    {
        using var paint = new SKPaint();
        using var sideways = Fade(new SKPoint(area.Left, 0), new SKPoint(area.Right, 0), across / area.Width);
        paint.Shader = sideways;
        canvas.DrawRect(area, paint);
        using var upright = Fade(new SKPoint(0, area.Top), new SKPoint(0, area.Bottom), down / area.Height);
        paint.Shader = upright;
        paint.BlendMode = SKBlendMode.DstIn;
        canvas.DrawRect(area, paint);
    }

    private static SKShader Fade(SKPoint from, SKPoint to, float share)
    {
        share = Math.Clamp(share, 0, 0.5f);
        var rim = share > 0 ? SKColors.Transparent : SKColors.White;
        return SKShader.CreateLinearGradient(
            from,
            to,
            [rim, SKColors.White, SKColors.White, rim],
            [0, share, 1 - share, 1],
            SKShaderTileMode.Clamp);
    }

    private bool IsApplied(int index, (Mask Mask, bool IsInverted) wanted) =>
        ReferenceEquals(_applied[index].Mask, wanted.Mask) && _applied[index].IsInverted == wanted.IsInverted;

    private void Begin(Painter painter, Mask mask, bool inverted)
    {
        _applied.Add((mask, inverted, painter.Canvas.Save()));
        Begin(painter, painter.Canvas, mask, inverted);
    }

    private void End(Painter painter)
    {
        var (mask, inverted, saveCount) = _applied[^1];
        _applied.RemoveAt(_applied.Count - 1);
        if (NeedsLayer(mask))
        {
            Cut(painter, painter.Canvas, mask, inverted);
        }

        painter.Canvas.RestoreToCount(saveCount);
    }
}

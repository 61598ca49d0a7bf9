/*
 * Compares the chain of masks that the next visual needs with the chain in force, ends those that
 * differ from the innermost outwards, and begins the missing ones. A plain rectangle becomes a
 * clip of the canvas; a shape or soft edge needs a layer, which collects what is drawn and is cut
 * when the mask ends. Such content reaches the canvas below only then, so a last call without a
 * mask is needed to unwind everything.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Keeps the canvas cut to the masks of what is drawn next, changing only what differs from the last.</summary>
internal sealed class MaskStack
{
    /// <summary>Pixels over which the picture of a soft mask fades at each side.</summary>
    private const int Fade = 32;

    private static readonly SKImage s_soft = MakeSoft();

    /// <summary>
    /// Outermost mask first, matching the nesting of saves on the canvas, whereas the wanted list
    /// starts with the nearest mask.
    /// </summary>
    private readonly List<(Mask Mask, bool IsInverted, int SaveCount, bool HasLayer)> _applied = [];
    private readonly List<(Mask Mask, bool IsInverted)> _wanted = [];

    /// <summary>
    /// With A and B applied and C inside A wanted, the list is C, A: A is kept, B ended and C
    /// begun. The canvas matrix and the painter's tint, scale and upright flags may be left
    /// changed, so set them for the visual afterwards.
    /// </summary>
    public void Apply(Painter painter, MaskRule rule, Mask? mask)
    {
        _wanted.Clear();
        for (var next = rule == MaskRule.Ignore ? null : mask; next is not null; next = next.Above)
        {
            // Only the nearest mask is turned inside out; those above it still keep what lies
            // within them.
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

    /// <summary>Cuts the canvas to the mask as far as that is quick. True when the rest needs a layer, which is begun.</summary>
    private static bool Clip(Painter painter, Mask mask, bool inverted)
    {
        var (canvas, plane) = (painter.Placing, Plane.Of(mask.Node, painter.WorldToPixel));
        if (!mask.ByShape && mask.Softness == default && (!painter.IsStamping || (plane.IsUpright && !inverted)))
        {
            canvas.SetMatrix(plane.Matrix);
            canvas.ClipRect(mask.Area, inverted ? SKClipOperation.Difference : SKClipOperation.Intersect, !plane.IsUpright);
            return false;
        }

        // The layer needs only the box of pixels around the mask. An inverted mask keeps what lies
        // outside that box, so it gets no such limit.
        if (!inverted)
        {
            canvas.ResetMatrix();
            canvas.ClipRect(plane.Matrix.MapRect(mask.Area));
        }

        painter.BeginLayer();
        return true;
    }

    /// <summary>Takes away what the mask's shape or soft edges cut off.</summary>
    private static void Cut(Painter painter, Mask mask, bool inverted)
    {
        var plane = Plane.Of(mask.Node, painter.WorldToPixel);
        painter.Placing.SetMatrix(plane.Matrix);
        // This second layer holds the mask's own picture and acts on the content by its alpha:
        // where that is 0.25, DstIn leaves a quarter of the content and DstOut three quarters.
        painter.BeginLayer(inverted ? SKBlendMode.DstOut : SKBlendMode.DstIn);
        (painter.Tint, painter.PixelsPerUnit) = (Color.White, plane.PixelsPerUnit);
        (painter.IsUpright, painter.IsSnapped) = (plane.IsUpright, false);
        if (mask.ByShape)
        {
            mask.Get<Visual>()?.Draw(painter);
        }
        else if (mask.Softness == default)
        {
            painter.DrawPlain(mask.Area);
        }
        else
        {
            DrawSoft(painter, mask.Area, mask.Softness);
        }

        painter.EndLayer();
    }

    /// <summary>A picture that fades out to all sides, cut into borders as wide as the mask's softness.</summary>
    private static void DrawSoft(Painter painter, SKRect area, Vector2 softness)
    {
        // Opposite borders may not overlap: an area 100 wide with a softness of 80 gets two
        // borders of 50, and the empty middle column is skipped below.
        var (across, down) = (Math.Min(softness.X, area.Width / 2), Math.Min(softness.Y, area.Height / 2));
        ReadOnlySpan<float> xs = [area.Left, area.Left + across, area.Right - across, area.Right];
        ReadOnlySpan<float> ys = [area.Top, area.Top + down, area.Bottom - down, area.Bottom];
        ReadOnlySpan<float> cuts = [0, Fade, 2 * Fade, 3 * Fade];
        for (var cell = 0; cell < 9; cell++)
        {
            var (x, y) = (cell % 3, cell / 3);
            var to = new SKRect(xs[x], ys[y], xs[x + 1], ys[y + 1]);
            if (to.Width > 0 && to.Height > 0)
            {
                painter.DrawImage(s_soft, new SKRect(cuts[x], cuts[y], cuts[x + 1], cuts[y + 1]), to);
            }
        }
    }

    private static SKImage MakeSoft()
    {
        using var bitmap = new SKBitmap(3 * Fade, 3 * Fade);
        var colors = new SKColor[9 * Fade * Fade];
        for (var i = 0; i < colors.Length; i++)
        {
            // Row share times column share, so corners fade both ways. A share climbs from 1/64 at
            // the outermost pixel to 1 in the middle third.
            colors[i] = (SKColor)Color.White.WithAlpha(Share(i / (3 * Fade)) * Share(i % (3 * Fade)));
        }

        bitmap.Pixels = colors;
        return SKImage.FromBitmap(bitmap);

        static float Share(int i) => Math.Min(1, Math.Min(i + 0.5f, (3 * Fade) - 0.5f - i) / Fade);
    }

    private bool IsApplied(int index, (Mask Mask, bool IsInverted) wanted) =>
        ReferenceEquals(_applied[index].Mask, wanted.Mask) && _applied[index].IsInverted == wanted.IsInverted;

    private void Begin(Painter painter, Mask mask, bool inverted)
    {
        var saveCount = painter.Placing.Save();
        // The clip comes after the save, so that restoring to this count undoes it.
        _applied.Add((mask, inverted, saveCount, Clip(painter, mask, inverted)));
    }

    private void End(Painter painter)
    {
        var (mask, inverted, saveCount, hasLayer) = _applied[^1];
        _applied.RemoveAt(_applied.Count - 1);
        if (hasLayer)
        {
            // The cut must be drawn while the content's layer is still open. Ending that layer
            // makes the canvas below current again, and the save count belongs to that one.
            Cut(painter, mask, inverted);
            painter.EndLayer();
        }

        painter.Placing.RestoreToCount(saveCount);
    }
}

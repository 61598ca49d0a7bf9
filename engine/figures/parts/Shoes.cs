/*
 * Paints one shoe in the axes of a foot frame, as a few overlapping shapes whose detail depends on
 * the pen. Paint adds the shapes of the upper and fills them together in one tone, then picks
 * which of the other methods add sole, stripes, studs or laces. What comes later lies over what
 * came before, so the order of the calls in Paint decides what is seen.
 */
using SkiaSharp;

namespace LateInnings.Engine.Figures;

internal static class Shoes
{
    private static readonly Tone s_rubber = Tone.Of(0x9FB0D0);

    public static void Paint(Pen pen, in Frame foot, Look look)
    {
        var view = pen.View;
        var leather = look.Shoes;
        if (!pen.Clear)
        {
            // Two shapes in one tone stand for the whole shoe here; no sole or markings are added.
            pen.Add(view.Ball(foot, 0, 0.036f, -0.07f, 0.033f), view.Egg(foot.Moved(0, 0.018f, 0.02f), 0.032f, 0.019f, 0.038f));
            pen.Paint(leather);
            return;
        }

        // Of a raised heel one sees the sole.
        var soleUp = view.Shows(-foot.Y, 0.1f);
        // From above, the sole goes down first in white, so the upper covers all but its edge.
        // With the underside in view it follows the upper instead, in rubber.
        if (!soleUp)
        {
            Sole(pen, foot, Tone.White);
        }

        pen.Add(
            view.Egg(foot.Moved(0, 0.032f, -0.076f), 0.028f, 0.024f, 0.028f),
            view.Ball(foot, 0, 0.05f, -0.064f, 0.0305f),
            view.Egg(foot.Moved(0, 0.027f, -0.006f), 0.033f, 0.019f, 0.034f),
            view.Egg(foot.Moved(0, 0.023f, 0.033f), 0.029f, 0.014f, 0.026f));
        pen.Paint(leather);
        if (soleUp)
        {
            Sole(pen, foot, s_rubber);
        }

        if (!pen.Fine)
        {
            return;
        }

        Stripes(pen, foot);
        if (soleUp)
        {
            Studs(pen, foot);
        }
        else if (view.Shows((foot.Z * 0.7f) + (foot.Y * 0.5f), 0.1f))
        {
            Laces(pen, foot);
        }
    }

    private static void Sole(Pen pen, in Frame foot, Tone tone)
    {
        var view = pen.View;
        pen.Add(
            view.Egg(foot.Moved(0, 0.004f, -0.08f), 0.027f, 0.008f, 0.026f),
            view.Egg(foot.Moved(0, 0.004f, 0), 0.034f, 0.008f, 0.032f),
            view.Egg(foot.Moved(0, 0.006f, 0.036f), 0.029f, 0.008f, 0.026f));
        pen.Paint(tone);
    }

    private static void Stripes(Pen pen, in Frame foot)
    {
        var view = pen.View;
        // The sign mirrors both the side tested and the offsets across the foot, so one set of
        // points serves both flanks.
        foreach (var flank in (ReadOnlySpan<float>)[1, -1])
        {
            if (!view.Shows(foot.X * flank, 0.15f))
            {
                continue;
            }

            pen.Line(
                [view.Place(foot, 0.031f * flank, 0.02f, -0.03f), view.Place(foot, 0.03f * flank, 0.044f, -0.046f)],
                SKColors.White, 1.1f);
            pen.Line(
                [view.Place(foot, 0.032f * flank, 0.02f, -0.014f), view.Place(foot, 0.03f * flank, 0.042f, -0.03f)],
                SKColors.White, 1.1f);
        }
    }

    private static void Studs(Pen pen, in Frame foot)
    {
        ReadOnlySpan<(float Across, float Along)> places = [
            (0.016f, -0.09f), (-0.016f, -0.09f), (0.02f, -0.004f), (-0.02f, -0.004f), (0.013f, 0.04f), (-0.013f, 0.04f)];
        foreach (var (across, along) in places)
        {
            pen.Oval(pen.View.Egg(foot.Moved(across, -0.006f, along), 0.005f, 0.002f, 0.005f), Tone.Ink);
        }
    }

    private static void Laces(Pen pen, in Frame foot)
    {
        for (var i = 0; i < 3; i++)
        {
            // Each lace lies lower and further forward: from 0.058 up and -0.034 forward to 0.045
            // up and -0.002 forward.
            var (up, forward) = (0.058f - (i * 0.0065f), -0.034f + (i * 0.016f));
            pen.Line(
                [pen.View.Place(foot, -0.013f, up, forward), pen.View.Place(foot, 0.013f, up, forward)], SKColors.White, 0.7f);
        }
    }
}

/*
 * Paints a fielder's glove from overlapping balls and eggs in the frame of the glove, with sizes
 * in body heights. A small figure gets a palm and a thumb. A Clear one gets palm, four fingers and
 * thumb in one coat of leather, then the web, the pocket if it is turned to the viewer, and the
 * lines between the fingers. Across places both the fingers and the gaps between them.
 */
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>A fielder's glove. Its frame has X away from the thumb, Y along the fingers and Z out of the pocket.</summary>
internal static class Glove
{
    public static void Paint(Pen pen, in Frame glove, Look look)
    {
        var view = pen.View;
        var leather = look.Glove;
        if (!pen.Clear)
        {
            pen.Add(
                view.Egg(glove.Moved(0.004f, 0.03f, 0.006f), 0.046f, 0.062f, 0.024f),
                view.Ball(glove, -0.05f, 0.036f, 0.014f, 0.02f));
            pen.Paint(leather);
            return;
        }

        pen.Add(
            view.Egg(glove.Moved(0, -0.012f, 0), 0.044f, 0.036f, 0.022f),
            view.Ball(glove, 0.03f, 0.03f, 0.002f, 0.02f),
            view.Ball(glove, -0.028f, 0.03f, 0.004f, 0.02f));
        for (var finger = 0; finger < 4; finger++)
        {
            // Fingers sit half a step before the gaps: the first at -0.020, the first gap at
            // -0.010, the second finger close to 0.
            var across = Across(finger - 0.5f);
            pen.Add(
                view.Ball(glove, across, 0.03f, 0, 0.0165f),
                view.Ball(glove, across * 1.2f, 0.086f - (MathF.Abs(finger - 1.2f) * 0.006f), 0.016f, 0.0155f));
        }

        pen.Add(view.Ball(glove, -0.036f, 0, 0.004f, 0.019f), view.Ball(glove, -0.064f, 0.052f, 0.018f, 0.0165f));
        pen.Paint(leather);
        Web(pen, glove, leather);

        var inside = view.Shows(glove.Z, 0.1f);
        if (inside)
        {
            pen.Oval(view.Egg(glove.Moved(0, 0.012f, 0.018f), 0.029f, 0.033f, 0.002f), leather.Shade);
        }

        // The lines lie in front of the leather when one looks into the pocket and behind it when
        // one sees the back, so they stay on the visible side.
        var surface = inside ? 0.02f : -0.014f;
        for (var gap = 0; gap < 3; gap++)
        {
            var across = Across(gap);
            pen.Line(
                [view.Place(glove, across, 0.044f, surface), view.Place(glove, across * 1.2f, 0.08f, surface + 0.012f)], Tone.Ink,
                0.6f);
        }
    }

    private static float Across(float gap) => -0.01f + (gap * 0.0195f);

    /// <summary>The laced web between thumb and forefinger.</summary>
    private static void Web(Pen pen, in Frame glove, Tone leather)
    {
        // Four small balls mark the corners of the web, with the thumb side first. It is painted
        // after the leather and lies on top of it.
        var view = pen.View;
        pen.Add(
            view.Ball(glove, -0.057f, 0.056f, 0.02f, 0.008f),
            view.Ball(glove, -0.034f, 0.078f, 0.02f, 0.008f),
            view.Ball(glove, -0.03f, 0.036f, 0.006f, 0.008f),
            view.Ball(glove, -0.043f, 0.024f, 0.006f, 0.008f));
        pen.Paint(Tone.Flat(leather.Shade), 0, 0.8f);
        if (!pen.Fine)
        {
            return;
        }

        var lace = Tone.Mix(leather.Lit, SKColors.White, 0.35f);
        // Two laces run side by side and the third crosses them.
        pen.Line([view.Place(glove, -0.052f, 0.03f, 0.016f), view.Place(glove, -0.03f, 0.062f, 0.02f)], lace, 0.8f);
        pen.Line([view.Place(glove, -0.06f, 0.045f, 0.022f), view.Place(glove, -0.04f, 0.076f, 0.024f)], lace, 0.8f);
        pen.Line([view.Place(glove, -0.05f, 0.062f, 0.024f), view.Place(glove, -0.034f, 0.034f, 0.014f)], lace, 0.8f);
    }
}

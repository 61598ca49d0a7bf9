/*
 * Paints the lower trunk as two separate layers, both placed in the hips frame. Seat joins the
 * waist, two rounded halves and the tops of the thighs into one trouser shape, then adds a centre
 * seam and pockets if the pen allows. Belt lays a slightly larger band over the top of that shape,
 * with buckle and loops, so it has to be painted after Seat to be seen.
 */
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>The seat of the trousers and the belt.</summary>
internal static class Hips
{
    /// <summary>
    /// Half axes of the waist, shared by Seat and Belt so that both grow alike with Build.Belly.
    /// The rounded halves follow Build.Limbs instead.
    /// </summary>
    private const float Wide = 0.096f;
    private const float Deep = 0.076f;

    private static readonly Tone s_leather = Tone.Of(0x2B3142);
    private static readonly SKColor s_brass = Tone.Rgb(0xFFC02E);

    public static void Seat(Pen pen, in Skeleton bones, Look look)
    {
        var view = pen.View;
        var hips = bones.Hips;
        var (limbs, stout) = (look.Build.Limbs, look.Build.Belly);
        var left = view.Ball(hips, 0.05f, -0.014f, -0.008f, 0.071f * limbs);
        var right = view.Ball(hips, -0.05f, -0.014f, -0.008f, 0.071f * limbs);
        pen.Add(view.Egg(hips.Moved(0, 0.045f, 0), Wide * stout, 0.016f, Deep * stout), left, right);
        // Each half is blended with a ball 0.3 of the way down its thigh, so the trousers stay
        // closed at the hip when a leg is raised.
        pen.Blend(left, view.Ball(bones.LeftLeg.Thigh.At(0.3f, 0.008f), 0.066f * limbs));
        pen.Blend(right, view.Ball(bones.RightLeg.Thigh.At(0.3f, 0.008f), 0.066f * limbs));
        pen.Paint(look.Trousers);
        if (!pen.Trims)
        {
            return;
        }

        // The seam runs down the front above 0.1 and down the back below -0.1. In between, the
        // figure is seen from the side and the seam would fall on the outline, so none is drawn.
        var facing = view.Nearness(hips.Z);
        var shade = look.Trousers.Shade;
        if (facing > 0.1f)
        {
            pen.Line(
                [
                    view.Place(hips, 0, 0.036f, Deep * stout), view.Place(hips, 0.004f, -0.01f, 0.07f),
                    view.Place(hips, 0, -0.05f, 0.05f),
                ],
                shade);
        }
        else if (facing < -0.1f)
        {
            pen.Line(
                [
                    view.Place(hips, 0, 0.036f, -0.072f * stout), view.Place(hips, 0, -0.02f, -0.074f * limbs),
                    view.Place(hips, 0, -0.07f, -0.04f),
                ],
                shade);
        }

        if (pen.Fine && facing < -0.4f)
        {
            Pockets(pen, hips, limbs);
        }
    }

    public static void Belt(Pen pen, in Frame hips, Look look)
    {
        var view = pen.View;
        var (wide, deep) = (Wide * look.Build.Belly, Deep * look.Build.Belly);
        pen.Add(
            view.Egg(hips.Moved(0, 0.046f, 0), wide * 1.03f, 0, deep * 1.03f),
            view.Egg(hips.Moved(0, 0.069f, 0), wide * 1.02f, 0, deep * 1.02f));
        pen.Paint(s_leather, pen.Clear ? 1 : 0, pen.Clear ? 0.8f : 0.4f);
        if (!pen.Fine)
        {
            return;
        }

        if (view.Shows(hips.Z, 0.15f))
        {
            Buckle(pen, hips, deep * 1.04f);
        }

        // Bearing 0 is left free for the buckle, and the rest lie evenly to left and right: 40
        // pairs with 320, 130 with 230.
        foreach (var bearing in (ReadOnlySpan<float>)[40, 80, 130, 180, 230, 280, 320])
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(bearing));
            // The direction in which the belt faces at this bearing: 90 gives hips.X and 180 gives
            // the reverse of hips.Z. Loops on the far side are skipped.
            if (!view.Shows((hips.X * sin) + (hips.Z * cos), 0.12f))
            {
                continue;
            }

            // At 1.04 the loops lie just outside the belt's 1.03, and they run from 0.073 to
            // 0.042, past both of its edges.
            var (left, forward) = (sin * wide * 1.04f, cos * deep * 1.04f);
            pen.Line([view.Place(hips, left, 0.073f, forward), view.Place(hips, left, 0.042f, forward)], look.Trousers.Lit, 1.4f);
        }
    }

    private static void Buckle(Pen pen, in Frame hips, float forward)
    {
        var view = pen.View;
        // The corners go round the rectangle in order; swapping two would cross the outline.
        pen.Shape(
            [
                view.Place(hips, 0.017f, 0.068f, forward), view.Place(hips, -0.017f, 0.068f, forward),
                view.Place(hips, -0.017f, 0.048f, forward), view.Place(hips, 0.017f, 0.048f, forward),
            ],
            s_brass,
            smooth: false,
            ink: 0.5f);
    }

    private static void Pockets(Pen pen, in Frame hips, float limbs)
    {
        var view = pen.View;
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            // Tests each pocket by its own direction, outward and back, so at a slant the far one
            // can drop out while the near one stays.
            if (!view.Shows((hips.X * (0.55f * side)) - (hips.Z * 0.83f), 0.5f))
            {
                continue;
            }

            pen.Line(
                [
                    view.Place(hips, 0.03f * side, 0.02f, -0.08f * limbs),
                    view.Place(hips, 0.052f * side, 0.015f, -0.077f * limbs),
                    view.Place(hips, 0.074f * side, 0.02f, -0.068f * limbs),
                ],
                Tone.Ink,
                0.55f);
        }
    }
}

/*
 * Draws a leg in two parts that a caller can paint in either order, thigh and calf, each reaching
 * past the knee so that no gap opens there. Both take their outline from one set of girths, scaled
 * by Build.Limbs. Calf paints from the inside out: shoe, sock, trouser leg, then shin armour or
 * piping. The piping is one seam of numbered points running across both bones, and each part draws
 * a stretch of it that depends on how straight the leg is.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Thigh and calf in trousers, and the sock below them.</summary>
internal static class Legs
{
    /// <summary>
    /// Each girth gives a place along its bone, an offset to the front and a radius. The first four
    /// are measured on the thigh, the others on the calf; s_knee at 1 is the thigh's far end.
    /// </summary>
    private static readonly Girth s_hip = new(0, 0, 0.068f);
    private static readonly Girth s_haunch = new(0.32f, 0.008f, 0.0695f);
    private static readonly Girth s_aboveKnee = new(0.72f, 0.004f, 0.057f);
    private static readonly Girth s_knee = new(1, 0, 0.0485f);
    private static readonly Girth s_belowKnee = new(0.18f, -0.004f, 0.049f);
    private static readonly Girth s_cuff = new(0.4f, -0.006f, 0.046f);
    private static readonly Girth s_longCuff = new(0.86f, -0.004f, 0.04f);

    /// <summary>The points the piping runs through: four on the thigh, then those on the calf.</summary>
    private static readonly Girth[] s_seam = [s_hip, s_haunch, s_aboveKnee, s_knee, s_belowKnee, s_cuff];

    /// <param name="side">1 for the left leg, -1 for the right one.</param>
    public static void Thigh(Pen pen, in Leg leg, in Frame hips, float side, Look look)
    {
        var view = pen.View;
        var bone = leg.Thigh;
        var scale = look.Build.Limbs;
        var hip = s_hip.On(bone, view, scale);
        var knee = s_knee.On(bone, view, scale);
        pen.Blend(view.Ball(hips, 0.012f * side, -0.012f, -0.008f, 0.062f * scale), hip);
        pen.AddChain(hip, s_haunch.On(bone, view, scale), s_aboveKnee.On(bone, view, scale), knee);
        pen.Blend(knee, s_belowKnee.On(leg.Calf, view, scale));
        pen.Paint(look.Trousers);

        if (pen.Trims && look.HasTrim)
        {
            // Ends at point 4, just below the knee, on a bent leg and at point 5, the cuff, on a
            // straight one.
            Piping(pen, leg, 0, 4 + Straightness(leg), side, look);
        }

        if (pen.Fine)
        {
            KneeFolds(pen, bone, look);
        }
    }

    /// <inheritdoc cref="Thigh"/>
    public static void Calf(Pen pen, in Leg leg, float side, Look look)
    {
        var view = pen.View;
        var bone = leg.Calf;
        var scale = look.Build.Limbs;
        // Shoe and sock come first, so that the trouser leg covers their upper ends.
        Shoes.Paint(pen, leg.Foot, look);
        if (!look.LongTrousers)
        {
            Sock(pen, bone, look);
        }

        var knee = s_knee.On(leg.Thigh, view, scale);
        var cuff = s_cuff.On(bone, view, scale);
        pen.Blend(s_aboveKnee.On(leg.Thigh, view, scale), knee);
        // Short trousers repeat the cuff, which ends the chain there at 0.4 of the calf instead of
        // 0.86.
        pen.AddChain(knee, s_belowKnee.On(bone, view, scale), cuff, look.LongTrousers ? s_longCuff.On(bone, view, scale) : cuff);
        pen.Paint(look.Trousers);

        if (look.HasArmour)
        {
            Armour.Shin(pen, bone, look);
        }
        else if (pen.Trims && look.HasTrim)
        {
            // Starts at point 3, the knee, on a bent leg and moves up to point 1 on a straight
            // one.
            Piping(pen, leg, 3 - (2 * Straightness(leg)), 5, side, look);
        }
    }

    /// <summary>
    /// With directions of unit length, a dot product of 0.4 or less gives 0, 0.6 gives 0.5, and 0.8
    /// or more gives 1.
    /// </summary>
    private static float Straightness(in Leg leg) => Math.Clamp((Vector3.Dot(leg.Thigh.Way, leg.Calf.Way) - 0.4f) * 2.5f, 0, 1);

    private static void Sock(Pen pen, in Bone bone, Look look)
    {
        var view = pen.View;
        var scale = look.Build.Limbs;
        // The sock begins at 0.3 of the calf, above the short cuff at 0.4, so no skin shows
        // between them.
        pen.AddChain(
            view.Ball(bone.At(0.3f, -0.01f), 0.042f * scale),
            view.Ball(bone.At(0.55f, -0.008f), 0.0365f * scale),
            view.Ball(bone.At(0.8f), 0.0285f * scale),
            view.Ball(bone.At(0.97f), 0.027f));
        pen.Paint(look.Socks);
        if (!pen.Fine)
        {
            return;
        }

        for (var i = 0; i < 2; i++)
        {
            var radius = (0.034f - (i * 0.003f)) * scale;
            pen.Hoop(bone.Cut(0.62f + (i * 0.1f)).Moved(0, 0, -0.008f * scale), radius, radius, SKColors.White, 1.1f);
        }
    }

    /// <summary>
    /// The stripe down the outer side of the trousers, from one point of the seam to another. Whichever part of a straight
    /// leg comes last draws all of it; the more the leg is bent, the less each part draws of the other.
    /// </summary>
    private static void Piping(Pen pen, in Leg leg, float from, float to, float side, Look look)
    {
        // The stripe thins out as the outer side turns away: a nearness of 0.3 or more gives 1.3,
        // 0.2 gives 0.65, and 0.1 or less gives exactly 0.
        var width = Math.Clamp((pen.View.Nearness(leg.Thigh.Side * -side) - 0.1f) * 5, 0, 1) * 1.3f;
        if (width == 0)
        {
            return;
        }

        Span<Vector2> points = stackalloc Vector2[s_seam.Length];
        var count = 0;
        // Steps to whole points, but skips one less than about 0.2 ahead: from 2.5 it goes to 3,
        // from 2.9 straight to 4. Within 0 to 5 this makes at most six points with the last one,
        // which just fills the span.
        for (var place = from; place < to; place = MathF.Min(MathF.Floor(place + 1.2f), to))
        {
            points[count++] = Seam(pen.View, leg, place, side, look);
        }

        points[count++] = Seam(pen.View, leg, to, side, look);
        pen.Line(points[..count], look.Piping, width);
    }

    private static Vector2 Seam(in View view, in Leg leg, float place, float side, Look look)
    {
        // A place such as 4.5 lies halfway between points 4 and 5 on the picture. At the last
        // point next stays on it, so the table is not overrun.
        var next = Math.Min((int)place + 1, s_seam.Length - 1);
        return Vector2.Lerp(Seam(view, leg, (int)place, side, look), Seam(view, leg, next, side, look), place % 1);
    }

    private static Vector2 Seam(in View view, in Leg leg, int place, float side, Look look)
    {
        var scale = look.Build.Limbs;
        var (bone, girth) = (place < 4 ? leg.Thigh : leg.Calf, s_seam[place]);
        // Points on the calf are also pushed out along the thigh's side, which keeps the stripe on
        // one side across the knee.
        return view.Place(bone.At(girth.Along, girth.Front * scale) - (leg.Thigh.Side * (side * girth.Radius * scale)));
    }

    /// <summary>
    /// The bone is passed by value because a local function may not capture an in parameter.
    /// </summary>
    private static void KneeFolds(Pen pen, Bone bone, Look look)
    {
        var view = pen.View;
        var scale = look.Build.Limbs;
        // Puts the folds on whichever side is seen, the kneecap or the hollow behind it.
        var surface = (view.Shows(bone.Front) ? 0.046f : -0.046f) * scale;
        Vector2 At(float along, float across) => view.Place(bone.At(along, surface) + (bone.Side * (across * scale)));

        var shade = look.Trousers.Shade;
        pen.Fold(At(0.93f, -0.034f), At(0.97f, 0), At(0.9f, 0.026f), shade, 0.8f);
        pen.Fold(At(0.84f, 0.036f), At(0.86f, 0.01f), At(0.81f, -0.012f), shade, 0.8f);
    }
}

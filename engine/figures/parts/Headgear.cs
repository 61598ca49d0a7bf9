/*
 * Draws a cap or helmet in two passes, because the face has to come between them. Crown paints the
 * rounded top, preceded by the visor when that points away from the viewer. Front, called once the
 * face is done, paints the visor when it points towards the viewer, then the mask of an armoured
 * figure. Both derive the rim frame from the head, the fit and k, so they must be given the same
 * values for the pieces to meet. The pen's Clear, Trims and Fine decide how much detail is drawn,
 * and nothing is kept between calls.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Caps and helmets. The crown is drawn before the features of the face, the visor after them.</summary>
internal static class Headgear
{
    /// <summary>Where headgear sits on the head, its half axes, and how far its visor reaches; in head sizes.</summary>
    private sealed record Fit(float Height, Vector3 Radii, float Visor);

    /// <summary>
    /// Both fits are multiplied by k when used. The middle of a fully drawn visor ends at depth +
    /// 0.004 + reach: 0.083 + 0.004 + 0.074 = 0.161 for the cap, and 0.091 + 0.004 + 0.042 = 0.137
    /// for the helmet.
    /// </summary>
    private static readonly Fit s_capFit = new(0.026f, new(0.073f, 0.075f, 0.083f), 0.074f);
    private static readonly Fit s_helmetFit = new(0.022f, new(0.079f, 0.083f, 0.091f), 0.042f);

    /// <summary>The lower edge of a helmet, from brow to brow around the back.</summary>
    private static readonly Vector3[] s_skirt =
    [
        new(58, -2, 4), new(66, -26, 4), new(76, -40, 4), new(90, -44, 4), new(104, -40, 4), new(116, -27, 4),
        new(136, -24, 4), new(158, -26, 4), new(180, -27, 4), new(202, -26, 4), new(224, -24, 4),
        new(244, -27, 4), new(256, -40, 4), new(270, -44, 4), new(284, -40, 4), new(294, -26, 4), new(302, -2, 4),
    ];

    /// <summary>
    /// A seam that keeps just inside the skirt: beside the ear, at bearing 90, it runs at -39 where
    /// the skirt ends at -44, and at the nape at -21 against -27. Reshape the two tables together.
    /// </summary>
    private static readonly Vector2[] s_rim =
    [
        new(62, -16), new(70, -29), new(80, -37), new(90, -39), new(100, -36), new(112, -25), new(134, -19), new(158, -20),
        new(180, -21), new(202, -20), new(226, -19), new(248, -25), new(260, -36), new(270, -39), new(280, -37), new(290, -29),
        new(298, -16),
    ];

    /// <summary>
    /// The second ridge mirrors the first about bearing 180, so 158 becomes 202 and 24 becomes 336.
    /// Change the points in pairs to keep the helmet even.
    /// </summary>
    private static readonly Vector2[][] s_ridges =
    [
        [new(158, -10), new(152, 20), new(136, 46), new(90, 62), new(44, 46), new(24, 18)],
        [new(202, -10), new(208, 20), new(224, 46), new(270, 62), new(316, 46), new(336, 18)],
    ];

    public static void Crown(Pen pen, in Frame head, float k, Look look)
    {
        var view = pen.View;
        var helmet = look.HasHelmet;
        var fit = helmet ? s_helmetFit : s_capFit;
        var rim = Rim(head, fit, k);
        var radii = fit.Radii * k;
        var crown = new Orb(view, rim, radii.X, radii.Y, radii.Z);
        // Painted first, so that the crown then covers the root of a visor on the far side.
        if (!VisorInFront(view, head))
        {
            Visor(pen, rim, fit, k, look);
        }

        if (!helmet)
        {
            Dome(pen, crown, look.Cap, look.Rim);
        }
        else if (pen.Clear)
        {
            Shell(pen, crown, look);
        }
        else
        {
            SmallShell(pen, rim, crown, k, look.Cap);
        }

        // Of a head that looks up one sees the brow inside the rim.
        if (!view.Shows(rim.Y) && view.Shows(rim.Z))
        {
            pen.Add(
                view.Egg(rim, radii.X * 0.9f, 0, radii.Z * 0.94f),
                view.Egg(rim.Moved(0, -0.02f * k, 0.01f * k), radii.X * 0.86f, 0, radii.Z * 0.86f));
            pen.Paint(look.Skin, 0, 0);
        }

        // Without room for the emblem's shape a single dot in its colour stands for it. It needs
        // the front turned closer to the viewer (0.3) than the full emblem does (0.1).
        if (pen.Sketchy && look.Emblem is not null && !look.HasArmour && crown.Faces(0, 26) > 0.3f)
        {
            pen.Dot(crown.At(0, 30), pen.View.Size * k * 0.0165f, look.EmblemColor);
        }

        if (!pen.Trims)
        {
            return;
        }

        if (look.Emblem is { } emblem && !look.HasArmour && crown.Faces(0, 26) > 0.1f)
        {
            emblem.Collect(pen, crown, new Vector2(0, 27), new Vector2(1.15f, 1));
            pen.Flush(look.EmblemColor);
        }

        if (!helmet)
        {
            Panels(pen, crown, rim, k, look.Cap);
        }
    }

    public static void Front(Pen pen, in Frame head, float k, Look look)
    {
        var fit = look.HasHelmet ? s_helmetFit : s_capFit;
        if (VisorInFront(pen.View, head))
        {
            Visor(pen, Rim(head, fit, k), fit, k, look);
        }

        if (look.HasArmour)
        {
            Armour.Mask(pen, head, k, look);
        }
    }

    /// <summary>
    /// Crown and Front must both ask this of the same head frame. If their answers differed, the
    /// visor would be painted twice or not at all.
    /// </summary>
    private static bool VisorInFront(in View view, in Frame head) => view.Shows(head.Z, -0.15f);

    /// <summary>Headgear sits a little higher on the brow than on the nape.</summary>
    private static Frame Rim(in Frame head, Fit fit, float k) =>
        Frame.Along(head.At(0, fit.Height * k, -0.005f * k), head.Y - (head.Z * 0.14f), head.Z);

    private static void Dome(Pen pen, in Orb crown, Tone tone, SKColor? rim = null)
    {
        // Fewer rings make a coarser dome for a coarser pen: 14, 8 or 4. SmallShell is reached
        // only when the pen is not Clear, and it passes no rim colour.
        Span<Disc> rings = stackalloc Disc[pen.Fine ? 14 : pen.Clear ? 8 : 4];
        crown.Dome(rings);
        pen.Add(rings);
        pen.Paint(tone, 0.5f, rim: rim);
    }

    private static void Panels(Pen pen, in Orb crown, in Frame rim, float k, Tone tone)
    {
        if (pen.Fine)
        {
            foreach (var bearing in (ReadOnlySpan<float>)[60, 120, 180, 240, 300])
            {
                pen.Seam(crown, [new(bearing, 2), new(bearing, 30), new(bearing, 60), new(bearing, 84)], tone.Shade, 0.6f);
            }
        }

        // The button's centre is 0.08 above the rim and its radius 0.0075, so its underside at
        // 0.0725 sinks into a crown 0.075 high and no gap shows.
        pen.Add(pen.View.Ball(rim, 0, 0.08f * k, 0, 0.0075f * k));
        pen.Paint(tone, 0, 0.8f);
    }

    /// <summary>
    /// The shell of a helmet reaches down over ears and nape, with a bright rim, a hole at each ear and two ridges over the
    /// crown.
    /// </summary>
    private static void Shell(Pen pen, in Orb shell, Look look)
    {
        var tone = look.Cap;
        Span<Disc> rings = stackalloc Disc[14];
        shell.Dome(rings);
        pen.Add(rings);
        pen.Band(shell, s_skirt, tone, 1);
        if (!pen.Trims)
        {
            return;
        }

        var gleam = Tone.Mix(tone.Lit, SKColors.White, 0.42f);
        if (pen.Fine)
        {
            foreach (var ridge in s_ridges)
            {
                pen.Seam(shell, ridge, Tone.Mix(tone.Shade, Tone.Ink, 0.45f), 0.8f);
            }

            pen.Seam(shell, s_rim, Tone.Mix(tone.Lit, SKColors.White, 0.2f), 1.2f);
        }

        foreach (var side in (ReadOnlySpan<float>)[90, 270])
        {
            // Each ear hole is a diamond 14 degrees wide, from -15 down to -33, which stays above
            // the skirt's edge at -44. It is left out once that side turns away.
            if (shell.Faces(side, -20) > 0.1f)
            {
                pen.Sticker(shell, [new(side - 7, -24), new(side, -15), new(side + 7, -24), new(side, -33)], Tone.Ink);
            }
        }

        if (look.Rim is { } rim)
        {
            pen.Sheen(shell.Whole, rim, -75, 62, 0.035f, 0.012f);
        }

        pen.Sheen(shell.Whole, gleam);
        pen.Sheen(shell.Whole, gleam, 44, 56, 0.13f, 0.17f);
    }

    /// <summary>
    /// Builds a helmet from a few plain shapes: ear pieces first, so that the dome overlaps their
    /// tops, then a patch over the nape, which is needed only when the front is turned away.
    /// </summary>
    private static void SmallShell(Pen pen, in Frame rim, in Orb shell, float k, Tone tone)
    {
        var view = pen.View;
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            if (!view.Shows(rim.X * side, -0.2f))
            {
                continue;
            }

            pen.Add(view.Egg(rim.Moved(0.07f * k * side, -0.014f * k, -0.004f * k), 0.01f * k, 0.04f * k, 0.032f * k));
            pen.Paint(tone);
        }

        Dome(pen, shell, tone);
        if (view.Shows(rim.Z))
        {
            return;
        }

        pen.Add(view.Egg(rim.Moved(0, -0.006f * k, -0.03f * k), 0.072f * k, 0.03f * k, 0.056f * k));
        pen.Paint(tone, 0, 0);
    }

    /// <summary>A curved plate from the rim: its front and its sides hang lower than its root.</summary>
    private static void Visor(Pen pen, in Frame rim, Fit fit, float k, Look look)
    {
        const int Steps = 8;
        if (look.HasArmour)
        {
            return;
        }

        var view = pen.View;
        var tone = look.Cap;
        var (wide, deep) = (fit.Radii.X, fit.Radii.Z);
        // The outline below is worth its cost only on a clear drawing with the visor towards the
        // viewer; otherwise two flat ellipses do. This asks the tilted rim, while the callers ask
        // the head.
        if (!pen.Clear || !VisorInFront(view, rim))
        {
            pen.Add(
                view.Egg(rim.Moved(0, 0.004f * k, deep * 0.6f * k), wide * 0.9f * k, 0.002f * k, deep * 0.36f * k),
                view.Egg(
                    rim.Moved(0, 0.004f * k, (deep + (fit.Visor * 0.4f)) * k), wide * 0.7f * k, 0.002f * k,
                    fit.Visor * 0.4f * k));
            pen.Paint(tone, 0);
            return;
        }

        // Two edges of nine points each make one closed outline: the root fills the front of the
        // span from one side to the other, and the outer edge fills it from the back, so that the
        // path returns without crossing itself.
        Span<Vector2> points = stackalloc Vector2[(2 * Steps) + 2];
        for (var i = 0; i <= Steps; i++)
        {
            // s runs from -1 to 1. In the middle bow is 1, so the edge reaches out by the whole
            // visor and hangs 0.015 low. At both ends bow is 0, leaving only 0.004 of reach and a
            // drop of 0.007, so the plate tapers into the rim.
            var s = (i * 2f / Steps) - 1;
            var (sin, cos) = MathF.SinCos(s * 1.06f);
            var bow = MathF.Sqrt(1 - (s * s));
            points[i] = view.Place(rim, sin * wide * k, 0, cos * deep * k);
            points[^(i + 1)] = view.Place(
                rim,
                s * wide * 0.88f * k,
                ((-0.015f * bow) - (0.007f * s * s)) * k,
                ((cos * deep) + 0.004f + (fit.Visor * bow)) * k);
        }

        // Seen from above the plate takes the lit tone, from below the shaded one.
        pen.Shape(points, view.Shows(rim.Y, -0.05f) ? tone.Lit : tone.Shade, smooth: false, ink: 1);
    }
}

/*
 * Draws three pieces of gear, each hung on the frame or bone of the body part that carries it. The
 * methods test how that part is turned to the viewer before they paint, and add detail only when
 * the pen is Clear. The detailed chest protector and mask are lines and bands on an Orb around the
 * body part, taken from tables of bearing and height in degrees. Nothing is kept between calls.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>What a catcher wears over his uniform: mask, chest protector and shin guards.</summary>
internal static class Armour
{
    private static readonly SKColor s_steel = Tone.Rgb(0xB9C4D9);
    private static readonly SKColor s_smallMask = Tone.Rgb(0x4A5570);

    /// <summary>The edges of the chest protector: bearing, lower and upper edge.</summary>
    private static readonly Vector3[] s_plate =
        [
            new(-74, -28, 20), new(-52, -40, 34), new(-26, -46, 44), new(0, -48, 38), new(26, -46, 44), new(52, -40, 34),
            new(74, -28, 20)];

    /// <summary>
    /// The straps are mirror images about bearing 180, where they cross at height 2: 140 on one
    /// answers to 220 on the other, and 256 to 104.
    /// </summary>
    private static readonly Vector2[][] s_straps =
    [
        [new(140, 58), new(158, 30), new(180, 2), new(212, -16), new(256, -26)],
        [new(220, 58), new(202, 30), new(180, 2), new(148, -16), new(104, -26)],
    ];

    /// <summary>The edge of the mask around the face.</summary>
    private static readonly Vector2[] s_rim =
        [
            new(-62, 16), new(-30, 24), new(0, 25), new(30, 24), new(62, 16), new(66, -20), new(44, -54), new(0, -66),
            new(-44, -54), new(-66, -20), new(-62, 16)];

    /// <summary>
    /// Three crossbars, then two uprights. The factor 0.9 bends the ends toward the middle: the bar
    /// at -40 ends at -36, and an upright at bearing 20 ends at 18.
    /// </summary>
    private static readonly Vector2[][] s_bars =
    [
        .. new float[] { 4, -18, -40 }.Select(height => new Vector2[] {
            new(-62, height * 0.9f), new(-32, height), new(0, height), new(32, height), new(62, height * 0.9f)}),
        .. new float[] { -20, 20 }.Select(bearing => new Vector2[] {
            new(bearing, 20), new(bearing, -10), new(bearing, -34), new(bearing * 0.9f, -58)}),
    ];

    public static void Chest(Pen pen, in Skeleton bones, Look look)
    {
        var view = pen.View;
        var chest = bones.Chest;
        var tone = look.Cap;
        var (broad, stout) = (look.Build.Chest, look.Build.Belly);
        if (!pen.Clear)
        {
            if (!view.Shows(chest.Z, 0.1f))
            {
                return;
            }

            pen.Add(view.Egg(chest.Moved(0, -0.03f, 0.055f * broad), 0.084f * broad, 0.105f, 0.04f * stout));
            pen.Paint(tone);
            return;
        }

        // Width and depth share the larger build factor, so that the shell goes around chest and
        // belly alike: 1 and 1.2 give a half width of 0.151.
        var girth = MathF.Max(broad, stout);
        var cloth = new Orb(view, chest.Moved(0, -0.035f, 0.008f), 0.126f * girth, 0.165f, 0.1f * girth);
        if (cloth.Faces(0, 0) < -0.2f)
        {
            foreach (var strap in s_straps)
            {
                pen.Seam(cloth, strap, Tone.Ink, 2.4f);
            }

            return;
        }

        pen.Band(cloth, s_plate, tone, 1);
        pen.Seam(cloth, [new(0, 36), new(0, 10), new(0, -16), new(0, -44)], tone.Shade);
        foreach (var height in (ReadOnlySpan<float>)[24, 6, -12, -30])
        {
            pen.Seam(
                cloth, [new(-58, height), new(-30, height - 3), new(0, height - 4), new(30, height - 3), new(58, height)],
                tone.Shade);
        }
    }

    public static void Shin(Pen pen, in Bone calf, Look look)
    {
        var view = pen.View;
        // The negative margin keeps the guard in a side view, until its front has turned about 14
        // degrees past it.
        if (!view.Shows(calf.Front, -0.25f))
        {
            return;
        }

        var tone = look.Cap;
        pen.AddChain(
            view.Ball(calf.At(0.02f, 0.026f), 0.04f),
            view.Ball(calf.At(0.3f, 0.02f), 0.037f),
            view.Ball(calf.At(0.62f, 0.012f), 0.031f),
            view.Ball(calf.At(0.92f, 0.01f), 0.026f));
        pen.Paint(tone);
        if (!pen.Clear)
        {
            return;
        }

        pen.Add(view.Ball(calf.At(0, 0.034f), 0.036f));
        pen.Paint(tone);
        foreach (var along in (ReadOnlySpan<float>)[0.34f, 0.56f, 0.78f])
        {
            // The hoops narrow with the shin, from 0.0326 at 0.34 to 0.0282 at 0.78.
            var radius = 0.036f - (along * 0.01f);
            pen.Hoop(calf.Cut(along).Moved(0, 0, 0.016f), radius, radius, tone.Shade, 0.9f);
        }
    }

    public static void Mask(Pen pen, in Frame head, float k, Look look)
    {
        var view = pen.View;
        if (!view.Shows(head.Z, -0.35f))
        {
            return;
        }

        if (!pen.Clear)
        {
            pen.Oval(view.Egg(head.Moved(0, -0.022f * k, 0.052f * k), 0.05f * k, 0.042f * k, 0.03f * k), s_smallMask);
            return;
        }

        var cage = new Orb(view, head.Moved(0, -0.006f * k, 0.004f * k), 0.08f * k, 0.094f * k, 0.096f * k);
        // All the ink goes down before any steel. In a single pass the dark edge of a later bar
        // would cut through the steel of an earlier one where they cross.
        foreach (var bar in s_bars)
        {
            pen.Seam(cage, bar, Tone.Ink, 2.3f);
        }

        foreach (var bar in s_bars)
        {
            pen.Seam(cage, bar, s_steel);
        }

        // The rim comes last, so that it lies over the bars where they meet it.
        pen.Seam(cage, s_rim, Tone.Ink, 3.4f);
        pen.Seam(cage, s_rim, look.Cap.Lit, 1.7f);
    }
}

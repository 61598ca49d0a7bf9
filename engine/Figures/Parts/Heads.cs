/*
 * Paints a head from back to front, so each step covers part of the one before and the order of
 * calls in Paint matters. Solid parts are added to the pen as balls and eggs in the head's frame,
 * then painted in one tone. Hair, beard, eyes, nose and mouth lie on an orb around the face, as
 * bearings and heights in degrees. The pen's own switches decide how much detail is drawn, and the
 * look gives colours, beard and headgear.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>The head and its face. Lengths are given for a head of normal size and multiplied by k.</summary>
internal static class Heads
{
    private const float Size = 1.15f;
    private const float EyeBearing = 25;
    private const float EyeHeight = -8;

    // The left eye, in degrees around its middle.
    private static readonly Vector2[] s_eyeWhite = [new(-10, -1), new(-5, 5.5f), new(4, 6.5f), new(10, 1), new(5, -6), new(-5, -6)];
    /// <summary>
    /// An open line just outside the upper edge of the white, drawn as a seam and not filled.
    /// </summary>
    private static readonly Vector2[] s_lid = [new(-11.5f, -0.5f), new(-5, 6), new(4, 7), new(12.5f, 1)];
    private static readonly Vector2[] s_brow = [new(-13, 8.5f), new(-2, 12), new(13, 10), new(12, 13), new(0, 18), new(-14, 14.5f)];

    private static readonly Vector2[] s_nose = [new(-7, -21), new(-4, -25), new(4, -25), new(7, -21)];
    private static readonly Vector2[] s_mouth = [new(-16, -42), new(-6, -43.5f), new(6, -43.5f), new(17, -40)];

    // Bands around the head: bearing, lower and upper edge.
    private static readonly Vector3[] s_visorShadow = [new(-75, 4, 30), new(-40, 3, 30), new(0, 6, 30), new(40, 3, 30), new(75, 4, 30)];

    /// <summary>
    /// Runs round the back from 66 to 294 degrees, which is −66, so the face between stays bare.
    /// Bearings go on past 180 to keep the band in one piece, and both halves match: 74 and 286
    /// have the same edges.
    /// </summary>
    private static readonly Vector3[] s_hair =
    [
        new(66, 4, 24), new(74, -6, 24), new(86, -2, 24), new(100, -4, 24), new(114, -30, 24), new(134, -46, 24), new(158, -54, 24),
        new(180, -56, 24), new(202, -54, 24), new(226, -46, 24), new(246, -30, 24), new(260, -4, 24), new(274, -2, 24), new(286, -6, 24), new(294, 4, 24),
    ];

    /// <summary>
    /// Its upper edge in front is −31, so the mouth at about −42 lies inside it.
    /// </summary>
    private static readonly Vector3[] s_fullBeard =
    [
        new(-84, -30, 0), new(-68, -52, -14), new(-46, -70, -28), new(-24, -74, -31), new(0, -76, -31),
        new(24, -74, -31), new(46, -70, -28), new(68, -52, -14), new(84, -30, 0),
    ];

    /// <param name="pen">The pen.</param>
    /// <param name="bones">Of the whole person.</param>
    /// <param name="look">What he looks like.</param>
    /// <param name="eyes">How far they are open, and where they look.</param>
    /// <param name="behind">The head is drawn before the jersey, and the neck with it.</param>
    public static void Paint(Pen pen, in Skeleton bones, Look look, Vector3 eyes, bool behind)
    {
        if (behind)
        {
            // The neck comes first so that the skull covers its upper end.
            Jersey.Neck(pen, bones, look);
        }

        var head = bones.Head;
        var view = pen.View;
        var k = Size * look.Build.Head;
        var bareEars = pen.Clear && !look.HasHelmet;
        if (bareEars)
        {
            Ears(pen, head, k, look, near: false);
        }

        Skull(pen, head, k, look);

        // All marks on the face are placed in degrees on this one orb, so changing its middle or
        // radii moves them all together.
        var face = new Orb(view, head.Moved(0, -0.004f * k, -0.004f * k), 0.068f * k, 0.085f * k, 0.079f * k);
        if (pen.Trims)
        {
            pen.Band(face, s_hair, Tone.Flat(look.Face.Hair));
            if (look.Face.Beard == Beard.Full)
            {
                pen.Band(face, s_fullBeard, Tone.Flat(look.Face.Hair));
            }

            pen.Band(face, s_visorShadow, Tone.Flat(look.Skin.Shade));
        }

        Headgear.Crown(pen, head, k, look);
        if (bareEars)
        {
            // The second of two calls. The far ear went under the skull, the near one goes over
            // skull and crown. Both calls ask the same question with opposite answers wanted, so
            // each ear is painted once.
            Ears(pen, head, k, look, near: true);
        }

        if (!pen.Outlining)
        {
            Eyes(pen, face, k, look);
        }

        if (pen.Trims)
        {
            // The nose is left out when the front of the face turns too far from the viewer.
            if (face.Faces(0, -24) > 0.1f)
            {
                pen.Seam(face, s_nose, look.Lips, 0.8f);
            }

            // Lip colour would be lost inside a full beard, so the mouth is then drawn in ink.
            pen.Seam(face, s_mouth, look.Face.Beard == Beard.Full ? Tone.Ink : look.Lips);
        }

        Headgear.Front(pen, head, k, look);
    }

    private static void Skull(Pen pen, in Frame head, float k, Look look)
    {
        var view = pen.View;
        // Cranium, chin and both sides of the jaw are gathered first and get their tone in a
        // single call below, so they come out as one shape.
        pen.Add(
            view.Egg(head.Moved(0, 0.008f * k, -0.006f * k), 0.066f * k, 0.076f * k, 0.076f * k),
            view.Ball(head, 0, -0.064f * k, 0.038f * k, 0.023f * k),
            view.Ball(head, 0.037f * k, -0.045f * k, 0.016f * k, 0.028f * k),
            view.Ball(head, -0.037f * k, -0.045f * k, 0.016f * k, 0.028f * k));
        if (pen.Clear)
        {
            pen.Add(view.Ball(head, 0, 0.006f * k, 0.066f * k, 0.008f * k), view.Ball(head, 0, -0.019f * k, 0.078f * k, 0.0115f * k));
        }

        pen.Paint(look.Skin);
    }

    private static void Ears(Pen pen, in Frame head, float k, Look look, bool near)
    {
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            if (pen.View.Shows(head.X * side, 0.25f) != near)
            {
                continue;
            }

            pen.Add(pen.View.Egg(head.Moved(0.067f * k * side, -0.008f * k, -0.008f * k), 0.009f * k, 0.021f * k, 0.014f * k));
            pen.Paint(look.Skin, 1, 0.8f);
        }
    }

    private static void Eyes(Pen pen, in Orb face, float k, Look look)
    {
        var size = pen.View.Size * k;
        // Six corners are the most that an eye shape here has; a longer one needs more room. Each
        // call of Place overwrites the last shape, so the pen must be done with one before the
        // next is placed.
        Span<Vector2> shape = stackalloc Vector2[6];
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            // Each eye is tested by itself, so in a side view the far one goes and the near one
            // stays.
            if (face.Faces(EyeBearing * side, EyeHeight) < 0.14f)
            {
                continue;
            }

            if (!pen.Clear)
            {
                // Without clear detail an eye is one dot, 12 degrees lower at −20, with no white,
                // lid or brow.
                pen.Dot(face.At(EyeBearing * side, EyeHeight - 12), size * 0.0125f, Tone.Ink);
                continue;
            }

            // One degree nearer to the nose than the middle of the eye, on either side.
            var pupil = face.At((EyeBearing - 1) * side, EyeHeight + 0.5f);
            pen.Sticker(face, Place(s_eyeWhite, side, shape), SKColors.White);
            pen.Dot(pupil, size * 0.0092f, Tone.Ink);
            if (pen.Fine)
            {
                // The offset is not multiplied by side, so the glint sits on the same side of both
                // pupils.
                pen.Dot(pupil - new Vector2(size * 0.003f, size * 0.0035f), size * 0.0028f, SKColors.White);
            }

            pen.Seam(face, Place(s_lid, side, shape), Tone.Ink, 0.9f);
            pen.Sticker(face, Place(s_brow, side, shape), look.Face.Hair);
        }
    }

    /// <summary>Moves the shape of a left eye to its place, or its mirror image to the other side.</summary>
    private static Span<Vector2> Place(ReadOnlySpan<Vector2> shape, float side, Span<Vector2> placed)
    {
        for (var i = 0; i < shape.Length; i++)
        {
            // The corner (−10, −1) goes to (15, −9) for side 1 and to (−15, −9) for side −1.
            placed[i] = new Vector2((shape[i].X + EyeBearing) * side, shape[i].Y + EyeHeight);
        }

        // Only the corners just written: the lid has four, and the rest of the buffer still holds
        // the white.
        return placed[..shape.Length];
    }
}

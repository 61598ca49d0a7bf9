/*
 * Draws beard, eyes, nose and mouth on the Orb of a head, from tables of bearing and height. Beard
 * lays down what goes below the headgear; Paint adds the features and hands over to Sketch when
 * the pen is not Clear or is Bold. At full detail Paint calls Eye once for each side that is
 * turned to the viewer, then draws nose and mouth, and Whiskers over them. Eye shapes are stored
 * once, for the left eye, and Place moves or mirrors them. Angles stay the same for heads of all
 * sizes, while lengths are multiplied by k.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>What is drawn on the front of a head, in degrees around its middle.</summary>
internal static class Faces
{
    /// <summary>
    /// The middle of the left eye. The right one lies at -25, at the same height.
    /// </summary>
    private const float EyeBearing = 25;
    private const float EyeHeight = -9;

    private static readonly SKColor s_iris = Tone.Rgb(0x5A4632);

    // The left eye, around its middle.
    private static readonly Vector2[] s_eyeWhite = [
        new(-12, -2), new(-6, 5.5f), new(5, 7.5f), new(12.5f, 3), new(8, -7), new(-6, -8)];
    /// <summary>
    /// The upper edge of the white, a little longer at both ends.
    /// </summary>
    private static readonly Vector2[] s_lid = [new(-13, -1.5f), new(-6, 5.5f), new(5, 7.5f), new(12.5f, 2.5f)];
    private static readonly Vector2[] s_shut = [new(-12.5f, -2), new(-4, -5.5f), new(4, -5.5f), new(13, -1)];

    /// <summary>Lower toward the nose: he means it.</summary>
    private static readonly Vector2[] s_brow = [
        new(-15, 5.5f), new(-3, 9.5f), new(15, 12), new(16, 15.5f), new(2, 18), new(-15.5f, 13.5f)];
    private static readonly Vector2[] s_eyeBlack = [new(-8, -13), new(9, -12)];
    private static readonly Vector2[] s_lens = [new(-17, 4), new(-2, 9), new(17, 6), new(16, -8), new(3, -14), new(-12, -11)];
    /// <summary>
    /// The first point is repeated to close the ring. With nine points this is the longest shape
    /// that goes through Place, and Eye takes the size of its buffer from it.
    /// </summary>
    private static readonly Vector2[] s_rim =
        [new(-14, 0), new(-9, 10), new(1, 13), new(11, 9), new(15, 0), new(10, -11), new(0, -14), new(-10, -11), new(-14, 0)];

    /// <summary>
    /// From here on the shapes are measured from the middle of the face, not of an eye, and are not
    /// mirrored.
    /// </summary>
    private static readonly Vector2[] s_nose = [new(-8, -20), new(-5, -25.5f), new(4, -26), new(8, -21)];
    private static readonly Vector2[] s_noseShade = [new(3, -2), new(10, -20), new(6, -25), new(2, -16)];
    /// <summary>
    /// Not quite even: the corner on his left is 3 degrees higher.
    /// </summary>
    private static readonly Vector2[] s_mouth = [new(-18, -41), new(-7, -44), new(7, -44), new(20, -38)];
    private static readonly Vector2[] s_moustache =
        [new(0, -29), new(14, -30), new(27, -42), new(14, -39), new(0, -38), new(-14, -39), new(-27, -42), new(-14, -30)];

    private static readonly Vector2[] s_goatee = [
        new(-20, -46), new(0, -49), new(20, -46), new(22, -62), new(0, -78), new(-22, -62)];

    // Bands around the head: bearing, lower and upper edge.
    private static readonly Vector3[] s_visorShadow = [
        new(-75, 4, 30), new(-40, 3, 30), new(0, 6, 30), new(40, 3, 30), new(75, 4, 30)];

    private static readonly Vector3[] s_beard =
    [
        new(-84, -30, 0), new(-68, -52, -14), new(-46, -70, -28), new(-24, -74, -31), new(0, -76, -31),
        new(24, -74, -31), new(46, -70, -28), new(68, -52, -14), new(84, -30, 0),
    ];

    /// <summary>Beard and shadow, which lie below the headgear.</summary>
    public static void Beard(Pen pen, in Orb face, in Frame head, float k, Look look)
    {
        var hair = look.Face.Hair;
        var beard = look.Face.Beard;
        // The enum needs its namespace here, since the plain name Beard means the method inside
        // this class. Stubble and a moustache are left out, as they have no mass that would show
        // at this size.
        var isFull = beard is Figures.Beard.Full or Figures.Beard.Long or Figures.Beard.Goatee;
        if (pen.Sketchy && isFull && pen.View.Shows(head.Z, -0.3f))
        {
            // A goatee covers about half the width of a full beard.
            var wide = beard == Figures.Beard.Goatee ? 0.03f : 0.062f;
            pen.Oval(pen.View.Egg(head.Moved(0, -0.055f * k, 0.022f * k), wide * k, 0.036f * k, 0.058f * k), hair);
        }

        if (!pen.Trims)
        {
            return;
        }

        // What hangs down comes first, so that cheeks and chin pass into it without a line.
        if (beard == Figures.Beard.Long && pen.View.Shows(head.Z, -0.3f))
        {
            pen.Add(
                pen.View.Egg(head.Moved(0, -0.084f * k, 0.012f * k), 0.06f * k, 0.02f * k, 0.035f * k),
                pen.View.Egg(head.Moved(0, -0.12f * k, 0.014f * k), 0.044f * k, 0.018f * k, 0.03f * k));
            pen.Paint(Tone.Flat(hair), 0, 0.6f);
        }

        // A goatee and a moustache have no band along the jaw. They are added by Whiskers, after
        // the mouth.
        if (beard is Figures.Beard.Stubble or Figures.Beard.Full or Figures.Beard.Long)
        {
            // Stubble has the outline of a full beard, but its colour is blended with the shaded
            // skin.
            pen.Band(face, s_beard, Tone.Flat(beard == Figures.Beard.Stubble ? Tone.Mix(look.Skin.Shade, hair, 0.35f) : hair));
        }

        pen.Band(face, s_visorShadow, Tone.Flat(look.Skin.Shade));
    }

    /// <param name="pen">The pen.</param>
    /// <param name="face">The head to draw on.</param>
    /// <param name="k">Its size.</param>
    /// <param name="look">What he looks like.</param>
    /// <param name="eyes">How far they are open (x) and look to his left (y) and up (z), 1 for as far as they can.</param>
    public static void Paint(Pen pen, in Orb face, float k, Look look, Vector3 eyes)
    {
        if (pen.Outlining)
        {
            return;
        }

        if (!pen.Clear || pen.Bold)
        {
            Sketch(pen, face, k, look);
            return;
        }

        // 1 is his left side and -1 his right. An eye too near the edge of the head is dropped, so
        // a side view keeps one.
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            if (face.Faces(EyeBearing * side, EyeHeight) >= 0.14f)
            {
                Eye(pen, face, k, look, side, eyes);
            }
        }

        if (face.Faces(0, -24) > 0.1f)
        {
            if (pen.Fine)
            {
                pen.Sticker(face, s_noseShade, look.Skin.Shade);
            }

            pen.Seam(face, s_nose, Tone.Mix(look.Lips, Tone.Ink, 0.45f), 0.9f);
        }

        // Stubble counts as no beard here, so the mouth keeps the colour of the lips. Within real
        // hair the line has to be plain ink to show.
        var bearded = look.Face.Beard is not (Figures.Beard.None or Figures.Beard.Stubble);
        pen.Seam(face, s_mouth, bearded ? Tone.Ink : Tone.Mix(look.Lips, Tone.Ink, 0.55f), 1.1f);
        // Whiskers follow the mouth because moustache and goatee lie over part of it.
        if (face.Faces(0, -36) > 0.05f)
        {
            Whiskers(pen, face, look);
        }
    }

    /// <summary>A face of a few pixels: large eyes under strong brows, and a mouth or what hides it.</summary>
    private static void Sketch(Pen pen, in Orb face, float k, Look look)
    {
        var size = pen.View.Size * k;
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            if (face.Faces(EyeBearing * side, EyeHeight) < 0.14f)
            {
                continue;
            }

            // Five degrees lower than the detailed eye, at -14, which leaves room for the thick
            // brow above.
            var eye = face.At(EyeBearing * side, EyeHeight - 5);
            // The smallest faces get two dots of ink and nothing more: the brow is skipped here
            // and the mouth below. Clear is tested too, because a Bold pen can bring a Clear
            // figure to this method.
            if (!pen.Sketchy && !pen.Clear)
            {
                pen.Dot(eye, size * 0.0125f, Tone.Ink);
                continue;
            }

            var shades = look.Face.Glasses == Glasses.Shades;
            // Sunglasses are a single dark dot. Otherwise a dark dot of 0.0115 on a white one of
            // 0.0175 leaves a rim of white.
            pen.Dot(eye, size * 0.0175f, shades ? Tone.Ink : SKColors.White);
            if (!shades)
            {
                pen.Dot(eye + new Vector2(0, size * 0.001f), size * 0.0115f, Tone.Ink);
            }

            pen.Line([face.At(9 * side, -2), face.At(41 * side, 6)], Tone.Mix(look.Face.Hair, Tone.Ink, 0.45f), 1.35f);
        }

        if ((!pen.Sketchy && !pen.Clear) || face.Faces(0, -40) < 0.1f)
        {
            return;
        }

        // At this size a moustache takes the place of the mouth instead of lying over it.
        if (look.Face.Beard is Figures.Beard.Moustache or Figures.Beard.Goatee)
        {
            pen.Line([face.At(-24, -37), face.At(24, -37)], look.Face.Hair, 1.5f);
        }
        else
        {
            pen.Line([face.At(-13, -44), face.At(15, -42)], Tone.Mix(look.Lips, Tone.Ink, 0.5f), 0.8f);
        }
    }

    private static void Whiskers(Pen pen, in Orb face, Look look)
    {
        if (look.Face.Beard is Figures.Beard.Moustache or Figures.Beard.Goatee)
        {
            pen.Sticker(face, s_moustache, look.Face.Hair);
        }

        if (look.Face.Beard == Figures.Beard.Goatee)
        {
            pen.Sticker(face, s_goatee, look.Face.Hair);
        }
    }

    private static void Eye(Pen pen, in Orb face, float k, Look look, float side, Vector3 eyes)
    {
        var size = pen.View.Size * k;
        // One buffer serves all the shapes of this eye. Each call of Place overwrites it, so a
        // result must be drawn before the next call, and no shape may have more points than s_rim.
        Span<Vector2> shape = stackalloc Vector2[s_rim.Length];
        if (look.Face.Glasses == Glasses.Shades)
        {
            pen.Sticker(face, Place(s_lens, side, shape), Tone.Ink);
            // Each eye draws its own half of the bridge, from the middle of the nose to inside its
            // lens.
            pen.Seam(face, [new(0, EyeHeight + 2), new((EyeBearing - 12) * side, EyeHeight + 4)], Tone.Ink, 1.4f);
            pen.Sticker(face, Place(s_brow, side, shape), look.Face.Hair);
            return;
        }

        // The lids have two states only, and anything up to 0.5 is a shut eye without white or
        // pupil.
        if (eyes.X > 0.5f)
        {
            // The side mirrors the resting place but not the glance, so both eyes turn the same
            // way: with Y at 1 the left pupil goes from 24 to 29 and the right from -24 to -19.
            var pupil = face.At(((EyeBearing - 1) * side) + (eyes.Y * 5), EyeHeight + 0.5f + (eyes.Z * 2.5f));
            pen.Sticker(face, Place(s_eyeWhite, side, shape), SKColors.White);
            if (pen.Fine)
            {
                pen.Dot(pupil, size * 0.0125f, Tone.Mix(look.Face.Hair, s_iris, 0.5f));
                pen.Dot(pupil, size * 0.0078f, Tone.Ink);
                // The glint is moved in pixels, up and to the left of the screen, and so sits
                // alike in both eyes.
                pen.Dot(pupil - new Vector2(size * 0.004f, size * 0.0045f), size * 0.0034f, SKColors.White);
            }
            else
            {
                pen.Dot(pupil, size * 0.0105f, Tone.Ink);
            }
        }

        pen.Seam(face, Place(eyes.X > 0.5f ? s_lid : s_shut, side, shape), Tone.Ink, 1.2f);
        pen.Sticker(face, Place(s_brow, side, shape), look.Face.Hair);
        if (look.Face.HasEyeBlack)
        {
            pen.Seam(face, Place(s_eyeBlack, side, shape), Tone.Ink, 2.2f);
        }

        if (look.Face.Glasses == Glasses.Round)
        {
            pen.Seam(face, Place(s_rim, side, shape), Tone.Ink, 0.8f);
            pen.Seam(face, [new(0, EyeHeight + 2), new((EyeBearing - 13) * side, EyeHeight + 2)], Tone.Ink, 0.8f);
        }
    }

    /// <summary>Moves the shape of a left eye to its place, or its mirror image to the other side.</summary>
    private static Span<Vector2> Place(ReadOnlySpan<Vector2> shape, float side, Span<Vector2> placed)
    {
        // The inner end of the brow, (-15, 5.5), comes to bearing 10 and height -3.5 on the left,
        // and to bearing -10 at the same height on the right.
        for (var i = 0; i < shape.Length; i++)
        {
            placed[i] = new Vector2((shape[i].X + EyeBearing) * side, shape[i].Y + EyeHeight);
        }

        return placed[..shape.Length];
    }
}

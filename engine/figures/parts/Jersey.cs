/*
 * Paints the torso from shoulders to hem, then its folds, number, buttons and armour, and whatever
 * hair and neck belong to this layer. The caller says whether the head was painted earlier;
 * Heads.Paint must be told the same, because the two share out the neck and the locks between
 * them. Waist supplies a frame between hips and chest, used both for the body's shape and for the
 * line of buttons, so that the buttons follow the belly.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>The upper body in its jersey, with the neck that stands in it.</summary>
internal static class Jersey
{
    /// <param name="headBehind">The head is drawn first, and the neck with it.</param>
    public static void Paint(Pen pen, in Skeleton bones, Look look, bool headBehind)
    {
        var view = pen.View;
        var chest = bones.Chest;
        // The locks are painted in one of three places: here, under the cloth, when they are not
        // in front; at the end of this method when they are in front and the head is behind; and
        // otherwise by Heads.Paint.
        if (!Hair.IsInFront(view, bones.Head))
        {
            Hair.Locks(pen, bones.Head, Heads.SizeOf(look), look);
        }

        var (broad, stout) = (look.Build.Chest, look.Build.Belly);

        var ribs = view.Egg(chest.Moved(0, -0.004f, 0.006f), 0.122f * broad, 0.098f, 0.085f * broad);
        var waist = view.Egg(Waist(bones, stout), 0.099f * stout, 0.05f, 0.078f * stout);
        var hem = view.Egg(bones.Hips.Moved(0, 0.072f, 0), 0.1f * stout, 0.01f, 0.08f * stout);
        var collar = view.Egg(chest.Moved(0, 0.086f, -0.004f), 0.05f, 0.004f, 0.046f);
        // Ribs and waist each belong to two neighbouring groups, so the groups overlap however the
        // body bends.
        pen.Add(
            view.Ball(chest, 0.099f * broad, 0.044f, -0.006f, 0.051f), view.Ball(chest, -0.099f * broad, 0.044f, -0.006f, 0.051f),
            ribs, collar);
        pen.Add(ribs, waist);
        pen.Add(waist, hem);
        pen.Paint(look.Jersey, rim: look.Rim);

        if (pen.Trims)
        {
            // One tall ellipsoid stands for the whole torso when print and folds are placed by
            // bearing and height. It is a little wider than the ribs, 0.123 against 0.122, and
            // follows the chest's breadth but not the belly's.
            var cloth = new Orb(view, chest.Moved(0, -0.03f, 0.004f), 0.123f * broad, 0.17f, 0.09f * broad);
            if (pen.Fine)
            {
                Folds(pen, cloth, look.Jersey.Shade);
            }

            if (pen.Fine && headBehind)
            {
                pen.Hoop(chest.Moved(0, 0.091f, 0), 0.06f, 0.056f, look.Piping, 1.5f);
            }

            Numerals.Lay(pen, cloth, look);

            if (cloth.Faces(0, 0) > 0.05f)
            {
                Buttons(pen, bones, look);
            }
        }

        if (look.HasArmour)
        {
            Armour.Chest(pen, bones, look);
        }

        // With the head behind, Heads.Paint has already drawn the neck. Going on would paint it
        // over the finished collar.
        if (headBehind)
        {
            if (Hair.IsInFront(view, bones.Head))
            {
                Hair.Locks(pen, bones.Head, Heads.SizeOf(look), look);
            }

            return;
        }

        if (pen.Clear)
        {
            // The neck comes next and covers the middle of this disc. With half widths of 0.052
            // and 0.043, a ring about 0.009 wide stays visible at the sides as piping.
            pen.Add(view.Egg(chest.Moved(0, 0.088f, -0.002f), 0.052f, 0.002f, 0.048f));
            pen.Paint(Tone.Flat(look.Piping), 0, 0.6f);
        }

        Neck(pen, bones, look);
    }

    /// <summary>
    /// The lower end hangs on the chest and the upper on the head, so the neck spans the two when
    /// the head turns. Its size does not follow the build.
    /// </summary>
    public static void Neck(Pen pen, in Skeleton bones, Look look)
    {
        var view = pen.View;
        pen.Add(
            view.Egg(bones.Chest.Moved(0, 0.082f, -0.002f), 0.043f, 0.004f, 0.04f),
            view.Ball(bones.Head, 0, -0.05f, -0.012f, 0.042f));
        pen.Paint(Tone.Flat(look.Skin.Shade), 0, 0.8f);
    }

    /// <summary>The middle of the body between hips and chest; a stout one lies farther forward.</summary>
    private static Frame Waist(in Skeleton bones, float stout)
    {
        var (hips, chest) = (bones.Hips, bones.Chest);
        var middle = Vector3.Lerp(hips.Origin, chest.Origin, 0.44f);
        // Adding the axes of hips and chest gives directions midway between them. The shift
        // forward is 0.004 for a stoutness of 1 and 0.014 for 1.2.
        return Frame.Along(middle, hips.Y + chest.Y, hips.Z + chest.Z).Moved(0, 0, 0.004f + (0.05f * (stout - 1)));
    }

    private static void Buttons(Pen pen, in Skeleton bones, Look look)
    {
        var view = pen.View;
        var (broad, stout) = (look.Build.Chest, look.Build.Belly);
        Span<Vector2> edge =
        [
            view.Place(bones.Chest, 0, 0.082f, 0.044f),
            view.Place(bones.Chest, 0, 0.045f, 0.075f * broad),
            view.Place(bones.Chest, 0, -0.01f, 0.09f * broad),
            view.Place(Waist(bones, stout), 0, 0, 0.079f * stout),
            view.Place(bones.Hips, 0, 0.07f, 0.081f * stout),
        ];
        pen.Line(edge, look.Piping);
        if (!pen.Fine)
        {
            return;
        }

        // Buttons sit midway between neighbouring points on the picture, so five points give four
        // buttons.
        for (var i = 0; i + 1 < edge.Length; i++)
        {
            var button = new Vector2((edge[i].X + edge[i + 1].X) / 2, (edge[i].Y + edge[i + 1].Y) / 2);
            // The dark dot must come first: the smaller white one leaves a dark ring around
            // itself.
            pen.Dot(button, pen.Ink * 0.9f, Tone.Ink);
            pen.Dot(button, pen.Ink * 0.55f, SKColors.White);
        }
    }

    /// <summary>The cloth gathers above the belt, and is drawn from the shoulders to it.</summary>
    private static void Folds(Pen pen, in Orb cloth, SKColor shade)
    {
        // Each tuck starts at height -47, bends halfway up and ends at Top, shifted by Lean. The
        // first goes from (24, -47) through (25.5, -38.5) to (29, -30).
        ReadOnlySpan<(float Bearing, float Lean, float Top)> tucks =
        [
            (24, 5, -30), (52, 8, -34), (82, 5, -36), (106, -5, -36), (136, -7, -33), (164, -4, -35),
            (196, 4, -35), (224, 7, -33), (254, 5, -36), (278, -5, -36), (308, -8, -34), (336, -5, -30),
        ];
        foreach (var (bearing, lean, top) in tucks)
        {
            if (cloth.Faces(bearing, -36) > 0.2f)
            {
                pen.Fold(
                    cloth.At(bearing, -47), cloth.At(bearing + (lean * 0.3f), (top - 47) / 2), cloth.At(bearing + lean, top),
                    shade, 1.5f);
            }
        }

        // Two longer folds on each side of the back, mirrored about bearing 180: the upper one
        // starts at 250 or 110 and falls towards the spine.
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            if (cloth.Faces(180 + (44 * side), 0) > 0.2f)
            {
                pen.Fold(
                    cloth.At(180 + (70 * side), 6), cloth.At(180 + (56 * side), -20), cloth.At(180 + (26 * side), -31),
                    shade, 1.7f);
                pen.Fold(
                    cloth.At(180 + (74 * side), -8), cloth.At(180 + (62 * side), -27), cloth.At(180 + (42 * side), -37),
                    shade, 1.2f);
            }
        }
    }
}

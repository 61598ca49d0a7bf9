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
        if (!Hair.IsInFront(view, bones.Head))
        {
            Hair.Locks(pen, bones.Head, Heads.SizeOf(look), look);
        }

        var (broad, stout) = (look.Build.Chest, look.Build.Belly);

        var ribs = view.Egg(chest.Moved(0, -0.004f, 0.006f), 0.122f * broad, 0.098f, 0.085f * broad);
        var waist = view.Egg(Waist(bones, stout), 0.099f * stout, 0.05f, 0.078f * stout);
        var hem = view.Egg(bones.Hips.Moved(0, 0.072f, 0), 0.1f * stout, 0.01f, 0.08f * stout);
        var collar = view.Egg(chest.Moved(0, 0.086f, -0.004f), 0.05f, 0.004f, 0.046f);
        pen.Add(
            view.Ball(chest, 0.099f * broad, 0.044f, -0.006f, 0.051f), view.Ball(chest, -0.099f * broad, 0.044f, -0.006f, 0.051f),
            ribs, collar);
        pen.Add(ribs, waist);
        pen.Add(waist, hem);
        pen.Paint(look.Jersey);

        if (pen.Trims)
        {
            var cloth = new Orb(view, chest.Moved(0, -0.03f, 0.004f), 0.123f * broad, 0.17f, 0.09f * broad);
            if (pen.Fine)
            {
                Folds(pen, cloth, look.Jersey.Shade);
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

        if (headBehind)
        {
            return;
        }

        if (pen.Clear)
        {
            pen.Add(view.Egg(chest.Moved(0, 0.088f, -0.002f), 0.052f, 0.002f, 0.048f));
            pen.Paint(Tone.Flat(look.Piping), 0, 0.6f);
        }

        Neck(pen, bones, look);
    }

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

        for (var i = 0; i + 1 < edge.Length; i++)
        {
            var button = new Vector2((edge[i].X + edge[i + 1].X) / 2, (edge[i].Y + edge[i + 1].Y) / 2);
            pen.Dot(button, pen.Ink * 0.9f, Tone.Ink);
            pen.Dot(button, pen.Ink * 0.55f, SKColors.White);
        }
    }

    /// <summary>The cloth gathers above the belt.</summary>
    private static void Folds(Pen pen, in Orb cloth, SKColor shade)
    {
        ReadOnlySpan<(float Bearing, float Lean, float Top)> folds =
        [
            (20, 6, -14), (48, 9, -22), (78, 6, -26), (102, -6, -26), (132, -9, -22), (158, -6, -16),
            (202, 6, -16), (228, 9, -22), (258, 6, -26), (282, -6, -26), (312, -9, -22), (340, -6, -14),
        ];
        foreach (var (bearing, lean, top) in folds)
        {
            if (cloth.Faces(bearing, -30) > 0.2f)
            {
                pen.Fold(
                    cloth.At(bearing, -44), cloth.At(bearing + (lean * 0.2f), (top - 44) / 2), cloth.At(bearing + lean, top),
                    shade, 1.1f);
            }
        }
    }
}

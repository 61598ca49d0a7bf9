/*
 * Draws hair in two layers: Nape lies flat on the Orb of the head, and Locks builds what stands
 * out from it, in the frame of the head. IsInFront tells whether long hair belongs over neck and
 * jersey, which decides when Locks should be painted, and Locks uses the same test for its folds.
 * Lengths grow with the head by k. A shaved head has a tinted nape only.
 */
using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>Hair as far as it shows below a cap or helmet.</summary>
internal static class Hair
{
    /// <summary>From temple to temple around the back: bearing, lower and upper edge.</summary>
    private static readonly Vector3[] s_nape =
    [
        new(66, 4, 24), new(74, -6, 24), new(86, -2, 24), new(100, -4, 24), new(114, -30, 24),
        new(134, -46, 24), new(158, -54, 24), new(180, -56, 24), new(202, -54, 24), new(226, -46, 24),
        new(246, -30, 24), new(260, -4, 24), new(274, -2, 24), new(286, -6, 24), new(294, 4, 24),
    ];

    /// <summary>What lies flat on the head.</summary>
    public static void Nape(Pen pen, in Orb head, Look look)
    {
        if (pen.Trims)
        {
            var shaved = look.Face.Cut == Haircut.Shaved;
            // Shaved hair keeps the same outline, but its colour is blended with the shaded skin,
            // like stubble.
            pen.Band(head, s_nape, Tone.Flat(shaved ? Tone.Mix(look.Skin.Shade, look.Face.Hair, 0.35f) : look.Face.Hair));
        }
        else if (!pen.Outlining && look.Face.Cut != Haircut.Shaved && head.Faces(180, -20) > 0)
        {
            pen.Dot(head.At(180, -24), pen.View.Size * 0.05f, look.Face.Hair);
        }
    }

    /// <summary>Long hair lies over neck and jersey only where one sees the back of the head.</summary>
    public static bool IsInFront(in View view, in Frame head) => !view.Shows(head.Z, -0.1f);

    /// <summary>What stands out from the head.</summary>
    public static void Locks(Pen pen, in Frame head, float k, Look look)
    {
        if (!pen.Clear)
        {
            return;
        }

        var view = pen.View;
        var tone = Tone.Of(look.Face.Hair);
        switch (look.Face.Cut)
        {
            case Haircut.Long:
                // Five locks from the nape, the middle ones longest. They end above the name on the jersey.
                for (var strand = -2; strand <= 2; strand++)
                {
                    // Lengths before k are 0.092 for the middle lock, 0.083 beside it and 0.074
                    // for the outer two.
                    var (across, length) = (strand * 0.026f * k, (0.092f - (MathF.Abs(strand) * 0.009f)) * k);
                    pen.Add(
                        view.Egg(head.Moved(across, -0.03f * k, -0.026f * k), 0.026f * k, 0.03f * k, 0.05f * k),
                        view.Ball(head, across * 1.1f, -length * 0.74f, -0.05f * k, 0.021f * k),
                        view.Ball(head, across * 1.25f, -length, -0.046f * k, 0.005f * k));
                }

                pen.Paint(tone);
                // The folds lie on the back of the hair, so they are left out when the face is in
                // view.
                if (pen.Fine && IsInFront(view, head))
                {
                    foreach (var across in (ReadOnlySpan<float>)[-0.034f, -0.011f, 0.014f, 0.036f])
                    {
                        pen.Fold(
                            view.Place(head, across * k, -0.03f * k, -0.08f * k),
                            view.Place(head, across * 1.2f * k, -0.06f * k, -0.08f * k),
                            view.Place(head, across * 1.3f * k, -0.078f * k, -0.064f * k), tone.Shade, 0.9f);
                    }
                }

                break;
            case Haircut.Curls:
                // Nine curls from temple to temple around the back, at 76, 102 and so on to 284.
                for (var bearing = 76f; bearing <= 284; bearing += 26)
                {
                    var (sin, cos) = MathF.SinCos(float.DegreesToRadians(bearing));
                    // Curls hang lower toward the back: the height is -0.02 at the temples, where
                    // the cosine is positive, and -0.04 at bearing 180.
                    var low = -0.02f - (0.02f * MathF.Max(0, -cos));
                    pen.Add(view.Ball(head, sin * 0.066f * k, low * k, cos * 0.07f * k, 0.023f * k));
                }

                pen.Paint(tone);
                break;
            case Haircut.Tail:
                // Leaves the back of the head thin, swells to 0.022 and falls to a narrow tip.
                pen.AddChain(
                    view.Ball(head, 0, -0.022f * k, -0.078f * k, 0.013f * k),
                    view.Ball(head, 0, -0.034f * k, -0.108f * k, 0.022f * k),
                    view.Ball(head, 0, -0.068f * k, -0.116f * k, 0.02f * k),
                    view.Ball(head, 0, -0.1f * k, -0.104f * k, 0.008f * k));
                pen.Paint(tone);
                break;
        }
    }
}

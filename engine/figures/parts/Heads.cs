using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>The head, from the skull to the visor. Lengths are given for a head of normal size and multiplied by k.</summary>
internal static class Heads
{
    private const float Size = 1.15f;

    public static float SizeOf(Look look) => Size * look.Build.Head;

    /// <param name="pen">The pen.</param>
    /// <param name="bones">Of the whole person.</param>
    /// <param name="look">What he looks like.</param>
    /// <param name="eyes">How far they are open, and where they look.</param>
    /// <param name="behind">The head is drawn before the jersey, and the neck with it.</param>
    public static void Paint(Pen pen, in Skeleton bones, Look look, Vector3 eyes, bool behind)
    {
        if (behind)
        {
            Jersey.Neck(pen, bones, look);
        }

        var head = bones.Head;
        var k = SizeOf(look);
        var bareEars = pen.Clear && !look.HasHelmet;
        var face = new Orb(pen.View, head.Moved(0, -0.004f * k, -0.004f * k), 0.068f * k, 0.085f * k, 0.079f * k);
        if (bareEars)
        {
            Ears(pen, head, k, look, near: false);
        }

        Skull(pen, head, k, look);
        Hair.Nape(pen, face, look);
        if (pen.Clear && !pen.View.Shows(head.Z, -0.35f))
        {
            Nape(pen, bones, k, look);
        }

        Faces.Beard(pen, face, head, k, look);
        Headgear.Crown(pen, head, k, look);
        if (!behind && Hair.IsInFront(pen.View, head))
        {
            Hair.Locks(pen, head, k, look);
        }

        if (bareEars)
        {
            Ears(pen, head, k, look, near: true);
        }

        Faces.Paint(pen, face, k, look, eyes);
        Headgear.Front(pen, head, k, look);
    }

    private static void Skull(Pen pen, in Frame head, float k, Look look)
    {
        var view = pen.View;

        // From behind the jaw is narrower than the skull.
        var jaw = 0.037f - (0.016f * Math.Clamp((-view.Nearness(head.Z) - 0.25f) * 1.8f, 0, 1));
        pen.Add(
            view.Egg(head.Moved(0, 0.008f * k, -0.006f * k), 0.066f * k, 0.076f * k, 0.076f * k),
            view.Ball(head, 0, -0.064f * k, 0.038f * k, 0.023f * k),
            view.Ball(head, jaw * k, -0.045f * k, 0.016f * k, 0.028f * k),
            view.Ball(head, -jaw * k, -0.045f * k, 0.016f * k, 0.028f * k));
        if (pen.Clear)
        {
            pen.Add(
                view.Ball(head, 0, 0.006f * k, 0.066f * k, 0.008f * k), view.Ball(head, 0, -0.019f * k, 0.078f * k, 0.0115f * k));
        }

        pen.Paint(look.Skin);
    }

    /// <summary>From behind one sees the neck in front of the jaw.</summary>
    private static void Nape(Pen pen, in Skeleton bones, float k, Look look)
    {
        var view = pen.View;
        var (collar, hairline) = (bones.Chest.Moved(0, 0.078f, -0.014f), bones.Head.Moved(0, -0.05f * k, -0.034f * k));
        pen.Add(view.Egg(collar, 0.046f, 0.004f, 0.036f), view.Egg(hairline, 0.044f * k, 0.01f * k, 0.034f * k));
        pen.Paint(look.Skin, 0.7f, 0);
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            var outward = Vector3.Normalize(Vector3.Cross(view.Toward, bones.Head.Y)) * side;
            pen.Line(
                [
                    view.Place(hairline.Origin + (outward * 0.042f * k)),
                    view.Place(Vector3.Lerp(hairline.Origin, collar.Origin, 0.5f) + (outward * 0.041f)),
                    view.Place(collar.Origin + (outward * 0.05f)),
                ],
                Tone.Ink, 0.65f);
        }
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
}

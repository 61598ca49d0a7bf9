/*
 * Draws an arm in two calls, Upper for shoulder to elbow and Fore for elbow to wrist. Upper orders
 * sleeve, hem and arm by whether the upper arm points at the viewer, while Fore adds the crease of
 * a bent elbow at fine detail. Both build the elbow from the same Girth values and pass the
 * stretch beyond their own end to Blend, so the two halves have to agree there. Thicknesses follow
 * the Limbs factor of the build.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Arms in the sleeves of a jersey, bare or in an undershirt below them.</summary>
internal static class Arms
{
    /// <summary>
    /// Where the sleeve ends, as a fraction of the upper arm from the shoulder. Sleeve, Hem and
    /// UpperArm all measure from it.
    /// </summary>
    private const float HemAt = 0.68f;

    /// <summary>
    /// Its Along counts on the upper arm, where 1 is the elbow. The three below count on the
    /// forearm, so each must be placed on its own bone.
    /// </summary>
    private static readonly Girth s_elbow = new(1, 0, 0.0365f);
    private static readonly Girth s_belowElbow = new(0.27f, -0.002f, 0.0425f);
    private static readonly Girth s_beforeWrist = new(0.7f, 0, 0.034f);
    private static readonly Girth s_wrist = new(1, 0, 0.0275f);

    public static void Upper(Pen pen, in Arm arm, in Frame chest, Look look)
    {
        // What is farther away comes first: a sleeve that points at the viewer shows its opening, with the arm in it.
        if (pen.View.Shows(arm.Upper.Way))
        {
            Sleeve(pen, arm.Upper, chest, look);
            Hem(pen, arm.Upper, look, open: true);
            UpperArm(pen, arm, HemAt, look);
        }
        else
        {
            // The arm begins a little inside the sleeve, at 0.66, so that no gap opens at the hem,
            // which is painted over it.
            UpperArm(pen, arm, HemAt - 0.02f, look);
            Hem(pen, arm.Upper, look, open: false);
            Sleeve(pen, arm.Upper, chest, look);
        }
    }

    public static void Fore(Pen pen, in Arm arm, Look look)
    {
        var view = pen.View;
        var bone = arm.Fore;
        var scale = look.Build.Limbs;
        var elbow = s_elbow.On(arm.Upper, view, scale);
        pen.Blend(Slice(view, arm.Upper, 0.74f, 0.0385f * scale), elbow);
        pen.AddChain(
            elbow, s_belowElbow.On(bone, view, scale), s_beforeWrist.On(bone, view, scale), s_wrist.On(bone, view, scale));
        pen.Paint(Cover(look), rim: look.Rim);
        // For directions of length 1 this means a bend of more than 60 degrees. It also keeps
        // Crook from normalizing the zero difference of a straight arm.
        if (pen.Fine && Vector3.Dot(arm.Upper.Way, arm.Fore.Way) < 0.5f)
        {
            Crook(pen, arm, scale, Cover(look), look.LongSleeves);
        }
    }

    private static Tone Cover(Look look) => look.LongSleeves ? look.Undershirt : look.Skin;

    private static Disc Slice(in View view, in Bone bone, float along, float radius) =>
        view.Egg(bone.Cut(along), radius, 0, radius);

    private static void UpperArm(Pen pen, in Arm arm, float from, Look look)
    {
        var view = pen.View;
        var scale = look.Build.Limbs;
        var elbow = s_elbow.On(arm.Upper, view, scale);
        pen.Add(Slice(view, arm.Upper, from, 0.0395f * scale), Slice(view, arm.Upper, 0.84f, 0.0385f * scale), elbow);
        pen.Blend(elbow, s_belowElbow.On(arm.Fore, view, scale));
        pen.Paint(Cover(look));
    }

    private static void Sleeve(Pen pen, in Bone bone, in Frame chest, Look look)
    {
        var view = pen.View;
        var scale = look.Build.Limbs;
        pen.Add(
            view.Ball(bone.At(0.04f), 0.057f * scale), Slice(view, bone, 0.36f, 0.0565f * scale),
            Slice(view, bone, HemAt - 0.1f, 0.054f * scale));
        pen.Paint(look.Sleeves, rim: look.Rim);
        // A sleeve in a colour of its own keeps its edge at the shoulder.
        if (look.Sleeves != look.Jersey)
        {
            return;
        }

        // Over the top of the shoulder sleeve and jersey are one piece of cloth.
        var up = Vector3.Normalize(chest.Y - (bone.Way * 0.2f));
        // The sign tells on which side of the chest this shoulder lies, so that the patch joins it
        // to its own half of the jersey.
        var inward = Vector3.Dot(bone.From - chest.Origin, chest.X) > 0 ? 0.094f : -0.094f;
        pen.Add(
            view.Ball(bone.At(0.05f) + (up * 0.007f), 0.0495f * scale),
            view.Ball(chest, inward * look.Build.Chest, 0.05f, -0.006f, 0.046f));
        pen.Paint(look.Jersey, 0, 0);
    }

    private static void Hem(Pen pen, in Bone bone, Look look, bool open)
    {
        if (!pen.Trims)
        {
            return;
        }

        var radius = 0.0535f * look.Build.Limbs;
        pen.Add(Slice(pen.View, bone, HemAt - 0.1f, radius), Slice(pen.View, bone, HemAt, radius));
        pen.Paint(Tone.Flat(look.Piping));
        // The dark inside of the sleeve. UpperArm is painted after it and leaves only a ring of it
        // to see.
        if (open)
        {
            pen.Oval(Slice(pen.View, bone, HemAt, radius * 0.86f), Tone.Ink);
        }
    }

    /// <summary>The crease inside a bent elbow, and the folds of a long sleeve below it.</summary>
    private static void Crook(Pen pen, in Arm arm, float scale, Tone cloth, bool isCloth)
    {
        // The difference of the two directions points into the bend: with the upper arm down and
        // the forearm forward it points up and forward.
        var inward = Vector3.Normalize(arm.Fore.Way - arm.Upper.Way) * scale;
        var elbow = arm.Fore.From;

        // In dark cloth one sees the ridge of a fold, not its depth.
        var colour = Tone.Brightness(cloth.Lit) < 0.35f
            ? Tone.Mix(cloth.Lit, SKColors.White, 0.22f)
            : Tone.Mix(cloth.Shade, Tone.Ink, 0.5f);
        pen.Fold(
            pen.View.Place(elbow + (inward * 0.05f)), pen.View.Place(elbow + (inward * 0.028f)),
            pen.View.Place(elbow + (inward * 0.006f)), colour, 0.9f);
        if (!isCloth)
        {
            return;
        }

        // At right angles to both forearm and line of sight, so the folds run across the sleeve
        // from wherever one looks.
        var side = Vector3.Normalize(Vector3.Cross(arm.Fore.Way, pen.View.Toward)) * (0.02f * scale);
        foreach (var along in (ReadOnlySpan<float>)[0.22f, 0.4f])
        {
            var at = arm.Fore.At(along);
            pen.Fold(
                pen.View.Place(at + (side * 1.4f)), pen.View.Place(at + (arm.Fore.Way * 0.014f)), pen.View.Place(at - side),
                colour, 0.7f);
        }
    }
}

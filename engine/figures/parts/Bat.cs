/*
 * Paints a bat from the lower hand outward, with distances along its Y axis in body heights. The
 * wood comes first, then its gleam, rings and end at fine detail, and the taped handle last, over
 * the lower end of the wood.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

internal static class Bat
{
    /// <param name="bat">Its origin is the lower hand, Y points to the end.</param>
    public static void Paint(Pen pen, in Frame bat, Look look)
    {
        var view = pen.View;
        var wood = look.Bat.Wood;
        pen.AddChain(
            view.Ball(bat, 0, 0.06f, 0, 0.0115f),
            view.Ball(bat, 0, 0.2f, 0, 0.0145f),
            view.Ball(bat, 0, 0.3f, 0, 0.0215f),
            view.Ball(bat, 0, 0.39f, 0, 0.0275f),
            view.Ball(bat, 0, 0.47f, 0, 0.027f));
        pen.Paint(wood, 0.75f);
        if (pen.Fine)
        {
            Gleam(pen, bat, wood);
            // Four rings, at 0.284, 0.289, 0.294 and 0.299.
            for (var along = 0.284f; along < 0.302f; along += 0.005f)
            {
                pen.Hoop(bat.Moved(0, along, 0), 0.0195f, 0.0195f, look.Bat.Ring, 0.9f);
            }

            pen.Hoop(bat.Moved(0, 0.462f, 0), 0.0272f, 0.0272f, wood.Shade, 0.9f);
            // The flat end can be seen only when the bat points toward the viewer.
            if (view.Shows(bat.Y))
            {
                pen.Oval(view.Egg(bat.Moved(0, 0.492f, 0), 0.014f, 0, 0.014f), wood.Shade);
            }
        }

        pen.Add(view.Ball(bat, 0, -0.036f, 0, 0.0165f));
        pen.AddChain(view.Ball(bat, 0, -0.03f, 0, 0.0115f), view.Ball(bat, 0, 0.13f, 0, 0.0125f));
        pen.Paint(look.Bat.Tape);
    }

    /// <summary>Polished wood shines along the side of the light, and its grain runs down the barrel.</summary>
    private static void Gleam(Pen pen, Frame bat, Tone wood)
    {
        var view = pen.View;
        var axis = view.Flatten(bat.Y);
        // The lower bound of 1 avoids a division by zero when the bat points straight at the
        // viewer.
        var across = new Vector2(-axis.Y, axis.X) / MathF.Max(1, axis.Length());
        // Turns the vector to the upper left of the screen and scales it to body heights. An
        // upright bat gives (1, 0), which is flipped, so the shine falls on its left.
        across *= (0.62f * across.X) + (0.78f * across.Y) > 0 ? -view.Size : view.Size;
        Vector2 At(float along, float aside) => view.Place(bat.At(0, along, 0)) + (across * aside);

        var grain = Tone.Mix(wood.Lit, wood.Shade, 0.45f);
        var shine = Tone.Mix(wood.Lit, SKColors.White, 0.55f);
        pen.Fold(At(0.33f, 0.0115f), At(0.4f, 0.0165f), At(0.45f, 0.015f), shine, 1.1f);
        pen.Fold(At(0.22f, -0.002f), At(0.32f, -0.004f), At(0.4f, -0.006f), grain, 0.45f);
        pen.Fold(At(0.34f, 0.003f), At(0.39f, 0.002f), At(0.455f, 0.002f), grain, 0.45f);
    }
}

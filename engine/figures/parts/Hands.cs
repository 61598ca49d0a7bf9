/*
 * Draws hands in two ways: Open for a free hand in one of several shapes, Grip for a fist on the
 * bat. Both work in body heights, take their colour from Cover and fall back to a few balls when
 * the pen is not Clear. Open shifts the fingers toward the palm by a signed curl, while Grip
 * builds a frame from handle and forearm and leaves the separate fingers to Knuckles.
 */
using System.Numerics;
namespace LateInnings.Engine.Figures;

/// <summary>Hands, bare or in a batter's gloves. Their frame has Y along the fingers and Z toward the thumb.</summary>
internal static class Hands
{
    /// <param name="palm">1 when the palm faces along the frame's X, -1 when it faces the other way.</param>
    public static void Open(Pen pen, in Frame hand, float palm, Look look, Fingers shape)
    {
        var view = pen.View;
        var tone = Cover(look);
        // Length is how far the fingers reach along Y, and curl how far they bend toward the palm.
        // Ball takes the last case, fingers closed around it, while Toss has the flat hand that
        // has just let go.
        var (length, curl) = shape switch
        {
            Fingers.Flat or Fingers.Toss => (0.052f, 0),
            Fingers.Relaxed => (0.044f, 0.012f * palm),
            Fingers.Point => (0.03f, 0),
            _ => (0.03f, 0.022f * palm),
        };

        // The ball is painted before the hand, so that the fingers lie over it. In a toss it is
        // 0.13 above the hand along the figure's own upright axis, however the hand is tilted.
        if (shape is Fingers.Ball or Fingers.Toss)
        {
            pen.Add(shape == Fingers.Ball
                ? view.Ball(hand, 0.012f * palm, 0.04f, 0.004f, 0.0235f)
                : view.Ball(hand.Origin + new Vector3(0, 0.13f, 0), 0.042f));
            pen.Paint(Tone.White, 0.8f);
        }

        if (!pen.Clear)
        {
            pen.Add(view.Ball(hand, 0, -0.006f, 0.003f, 0.029f), view.Ball(hand, curl, length * 0.8f, 0, 0.022f));
            pen.Paint(tone);
            return;
        }

        var knuckles = view.Egg(hand.Moved(0, 0.014f, -0.001f), 0.018f, 0.02f, 0.03f);
        pen.Add(view.Egg(hand.Moved(0, -0.006f, 0), 0.02f, 0.028f, 0.03f), knuckles);
        // The knuckles are in both pairs, so that palm and fingers meet in the same shape even
        // when the fingers are bent.
        pen.Add(knuckles, view.Egg(hand.Moved(curl, length, -0.002f), 0.014f, 0.016f, 0.026f));
        pen.Add(view.Ball(hand, 0, -0.012f, 0.022f, 0.0125f), view.Ball(hand, curl * 0.4f, 0.02f, 0.037f, 0.01f));
        if (shape == Fingers.Point)
        {
            pen.Add(view.Ball(hand, 0, 0.02f, 0.016f, 0.012f), view.Ball(hand, 0, 0.078f, 0.018f, 0.0095f));
        }

        pen.Paint(tone);
        if (!pen.Fine)
        {
            return;
        }

        // The lines between the fingers go on whichever side of the hand is seen.
        var surface = view.Shows(hand.X) ? 0.012f : -0.012f;
        foreach (var across in (ReadOnlySpan<float>)[-0.014f, 0, 0.013f])
        {
            pen.Line(
                [view.Place(hand, surface, 0.02f, across), view.Place(hand, surface + (curl * 0.7f), length + 0.006f, across)],
                tone.Shade, 0.7f);
        }
    }

    /// <summary>A fist around the handle of the bat: the back of the hand, and four fingers that close around the wood.</summary>
    public static void Grip(Pen pen, in Arm arm, in Frame bat, Look look)
    {
        var view = pen.View;
        var tone = Cover(look);
        var fist = Frame.Along(arm.Hand.Origin, bat.Y, arm.Fore.Way);
        if (pen.Clear)
        {
            // The strap around the wrist, which the fist half covers.
            pen.Add(
                view.Egg(arm.Fore.Cut(0.8f), 0.0305f, 0.003f, 0.0305f), view.Egg(arm.Fore.Cut(0.96f), 0.0305f, 0.003f, 0.0305f));
            pen.Paint(look.Cap, 0.5f, 0.8f);
        }

        // This ball at the end of the forearm ties the fist to the arm.
        var wrist = view.Ball(arm.Fore.To, 0.028f);
        pen.Add(view.Ball(fist, 0, 0.016f, -0.002f, 0.0285f), view.Ball(fist, 0, -0.016f, -0.002f, 0.0285f), wrist);
        if (!pen.Clear)
        {
            pen.Paint(tone);
            return;
        }

        pen.Add(view.Ball(fist, 0, 0.02f, 0.012f, 0.022f), view.Ball(fist, 0, -0.02f, 0.012f, 0.022f));
        pen.Paint(tone);
        if (pen.Fine)
        {
            Knuckles(pen, fist, tone);
        }
    }

    private static void Knuckles(Pen pen, in Frame fist, Tone tone)
    {
        var view = pen.View;
        var side = view.Shows(fist.X) ? 1 : -1;
        for (var finger = 0; finger < 4; finger++)
        {
            // Centres the four fingers on the fist, from -0.028 to 0.028 along the handle.
            var up = (finger - 1.5f) * 0.0185f;
            pen.Add(
                view.Ball(fist, 0.0175f * side, up, 0.019f, 0.0112f), view.Ball(fist, 0.025f * side, up, 0.002f, 0.0105f));
            // Each finger is painted by itself. They are 0.0185 apart with radii up to 0.0112, so
            // they overlap and would run together in one coat.
            pen.Paint(tone, 0.7f, 0.7f);
        }
    }

    /// <summary>
    /// Whoever carries a bat wears batting gloves on both hands, and others show bare skin.
    /// </summary>
    private static Tone Cover(Look look) => look.HasBat ? look.BattingGloves : look.Skin;
}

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
            for (var along = 0.284f; along < 0.302f; along += 0.005f)
            {
                pen.Hoop(bat.Moved(0, along, 0), 0.0195f, 0.0195f, look.Bat.Ring, 0.9f);
            }

            pen.Hoop(bat.Moved(0, 0.462f, 0), 0.0272f, 0.0272f, wood.Shade, 0.9f);
            if (view.Shows(bat.Y))
            {
                pen.Oval(view.Egg(bat.Moved(0, 0.492f, 0), 0.014f, 0, 0.014f), wood.Shade);
            }
        }

        pen.Add(view.Ball(bat, 0, -0.036f, 0, 0.0165f));
        pen.AddChain(view.Ball(bat, 0, -0.03f, 0, 0.0115f), view.Ball(bat, 0, 0.13f, 0, 0.0125f));
        pen.Paint(look.Bat.Tape);
    }
}

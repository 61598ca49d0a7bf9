using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>
/// A ball or egg as the screen sees it: an ellipse, given by its centre and the symmetric matrix whose
/// quadratic form gives the squared reach in a direction.
/// </summary>
internal readonly record struct Disc(float X, float Y, float Xx, float Xy, float Yy)
{
    /// <summary>The light comes from the upper left.</summary>
    private static readonly Vector2 s_light = Vector2.Normalize(new Vector2(-0.62f, -0.78f));

    /// <summary>A ball on the smooth curve through four others, between the second and the third.</summary>
    public static Disc Between(in Disc a, in Disc b, in Disc c, in Disc d, float share)
    {
        var ball = Spline.At(Ball(a), Ball(b), Ball(c), Ball(d), share);
        return new Disc(ball.X, ball.Y, ball.Z * ball.Z, 0, ball.Z * ball.Z);

        static Vector3 Ball(in Disc disc) => new(disc.X, disc.Y, MathF.Sqrt(disc.Xx));
    }

    public float Reach(Vector2 way) =>
        MathF.Sqrt(MathF.Max(1e-6f, (Xx * way.X * way.X) + (2 * Xy * way.X * way.Y) + (Yy * way.Y * way.Y)));

    /// <summary>The outermost point in a direction.</summary>
    public Vector2 Edge(Vector2 way)
    {
        var reach = Reach(way);
        return new Vector2(X + (((Xx * way.X) + (Xy * way.Y)) / reach), Y + (((Xy * way.X) + (Yy * way.Y)) / reach));
    }

    /// <summary>How much of a pixel lies inside, judged by its distance from the edge.</summary>
    public float Covers(float x, float y)
    {
        var off = new Vector2(x - X, y - Y);
        var form = (Yy * off.X * off.X) - (2 * Xy * off.X * off.Y) + (Xx * off.Y * off.Y);
        var share = MathF.Sqrt(form / ((Xx * Yy) - (Xy * Xy)));
        return share < 0.1f ? 1 : Math.Clamp(0.5f + (off.Length() * ((1 / share) - 1)), 0, 1);
    }

    /// <summary>The lit part: the same ellipse squeezed toward the light, so that it never leaves the whole one.</summary>
    public Disc Lit(float shade) => Toward(shade * 0.5f, 1 - (shade * 0.5f), 1 - (shade * 0.16f));

    /// <summary>What is left when so many pixels are taken off the side of the light.</summary>
    public Disc Pulled(float pixels)
    {
        var reach = Reach(s_light);
        var share = MathF.Min(0.5f, pixels / MathF.Max(1, 2 * reach));
        return Toward(-share, 1 - share, 1);
    }

    /// <summary>The ellipse moved toward the light, and scaled along and across the way there.</summary>
    private Disc Toward(float moved, float along, float across)
    {
        var edge = Edge(s_light) - new Vector2(X, Y);
        var squeeze = (along * along) - (across * across);
        return new Disc(
            X + (edge.X * moved),
            Y + (edge.Y * moved),
            (across * across * Xx) + (squeeze * edge.X * edge.X),
            (across * across * Xy) + (squeeze * edge.X * edge.Y),
            (across * across * Yy) + (squeeze * edge.Y * edge.Y));
    }
}

namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>
/// A value that moves in time: an envelope, a bend, a filter's path. A plain number is a curve that stands still.
/// </summary>
public readonly struct Curve(Func<double, double> at)
{
    public double At(double seconds) => at(seconds);

    public static implicit operator Curve(double value) => new(_ => value);

    public static Curve operator *(Curve a, Curve b) => new(t => a.At(t) * b.At(t));

    public static Curve operator +(Curve a, Curve b) => new(t => a.At(t) + b.At(t));

    /// <summary>Goes through the given points, easing in and out of each.</summary>
    public static Curve Through(params (double Time, double Value)[] points) => new(t =>
    {
        if (t <= points[0].Time)
        {
            return points[0].Value;
        }

        for (var i = 1; i < points.Length; i++)
        {
            var ((fromTime, from), (toTime, to)) = (points[i - 1], points[i]);
            if (t < toTime)
            {
                var x = (t - fromTime) / (toTime - fromTime);
                return from + (to - from) * x * x * (3 - 2 * x);
            }
        }

        return points[^1].Value;
    });

    /// <summary>Follows a row of values, so many of them a second.</summary>
    public static Curve Of(double[] values, double perSecond) => new(t =>
    {
        var place = Math.Clamp(t * perSecond, 0, values.Length - 1.001);
        var whole = (int)place;
        return values[whole] + (values[whole + 1] - values[whole]) * (place - whole);
    });

    /// <summary>Glides from one value towards another, most of the way in the given time.</summary>
    public static Curve Glide(double from, double to, double seconds) =>
        new(t => to + (from - to) * Math.Exp(-3 * t / seconds));

    /// <summary>A blow: there at once, 60 dB down after the given time.</summary>
    public static Curve Decay(double seconds, double attack = 0.0004) =>
        new(t => (t < attack ? t / attack : 1) * Math.Exp(-6.908 * t / seconds));

    /// <summary>Rises, holds and leaves softly.</summary>
    public static Curve Swell(double rise, double hold, double fall) => new(t =>
        t < rise ? Ease(t / rise) : t < rise + hold ? 1 : t < rise + hold + fall ? Ease(1 - (t - rise - hold) / fall) : 0);

    /// <summary>Aimless slow movement between -1 and 1, as a hand or a breath gives to all it holds.</summary>
    public static Curve Wander(double perSecond)
    {
        var seed = (uint)Dice.Whole(int.MaxValue);
        return new(t =>
        {
            var place = t * perSecond;
            var step = (long)Math.Floor(place);
            var (from, to) = (Hash(seed, step), Hash(seed, step + 1));
            return from + (to - from) * Ease(place - step);
        });
    }

    private static double Ease(double x) => x * x * (3 - 2 * x);

    private static double Hash(uint seed, long step)
    {
        var x = seed ^ (uint)step * 0x9E3779B9u;
        x = (x ^ x >> 16) * 0x85EBCA6Bu;
        x = (x ^ x >> 13) * 0xC2B2AE35u;
        return (x ^ x >> 16) / (double)uint.MaxValue * 2 - 1;
    }
}

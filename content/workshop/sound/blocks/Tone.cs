namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>Oscillators. All drift a little when asked to, as no lip, string or throat holds its pitch.</summary>
public static class Tone
{
    private const int Step = 16;

    public static Signal Sine(Curve hz, double seconds, double drift = 0) => Reed(hz, 0, seconds, drift);

    /// <summary>
    /// Endless overtones, each weaker than the one before by the same factor: the brilliance. At 0 it is a sine,
    /// 0.5 a soft horn, 0.8 a bright trumpet, 0.95 a buzzing throat. It moves as breath does, so this one
    /// oscillator serves brass, bass, organ and voices.
    /// </summary>
    public static Signal Reed(Curve hz, Curve brilliance, double seconds, double drift = 0)
    {
        var (samples, wander) = (new float[Signal.Frames(seconds)], Curve.Wander(5));
        // A pointer that turns on a circle: its height is the sine, and a turn costs two multiplications.
        double x = 1, y = 0, bright = 0;
        for (var start = 0; start < samples.Length; start += Step)
        {
            var time = (double)start / Signal.Rate;
            var pitch = hz.At(time) * (drift > 0 ? 1 + drift * 0.000578 * wander.At(time) : 1);
            var (sin, cos) = Math.SinCos(Math.Tau * pitch / Signal.Rate);
            var wanted = Math.Clamp(brilliance.At(time), 0, Math.Exp(-6.9 * pitch / (Signal.Rate / 2.0)));
            var rise = start == 0 ? 0 : (wanted - bright) / Step;
            bright = start == 0 ? wanted : bright;
            var length = 1 / Math.Sqrt(x * x + y * y);
            (x, y) = (x * length, y * length);
            var level = Math.Sqrt(1 - wanted * wanted);
            for (var i = start; i < Math.Min(start + Step, samples.Length); i++)
            {
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
                bright += rise;
                samples[i] = (float)(y * level / (1 - 2 * bright * x + bright * bright));
            }
        }

        return new(samples);
    }
}

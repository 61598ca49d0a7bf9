namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>A piece of mono sound. Each step gives a new one, so a recipe reads from the source to the ear.</summary>
public sealed class Signal(float[] samples)
{
    public const int Rate = 48000;

    private const int Step = 4;

    public float[] Samples { get; } = samples;

    public double Seconds => (double)Samples.Length / Rate;

    public double Peak => Samples.Length == 0 ? 0 : Math.Max(Samples.Max(), -Samples.Min());

    public static int Frames(double seconds) => Math.Max(0, (int)Math.Round(seconds * Rate));

    /// <summary>Draws a sound from a function of time.</summary>
    public static Signal Draw(double seconds, Func<double, double> sample)
    {
        var samples = new float[Frames(seconds)];
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] = (float)sample((double)i / Rate);
        }

        return new(samples);
    }

    /// <summary>Lays sounds over one another, each from its own moment on.</summary>
    public static Signal Sum(params IEnumerable<(Signal Source, double At, double Gain)> layers)
    {
        var list = layers.ToList();
        var sum = new float[list.Max(layer => Frames(layer.At) + layer.Source.Samples.Length)];
        foreach (var (sound, at, gain) in list)
        {
            var (start, factor) = (Frames(at), (float)Decibels.ToFactor(gain));
            for (var i = 0; i < sound.Samples.Length; i++)
            {
                sum[start + i] += sound.Samples[i] * factor;
            }
        }

        return new(sum);
    }

    public Signal Gain(double decibels)
    {
        var (scaled, factor) = (new float[Samples.Length], (float)Decibels.ToFactor(decibels));
        for (var i = 0; i < scaled.Length; i++)
        {
            scaled[i] = Samples[i] * factor;
        }

        return new(scaled);
    }

    /// <summary>Gives the sound the course of an envelope.</summary>
    public Signal Shape(Curve level)
    {
        var shaped = new float[Samples.Length];
        var now = level.At(0);
        for (var start = 0; start < shaped.Length; start += Step)
        {
            var rise = (level.At((double)(start + Step) / Rate) - now) / Step;
            for (var i = start; i < Math.Min(start + Step, shaped.Length); i++, now += rise)
            {
                shaped[i] = (float)(Samples[i] * now);
            }
        }

        return new(shaped);
    }

    /// <summary>Brings the strongest hundredth of a second to 0 dB, so that layers can be weighed against one another.</summary>
    public Signal Full()
    {
        var window = Frames(0.01);
        double sum = 0, most = 0;
        for (var i = 0; i < Samples.Length; i++)
        {
            double coming = Samples[i], leaving = i >= window ? Samples[i - window] : 0;
            sum += coming * coming - leaving * leaving;
            most = Math.Max(most, sum);
        }

        return Gain(-10 * Math.Log10(Math.Max(most / window, 1e-12)));
    }

    public Signal Cut(double seconds) => Samples.Length <= Frames(seconds) ? this : new(Samples[..Frames(seconds)]);

    /// <summary>Plays the sound faster and higher, or slower and lower.</summary>
    public Signal Speed(double ratio)
    {
        var changed = new float[(int)(Samples.Length / ratio)];
        for (var i = 0; i < changed.Length; i++)
        {
            var place = i * ratio;
            var whole = (int)place;
            var next = whole + 1 < Samples.Length ? Samples[whole + 1] : 0;
            changed[i] = (float)(Samples[whole] + (next - Samples[whole]) * (place - whole));
        }

        return new(changed);
    }

    /// <summary>
    /// The same sound in so many samples. Fewer of them can't hold the highest tones, which are taken out instead of
    /// folding back. A loop reaches over its seam.
    /// </summary>
    public Signal Sampled(int length, bool loops = false)
    {
        const int lobes = 24, fineness = 512;
        var ratio = (double)Samples.Length / length;
        var reach = lobes * Math.Max(1, ratio);
        float[] kernel =
        [
            .. Enumerable.Range(0, (lobes * fineness) + 2).Select(i => (double)i / fineness).Select(static x =>
                x >= lobes ? 0 : x == 0 ? 0.96f : (float)(Math.Sin(Math.PI * x * 0.96) / (Math.PI * x)
                    * Math.Pow(Math.Cos(Math.PI * x / (2 * lobes)), 2))),
        ];
        var sampled = new float[length];
        for (var i = 0; i < length; i++)
        {
            var (centre, sum) = (i * ratio, 0.0);
            for (var k = (int)Math.Ceiling(centre - reach); k <= centre + reach; k++)
            {
                var place = loops ? (k + Samples.Length) % Samples.Length : k;
                if (place >= 0 && place < Samples.Length)
                {
                    var far = Math.Abs(k - centre) * lobes / reach * fineness;
                    var whole = (int)far;
                    sum += Samples[place] * (kernel[whole] + ((kernel[whole + 1] - kernel[whole]) * (far - whole)));
                }
            }

            sampled[i] = (float)(sum * lobes / reach);
        }

        return new(sampled);
    }
}

public static class Decibels
{
    public static double ToFactor(double decibels) => Math.Pow(10, decibels / 20);

    public static double Of(double factor) => 20 * Math.Log10(Math.Max(factor, 1e-9));
}

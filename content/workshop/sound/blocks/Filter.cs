namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>Filters that may move while they sound.</summary>
public static class Filter
{
    private const int Step = 32;
    private const double Silence = 1e-15;

    public static Signal LowPass(this Signal sound, Curve hz, double sharpness = 0.7) =>
        sound.Run(hz, sharpness, all: 0, band: 0, low: 1);

    public static Signal HighPass(this Signal sound, Curve hz, double sharpness = 0.7) =>
        sound.Run(hz, sharpness, all: 1, band: -1, low: -1);

    public static Signal BandPass(this Signal sound, Curve hz, double sharpness = 1) =>
        sound.Run(hz, sharpness, all: 0, band: 1, low: 0);

    /// <summary>Raises or lowers the region round a pitch.</summary>
    public static Signal Bell(this Signal sound, Curve hz, double decibels, double sharpness = 1)
    {
        var lift = Decibels.ToFactor(decibels / 2);
        return sound.Run(hz, sharpness * lift, all: 1, band: lift * lift - 1, low: 0);
    }

    /// <summary>Raises or lowers everything above a pitch.</summary>
    public static Signal Shelf(this Signal sound, double hz, double decibels)
    {
        var factor = Decibels.ToFactor(decibels);
        return sound.Run(hz, 0.7, all: factor, band: Math.Sqrt(factor) - factor, low: 1 - factor);
    }

    /// <summary>
    /// One filter gives the whole sound, the band round its pitch and what lies below; each kind blends them its own way.
    /// </summary>
    private static Signal Run(this Signal sound, Curve hz, double sharpness, double all, double band, double low)
    {
        var (input, output, slack) = (sound.Samples, new float[sound.Samples.Length], 1 / sharpness);
        var (bandLevel, lowLevel) = (band * slack / 2, low / 2);
        double first = 0, second = 0;
        for (var start = 0; start < output.Length; start += Step)
        {
            var bend = Math.Tan(Math.PI * Math.Clamp(hz.At((double)start / Signal.Rate) / Signal.Rate, 0.0001, 0.49));
            var part = 2 / (1 + bend * (bend + slack));
            var (keep, cross, rise) = (part - 1, bend * part, bend * bend * part);
            // Processors crawl through numbers next to nothing.
            first = Math.Abs(first) < Silence ? 0 : first;
            second = Math.Abs(second) < Silence ? 0 : second;
            for (var i = start; i < Math.Min(start + Step, output.Length); i++)
            {
                var nextFirst = keep * first - cross * second + cross * input[i];
                var nextSecond = (1 - rise) * second + cross * first + rise * input[i];
                output[i] = (float)(all * input[i] + bandLevel * (first + nextFirst) + lowLevel * (second + nextSecond));
                (first, second) = (nextFirst, nextSecond);
            }
        }

        return new(output);
    }
}

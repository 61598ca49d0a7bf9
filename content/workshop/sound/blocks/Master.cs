namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>The last hand on a sound: loudness as the ear weighs it, a ceiling that nothing breaks, clean ends.</summary>
public static class Master
{
    private const double Window = 0.2;
    private const double Recovery = 0.0006;

    /// <summary>
    /// Loudness in decibels, weighted like hearing (no deep rumble, a little more treble). Short sounds are as loud
    /// as their strongest fifth of a second, beds and music as their average.
    /// </summary>
    public static double Loudness(Mix mix, bool average)
    {
        var (left, right) = (Weighted(mix.Left), Weighted(mix.Right));
        var window = average ? left.Length : Signal.Frames(Window);
        double sum = 0, most = 0;
        for (var i = 0; i < left.Length; i++)
        {
            sum += left[i] + right[i] - (i >= window ? left[i - window] + right[i - window] : 0);
            most = Math.Max(most, sum);
        }

        return 10 * Math.Log10(Math.Max((average ? sum : most) / window, 1e-12)) - 0.7;
    }

    /// <summary>Brings a sound to its loudness under its ceiling and cleans both ends.</summary>
    public static Mix Finish(Mix mix, double loudness, double ceiling, bool loops)
    {
        if (loops)
        {
            mix = mix.Round(twice => twice.Each(side => side.HighPass(25)));
        }
        else
        {
            mix = mix.Each(side => side.HighPass(25));
        }

        // Holding down peaks takes a little loudness away, so it is given back in further helpings.
        for (var round = 0; round < 6; round++)
        {
            var gain = loudness - Loudness(mix, loops);
            if (mix.Peak + gain <= ceiling)
            {
                mix = mix.Each(side => side.Gain(gain));
                break;
            }

            mix = loops ? mix.Round(twice => Limit(twice, gain, ceiling)) : Limit(mix, gain, ceiling);
        }

        return loops ? Begun(mix) : Trimmed(mix);
    }

    /// <summary>Looks two milliseconds ahead, so that the level is already down when a peak arrives.</summary>
    private static Mix Limit(Mix mix, double gain, double ceiling)
    {
        var (factor, top, ahead) = (Decibels.ToFactor(gain), Decibels.ToFactor(ceiling), Signal.Frames(0.002));
        var (left, right) = (mix.Left.Samples, mix.Right.Samples);
        var level = new double[left.Length];
        Array.Fill(level, 1);
        for (var i = 0; i < level.Length; i++)
        {
            var room = top / Math.Max(1e-9, factor * Math.Max(Math.Abs(left[i]), Math.Abs(right[i])));
            for (var k = Math.Max(0, i - ahead + 1); room < 1 && k <= i; k++)
            {
                level[k] = Math.Min(level[k], room);
            }
        }

        var first = level.FirstOrDefault(1);
        double now = first, sum = first * ahead;
        var (outLeft, outRight) = (new float[left.Length], new float[left.Length]);
        for (var i = 0; i < level.Length; i++)
        {
            level[i] = now = Math.Min(level[i], now + (1 - now) * Recovery);
            sum += now - (i >= ahead ? level[i - ahead] : first);
            (outLeft[i], outRight[i]) = ((float)(left[i] * factor * sum / ahead), (float)(right[i] * factor * sum / ahead));
        }

        return new(new Signal(outLeft), new Signal(outRight));
    }

    /// <summary>
    /// A loop may begin anywhere, so it begins where both sides pass through silence: its first start clicks as little as
    /// its seam.
    /// </summary>
    private static Mix Begun(Mix mix)
    {
        var (left, right) = (mix.Left.Samples, mix.Right.Samples);
        var start = Enumerable.Range(left.Length - Signal.Frames(0.04), Signal.Frames(0.04))
            .MinBy(i => Math.Abs(left[i]) + Math.Abs(right[i]));
        return mix.Each(side => new([.. side.Samples[start..], .. side.Samples[..start]]));
    }

    private static Mix Trimmed(Mix mix)
    {
        var (left, right) = (mix.Left.Samples, mix.Right.Samples);
        var last = left.Length - 1;
        while (last > 0 && Math.Max(Math.Abs(left[last]), Math.Abs(right[last])) < 0.0006f)
        {
            last--;
        }

        var (length, fade) = (last + 1, Math.Min(Signal.Frames(0.03), last / 4.0));
        return mix.Each(side => new Signal(side.Samples[..length]).Shape(new Curve(time =>
            Math.Min(1, Math.Min(time * 15000, (length - 1 - time * Signal.Rate) / fade)))));
    }

    private static double[] Weighted(Signal side) =>
        Array.ConvertAll(side.HighPass(38, 0.5).Shelf(1500, 4).Samples, sample => (double)sample * sample);
}

namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>Waveshaping: warmth, strain, force.</summary>
public static class Drive
{
    /// <summary>
    /// Pushes a sound into a soft ceiling, x / √(1 + x²). Quiet parts keep their level, loud ones grow rich. What is
    /// taken is the curve's mean on the way from one sample to the next: sharp corners would fold back as false tones.
    /// </summary>
    public static Signal Driven(this Signal sound, double decibels)
    {
        var (driven, push) = (new float[sound.Samples.Length], Decibels.ToFactor(decibels));
        double last = 0, lastArea = 1;
        for (var i = 0; i < driven.Length; i++)
        {
            var input = sound.Samples[i] * push;
            var area = Math.Sqrt(1 + input * input);
            driven[i] = (float)((input + last) / (area + lastArea) / push);
            (last, lastArea) = (input, area);
        }

        return new(driven);
    }
}

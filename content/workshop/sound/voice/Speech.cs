using System.IO.Compression;
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop.Voice;

/// <summary>
/// Speech taken apart into what the mouth does, how strong it is, and whether the cords sound. What comes from a
/// machine keeps its words, but gets new cords, new breath and a new melody when it is put together again.
/// </summary>
public sealed class Speech
{
    private const int Rate = Signal.Rate / 2;
    private const int Step = Rate / 200;
    private const int Window = 650;

    private readonly Moment[] _moments;

    private Speech(Moment[] moments) => _moments = moments;

    /// <summary>Listens to speech, best spoken slowly and without melody.</summary>
    public static Speech Of(float[] spoken, int rate)
    {
        var raw = new Signal(spoken).Speed((double)rate / Rate).Samples;
        if (!raw.Any(Audible))
        {
            throw new InvalidDataException("there is nothing to hear in the speech");
        }

        var (first, last) = (Array.FindIndex(raw, Audible), Array.FindLastIndex(raw, Audible));
        var padded = new float[last - first + 1 + Window * 2];
        raw.AsSpan(first, last - first + 1).CopyTo(padded.AsSpan(Window));
        Moment[] moments = [.. Enumerable.Range(0, (padded.Length - Window - 1) / Step)
            .Select(i => Measure(padded.AsSpan(i * Step, Window + 1)))];
        // A lip or a tongue that lets go is dull like a voice, but far weaker.
        var loudest = moments.Max(moment => moment.Level);
        return new([.. moments.Select(moment =>
            moment with { Voice = moment.Voice * Math.Clamp(moment.Level / loudest * 16 - 1, 0, 1) })]);
    }

    public static Speech Read(Stream file)
    {
        using var unpacked = new BrotliStream(file, CompressionMode.Decompress);
        using var content = new MemoryStream();
        unpacked.CopyTo(content);
        return new([.. content.ToArray().Chunk(Moment.Size).Select(Moment.Read)]);
    }

    public void Write(Stream file)
    {
        using var packed = new BrotliStream(file, CompressionLevel.SmallestSize);
        foreach (var moment in _moments)
        {
            packed.Write(moment.ToBytes());
        }
    }

    /// <summary>
    /// How the throat is used: the melody runs over the whole call, vowels are drawn out, effort 1 is a shout, and
    /// strong syllables lie higher than weak ones by the accent.
    /// </summary>
    public sealed record Manner(Curve Melody, double Stretch, double Effort, double Accent);

    public Signal Say(Manner manner)
    {
        var places = Places(manner.Stretch).ToArray();
        var seconds = places.Length * (double)Step / Rate;
        var levels = Smooth([.. places.Select(place => _moments[(int)place].Level)], 12);
        var accent = Curve.Of([.. levels.Select(level => Math.Pow((level + 0.01) / (levels.Max() * 0.6 + 0.01), manner.Accent))],
            (double)Rate / Step);
        var (tremble, rough) = (Curve.Wander(9), Curve.Wander(85));
        var hz = new Curve(time => manner.Melody.At(time / seconds) * accent.At(time)
            * (1 + 0.008 * tremble.At(time) + 0.008 * manner.Effort * rough.At(time)));
        var cords = Tone.Reed(hz, 0.86 + 0.1 * manner.Effort, seconds, drift: 15)
            .Shape(new Curve(time => 1 + 0.2 * manner.Effort * rough.At(time)));
        return Speak(places, cords, Noise.White(seconds), manner.Effort)
            .LowPass(8200).LowPass(9000).Shelf(700, -4 + 4 * manner.Effort).Shelf(2600, -8 + 4 * manner.Effort).HighPass(130);
    }

    private static bool Audible(float sample) => Math.Abs(sample) > 0.004;

    /// <summary>Consonants keep their pace, vowels are held.</summary>
    private IEnumerable<double> Places(double stretch)
    {
        var loudest = _moments.Max(moment => moment.Level * moment.Voice);
        var held = Smooth([.. _moments.Select(moment => moment.Voice > 0.6 && moment.Level > loudest * 0.35 ? 1.0 : 0)], 3);
        for (var place = 0.0; place < _moments.Length - 1; place += 1 / (1 + (stretch - 1) * held[(int)place]))
        {
            yield return place;
        }
    }

    /// <summary>The mouth was measured at half the rate, so each of its tubes is two samples long here.</summary>
    private Signal Speak(double[] places, Signal cords, Signal breath, double effort)
    {
        var samples = new float[cords.Samples.Length];
        double[][] waves = [new double[Moment.Tubes + 1], new double[Moment.Tubes + 1]];
        for (var i = 0; i < samples.Length; i++)
        {
            var (at, way) = (i / (Step * 2), i % (Step * 2) / (Step * 2.0));
            var place = places[at] + (places[Math.Min(places.Length - 1, at + 1)] - places[at]) * way;
            var (from, to, part) = (_moments[(int)place], _moments[Math.Min(_moments.Length - 1, (int)place + 1)],
                place - (int)place);
            var strength = Math.Pow(from.Strength + (to.Strength - from.Strength) * part, 1 - 0.2 * effort);
            var voice = from.Voice + (to.Voice - from.Voice) * part;
            var push = strength * (cords.Samples[i] * voice + breath.Samples[i] * (2 * (1 - voice) + 0.5 * voice));
            var wave = waves[i & 1];
            for (var k = Moment.Tubes - 1; k >= 0; k--)
            {
                var tube = from.Mouth[k] + (to.Mouth[k] - from.Mouth[k]) * part;
                push -= tube * wave[k];
                wave[k + 1] = wave[k] + tube * push;
            }

            wave[0] = push;
            samples[i] = (float)push;
        }

        return new(samples);
    }

    private static Moment Measure(ReadOnlySpan<float> sound)
    {
        var (plain, crisp) = (new double[Window], new double[Window]);
        for (var i = 0; i < Window; i++)
        {
            var hill = 0.5 - 0.5 * Math.Cos(Math.Tau * (i + 0.5) / Window);
            plain[i] = sound[i + 1] * hill;
            crisp[i] = (sound[i + 1] - 0.95 * sound[i]) * hill;
        }

        var (mouth, remains) = Reflections(crisp);
        // From one sample to the next a voice hardly changes, a hiss does.
        var (power, likeness) = (Likeness(plain, 0) + 1e-9, Likeness(plain, 1));
        return new(mouth, Math.Sqrt(remains / Window), Math.Sqrt(power / Window),
            Math.Clamp((likeness / power - 0.796) / 0.102, 0, 1));
    }

    /// <summary>The row of tubes that would colour a plain buzz in the same way (Levinson and Durbin's recursion).</summary>
    private static (double[] Mouth, double Remains) Reflections(double[] sound)
    {
        var likeness = Enumerable.Range(0, Moment.Tubes + 1).Select(lag => Likeness(sound, lag)).ToArray();
        var (mouth, shape) = (new double[Moment.Tubes], new double[Moment.Tubes]);
        var remains = likeness[0] * 1.0005 + 1e-9;
        for (var k = 0; k < Moment.Tubes; k++)
        {
            var sum = likeness[k + 1];
            for (var i = 0; i < k; i++)
            {
                sum += shape[i] * likeness[k - i];
            }

            mouth[k] = -sum / remains;
            var before = shape[..k];
            for (var i = 0; i < k; i++)
            {
                shape[i] += mouth[k] * before[k - 1 - i];
            }

            shape[k] = mouth[k];
            remains *= 1 - mouth[k] * mouth[k];
        }

        return (mouth, remains);
    }

    private static double Likeness(double[] sound, int lag)
    {
        var sum = 0.0;
        for (var i = lag; i < sound.Length; i++)
        {
            sum += sound[i] * sound[i - lag];
        }

        return sum;
    }

    private static double[] Smooth(double[] values, int reach) =>
        [.. values.Select((_, i) => values[Math.Max(0, i - reach)..Math.Min(values.Length, i + reach + 1)].Average())];
}

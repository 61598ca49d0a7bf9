namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>A stereo picture. Sounds are placed in it by moment, level in decibels and side, -1 left to 1 right.</summary>
public sealed class Mix
{
    public Mix(params IEnumerable<(Signal Source, double At, double Gain, double Pan)> layers)
    {
        var list = layers.ToList();
        var end = list.Select(layer => Signal.Frames(layer.At) + layer.Source.Samples.Length).DefaultIfEmpty().Max();
        (Left, Right) = (Grown(Left, end), Grown(Right, end));
        foreach (var (sound, at, gain, pan) in list)
        {
            Add(sound, at, gain, pan);
        }
    }

    public Mix(Signal left, Signal right) => (Left, Right) = (left, right);

    public Signal Left { get; private set; } = new([]);

    public Signal Right { get; private set; } = new([]);

    public double Seconds => Left.Seconds;

    /// <summary>The highest point of both sides, in decibels.</summary>
    public double Peak => Decibels.Of(Math.Max(Left.Peak, Right.Peak));

    public Mix Add(Signal sound, double at = 0, double gain = 0, double pan = 0)
    {
        var (level, angle) = (Decibels.ToFactor(gain) * Math.Sqrt(2), (pan + 1) * Math.PI / 4);
        var end = Signal.Frames(at) + sound.Samples.Length;
        (Left, Right) = (Grown(Left, end), Grown(Right, end));
        Lay(sound, Left, at, level * Math.Cos(angle));
        Lay(sound, Right, at, level * Math.Sin(angle));
        return this;
    }

    public Mix Add(Mix other, double at = 0, double gain = 0)
    {
        var end = Signal.Frames(at) + other.Left.Samples.Length;
        (Left, Right) = (Grown(Left, end), Grown(Right, end));
        Lay(other.Left, Left, at, Decibels.ToFactor(gain));
        Lay(other.Right, Right, at, Decibels.ToFactor(gain));
        return this;
    }

    /// <summary>Left becomes right.</summary>
    public Mix Turned() => new(Right, Left);

    /// <summary>Treats both sides alike.</summary>
    public Mix Each(Func<Signal, Signal> change) => new(change(Left), change(Right));

    /// <summary>Ends after the given time, the last fifth of a second fading.</summary>
    public Mix Cut(double seconds) => Each(side => side.Cut(seconds).Shape(Curve.Swell(0, seconds - 0.2, 0.2)));

    /// <summary>Comes back some times, each time weaker and duller and from the other side.</summary>
    public Mix Echo(double seconds, double gain, int times)
    {
        var echoed = new Mix().Add(this);
        var last = this;
        for (var i = 1; i <= times; i++)
        {
            last = last.Turned().Each(side => side.LowPass(5000).Gain(gain));
            echoed.Add(last, i * seconds);
        }

        return echoed;
    }

    /// <summary>Lets the sound ring out in a place.</summary>
    public Mix In(Space space, double wet)
    {
        var answer = space.Answer(this);
        return answer.Each(side => side.Gain(wet)).Add(this);
    }

    /// <summary>
    /// Cuts after the given time and lays all that still rang over the beginning, so that end and start are one.
    /// </summary>
    public Mix Loop(double seconds) => Each(side =>
    {
        var round = new float[Signal.Frames(seconds)];
        for (var i = 0; i < side.Samples.Length; i++)
        {
            round[i % round.Length] += side.Samples[i];
        }

        return new(round);
    });

    /// <summary>Treats a loop as if it had been running for ever: two rounds, of which the second is kept.</summary>
    public Mix Round(Func<Mix, Mix> change)
    {
        var length = Left.Samples.Length;
        var twice = change(Each(side => new([.. side.Samples, .. side.Samples])));
        return twice.Each(side => new(side.Samples[length..(2 * length)]));
    }

    private static Signal Grown(Signal side, int length)
    {
        if (side.Samples.Length >= length)
        {
            return side;
        }

        var grown = new float[length];
        side.Samples.CopyTo(grown, 0);
        return new(grown);
    }

    private static void Lay(Signal sound, Signal side, double at, double level)
    {
        var (start, factor, target) = (Signal.Frames(at), (float)level, side.Samples);
        for (var i = 0; i < sound.Samples.Length; i++)
        {
            target[start + i] += sound.Samples[i] * factor;
        }
    }
}

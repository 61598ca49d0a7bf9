namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>A surface that throws sound back: after how long, how strongly in decibels, from which side, how dull.</summary>
public readonly record struct Wall(double Delay, double Level, double Pan, double Brightness);

/// <summary>A place that answers: single walls first, then the tail in which all walls answer one another.</summary>
public sealed record Space(double Size, double Decay, double Damping, double Tail, params Wall[] Walls)
{
    /// <summary>Open sky: hardly a tail, but the stands throw each sound back, one after the other, the far one last.</summary>
    public static readonly Space Ballpark = new(2.1, 1.7, 2600, -13,
        new(0.067, -15, 0.4, 4500), new(0.121, -14, -0.7, 3600), new(0.203, -15, 0.75, 2900), new(0.271, -17, -0.5, 2600),
        new(0.426, -13, 0.15, 2200), new(0.583, -20, -0.3, 1600),
        // What is near: the ground, the net behind the plate, the dugouts.
        new(0.006, -7, 0.05, 7000), new(0.021, -11, -0.35, 5600), new(0.036, -12, 0.45, 5200), new(0.05, -14, -0.1, 4800));

    /// <summary>A small bright box for the sounds of the screens.</summary>
    public static readonly Space Case = new(0.32, 0.45, 6500, 0);

    /// <summary>A warm hall for music.</summary>
    public static readonly Space Hall = new(1.25, 1.9, 6500, 0, new(0.017, -12, -0.5, 5000), new(0.029, -13, 0.6, 4500));

    private static readonly double[] s_lines = [0.0297, 0.0353, 0.0411, 0.0437, 0.0501, 0.0559, 0.0613, 0.0681];
    private static readonly double[] s_grates = [0.0047, 0.0067, 0.0089, 0.0127];

    public Mix Answer(Mix dry)
    {
        var (left, right) = (Roughen(dry.Left, 1), Roughen(dry.Right, 1.09));
        var answer = new Mix();
        var both = Roughen(Signal.Sum((dry.Left, 0, -6), (dry.Right, 0, -6)), 0.6);
        foreach (var wall in Walls)
        {
            answer.Add(both.LowPass(wall.Brightness), wall.Delay, wall.Level, wall.Pan);
        }

        return answer.Add(Reverberate(left, right), Walls.Length == 0 ? 0 : Walls[0].Delay, Tail);
    }

    /// <summary>Seats, faces and posts smear every reflection.</summary>
    private Signal Roughen(Signal sound, double scale)
    {
        var smeared = (float[])sound.Samples.Clone();
        foreach (var grate in s_grates)
        {
            var line = new float[Signal.Frames(grate * scale * Math.Sqrt(Size))];
            for (int i = 0, at = 0; i < smeared.Length; i++, at = at + 1 < line.Length ? at + 1 : 0)
            {
                var held = line[at];
                var input = smeared[i] - 0.6f * held;
                line[at] = input;
                smeared[i] = held + 0.6f * input;
            }
        }

        return new(smeared);
    }

    private Mix Reverberate(Signal left, Signal right)
    {
        var frames = Math.Max(left.Samples.Length, right.Samples.Length) + Signal.Frames(Decay * 1.1);
        var (outLeft, outRight) = (new float[frames], new float[frames]);
        var lines = s_lines.Select(seconds => new float[Signal.Frames(seconds * Size)]).ToArray();
        var keep = lines.Select(line => Math.Pow(10, -3.0 * line.Length / (Decay * Signal.Rate))).ToArray();
        var (places, dull, coming) = (new int[lines.Length], new double[lines.Length], new double[lines.Length]);
        var open = 1 - Math.Exp(-Math.Tau * Damping / Signal.Rate);
        for (var i = 0; i < frames; i++)
        {
            var sum = 0.0;
            for (var k = 0; k < lines.Length; k++)
            {
                dull[k] += open * (lines[k][places[k]] - dull[k]);
                coming[k] = dull[k] * keep[k];
                sum += coming[k];
            }

            double toLeft = 0, toRight = 0;
            for (var k = 0; k < lines.Length; k++)
            {
                var side = k % 2 == 0 ? left.Samples : right.Samples;
                lines[k][places[k]] = (float)(coming[k] - sum * 2 / lines.Length + (i < side.Length ? side[i] : 0));
                places[k] = places[k] + 1 < lines[k].Length ? places[k] + 1 : 0;
                var sign = k % 4 < 2 ? 1 : -1;
                (toLeft, toRight) = k % 2 == 0 ? (toLeft + sign * coming[k], toRight) : (toLeft, toRight + sign * coming[k]);
            }

            (outLeft[i], outRight[i]) = ((float)toLeft * 0.5f, (float)toRight * 0.5f);
        }

        return new(new Signal(outLeft), new Signal(outRight));
    }
}

using System.Runtime.Intrinsics;

namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>One way in which a thing rings: its pitch, the time until it is 60 dB down, its level in decibels.</summary>
public readonly record struct Mode(double Hz, double Decay, double Level);

/// <summary>A thing that rings when something drives it: wood, leather, metal, a string, a chest.</summary>
public sealed class Body(params IEnumerable<Mode> modes)
{
    private readonly Mode[] _modes = [.. modes];

    public Body Tuned(double ratio) => new(_modes.Select(mode => mode with { Hz = mode.Hz * ratio }));

    public Body Ringing(double ratio) => new(_modes.Select(mode => mode with { Decay = mode.Decay * ratio }));

    /// <summary>Another piece of the same make: no two bats or coins are alike.</summary>
    public Body Sibling(double spread = 0.02) => new(_modes.Select(mode => new Mode(
        mode.Hz * Dice.Around(1, spread), mode.Decay * Dice.Around(1, spread * 5), mode.Level + Dice.Around(0, spread * 60))));

    public Signal Struck(Signal blow)
    {
        var heard = _modes.Where(mode => mode.Hz < Signal.Rate * 0.45).OrderByDescending(mode => mode.Decay).ToArray();
        var sum = new float[Ringing(heard[0])];
        foreach (var group in heard.Chunk(Vector256<double>.Count))
        {
            Ring(group, blow.Samples, sum.AsSpan(0, Ringing(group[0])));
        }

        return new(sum);

        int Ringing(Mode mode) => blow.Samples.Length + Signal.Frames(mode.Decay * 1.2);
    }

    /// <summary>Four modes at once, as they cost no more than one.</summary>
    private static void Ring(Mode[] group, float[] blow, Span<float> sum)
    {
        var (near, far, drive) = (new double[4], new double[4], new double[4]);
        for (var i = 0; i < group.Length; i++)
        {
            var keep = Math.Exp(-6.908 / (group[i].Decay * Signal.Rate));
            var turn = Math.Tau * group[i].Hz / Signal.Rate;
            (near[i], far[i], drive[i]) = (2 * keep * Math.Cos(turn), keep * keep,
                Math.Sin(turn) * Decibels.ToFactor(group[i].Level));
        }

        var (nears, fars, drives) = (Vector256.Create(near), Vector256.Create(far), Vector256.Create(drive));
        Vector256<double> last = default, before = default;
        for (var i = 0; i < sum.Length; i++)
        {
            var now = nears * last - fars * before;
            if (i < blow.Length)
            {
                now += drives * blow[i];
            }

            (before, last) = (last, now);
            sum[i] += (float)Vector256.Sum(now);
        }
    }

    /// <summary>Struck by something that stays in touch for the given time: the shorter, the harder and brighter.</summary>
    public Signal Struck(double milliseconds, double grit = 0) => Struck(Blow(milliseconds, grit));

    /// <summary>The push of one contact; grit roughens it, as leather and dirt do.</summary>
    public static Signal Blow(double milliseconds, double grit = 0)
    {
        var frames = Math.Max(2, Signal.Rate * milliseconds / 1000);
        return Signal.Draw(milliseconds / 1000 + 2.0 / Signal.Rate, time =>
        {
            var place = time * Signal.Rate / frames;
            return place > 1 ? 0 : (1 - Math.Cos(Math.Tau * place)) / frames * (1 + grit * Dice.Between(-1, 1));
        });
    }
}

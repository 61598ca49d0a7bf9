/*
 * Builds each drum stroke from struck bodies and filtered noise, laid over one another by
 * Signal.Sum with a start in seconds and a gain in decibels. The methods that take a force have
 * the shape Tune.Beat asks for, so they can be handed over by name. Tune.Beat sets the stroke's
 * level from the same force, so here it mainly moves filters, tuning and ringing.
 */
using LateInnings.SoundWorkshop.Blocks;
using static LateInnings.SoundWorkshop.Blocks.Curve;

namespace LateInnings.SoundWorkshop.Music;

/// <summary>A small kit and what lies around it. The force of a stroke changes its colour, the mix its level.</summary>
public static class Drums
{
    private static readonly Body s_shell = new(new(186, 0.17, 0), new(278, 0.12, -3), new(331, 0.10, -4), new(447, 0.07, -9));

    /// <summary>
    /// The force opens the filter on the click alone: at 0.55 it closes at 880 Hz, at 1.25 at 2000
    /// Hz, while the falling sine stays the same.
    /// </summary>
    public static Signal Kick(double force) => Signal.Sum(
        (Tone.Sine(Glide(122, 54, 0.06), 0.28).Shape(Decay(0.3, 0.002)), 0, 4),
        (Noise.Pink(0.02).LowPass(1600 * force).Shape(Decay(0.02)), 0, 0));

    public static Signal Snare(double force) => Signal.Sum(
        (s_shell.Struck(1), 0, -1),
        (Noise.White(0.2).HighPass(1300).LowPass(8500 * force).Shape(Decay(0.2, 0.001)), 0, 0));

    /// <summary>Wire brushes: a tap on the skin.</summary>
    public static Signal Brush(double force) => Signal.Sum(
        (s_shell.Struck(2), 0, -7),
        (Noise.White(0.16).BandPass(3600 * force, 0.6).Shape(Decay(0.18, 0.005)), 0, 6));

    /// <summary>Wire brushes drawn across the skin.</summary>
    public static Signal Sweep(double force) =>
        Noise.White(0.36).BandPass(Through((0, 2400), (0.17, 4300 * force), (0.36, 2600)), 0.7).Shape(Swell(0.16, 0.02, 0.18))
            .Gain(-8);

    public static Signal Rim(double force) => Materials.Block.Tuned(1.15 * (0.97 + 0.03 * force)).Struck(0.45).Gain(4);

    public static Signal Shaker(double force) =>
        Noise.White(0.1).BandPass(6400, 0.9).Shape(Swell(0.035, 0, 0.03 + 0.03 * force)).Gain(-5);

    /// <summary>
    /// The plate gains 5 dB for each unit of force against noise that stays at -24, so a strong
    /// stroke has more metal in it.
    /// </summary>
    public static Signal Ride(double force) => Signal.Sum(
        (Plate(30, 2300, 13000, 1.3).Struck(0.12), 0, -27 + 5 * force),
        (Noise.White(0.7).HighPass(7500).Shape(Decay(0.7)), 0, -24));

    /// <summary>
    /// Here the force sets how long the noise lasts: a decay of 2.2 seconds at 1, about 1.2 at
    /// 0.55.
    /// </summary>
    public static Signal Crash(double force) => Signal.Sum(
        (Plate(60, 900, 15000, 2.2).Struck(0.12), 0, -26),
        (Noise.White(2.4).HighPass(Glide(2200, 6500, 1)).Shape(Decay(2.2 * force, 0.002)), 0, -10));

    public static Signal Tom(double force) =>
        new Body(new(94, 0.6, 0), new(149, 0.35, -6), new(203, 0.22, -10)).Tuned(0.96 + 0.04 * force).Struck(3).Gain(-4);

    private static Body Plate(int modes, double lowest, double highest, double decay) =>
        new(Enumerable.Range(0, modes).Select(i =>
    {
        // Equal ratios part the modes, and the random shift stays below one step, so they keep
        // their order and stay under the highest pitch.
        var hz = lowest * Math.Pow(highest / lowest, (i + Dice.Between(0, 0.9)) / modes);
        // Higher modes die sooner: at four times the lowest pitch the decay is halved, before
        // chance changes it by up to 30 percent.
        return new Mode(hz, decay * Math.Sqrt(lowest / hz) * Dice.Between(0.7, 1.3), Dice.Between(-6, 0));
    }));
}

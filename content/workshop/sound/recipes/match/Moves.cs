/*
 * Layers filtered noise, struck materials and reed tones into the sounds of sliding, swinging and
 * charging up. Both swings come from Swing, and PowerSwing lays a tone over it. Inside each method
 * the layers share their curves, so loudness and pitch move together, and changing one curve moves
 * several layers.
 */
using LateInnings.SoundWorkshop.Blocks;
using static LateInnings.SoundWorkshop.Blocks.Curve;
using static LateInnings.SoundWorkshop.Blocks.Materials;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>What players do with their bodies: run, slide, swing.</summary>
public static class Moves
{
    public static readonly Recipe[] All =
    [
        new("SlidingSound", Family.Moves, Slide),
        new("SwingSound", Family.Moves, () => Swing(0.26, 420, weight: -12)),
        new("PowerSwing", Family.Moves, PowerSwing),
        new("power_charge", Family.Moves, PowerCharge),
    ];

    private static Mix Slide()
    {
        // Made once out here, so the lambda below reads one continuous curve.
        var rub = Wander(38);
        // Silent at 0.7, before the 0.75 seconds of noise run out. The mitt lands at 0.66, while
        // the push dies away.
        var push = Through((0, 0), (0.03, 1), (0.25, 0.75), (0.62, 0.18), (0.7, 0));
        return new Mix(
            (BatAndBall.Punch(120, 60, 0.16), 0, -4, 0),
            (Noise.Pink(0.75).BandPass(Glide(1500, 520, 0.6), 0.6)
                .Shape(push * new Curve(time => 0.7 + 0.3 * rub.At(time))).Full(), 0.01, 0, -0.15),
            (Noise.Grains(Glide(2600, 300, 0.6), 0.75).BandPass(2700, 0.9).Shape(push).Full(), 0.01, -5, 0.2),
            (Mitt.Tuned(0.9).Struck(3, 0.6).Full(), 0.66, -5, 0.1),
            (Leather.Tuned(0.6).Struck(1, 1).Full(), 0.662, -13, 0.1)).In(Space.Ballpark, -14);
    }

    /// <summary>
    /// The tone tops out at 0.2 seconds, with the air: Swing peaks at 0.34 * 0.58, about 0.197.
    /// </summary>
    private static Mix PowerSwing() => Swing(0.34, 300, weight: -3).Add(new Mix(
        (Tone.Reed(Through((0, Pitch("F3")), (0.2, Pitch("F4")), (0.34, Pitch("C4"))), 0.5, 0.36).LowPass(1400)
            .Shape(Swell(0.18, 0.01, 0.16)).Full(), 0, -13, 0)));

    /// <summary>Air torn by the barrel: it comes, it is there, it is gone.</summary>
    private static Mix Swing(double seconds, double hz, double weight)
    {
        // The parts add up to 0.95 of the length plus 0.01, so they fit from 0.2 seconds upwards;
        // 0.26 gives 0.257.
        var arc = Swell(seconds * 0.55, 0.01, seconds * 0.4);
        var path = Through((0, hz), (seconds * 0.58, hz * 3.4), (seconds, hz * 1.3));
        // Powers narrow the swell: where arc is 0.5, the body has 0.25 and the hiss 0.125, so the
        // hiss stays near the peak.
        return new Mix(
            (Noise.Pink(seconds).BandPass(path, 1.6).Shape(arc * arc).Full(), 0, 0, -0.25),
            (Noise.White(seconds).BandPass(path * 3.2, 0.9).Shape(arc * arc * arc).Full(), 0.01, -13, 0.3),
            (Noise.Pink(seconds).BandPass(path * 0.3, 2.5).Shape(arc * arc).Full(), 0, weight, 0.1)).In(Space.Ballpark, -16);
    }

    private static Mix PowerCharge()
    {
        const double seconds = 1.1;
        var rise = Through((0, 0), (0.9, 1), (1.02, 0.9), (seconds, 0));
        // The beat quickens as 6 + 14 * time: 6 a second at the start, 20 after one second.
        // Loudness stays between 0.5 and 1.
        var flutter = new Curve(time => 0.75 + 0.25 * Math.Sin(Math.Tau * (6 * time + 7 * time * time)));
        return new Mix(
            (Climb("F3", "F4"), 0, -2, -0.2),
            (Climb("C4", "C5"), 0, -7, 0.2),
            (Noise.Pink(seconds).BandPass(Through((0, 500), (1, 4200)), 1.4).Shape(rise * rise).Full(), 0, -10, 0))
                .In(Space.Case, -12);

        // Both voices use the same rise and flutter, so they pulse as one. They reach their top
        // note at 1, before the rise collapses.
        Signal Climb(string from, string to) =>
            Tone.Reed(Through((0, Pitch(from)), (1, Pitch(to))), Through((0, 0.3), (1, 0.8)), seconds, drift: 8)
                .LowPass(Through((0, 600), (1, 3400))).Shape(rise * flutter).Full();
    }

    private static double Pitch(string name) => Music.Pitch.Hz(name);
}

using LateInnings.SoundWorkshop.Blocks;
using static LateInnings.SoundWorkshop.Blocks.Curve;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>The ball on its way: air, and the seams that turn in it.</summary>
public static class Flight
{
    public static readonly Recipe[] All =
    [
        new("Fastball1", Family.Moves, () => Pitched(1.18, 1500, spin: 96)),
        new("Fastball2", Family.Moves, () => Pitched(1.18, 1700, spin: 104)),
        new("Fastball3", Family.Moves, () => Pitched(1.18, 1350, spin: 88)),
        new("Slideball1", Family.Moves, () => Pitched(1.36, 1150, spin: 71, sway: 0.3)),
        new("Slideball2", Family.Moves, () => Pitched(1.36, 1250, spin: 77, sway: 0.3)),
        new("Slowball1", Family.Moves, () => Pitched(1.38, 780, spin: 44, sway: 0.15)),
        new("Slowball2", Family.Moves, () => Pitched(1.38, 700, spin: 39, sway: 0.15)),
        new("Throwing", Family.Moves, Thrown),
        new("LineDrive", Family.Moves, () => Leaving(0.7, 2100, 1300)),
        new("FlyBall", Family.Moves, () => Leaving(1.3, 900, 1900)),
        new("HomerunLaser1", Family.Show, () => Comet(1.0, "F3", "F5")),
        new("HomerunLaser2", Family.Show, () => Comet(1.4, "C3", "C6")),
    ];

    /// <summary>The seams chop the air, so often a second.</summary>
    public static Curve Seams(double perSecond) => new(time => 0.85 + 0.15 * Math.Sin(Math.Tau * perSecond * time));

    // It comes nearer all the time; what falls in pitch at the end has passed the ear. Breaking balls waver.
    private static Mix Pitched(double arrival, double hz, double spin, double sway = 0)
    {
        // As loud as it is near, and gone in a moment once it has passed.
        var near = new Curve(time => time < arrival
            ? 0.1 / (0.1 + 1 - time / arrival) * Math.Min(1, time / 0.04)
            : Math.Max(0, 1 - (time - arrival) / 0.1));
        var seconds = arrival + 0.1;
        var waver = new Curve(time => 1 + sway * Math.Sin(Math.PI * 2.5 * time / seconds));
        var path = Through((0, hz), (arrival - 0.08, hz * 1.15), (seconds, hz * 0.7)) * waver;
        return new Mix(
            (Noise.Pink(seconds).BandPass(path, 1.8).Shape(near * Seams(spin)).Full(), 0, 0, -0.1),
            (Noise.White(seconds).BandPass(path * 2.7, 1.2).Shape(near * near * Seams(spin)).Full(), 0, -9, 0.1))
            .In(Space.Ballpark, -18);
    }

    // A sleeve, an arm, then the ball on its own.
    private static Mix Thrown() => new Mix(
        (Noise.Pink(0.2).BandPass(Through((0, 400), (0.14, 1300), (0.2, 700)), 1.3)
            .Shape(Swell(0.12, 0, 0.08)).Full(), 0, 0, -0.2),
        (Noise.White(0.5).BandPass(Glide(2200, 1200, 0.4), 2.2).Shape(Decay(0.55, 0.02) * Seams(70)).Full(), 0.13, -8, 0.2))
        .In(Space.Ballpark, -16);

    private static Mix Leaving(double seconds, double from, double to)
    {
        var path = Through((0, from), (seconds, to));
        var far = Decay(seconds * 1.6, 0.03) * Swell(0.03, seconds * 0.5, seconds * 0.45);
        return new Mix(
            (Noise.White(seconds).BandPass(path, 3).Shape(far * Seams(58)).Full(), 0, 0, -0.1),
            (Noise.Pink(seconds).BandPass(path * 0.4, 1.2).Shape(far).Full(), 0, -7, 0.15)).In(Space.Ballpark, -10);
    }

    /// <summary>A home run draws a tail of light behind it.</summary>
    private static Mix Comet(double seconds, string low, string high)
    {
        var climb = Through((0, Music.Pitch.Hz(low)), (seconds, Music.Pitch.Hz(high)));
        var arc = Swell(seconds * 0.25, seconds * 0.2, seconds * 0.55);
        return new Mix(
            (Tone.Reed(climb, Through((0, 0.75), (seconds, 0.3)), seconds, drift: 12)
                .LowPass(climb * 5).Shape(arc).Full(), 0, -4, -0.2),
            (Noise.White(seconds).BandPass(climb * 4, 1.5).Shape(arc * Seams(31)).Full(), 0, -3, 0.2))
            .Add(Rewards.Sparkle("F6", "A6", "C7", "F7"), seconds * 0.45, -12).In(Space.Ballpark, -6);
    }
}

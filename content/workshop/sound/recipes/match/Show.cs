/*
 * Makes organ calls and fireworks for the ball park. The organ pieces write notes into a Tune, and
 * Played turns that into a mix, so claps and the park's echo come after it. The fireworks are
 * assembled from Rocket, Burst and Rain, placed by start time and level. Those three stay dry, and
 * the recipe that combines them applies the Ballpark space once to the whole.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;
using static LateInnings.SoundWorkshop.Blocks.Curve;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>What the ball park itself puts on: organ and fireworks.</summary>
public static class Show
{
    /// <summary>
    /// In fireworks_1 the burst starts at 0.85, just before the 0.9 second rocket ends, so no gap
    /// opens between them.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("organ_call", Family.Show, OrganCall),
        new("ScoreSound", Family.Show, RunScored),
        new("UiNewbatter", Family.Moves, NewBatter),
        new("fireworks_1", Family.Show, () => new Mix().Add(Rocket(0.9)).Add(Burst(1, 2600), 0.85).In(Space.Ballpark, -4)),
        new("fireworks_2", Family.Show,
            () => new Mix().Add(Burst(0.72, 3400), 0.002).Add(Rain(2.4), 0.25, -10).In(Space.Ballpark, -3)),
        new("fireworks_3", Family.Show, Salvo),
    ];

    // Two short calls, each answered by four thousand hands, then the run up to the roof.
    private static Mix OrganCall()
    {
        // Kept in a variable because the claps ask it for the times of beats 2, 3, 6 and 7, which
        // lie in the two rests of the melody.
        var call = new Tune(120, 0.62);
        // Lengths are in beats and each bar adds up to four, in melody and bass alike: .5 + .5 + 1
        // + 2. A bar that doesn't would shift the later notes away from the claps.
        return call
            .Play(Organ.Full, 0, """
                F4+A4/.5 A4+C5/.5 C5+F5!/1 -/2 | G4+Bb4/.5 Bb4+D5/.5 D5+G5!/1 -/2 |
                A4+C5/.5 C5+E5/.5 E5+G5/.5 G5+Bb5/.5 F5+A5+C6!/1 -/1
                """, 0, -0.1)
            .Play(Organ.Full, 0, "F3/2 -/2 | G3/2 -/2 | A3/1 C4/1 F3/1 -/1", -5, 0.1)
            .Played().Add(Crowd.Claps(call.Time(2), call.Time(3), call.Time(6), call.Time(7)), 0, -9)
            .In(Space.Ballpark, -7);
    }

    // Up the steps to the plate, and one hand on the top key.
    private static Mix RunScored() => new Tune(150)
        .Play(Organ.Full, 0, "F4+A4/.25 A4+C5/.25 C5+F5/.25 F5+A5+C6!/1.25 -/2", 0, -0.1)
        .Play(Organ.Full, 0, "F3/.75 C3+F3/1.25 -/2", -5, 0.1)
        .Played().In(Space.Ballpark, -8);

    /// <summary>
    /// Sixteen signs cover four beats, so the tom's steps 0, 2 and 4 fall on beats 0, 0.5 and 1,
    /// together with the three organ chords. The snare joins on the last.
    /// </summary>
    private static Mix NewBatter() => new Tune(120)
        .Play(Organ.Full, 0, "C4+F4/.5 C4+F4/.5 F4+A4+C5!/1 -/2", -2, 0)
        .Beat(Drums.Tom, 0, 1, "x.x.X...........", 0, -0.1)
        .Beat(Drums.Snare, 0, 1, "....x...........", -4, 0.1)
        .Played().In(Space.Ballpark, -9);

    /// <summary>
    /// The three parts of each swell add up to the whole length, so tone and air both fade out
    /// exactly at the end.
    /// </summary>
    private static Mix Rocket(double seconds) => new(
        (Tone.Sine(Through((0, 900), (seconds, 2300)) + Wander(30) * 60, seconds)
            .Shape(Swell(seconds * 0.4, seconds * 0.3, seconds * 0.3)).Full(), 0, -16, 0.1),
        (Noise.White(seconds).BandPass(Through((0, 1500), (seconds, 3800)), 2)
            .Shape(Swell(seconds * 0.3, seconds * 0.3, seconds * 0.4)).Full(), 0, -15, 0.1));

    /// <summary>The shell opens: a blow in the chest, then the air rolls away.</summary>
    private static Mix Burst(double pitch, double brightness) => new(
        (BatAndBall.Punch(96 * pitch, 34 * pitch, 0.6), 0, 0, 0),
        (Noise.Pink(1.6).LowPass(Glide(brightness, 160, 0.35)).Shape(Decay(1.5, 0.0015)).Driven(10).Full(), 0, -1, -0.2),
        (Noise.Brown(1.8).LowPass(Glide(brightness, 200, 0.6)).Shape(Decay(2.0, 0.004)).Full(), 0.004, -3, 0.3),
        (Noise.White(0.03).HighPass(900).Shape(Decay(0.03)).Full(), 0, -5, 0));

    /// <summary>Glowing stars that crackle while they fall.</summary>
    private static Mix Rain(double seconds)
    {
        // The points must stay in order, so seconds has to be above 0.5: 2.4 puts the third point
        // at 1.2.
        var fall = Through((0, 0), (0.25, 1), (seconds * 0.5, 0.7), (seconds, 0));
        // Each side draws its own grains around another pitch, and one starts 0.03 later, which
        // keeps the two apart.
        return new((Side(2700), 0, 0, -0.7), (Side(3600), 0.03, 0, 0.7));

        // The fall works twice, on the grains and on the loudness: where it is 0.7, the first
        // layer gets 91 instead of 130, and the sum is turned down as well.
        Signal Side(double hz) => Signal.Sum(
            (Noise.Grains(fall * 130, seconds).BandPass(hz, 0.7), 0, 12),
            (Noise.Grains(fall * 700, seconds).HighPass(5000), 0, -4)).Shape(fall).Full();
    }

    private static Mix Salvo()
    {
        var sky = new Mix();
        // The last shell is the deepest and the loudest. Brightness follows pitch: 1.5 gives 4000,
        // 0.68 gives 3016.
        foreach (var (start, pitch, level) in new[] { (0.01, 1.25, -4.0), (0.27, 1.5, -6), (0.46, 1.1, -3), (0.83, 0.68, 0) })
        {
            // The result is dropped, so this relies on Add changing the sky itself.
            sky.Add(Burst(pitch, 2200 + 1200 * pitch), start, level);
        }

        return sky.Add(Rain(2), 1.0, -11).In(Space.Ballpark, -3);
    }
}

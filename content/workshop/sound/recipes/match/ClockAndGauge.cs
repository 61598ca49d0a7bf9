/*
 * Makes the countdown of the last three seconds and the two sounds for stopping it well or badly.
 * LastSeconds builds its pattern from Tick and Note, while Good and Bad both begin with Stop and
 * add their own verdict.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;
using static LateInnings.SoundWorkshop.Blocks.Curve;
using static LateInnings.SoundWorkshop.Blocks.Materials;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>Time that runs out and the hand that stops it.</summary>
public static class ClockAndGauge
{
    public static readonly Recipe[] All =
    [
        new("clock_last_seconds", Family.Gauge, LastSeconds),
        new("ConfirmSound", Family.Gauge, Good),
        new("MissSound", Family.Gauge, Bad),
    ];

    private static Mix Tick(double tuning, double weight) => new Mix(
        (Block.Tuned(1.3 * tuning).Struck(0.5).Full(), 0, 0, 0),
        (BatBody.Tuned(2.1 * tuning).Struck(1.2).Full(), 0, -8 + weight, 0)).In(Space.Case, -14);

    // Three seconds, of which each is more urgent than the one before. Whoever throws in time stops the clock.
    private static Mix LastSeconds()
    {
        var clock = new Mix();
        foreach (var (second, note) in new[] { "A5", "A5", "D6" }.Index())
        {
            // The full second gets the heavy tick and a note. Its level rises from -2 over -1 to
            // 0.
            clock.Add(Tick(1.12, 3), second, second - 2).Add(new Mix((Note(note, 0.22), 0, -7, 0)), second, second - 2);
            // The seconds are split into 2, 4 and 8 beats. Beat 0 has already been added above, so
            // the loop adds 1, 3 and 7 light ticks; the second one gets them at 1.25, 1.5 and
            // 1.75.
            for (var beat = 1; beat < 2 << second; beat++)
            {
                clock.Add(Tick(beat % 2 == 0 ? 1.12 : 0.94, 0), second + (beat / (double)(2 << second)), second - 9);
            }
        }

        return clock;
    }

    private static Mix Good() => Stop(-2).Add(new Mix(
        (Note("C5", 0.4), 0.004, -2, -0.1),
        (Note("F5", 0.5), 0.06, 0, 0.1)).In(Space.Case, -10));

    private static Mix Bad()
    {
        // The pitch falls a fourth, from D4 to A3, where Good climbs a fourth from C5 to F5.
        var slump = Through((0, Pitch.Hz("D4")), (0.05, Pitch.Hz("D4")), (0.28, Pitch.Hz("A3")));
        return Stop(0).Add(new Mix(
            (Tone.Reed(slump, 0.62, 0.34, drift: 10).LowPass(1300).Shape(Decay(0.5, 0.006)).Full(), 0.01, -2, 0),
            (Leather.Tuned(0.5).Struck(2, 1).Full(), 0, -6, 0)).In(Space.Case, -16));
    }

    /// <summary>The hand comes down.</summary>
    private static Mix Stop(double level) => new(
        (Block.Tuned(0.72).Struck(0.6).Full(), 0, level - 4, 0),
        (BatAndBall.Punch(210, 120, 0.05), 0, level - 6, 0));

    private static Signal Note(string name, double seconds) => Strings.Marimba([new(0, seconds, Pitch.Hz(name), 1)]).Full();
}

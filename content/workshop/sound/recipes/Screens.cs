/*
 * Composes the short sounds of touch from tuned wood, leather and paper noise. Tap gives the
 * pitched knock, Paper the rustle, and the recipes set them a few hundredths of a second apart
 * before In puts them into a small space. CardFlip comes without a space, because Rewards lays
 * chimes over it and then places the whole. Recipes made with InProgram differ from the others in
 * carrying a Place of their own.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;
using static LateInnings.SoundWorkshop.Blocks.Curve;
using static LateInnings.SoundWorkshop.Blocks.Materials;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>What the fingers hear: wood, card and leather, tuned to the music of the lobby.</summary>
public static class Screens
{
    public static readonly Recipe[] All =
    [
        new("ClickSound", Family.Touch, Click),
        InProgram("click", Click),
        InProgram("click_big", ClickBig),
        new("UiSound", Family.Touch, () => new Mix((Tap("G5"), 0, 0, 0), (Tap("C6"), 0.05, -3, 0)).In(Space.Case, -16)),
        new("UiSound2", Family.Touch, () => new Mix((Tap("C5"), 0, -2, -0.1), (Tap("G5"), 0.07, 0, 0.1)).In(Space.Case, -14)),
        InProgram("back", () => new Mix((Tap("A5"), 0, -2, 0), (Tap("F5"), 0.055, 0, 0)).In(Space.Case, -17)),
        InProgram("tab", () => new Mix((Tap("D6"), 0, 0, 0), (Paper(0.05, 4200), 0, -9, 0)).In(Space.Case, -18)),
        new("Page Transition Sound", Family.Touch, PageTurn),
        new("popup_open", Family.Touch, () => Pop("C5", "F5", 380, 1500)),
        InProgram(
            "toggle",
            () => new Mix((Tap("G5"), 0, -3, 0), (Block.Tuned(1.9).Ringing(0.6).Struck(0.25).Full(), 0.038, -2, 0))
            .In(Space.Case, -18)),
        new("error", Family.Touch, Error),
        new("mail", Family.Touch, Mail),
        new("count_up", Family.Touch, CountUp, Loops: true),
        new("Card Rotation Sound", Family.Touch, () => CardFlip().In(Space.Case, -14)),
    ];

    /// <summary>A playing card: the bend, the snap, the air below it.</summary>
    public static Mix CardFlip() => new(
        (Paper(0.09, 2600), 0, -6, -0.2),
        (Leather.Tuned(1.5).Struck(0.25, 1).Full(), 0.072, -1, 0.1),
        (Block.Tuned(1.2).Ringing(0.5).Struck(0.5).Full(), 0.073, -6, 0.1),
        (Paper(0.10, 4600), 0.078, -10, 0.2));

    /// <summary>What the program's own buttons and switches sound like, before any bundle is open.</summary>
    private static Recipe InProgram(string name, Func<Mix> make) =>
        new(name, Family.Touch, make) { Place = $"built-in/Sounds/{name}" };

    /// <summary>
    /// Serves two recipes, ClickSound and the built-in click, so a change here alters both.
    /// </summary>
    private static Mix Click() => new Mix((Tap("C6"), 0, 0, 0)).In(Space.Case, -18);

    /// <summary>
    /// The punch and the F5 tap land together; the C6 and a faint glass F6 trail by about 30 ms,
    /// close enough to be heard as one press.
    /// </summary>
    private static Mix ClickBig() => new Mix(
        (BatAndBall.Punch(240, 130, 0.06), 0, -3, 0),
        (Tap("F5"), 0, 0, 0),
        (Tap("C6"), 0.028, -4, 0),
        (Glass.Tuned(Pitch.Hz("F6")).Ringing(0.4).Struck(0.2).Full(), 0.03, -14, 0)).In(Space.Case, -14);

    private static Mix PageTurn()
    {
        // Two strokes, a lighter one at 0.07 s and the full one at 0.2 s. The same curve shapes
        // the noise and sets how dense the grains are: 1500 at the peak, 525 in the dip between.
        var swish = Through((0, 0), (0.07, 0.7), (0.12, 0.35), (0.2, 1), (0.3, 0));
        return new Mix(
            (Noise.White(0.3).BandPass(Through((0, 1500), (0.2, 4300), (0.3, 2600)), 0.9).Shape(swish).Full(), 0, 0, -0.3),
            (Noise.Grains(swish * 1500, 0.3).BandPass(3300, 0.8).Full(), 0, -6, 0.3),
            (Paper(0.04, 1800), 0.24, -6, 0.2)).In(Space.Case, -16);
    }

    /// <summary>
    /// The noise sweeps from one frequency to the other, upwards for the popup with 380 to 1500;
    /// exchanged, it would fall. Its swell of 0.07 + 0.09 s fills the 0.16 s of noise exactly.
    /// </summary>
    private static Mix Pop(string first, string second, double from, double to) => new Mix(
        (Noise.Pink(0.16).BandPass(Through((0, from), (0.15, to)), 1.5).Shape(Swell(0.07, 0, 0.09)).Full(), 0, -7, 0),
        (Tap(first), 0.02, -3, -0.1),
        (Tap(second), 0.085, 0, 0.1)).In(Space.Case, -13);

    /// <summary>
    /// The second buzz is a semitone lower and starts 0.01 s after the first has ended. Each has
    /// its leather thump at the same start, so move them in pairs.
    /// </summary>
    private static Mix Error() => new Mix(
        (Buzz("D4"), 0, 0, 0),
        (Buzz("C#4"), 0.13, 0, 0),
        (Leather.Tuned(0.5).Struck(1.5, 1).Full(), 0, -8, 0),
        (Leather.Tuned(0.5).Struck(1.5, 1).Full(), 0.13, -8, 0)).In(Space.Case, -18);

    private static Mix Mail() => new Mix(
        (Paper(0.12, 3200), 0, -4, -0.3),
        (Strings.Marimba([new(0, 0.3, Pitch.Hz("A5"), 1)]).Full(), 0.1, -2, 0),
        (Strings.Marimba([new(0, 0.4, Pitch.Hz("D6"), 1)]).Full(), 0.19, 0, 0.1)).In(Space.Case, -10);

    // Sixteen light ticks a second; play it faster while the number grows.
    private static Mix CountUp()
    {
        const int ticks = 16;
        var roll = new Mix();
        for (var i = 0; i < ticks; i++)
        {
            // Ticks are 62.5 ms apart and the last falls at 0.9475 s, so the loop of one second
            // meets the next first tick at 1.01 s in even step. The cast matters, since whole
            // numbers would divide to 0. Pitch and side change every tick and the accent comes
            // every fourth, so a count that isn't a multiple of four would stumble at the seam.
            roll.Add(Block.Tuned(i % 2 == 0 ? 1.69 : 1.5).Ringing(0.55)
                .Struck(0.35).Full(), 0.01 + (double)i / ticks, i % 4 == 0 ? 0 : -2.5, i % 2 == 0 ? -0.15 : 0.15);
        }

        return roll.In(Space.Case, -20).Loop(1);
    }

    /// <summary>A fingertip on tuned wood.</summary>
    public static Signal Tap(string note) => Signal.Sum(
        (new Body(new(Pitch.Hz(note), 0.11, 0), new(Pitch.Hz(note) * 2.76, 0.055, -1), new(Pitch.Hz(note) * 5.4, 0.03, -3))
            .Struck(0.2).Full(), 0, 0),
        (Noise.Pink(0.012).LowPass(3500).Shape(Decay(0.012, 0.001)).Full(), 0, -9));

    /// <summary>
    /// Rise and fall add up to the whole length, so the rustle starts and ends in silence however
    /// short it is.
    /// </summary>
    private static Signal Paper(double seconds, double hz) => Signal.Sum(
        (Noise.White(seconds).BandPass(hz, 0.8).Full(), 0, 0),
        (Noise.Grains(1400, seconds).BandPass(hz * 1.2, 1).Full(), 0, -3)).Shape(Swell(seconds * 0.4, 0, seconds * 0.6)).Full();

    private static Signal Buzz(string note) =>
        Tone.Reed(Pitch.Hz(note), 0.6, 0.12, drift: 8).LowPass(1100).Shape(Swell(0.006, 0.05, 0.06)).Full();
}

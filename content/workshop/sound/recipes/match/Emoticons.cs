/*
 * Makes the mascot's short moods and the band's taunts. The moods take a pitch factor, and Twice
 * turns each into two recipes, at 1 and at 1.19, about a minor third higher. Squeak is the throat
 * for cheering, laughing, raging and crying; Respect uses only bells and glass. Strut and Goodbye
 * instead play written notes through a Tune.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;
using static LateInnings.SoundWorkshop.Blocks.Curve;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>The mascot has no words: he toots, giggles, growls and wails, and the band plays for his taunts.</summary>
public static class Emoticons
{
    /// <summary>A bar each, for the trumpet, to strut to.</summary>
    private static readonly string[] s_struts =
    [
        "F4/.5 Ab4/.5 Bb4/.5 C5!/1.5 -/1", "C5/.5 C5/.5 Eb5/.5 F5!/1.5 -/1", "F5/.5 Eb5/.5 C5/.5 Eb5/.5 F5!/1 -/1",
        "F4/.5 -/.5 F4/.5 Ab4/.5 F5!/1 -/1", "Ab4/.25 A4/.25 C5/.5 D5/.5 F5!/1.5 -/1", "C5/.75 Bb4/.25 Ab4/.5 F4/.5 C5!/1 -/1",
        "F4/.25 A4/.25 C5/.25 F5/.25 -/.5 A5!/1.5 -/1", "Eb5/.5 E5/.5 F5/.5 -/.5 F5!/1 -/1", "C5/1 Ab4/.5 Bb4/.5 F4!/1 -/1",
        "F5/.25 F5/.25 F5/.5 C5/.5 G5/.5 F5!/1 -/1", "Bb4/.5 B4/.5 C5/.5 Eb5/.25 C5/.25 F5!/1 -/1",
    ];

    /// <summary>
    /// The struts are numbered by their place in s_struts, from strut_1 to strut_11, so a line put
    /// in the middle renames all that follow. That array must also stay above this field, because
    /// static fields are filled in written order.
    /// </summary>
    public static readonly Recipe[] All =
    [
        .. Twice("cheer", Cheer), .. Twice("laugh", Laugh), .. Twice("rage", Rage), .. Twice("tears", Tears),
        .. Twice("respect", Respect),
        .. s_struts.Select(static (notes, i) => new Recipe($"strut_{i + 1}", Family.Taunt, () => Strut(notes))),
        new("goodbye_1", Family.Taunt, static () => Goodbye("C4/1 B3/1 Bb3/1 A3!/1")),
        new("goodbye_2", Family.Taunt, static () => Goodbye("F4/.5 D4/.5 F4/.5 D4/.5 Bb3!/2")),
    ];

    /// <summary>The same mood in a lower and in a higher voice.</summary>
    private static Recipe[] Twice(string name, Func<double, Mix> make) =>
    [
        new($"{name}_1", Family.Touch, () => make(1).In(Space.Case, -14)),
        new($"{name}_2", Family.Touch, () => make(1.19).In(Space.Case, -14)),
    ];

    /// <summary>A small throat: a buzz through the one resonance that makes its vowel.</summary>
    private static Signal Squeak(Curve hz, Curve vowel, double seconds) =>
        Tone.Reed(hz, 0.8, seconds, drift: 4).BandPass(vowel, 1.6).Shape(Swell(0.015, seconds * 0.55, seconds * 0.4)).Full();

    /// <summary>
    /// Pitch multiplies the tone but not the vowel, here and in the other squeaks, so the higher
    /// voice keeps the same mouth.
    /// </summary>
    private static Mix Cheer(double pitch) => new(
        (Squeak(Through((0, 420), (0.2, 640)) * pitch, Through((0, 600), (0.2, 900)), 0.22), 0, -2, 0),
        (Squeak(Through((0, 700), (0.12, 900), (0.55, 620)) * pitch, 1000, 0.55), 0.24, 0, 0),
        (Materials.Bell.Tuned(2093 * pitch).Ringing(0.4).Struck(0.3).Full(), 0.24, -14, 0.3));

    /// <summary>
    /// Seven short falls, each lower and softer than the last. The first goes from 620 to 470, the
    /// seventh from 416 to 290 at level -4.2. They start 0.15 seconds apart and last 0.1, which
    /// leaves a breath between them.
    /// </summary>
    private static Mix Laugh(double pitch) => new(Enumerable.Range(0, 7).Select(i =>
        (Squeak(Glide(620 - (34 * i), 470 - (30 * i), 0.08) * pitch, 1350, 0.1), 0.15 * i, -0.7 * i, 0.0)));

    /// <summary>
    /// The growl runs for 0.44 seconds and the blow lands at 0.42, just before it ends. The hiss
    /// follows at 0.5.
    /// </summary>
    private static Mix Rage(double pitch) => new(
        (Squeak((Through((0, 95), (0.42, 190)) + (Wander(60) * 22)) * pitch, 620, 0.44).Driven(14).Full(), 0, -3, 0),
        (Materials.BatBarrel.Tuned(0.8 * pitch).Struck(0.4, 0.6).Full(), 0.42, 0, 0),
        (Noise.Grains(900, 0.12).BandPass(2200).Shape(Decay(0.2)).Full(), 0.43, -5, 0.2),
        (Noise.White(0.7).BandPass(3600 * pitch, 5).Shape(Swell(0.1, 0.3, 0.3)).Full(), 0.5, -11, -0.2));

    private static Mix Tears(double pitch)
    {
        var sniff = Noise.White(0.09).BandPass(Through((0, 2200), (0.09, 4200)), 2).Shape(Swell(0.05, 0.02, 0.02)).Full();
        // Sways the pitch by four parts in a hundred, about eight times a second, since 50 divided
        // by two pi is near 8.
        var sob = new Curve(static time => 1 + (0.04 * Math.Sin(time * 50)));
        var wail = Squeak(Through((0, 480), (0.12, 620), (0.9, 340)) * sob * pitch, Through((0, 500), (0.15, 1250)), 0.9);
        // One sniff is used twice. The second ends at 0.34, before the wail begins at 0.45.
        return new((sniff, 0.05, -9, 0), (sniff, 0.25, -8, 0), (wail, 0.45, 0, 0));
    }

    private static Mix Respect(double pitch) => new(
        (Materials.Bell.Tuned(784 * pitch).Ringing(0.5).Struck(0.5).Full(), 0.1, -2, -0.2),
        (Materials.Bell.Tuned(1047 * pitch).Ringing(0.6).Struck(0.5).Full(), 0.34, 0, 0),
        (Materials.Glass.Tuned(3136 * pitch).Ringing(0.6).Struck(0.2).Full(), 0.68, -9, 0.3));

    /// <summary>
    /// The bass fills exactly four beats, and so does each line in s_struts; a new line must add up
    /// to four as well, its closing rest included.
    /// </summary>
    private static Mix Strut(string notes) => new Tune(112)
        .Play(Winds.Trumpet, 0, notes, 0, 0.1)
        .Play(Strings.Bass, 0, "F2/1 C2/.5 Eb2/.5 F2/1 -/1", -3, 0)
        .Beat(Drums.Kick, 0, 1, "X.....x.X.......", -2, 0)
        .Beat(Drums.Snare, 0, 1, "....x...x.......", -6, -0.1)
        .Played().In(Space.Case, -10);

    private static Mix Goodbye(string notes) => new Tune(120)
        .Play(Winds.Trombone, 0, notes, 0, 0)
        .Beat(Drums.Rim, 0, 1, "..x.x.x.........", -8, 0.2)
        .Played().In(Space.Case, -10);
}

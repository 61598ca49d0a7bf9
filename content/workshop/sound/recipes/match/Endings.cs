/*
 * Writes the short jingles that end a game, from a melody and its chords given as text. Cheer sets
 * them for trumpet, trombone and drums, Sigh for flugelhorn, electric piano and sweeps at a slower
 * pace. Both hand the finished Tune to Phrase, which names the recipe, gives it its place and cuts
 * the sound to length. The tunes are put together while the table is filled, but played only when
 * a recipe is carried out.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>
/// How a game ends, by the way it was won or lost. Some phrases follow one another, and each rings on into the next.
/// </summary>
public static class Endings
{
    /// <summary>
    /// The chords are turned so that the lowest note is E3, F3 or G3. The bass therefore moves by
    /// three semitones at most from one chord to the next, and the harmony glides instead of
    /// jumping. C7 goes without its G.
    /// </summary>
    private const string F = "F3+A3+C4", FMinor = "F3+Ab3+C4", Bb = "F3+Bb3+D4",
        BbMinor = "F3+Bb3+Db4", C = "E3+G3+C4", C7 = "E3+Bb3+C4",
        Db = "F3+Ab3+Db4", Dm = "F3+A3+D4", Gm = "G3+Bb3+D4", Eb = "G3+Bb3+Eb4";

    /// <summary>
    /// Every bar adds up to four beats, in the melody and in the chords alike: .33, .33, .34 and 3
    /// in number 13. Both texts need the same count of bar signs. The numbers run out of order but
    /// must not repeat, since name and place are made from them.
    /// </summary>
    public static readonly Recipe[] All =
    [
        // Far ahead.
        Cheer(2, "C5/.5 C5/.5 A4/.5 C5/.5 F5!/2", $"{F}/4"),
        Cheer(3, "D5/.5 D5/.5 Bb4/.5 D5/.5 G5!/2", $"{Bb}/2 {C}/2"),
        Cheer(4, "A5/.5 G5/.5 E5/.5 G5/.5 F5!/2", $"{C7}/2 {F}/2"),

        // One run was enough.
        Cheer(5, "F4/1 A4/.5 C5/.5 D5!/2", $"{F}/2 {Bb}/2"),
        Cheer(6, "C5/.5 Bb4/.5 G4/.5 E4/.5 F4!/2", $"{C7}/2 {F}/2"),
        Cheer(8, "A4/.75 G4/.25 C5/1 A4/.75 G4/.25 D5/1", $"{F}/2 {Bb}/2"),
        Cheer(9, "E5/.5 D5/.5 C5/1 F5!/2", $"{C}/2 {F}/2"),
        Cheer(10, "A4/.75 G4/.25 C5/1 Bb4/.75 A4/.25 D5/1 | E5/.5 C5/.5 D5/.5 E5/.5 F5!/2", $"{F}/2 {Bb}/2 | {C}/2 {F}/2"),
        Cheer(12, "F5!/.5 -/.5 C5/.5 -/.5 A4/.5 C5/.5 F5/1", $"{F}/4"),

        // The last hit of the night.
        Cheer(13, "C5/.33 D5/.33 E5/.34 F5!/3", $"{C}/1 {F}/3"),
        Cheer(14, "F5/.5 E5/.5 D5/.5 C5/.5 D5/.5 E5/.5 G5/1", $"{Dm}/2 {C}/2"),
        Cheer(15, "A5!/1 G5/.5 E5/.5 F5!/2", $"{F}/1 {C}/1 {F}/2"),
        Cheer(17, "A4/.75 G4/.25 C5/1 A4/.75 G4/.25 D5/1 | F5/.5 E5/.5 F5/.5 G5/.5 A5!/2", $"{F}/2 {Bb}/2 | {C7}/2 {F}/2"),
        Cheer(20, "C5/.5 F5/.5 A5!/1 G5/.5 E5/.5 C5/1 | D5/.5 F5/.5 E5/.5 G5/.5 F5!/2", $"{F}/2 {C}/2 | {Bb}/1 {C}/1 {F}/2"),

        // Thanks for the present.
        Cheer(21, "Db5?/.5 C5/.5 -/1 Db5?/.5 C5/.5 -/1", $"{F}/4"),
        Cheer(22, "F5/.5 D5/.5 Bb4/.5 G4/.5 F4!/1 F5!/1", $"{Bb}/2 {F}/2"),
        Cheer(23, "E5?/.5 Eb5?/.5 D5?/.5 Db5?/.5 C5/2 | A4/.5 C5/.5 F5!/1 -/2", $"{C}/4 | {F}/4"),

        // A win is a win.
        Cheer(19, "F4/.5 C5/.5 A4/.5 F5/.5 E5/.5 C5/.5 F5!/1", $"{F}/2 {C}/1 {F}/1"),
        Cheer(27, "A4/.5 A4/.5 C5/1 Bb4/.5 Bb4/.5 D5/1", $"{F}/2 {Bb}/2"),
        Cheer(28, "C5/.5 E5/.5 G5/.5 E5/.5 F5!/2", $"{C}/2 {F}/2"),
        Cheer(30, "F4/.25 G4/.25 A4/.25 Bb4/.25 C5/1 D5/.5 E5/.5 F5!/1", $"{F}/2 {Bb}/1 {F}/1"),

        // That one should have been caught.
        Sigh(51, "C5/1 Bb4/1 Ab4?/2", $"{FMinor}/2 {Db}/2"),
        Sigh(53, "F4/1 -/.5 F4?/.5 E4/2", $"{Db}/2 {C}/2"),
        Sigh(54, "G4/1 E4/1 F4?/2", $"{C7}/2 {F}/2"),
        Sigh(58, "G4/.5 Gb4/.5 F4/.5 E4/.5 Eb4?/2", $"{C}/2 {Eb}/2"),
        Sigh(61, "A4/.5 -/.5 Ab4/.5 -/.5 G4?/2", $"{F}/1 {FMinor}/1 {C}/2"),

        // There are days like that.
        Sigh(74, "F4/1.5 G4/.5 Ab4/1 F4?/1", $"{FMinor}/2 {Db}/2"),
        Sigh(77, "C5/1 A4/1 Bb4/.5 G4/.5 F4?/1", $"{F}/2 {Gm}/1 {F}/1"),
        Sigh(79, "D5/1 C5/1 A4?/2", $"{Bb}/2 {F}/2"),
        Sigh(80, "A4/1.5 G4/.5 C5/1 Ab4?/1", $"{F}/2 {FMinor}/2"),

        // Everybody began like this.
        Sigh(83, "A4/.5 G4/.5 A4/1 C5?/2", $"{F}/2 {Dm}/2"),
        Sigh(88, "F4/1 A4/1 G4?/2", $"{Dm}/2 {C}/2"),
        Sigh(97, "C5/.75 Bb4/.25 A4/1 G4/.5 A4/.5 F4?/1", $"{F}/2 {C}/1 {F}/1"),
        Sigh(101, "G4/1 A4/.5 Bb4/.5 A4?/2", $"{Gm}/2 {F}/2"),
        Sigh(126, "F4/.5 G4/.5 A4/.5 C5/.5 D5/1 C5?/1", $"{F}/2 {Bb}/1 {F}/1"),
        Sigh(130, "Bb4/1 A4/1 G4/.5 A4/.5 F4?/1", $"{Gm}/1 {Dm}/1 {C}/1 {F}/1"),

        // So close.
        Sigh(38, "A4/1.5 G4/.5 C5/1 Db5?/1", $"{F}/2 {BbMinor}/2", NextBundle),
        Sigh(39, "E4/.5 F4/.5 G4/.5 A4/.5 Ab4?/2", $"{C}/2 {FMinor}/2", NextBundle),
        Sigh(49, "C5/.5 D5/.5 C5/1 Bb4?/2", $"{F}/2 {BbMinor}/2", NextBundle),
        Sigh(89, "F4/.5 A4/.5 C5/.5 E5/.5 Eb5?/2", $"{F}/2 {Eb}/2", NextBundle),
        Sigh(91, "Bb4/1 A4/.5 G4/.5 F4?/2", $"{Gm}/2 {Db}/2", NextBundle),
        Sigh(95, "G4/1 C5/1 Bb4?/2", $"{C}/2 {Eb}/2", NextBundle),

        // Nobody counts any more.
        Sigh(34, "F4/1 E4/1 Eb4/1 D4/1 | Db4!/3 -/1", $"{FMinor}/2 {Eb}/1 {Bb}/1 | {Db}/4", NextBundle),
        Sigh(36, "C5/.5 -/.5 Ab4/.5 -/.5 F4/.5 -/.5 Db4?/1", $"{FMinor}/3 {Db}/1", NextBundle),
    ];

    /// <summary>
    /// Being constants, these two may stand below the table that uses them, and this one can be the
    /// default value in Sigh.
    /// </summary>
    private const string FirstBundle = "extrasound03";
    private const string NextBundle = "extrasound04";

    /// <summary>
    /// The drums take their length from the melody alone, so chords with more bars than the line
    /// would run on without them. Cheers go only into the first bundle.
    /// </summary>
    private static Recipe Cheer(int number, string line, string chords) => Phrase(FirstBundle, number, line, new Tune(144)
        .Play(Winds.Trumpet, 0, line, 0, -0.1)
        .Play(Winds.Trombone, 0, chords, -5, 0.2)
        .Beat(Drums.Snare, 0, Bars(line), "x.x.x.xx", -3)
        .Beat(Drums.Kick, 0, Bars(line), "x.x.", -2));

    /// <summary>
    /// Swing and a slower pace set the sad phrases apart. Those that belong in the second bundle
    /// must say so, or they land in the first.
    /// </summary>
    private static Recipe Sigh(int number, string line, string chords, string bundle = FirstBundle) =>
        Phrase(bundle, number, line, new Tune(104, swing: 0.56)
            .Play(Winds.Flugelhorn, 0, line, 0, -0.1)
            .Play(Strings.ElectricPiano, 0, chords, -8, 0.2)
            .Beat(Drums.Sweep, 0, Bars(line), "x.x.", -2, 0.2));

    private static Recipe Phrase(string bundle, int number, string line, Tune tune)
    {
        var name = $"Jingle_{number:D3}";
        // The hall is added before the cut, so its tail is cut too. A phrase of one bar ends 0.4
        // after its fourth beat and one of two bars 0.4 after its eighth; that remainder is what
        // rings on into the next phrase.
        return new(name, Family.Jingle, () => tune.Played().In(Space.Hall, -9).Cut(tune.Time(4 * Bars(line)) + 0.4))
        {
            // Number 38 is padded to three digits and becomes bundles/extrasound04/Jingle_038.
            Place = $"bundles/{bundle}/{name}",
        };
    }

    /// <summary>
    /// Bar signs stand only between bars, so a line without one is a single bar and number 10, with
    /// one, has two. A sign at the end of a line would count as an extra bar and lengthen both
    /// drums and cut.
    /// </summary>
    private static int Bars(string line) => line.Count(static sign => sign == '|') + 1;
}

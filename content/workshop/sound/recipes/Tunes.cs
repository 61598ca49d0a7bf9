/*
 * Composes the music and jingles as scores in text, which a Tune collects and Played turns into a
 * Mix. In a score a note stands before its length in beats, + stacks notes into a chord, - rests
 * and | closes a bar of four beats. Play and Comp take the bar to start at, counted from 0; Beat
 * also takes the number of bars and a pattern whose steps divide the bar evenly. Space, filters,
 * cut and loop work on the finished mix, so they come after Played.
 */
using LateInnings.SoundWorkshop.Blocks;
using LateInnings.SoundWorkshop.Music;

namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>The music. All of it grows from one hook: A, G, up to C.</summary>
public static class Tunes
{
    /// <summary>
    /// The recipes marked Loops are the ones whose methods end in Loop; the two have to agree.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("TitleBGM", Family.Music, TitleTune, Loops: true) { Place = "built-in/Sounds/TitleBGM" },
        new("searching", Family.Music, Searching, Loops: true),
        new("Orvane_Jingle_3.9", Family.Taunt, Greeting) { Place = "built-in/Sounds/Orvane_Jingle_3.9" },
        new("Jingle_026", Family.Jingle, BeforeWin),
        new("Jingle_094", Family.Jingle, BeforeLoss),
        new("Jingle_103", Family.Jingle, BeforeBitterLoss),
        new("Win Sound", Family.Jingle, Win),
        new("Lose Sound", Family.Jingle, Loss),
    ];

    // Two bars of evening air, the hook, the hook with a second voice, a middle part under the first stars, the hook with
    // all hands. Then the clouds open, the guitar walks off on its own, the horn sings the middle part its way, and the
    // vibraphone takes the hook home. It lasts long enough to be forgotten before it begins again.
    private static Mix TitleTune()
    {
        // Eight bars, and the melody that the other hook scores lean on: chords, bass and second
        // voice are written to its harmony, bar for bar.
        const string hook = """
            A4/1.5 G4/.5 C5/2 | A4/1.5 G4/.5 F4/1 D4/1 | F4/1.5 G4/.5 A4/1 D5/1 | C5/3 F4?/.5 G4/.5 |
            A4/1.5 G4/.5 C5/2 | E5!/1.5 D5/.5 A4/2 | Bb4/1.5 A4/.5 G4/1 E4/1 | F4/3 -/1
            """;
        // The same eight bars with small turns in bars 2, 4 and 6. It still fits hookChords and
        // hookBass, so either version can be laid over them.
        const string hookMoreFreely = """
            A4/1.5 G4/.5 C5/2 | A4/1.5 G4/.5 F4/.5 G4/.5 D4/1 | F4/1.5 G4/.5 A4/1 D5/1 | C5/2.5 D5?/.5 C5?/.5 G4/.5 |
            A4/1.5 G4/.5 C5/2 | E5!/1.5 D5/.5 C5/.5 A4/1.5 | Bb4/1.5 A4/.5 G4/1 E4/1 | F4/3 -/1
            """;
        // The top note of each chord is the hook itself, and the flugelhorn plays the hook along
        // with it. Change a note there and it has to change here too. In bar 4 the long C5 is
        // split into 2 + 1 beats because the chord below it moves.
        const string hookInThree = """
            A4+E4+C4/1.5 G4+E4+C4/.5 C5+A4+E4/2 | A4+F4+D4/1.5 G4+E4+C4/.5 F4+D4+A3/1 D4+A3+F3/1 |
            F4+D4+A3/1.5 G4+D4+A3/.5 A4+F4+D4/1 D5+A4+F4/1 | C5+F4+D4/2 C5+E4+Bb3/1 F4?/.5 G4/.5 |
            A4+E4+C4/1.5 G4+E4+C4/.5 C5+A4+E4/2 | E5+C#5+G4!/1.5 D5+A4+F4/.5 A4+F4+D4/2 |
            Bb4+G4+D4/1.5 A4+F4+D4/.5 G4+E4+Bb3/1 E4+C4+Bb3/1 | F4+D4+A3/3 -/1
            """;
        // Moves where the hook stands still: it rests for the first two beats and enters under the
        // long C5, and in bar 4 it walks below the held note.
        const string secondVoice = """
            -/2 A3/1 C4/1 | D4/3 A3/1 | C4/2 D4/2 | -/1 G3/1 Bb3/1 G3/1 | A3/2 C4/2 | C#4/2 D4/2 | D4/2 Bb3/2 | A3/1 C4/1 D4/2
            """;
        const string middle = """
            -/1 D5/1 C5/1 D5/1 | Db5/3 C5/1 | -/1 C5/1 A4/1 C5/1 | C5/1.5 A4/.5 F#4/2 |
            -/1 Bb4/1 A4/1 Bb4/1 | D5/1.5 Bb4/.5 G4/2 | A4/1 C5/1 Eb5/1 C5/1 | D5/1.5 C5/.5 E5/2
            """;
        // The pad holds these chords for their written lengths, while Comp takes its rhythm from a
        // pattern and needs the lengths to know when the harmony changes. The bass completes them:
        // bar 1 has no F until the bass plays it.
        const string hookChords = """
            E3+A3+C4/4 | F3+A3+C4/4 | F3+A3+D4/4 | F3+Bb3+D4/2 E3+Bb3+D4/2 |
            E3+A3+C4/4 | E3+G3+C#4/2 F3+A3+D4/2 | F3+Bb3+D4/2 E3+Bb3+D4/2 | F3+A3+D4/4
            """;
        // Both melodies of the middle part, middle and middleByHorn, are played over these eight
        // bars, so a changed chord has to suit the two of them.
        const string middleChords = """
            F3+A3+D4/4 | F3+G3+Db4/4 | E3+G3+C4/4 | F#3+A3+C4/4 |
            F3+Bb3+D4/4 | E3+Bb3+D4/4 | E3+G3+C4/2 F#3+C4+Eb4/2 | F3+Bb3+D4/2 E3+Bb3+C4/2
            """;
        // Shared by five sections. The last bar goes F, C, F, C and so leads on to whatever
        // follows.
        const string hookBass = """
            F2/1.5 C2/.5 F2/1 E2/1 | D2/1.5 A1/.5 D2/1 C2/1 | Bb1/1.5 D2/.5 F2/1 D2/1 | C2/1.5 G2/.5 C2/1 E2/1 |
            F2/1.5 C2/.5 F2/1 D2/1 | C#2/1.5 E2/.5 D2/1 F2/1 | G2/1.5 D2/.5 C2/1 E2/1 | F2/1.5 C2/.5 F2/1 C2/1
            """;
        const string middleBass = """
            Bb1/1.5 F2/.5 Bb1/1 D2/1 | Bb1/1.5 F2/.5 Db2/1 Bb1/1 | A1/1.5 E2/.5 A1/1 C2/1 | D2/1.5 A1/.5 D2/1 F#2/1 |
            G2/1.5 D2/.5 G2/1 F2/1 | C2/1.5 G2/.5 C2/1 Bb1/1 | A1/1.5 E2/.5 D2/1 F#2/1 | G2/1.5 D2/.5 C2/1 E2/1
            """;
        // The clouds last four bars, not eight. Melody, chords and bass must keep that length,
        // since the guitar enters four bars after the opening.
        const string clouds = "C5/3 Ab4/1 | D5/3 Bb4/1 | E5/2 C5/2 | A4/3 -/1";
        const string cloudChords = "F3+Ab3+C4/4 | G3+Bb3+D4/4 | E3+A3+C4/4 | E3+A3+C4/4";
        const string cloudBass = "Db2/3 Ab2/1 | Eb2/3 Bb1/1 | F2/1.5 C2/.5 F2/1 A2/1 | F2/1.5 C2/.5 D2/1 E2/1";
        // Eight bars over the chords and bass of the hook, mostly in half beats, with no other
        // melody above them until the trombone joins softly halfway.
        const string stroll = """
            -/.5 C5/.5 A4/.5 C5/.5 E5/1 C5/1 | D5/.5 C5/.5 A4/.5 F4/.5 G4/.5 A4/1.5 |
            -/1 D5/.5 F5/.5 A5!/.5 F5/.5 D5/1 | C5/.5 Bb4/.5 D5/.5 C5/.5 Bb4/.5 G4/.5 E4/1 |
            -/.5 A4/.5 C5/.5 E5/.5 G5!/1 E5/.5 C5/.5 | C#5/.5 E5/.5 G5/.5 E5/.5 F5/1 D5/1 |
            D5/.5 Bb4/.5 G4/.5 Bb4/.5 A4/.5 G4/.5 E4/.5 G4/.5 | F4/.5 A4/.5 C5/.5 D5/.5 F5/1 -/1
            """;
        const string middleByHorn = """
            D5/3 F5/1 | F5/1.5 Db5/.5 Bb4/2 | C5/3 E5/1 | E5/1 D5/1 C5/1 F#4/1 |
            G4/1.5 Bb4/.5 D5/2 | E5/1 D5/1 Bb4/1 G4/1 | A4/1 C5/1 Eb5/1 D5/1 | D5/1 C5/1 Bb4/1 G4?/1
            """;
        // A single bar whose first two beats are silent, so it can be dropped into the bar where a
        // melody comes to rest.
        const string glimmer = "-/2 A5?/.75 G5?/.25 C6?/1";
        const string arpeggio = """
            F3/.5 C4/.5 E4/.5 A4/.5 C5/.5 A4/.5 E4/.5 C4/.5 | G3/.5 D4/.5 F4/.5 Bb4/.5 C4/.5 Bb3/.5 D4/.5 E4/.5
            """;
        // Bar numbers at which the sections begin. Each lasts eight bars, but for the two-bar
        // entry before first and the four bars from opening to alone. To lengthen a section, move
        // every later number, end included, or the parts overlap and the loop closes too early.
        const int first = 2, second = 10, middleEight = 18, last = 26, opening = 34, alone = 38, starlight = 46,
            homeward = 54, end = 62;

        // Two bars of entry, with the flugelhorn's pickup on the last beat before the hook. The
        // sweep gets second as its number of bars; as it starts at 0, it runs through the entry
        // and the first hook up to bar 10.
        var evening = new Tune(92, swing: 0.6)
            .Play(Strings.Guitar, 0, arpeggio, 0, -0.35)
            .Play(Strings.Bass, 0, "F2/4 | C2/3 E2/1", -2)
            .Play(Strings.Vibraphone, 0, glimmer, 0, 0.35)
            .Beat(Drums.Sweep, 0, second, "x.x.", -3, 0.2)
            .Play(Winds.Flugelhorn, first - 1, "-/3 F4?/.5 G4/.5", -1);

        // These calls drop their result, so the tune itself has to gather the parts. The shaker
        // waits for the second half of the hook, and the vibraphone fills its last bar, where the
        // horn holds its final note.
        evening
            .Play(Winds.Flugelhorn, first, hook, -1)
            .Comp(Strings.ElectricPiano, first, hookChords, "x..x....", -13, -0.4)
            .Play(Strings.Bass, first, hookBass, -5)
            .Beat(Drums.Kick, first, 8, "x..o..o.", -4)
            .Beat(Drums.Brush, first, 8, ".x.x", -4, 0.15)
            .Beat(Drums.Shaker, first + 4, 4, "oxoxoxox", -9, -0.4)
            .Play(Strings.Vibraphone, first + 7, glimmer, -7, 0.35);

        // Piano and guitar share one chord score but not one pattern: the piano has steps 1, 4 and
        // 7 of eight, the guitar the even ones, so they meet on step 4 alone. They sit on opposite
        // sides.
        evening
            .Play(Winds.Flugelhorn, second, hookMoreFreely, -1)
            .Play(Winds.Trombone, second, secondVoice, -9, -0.3)
            .Comp(Strings.ElectricPiano, second, hookChords, "x..x..o.", -13, -0.4)
            .Comp(Strings.Guitar, second, hookChords, ".o.x.o.x", -14, 0.5)
            .Play(Organ.Pad, second, hookChords, -15, 0.1)
            .Play(Strings.Bass, second, hookBass, -5)
            .Beat(Drums.Kick, second, 8, "x..o..o.", -3)
            .Beat(Drums.Brush, second, 8, ".x.x", -2, 0.15)
            .Beat(Drums.Ride, second, 8, "x.xxx.xx", -11, 0.4)
            .Beat(Drums.Shaker, second, 8, "oxoxoxox", -9, -0.4);

        // The vibraphone takes the tune. Trombone and snare lead out of the section: the trombone
        // climbs through bars 24 and 25, and the snare fills the second half of bar 25, just
        // before all hands enter at 26.
        evening
            .Play(Strings.Vibraphone, middleEight, middle, 2, 0.2)
            .Comp(Strings.Guitar, middleEight, middleChords, "x.o.x.o.", -8, -0.4)
            .Play(Organ.Pad, middleEight, middleChords, -11, 0.1)
            .Play(Strings.Bass, middleEight, middleBass, -5)
            .Beat(Drums.Kick, middleEight, 8, "x.....o.", -4)
            .Beat(Drums.Rim, middleEight, 8, "...x", -6, 0.25)
            .Beat(Drums.Sweep, middleEight, 8, "x.x.", -3, 0.2)
            .Play(Winds.Trombone, last - 2, "C4?/2 C4/2 | D4/2 E4!/2", -8, -0.2)
            .Beat(Drums.Snare, last - 1, 1, "....ooxx", -5, 0.1);

        // The snare stops after seven bars and the brush plays the same pattern in the eighth, bar
        // 33, so the band grows softer before the clouds open. If the section changes its length,
        // both need to follow.
        evening
            .Play(Winds.Trumpet, last, hookInThree, -8, -0.2)
            .Play(Winds.Flugelhorn, last, hook, -3)
            .Play(Winds.Trombone, last, secondVoice, -8, 0.3)
            .Comp(Strings.ElectricPiano, last, hookChords, "x..x..o.", -13, -0.4)
            .Comp(Strings.Guitar, last, hookChords, ".o.x.o.x", -13, 0.5)
            .Play(Organ.Pad, last, hookChords, -13, 0.1)
            .Play(Strings.Bass, last, hookBass, -4)
            .Beat(Drums.Crash, last, 1, "o...", -5, -0.3)
            .Beat(Drums.Kick, last, 8, "x..xo.o.", -1)
            .Beat(Drums.Snare, last, 7, ".x.x", -2, 0.1)
            .Beat(Drums.Brush, opening - 1, 1, ".x.x", -2, 0.1)
            .Beat(Drums.Ride, last, 8, "x.xxx.xx", -9, 0.4);

        // The kick stays out for two bars and returns at bar 36, where the bass leaves its long
        // notes for its walking figure again.
        evening
            .Play(Winds.Flugelhorn, opening, clouds, -3, 0.1)
            .Play(Organ.Pad, opening, cloudChords, -9, -0.1)
            .Play(Strings.ElectricPiano, opening, cloudChords, -12, -0.4)
            .Play(Strings.Vibraphone, opening + 3, glimmer, -4, 0.35)
            .Play(Strings.Bass, opening, cloudBass, -5)
            .Beat(Drums.Sweep, opening, 4, "x.x.", -3, 0.2)
            .Beat(Drums.Crash, opening, 1, "o...", -12, -0.3)
            .Beat(Drums.Kick, opening + 2, 2, "x..o..o.", -4);

        // The rim pattern is two bars long, divided by |, so eight bars hold it four times. The
        // trombone's four bars start halfway, at bar 42, and end with the section.
        evening
            .Play(Strings.Guitar, alone, stroll, -1, -0.1)
            .Comp(Strings.ElectricPiano, alone, hookChords, ".x.o..x.", -13, 0.4)
            .Play(Strings.Bass, alone, hookBass, -5)
            .Beat(Drums.Kick, alone, 8, "x..o..o.", -4)
            .Beat(Drums.Rim, alone, 8, "..x...x.|..x..x..", -9, 0.25)
            .Beat(Drums.Shaker, alone, 8, "oxoxoxox", -8, -0.4)
            .Play(Winds.Trombone, alone + 4, "A3?/4 | C#4?/2 D4?/2 | D4?/2 Bb3?/2 | A3?/3 -/1", -11, -0.3);

        // The vibraphone score covers three bars from bar 47 and has its middle one empty, so it
        // answers the horn in bars 47 and 49.
        evening
            .Play(Winds.Flugelhorn, starlight, middleByHorn, -1)
            .Comp(Strings.Guitar, starlight, middleChords, "x.o.x.o.", -9, -0.4)
            .Play(Strings.Vibraphone, starlight + 1, "-/2 F5?/.5 G5?/.5 Db6?/1 | -/4 | -/2 A5?/.5 C6?/.5 F#5?/1", -5, 0.35)
            .Play(Organ.Pad, starlight, middleChords, -12, 0.1)
            .Play(Strings.Bass, starlight, middleBass, -5)
            .Beat(Drums.Kick, starlight, 8, "x.....o.", -4)
            .Beat(Drums.Brush, starlight, 8, ".x.x", -5, 0.15)
            .Beat(Drums.Ride, starlight, 8, "x.xxx.xx", -13, 0.4);

        // Played comes after the last part has been added, and the tune is kept in a variable
        // because Loop needs its Time. Time gets beats, hence end * 4: 248 beats at 92 a minute
        // are about 161.7 s. The loop is set by the score and not by the last sound to fade, so
        // the entry returns on the beat.
        return evening
            .Play(Strings.Vibraphone, homeward, hookMoreFreely, 2, 0.15)
            .Comp(Strings.Guitar, homeward, hookChords, "x.o.x.o.", -8, -0.35)
            .Play(Organ.Pad, homeward, hookChords, -14, 0.1)
            .Play(Strings.Bass, homeward, hookBass, -6)
            .Beat(Drums.Sweep, homeward, 8, "x.x.", -3, 0.2)
            .Beat(Drums.Kick, homeward, 4, "x.....o.", -5)
            .Played().Each(side => side.Bell(360, -2.5, 0.6).Shelf(1700, 4)).In(Space.Hall, -8).Loop(evening.Time(end * 4));
    }

    // Somebody out there is looking for a game as well: a call, an answer from the other side, each a little higher, over
    // feet that can't keep still.
    private static Mix Searching()
    {
        // Eight bars in which the harmony mostly changes every second bar; guitar and pad read the
        // same score.
        const string chords = """
            F3+A3+C4/4 | F3+A3+C4/4 | F3+A3+D4/4 | F3+A3+D4/4 | F3+Bb3+D4/4 | F3+Bb3+D4/4 | F3+Bb3+D4/4 | E3+Bb3+D4/4
            """;
        // The last bar climbs C, D, E, G in single beats and hands over to the D at the start of
        // the loop.
        const string feet = """
            D2/1.5 A2/.5 D3/.5 A2/.5 C3/1 | D2/1.5 A2/.5 D3/.5 A2/.5 C2/1 |
            Bb1/1.5 F2/.5 Bb2/.5 F2/.5 A2/1 | Bb1/1.5 F2/.5 Bb2/.5 A2/.5 F2/1 |
            G2/1.5 D2/.5 G2/.5 D2/.5 F2/1 | G2/1.5 D2/.5 G2/.5 A2/.5 Bb2/1 |
            C2/1.5 G2/.5 C3/.5 G2/.5 Bb2/1 | C2/1 D2/1 E2/1 G2/1
            """;
        // Vibraphone and marimba take turns bar by bar from opposite sides, each resting while the
        // other plays. The brush joins at bar 4 and the snare fills the second half of bar 7,
        // which pushes into the repeat. Eight bars are 32 beats, about 17.1 s at 112 a minute.
        var call = new Tune(112);
        return call
            .Play(Strings.Vibraphone, 0, """
                A4/.5 G4/.5 C5!/1 -/2 | -/4 | A4/.5 G4/.5 D5!/1 -/2 | -/4 |
                Bb4/.5 A4/.5 D5!/1 -/2 | -/4 | C5/.5 D5/.5 F5/.5 G5!/.5 -/2 | -/4
                """, 2, -0.45)
            .Play(Strings.Marimba, 0, """
                -/4 | A4/.5 G4/.5 C5/1 -/2 | -/4 | A4/.5 F4/.5 D5/1 -/2 |
                -/4 | Bb4/.5 G4/.5 D5/1 -/2 | -/4 | G5/.5 E5/.5 D5/.5 C5/.5 Bb4/.5 G4/.5 E4/1
                """, 0, 0.5)
            .Comp(Strings.Guitar, 0, chords, "o.x.o.xx", -9, 0.3)
            .Play(Organ.Pad, 0, chords, -16, -0.1)
            .Play(Strings.Bass, 0, feet, -4)
            .Beat(Drums.Kick, 0, 8, "x...x.o.", -3)
            .Beat(Drums.Rim, 0, 8, "..x...x.|..x..x.o", -7, 0.25)
            .Beat(Drums.Shaker, 0, 8, "oxoxoxox", -6, -0.3)
            .Beat(Drums.Brush, 4, 4, ".x.x", -4, 0.1)
            .Beat(Drums.Snare, 7, 1, "........oooxxxxx", -9, 0.1)
            .Played().Each(side => side.Bell(360, -2.5, 0.6).Shelf(1700, 4)).In(Space.Hall, -9).Loop(call.Time(32));
    }

    // The house says its name: the hook, and lamps that go on one after the other. It lasts as long as the picture, 3.9 s.
    private static Mix Greeting() => new Tune(74)
        .Play(Winds.Flugelhorn, 0, "A4/.5 G4/.25 C5!/3.25", 0, -0.1)
        .Play(Winds.Trombone, 0, "F3+C4/.75 F3+A3+E4/3.25", -7, 0.2)
        .Play(Strings.Vibraphone, 0, "-/.75 E5/.5 A5/.5 C6/.5 E6/1.75", -3, 0.35)
        .Play(Strings.Bass, 0, "F2/4", -3)
        .Beat(Drums.Kick, 0, 1, "x..x............", -2)
        .Beat(Drums.Ride, 0, 1, "...x............", -8, 0.3)
        .Played().In(Space.Hall, -8).Cut(3.9);

    // Drums and one held breath, 1.5 s; the fanfare follows at once.
    private static Mix BeforeWin() => new Tune(160)
        .Play(Winds.Trumpet, 0, "C5/.5 C5/.5 C5/.5 D5/.5 E5!/1.75 -/.25", -1, -0.1)
        .Play(Winds.Trombone, 0, "C4+E4/2 Bb3+E4+G4/1.75 -/.25", -4, 0.2)
        .Beat(Drums.Snare, 0, 1, "x.x.x.x.oooxxxxX", -2)
        .Played().In(Space.Hall, -12).Cut(1.6);

    /// <summary>
    /// Trombone and bass both sink by semitones. The four beats last about 2.14 s at this tempo, so
    /// the cut at 2.6 s leaves the hall almost half a second to fade.
    /// </summary>
    private static Mix BeforeLoss() => new Tune(112, 0.56)
        .Play(Winds.Trombone, 0, "C4/1 B3/1 Bb3?/2", 0, -0.1)
        .Play(Strings.Bass, 0, "F2/1 E2/1 Eb2/2", -4)
        .Beat(Drums.Sweep, 0, 1, "x.x.", -2, 0.2)
        .Played().In(Space.Hall, -9).Cut(2.6);

    // The lights go out over an empty field.
    private static Mix BeforeBitterLoss() => new Tune(108, 0.56)
        .Play(Winds.Flugelhorn, 0, "-/1 F4/1 E4/1 D4/1 | C4?/3 -/1", 0, -0.1)
        .Play(Strings.ElectricPiano, 0, "F3+Ab3+Db4/4 | E3+G3+Bb3/3 -/1", -8, -0.2)
        .Play(Strings.Bass, 0, "Bb1/4 | C2/3 -/1", -4)
        .Beat(Drums.Sweep, 0, 2, "x.x.", -2, 0.2)
        .Played().In(Space.Hall, -7).Cut(4.7);

    /// <summary>
    /// The three short chords last .33 + .33 + .34, exactly one beat, so the next chord falls on
    /// beat four and the bar stays full. Crash, vibraphone and the strong kick all wait for the
    /// second bar, where the brass reaches its long F chord. Nothing is cut, so the end rings out.
    /// </summary>
    private static Mix Win() => new Tune(132)
        .Play(Winds.Trumpet, 0, """
            A4+F4+C4/.75 G4+E4+C4/.25 C5+A4+F4!/1 A4+F4+C4/.33 C5+A4+E4/.33 D5+Bb4+F4/.34 E5+C5+G4/1 |
            F5+C5+A4!/3 -/1
            """, 0, -0.1)
        .Play(Winds.Trombone, 0, "F3+C4/1 A3+F3/1 Bb2+F3/1 C3+G3/1 | F3+C4+A3!/3 -/1", -3, 0.2)
        .Play(Strings.Bass, 0, "F2/1 A1/1 Bb1/1 C2/1 | F2/3 -/1", -1)
        .Play(Strings.Vibraphone, 1, "F5/.5 A5/.5 C6/.5 F6/2.5", 2, 0.35)
        .Beat(Drums.Snare, 0, 1, "X..ox.x.x.x.oxxx", 0)
        .Beat(Drums.Kick, 0, 2, "x.x.x.x.|X.......", 0)
        .Beat(Drums.Crash, 1, 1, "X...", 3, 0.2)
        .Played().In(Space.Hall, -8);

    // The same hook, slower, with a hand on the shoulder.
    private static Mix Loss() => new Tune(88, 0.56)
        .Play(Winds.Flugelhorn, 0, "A4/1.5 G4/.5 C5/2 | Db5/1 C5/.5 Bb4/.5 G4/2 | F4?/2 -/2", 0)
        .Play(Strings.ElectricPiano, 0, "E3+A3+C4/4 | F3+G3+Db4/2 E3+Bb3+C4/2 | F3+A3+D4/2 -/2", -9, -0.2)
        .Play(Strings.Bass, 0, "F2/4 | Bb1/2 C2/2 | F2/2 -/2", -4)
        .Beat(Drums.Sweep, 0, 2, "x.x.", -1, 0.2)
        .Played().In(Space.Hall, -7);
}

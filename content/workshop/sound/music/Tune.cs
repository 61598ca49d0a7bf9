/*
 * Collects written music as parts and turns them into one mix. Play and Comp read their text at
 * once, split chords into voices and store each voice through Perform; Beat stores a drum part
 * whose rhythm is read when it sounds. The stored functions make their sound when Played asks for
 * them. Positions are counted in beats until Human turns them into seconds, with swing and small
 * errors added.
 */
using System.Globalization;
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop.Music;

/// <summary>
/// A piece of music in 4/4, written bar by bar.
/// Lines: "A4/1.5 G4/.5 C5/2 | -/4": pitch and length in beats, "-" rests, "A3+C4" sounds together,
/// "!" after a pitch is an accent, "?" a soft note.
/// Beats: "x..o x..X": one sign for each part of the bar, "o" soft, "x" plain, "X" strong, "." nothing.
/// </summary>
public sealed class Tune(double beatsPerMinute, double swing = 0.5)
{
    private const double Bar = 4;

    /// <summary>
    /// At is in seconds from the start of the tune and Gain in decibels.
    /// </summary>
    private readonly List<(Func<Signal> Play, double At, double Gain, double Pan)> _parts = [];

    /// <summary>All that was written so far, played together.</summary>
    public Mix Played() => new(Dice.Many(_parts.Count, i => (_parts[i].Play(), _parts[i].At, _parts[i].Gain, _parts[i].Pan)));

    /// <summary>When a beat falls. Swing moves the second half of each beat back.</summary>
    public double Time(double beat)
    {
        var (whole, part) = (Math.Floor(beat), beat - Math.Floor(beat));
        // Each half of a beat is stretched or squeezed evenly: with swing 0.6, beat 2.5 lands at
        // 2.6, which is 1.3 seconds at 120 beats per minute. At 0.5 nothing moves.
        var swung = part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing);
        return (whole + swung) * 60 / beatsPerMinute;
    }

    public Tune Play(Player player, int bar, string line, double gain = 0, double pan = 0)
    {
        // A player takes single notes, so the first pitches of all chords form voice 0, the second
        // ones voice 1, and so on. A chord with fewer pitches leaves the higher voices silent.
        var played = Read(line).SelectMany(chord => chord.Pitches.Select((pitch, voice) =>
            (Voice: voice, Note: Human(bar * Bar + chord.Beat, chord.Beats, pitch, chord.Force))));
        foreach (var voice in played.GroupBy(note => note.Voice, note => note.Note))
        {
            // Each further voice sits 0.15 further to the side: a pan of -0.1 gives -0.1, 0.05 and
            // 0.2.
            Perform(player, [.. voice], gain, pan + 0.15 * voice.Key);
        }

        return this;
    }

    /// <summary>Lets chords be struck in a rhythm that repeats with every bar.</summary>
    public Tune Comp(Player player, int bar, string chords, string rhythm, double gain = 0, double pan = 0)
    {
        var written = Read(chords);
        var bars = (int)Math.Round(written[^1].Beat + written[^1].Beats) / (int)Bar;
        var strokes = Strokes(rhythm, bars).ToList();
        var notes = strokes.SelectMany((stroke, i) =>
        {
            // A stroke takes the latest chord that has begun; 0.01 forgives rounding in the beats.
            // The first chord must not begin after the first stroke, or Last throws.
            var chord = written.Last(chord => chord.Beat <= stroke.Beat + 0.01);
            // A chord rings until the next stroke, the last one until the end of the bars.
            var length = (i + 1 < strokes.Count ? strokes[i + 1].Beat : bars * Bar) - stroke.Beat;
            // Higher voices come 0.012 beats later each, like fingers rolling over a chord; that
            // is 6 ms at 120 beats per minute.
            return chord.Pitches.Select((pitch, voice) => (Voice: voice,
                Note: Human(bar * Bar + stroke.Beat + voice * 0.012, length, pitch, stroke.Force)));
        });
        foreach (var voice in notes.GroupBy(note => note.Voice, note => note.Note))
        {
            Perform(player, [.. voice], gain, pan * (1 - 0.6 * voice.Key));
        }

        return this;
    }

    public Tune Beat(Func<double, Signal> drum, int bar, int bars, string rhythm, double gain = 0, double pan = 0)
    {
        // The rhythm needs at least one stroke within these bars, as Signal.Sum can't take an
        // empty list.
        _parts.Add((() => Signal.Sum(Strokes(rhythm, bars).Select(written =>
        {
            // Drums ring by themselves, so length and pitch are 0 here and go unused.
            var stroke = Human(bar * Bar + written.Beat, 0, 0, written.Force);
            return (drum(stroke.Force), stroke.Start, Decibels.Of(stroke.Force));
        })), 0, gain, pan));
        return this;
    }

    private void Perform(Player player, IReadOnlyList<Note> line, double gain, double pan)
    {
        // Players hear a line that begins at 0, and the part itself is moved to the start;
        // otherwise each line would carry the silence before it.
        var start = line[0].Start;
        _parts.Add((() => player([.. line.Select(note => note with { Start = note.Start - start })]), start, gain, pan));
    }

    /// <summary>Nobody plays like a clock.</summary>
    private Note Human(double beat, double beats, double hz, double force)
    {
        var start = Math.Max(0, Time(beat) + Dice.Around(0, 0.012));
        // The length runs to the written end, not from the shifted start, so a late note gets
        // shorter instead of running over. No note is shorter than 0.05 seconds.
        return new(start, Math.Max(0.05, Time(beat + beats) - start), hz, force * Dice.Around(1, 0.07));
    }

    /// <summary>
    /// Patterns between "|" take turns, bar by bar. Spaces don't count, and the signs share the
    /// four beats evenly: in "x..o x..X" the "o" is the fourth of eight signs and falls on beat
    /// 1.5.
    /// </summary>
    private static IEnumerable<(double Beat, double Force)> Strokes(string rhythm, int bars)
    {
        var patterns = rhythm.Split('|').Select(pattern => pattern.Replace(" ", "")).ToArray();
        for (var bar = 0; bar < bars; bar++)
        {
            var signs = patterns[bar % patterns.Length];
            for (var i = 0; i < signs.Length; i++)
            {
                if (signs[i] != '.')
                {
                    yield return (bar * Bar + i * Bar / signs.Length, signs[i] switch { 'X' => 1.25, 'o' => 0.55, _ => 0.9 });
                }
            }
        }
    }

    /// <summary>
    /// Beats count from the start of the line; the callers add the bar. Rests move the beat on but
    /// leave no entry.
    /// </summary>
    private static List<(double Beat, double Beats, double[] Pitches, double Force)> Read(string line)
    {
        var chords = new List<(double, double, double[], double)>();
        var start = 0.0;
        foreach (var bar in line.Split('|', StringSplitOptions.TrimEntries))
        {
            var beat = start;
            foreach (var word in bar.Split((char[])[' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries))
            {
                var (pitches, length) = (word.Split('/')[0], word.Split('/')[^1]);
                var beats = double.Parse(length, CultureInfo.InvariantCulture);
                // The last sign speaks for the whole chord: "A4+C5+F5!" accents all three pitches.
                var force = pitches[^1] switch { '!' => 1.2, '?' => 0.65, _ => 0.9 };
                if (pitches != "-")
                {
                    chords.Add((beat, beats, [.. pitches.TrimEnd('!', '?').Split('+').Select(Pitch.Hz)], force));
                }

                beat += beats;
            }

            // The margin lets thirds be written as .333, but a miscounted bar stops here before it
            // can shift all that follows.
            if (Math.Abs(beat - start - Bar) > 0.01)
            {
                throw new FormatException($"the bar \"{bar}\" has {beat - start} beats in place of {Bar}");
            }

            start = beat;
        }

        return chords;
    }
}

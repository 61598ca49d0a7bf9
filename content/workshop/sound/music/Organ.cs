/*
 * Plays each note as a stack of sines, one for each drawbar, with a short noise click at its
 * start. Full and Pad differ in drawbars, click level and turning speed; Play then sums the keys,
 * which may overlap. A line needs at least one note, as Signal.Sum can't take an empty list.
 */
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop.Music;

/// <summary>The organ under the roof of the stand: pure tones by the drawbar, through a turning horn.</summary>
public static class Organ
{
    private static readonly (double Ratio, double Level)[] s_bright = [(0.5, -6), (1.5, -7), (1, 0), (2, -4), (3, -9), (4, -8),
        (6, -15), (8, -14)];
    private static readonly (double Ratio, double Level)[] s_soft = [(0.5, -8), (1, 0), (2, -14), (3, -20)];

    public static Signal Full(IReadOnlyList<Note> line) => Play(line, s_bright, click: -22, turns: 6.6);

    /// <summary>A quiet carpet below a tune.</summary>
    public static Signal Pad(IReadOnlyList<Note> line) => Play(line, s_soft, click: -50, turns: 0.9);

    private static Signal Play(IReadOnlyList<Note> line, (double Ratio, double Level)[] drawbars, double click, double turns) =>
        Signal.Sum(line.Select(note => (Key(note, drawbars, click, turns), note.Start, Decibels.Of(note.Force) - 12)));

    private static Signal Key(Note note, (double Ratio, double Level)[] drawbars, double click, double turns)
    {
        // The extra 0.08 seconds give the release room, and the random start keeps the horns of
        // different notes out of step.
        var (seconds, start) = (note.Length + 0.08, Dice.Between(0, 1));
        var horn = new Curve(time => Math.Sin(Math.Tau * (turns * time + start)));
        var pipes = drawbars.Select(bar => (
            Tone.Sine(new Curve(time => note.Hz * bar.Ratio * (1 + 0.0022 * horn.At(time))), seconds), 0.0, bar.Level));
        // The horn that bends the pitch by 0.22 percent also moves the level by 13 percent, so
        // both swing together.
        return Signal.Sum([.. pipes, (Noise.White(0.006).BandPass(2500).Shape(Curve.Decay(0.006)), 0.0, click + 10)])
            .Shape(new Curve(time => 1 + 0.13 * horn.At(time)) * Curve.Swell(0.008, Math.Max(0, note.Length - 0.008), 0.05));
    }
}

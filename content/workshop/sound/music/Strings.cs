/*
 * Gives each note its own struck body, tuned to the note, and lets it ring. The instruments hand
 * Each a recipe for one note; Each damps the sound after the note's end, cuts it and lays it at
 * its start. Notes may therefore overlap, and the line must not be empty.
 */
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop.Music;

/// <summary>Everything that is plucked or struck and then left to ring.</summary>
public static class Strings
{
    /// <summary>
    /// The force opens the filter, from 1950 Hz at 0.9 to 2100 Hz at 1.2, and Each adds its effect
    /// on the level.
    /// </summary>
    public static Signal Bass(IReadOnlyList<Note> line) => Each(line, 0.06, note => Signal.Sum(
        (Plucked(note.Hz, 18, decay: 2.8, dullness: 0.22, place: 0.17).Struck(1.5), 0, 0),
        (Materials.BatBody.Tuned(0.5).Struck(3, 1), 0, -12)).Driven(3).LowPass(1500 + 500 * note.Force).Gain(1.5));

    public static Signal Guitar(IReadOnlyList<Note> line) => Each(line, 0.3, note => Signal.Sum(
        (Plucked(note.Hz, 22, decay: 2.6, dullness: 0.2, place: 0.23).Struck(0.5), 0, -3),
        (Materials.BatBody.Tuned(0.62).Struck(2, 1), 0, -22)).LowPass(6500));

    /// <summary>A small hammer on a tine: soft bell at the start, warm after it.</summary>
    public static Signal ElectricPiano(IReadOnlyList<Note> line) => Each(line, 0.12, note =>
        new Body(new(note.Hz, 3.2, -4), new(note.Hz * 2.001, 2.2, -10), new(note.Hz * 3.003, 1.3, -17),
            new(note.Hz * 4.01, 0.8, -20),
            new(note.Hz * 7.1, 0.35, -18 + 6 * note.Force), new(note.Hz * 11.3, 0.12, -20))
            .Struck(0.3).Driven(5 * note.Force).Gain(2.5).Shape(Tremolo(4.3, 0.1)));

    public static Signal Vibraphone(IReadOnlyList<Note> line) => Each(line, 0.5, note =>
        Materials.Bell.Tuned(note.Hz).Ringing(1.3).Struck(0.6).Shape(Tremolo(5.4, 0.14)).Gain(-5));

    public static Signal Marimba(IReadOnlyList<Note> line) => Each(line, 0.3, note =>
        new Body(new(note.Hz, 0.6, 0), new(note.Hz * 3.93, 0.2, -7), new(note.Hz * 9.5, 0.07, -12)).Struck(0.4).Gain(-3));

    /// <summary>
    /// Swings between 1 - depth and 1 + depth, and starts at 1 in each note, since time counts from
    /// the note's own start.
    /// </summary>
    private static Curve Tremolo(double perSecond, double depth) =>
        new(time => 1 + depth * Math.Sin(Math.Tau * perSecond * time));

    /// <summary>
    /// Overtones lie a little sharp, as on a stiff string: the tenth is at 10.06 times the pitch.
    /// Each dies sooner than the one below. The sine weakens those with a node near the plucking
    /// place, and 0.004 keeps them from falling below about -48 dB.
    /// </summary>
    private static Body Plucked(double hz, int overtones, double decay, double dullness, double place) =>
        new(Enumerable.Range(1, overtones).Select(n => new Mode(
            hz * n * (1 + 0.00006 * n * n), decay / (1 + dullness * (n - 1)),
            Decibels.Of(Math.Abs(Math.Sin(n * Math.PI * place)) / Math.Pow(n, 0.7) + 0.004))));

    /// <summary>
    /// The level falls to about 5 percent one release after the note's end. The cut comes after
    /// three releases, near -78 dB, where it leaves no click.
    /// </summary>
    private static Signal Each(IReadOnlyList<Note> line, double release, Func<Note, Signal> sound) =>
        Signal.Sum(line.Select(note => (
            sound(note).Shape(new Curve(time => time < note.Length ? 1 : Math.Exp(-(time - note.Length) / (release / 3))))
                .Cut(note.Length + release * 3),
            note.Start, Decibels.Of(note.Force))));
}

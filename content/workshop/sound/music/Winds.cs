/*
 * Plays a whole line with one oscillator, so that notes run into one another as on a real horn.
 * Blow walks through the line in steps of a millisecond and lets pitch and breath chase what the
 * current note wants. The two courses become curves that steer Tone.Reed and a trace of breath
 * noise, and each instrument filters the result. The line must hold a note, and its starts must
 * rise.
 */
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop.Music;

/// <summary>Brass: one breath carries the whole line, and the harder it blows the brighter it sounds.</summary>
public static class Winds
{
    private const int PerSecond = 1000;

    /// <summary>Round and near: the voice of the evening.</summary>
    public static Signal Flugelhorn(IReadOnlyList<Note> line) =>
        Blow(line, new(Dark: 0.30, Bright: 0.66, Attack: 0.028, Vibrato: 12)).HighPass(160).Bell(620, 3, 0.9).Bell(1900, -3, 0.8)
            .LowPass(5200);

    public static Signal Trumpet(IReadOnlyList<Note> line) =>
        Blow(line, new(Dark: 0.42, Bright: 0.84, Attack: 0.016, Vibrato: 6)).HighPass(220).Bell(1250, 4, 1).LowPass(9000);

    public static Signal Trombone(IReadOnlyList<Note> line) =>
        Blow(line, new(Dark: 0.45, Bright: 0.84, Attack: 0.026, Vibrato: 5)).HighPass(70).Bell(560, 3, 0.9).LowPass(6000);

    /// <summary>
    /// Dark and Bright are the brilliance at no breath and at a breath of 1; Attack is in seconds,
    /// Vibrato in hundredths of a semitone.
    /// </summary>
    private readonly record struct Manner(double Dark, double Bright, double Attack, double Vibrato);

    private static Signal Blow(IReadOnlyList<Note> line, Manner manner)
    {
        // The last 0.35 seconds let the breath die away after the final note.
        var frames = (int)((line[^1].End + 0.35) * PerSecond);
        var (lip, air) = (new double[frames], new double[frames]);
        var unrest = Curve.Wander(7);
        // Starting 1.5 percent flat makes the first note slide up into place.
        double pitch = line[0].Hz * 0.985, breath = 0;
        for (int i = 0, at = 0; i < frames; i++)
        {
            var time = (double)i / PerSecond;
            while (at + 1 < line.Count && line[at + 1].Start <= time)
            {
                at++;
            }

            var (note, age) = (line[at], time - line[at].Start);
            // The tongue parts the notes and gives each a small push; the breath swells in long ones and leaves a little early.
            var swell = Math.Sin(Math.PI * Math.Min(1, age / Math.Max(0.6, note.Length)));
            // In rests nothing is wanted, as the time is past the note's end. The first 18 ms are
            // held back, then comes a push that fades.
            var wanted = time > note.End - 0.02 ? 0 : age < 0.018
                ? 0.35 : 0.78 + 0.2 * swell + 0.22 * Math.Exp(-age / 0.07) + 0.03 * unrest.At(time);
            // Each step closes a fixed share of the gap: with an attack of 0.016 a sixteenth when
            // rising, and a fiftieth when falling.
            breath += (wanted * note.Force - breath) / (PerSecond * (wanted * note.Force > breath ? manner.Attack : 0.05));
            pitch += (note.Hz - pitch) / (PerSecond * 0.012);
            // Vibrato waits 0.3 seconds and is full at 0.8, so short notes stay straight.
            var vibrato = Math.Clamp((age - 0.3) / 0.5, 0, 1) * manner.Vibrato * Math.Sin(Math.Tau * 5.1 * time);
            (lip[i], air[i]) = (pitch * Math.Pow(2, vibrato / 1200), breath);
        }

        var (hz, force) = (Curve.Of(lip, PerSecond), Curve.Of(air, PerSecond));
        // A breath of 1 gives Bright. Up to 1.2 it goes beyond: the trumpet reaches about 0.97,
        // which Tone.Reed lowers where overtones would lie too high.
        var brilliance = new Curve(time => manner.Dark + (manner.Bright - manner.Dark)
            * Math.Pow(Math.Min(1.2, force.At(time)), 1.5));
        var seconds = (double)frames / PerSecond;
        return Signal.Sum(
            (Tone.Reed(hz, brilliance, seconds, drift: 5).Shape(force), 0, -9),
            (Noise.Pink(seconds).BandPass(2200, 0.6).Shape(force * force), 0, -41));
    }
}

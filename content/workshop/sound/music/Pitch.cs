namespace LateInnings.SoundWorkshop.Music;

/// <summary>Names of notes: "A4" is 440 Hz, "Bb3" and "C#5" lie where a pianist expects them.</summary>
public static class Pitch
{
    private const string Steps = "C D EF G A B";

    public static double Hz(string name)
    {
        var step = Steps.IndexOf(name[0]);
        var (shift, octave) = name[1] switch
        {
            '#' => (1, name[2..]),
            'b' => (-1, name[2..]),
            _ => (0, name[1..]),
        };
        if (step < 0 || !int.TryParse(octave, out var height))
        {
            throw new FormatException($"\"{name}\" is no note; write it like A4, Bb3 or C#5");
        }

        return 440 * Math.Pow(2, (step + shift - 9) / 12.0 + height - 4);
    }
}

using System.Diagnostics;
using System.Runtime.CompilerServices;
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop.Voice;

/// <summary>
/// Words that somebody calls: who, how far the vowels are drawn out, and the melody in Hz, spread evenly over the call.
/// The words come from espeak-ng, a program that speaks like a machine, so only what the mouth does is taken from it. That
/// lies in a small file beside this one; who doesn't change the words needs no espeak-ng.
/// </summary>
public sealed record Call(string Name, string Words, double Stretch, params double[] Melody)
{
    private static readonly char[] s_noLetters = [.. " .,!?':;[]"];

    /// <summary>Calls of the same words share a mouth.</summary>
    private string Resource =>
        string.Join('_', Words.ToLowerInvariant().Split(s_noLetters, StringSplitOptions.RemoveEmptyEntries)) + ".mouth";

    /// <summary>The call as the throat gives it, before the park answers.</summary>
    public Signal Say(double effort, double accent)
    {
        using var mouth = typeof(Call).Assembly.GetManifestResourceStream(Resource)
            ?? throw new FileNotFoundException($"nobody has spoken \"{Words}\" yet: run \"speak {Name}\"", Resource);
        var melody = Curve.Through([.. Melody.Select((hz, i) => (i / Math.Max(1, Melody.Length - 1.0), hz))]);
        return Speech.Read(mouth).Say(new(melody, Stretch, effort, accent));
    }

    /// <summary>Lets espeak-ng say the words, low, slowly and without melody, and keeps what the mouth did.</summary>
    public void Speak()
    {
        var spoken = Path.GetTempFileName();
        try
        {
            using (var speaker = Process.Start("espeak-ng", ["-v", "en-us", "-p", "35", "-s", "130", "-w", spoken, Words]))
            {
                speaker.WaitForExit();
            }

            var (samples, rate) = WaveFile.Read(spoken);
            using var file = File.Create(Path.Combine(FolderOfMouths(), Resource));
            Speech.Of(samples, rate).Write(file);
        }
        finally
        {
            File.Delete(spoken);
        }
    }

    private static string FolderOfMouths([CallerFilePath] string here = "") =>
        Directory.CreateDirectory(Path.Combine(Path.GetDirectoryName(here)!, "mouths")).FullName;
}

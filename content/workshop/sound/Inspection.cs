using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop;

/// <summary>What a sound engineer would read off the meters, with the sound packed and played as the game does it.</summary>
public sealed record Inspection(Recipe Recipe, double Seconds, double Loudness, double Peak, IReadOnlyList<string> Faults)
{
    private const string Heading = "name                   family   seconds  loud   peak  faults";

    /// <summary>Prints a line for each sound.</summary>
    /// <returns>Whether all of them are without fault.</returns>
    public static bool Report(IReadOnlyList<Recipe> recipes)
    {
        var reports = recipes.AsParallel().AsOrdered().Select(Of).ToList();
        Console.WriteLine(Heading);
        foreach (var report in reports)
        {
            Console.WriteLine(report);
        }

        var faulty = reports.Count(report => report.Faults.Count > 0);
        Console.WriteLine($"{reports.Count} sounds, {faulty} with faults");
        return faulty == 0;
    }

    private static Inspection Of(Recipe recipe)
    {
        var mix = SoundFile.Decode(recipe.Pack(), recipe.Loops);
        var sides = new[] { mix.Left.Samples, mix.Right.Samples };
        var (loudness, peak) = (Master.Loudness(mix, recipe.Loops) - recipe.TurnedDown, mix.Peak - recipe.TurnedDown);
        var beside = loudness - recipe.Family.Loudness;
        var checks = new (bool Wrong, string Fault)[]
        {
            (Math.Abs(beside) > 1, $"{beside:+0.0;-0.0} dB beside its family"),
            (peak > recipe.Family.Ceiling + 0.5, "breaks its ceiling"),
            (mix.Peak > -0.1, "clips"),
            (sides.Any(side => Math.Abs(side.Average()) > 0.001), "stands off the middle"),
            (sides.Any(ClicksAtStart), "clicks at the start"),
            (!recipe.Loops && sides.Any(side => Math.Abs(side[^1]) > 0.003), "clicks at the end"),
            (recipe.Loops && sides.Any(JumpsAtSeam), "jumps where it loops"),
        };
        return new(recipe, mix.Seconds, loudness, peak, [.. checks.Where(check => check.Wrong).Select(check => check.Fault)]);
    }

    public override string ToString() =>
        $"{Recipe.Name,-22} {Recipe.Family.Name,-8} {Seconds,7:F2} {Loudness,6:F1} {Peak,6:F1}  {string.Join(", ", Faults)}";

    /// <summary>Packing blurs a sharp attack into the first sample, where the attack itself covers it.</summary>
    private static bool ClicksAtStart(float[] side) => Math.Abs(side[0]) > Math.Max(0.003, 0.1 * side[..100].Max(Math.Abs));

    /// <summary>The step from the last sample to the first must be no larger than those around it.</summary>
    private static bool JumpsAtSeam(float[] side)
    {
        float[] around = [.. side[^200..], .. side[..200]];
        var steps = around.Zip(around.Skip(1), (a, b) => Math.Abs(a - b)).ToList();
        return steps[199] > 0.0005 + steps.Where((_, i) => i != 199).Max();
    }
}

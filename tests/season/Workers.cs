using System.Diagnostics;
using System.Globalization;
using System.Text.Json;

namespace LateInnings.Season;

/// <summary>
/// Shares the matches of a season among processes, one for each core. A process has room for one match only, since there is
/// one of everything in the game.
/// </summary>
internal static class Workers
{
    private const string Role = "worker";

    /// <summary>Plays the matches 0 to <paramref name="count"/> − 1 and answers them in this order.</summary>
    /// <param name="plan">What they have in common.</param>
    public static MatchResult[] Play(MatchPlan plan, int count)
    {
        var results = new MatchResult[count];
        var share = Environment.ProcessorCount;
        Parallel.For(0, share, new ParallelOptions { MaxDegreeOfParallelism = share }, first =>
        {
            string[] order = [Role, JsonSerializer.Serialize(plan), .. new[] { first, share, count }.Select(Text)];
            var start = new ProcessStartInfo(Environment.ProcessPath!, order) { RedirectStandardOutput = true };
            using var worker = Process.Start(start)!;
            while (worker.StandardOutput.ReadLine() is { } line)
            {
                var result = JsonSerializer.Deserialize<MatchResult>(line)!;
                results[result.Plan.Number] = result;
            }

            worker.WaitForExit();
            if (worker.ExitCode != 0)
                throw new InvalidOperationException($"worker {first} gave up");
        });
        return results;
    }

    /// <summary>Plays one share when this process was started for it; false otherwise.</summary>
    public static bool Serve(string[] order)
    {
        if (order is not [Role, var text, .. var numbers] || numbers.Select(Number).ToArray() is not
            [var first, var share, var count])
            return false;
        var plan = JsonSerializer.Deserialize<MatchPlan>(text)!;
        DataFolder.Path = Path.Combine(AppContext.BaseDirectory, "data", numbers[0]);
        for (var number = first; number < count; number += share)
            Console.WriteLine(JsonSerializer.Serialize(MatchResult.Of(plan with { Number = number })));
        return true;
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

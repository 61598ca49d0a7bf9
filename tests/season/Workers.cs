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
    public static MatchResult[] Play(string game, int season, int count)
    {
        var results = new MatchResult[count];
        var share = Environment.ProcessorCount;
        Parallel.For(0, share, new ParallelOptions { MaxDegreeOfParallelism = share }, first =>
        {
            string[] order = [Role, game, .. new[] { season, first, share, count }.Select(Text)];
            var start = new ProcessStartInfo(Environment.ProcessPath!, order) { RedirectStandardOutput = true };
            using var worker = Process.Start(start)!;
            while (worker.StandardOutput.ReadLine() is { } line)
            {
                var result = JsonSerializer.Deserialize<MatchResult>(line)!;
                results[result.Number] = result;
            }

            worker.WaitForExit();
            if (worker.ExitCode != 0)
                throw new InvalidOperationException($"worker {first} gave up");
        });
        return results;
    }

    /// <summary>Plays one share when this process was started for it; false otherwise.</summary>
    public static bool Serve(string[] order, Func<string, MatchPlan, MatchResult> play)
    {
        if (order is not [Role, var game, .. var numbers])
            return false;
        var (season, first, share, count) = (Number(numbers[0]), Number(numbers[1]), Number(numbers[2]), Number(numbers[3]));
        DataFolder.Path = Path.Combine(AppContext.BaseDirectory, "data", numbers[1]);
        for (var number = first; number < count; number += share)
            Console.WriteLine(JsonSerializer.Serialize(play(game, new MatchPlan(season, number))));
        return true;
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

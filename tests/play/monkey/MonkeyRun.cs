using System.Diagnostics;

namespace LateInnings.Play;

/// <summary>One monkey after another, each with a seed and an account of its own, on the same services.</summary>
internal static class MonkeyRun
{
    private const int StepsOfSeed = 5000;

    public static int Play(PlayOptions options, int steps, int firstSeed)
    {
        var folder = Directory.CreateTempSubdirectory("late-innings-monkey-");
        var (watch, curiosity) = (Stopwatch.StartNew(), new Curiosity());
        var (tally, seed) = (new Tally(), firstSeed);
        using (var servers = new Servers(Path.Combine(folder.FullName, "services")))
        {
            for (; tally.Steps < steps; seed++)
            {
                var luck = new Random(seed);
                var start = HeadStarts.Draw(luck);
                using var cage = new Cage(Path.Combine(folder.FullName, $"{seed}"), servers, start, luck, tally, options.ShowsLog);
                try
                {
                    new Monkey(cage, curiosity).Play(Math.Min(StepsOfSeed, steps - tally.Steps));
                }
                catch (Exception error)
                {
                    tally.Failures++;
                    Report($"seed {seed} ({start})", error, cage);
                    Console.WriteLine("  " + Screen.Save(options.Pictures ?? Path.GetTempPath(), $"monkey-{seed}", options.Scale));
                }
            }
        }

        folder.Delete(recursive: true);
        Console.WriteLine($"monkey: seeds {firstSeed} to {seed - 1} in {watch.Elapsed.TotalSeconds:0} s: {tally}");
        return tally.Failures == 0 ? 0 : 1;
    }

    private static void Report(string who, Exception error, Cage cage)
    {
        Console.WriteLine($"{who} FAILED: {(error is RoadFailure ? error.Message : error)}");
        foreach (var line in cage.Diary)
            Console.WriteLine("    " + line);
        Walker.Look();
    }
}

/// <summary>What the monkeys of a run did and met.</summary>
internal sealed class Tally
{
    public int Steps { get; set; }

    public long GameSteps { get; set; }

    public int Matches { get; set; }

    public int Requests { get; set; }

    public int Mishaps { get; set; }

    public int Kills { get; set; }

    public int Audits { get; set; }

    public int Failures { get; set; }

    public override string ToString() =>
        $"{Steps} steps, {GameSteps * Clock.StepLength / 3600:0.0} hours of play, {Matches} matches, {Requests} requests of " +
        $"which {Mishaps} went wrong, {Kills} kills, {Audits} times home and compared, {Failures} failures";
}

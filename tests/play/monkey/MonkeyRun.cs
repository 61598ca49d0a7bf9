/*
 * Plays monkeys with rising seeds until the wanted number of steps is reached, and returns 0 if
 * none failed, otherwise 1. Play gives each seed its own luck, beginning and cage, while the
 * servers, the curiosity and the tally are shared by the run. A failure is counted and reported,
 * and the next seed goes on.
 */
using System.Diagnostics;

namespace LateInnings.Play;

/// <summary>One monkey after another, each with a seed and an account of its own, on the same services.</summary>
internal static class MonkeyRun
{
    private const int StepsOfSeed = 5000, LinesTold = 40;

    public static int Play(PlayOptions options, int steps, int firstSeed)
    {
        Bundle.KeepsUnused = true;
        var folder = Directory.CreateTempSubdirectory("late-innings-monkey-");
        // One curiosity serves the whole run, so what earlier monkeys tried often is less likely
        // for later ones.
        var (watch, curiosity) = (Stopwatch.StartNew(), new Curiosity());
        var (tally, seed) = (new Tally(), firstSeed);
        using (var servers = new Servers(Path.Combine(folder.FullName, "services")))
        {
            for (; tally.Steps < steps; seed++)
            {
                // Beginning, cage and monkey draw from this one source in turn, so an added draw
                // changes all that follows for the seed.
                var luck = new Random(seed);
                var start = new HeadStarts(servers.Desk.Tables.Game, luck).Draw();
                // Disposed at the end of the round, after the catch, so Report still finds the
                // game and its diary.
                using var cage =
                    new Cage(Path.Combine(folder.FullName, $"{seed}"), servers, start, luck, tally, options.ShowsLog);
                try
                {
                    // The last monkey gets what is left: 12,000 steps make 5000, 5000 and 2000.
                    new Monkey(cage, curiosity).Play(Math.Min(StepsOfSeed, steps - tally.Steps));
                    Console.WriteLine($"seed {seed} ({start}): well, {tally.Steps} steps after {watch.Elapsed.TotalSeconds:0} s");
                }
                catch (Exception error)
                {
                    tally.Failures++;
                    // A RoadFailure tells enough by its message; any other exception is printed
                    // with its stack.
                    Console.WriteLine($"seed {seed} ({start}) FAILED: {(error is RoadFailure ? error.Message : error)}");
                    Report(cage, $"monkey-{seed}", options);
                }
            }
        }

        // The servers keep their data in this folder, so it goes only after they are disposed.
        folder.Delete(recursive: true);
        // The loop has already moved on to the next seed, hence the 1 taken off.
        Console.WriteLine($"monkey: seeds {firstSeed} to {seed - 1} in {watch.Elapsed.TotalSeconds:0} s: {tally}");
        return tally.Failures == 0 ? 0 : 1;
    }

    /// <summary>Tells the last steps and what is shown, and leaves a picture with the whole diary beside it.</summary>
    private static void Report(Cage cage, string name, PlayOptions options)
    {
        foreach (var line in cage.Diary.TakeLast(LinesTold))
        {
            Console.WriteLine("    " + line);
        }

        Walker.Look();
        var picture = Screen.Save(options.Pictures ?? Path.GetTempPath(), name, options.Scale);
        // The console gets the last 40 lines, the text file all of them under the picture's name.
        File.WriteAllLines(Path.ChangeExtension(picture, "txt"), cage.Diary);
        Console.WriteLine("  " + picture);
    }
}

/// <summary>What the monkeys of a run did and met.</summary>
internal sealed class Tally
{
    /// <summary>
    /// Acts of the monkeys, which limit the run; one act can take many of the game's steps.
    /// </summary>
    public int Steps { get; set; }

    public long GameSteps { get; set; }

    public int Matches { get; set; }

    public int Requests { get; set; }

    public int Mishaps { get; set; }

    public int Kills { get; set; }

    public int Audits { get; set; }

    public int Failures { get; set; }

    /// <summary>
    /// Steps of the game times their length in seconds, over 3600, give the hours played.
    /// </summary>
    public override string ToString() =>
        $"{Steps} steps, {GameSteps * Clock.StepLength / 3600:0.0} hours of play, {Matches} matches, {Requests} requests of " +
        $"which {Mishaps} went wrong, {Kills} kills, {Audits} times home and compared, {Failures} failures";
}

/*
 * Runs the program in a process of its own and takes the figure from the log in its data folder. A
 * first start gets an empty folder, deleted afterwards; a second one gets a folder that has been
 * used before, and leaves it there.
 */
using System.Diagnostics;

namespace LateInnings.Benchmark;

/// <summary>Starts the program itself, without a display, and reads in its log how long it took.</summary>
internal static class Starts
{
    public static void MeasureFirst()
    {
        var folder = Directory.CreateTempSubdirectory("benchmark").FullName;
        Run(folder, "--after", "0");
        Console.WriteLine($"from start to first picture: {Told(folder, "first picture after ")}");
        Directory.Delete(folder, recursive: true);
    }

    public static void MeasureSecond(string folder, string services)
    {
        Run(folder, "--after", "20", "--services", services);
        Console.WriteLine($"a second start reaches the lobby after {Told(folder, $"{SceneNames.Lobby} is shown after ")}");
    }

    private static void Run(string folder, params string[] options)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "LateInnings.dll");
        string[] arguments = [program, "--data", folder, "--screenshot", Path.Combine(folder, "start.png"), .. options];
        var start = new ProcessStartInfo("dotnet", arguments) { Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen" } };
        using var process = Process.Start(start)!;
        // After 60 seconds the wait ends whether the program has or not, and the log is read as it
        // is then.
        process.WaitForExit(TimeSpan.FromSeconds(60));
    }

    /// <summary>
    /// A line that ends in "first picture after 812 ms" would give "812 ms"; without a line that
    /// has the mark it is "never".
    /// </summary>
    private static string Told(string folder, string mark) =>
        File.ReadLines(Path.Combine(folder, "log.txt")).FirstOrDefault(line => line.Contains(mark))?.Split(mark)[1] ?? "never";
}

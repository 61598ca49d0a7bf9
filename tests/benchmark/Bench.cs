using System.Diagnostics;

namespace LateInnings.Benchmark;

/// <summary>Runs scenes as the game would and prints what a frame of each costs.</summary>
/// <param name="pictures">A folder to save a picture of each scene in, to see what is measured; null for none.</param>
internal sealed class Bench(string? pictures) : IDisposable
{
    private const int WarmUp = 240;
    private const int Measured = 240;

    private readonly GameWindow _window = new(new WindowOptions("The benchmark")
    {
        Size = new(750, 1625),
        IsOffscreen = true,
        WaitsForDisplay = false,
    });

    /// <summary>Steps alone.</summary>
    public void MeasureSteps(string name, Action fill)
    {
        var world = new World();
        fill();
        Measure(name, world.Step);
    }

    /// <summary>A step, its picture, and the wait until that is done.</summary>
    public void MeasurePictures(string name, Action fill)
    {
        var world = new World();
        fill();
        var loop = new GameLoop(world, _window);
        Measure(name, () =>
        {
            world.Step();
            loop.Draw();
        });
        Save(name);
    }

    /// <summary>Draws a world that somebody else steps.</summary>
    public GameLoop Watch(World world) => new(world, _window);

    /// <summary>Keeps what the window shows, if pictures were asked for.</summary>
    public void Save(string name)
    {
        if (pictures is not null)
        {
            Directory.CreateDirectory(pictures);
            _window.Save(Path.Combine(pictures, name + ".png"));
        }
    }

    /// <summary>Starts the program itself, without a display, and reads in its log when it showed something.</summary>
    public static void MeasureStart(string name)
    {
        var folder = Directory.CreateTempSubdirectory("benchmark").FullName;
        var program = Path.Combine(AppContext.BaseDirectory, "LateInnings.dll");
        string[] arguments = [program, "--data", folder, "--screenshot", Path.Combine(folder, "start.png"), "--after", "0"];
        var start = new ProcessStartInfo("dotnet", arguments) { Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen" } };
        using (var process = Process.Start(start)!)
        {
            process.WaitForExit(TimeSpan.FromSeconds(30));
        }

        const string Mark = "first picture after ";
        var line = File.ReadLines(Path.Combine(folder, "log.txt")).FirstOrDefault(static line => line.Contains(Mark));
        Console.WriteLine($"{name}: {line?.Split(Mark)[1] ?? "nothing was shown"}");
        Directory.Delete(folder, recursive: true);
    }

    public void Dispose() => _window.Dispose();

    private static void Measure(string name, Action frame)
    {
        for (var i = 0; i < WarmUp; i++)
        {
            frame();
        }

        // The middle one tells what a frame costs even while the machine has other things to do.
        var times = new double[Measured];
        GC.Collect();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Measured; i++)
        {
            var begin = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }

        var bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / Measured;
        Array.Sort(times);
        Console.WriteLine($"{name}: {times[Measured / 2]:0.0} ms, {bytes} bytes");
    }
}

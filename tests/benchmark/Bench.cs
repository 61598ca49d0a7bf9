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
        if (pictures is not null)
        {
            _window.Save(Path.Combine(pictures, name + ".png"));
        }
    }

    public void Dispose() => _window.Dispose();

    private static void Measure(string name, Action frame)
    {
        for (var i = 0; i < WarmUp; i++)
        {
            frame();
        }

        GC.Collect();
        var before = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Measured; i++)
        {
            frame();
        }

        var milliseconds = watch.Elapsed.TotalMilliseconds / Measured;
        var bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / Measured;
        Console.WriteLine($"{name}: {milliseconds:0.00} ms, {bytes} bytes");
    }
}

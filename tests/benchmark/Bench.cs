namespace LateInnings.Benchmark;

/// <summary>A window of the phone's own size that nobody sees, drawn on as the game's would be on this machine.</summary>
/// <param name="pictures">A folder to save a picture of each scene in, to see what is measured; null for none.</param>
/// <param name="usesOpenGl">See <see cref="WindowOptions.UsesOpenGl"/>.</param>
internal sealed class Bench(string? pictures, bool? usesOpenGl) : IDisposable
{
    private const int WarmUp = 240;
    private const int Measured = 240;

    private readonly GameWindow _window = new(new WindowOptions("The benchmark")
    {
        Size = new(750, 1625),
        IsOffscreen = true,
        UsesOpenGl = usesOpenGl,
        WaitsForDisplay = false,
    });

    private (World? World, GameLoop Loop) _watched;

    /// <summary>Steps alone.</summary>
    public static void MeasureSteps(string name, Action fill)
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
        Measure(name, () =>
        {
            world.Step();
            Draw();
        });
        Save(name);
    }

    /// <summary>Draws the world that there is now, all of it, whether anything has changed or not.</summary>
    public void Draw()
    {
        if (!ReferenceEquals(_watched.World, World.Current))
        {
            _watched = (World.Current, new GameLoop(World.Current, _window));
        }

        _watched.Loop.Draw();
    }

    /// <summary>Keeps what the window shows, if pictures were asked for.</summary>
    public void Save(string name)
    {
        if (pictures is not null)
        {
            Directory.CreateDirectory(pictures);
            _window.Save(Path.Combine(pictures, name + ".png"));
        }
    }

    public void Dispose() => _window.Dispose();

    private static void Measure(string name, Action frame)
    {
        var frames = new Frames();
        for (var i = 0; i < WarmUp + Measured; i++)
        {
            if (i == WarmUp)
            {
                frames.Clear();
            }

            frames.Begin();
            frame();
            frames.End();
        }

        Console.WriteLine($"{name}: {frames}");
    }
}

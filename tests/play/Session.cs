using System.Diagnostics;
using LateInnings.Testing;

namespace LateInnings.Play;

/// <summary>One player's game, as the program runs it but for the window: started, stepped and killed.</summary>
internal sealed class Session(string folder, string servers, string language)
{
    private readonly Stopwatch _watch = Stopwatch.StartNew();
    private double _nextStep;

    public bool IsRunning { get; private set; }

    /// <summary>How many times faster than the clock the game may run; 0 for as fast as it can.</summary>
    public double Pace { get; set; }

    /// <summary>By how much the player's calendar runs ahead.</summary>
    public TimeSpan Shift { get; set; }

    /// <summary>Steps taken in all starts together.</summary>
    public long Steps { get; private set; }

    /// <summary>Takes each step, for somebody who wants to draw or time it.</summary>
    public Action<World> Stepper { get; set; } = static world => world.Step();

    public string Folder => folder;

    public string Country { get; set; } = "US";

    /// <summary>The paths of all requests since the list was emptied.</summary>
    public List<string> Requests { get; } = [];

    public void Start(Action? beforeLogo = null)
    {
        Kill();
        DataFolder.Path = folder;
        Device.Country = Country;
        GameConfig.ServiceAddress = GameConfig.NoticeAddress = servers;
        if (!Preferences.Has("RegistLanguae"))
        {
            Preferences.Set("RegistLanguae", language);
        }

        var world = World.Current;
        Clock.SetCalendar(() => DateTime.UtcNow + Shift);
        world.Asked.Add(call => Requests.Add(Uri.TryCreate(call.Address, UriKind.Absolute, out var uri) ? uri.AbsolutePath : ""));
        GameContent.Connect(world);
        beforeLogo?.Invoke();
        world.Scenes.Load(SceneNames.Logo);
        IsRunning = true;
    }

    /// <summary>Ends the game without warning: what it still writes or says as it ends goes nowhere.</summary>
    public void Kill()
    {
        var writer = Log.Writer;
        Log.Writer = static _ => { };
        DataFolder.Path = Path.Combine(folder, "..", "nowhere");
        Preferences.DeleteAll();
        _ = new World();
        foreach (var bundle in Bundle.OpenOnes.Where(static bundle => bundle != Bundle.BuiltIn))
        {
            bundle.Close(withAssets: false);
        }

        Statics.Reset();
        Log.Writer = writer;
        IsRunning = false;
    }

    /// <summary>One step. While a server is asked, it takes as long as it does for a player.</summary>
    public void Step(double pace)
    {
        var (world, began) = (World.Current, _watch.Elapsed.TotalSeconds);
        while (world.HasErrands && _watch.Elapsed.TotalSeconds < began + Clock.StepLength)
        {
            Thread.Sleep(1);
        }

        _nextStep = Math.Max(_nextStep, began - 0.25) + (pace > 0 ? Clock.StepLength / pace : 0);
        if (_nextStep - _watch.Elapsed.TotalSeconds is > 0 and var rest)
        {
            Thread.Sleep(TimeSpan.FromSeconds(rest));
        }

        Steps++;
        if (world.IsFocused)
        {
            Stepper(world);
        }
        else
        {
            Clock.Sleep(Clock.StepLength);
        }
    }
}

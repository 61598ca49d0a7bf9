using System.Diagnostics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Keeps a world going in a window: listens, takes the steps that are due, draws.</summary>
/// <param name="world">What is shown.</param>
/// <param name="window">Where.</param>
/// <param name="surround">Lies beside the phone's screen where the window has another shape; none is black.</param>
public sealed class GameLoop(World world, IGameWindow window, Texture? surround = null)
{
    /// <summary>Seconds of the machine's sleep from which on the game was away.</summary>
    private const double Nap = 3;

    /// <summary>Seconds for which a picture stays when nothing changes. Other windows may have damaged it by then.</summary>
    private const double LongestRest = 0.25;

    /// <summary>Seconds between two tidyings while somebody pulls at the window's edge.</summary>
    private const double TimeToTidy = 2;

    private readonly Stopwatch _watch = Stopwatch.StartNew();
    private readonly StepPacer _pacer = new();
    private readonly Renderer _renderer = new();
    private readonly MemoryWatch _memory = new();
    private readonly Surround? _surround = surround is null ? null : new Surround(surround);
    private double _began = Uptime.Seconds;
    private SKSizeI _lastSize;
    private SKSizeI _tidySize;
    private double _nextTidying;
    private string? _shownScene;
    private double _lastPicture = double.NegativeInfinity;

    /// <summary>Seconds since the loop was made.</summary>
    public double Now => _watch.Elapsed.TotalSeconds;

    /// <summary>One round, as long as a step at most; false when the window was closed.</summary>
    public bool RunOnce()
    {
        if (!window.Listen(world.Input))
        {
            world.SetFocus(false);
            Preferences.Save();
            return false;
        }

        NoticeSleep();
        _memory.Look(Now);
        if (!window.IsShown)
        {
            // A phone stops a game that nobody sees.
            world.SetFocus(false);
            _pacer.Restart();
            Thread.Sleep(50);
            return true;
        }

        world.SetFocus(true);
        Speakers.Look();
        var due = _pacer.Take(Now);
        world.Run(due);
        if (due > 0 && Now - _lastPicture is var age && age >= (1 / Display.FrameRate) - (Clock.StepLength / 2) &&
            (_renderer.HasNews(world) || age > LongestRest || window.Size != _lastSize))
        {
            (_lastPicture, _lastSize) = (Now, window.Size);
            Draw();
            TidyUp();
        }

        Thread.Sleep((int)(_pacer.Rest(Now) * 1000));
        return true;
    }

    /// <summary>Draws the game as it stands.</summary>
    public void Draw()
    {
        var (canvas, screen) = (window.BeginPicture(), new ScreenFit(window.Size).Screen);
        _renderer.Clear(canvas, Color.Black);
        _renderer.Draw(world, canvas, screen);
        if (screen.Size.ToSizeI() != window.Size)
        {
            _surround?.Draw(canvas, window.Size, screen);
        }

        window.EndPicture();
        if (_shownScene != world.Scene.Name)
        {
            var what = _shownScene is null ? "first picture" : $"{world.Scene.Name} is shown";
            _shownScene = world.Scene.Name;
            using var process = Process.GetCurrentProcess();
            Log.Info($"{what} after {(DateTime.Now - process.StartTime).TotalMilliseconds:0} ms");
        }
    }

    /// <summary>Each size that the window is pulled through leaves all pictures made for it behind.</summary>
    private void TidyUp()
    {
        if (_lastSize == _tidySize || Now < _nextTidying)
        {
            return;
        }

        if (_tidySize != default)
        {
            PictureStore.ForgetHidden();
            _ = NativeHeap.CollectAndGiveBack();
        }

        (_tidySize, _nextTidying) = (_lastSize, Now + TimeToTidy);
    }

    private void NoticeSleep()
    {
        // Where all clocks run on while the machine sleeps, a long gap between two rounds tells of it.
        var asleep = Uptime.Seconds - _began - (Uptime.IsCommonClock ? 0 : Now);
        _began += asleep;
        if (asleep > Nap)
        {
            world.SetFocus(false);
            Clock.Sleep(Uptime.IsCommonClock ? 0 : asleep);
            _pacer.Restart();
        }
    }
}

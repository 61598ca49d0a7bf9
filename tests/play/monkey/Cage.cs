/*
 * Runs one game against the shared servers and keeps the game's clock, the server's calendar and
 * the waiting for background work in step. Start must come before Step, Pass or Minimise, and
 * Dispose ends the game and removes its folder. The game's requests pass through Ask, where the
 * line may spoil them, and its log through Hear, which queues complaints. Step later throws the
 * first of these as a RoadFailure, so that a failure surfaces in the monkey's own calls and not
 * inside the code that logged it.
 */
using System.Collections.Concurrent;
using LateInnings.Services;
using Newtonsoft.Json.Linq;

namespace LateInnings.Play;

/// <summary>
/// A monkey's game and what surrounds it: the line, the calendar and an eye on the log. The game stands still while a server
/// thinks, so that an answer is late only where the line makes it so.
/// </summary>
internal sealed class Cage : IDisposable
{
    private const int StepsBetweenLooks = 10;

    private static readonly TimeSpan s_step = TimeSpan.FromSeconds(Clock.StepLength);

    private readonly string _folder;
    private readonly Servers _servers;
    private readonly HttpClient _carrier;
    private readonly Session _game;
    private readonly Trials _trials;
    private readonly bool _showsLog;
    private readonly ConcurrentQueue<string> _diary = new(), _complaints = new();
    /// <summary>
    /// The scene that Step saw last, so Match stays null until a step has noticed the change of
    /// scene.
    /// </summary>
    private string _scene = "";

    public Cage(string folder, Servers servers, Beginning start, Random luck, Tally tally, bool showsLog)
    {
        (_folder, _servers, _showsLog, Luck, Tally) = (folder, servers, showsLog, luck, tally);
        _carrier = new HttpClient(new ShortLine(servers));
        // Trials.Now is read just below, so an empty set is tried first if none is there yet.
        if (!servers.Desk.Trials.IsThere)
        {
            servers.Try(new JObject());
        }

        _trials = servers.Desk.Trials.Now;
        // Set before the game first starts; null stands for a newcomer without any head start.
        _trials.Newcomers = start.HeadStart;
        (Line, Whims) = (new BadLine(luck), new Whims(_trials, luck));
        // The servers outlive a cage and their calendar may have been moved already, so the new
        // game takes over the shift they have.
        _game = new Session(Path.Combine(folder, "player"), servers.Address, start.Language)
        {
            Country = start.Country,
            Shift = _trials.ClockShift,
        };
        // The writer is shared by the whole process, so only one cage can listen at a time.
        Log.Writer = Hear;
    }

    public Random Luck { get; }

    public Tally Tally { get; }

    public BadLine Line { get; }

    public Whims Whims { get; }

    /// <summary>All actions, requests and lines of the log.</summary>
    public IEnumerable<string> Diary => _diary;

    /// <summary>The match that is being played.</summary>
    public BallPlayManager? Match =>
        _scene == SceneNames.Match && BallPlayManager.GetInstance is { bGameOver: false } match ? match : null;

    /// <summary>What the server holds of the player who is logged in.</summary>
    public Account? Account => _servers.Desk.Records.Accounts.Find(MainManager.MyInfo.MyUserInfo?.UserID ?? 0);

    /// <summary>Starts the game at its logo; one that runs is killed first.</summary>
    public void Start(TimeSpan later = default)
    {
        AwaitErrands();
        MoveCalendar(later);
        // The hooks are set on World.Current within the start, since a restart needs them set
        // again.
        _game.Start(() =>
        {
            World.Current.RunsErrandsItself = true;
            World.Current.Asked.Add(Ask);
        });
        // The line's marks are times on the old clock. One at 500 would otherwise last 500 seconds
        // into the new run.
        Line.BeginAnew();
        // Both of the game's own sources are seeded from the monkey's luck, so that its seed
        // governs them too.
        RandomSource.Looks.Seed((uint)Luck.Next());
        MyMath.Source.Seed((uint)Luck.Next());
    }

    public void Minimise(TimeSpan time)
    {
        World.Current.SetFocus(false);
        AwaitErrands();
        MoveCalendar(time);
        // The clock sleeps as long as the calendar moved, so waits may run out on return;
        // NoteBreak makes the line excuse them for a while.
        Clock.Sleep(time.TotalSeconds);
        World.Current.SetFocus(true);
        Line.NoteBreak();
    }

    public void Note(string what)
    {
        var line = $"{Clock.Real,8:0.00} {what}";
        if (_showsLog)
        {
            Console.WriteLine(line);
        }

        _diary.Enqueue(line);
    }

    public void Pass(double seconds)
    {
        // Counts 60 steps to the second and rounds up: 0.01 s is one step, 0 s none.
        for (var steps = 0; steps < seconds * 60; steps++)
        {
            Step();
        }
    }

    public void Step()
    {
        // Work off the game's thread is finished before time moves, so a slow machine doesn't make
        // answers late.
        AwaitErrands();
        MoveCalendar(s_step);
        World.Current.Step();
        Tally.GameSteps++;
        if (World.Current.Scene.Name != _scene)
        {
            // The message also stores the new scene, which the count of matches on the next line
            // relies on.
            Note($"  scene {_scene = World.Current.Scene.Name}");
            Tally.Matches += _scene == SceneNames.Match ? 1 : 0;
        }
        if (Clock.StepNumber % StepsBetweenLooks == 0)
        {
            OpenedLayouts.Look();
        }

        if (_complaints.TryDequeue(out var line))
        {
            throw new RoadFailure($"the log says: {line}");
        }
    }

    public void Dispose()
    {
        AwaitErrands();
        _game.Kill();
        Log.Writer = static _ => { };
        _carrier.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private static void AwaitErrands()
    {
        // With naps of a millisecond or more, this gives up after about a minute at the earliest.
        const int MostNaps = 60_000;
        for (var naps = 0; World.Current.HasErrands; naps++)
        {
            if (naps == MostNaps)
            {
                throw new RoadFailure("work outside the game's steps doesn't end");
            }

            Thread.Sleep(1);
        }
    }

    /// <summary>
    /// The game's shift is advanced first and its sum handed to the server, so the two never drift
    /// apart here.
    /// </summary>
    private void MoveCalendar(TimeSpan time) => _trials.ClockShift = _game.Shift += time;

    private void Ask(WebCall call)
    {
        (call.Carrier, call.Mishap) = (_carrier, Line.Draw(call));
        Tally.Requests++;
        Tally.Mishaps += call.Mishap is null ? 0 : 1;
        Note($"  asks {_game.Requests[^1]} {call.Mishap}");
    }

    private void Hear(string line)
    {
        // The diary gets the first line only, while a complaint is queued whole. One that the line
        // explains is noted but fails nothing.
        Note("  log: " + line.Split('\n')[0]);
        if (Walker.IsComplaint(line) && !Line.Explains(line))
        {
            _complaints.Enqueue(line);
        }
    }
}

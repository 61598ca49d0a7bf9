using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace LateInnings.Play;

/// <summary>Makes a method of <see cref="Walker"/> a step of roads. The first word of its form is its verb.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class StepAttribute(string form, string help) : Attribute
{
    public string Form { get; } = form;

    public string Help { get; } = help;
}

/// <summary>Follows a road, and watches the game meanwhile. Its steps lie in the folder of that name.</summary>
internal sealed partial class Walker : IDisposable
{
    /// <summary>Game seconds for which a step waits unless it says otherwise.</summary>
    public const double Patience = 20;

    private static readonly Dictionary<string, (StepAttribute Told, MethodInfo Method)> s_steps = typeof(Walker)
        .GetMethods(BindingFlags.Instance | BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public)
        .Select(static method => (Told: method.GetCustomAttribute<StepAttribute>()!, Method: method))
        .Where(static step => step.Told is not null).ToDictionary(static step => step.Told.Form.Split(' ')[0]);

    private readonly string _folder = Directory.CreateTempSubdirectory("late-innings-road-").FullName;
    private readonly PlayOptions _options;
    private readonly string _name;
    private readonly Servers? _servers;
    private readonly Session _game;
    private readonly ConcurrentQueue<string> _complaints = new();
    private readonly List<string> _allowed = [];

    public Walker(PlayOptions options, string name)
    {
        (_options, _name) = (options, name == "-" ? "road" : name);
        Log.Writer = Hear;
        _servers = options.Joins is null ? new Servers(Path.Combine(_folder, "services")) : null;
        _game = new Session(Path.Combine(_folder, "player"), options.Joins ?? _servers!.Address, options.Language);
    }

    public static string Help => $"""
        A road has a step on each line; lines that begin with # are remarks. It fails on a logged error, a raw text key, a
        missing picture, sound or motion, and on a wait without end. Steps wait up to {Patience} s of the game for what they need.
        Every road begins at a Tuesday's noon, world time, far from the ends of days and seasons.

        A THING is an object's name (any letter case, _ for a blank), "a part of a text", @Its.Key, or a path of these with
        levels left out: Ui_MessagePopup/@ButtonTxt.Ok. Add #2 for the second of several. A PLACE is a thing or X,Y in pixels
        from the upper left.

        {string.Join('\n', s_steps.Values.Select(static step => $"  {step.Told.Form,-32}{step.Told.Help}"))}
        """;

    public Session Game => _game;

    /// <summary>The step that it takes now.</summary>
    public string Doing { get; private set; } = "";

    /// <summary>How often the texts on screen are read. That takes as long as many steps.</summary>
    public int StepsBetweenReadings { get; init; } = 20;

    private Servers Services => _servers ?? throw new RoadFailure("only the first player has the services");

    public bool Follow(List<RoadStep> road)
    {
        var watch = Stopwatch.StartNew();
        MoveTo(DayOfWeek.Tuesday);
        if (!road.TrueForAll(Try) || !Try(new RoadStep(road.LastOrDefault()?.Line ?? 0, "meet")))
        {
            return false;
        }

        Console.WriteLine($"{_name}: {road.Count} steps in {watch.Elapsed.TotalSeconds:0.0} s");
        return true;
    }

    public bool Try(RoadStep step) => Attempt(() => Take(step), () => $"({step.Line}): FAILED at \"{step.Text}\"");

    /// <summary>Takes steps that are written as those of a road, for players who decide as they go.</summary>
    public void Do(string steps)
    {
        foreach (var step in Road.Parse(steps))
        {
            try
            {
                Take(step);
            }
            catch (RoadFailure failure)
            {
                throw new RoadFailure($"at \"{step.Text}\": {failure.Message}");
            }
        }
    }

    /// <summary>Does something; when that fails, tells where, why and what was on the screen.</summary>
    public bool Attempt(Action deed, Func<string> where)
    {
        try
        {
            deed();
            CheckLog();
            return true;
        }
        catch (Exception error)
        {
            var why = error is RoadFailure or FormatException ? error.Message : error.ToString();
            Console.WriteLine($"{_name}{where()}: {why}");
            Look(new RoadStep(0, "look"));
            Console.WriteLine("  " + SavePicture("failed", _options.Pictures ?? Path.GetTempPath()));
            return false;
        }
    }

    /// <summary>One step of the game, at this pace or the road's own.</summary>
    public void Step(double? pace = null)
    {
        _game.Step(pace ?? _game.Pace);
        CheckLog();
        OpenedLayouts.Look();
        if (Clock.StepNumber % StepsBetweenReadings == 0)
        {
            CheckTexts();
        }
    }

    /// <summary>Whether a line of the log tells of a fault of the game.</summary>
    public static bool IsComplaint(string line) => Complaint().IsMatch(line);

    public void Dispose()
    {
        _other?.Dispose();
        _game.Kill();
        Log.Writer = static _ => { };
        _servers?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private void Take(RoadStep step)
    {
        Doing = step.Text;
        if (_options.ShowsLog)
        {
            Console.WriteLine($"{_name}> {step.Text}");
        }

        if (!s_steps.TryGetValue(step.Verb, out var known))
        {
            throw new RoadFailure("there is no such step; --help lists them");
        }

        known.Method.Invoke(this, BindingFlags.DoNotWrapExceptions, null, [step], null);
    }

    public void Pass(double seconds)
    {
        for (var steps = 0; steps < seconds * 60; steps++)
        {
            Step();
        }
    }

    /// <summary>
    /// Lets the game run until something is so. The last seconds pass slowly, for what comes from other threads.
    /// </summary>
    public void Await(Func<bool> isSo, Func<string> why, double seconds = Patience)
    {
        const int SlowSteps = 120, StepsBetweenLooks = 3;
        for (var left = (int)(seconds * 60) + SlowSteps; !isSo(); left -= StepsBetweenLooks)
        {
            if (left <= 0)
            {
                throw new RoadFailure(why());
            }

            for (var i = 0; i < StepsBetweenLooks; i++)
            {
                Step(left < SlowSteps ? 1 : null);
            }
        }
    }

    private void Hear(string line)
    {
        if (_options.ShowsLog)
        {
            Console.WriteLine($"    {line}");
        }

        if (IsComplaint(line))
        {
            _complaints.Enqueue(line);
        }
    }

    private void CheckLog()
    {
        while (_complaints.TryDequeue(out var line))
        {
            if (!_allowed.Exists(line.Contains))
            {
                throw new RoadFailure($"the log says: {line}");
            }
        }
    }

    private void CheckTexts()
    {
        foreach (var label in Screen.Texts.Where(static label => Screen.IsRaw(label.Text)))
        {
            if (!_allowed.Exists(label.Text.Contains))
            {
                throw new RoadFailure($"{Screen.NameOf(label.Node)} shows \"{label.Text}\"");
            }
        }
    }

    [GeneratedRegex(@"^error|^warning: .*((?<!no ad: )there is no|has no |waited in vain|can't start|\.xml\()")]
    private static partial Regex Complaint();
}

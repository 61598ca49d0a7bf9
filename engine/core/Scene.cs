namespace LateInnings.Engine;

/// <summary>A part of the game that replaces another one whole: title, lobby, match.</summary>
public sealed record Scene(string Name, Node Root);

/// <summary>Loads scenes by name.</summary>
public sealed class SceneLoader
{
    private readonly World _world;
    private SceneLoad? _coming;

    internal SceneLoader(World world) => _world = world;

    /// <summary>Finds what fills a scene; null when there is none of that name.</summary>
    public Func<string, Action<Node>?> Source { get; set; } = static _ => null;

    /// <summary>Hears the name of each scene when its objects have been created.</summary>
    public Action<string>? Loaded { get; set; }

    /// <summary>Replaces the scene when the present step is over: the lines after the call still run.</summary>
    public SceneLoad Load(string name) => Begin(new SceneLoad(name, Source(name)) { Progress = 0.9f });

    /// <summary>The same, and no other load of this step takes its place.</summary>
    public SceneLoad LoadForCertain(string name) =>
        Begin(new SceneLoad(name, Source(name)) { Progress = 0.9f, IsCertain = true });

    /// <summary>Prepares a scene while the present one goes on, then replaces it.</summary>
    public SceneLoad LoadInBackground(string name, bool holdActivation = false) =>
        Begin(new SceneLoad(name, Source(name)) { HoldActivation = holdActivation });

    internal void Finish()
    {
        if (_coming is not { } load)
        {
            return;
        }

        if (load.Progress < 0.9f)
        {
            load.Progress = 0.9f;
        }
        else if (!load.HoldActivation)
        {
            _coming = null;
            _world.Replace(load.Name, load.Build);
            load.Progress = 1;
            Loaded?.Invoke(load.Name);
        }
    }

    private SceneLoad Begin(SceneLoad load)
    {
        if (load.HasFailed)
        {
            Log.Warn($"there is no scene \"{load.Name}\"");
        }
        else if (_coming is { IsCertain: true })
        {
            load.HasFailed = true;
        }
        else
        {
            _coming?.HasFailed = true;
            _coming = load;
        }

        return load;
    }
}

/// <summary>A scene on its way. A routine can wait for it; then its objects have been created.</summary>
public sealed class SceneLoad : IWaitFor
{
    internal SceneLoad(string name, Action<Node>? build)
    {
        Name = name;
        HasFailed = build is null;
        Build = build ?? (static _ => { });
    }

    public string Name { get; }

    /// <summary>From 0 to 1; rests at 0.9 while activation is held.</summary>
    public float Progress { get; internal set; }

    /// <summary>Keeps the prepared scene from replacing the present one until this is set to false.</summary>
    public bool HoldActivation { get; set; }

    /// <summary>There is no such scene, or another load took its place.</summary>
    public bool HasFailed { get; internal set; }

    public bool IsOver => HasFailed || Progress >= 1;

    internal Action<Node> Build { get; }

    internal bool IsCertain { get; init; }
}

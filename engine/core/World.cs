using System.Collections.Concurrent;
using System.Globalization;

namespace LateInnings.Engine;

/// <summary>
/// Everything that lives: the present scene, what outlives scenes, and the order of a step. There is one at a time in a
/// process; making a new one ends the old.
/// </summary>
public sealed class World
{
    private static World? s_current;

    private readonly ConcurrentQueue<Action> _messages = new();
    private readonly List<Component> _newcomers = [];
    private readonly List<EngineObject> _dying = [];
    private readonly CallList _steps = new(
        static component => component.Step(),
        nameof(Component.Step),
        static component => component.RunningSince < Clock.StepNumber);

    private readonly CallList _lateSteps = new(
        static component => component.LateStep(), nameof(Component.LateStep), static component => component.HadFirstStep);

    private readonly CallList _animations = new(
        static component => component.Animate(), nameof(Component.Animate), static _ => true);

    private readonly CallList _focusListeners;
    private Node[] _roots;
    private bool _focused = true;
    private int _errands;

    static World()
    {
        // What the machine prefers is read first, and from then on no text follows it.
        _ = Device.Culture;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
    }

    public World()
    {
        s_current?.End();
        s_current = this;
        Clock.Reset();
        _focusListeners = new CallList(
            component => component.FocusChanged(_focused),
            nameof(Component.FocusChanged),
            static component => component.HadFirstStep);
        Persistent = Node.MakeRoot("Persistent");
        Scene = new Scene("", Node.MakeRoot("Scene"));
        _roots = [Persistent, Scene.Root];
        Scenes = new SceneLoader(this);
        Pointers = new Pointers(Input);
    }

    public static World Current => s_current ?? new World();

    /// <summary>The scene that is shown.</summary>
    public Scene Scene { get; private set; }

    /// <summary>Parent of all objects that outlive scenes.</summary>
    public Node Persistent { get; }

    /// <summary>Loads scenes by name.</summary>
    public SceneLoader Scenes { get; }

    /// <summary>False while the window is minimised or the machine sleeps.</summary>
    public bool IsFocused => _focused;

    /// <summary>Something is under way outside the steps. Who steps faster than the clock holds back meanwhile.</summary>
    public bool HasErrands => Volatile.Read(ref _errands) > 0;

    /// <summary>For tools that would only wait for them: errands begin on the thread that gives them, not on another.</summary>
    public bool RunsErrandsItself { get; set; }

    /// <summary>Tells every request as it is sent.</summary>
    public Signal<WebCall> Asked { get; } = new();

    /// <summary>Fingers, keys and typed text.</summary>
    public TouchInput Input { get; } = new();

    /// <summary>What fingers do to the elements of the interface.</summary>
    public Pointers Pointers { get; }

    internal RoutineRunner Routines { get; } = new();

    internal DelayedCalls Calls { get; } = new();

    internal ContactList Contacts { get; } = new();

    internal TweenRunner Tweens { get; } = new();

    internal LayoutPhase Layouts { get; } = new();

    /// <summary>The roots of what lives: first what outlives scenes, then the present scene.</summary>
    internal IReadOnlyList<Node> Roots => _roots;

    /// <summary>One fixed step of 1/60 s, in the order that all rules rely on.</summary>
    public void Step()
    {
        Clock.Advance();
        Input.Snapshot();
        ReadMessages();
        Pointers.Run();
        RunFirstSteps();
        _steps.Run();
        Routines.Run();
        Calls.Run();
        _lateSteps.Run();
        Tweens.Run();
        _animations.Run();
        Layouts.Arrange();
        Routines.RunEndOfStep();
        TakeDeadApart();
        Scenes.Finish();

        // What was made since the first time is in its place when it is first seen.
        Layouts.Arrange();
    }

    /// <summary>So many steps at once.</summary>
    public void Run(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            Step();
        }
    }

    /// <summary>Hands work to the game's own thread: it runs at the start of the next step, in the order of arrival.</summary>
    public void Post(Action message) => _messages.Enqueue(message);

    /// <summary>Runs what other threads have handed in. Each step begins with it.</summary>
    public void ReadMessages()
    {
        for (var waiting = _messages.Count; waiting > 0 && _messages.TryDequeue(out var message); waiting--)
        {
            Guarded(message, "a message from another thread");
        }
    }

    /// <summary>Does work on another thread while the game goes on.</summary>
    public Task<T> Meanwhile<T>(Func<T> work) => Meanwhile(() => Task.FromResult(work()));

    public Task Meanwhile(Action work) => Meanwhile(() =>
    {
        work();
        return true;
    });

    /// <summary>Waits for something outside, such as a server, while the game goes on.</summary>
    public Task<T> Meanwhile<T>(Func<Task<T>> work)
    {
        Interlocked.Increment(ref _errands);
        var task = RunsErrandsItself ? RunHere() : Task.Run(work);
        task.ContinueWith(_ => Interlocked.Decrement(ref _errands), TaskContinuationOptions.ExecuteSynchronously);
        return task;

        async Task<T> RunHere() => await work().ConfigureAwait(false);
    }

    /// <summary>Tells all who ask that the player left (minimised, asleep) or came back.</summary>
    public void SetFocus(bool focused)
    {
        if (_focused != focused)
        {
            _focused = focused;
            Speakers.IsPaused = !focused;
            if (focused)
            {
                // Whoever leaves does so at the time of the last step: a machine's sleep is noticed only when it is over.
                Clock.ReadMachine();
            }

            Input.CancelTouches();
            _focusListeners.Run();
        }
    }

    /// <summary>The first active object of this name.</summary>
    public Node? Find(string name) => FindActive(node => node.Name == name);

    /// <summary>The first active object with this tag.</summary>
    public Node? FindTagged(string tag) => FindActive(node => node.Tag == tag);

    /// <summary>The first component of a class on an active object.</summary>
    public T? Find<T>()
        where T : class
    {
        foreach (var root in _roots)
        {
            if (root.Find<T>(activeOnly: true) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    public List<T> FindAll<T>()
        where T : class => [.. _roots.SelectMany(static root => root.FindAll<T>(activeOnly: true))];

    internal void Register(Component component)
    {
        if (!component.HadFirstStep)
        {
            _newcomers.Add(component);
        }

        var kind = component.Kind;
        if (kind.Steps)
        {
            _steps.Add(component, component.StepOrder);
        }

        if (kind.LateSteps)
        {
            _lateSteps.Add(component);
        }

        if (kind.Animates)
        {
            _animations.Add(component);
        }

        if (kind.HearsFocus)
        {
            _focusListeners.Add(component);
        }
    }

    internal void Bury(EngineObject dead) => _dying.Add(dead);

    /// <summary>Ends the present scene and shows another one, which <paramref name="build"/> fills.</summary>
    internal void Replace(string name, Action<Node> build)
    {
        // The new scene comes first: whatever the old objects still make as they end belongs to it.
        var old = Scene.Root;
        Scene = new Scene(name, Node.MakeRoot(name));
        _roots = [Persistent, Scene.Root];
        old.DestroyChildren();
        TakeDeadApart();
        _focusListeners.Tidy();
        Guarded(() => build(Scene.Root), $"the scene \"{name}\"");
    }

    /// <summary>Destroys everything, so that no reference from outside finds it alive: what the dying make, too.</summary>
    private void End()
    {
        while (_roots.Any(static root => root.ChildCount > 0))
        {
            foreach (var root in _roots)
            {
                root.DestroyChildren();
            }

            TakeDeadApart();
        }
    }

    private static void Guarded(Action call, string what)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Log.Error(what, error);
        }
    }

    private Node? FindActive(Func<Node, bool> wanted)
    {
        foreach (var root in _roots)
        {
            if (root.FindActive(wanted) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    private void RunFirstSteps()
    {
        for (int i = 0, count = _newcomers.Count; i < count; i++)
        {
            var component = _newcomers[i];
            if (component.IsRunning && !component.HadFirstStep && !component.IsDestroyed)
            {
                component.HadFirstStep = true;
                component.Guarded(component.FirstStep, nameof(Component.FirstStep));
            }
        }

        _newcomers.RemoveAll(static component => component.HadFirstStep || !component.IsRunning);
    }

    private void TakeDeadApart()
    {
        for (var i = 0; i < _dying.Count; i++)
        {
            switch (_dying[i])
            {
                case Node node:
                    node.TakeApart();
                    break;
                case Component component:
                    component.TakeApart();
                    break;
            }
        }

        _dying.Clear();
    }
}

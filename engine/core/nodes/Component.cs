namespace LateInnings.Engine;

/// <summary>
/// Behaviour of a node. The engine calls, in this order: <see cref="Created"/> once, inside the line that makes or first
/// activates it; <see cref="SwitchedOn"/> at each activation; <see cref="FirstStep"/> once, in the next step phase;
/// <see cref="Step"/> and <see cref="LateStep"/> each step while it runs; <see cref="SwitchedOff"/>; <see cref="Destroyed"/>.
/// </summary>
public abstract class Component : EngineObject
{
    private bool _enabled = true;

    /// <summary>The object it belongs to.</summary>
    public Node Node { get; private set; } = null!;

    public string Name => Node.Name;

    /// <summary>Its own switch. A disabled component gets no step calls and draws nothing; its routines go on.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled != value)
            {
                _enabled = value;
                RefreshRunning();
            }
        }
    }

    /// <summary>Enabled, on an object that is active.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>
    /// Part of the world, active or not. Before that, while a layout or a copy is being put together, setters only take
    /// note and tell nobody.
    /// </summary>
    protected internal bool IsPlaced => Node is { IsPlaced: true };

    /// <summary>Step in which it last began to run: its first per-step call comes in a later one.</summary>
    internal long RunningSince { get; private set; }

    /// <summary>Changes with every switching on: tells the present entry in the world's lists from older ones.</summary>
    internal int Ticket { get; private set; }

    /// <summary>How many routines of this component are under way.</summary>
    internal int RoutineCount { get; set; }

    internal bool WasCreated { get; private set; }

    internal bool HadFirstStep { get; set; }

    internal ComponentKind Kind { get; private set; } = null!;

    /// <summary>
    /// When its per-step call comes among those of other classes: lower first, equal ones in the order of activation.
    /// Read when the component is switched on.
    /// </summary>
    protected internal virtual int StepOrder => 0;

    /// <summary>Starts a routine; it has run to its first wait when this returns.</summary>
    public Routine Run(IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, steps);
        if (IsDestroyed || !Node.IsActive)
        {
            Log.Warn($"{this} is switched off and can't start {steps.GetType().Name}");
            routine.Stop();
        }
        else
        {
            World.Current.Routines.Start(routine);
        }

        return routine;
    }

    /// <summary>Ends all routines of this component. The caller, if it is one of them, runs on to its next wait.</summary>
    public void StopRoutines()
    {
        if (RoutineCount > 0)
        {
            World.Current.Routines.StopAll(this);
        }
    }

    /// <summary>Calls the method after so many seconds of game time, even when the object is off by then.</summary>
    public DelayedCall After(float seconds, Action method) => World.Current.Calls.Add(this, method, seconds);

    /// <summary>Cancels the pending calls of one method, or all of this component.</summary>
    public void CancelCalls(Action? method = null) => World.Current.Calls.Cancel(this, method);

    public override void Destroy()
    {
        if (!IsDestroyed)
        {
            Die();
            World.Current.Bury(this);
        }
    }

    /// <summary>Another component of the same object, none when there is none.</summary>
    public T? Get<T>()
        where T : class => Node.Get<T>();

    public override string ToString() => $"{GetType().Name} of \"{Node?.Path}\"";

    // What the world tells a component. It overrides those that concern it; the others do nothing.
    protected internal virtual void Created()
    {
    }

    protected internal virtual void SwitchedOn()
    {
    }

    protected internal virtual void FirstStep()
    {
    }

    protected internal virtual void Step()
    {
    }

    protected internal virtual void LateStep()
    {
    }

    /// <summary>Movement for the eye, after all rules of the step.</summary>
    protected internal virtual void Animate()
    {
    }

    protected internal virtual void SwitchedOff()
    {
    }

    protected internal virtual void Destroyed()
    {
    }

    /// <summary>The window was minimised or the machine slept (false), or is back (true). Other windows don't matter.</summary>
    protected internal virtual void FocusChanged(bool focused)
    {
    }

    internal void Attach(Node node)
    {
        Node = node;
        Kind = ComponentKind.Of(GetType());
    }

    internal void CreateOnce()
    {
        if (!WasCreated && !IsDestroyed)
        {
            WasCreated = true;
            Guarded(Created, nameof(Created));
        }
    }

    /// <summary>Brings <see cref="IsRunning"/> in line with the switches and tells the component.</summary>
    internal void RefreshRunning()
    {
        var running = WasCreated && _enabled && !IsDestroyed && Node.IsActive;
        if (running == IsRunning)
        {
            return;
        }

        IsRunning = running;
        if (running)
        {
            RunningSince = Clock.StepNumber;
            Ticket++;
            World.Current.Register(this);
            Guarded(SwitchedOn, nameof(SwitchedOn));
        }
        else
        {
            Guarded(SwitchedOff, nameof(SwitchedOff));
        }
    }

    internal void Die()
    {
        IsDestroyed = true;
        StopRoutines();
    }

    internal void TakeApart()
    {
        RefreshRunning();
        if (WasCreated)
        {
            WasCreated = false;
            Guarded(Destroyed, nameof(Destroyed));
        }

        Node.Forget(this);
    }

    internal void Guarded(Action call, string what)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Log.Error($"{what} of {this}", error);
        }
    }
}

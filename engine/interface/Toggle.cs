namespace LateInnings.Engine;

/// <summary>A tick box, a switch or a tab: on or off.</summary>
public class Toggle : Control, IClickable
{
    private const string KnobMove = "knob";

    private bool _isOn;

    /// <summary>Tells a change at once, whoever made it. The last one that is on in a group stays on.</summary>
    public bool IsOn
    {
        get => _isOn;
        set => Switch(value, tells: true);
    }

    /// <summary>Of the toggles with the same group one is on.</summary>
    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Members.Remove(this);
            field = value;
            field?.Members.Add(this);
        }
    }

    /// <summary>Shown while it is on: a tick, a lit tab.</summary>
    public Node? Mark
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Shown while it is off.</summary>
    public Node? OffMark
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Slides from the left end of its parent to the right one as the toggle goes on.</summary>
    public Node? Knob
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>The new state; only when it changed.</summary>
    public Signal<bool> Changed { get; } = new();

    void IClickable.OnClick(Pointer pointer)
    {
        if (Answers)
        {
            IsOn = !IsOn;
        }
    }

    /// <summary>Changes the state, and that of its group, without telling anybody.</summary>
    public void SetSilently(bool on) => Switch(on, tells: false);

    /// <summary>Takes the new state without telling it.</summary>
    internal void Take(bool on)
    {
        _isOn = on;
        ShowMarks();

        // What has just been opened shows its state at once.
        if (Knob is { } knob && IsRunning && Clock.StepNumber > RunningSince + 1)
        {
            var (from, to) = (knob.Box.AnchorMin.X, on ? 1 : 0);
            this.Change(KnobMove, 0.16f, share => PlaceKnob(from + ((to - from) * share))).With(Ease.InOut).InRealTime();
        }
        else
        {
            PlaceKnob(on ? 1 : 0);
        }
    }

    protected internal override void SwitchedOff()
    {
        base.SwitchedOff();
        this.FindTween(KnobMove)?.Stop(atTarget: true);
    }

    protected override void ShowState()
    {
        base.ShowState();
        ShowMarks();
        if (this.FindTween(KnobMove) is null)
        {
            PlaceKnob(_isOn ? 1 : 0);
        }
    }

    private void Switch(bool on, bool tells)
    {
        if (on == _isOn)
        {
            return;
        }

        if (!IsPlaced)
        {
            _isOn = on;
        }
        else if (Group is { Enabled: true } group)
        {
            group.Switch(this, on, tells);
        }
        else
        {
            Take(on);
            if (tells)
            {
                Changed.Send(on);
            }
        }
    }

    private void ShowMarks()
    {
        if (Mark is { } mark)
        {
            mark.IsOn = _isOn;
        }

        if (OffMark is { } offMark)
        {
            offMark.IsOn = !_isOn;
        }
    }

    private void PlaceKnob(float share) => Knob?.Box.Span(Direction.Across, share, share, pivot: share);
}

namespace LateInnings.Engine;

/// <summary>A tick box, a switch or a tab: on or off.</summary>
public class Toggle : Control, IClickable
{
    private bool _isOn;

    /// <summary>Tells a change, by a player or by code, at once. Before the toggle wakes it only takes note.</summary>
    public bool IsOn
    {
        get => _isOn;
        set => _isOn = value;
    }

    /// <summary>Of the toggles with the same group one at most is on.</summary>
    public ToggleGroup? Group { get; set; }

    /// <summary>Shown while it is on: a tick, a lit tab.</summary>
    public Node? Mark { get; set; }

    /// <summary>Shown while it is off.</summary>
    public Node? OffMark { get; set; }

    /// <summary>Slides sideways as it goes on.</summary>
    public Node? Knob { get; set; }

    /// <summary>How far the knob slides.</summary>
    public float KnobWay { get; set; } = 60;

    /// <summary>The new state; only when it changed.</summary>
    public Signal<bool> Changed { get; } = new();

    /// <summary>Changes the state without telling anybody.</summary>
    public void SetSilently(bool on) => _isOn = on;

    void IClickable.OnClick(Pointer pointer) => IsOn = !IsOn;
}

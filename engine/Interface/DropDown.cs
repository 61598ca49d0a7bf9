namespace LateInnings.Engine;

/// <summary>One of several choices, in a list that opens on a click.</summary>
public class DropDown : Control
{
    private int _choice;

    public List<string> Choices { get; set; } = [];

    /// <summary>Setting it by code tells nobody.</summary>
    public int Choice
    {
        get => _choice;
        set => _choice = value;
    }

    /// <summary>The list: shown while open.</summary>
    public Node? List { get; set; }

    /// <summary>A row of the list with a toggle or button and a text: copied for every choice.</summary>
    public Node? Row { get; set; }

    public bool IsOpen { get; private set; }

    /// <summary>The player chose another one.</summary>
    public Signal<int> Changed { get; } = new();

    public void Open() => IsOpen = true;

    public void Close() => IsOpen = false;
}

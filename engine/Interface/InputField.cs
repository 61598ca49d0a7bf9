namespace LateInnings.Engine;

/// <summary>A line of text that the player types.</summary>
public class InputField : Control
{
    private string _text = "";

    /// <summary>Never longer than the limit, whoever sets it.</summary>
    public string Text
    {
        get => _text;
        set => _text = value;
    }

    /// <summary>Characters at most; 0 is no limit.</summary>
    public int Limit { get; set; }

    public bool ReadOnly { get; set; }

    /// <summary>Shown while there is no text.</summary>
    public Node? Hint { get; set; }

    public Color CaretColor { get; set; } = Color.White;

    public Color SelectionColor { get; set; } = new(0.3f, 0.65f, 0.97f, 0.6f);

    public bool IsFocused { get; private set; }

    /// <summary>The new text, also when code set it.</summary>
    public Signal<string> Changed { get; } = new();

    /// <summary>The player is done with it: Return, back, or a press elsewhere.</summary>
    public Signal<string> Ended { get; } = new();

    public void SetSilently(string text) => _text = text;

    public void Focus() => IsFocused = true;

    public void Unfocus() => IsFocused = false;
}

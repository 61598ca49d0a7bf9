using System.Numerics;

namespace LateInnings.Engine;

/// <summary>A line of text that the player types.</summary>
public class InputField : Control, IClickable
{
    private const double BlinkTime = 0.5;
    private const double DoubleClickTime = 0.35;

    private readonly TextEditor _editor = new();
    private CaretView? _caretView;
    private string _composition = "";
    private float _shift;
    private double _lastInput;
    private double _lastClick = double.NegativeInfinity;

    /// <summary>Never longer than the limit, whoever sets it.</summary>
    public string Text
    {
        get => _editor.Text;
        set
        {
            var before = Text;
            _editor.Set(value ?? "");
            ShowChange(before);
        }
    }

    /// <summary>Characters at most; 0 is no limit.</summary>
    public int Limit
    {
        get => _editor.Limit;
        set => _editor.Limit = value;
    }

    /// <summary>Changes what is typed or pasted before it counts against the limit.</summary>
    public Func<string, string>? Filter
    {
        get => _editor.Filter;
        set => _editor.Filter = value;
    }

    /// <summary>Can be selected and copied, not changed.</summary>
    public bool ReadOnly { get; set; }

    /// <summary>Shows the text. One that is longer than its object runs through it: mask the parent.</summary>
    public Label? Label { get; set; }

    /// <summary>Shown while there is no text.</summary>
    public Node? Hint { get; set; }

    public Sprite? FocusedSprite
    {
        get;
        set => Set(ref field, value);
    }

    public Color CaretColor { get; set; } = Color.White;

    /// <summary>What is typed goes here.</summary>
    public bool IsFocused { get; private set; }

    /// <summary>The new text, also when code set it.</summary>
    public Signal<string> Changed { get; } = new();

    /// <summary>Return was pressed: the player wants it sent.</summary>
    public Signal<string> Submitted { get; } = new();

    /// <summary>The player is done with it: Return, back, a press elsewhere.</summary>
    public Signal<string> Ended { get; } = new();

    /// <summary>Keys belong to the focused field before anybody else asks for them.</summary>
    protected internal override int StepOrder => -1000;

    protected override Sprite? StateSprite => base.StateSprite ?? (IsFocused ? FocusedSprite : null);

    void IClickable.OnClick(Pointer pointer)
    {
        if (!Answers)
        {
            return;
        }

        Focus();
        TakeComposition();
        if (Clock.Real - _lastClick < DoubleClickTime)
        {
            _editor.Select(0, Text.Length);
        }
        else if (Label is not null)
        {
            var index = FindIndex(pointer.Position);
            _editor.Select(index, index);
        }

        _lastClick = Clock.Real;
        ShowText();
    }

    public void SetSilently(string text)
    {
        _editor.Set(text);
        ShowChange(Text);
    }

    /// <summary>Takes what is typed from now on, with the caret at the end.</summary>
    public void Focus()
    {
        if (IsFocused || !IsRunning || !Interactable)
        {
            return;
        }

        IsFocused = true;
        Pointers.Current.Selected = Node;
        _editor.Select(Text.Length, Text.Length);
        ShowPicture();
        ShowText();
        TellArea();
    }

    /// <summary>Ends typing.</summary>
    public void Unfocus()
    {
        if (!IsFocused)
        {
            return;
        }

        IsFocused = false;
        _lastClick = double.NegativeInfinity;
        TouchInput.Current.TextArea = null;
        ShowPicture();
        TakeComposition();
        Ended.Send(Text);
    }

    protected internal override void Created()
    {
        base.Created();
        _editor.Set(Text);
        ShowText();
    }

    protected internal override void SwitchedOff()
    {
        base.SwitchedOff();
        Unfocus();
    }

    protected internal override void Step()
    {
        if (!IsFocused)
        {
            return;
        }

        var input = TouchInput.Current;
        if (!ReferenceEquals(Pointers.Current.Selected, Node) || !Interactable)
        {
            Unfocus();
            return;
        }

        Read(input);
        if (input.TakeReturn())
        {
            Submitted.Send(Text);
            Unfocus();
        }
        else if (input.TakeBack())
        {
            Unfocus();
        }
        else
        {
            ShowCaret();
            TellArea();
        }
    }

    /// <summary>What is still being composed when the player clicks elsewhere was meant, too.</summary>
    private void TakeComposition()
    {
        var (before, composed) = (Text, _composition);
        _composition = "";
        if (composed.Length > 0)
        {
            _editor.Insert(composed);
            TouchInput.Current.Compose("", 0);
        }

        ShowChange(before);
    }

    private void Read(TouchInput input)
    {
        var before = Text;

        // While an input method is composing, the keys are its own.
        for (var i = 0; i < input.Keys.Count && _composition.Length == 0; i++)
        {
            _editor.Press(input.Keys[i], ReadOnly);
        }

        if (input.TypedText.Length > 0 && !ReadOnly)
        {
            _editor.Insert(input.TypedText);
        }

        if (input.Keys.Count > 0 || input.TypedText.Length > 0 || input.Composition != _composition)
        {
            _composition = ReadOnly ? "" : input.Composition;
            ShowChange(before);
        }
    }

    private void ShowChange(string before)
    {
        if (IsPlaced)
        {
            ShowText();
            if (Text != before)
            {
                Changed.Send(Text);
            }
        }
    }

    private void ShowText()
    {
        Hint?.IsOn = Text.Length + _composition.Length == 0;
        if (Label is not { } label)
        {
            return;
        }

        // A player's text is shown as it is, marks and all.
        label.ReadsTags = false;
        label.Text = Text.Insert(_editor.Caret, _composition);
        _lastInput = Clock.Real;
        ShowCaret();
        KeepCaretInView(label);
    }

    private void ShowCaret()
    {
        if (Label is not { } label || (!IsFocused && _caretView is null))
        {
            return;
        }

        _caretView ??= label.Node.GetOrAdd<CaretView>();
        var caret = _editor.Caret;
        var visible = IsFocused && (Clock.Real - _lastInput) % (2 * BlinkTime) < BlinkTime;
        _caretView.Color = CaretColor;
        _caretView.Caret = visible ? caret + Math.Min(TouchInput.Current.CompositionCaret, _composition.Length) : -1;
        _caretView.Selection = IsFocused ? (_editor.Start, _editor.End) : default;
        _caretView.Composition = (caret, caret + _composition.Length);
    }

    /// <summary>Shifts a text that is longer than its object; at rest its beginning shows.</summary>
    private void KeepCaretInView(Label label)
    {
        var box = label.Node.Box;
        var caret = label.GetCharacterPlace(_editor.Caret + _composition.Length).X - box.LocalMin.X;
        var shift = IsFocused ? MathF.Max(MathF.Min(_shift, MathF.Min(0, box.Width - CaretView.Thickness - caret)), -caret) : 0;
        box.Place += new Vector2(shift - _shift, 0);
        _shift = shift;
    }

    private int FindIndex(Vector2 pixel)
    {
        var at = Label!.Node.PixelToLocal(pixel).X;
        var index = 0;
        while (index < Text.Length)
        {
            var next = _editor.After(index);
            if (at < (Label.GetCharacterPlace(index).X + Label.GetCharacterPlace(next).X) / 2)
            {
                break;
            }

            index = next;
        }

        return index;
    }

    /// <summary>Tells the program where the text is, and in it the word that is being composed.</summary>
    private void TellArea()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        Node.Box.GetCorners(corners);
        var corner = Phone.ToPixel(corners[0]);
        var caret = Label is { } label
            ? Phone.ToPixel(label.Node.ToWorldPoint(new(label.GetCharacterPlace(_editor.Caret), 0))).X - corner.X
            : 0;
        TouchInput.Current.TextArea = ReadOnly ? null : (corner, Phone.ToPixel(corners[2]) - corner, caret);
    }
}

using System.Numerics;

namespace LateInnings.Engine;

/// <summary>One of several choices, from a list that opens on a click above everything on the canvas.</summary>
public class DropDown : Control, IClickable
{
    /// <summary>What an open list keeps free at the edge of the screen.</summary>
    private const float ScreenMargin = 32;

    private Node? _opened;

    public List<string> Choices
    {
        get;
        set
        {
            field = value;
            ShowCaption();
        }
    } = [];

    /// <summary>Its place among the choices. Setting it by code tells nobody.</summary>
    public int Choice
    {
        get;
        set
        {
            field = value;
            ShowCaption();
        }
    }

    /// <summary>Shows the present choice.</summary>
    public Label? Caption { get; set; }

    public ChoiceList? List { get; set; }

    /// <summary>Shown while the list is open.</summary>
    public Sprite? OpenSprite { get; set; }

    public bool IsOpen => _opened != null;

    /// <summary>The player chose another one.</summary>
    public Signal<int> Changed { get; } = new();

    /// <summary>The back key closes the list before it closes anything else.</summary>
    protected internal override int StepOrder => -1000;

    protected override Sprite? StateSprite => base.StateSprite ?? (IsOpen ? OpenSprite : null);

    void IClickable.OnClick(Pointer pointer)
    {
        if (Answers)
        {
            Open();
        }
    }

    public void Open()
    {
        if (IsOpen || List is not { } list || Node.FindAbove<Canvas>() is not { } canvas)
        {
            return;
        }

        // A press beside the list closes it and does nothing else.
        _opened = new Node("choices", canvas.Node);
        _opened.Box.Fill();
        _opened.Add<Image>().Color = Color.Clear;
        _opened.Add<TouchArea>().Pressed.Add(_ => Close(), this);

        var (size, place, scale) = (list.Node.Box.Size, list.Node.Position, list.Node.WorldScale);
        var shown = list.Node.Copy(_opened);
        shown.Box.AnchorMin = shown.Box.AnchorMax = new Vector2(0.5f);
        shown.Box.Size = size;
        (shown.Position, shown.WorldScale) = (place, scale);
        shown.IsOn = true;
        shown.Get<ChoiceList>()!.Fill(Choices, Choice, Pick);
        KeepInView(shown, canvas.Node);
        scale = shown.LocalScale;
        shown.LocalScale *= 0.9f;
        shown.ScaleTo(scale, 0.16f).With(Ease.BackOut).InRealTime();
        ShowPicture();
    }

    public void Close()
    {
        _opened?.Destroy();
        _opened = null;
        ShowPicture();
    }

    protected internal override void Created()
    {
        base.Created();
        ShowCaption();
    }

    protected internal override void SwitchedOff()
    {
        base.SwitchedOff();
        Close();
    }

    protected internal override void Step()
    {
        if (IsOpen && TouchInput.Current.TakeBack())
        {
            Close();
        }
    }

    /// <summary>A list without room below the button opens above it, as far as the canvas lets it.</summary>
    private void KeepInView(Node list, Node canvas)
    {
        list.ArrangeNow();
        var foot = list.LocalPosition.Y + (list.Box.LocalMin.Y * list.LocalScale.Y);
        var head = foot + (list.Box.Height * list.LocalScale.Y);
        if (foot >= canvas.Box.LocalMin.Y + ScreenMargin)
        {
            return;
        }

        var buttonTop = Node.Position.Y + ((Node.Box.LocalMin.Y + Node.Box.Height) * Node.WorldScale.Y);
        var above = ((buttonTop - list.Position.Y) / canvas.WorldScale.Y) + list.LocalPosition.Y - foot;
        var room = canvas.Box.LocalMin.Y + canvas.Box.Height - ScreenMargin - head;
        list.Box.Place += new Vector2(0, Math.Min(above, room));
    }

    private void Pick(int choice)
    {
        Close();
        if (choice != Choice)
        {
            Choice = choice;
            Changed.Send(choice);
        }
    }

    private void ShowCaption()
    {
        if (IsPlaced && Choices.Count > 0)
        {
            Caption?.Text = Choice >= 0 && Choice < Choices.Count ? Choices[Choice] : "";
        }
    }
}

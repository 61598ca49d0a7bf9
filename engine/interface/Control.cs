using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// What all elements have in common that a player can operate: whether they answer, and a look that follows their state.
/// The sprite and colours that a layout or code gave them stay untouched beneath that look.
/// </summary>
public abstract class Control : Component, IPressable
{
    private const string FaceMove = "face";

    private bool _isHeld;

    /// <summary>Whether it answers. One that doesn't shows it, and still keeps touches from what lies below.</summary>
    public bool Interactable
    {
        get;
        set => Set(ref field, value);
    } = true;

    /// <summary>The picture that shows the state; without one, that of its own object.</summary>
    public Image? Picture
    {
        get;
        set => Set(ref field, value);
    }

    public Sprite? PressedSprite
    {
        get;
        set => Set(ref field, value);
    }

    public Sprite? DisabledSprite
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>The object that holds text and icon: it goes down with a press, and pales when disabled.</summary>
    public Node? Face
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>How far the face goes down.</summary>
    public float Depth { get; set; } = 4;

    /// <summary>How far the face is down at present.</summary>
    public float Sunk { get; set; }

    /// <summary>Colour of the face's texts while disabled; none leaves them.</summary>
    public Color? DisabledTextColor
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Colour of those texts' outlines.</summary>
    public Color? DisabledOutlineColor
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>How much of the face's pictures is left while disabled.</summary>
    public float DisabledIconAlpha
    {
        get;
        set => Set(ref field, value);
    } = 1;

    /// <summary>A finger that went down on it has not left it.</summary>
    public bool IsPressed { get; private set; }

    /// <summary>What stands in for the picture's own sprite in the present state.</summary>
    protected virtual Sprite? StateSprite => !Interactable ? DisabledSprite : IsPressed ? PressedSprite : null;

    /// <summary>It answers now: no group above forbids it.</summary>
    protected bool Answers => Interactable && Group.Allows(Node);

    void IPressable.OnPress(Pointer pointer)
    {
        if (Answers)
        {
            _isHeld = true;
            ShowPressed(true);
            OnPress(pointer);
        }
    }

    void IPressable.OnRelease(Pointer pointer)
    {
        if (_isHeld)
        {
            _isHeld = false;
            ShowPressed(false);
            OnRelease(pointer);
        }
    }

    void IPressable.OnSlip(Pointer pointer) => ShowPressed(_isHeld && pointer.IsInside);

    protected internal override void Created()
    {
        MoveFace(0);
        ShowState();
    }

    protected internal override void SwitchedOff()
    {
        _isHeld = false;
        ShowPressed(false);
        this.FindTween(FaceMove)?.Stop();
        MoveFace(0);
    }

    // For controls that do more than look pressed.
    protected virtual void OnPress(Pointer pointer)
    {
    }

    protected virtual void OnRelease(Pointer pointer)
    {
    }

    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            if (IsPlaced)
            {
                ShowState();
            }
        }
    }

    /// <summary>Brings the look in line with the state.</summary>
    protected virtual void ShowState()
    {
        ShowPicture();
        foreach (var visual in Face?.FindAll<Visual>() ?? [])
        {
            Pale(visual);
        }
    }

    protected void ShowPicture()
    {
        if ((Picture ?? Get<Image>()) is { } picture)
        {
            picture.StandIn = StateSprite;
        }
    }

    private void Pale(Visual visual)
    {
        if (visual is Label label)
        {
            label.StandInColor = Interactable ? null : DisabledTextColor;
            label.StandInOutline = Interactable ? null : DisabledOutlineColor;
        }
        else
        {
            var pale = !Interactable && DisabledIconAlpha != 1;
            visual.StandInColor = pale ? visual.Color.WithAlpha(visual.Alpha * DisabledIconAlpha) : null;
        }
    }

    private void ShowPressed(bool pressed)
    {
        if (pressed == IsPressed)
        {
            return;
        }

        IsPressed = pressed;
        ShowPicture();
        var (from, to) = (Sunk, pressed ? Depth : 0);
        this.Change(FaceMove, pressed ? 0.06f : 0.12f, share => MoveFace(from + ((to - from) * share)))
            .With(pressed ? Ease.Out : Ease.BackOut)
            .InRealTime();
    }

    private void MoveFace(float depth)
    {
        if (Face is { } face && depth != Sunk)
        {
            face.LocalPosition -= new Vector3(0, depth - Sunk, 0);
        }

        Sunk = depth;
    }
}

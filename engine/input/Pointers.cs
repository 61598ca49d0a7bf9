using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// Tells the elements of the interface what the fingers do. Of each kind of event the nearest object that answers it
/// hears, from the touched element upwards, and there all components that do: a button's sound as well as the button.
/// </summary>
public sealed class Pointers
{
    /// <summary>Seconds, and pixels of a mouse's way, at most between the two presses of a double click.</summary>
    public const double DoubleClickTime = 0.4;
    internal const float DoubleClickSlip = 16;

    /// <summary>Steps in which nobody notices what has come to where he is about to tap.</summary>
    internal const int StepsToNotice = 48;

    /// <summary>
    /// Seconds after which a finger that goes on tapping means what it meets now, and what it has clicked before and comes back to.
    /// </summary>
    private const double TimeToNotice = 1, TimeToNoticeReturn = 2;

    /// <summary>
    /// Steps without a turn of the wheel after which the next one is another swipe. Steps, as a machine that is busy for a moment
    /// takes none: what two fingers did meanwhile comes at once after it.
    /// </summary>
    private const int StepsBetweenSwipes = 12;

    private readonly TouchInput _input;
    private readonly ElementFinder _finder = new();
    private readonly List<Pointer> _pointers = [];
    private Pointer? _wheel;
    private bool _turnsByNotches;
    private long _lastTurn;

    /// <summary>The last press that may have changed the screen, and the step in which it did: a click's last.</summary>
    private (Node? Clicked, Vector2 Position, double Time, long Step) _lastPress;

    /// <summary>When a finger came down last, whatever it met.</summary>
    private double _lastTap = double.NegativeInfinity;

    /// <summary>What takes a double click as one and was clicked last.</summary>
    private Node? _lastTakenAsOne;

    internal Pointers(TouchInput input) => _input = input;

    public static Pointers Current => World.Current.Pointers;

    /// <summary>Pixels that a finger may slip before a press becomes a drag: half a centimetre.</summary>
    public int DragThreshold { get; set; } = (int)(0.5f * Phone.Dpi / 2.54f);

    /// <summary>The control that was pressed last; none after a press beside all controls.</summary>
    public Node? Selected { get; set; }

    /// <summary>Whether this finger lies on an element of the interface that takes touches.</summary>
    public bool IsOverElement(int finger) => Find(finger) is { } pointer && _finder.FindTop(pointer.Position) is not null;

    /// <summary>The element that a touch at this pixel would meet.</summary>
    public Node? ElementAt(Vector2 pixel) => _finder.FindTop(pixel);

    /// <summary>All elements at a pixel that take touches, the topmost first.</summary>
    public List<Node> ElementsUnder(Vector2 pixel) => _finder.FindAll(pixel);

    /// <summary>The way of a finger that is on the screen, or left it in this step. Each press has one of its own.</summary>
    public Pointer? Find(int finger)
    {
        foreach (var pointer in _pointers)
        {
            if (pointer.Finger == finger)
            {
                return pointer;
            }
        }

        return null;
    }

    /// <summary>The player has pressed or clicked something in this step: what changes now was called by him.</summary>
    internal bool HasActed => _lastPress.Step == Clock.StepNumber;

    /// <summary>Tells what the fingers did in this step.</summary>
    internal void Run()
    {
        _pointers.RemoveAll(static pointer => pointer.HasEnded);
        for (var i = 0; i < _input.Touches.Count; i++)
        {
            Follow(_input.Touches[i]);
        }

        if (_input.WheelTurn != default)
        {
            var pointer = FollowWheel(_input.WheelTurn);
            pointer.Position = _input.MousePosition;
            pointer.Target = _finder.FindTop(pointer.Position);
            Tell<IWheelable>(FindAbove<IWheelable>(pointer.Target), pointer, static (target, pointer) => target.OnWheel(pointer));
        }
    }

    internal static void PassOn(Pointer pointer)
    {
        pointer.Dragged = FindAbove<IDraggable>(pointer.Dragged?.Parent);
        Tell<IDraggable>(pointer.Dragged, pointer, static (target, pointer) => target.OnBeginDrag(pointer));
    }

    private static Node? FindAbove<T>(Node? node)
        where T : class
    {
        while (node is not null && !Answers<T>(node))
        {
            node = node.Parent;
        }

        return node;
    }

    private static bool Answers<T>(Node node)
        where T : class
    {
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is T && node.Components[i].IsRunning)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Tells all components of an object that answer, whatever they do to each other meanwhile.</summary>
    private static void Tell<T>(Node? node, Pointer pointer, Action<T, Pointer> tell)
        where T : class
    {
        for (var i = 0; i < node?.Components.Count; i++)
        {
            var component = node.Components[i];
            if (component is not T target || !component.IsRunning || component.IsDestroyed)
            {
                continue;
            }

            try
            {
                tell(target, pointer);
            }
            catch (Exception error)
            {
                Log.Error($"a touch of {component}", error);
            }
        }
    }

    /// <summary>Each notch of a wheel is a turn of its own; the bits of a notch that a trackpad sends are one swipe.</summary>
    private Pointer FollowWheel(Vector2 turn)
    {
        var isNotch = turn.X == MathF.Round(turn.X) && turn.Y == MathF.Round(turn.Y);
        if (_wheel is null || Clock.StepNumber - _lastTurn > StepsBetweenSwipes || (isNotch && _turnsByNotches))
        {
            (_wheel, _turnsByNotches) = (new Pointer(-1, _input.MousePosition), isNotch);
        }

        _turnsByNotches &= isNotch;
        _lastTurn = Clock.StepNumber;
        _wheel.Wheel = turn;
        _wheel.WheelWay += turn;
        return _wheel;
    }

    private void Follow(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began)
        {
            Press(touch);
            return;
        }

        if (Find(touch.Finger) is not { } pointer)
        {
            return;
        }

        (pointer.Position, pointer.Change) = (touch.Position, touch.Change);
        if (touch.Change != default)
        {
            Slip(pointer);
            Drag(pointer);
        }

        if (!touch.IsDown)
        {
            Release(pointer, mayClick: touch.Phase == TouchPhase.Ended);
        }
    }

    private void Press(Touch touch)
    {
        var pointer = new Pointer(touch.Finger, touch.Position);
        _pointers.Add(pointer);
        pointer.Target = _finder.FindTop(pointer.Position);
        pointer.Clicked = FindClicked(pointer);
        pointer.Pressed = FindAbove<IPressable>(pointer.Target);
        pointer.Dragged = FindAbove<IDraggable>(pointer.Target);
        Selected = FindAbove<Control>(pointer.Target);
        Tell<IDraggable>(pointer.Dragged, pointer, static (target, pointer) => target.OnGrab(pointer));
        Tell<IPressable>(pointer.Pressed, pointer, static (target, pointer) => target.OnPress(pointer));
    }

    /// <summary>
    /// Many people double-click. When the first click has changed the screen, the second isn't meant for what it meets there.
    /// </summary>
    private Node? FindClicked(Pointer pointer)
    {
        var (clicked, last, now) = (FindAbove<IClickable>(pointer.Target), _lastPress, Clock.Real);
        var stays = Vector2.Distance(pointer.Position, last.Position) <= SlipOf(pointer);
        var goesOn = stays && now - _lastTap <= DoubleClickTime;
        var isSecond = goesOn && now - last.Time <= DoubleClickTime;
        _lastTap = now;

        // What covers a button for a moment, while its request is under way or a screen fades away, doesn't make it new for the
        // next tap. Whatever else isn't clicked may follow the fingers by itself, and have changed the screen.
        if (clicked is null && (isSecond || (pointer.Target is { } target && Answers<IFleeting>(target))))
        {
            return null;
        }

        var isSame = ReferenceEquals(clicked, last.Clicked);
        if (clicked?.Get<Button>() is { TakesDoubleClickAsOne: true } price)
        {
            if (isSame ? isSecond : !IsMeant(price, stays, goesOn))
            {
                return null;
            }

            _lastTakenAsOne = clicked;
        }

        _lastPress = (clicked, pointer.Position, now, Clock.StepNumber);
        return isSecond && !isSame ? null : clicked;
    }

    /// <summary>How far apart two taps at one place may lie: a mouse rests between them, a finger comes down anew.</summary>
    private float SlipOf(Pointer pointer) => pointer.Finger == TouchInput.Mouse ? DoubleClickSlip : DragThreshold;

    /// <summary>Whether the player has had time to see what costs something where he taps now.</summary>
    private bool IsMeant(Button price, bool stays, bool goesOn)
    {
        // A finger that stays where it was doesn't mean what its last click has opened there.
        var isOpened = price.RunningSince >= _lastPress.Step && Clock.StepNumber - _lastPress.Step < StepsToNotice;
        if (!price.IsNoticed || (isOpened && stays && !price.IsExpected))
        {
            return false;
        }

        // Who taps his way through a scene doesn't notice at once that it is over. Who goes on for longer means what he meets:
        // a button that stayed dead while he hammers it would seem broken.
        var timeToNotice = ReferenceEquals(price.Node, _lastTakenAsOne) ? TimeToNoticeReturn : TimeToNotice;
        return !goesOn || Clock.Real - _lastPress.Time > timeToNotice;
    }

    private static void Slip(Pointer pointer)
    {
        if (pointer.Pressed is { HasBox: true } pressed)
        {
            var inside = pressed.Box.Contains(pressed.PixelToLocal(pointer.Position));
            if (inside != pointer.IsInside)
            {
                pointer.IsInside = inside;
                Tell<IPressable>(pressed, pointer, static (target, pointer) => target.OnSlip(pointer));
            }
        }
    }

    private void Drag(Pointer pointer)
    {
        if (!pointer.IsDragging)
        {
            if (pointer.Dragged is null || !IsFarEnough(pointer))
            {
                return;
            }

            pointer.IsDragging = true;
            pointer.Clicked = null;
            if (!ReferenceEquals(pointer.Pressed, pointer.Dragged))
            {
                LetGo(pointer);
            }

            Tell<IDraggable>(pointer.Dragged, pointer, static (target, pointer) => target.OnBeginDrag(pointer));
        }

        HandOn(pointer);
        Tell<IDraggable>(pointer.Dragged, pointer, static (target, pointer) => target.OnDrag(pointer));
    }

    private bool IsFarEnough(Pointer pointer) =>
        pointer.Dragged?.Get<IDraggable>() is { DragsAtOnce: true }
        || Vector2.Distance(pointer.Position, pointer.PressPosition) > DragThreshold;

    /// <summary>What was disabled in the middle of its drag leaves the rest to whatever it lies in.</summary>
    private static void HandOn(Pointer pointer)
    {
        if (pointer.Dragged is { IsActive: true } node && !Answers<IDraggable>(node))
        {
            PassOn(pointer);
        }
    }

    private static void LetGo(Pointer pointer)
    {
        Tell<IPressable>(pointer.Pressed, pointer, static (target, pointer) => target.OnRelease(pointer));
        pointer.Pressed = null;
    }

    private void Release(Pointer pointer, bool mayClick)
    {
        pointer.HasEnded = true;
        if (Vector2.Distance(pointer.Position, pointer.PressPosition) > SlipOf(pointer))
        {
            _lastTap = double.NegativeInfinity; // that was no click, so the next one isn't its second
        }

        LetGo(pointer);
        if (mayClick && pointer.Clicked is { } clicked
            && ReferenceEquals(clicked, FindAbove<IClickable>(_finder.FindTop(pointer.Position))))
        {
            _lastPress.Step = Clock.StepNumber;
            Tell<IClickable>(clicked, pointer, static (target, pointer) => target.OnClick(pointer));
        }

        if (pointer.IsDragging)
        {
            HandOn(pointer);
            Tell<IDraggable>(pointer.Dragged, pointer, static (target, pointer) => target.OnEndDrag(pointer));
        }
    }
}

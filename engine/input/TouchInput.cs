using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// Fingers, keys and typed text. The program feeds it between steps, on the game's thread; within a step all readers see
/// the same. Places are pixels of the phone's screen, from its lower left corner.
/// </summary>
public sealed class TouchInput
{
    /// <summary>The mouse's left button is the first finger; real ones count on from here.</summary>
    public const int Mouse = 0;

    private readonly Predicate<Event> _apply;
    private readonly List<Event> _events = [];
    private readonly List<Touch> _touches = [];
    private readonly List<KeyPress> _coming = [];
    private readonly List<KeyPress> _keys = [];
    private string _comingText = "";
    private Vector2 _comingWheel;
    private bool _back;
    private bool _return;

    internal TouchInput() => _apply = Apply;

    private enum EventKind
    {
        Press,
        Move,
        Release,
        Cancel,
    }

    public static TouchInput Current => World.Current.Input;

    /// <summary>All fingers on the screen, and those that left it in this step, in the order in which they came.</summary>
    public IReadOnlyList<Touch> Touches => _touches;

    /// <summary>Whether a second finger counts while one is down.</summary>
    public bool MultiTouch { get; set; } = true;

    /// <summary>Where the mouse is, pressed or not; with fingers, where the first one was last.</summary>
    public Vector2 MousePosition { get; private set; }

    /// <summary>The left mouse button, or the first finger, is down.</summary>
    public bool IsMouseDown => _touches.Count > 0 && _touches[0].IsDown;

    /// <summary>It went down in this step.</summary>
    public bool IsMousePressed => _touches.Count > 0 && _touches[0].Phase == TouchPhase.Began;

    /// <summary>It was let go in this step.</summary>
    public bool IsMouseReleased => _touches.Count > 0 && _touches[0].Phase == TouchPhase.Ended;

    /// <summary>How far the wheel turned in this step: notches to the right and up.</summary>
    public Vector2 WheelTurn { get; private set; }

    /// <summary>What was typed in this step.</summary>
    public string TypedText { get; private set; } = "";

    /// <summary>What an input method shows before it settles on its characters, as in East Asian languages.</summary>
    public string Composition { get; private set; } = "";

    /// <summary>Where in the composition its caret stands.</summary>
    public int CompositionCaret { get; private set; }

    /// <summary>The keys that went down in this step, but for those that somebody used up.</summary>
    public IReadOnlyList<KeyPress> Keys => _keys;

    /// <summary>
    /// Where text is being typed: lower left corner, size, and how far from the left the caret stands; none when nobody reads it.
    /// The program opens and closes the system's input method by it.
    /// </summary>
    public (Vector2 Corner, Vector2 Size, float Caret)? TextArea { get; set; }

    /// <summary>The back key went down in this step and nobody has used it up.</summary>
    public bool IsBackWaiting => _back;

    public void Press(int finger, Vector2 pixel) => _events.Add(new Event(EventKind.Press, finger, pixel));

    public void Move(int finger, Vector2 pixel) => _events.Add(new Event(EventKind.Move, finger, pixel));

    public void Release(int finger, Vector2 pixel) => _events.Add(new Event(EventKind.Release, finger, pixel));

    /// <summary>The system takes a touch back, as a palm's: what it began doesn't count.</summary>
    public void Cancel(int finger, Vector2 pixel) => _events.Add(new Event(EventKind.Cancel, finger, pixel));

    /// <summary>A key went down. Repeats of a key that is held edit texts, but never press back twice.</summary>
    public void Press(Key key, bool selecting = false, bool wholeWords = false, bool repeated = false)
    {
        if (!repeated || key is not (Key.Back or Key.Return))
        {
            _coming.Add(new KeyPress(key, selecting, wholeWords));
        }
    }

    public void Wheel(Vector2 pixel, Vector2 notches)
    {
        MousePosition = pixel;
        _comingWheel += notches;
    }

    /// <summary>Characters that are final.</summary>
    public void Type(string text) => _comingText += text;

    /// <summary>The present state of what an input method is still composing; empty when it is done.</summary>
    public void Compose(string text, int caret) => (Composition, CompositionCaret) = (text, Math.Clamp(caret, 0, text.Length));

    /// <summary>Takes all fingers off the screen, as when a call comes in: what they began doesn't count.</summary>
    public void CancelTouches()
    {
        _events.Clear();
        foreach (var touch in _touches)
        {
            _events.Add(new Event(EventKind.Cancel, touch.Finger, touch.Position));
        }
    }

    /// <summary>Whether back was pressed in this step. The first who asks uses it up: one press closes one thing.</summary>
    public bool TakeBack() => Take(ref _back);

    /// <summary>Whether Return was pressed in this step. The first who asks uses it up.</summary>
    public bool TakeReturn() => Take(ref _return);

    /// <summary>Fixes what this step sees.</summary>
    internal void Snapshot()
    {
        _touches.RemoveAll(static touch => !touch.IsDown);
        for (var i = 0; i < _touches.Count; i++)
        {
            _touches[i] = _touches[i] with { Phase = TouchPhase.Stationary, Change = default };
        }

        _events.RemoveAll(_apply);
        (TypedText, _comingText) = (_comingText, "");
        (WheelTurn, _comingWheel) = (_comingWheel, default);
        _keys.Clear();
        _keys.AddRange(_coming);
        _coming.Clear();
        _back = _keys.Exists(static press => press.Key == Key.Back);
        _return = _keys.Exists(static press => press.Key == Key.Return);
    }

    private static bool Take(ref bool pressed)
    {
        var was = pressed;
        pressed = false;
        return was;
    }

    /// <summary>
    /// Takes an event into this step's picture. False lets it wait for the next one: every press and every release is
    /// seen for a whole step, however short the touch was.
    /// </summary>
    private bool Apply(Event happened)
    {
        var at = IndexOf(happened.Finger);
        if (at >= 0 && _touches[at].Phase is not (TouchPhase.Stationary or TouchPhase.Moved))
        {
            return false;
        }

        if (at < 0)
        {
            if (happened.Kind == EventKind.Press && (MultiTouch || _touches.Count == 0))
            {
                _touches.Add(new Touch(happened.Finger, happened.Position, TouchPhase.Began));
            }
        }
        else if (happened.Kind != EventKind.Press)
        {
            var touch = _touches[at];
            _touches[at] = touch with
            {
                Position = happened.Position,
                Change = touch.Change + happened.Position - touch.Position,
                Phase = happened.Kind switch
                {
                    EventKind.Move => TouchPhase.Moved,
                    EventKind.Release => TouchPhase.Ended,
                    _ => TouchPhase.Cancelled,
                },
            };
        }

        if (_touches.Count == 0 || _touches[0].Finger == happened.Finger)
        {
            MousePosition = happened.Position;
        }

        return true;
    }

    private int IndexOf(int finger)
    {
        for (var i = 0; i < _touches.Count; i++)
        {
            if (_touches[i].Finger == finger)
            {
                return i;
            }
        }

        return -1;
    }

    private readonly record struct Event(EventKind Kind, int Finger, Vector2 Position);
}

namespace LateInnings.Engine;

/// <summary>
/// A button. Whatever else on the object is <see cref="IClickable"/>, a click sound for example, hears of its clicks as
/// well.
/// </summary>
public class Button : Control, IClickable
{
    /// <summary>
    /// For what costs something each time, or folds again what it unfolds: nobody means that with the second half of a double
    /// click, nor with taps that go on from another screen.
    /// </summary>
    public bool TakesDoubleClickAsOne { get; set; }

    /// <summary>A finger went down on it.</summary>
    public Signal Pressed { get; } = new();

    /// <summary>That finger left the screen, wherever it was by then, or began to drag what the button lies in.</summary>
    public Signal Released { get; } = new();

    public Signal Clicked { get; } = new();

    void IClickable.OnClick(Pointer pointer)
    {
        if (Answers)
        {
            Click();
        }
    }

    /// <summary>Does what a player's click does.</summary>
    public virtual void Click() => Clicked.Send();

    protected override void OnPress(Pointer pointer) => Pressed.Send();

    protected override void OnRelease(Pointer pointer) => Released.Send();
}

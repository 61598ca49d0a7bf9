namespace LateInnings.Engine;

/// <summary>
/// A button. Whatever else on the object is <see cref="IClickable"/>, a click sound for example, hears of its clicks as
/// well.
/// </summary>
public class Button : Control, IClickable
{
    private long _cameUp = -Pointers.StepsToNotice;

    /// <summary>
    /// For what costs something each time, or folds again what it unfolds: nobody means that with the second half of a double
    /// click, with taps that go on from another screen, nor when it has only just come to where he taps.
    /// </summary>
    public bool TakesDoubleClickAsOne { get; set; }

    /// <summary>What opens its screen asks for the same: a finger that stays where both lie means it, unless it double-clicks.</summary>
    public bool IsExpected { get; set; }

    /// <summary>
    /// The player can have seen what it costs. Where something that costs comes up by itself, he still taps for a moment at what
    /// he saw before, and nothing there that costs is clicked.
    /// </summary>
    public bool IsNoticed => !TakesDoubleClickAsOne || Node.FindAbove<IScreen>() is not Component screen
        || !screen.Node.FindAll<Button>(activeOnly: true).Exists(static button => button.HasJustComeUp);

    /// <summary>A finger went down on it.</summary>
    public Signal Pressed { get; } = new();

    /// <summary>That finger left the screen, wherever it was by then, or began to drag what the button lies in.</summary>
    public Signal Released { get; } = new();

    public Signal Clicked { get; } = new();

    private bool HasJustComeUp => Clock.StepNumber - _cameUp < Pointers.StepsToNotice;

    void IClickable.OnClick(Pointer pointer)
    {
        if (Answers)
        {
            Click();
        }
    }

    /// <summary>Does what a player's click does.</summary>
    public virtual void Click() => Clicked.Send();

    /// <summary>
    /// It is new at its place: it has moved there, or what covered it has gone. A click or a new screen that brings it doesn't
    /// count, as then the player looks for it.
    /// </summary>
    public void ComeUp()
    {
        if (TakesDoubleClickAsOne && !Pointers.Current.HasActed
            && Node.FindAbove<IScreen>() is Component screen && screen.RunningSince < Clock.StepNumber)
        {
            _cameUp = Clock.StepNumber;
        }
    }

    protected internal override void SwitchedOn() => ComeUp();

    protected override void OnPress(Pointer pointer) => Pressed.Send();

    protected override void OnRelease(Pointer pointer) => Released.Send();
}

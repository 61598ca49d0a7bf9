namespace LateInnings.Engine;

/// <summary>
/// A button. Its look follows its state: own pictures for pressed and disabled, and text and icon that go down with it.
/// Whatever else on the object is <see cref="IClickable"/>, a click sound for example, hears of its clicks as well.
/// </summary>
public class Button : Control, IPressable, IClickable
{
    /// <summary>The object that holds text and icon: it goes down with a press.</summary>
    public Node? Face { get; set; }

    /// <summary>How far the face goes down.</summary>
    public float Depth { get; set; } = 4;

    /// <summary>A finger went down on it.</summary>
    public Signal Pressed { get; } = new();

    /// <summary>That finger left the screen, wherever it was by then, or began to drag a list.</summary>
    public Signal Released { get; } = new();

    public Signal Clicked { get; } = new();

    void IPressable.OnPress(Pointer pointer) => Pressed.Send();

    void IPressable.OnRelease(Pointer pointer) => Released.Send();

    void IClickable.OnClick(Pointer pointer) => Click();

    /// <summary>Does what a player's click does.</summary>
    public virtual void Click() => Clicked.Send();
}

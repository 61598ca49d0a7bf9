namespace LateInnings.Engine;

/// <summary>Lets a layout name handlers for presses on any object.</summary>
public sealed class TouchArea : Component, IPressable, IClickable
{
    public Signal<Pointer> Pressed { get; } = new();

    public Signal<Pointer> Released { get; } = new();

    public Signal<Pointer> Clicked { get; } = new();

    public void OnPress(Pointer pointer) => Pressed.Send(pointer);

    public void OnRelease(Pointer pointer) => Released.Send(pointer);

    public void OnClick(Pointer pointer) => Clicked.Send(pointer);
}

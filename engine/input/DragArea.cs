namespace LateInnings.Engine;

/// <summary>Lets a layout name handlers for drags on any object, a list's for example, which goes on to scroll.</summary>
public sealed class DragArea : Component, IDraggable
{
    public Signal<Pointer> Began { get; } = new();

    public Signal<Pointer> Moved { get; } = new();

    public Signal<Pointer> Ended { get; } = new();

    public void OnBeginDrag(Pointer pointer) => Began.Send(pointer);

    public void OnDrag(Pointer pointer) => Moved.Send(pointer);

    public void OnEndDrag(Pointer pointer) => Ended.Send(pointer);
}

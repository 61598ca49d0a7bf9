namespace LateInnings;

/// <summary>A list that rests on whole pages.</summary>
public class ScrollSnapRect : Component
{
    public Action<bool>? MoveCallbackFunc;
    public Action? MoveEndCallbackFunc;

    public int CurrentPage { get; private set; }

    public bool IsDragging { get; private set; }

    public void MoveScreen(int page) { }

    public void StartCenterItem(int page) { }

    public void SetScrollPage(int index) { }

    public void ResetScrollRect(int pageCount) { }

    public void ResetScrollPage(int pageCount, int index) { }

    public ScrollView? GetScrollRectComponent() => null;

    public Node? GetScrollRectContent() => null;

    public void OnBeginDrag(Pointer eventData) { }

    public void OnDrag(Pointer eventData) { }

    public void OnEndDrag(Pointer eventData) { }
}

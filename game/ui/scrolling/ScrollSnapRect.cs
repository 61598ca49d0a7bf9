namespace LateInnings;

/// <summary>A list that rests on whole pages: its children that are on.</summary>
public class ScrollSnapRect : SnapPager
{
    /// <summary>Another page is marked: tells whether it is the last one.</summary>
    public Action<bool>? MoveCallbackFunc;
    /// <summary>The player let go and the page is chosen.</summary>
    public Action? MoveEndCallbackFunc;

    public int CurrentPage => Page;

    /// <summary>Holds one mark for each page.</summary>
    public Node? pageSelectionIcons => Marks;

    public void MoveScreen(int page) => MoveTo(page);

    public void StartCenterItem(int page) => JumpTo(page);

    /// <summary>Marks a page, wherever the list stands.</summary>
    public void SetScrollPage(int index)
    {
        Mark(index);
        TellPage(index);
    }

    /// <summary>Lays the pages out again after some came or went.</summary>
    public void ResetScrollRect(int pageCount) => GetScrollRectContent()?.ArrangeNow();

    public void ResetScrollPage(int pageCount, int index)
    {
        ResetScrollRect(pageCount);
        JumpTo(index);
        SetScrollPage(CurrentPage);
    }

    public ScrollView? GetScrollRectComponent() => Get<ScrollView>();

    public Node? GetScrollRectContent() => GetScrollRectComponent()?.Content;

    public void OnBeginDrag(Pointer eventData) => GetScrollRectComponent()?.OnBeginDrag(eventData);

    public void OnDrag(Pointer eventData) => GetScrollRectComponent()?.OnDrag(eventData);

    public void OnEndDrag(Pointer eventData) => GetScrollRectComponent()?.OnEndDrag(eventData);

    protected override void Created()
    {
        base.Created();
        PageChanged.Add(TellPage);
        MoveEnded.Add(TellEnd);
    }

    private void TellPage(int page) => MoveCallbackFunc?.Invoke(page == PageCount - 1);

    private void TellEnd() => MoveEndCallbackFunc?.Invoke();
}

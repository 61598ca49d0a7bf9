namespace LateInnings;

/// <summary>Moves the lobby from page to page.</summary>
public class PageSwiper : Component
{
    /// <summary>Shares of a drag from which on it goes across or along a page.</summary>
    public float ScrollMoveValue_X;
    public float ScrollMoveValue_Y;

    public void OnDrag(Pointer eventData) { }

    public void OnEndDrag(Pointer eventData) { }

    public void MoveSwiper(int page) { }
}

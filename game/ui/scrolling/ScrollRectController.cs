namespace LateInnings;

/// <summary>Brings an item of a list into view.</summary>
public class ScrollRectController : Component
{
    public void GoToScreen(int index) { }

    public void GoToTop() { }

    public void GoToBottom() { }
}

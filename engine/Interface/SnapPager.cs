namespace LateInnings.Engine;

/// <summary>Lets a scroll view on the same object settle on whole pages.</summary>
public class SnapPager : Component
{
    /// <summary>How many there are; 0 counts the content's children.</summary>
    public int PageCount { get; set; }

    /// <summary>From one page's middle to the next; 0 is the view's own width or height.</summary>
    public float Spacing { get; set; }

    public int StartPage { get; set; }

    /// <summary>Seconds within which a short swipe turns a page.</summary>
    public float SwipeTime { get; set; } = 0.3f;

    /// <summary>Units that such a swipe needs.</summary>
    public float SwipeDistance { get; set; } = 100;

    /// <summary>Share of the remaining way that it goes in a second.</summary>
    public float Speed { get; set; } = 10;

    /// <summary>Holds one mark for each page; the toggles among them show the page.</summary>
    public Node? Marks { get; set; }

    public Button? Next { get; set; }

    public Button? Previous { get; set; }

    /// <summary>The page that is shown or on its way.</summary>
    public int Page { get; private set; }

    /// <summary>From the first movement of a drag to its end.</summary>
    public bool IsDragging { get; private set; }

    /// <summary>Another page, by a player or by code.</summary>
    public Signal<int> PageChanged { get; } = new();

    /// <summary>A drag is over and the page is chosen.</summary>
    public Signal MoveEnded { get; } = new();

    /// <summary>Glides to a page.</summary>
    public void MoveTo(int page) => Page = page;

    /// <summary>Shows a page at once.</summary>
    public void JumpTo(int page) => Page = page;
}

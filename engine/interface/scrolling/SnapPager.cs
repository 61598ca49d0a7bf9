using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// Lets the scroll view on the same object settle on whole pages: the content's children that are on, however many and
/// wherever they lie. A page is shown when its middle stands in the middle of the window.
/// </summary>
public class SnapPager : Component
{
    /// <summary>Units that the wheel has to push the content: half a notch.</summary>
    private const float TurnDistance = 60;

    private readonly List<Node> _pages = [];
    private ScrollView? _view;
    private int? _page;
    private double _dragTime;
    private Pointer? _turnedBy;

    /// <summary>Shown first, unless code chose another one by then.</summary>
    public int StartPage { get; set; }

    /// <summary>Seconds within which a short swipe turns a page.</summary>
    public float SwipeTime { get; set; } = 0.3f;

    /// <summary>Units that such a swipe needs.</summary>
    public float SwipeDistance { get; set; } = 100;

    /// <summary>Share of the remaining way that is gone in a second, were the speed to stay.</summary>
    public float Speed { get; set; } = 10;

    /// <summary>Holds one picture for each page.</summary>
    public Node? Marks { get; set; }

    public Sprite? MarkSprite { get; set; }

    public Sprite? SelectedMarkSprite { get; set; }

    public Button? Next { get; set; }

    public Button? Previous { get; set; }

    public int PageCount => CollectPages().Count;

    /// <summary>The page that is shown or on its way.</summary>
    public int Page => Clamp(_page ?? StartPage);

    /// <summary>From the first movement of a drag to its end.</summary>
    public bool IsDragging { get; private set; }

    /// <summary>Another page, by a player or by code.</summary>
    public Signal<int> PageChanged { get; } = new();

    /// <summary>A drag is over and the page is chosen.</summary>
    public Signal MoveEnded { get; } = new();

    /// <summary>Glides to a page, or to the first or last one when there is no such page.</summary>
    public void MoveTo(int page)
    {
        var before = Page;
        _page = Clamp(page);
        if (Page != before)
        {
            PageChanged.Send(Page);
        }
    }

    /// <summary>Shows a page at once and ends any movement.</summary>
    public void JumpTo(int page)
    {
        IsDragging = false;
        MoveTo(page);
        Place(share: 1);
    }

    protected internal override void Created()
    {
        Next?.Clicked.Add(ShowNext);
        Previous?.Clicked.Add(ShowPrevious);
    }

    protected internal override void SwitchedOn()
    {
        _view = Get<ScrollView>();
        _view?.Pager = this;
    }

    protected internal override void SwitchedOff()
    {
        _view?.Pager = null;
        IsDragging = false;
    }

    protected internal override void FirstStep()
    {
        _view?.Content?.ArrangeNow();
        Place(share: 1);
    }

    protected internal override void LateStep()
    {
        if (!IsDragging)
        {
            Place(MathF.Min(1, Speed * Clock.StepLength));
        }

        if (MarkSprite is not null && SelectedMarkSprite is not null)
        {
            Mark(FindNearest());
        }
    }

    internal void BeginDrag()
    {
        IsDragging = true;
        _dragTime = Clock.Real;
    }

    /// <summary>Chooses the page after a finger went this way: a short swipe is enough for the next one.</summary>
    internal void EndDrag(Vector2 way)
    {
        if (!IsDragging)
        {
            return;
        }

        IsDragging = false;
        var length = way.Length();
        var window = _view!.WindowNode.Box.Size;
        var isSwipe = Clock.Real - _dragTime < SwipeTime && length > SwipeDistance
            && length < (_view.Horizontal ? window.X : window.Y);
        MoveTo(isSwipe ? Page + WayOf(way) : FindNearest());
        MoveEnded.Send();
    }

    /// <summary>Turns a page after the wheel pushed the content this way: one at a time, and one for each notch or swipe.</summary>
    internal void Turn(Pointer wheel, Vector2 way)
    {
        if (!ReferenceEquals(wheel, _turnedBy) && way.Length() >= TurnDistance && FindNearest() == Page)
        {
            _turnedBy = wheel;
            MoveTo(Page + WayOf(way));
        }
    }

    /// <summary>The way back from beyond the first or last page.</summary>
    internal Vector2 WayBack(Vector2 way)
    {
        var pages = CollectPages();
        if (pages.Count == 0)
        {
            return Vector2.Zero;
        }

        var (first, last) = (_view!.WayTo(pages[0]), _view.WayTo(pages[^1]));
        return Vector2.Clamp(way, Vector2.Min(first, last), Vector2.Max(first, last)) - way;
    }

    private void ShowNext() => MoveTo(Page + 1);

    private void ShowPrevious() => MoveTo(Page - 1);

    private int Clamp(int page) => Math.Clamp(page, 0, Math.Max(0, PageCount - 1));

    private List<Node> CollectPages()
    {
        _pages.Clear();
        foreach (var child in (_view ?? Get<ScrollView>())?.Content?.Children ?? [])
        {
            if (child.IsOn)
            {
                _pages.Add(child);
            }
        }

        return _pages;
    }

    /// <summary>Goes a share of the way to the page; the last bit at once.</summary>
    private void Place(float share)
    {
        if (_view is { } view && PageCount > 0)
        {
            var way = view.WayTo(_pages[Page]);
            view.MoveContent(way.LengthSquared() <= 0.25f ? way : way * share);
            view.Velocity = Vector2.Zero;
        }
    }

    /// <summary>1 when the content moved towards later pages, −1 when back.</summary>
    private int WayOf(Vector2 moved)
    {
        var pages = CollectPages();
        return pages.Count < 2 ? 0 : MathF.Sign(Vector2.Dot(moved, _view!.WayTo(pages[^1]) - _view.WayTo(pages[0])));
    }

    private int FindNearest()
    {
        var pages = CollectPages();
        var (nearest, shortest) = (0, float.PositiveInfinity);
        for (var i = 0; i < pages.Count && _view is not null; i++)
        {
            var way = _view.WayTo(pages[i]).LengthSquared();
            if (way < shortest)
            {
                (nearest, shortest) = (i, way);
            }
        }

        return nearest;
    }

    protected void Mark(int page)
    {
        for (var i = 0; i < Marks?.ChildCount; i++)
        {
            Marks.Child(i)!.Get<Image>()?.Sprite = i == page ? SelectedMarkSprite : MarkSprite;
        }
    }
}

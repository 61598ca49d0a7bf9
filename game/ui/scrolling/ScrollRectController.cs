using System.Numerics;

namespace LateInnings;

/// <summary>Brings an item of a horizontal list into view.</summary>
public class ScrollRectController : Component
{
    private const float Duration = 0.3f;
    /// <summary>Items between the ends show a little of the one before them.</summary>
    private const float Offset = -0.25f;

    public ScrollView scrollRect = null!;
    /// <summary>Any item: all are as wide.</summary>
    public Node scrollItem = null!;
    public Curve curve = Curve.Linear;

    public void GoToScreen(int index)
    {
        var count = scrollRect.Content?.Children.Count(static child => child.IsOn) ?? 0;
        index = Math.Clamp(index, 0, Math.Max(0, count - 1));
        var isBetween = index > 0 && index < count - 1;
        var start = scrollRect.Place;
        var finish = new Vector2(GameConfig.GetScrollRectHorizontalNormalizedPosition(
            scrollRect, scrollItem, count, index, isBetween ? Offset : 0));
        this.Change("scroll", Duration, share => scrollRect.Place = Vector2.Lerp(start, finish, Math.Clamp(share, 0, 1)))
            .With(curve);
    }

    public void GoToTop() => GoToScreen(0);

    public void GoToBottom() => GoToScreen(scrollRect.Content?.ChildCount ?? 0);
}

namespace LateInnings;

/// <summary>A grid of cards in a scrolling page. It is as high as all of them, but shows each only once it comes near.</summary>
public class CardShelf : Component
{
    /// <summary>Rows below the view that are made ready, one in each step.</summary>
    private const int RowsAhead = 1;

    private readonly List<UI_DeckItem> items = [];
    private List<CardInfo> cards = [];
    private Action<UI_DeckItem, CardInfo, int>? fill;
    private Grid grid = null!;
    private Node? view;
    private int shown;

    private float RowHeight => grid.CellSize.Y + grid.Spacing.Y;

    public void Show(List<CardInfo> shelved, Action<UI_DeckItem, CardInfo, int> show)
    {
        (cards, fill, grid) = (shelved, show, Get<Grid>()!);
        view ??= Node.FindAbove<ScrollView>()?.Node;
        var rows = (cards.Count + grid.Columns - 1) / grid.Columns;
        Node.GetOrAdd<LayoutSize>().Height = Math.Max(0, (rows * RowHeight) - grid.Spacing.Y);

        // The next step tells where the shelf has come to lie, and adds what is missing then.
        var kept = Math.Min(shown, CardsInView() + (RowsAhead * grid.Columns));
        shown = 0;
        ShowFirst(kept);
        foreach (var item in items.Skip(shown))
            item.Node.IsOn = false;
    }

    /// <summary>Shows it if it hadn't come near yet.</summary>
    public UI_DeckItem? ItemOf(CardInfo card)
    {
        var place = cards.FindIndex(other => other.playerData == card.playerData);
        if (place >= shown)
        {
            ShowFirst(place + 1);
            Node.ArrangeNow();
        }
        return items.ElementAtOrDefault(place);
    }

    protected override void LateStep()
    {
        if (shown >= cards.Count)
            return;
        var inView = CardsInView();
        var next = Math.Min(shown + grid.Columns, inView + (RowsAhead * grid.Columns));
        ShowFirst(IsBesideScreen() ? next : Math.Max(inView, next));
    }

    private bool IsBesideScreen() => Node.minX() >= Phone.Width / Phone.PixelsPerUnit / 2 || Node.maxX() <= 0;

    /// <summary>Those above the lower edge of the view; less than none while the shelf is still far below it.</summary>
    private int CardsInView() => view == null
        ? cards.Count
        : (int)MathF.Ceiling((Node.maxY() - view.minY()) / Node.WorldScale.Y / RowHeight) * grid.Columns;

    private void ShowFirst(int count)
    {
        for (; shown < Math.Min(count, cards.Count); shown++)
        {
            if (shown == items.Count)
                items.Add(MainManager.UI.NewUIItem<UI_DeckItem>(Node)!);
            items[shown].Node.IsOn = true;
            fill!(items[shown], cards[shown], shown);
        }
    }
}

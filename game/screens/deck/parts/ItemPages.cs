namespace LateInnings;

/// <summary>Bats or balls in grids of eight that are leafed through, with a mark for each grid.</summary>
public class ItemPages : Component
{
    private const int PageSize = 8;

    public ScrollSnapRect Pager = null!;
    /// <summary>Each begins with one child, which the further ones are copies of.</summary>
    public Node Grids = null!;
    public Node Marks = null!;

    /// <summary>The page that is shown stays, if it is still there.</summary>
    public void Show<TItem, TEntry>(IEnumerable<TEntry> entries, Action<TItem, TEntry> show)
        where TItem : UIItem
    {
        var pages = entries.Chunk(PageSize).ToList();
        Provide(Grids, pages.Count);
        Provide(Marks, pages.Count);
        foreach (var (grid, page) in Grids.Children.Zip(pages))
        {
            for (var i = 0; i < Math.Max(page.Length, grid.ChildCount); i++)
            {
                if ((grid.Child(i)?.Get<TItem>() ?? MainManager.UI.NewUIItem<TItem>(grid)) is not { } item)
                    return;
                item.Node.IsOn = i < page.Length;
                if (i < page.Length)
                    show(item, page[i]);
            }
        }
        Pager.ResetScrollPage(pages.Count, Pager.CurrentPage);
    }

    private static void Provide(Node parent, int count)
    {
        while (parent.ChildCount < count)
            parent.Child(0)!.Copy(parent);
        for (var i = 0; i < parent.ChildCount; i++)
            parent.Child(i)!.IsOn = i < count;
    }
}

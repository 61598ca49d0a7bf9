namespace LateInnings;

/// <summary>Bats or balls in grids of eight that are leafed through, with a mark for each grid.</summary>
public class ItemPages : Component
{
    private const int PageSize = 8;

    public ScrollSnapRect Pager = null!;
    /// <summary>Each begins with one child, which the further ones are copies of.</summary>
    public Node Grids = null!;
    public Node Marks = null!;

    private IReadOnlyList<UIItem>? items;

    /// <summary>The page that is shown stays, if it is still there.</summary>
    public void Show<TItem, TEntry>(IEnumerable<TEntry> entries, Action<TItem, TEntry> show)
        where TItem : UIItem
    {
        var all = entries.ToList();
        var pages = (all.Count + PageSize - 1) / PageSize;
        Provide(Grids, pages);
        Provide(Marks, pages);
        ((RowList<TItem>)(items ??= new RowList<TItem>(Grids.Child(0)!))).Fill(all, (item, entry, place) =>
        {
            var grid = Grids.Child(place / PageSize)!;
            if (item.Node.Parent != grid)
                item.Node.SetParent(grid);
            show(item, entry);
        });
        Pager.ResetScrollPage(pages, Pager.CurrentPage);
    }

    private static void Provide(Node parent, int count)
    {
        while (parent.ChildCount < count)
            parent.Child(0)!.Copy(parent).DestroyChildren();
        for (var i = 0; i < parent.ChildCount; i++)
            parent.Child(i)!.IsOn = i < count;
    }
}

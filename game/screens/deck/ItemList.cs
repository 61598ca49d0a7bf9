namespace LateInnings;

/// <summary>Lists whose items are made when needed and used again.</summary>
public static class ItemList
{
    /// <summary>One item below the parent for each entry; those that are left over are hidden.</summary>
    public static void Fill<TItem, TEntry>(Node parent, IReadOnlyList<TEntry> entries, Action<TItem, TEntry, int> show)
        where TItem : UIItem
    {
        for (var i = 0; i < entries.Count; i++)
        {
            if ((parent.Child(i)?.Get<TItem>() ?? MainManager.UI.NewUIItem<TItem>(parent)) is not { } item)
                return;
            item.Node.IsOn = true;
            show(item, entries[i], i);
        }
        for (var i = entries.Count; i < parent.ChildCount; i++)
            parent.Child(i)!.IsOn = false;
    }
}

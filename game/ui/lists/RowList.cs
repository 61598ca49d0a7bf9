using System.Collections;

namespace LateInnings;

/// <summary>The rows of a list, in the order in which they were made. Filling it again reuses those that are there.</summary>
/// <typeparam name="T">The class of a row.</typeparam>
public sealed class RowList<T> : IReadOnlyList<T>
    where T : Component
{
    /// <summary>Behind the shown rows lie those that a shorter filling has left over.</summary>
    private readonly List<T> rows = [];
    private readonly Func<T?> make;

    /// <summary>Rows are copies of a template, which is hidden, and lie beside it.</summary>
    public RowList(T template)
    {
        make = () => CopyOf(template);
        template.Node.IsOn = false;
    }

    /// <summary>Rows come from the layout that is called like their class, and lie below a parent.</summary>
    public RowList(Node parent) => make = () => MainManager.UI.NewUIItem<T>(parent);

    public int Count { get; private set; }

    public T this[int index] => index < Count ? rows[index] : throw new ArgumentOutOfRangeException(nameof(index));

    /// <summary>A new row at the end, shown; a copy of another template if one is given.</summary>
    public T Add(T? template = null)
    {
        DestroyFrom(Count);
        rows.Add((template == null ? make() : CopyOf(template)) ?? throw new InvalidOperationException($"no {typeof(T).Name}"));
        return rows[Count++];
    }

    /// <summary>Shows one row for each entry.</summary>
    public void Fill<TEntry>(IEnumerable<TEntry> entries, Action<T, TEntry, int> fill)
    {
        var place = 0;
        foreach (var entry in entries)
        {
            if (place == rows.Count && make() is { } made)
                rows.Add(made);
            if (place == rows.Count)
                break;
            Count = Math.Max(Count, place + 1);
            rows[place].Node.IsOn = true;
            fill(rows[place], entry, place++);
        }
        while (Count > place)
            rows[--Count].Node.IsOn = false;
    }

    /// <summary>Gives a row another place in the list, and shows all rows behind whatever else lies there.</summary>
    public void Move(T row, int index)
    {
        rows.Remove(row);
        rows.Insert(index, row);
        rows.ForEach(static each => each.Node.MoveToFront());
    }

    public void Remove(T row)
    {
        if (rows.Remove(row))
            Count--;
        row.Node.Destroy();
    }

    public void Clear() => DestroyFrom(Count = 0);

    public IEnumerator<T> GetEnumerator() => rows.Take(Count).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static T CopyOf(T template)
    {
        var copy = template.Node.Copy();
        copy.IsOn = true;
        return copy.Get<T>()!;
    }

    private void DestroyFrom(int place)
    {
        for (var i = place; i < rows.Count; i++)
            rows[i].Node.Destroy();
        rows.RemoveRange(place, rows.Count - place);
    }
}

using System.Collections;

namespace LateInnings;

/// <summary>Copies of a hidden template that lie beside it, in the order in which they were made.</summary>
/// <typeparam name="T">The class of a row.</typeparam>
public sealed class RowList<T> : IReadOnlyList<T>
    where T : Component
{
    private readonly List<T> _rows = [];
    private readonly T _template;

    public RowList(T template)
    {
        _template = template;
        template.Node.IsOn = false;
    }

    public int Count => _rows.Count;

    public T this[int index] => _rows[index];

    /// <summary>A new row at the end, shown; a copy of another template if one is given.</summary>
    public T Add(T? template = null)
    {
        var copy = (template ?? _template).Node.Copy();
        copy.IsOn = true;
        _rows.Add(copy.Get<T>()!);
        return _rows[^1];
    }

    /// <summary>Leaves one row for each entry. Those that are there are filled anew.</summary>
    public void Fill<TEntry>(IEnumerable<TEntry> entries, Action<T, TEntry, int> fill)
    {
        var count = 0;
        foreach (var entry in entries)
        {
            fill(count < Count ? _rows[count] : Add(), entry, count);
            count++;
        }
        while (Count > count)
            Remove(_rows[^1]);
    }

    /// <summary>Gives a row another place in the list, and shows all rows behind whatever else lies there.</summary>
    public void Move(T row, int index)
    {
        _rows.Remove(row);
        _rows.Insert(index, row);
        _rows.ForEach(static each => each.Node.MoveToFront());
    }

    public void Remove(T row)
    {
        _rows.Remove(row);
        row.Node.Destroy();
    }

    public void Clear()
    {
        _rows.ForEach(static row => row.Node.Destroy());
        _rows.Clear();
    }

    public IEnumerator<T> GetEnumerator() => _rows.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

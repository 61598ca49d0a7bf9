using System.Collections;

namespace LateInnings;

/// <summary>The rows of a list, in the order in which they were made. Filling it again reuses those that are there.</summary>
/// <typeparam name="T">The class of a row.</typeparam>
public sealed class RowList<T> : IReadOnlyList<T>
    where T : Component
{
    /// <summary>Behind the shown rows lie those that a shorter filling has left over.</summary>
    private readonly List<T> _rows = [];
    private readonly Func<T?> _make;

    /// <summary>Rows are copies of a template, which is hidden, and lie beside it.</summary>
    public RowList(T template)
    {
        _make = () => CopyOf(template);
        template.Node.IsOn = false;
    }

    /// <summary>Rows come from the layout that is called like their class, and lie below a parent.</summary>
    public RowList(Node parent) => _make = () => MainManager.UI.NewUIItem<T>(parent);

    public int Count { get; private set; }

    public T this[int index] => index < Count ? _rows[index] : throw new ArgumentOutOfRangeException(nameof(index));

    /// <summary>A new row at the end, shown; a copy of another template if one is given.</summary>
    public T Add(T? template = null)
    {
        DestroyFrom(Count);
        _rows.Add((template == null ? _make() : CopyOf(template)) ?? throw new InvalidOperationException($"no {typeof(T).Name}"));
        return _rows[Count++];
    }

    /// <summary>Shows one row for each entry.</summary>
    public void Fill<TEntry>(IEnumerable<TEntry> entries, Action<T, TEntry, int> fill)
    {
        var place = 0;
        foreach (var entry in entries)
        {
            if (place == _rows.Count && _make() is { } made)
                _rows.Add(made);
            if (place == _rows.Count)
                break;
            Count = Math.Max(Count, place + 1);
            _rows[place].Node.IsOn = true;
            fill(_rows[place], entry, place++);
        }
        while (Count > place)
            _rows[--Count].Node.IsOn = false;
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
        if (_rows.Remove(row))
            Count--;
        row.Node.Destroy();
    }

    public void Clear() => DestroyFrom(Count = 0);

    public IEnumerator<T> GetEnumerator() => _rows.Take(Count).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static T CopyOf(T template)
    {
        var copy = template.Node.Copy();
        copy.IsOn = true;
        return copy.Get<T>()!;
    }

    private void DestroyFrom(int place)
    {
        for (var i = place; i < _rows.Count; i++)
            _rows[i].Node.Destroy();
        _rows.RemoveRange(place, _rows.Count - place);
    }
}

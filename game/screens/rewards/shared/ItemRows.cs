namespace LateInnings;

/// <summary>The rows of a list that is filled again and again: made when needed, hidden when left over.</summary>
public sealed class ItemRows<T>(Node parent)
    where T : UIItem
{
    private readonly List<T> _rows = [];

    public IEnumerable<T> Shown => _rows.Where(static row => row.Node.IsOn);

    public void Show<TValue>(IReadOnlyList<TValue> values, Action<T, TValue, int> fill)
    {
        while (_rows.Count < values.Count && MainManager.UI.NewUIItem<T>(parent) is { } row)
            _rows.Add(row);
        for (var i = 0; i < _rows.Count; i++)
        {
            _rows[i].Node.IsOn = i < values.Count;
            if (i < values.Count)
                fill(_rows[i], values[i], i);
        }
    }
}

namespace LateInnings;

/// <summary>
/// Finds the rows of one table by a key. Sorts them on the first question, and again when the table was read anew.
/// </summary>
internal sealed class RowIndex<TRecord, TRow, TKey>(string table, Func<TRecord, TRow[]?> rows, Func<TRow, TKey> key)
    where TRecord : BaseDataRecord where TRow : class where TKey : notnull
{
    private TRow[]? sorted;
    private Dictionary<TKey, TRow[]> groups = [];

    public TRow? First(DatabaseManager database, TKey wanted) => Group(database, wanted)?.FirstOrDefault();

    public TRow? Last(DatabaseManager database, TKey wanted) => Group(database, wanted)?.LastOrDefault();

    /// <summary>The matching rows, or null without the table.</summary>
    public IReadOnlyList<TRow>? All(DatabaseManager database, TKey wanted) => Group(database, wanted);

    /// <summary>The whole table, the array itself.</summary>
    public TRow[]? Rows(DatabaseManager database) => database.GameDataLoad<TRecord>(table) is { } record ? rows(record) : null;

    private TRow[]? Group(DatabaseManager database, TKey wanted)
    {
        if (Rows(database) is not { } all)
            return null;
        if (!ReferenceEquals(all, sorted))
        {
            groups = all.Where(row => row != null).GroupBy(key).ToDictionary(group => group.Key, group => group.ToArray());
            sorted = all;
        }
        return groups.GetValueOrDefault(wanted, []);
    }
}

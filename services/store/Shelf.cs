using System.Globalization;

namespace LateInnings.Services;

/// <summary>All records of one kind, each under its key.</summary>
/// <param name="kind">The name of the kind in the file; it never changes.</param>
public sealed class Shelf<T>(Store store, string kind)
    where T : class
{
    public T? Find(string key) => Parse(store.Read(kind, key));

    public T? Find(long key) => Find(Text(key));

    /// <summary>Any record but the one of this key; null when there is no other.</summary>
    public T? DrawBeside(long key) => Parse(store.DrawBeside(kind, Text(key)));

    public IEnumerable<T> All() => store.ReadAll(kind).Select(Parse).OfType<T>();

    /// <param name="until">When the record is forgotten by itself; none keeps it for good.</param>
    public void Put(string key, T record, DateTime? until = null) =>
        store.Write(kind, key, JsonHelper.SerializeObject(record), until);

    public void Put(long key, T record, DateTime? until = null) => Put(Text(key), record, until);

    public void Remove(string key) => store.Remove(kind, key);

    public void Remove(long key) => Remove(Text(key));

    /// <summary>Removes all records whose keys begin so.</summary>
    public void RemoveAll(string beginning) => store.RemoveAll(kind, beginning);

    private static string Text(long key) => key.ToString(CultureInfo.InvariantCulture);

    private static T? Parse(string? text) => text is null ? null : JsonHelper.DeserializeObject<T>(text);
}

using System.IO.Compression;

namespace LateInnings.Services;

/// <summary>
/// The tables by which the services decide. Most are the game's own, read from the same bundle that it fetches; those of
/// which the game only learns by answers lie in a folder of the services.
/// </summary>
public sealed class GameTables : ITableSource
{
    /// <summary>How the services' own tables are asked for.</summary>
    private const string OwnTables = "services";

    private readonly Lazy<LocalizationDataRecord?> _texts = new(static () => JsonHelper.DeserializeObject<LocalizationDataRecord>(
        ReadBundled("Localization", "localization", "LocalizationItem") ?? ""));

    public GameTables() => Game = new DatabaseManager(this);

    public DatabaseManager Game { get; }

    /// <summary>Where the files lie that only the services read.</summary>
    public static string Folder => Path.Combine(AppContext.BaseDirectory, "services");

    string? ITableSource.ReadTable(string bundleName, string tableName) => bundleName == OwnTables
        ? DataFolder.Read(Path.Combine(Folder, "tables", tableName + ".json"))
        : ReadBundled("GameDatabase", "gamedatabase", tableName);

    /// <summary>The English text for a key; the key itself when there is none.</summary>
    public string Text(string key) => _texts.Value?.Find(key).FirstOrDefault()?.Eng ?? key;

    /// <summary>A table that only the services have.</summary>
    public T Own<T>(string name)
        where T : BaseDataRecord, new() => Game.DatabaseLoad<T>(OwnTables, name) ?? new T();

    /// <summary>The same, for somebody who changes its rows.</summary>
    public T ReadOwn<T>(string name)
        where T : BaseDataRecord, new()
    {
        Game.RemoveGameData(name);
        var table = Own<T>(name);
        Game.RemoveGameData(name);
        return table;
    }

    private static string? ReadBundled(string folder, string bundle, string table)
    {
        var path = Path.Combine(Bundle.Folder, folder, bundle + ".dvrn");
        if (!File.Exists(path))
        {
            Log.Warn($"{path} is missing; {table} stays empty");
            return null;
        }

        using var archive = ZipFile.OpenRead(path);
        if (archive.GetEntry(table + ".json") is not { } entry)
        {
            return null;
        }

        using var reader = new StreamReader(entry.Open());
        return reader.ReadToEnd();
    }
}

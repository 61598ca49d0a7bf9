using System.Collections.Concurrent;
using System.IO.Compression;

namespace LateInnings.Services;

/// <summary>
/// The tables by which the services decide. Most are the game's own, read from the same bundle that it fetches; those of
/// which the game only learns by answers lie in a folder of the services.
/// </summary>
public sealed class GameTables : ITableSource
{
    private readonly ConcurrentDictionary<string, object> _own = [];
    private readonly Lazy<StatusValueData> _curves = new(static () => new StatusValueData
    {
        statusValueAutoPitching = Read<StatusValueAutoPitching>(),
        statusValueContact = Read<StatusValueContact>(),
        statusValueControl = Read<StatusValueControl>(),
        statusValueFielding = Read<StatusValueFielding>(),
        statusValueMaxPower = Read<StatusValueMaxPower>(),
        statusValuePower = Read<StatusValuePower>(),
        statusValueRunning = Read<StatusValueRunning>(),
        statusValueThrowing = Read<StatusValueThrowing>(),
        statusValueVision = Read<StatusValueVision>(),
    });

    private readonly Lazy<LocalizationDataRecord?> _texts = new(static () => JsonHelper.DeserializeObject<LocalizationDataRecord>(
        ReadBundled("Localization", "localization", "LocalizationItem") ?? ""));

    public GameTables() => Game = new DatabaseManager(this);

    public DatabaseManager Game { get; }

    /// <summary>What abilities are worth in a match.</summary>
    public StatusValueData Curves => _curves.Value;

    /// <summary>What the rules of a match weigh at a stadium; the arena is like the last.</summary>
    public InGameBalanceBaseData BalanceAt(int stadium)
    {
        var rows = Own<InGameBalanceBaseData>();
        return rows.FirstOrDefault(row => row.stadiumLv == stadium) ?? rows[^1];
    }

    /// <summary>Where the files lie that only the services read.</summary>
    public static string Folder => Path.Combine(AppContext.BaseDirectory, "services");

    /// <summary>Reads a table that only the services have. Each call brings rows of its own.</summary>
    /// <param name="name">The table; named like its rows unless said.</param>
    public static T[] Read<T>(string? name = null)
    {
        name ??= NameOf(typeof(T));
        var path = Path.Combine(Folder, "tables", name + ".json");
        return JsonHelper.DeserializeObject<Dictionary<string, T[]>>(File.ReadAllText(path))?.GetValueOrDefault(name)
            ?? throw new InvalidDataException($"{path} has no rows under \"{name}\"");
    }

    /// <summary>The rows of such a table, for everybody who leaves them as they are.</summary>
    public T[] Own<T>(string? name = null) => (T[])_own.GetOrAdd(name ?? NameOf(typeof(T)), static table => Read<T>(table));

    /// <summary>The text for a key; the key itself when there is none.</summary>
    public string Text(string key, GameDefine.eLanguage language) =>
        _texts.Value?.Find(key).FirstOrDefault()?.In(language) ?? key;

    string? ITableSource.ReadTable(string bundleName, string tableName) =>
        ReadBundled("GameDatabase", "gamedatabase", tableName);

    private static string NameOf(Type row) => row.Name.EndsWith("Dto", StringComparison.Ordinal) ? row.Name[..^3] : row.Name;

    private static string? ReadBundled(string folder, string bundle, string table)
    {
        var path = Path.Combine(GameContent.HostFolder, folder, bundle + ".dvrn");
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

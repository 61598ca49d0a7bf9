using Microsoft.Data.Sqlite;

namespace LateInnings.Services;

/// <summary>
/// Everything that the services remember, in one file. All work on it is done in turns, one after another: a turn is
/// kept whole or not at all, whenever the process ends.
/// </summary>
public sealed class Store : IDisposable
{
    private readonly Lock _lock = new();
    private readonly FileStream _claim;
    private readonly SqliteConnection _file;
    private bool _isInTurn;

    /// <exception cref="AccountsInUseException">Another program has the folder's accounts open.</exception>
    /// <exception cref="IOException">The file is damaged or can't be reached. It is left as it is.</exception>
    public Store(string folder)
    {
        // What one program remembers of the records would hide what another one has changed.
        _claim = Claim(folder);
        var path = Path.Combine(folder, "accounts.db");
        _file = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            _file.Open();
            Run("PRAGMA journal_mode = WAL");
            Run("""
                CREATE TABLE IF NOT EXISTS record (
                    kind TEXT, key TEXT, value TEXT NOT NULL, until INTEGER, PRIMARY KEY (kind, key)) WITHOUT ROWID;
                CREATE INDEX IF NOT EXISTS record_until ON record (until) WHERE until IS NOT NULL
                """);

            // A file that can only be read has opened as well so far.
            Run("PRAGMA user_version = 1");
        }
        catch (SqliteException error)
        {
            Dispose();
            throw new IOException($"{path} can't be opened: {error.Message}", error);
        }
    }

    /// <summary>A turn has failed that had written something: what anybody remembers of the records may be wrong.</summary>
    public event Action? Undone;

    /// <summary>How often something was written: tells whether a turn changed anything.</summary>
    public int Writes { get; private set; }

    /// <summary>Does some work in a turn of its own. When it fails, nothing of it is kept.</summary>
    public T InTurn<T>(Func<T> work)
    {
        lock (_lock)
        {
            if (_isInTurn)
            {
                return work();
            }

            using var transaction = _file.BeginTransaction();
            var (writes, isDone) = (Writes, false);
            _isInTurn = true;
            try
            {
                var result = work();
                transaction.Commit();
                isDone = true;
                return result;
            }
            finally
            {
                _isInTurn = false;
                if (!isDone && Writes > writes)
                {
                    Undone?.Invoke();
                }
            }
        }
    }

    /// <summary>Forgets what was only kept until now.</summary>
    public void Forget(DateTime now) => Run("DELETE FROM record WHERE until < $until", ("$until", now.Ticks));

    public void Dispose()
    {
        _file.Dispose();
        _claim.Dispose();
    }

    internal string? Read(string kind, string key) =>
        Query("SELECT value FROM record WHERE kind = $kind AND key = $key", ("$kind", kind), ("$key", key)).FirstOrDefault();

    internal string? DrawBeside(string kind, string key) => Query(
        "SELECT value FROM record WHERE kind = $kind AND key <> $key ORDER BY random() LIMIT 1",
        ("$kind", kind), ("$key", key)).FirstOrDefault();

    internal IReadOnlyList<string> ReadAll(string kind) =>
        Query("SELECT value FROM record WHERE kind = $kind ORDER BY key", ("$kind", kind));

    /// <summary>Keeps a record; the same as before isn't written again.</summary>
    internal void Write(string kind, string key, string value, DateTime? until) => Writes += Run(
        """
        INSERT INTO record VALUES ($kind, $key, $value, $until)
        ON CONFLICT DO UPDATE SET value = $value, until = $until WHERE value <> $value OR until IS NOT $until
        """,
        ("$kind", kind), ("$key", key), ("$value", value), ("$until", until?.Ticks));

    internal void Remove(string kind, string key) =>
        Writes += Run("DELETE FROM record WHERE kind = $kind AND key = $key", ("$kind", kind), ("$key", key));

    internal void RemoveAll(string kind, string beginning) => Writes += Run(
        "DELETE FROM record WHERE kind = $kind AND substr(key, 1, length($key)) = $key", ("$kind", kind), ("$key", beginning));

    private static FileStream Claim(string folder)
    {
        try
        {
            return DataFolder.Claim(folder) ?? throw new AccountsInUseException(folder);
        }
        catch (UnauthorizedAccessException error)
        {
            throw new IOException($"the accounts can't be kept: {error.Message}", error);
        }
    }

    private SqliteCommand Prepare(string text, (string Name, object? Value)[] values)
    {
        var command = _file.CreateCommand();
        command.CommandText = text;
        foreach (var (name, value) in values)
        {
            command.Parameters.AddWithValue(name, value ?? DBNull.Value);
        }

        return command;
    }

    private int Run(string text, params (string Name, object? Value)[] values)
    {
        lock (_lock)
        {
            using var command = Prepare(text, values);
            return command.ExecuteNonQuery();
        }
    }

    private List<string> Query(string text, params (string Name, object? Value)[] values)
    {
        lock (_lock)
        {
            using var command = Prepare(text, values);
            using var reader = command.ExecuteReader();
            var rows = new List<string>();
            while (reader.Read())
            {
                rows.Add(reader.GetString(0));
            }

            return rows;
        }
    }
}

/// <summary>Only one program at a time can have the accounts.</summary>
public sealed class AccountsInUseException(string folder)
    : IOException($"the accounts in {folder} are in use: close the program that has them, most often an open game");

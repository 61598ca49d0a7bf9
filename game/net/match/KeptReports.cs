namespace LateInnings;

/// <summary>
/// What the game server has to hear although it failed just now. Kept for each player until it has answered, also over a sudden
/// end; the number stays the same, so that nothing counts twice.
/// </summary>
public static class KeptReports
{
    private const string Key = "KeptReports";

    public static List<KeptReport> All => JsonHelper.ReadObject<List<KeptReport>>(App.Memory.ReadString(Key, ""), Key) ?? [];

    public static void Add(KeptReport report) => Write([.. All, report]);

    public static void Remove(Predicate<KeptReport> which)
    {
        var all = All;
        if (all.RemoveAll(which) > 0)
            Write(all);
    }

    private static void Write(List<KeptReport> reports) => App.Memory.WriteString(Key, JsonHelper.SerializeObject(reports));
}

/// <summary>A request as it goes out: its number, where to, and its record as text.</summary>
public sealed record KeptReport(string Id, string Path, string Body);

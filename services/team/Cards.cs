namespace LateInnings.Services;

/// <summary>Questions about the table of player cards.</summary>
internal static class Cards
{
    /// <summary>Those that a stadium's chests and offers can hold.</summary>
    public static IEnumerable<CardBaseData> KnownAt(DatabaseManager rows, int stadium) =>
        (rows.LoadPlayerData() ?? []).Where(card => card.Stadium > 0 && card.Stadium <= stadium);
}

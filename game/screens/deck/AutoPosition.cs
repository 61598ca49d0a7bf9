namespace LateInnings;

/// <summary>Finds the best line-up by itself.</summary>
public static class AutoPosition
{
    public static DeckItemDto[]? GetAutoLineUp(int preset) => null;

    /// <summary>Batting order of eight cards, as places in the given array.</summary>
    public static int[] Ingame_BotAutoLineup(BattleCardItemDto[] cards) => [];
}

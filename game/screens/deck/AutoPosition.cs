namespace LateInnings;

/// <summary>Finds the best line-up by itself.</summary>
public static class AutoPosition
{
    /// <summary>In which order the places of a line-up take their pick, each order for draws below a number.</summary>
    private static readonly (int Below, int[] Places)[] botOrders =
    [
        (35, [3, 2, 1, 0, 4, 5, 6, 7]),
        (65, [2, 3, 4, 1, 0, 6, 5, 7]),
        (85, [1, 0, 2, 3, 4, 5, 7, 6]),
        (100, [3, 4, 5, 2, 6, 7, 0, 1]),
    ];

    public static DeckItemDto[]? GetAutoLineUp(int preset) => null;

    /// <summary>A batting order for eight hitters: which of them bats first, second and so on.</summary>
    public static int[] Ingame_BotAutoLineup(CardInfo[] cards)
    {
        var draw = MyMath.Percent();
        var waiting = Enumerable.Range(0, cards.Length).ToList();
        var order = new int[cards.Length];
        foreach (var place in Array.Find(botOrders, entry => draw < entry.Below).Places)
        {
            order[place] = waiting.MaxBy(index => Fitness(cards[index], place));
            waiting.Remove(order[place]);
        }

        return order;
    }

    /// <summary>The first batter has to run, those of the middle have to hit.</summary>
    private static float Fitness(CardInfo card, int place) => place switch
    {
        0 => (0.7f * card.GetPlayerOffenseRating()) + (0.3f * card.GetPlayerRunningRating()),
        >= 2 and <= 5 => card.GetPlayerOffenseRating(),
        _ => card.GetHitterOverall(),
    };
}

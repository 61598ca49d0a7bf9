using static LateInnings.AutoPosition.DefensePositions;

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

    /// <summary>The turns of the hitters, from the best to the worst.</summary>
    private static readonly int[] turnsByRank = [4, 3, 1, 5, 2, 6, 7, 8];

    /// <summary>How many cards of each kind a line-up takes, in the order in which the positions are filled.</summary>
    private static readonly (DefensePositions Kind, int Count)[] quotas =
        [(Ss, 1), (C, 1), (B2, 1), (Cf, 1), (B3, 1), (Rf, 1), (Lf, 1), (B1, 1), (Of, 3), (If, 4)];

    /// <summary>Where the card table puts a player: at one position, or anywhere in the outfield or the infield.</summary>
    public enum DefensePositions { C = 2, B1, B2, B3, Ss, Lf, Cf, Rf, Of, If }

    /// <summary>The best eight hitters of the player with positions and turns; none when they don't fill the field.</summary>
    public static DeckItemDto[]? GetAutoLineUp(int preset)
    {
        var candidates = MainManager.MyInfo.GetUserCardList().FindAll(static card => Enum.IsDefined(KindOf(card)));
        var slots = MainManager.MyInfo.GetUserDeckItem().FindAll(slot => slot.positionCode / 100 == (preset * 10) + 1);
        if (candidates.Count < turnsByRank.Length || slots.Count != turnsByRank.Length)
            return null;
        candidates.Sort(CardInfo.CompareByOverall);
        var picks = Assign(Group(candidates));
        if (picks.Count != slots.Count)
            return null;
        picks.Sort(static (one, other) => one.Card.CompareByHitting(other.Card));
        return
        [
            .. picks.Select((pick, rank) => new DeckItemDto
            {
                deckItemId = slots[rank].deckItemId,
                positionCode = (preset * 1000) + 100 + (turnsByRank[rank] * 10) + (int)pick.Position,
                cardItemId = pick.Card.CardItemID,
            }),
        ];
    }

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

    private static DefensePositions KindOf(CardInfo card) => (DefensePositions)card.DefenseType;

    /// <summary>The kind that can stand in for a position.</summary>
    private static DefensePositions? SharedKindOf(DefensePositions position) => position switch
    {
        B1 or B2 or B3 or Ss => If,
        Lf or Cf or Rf => Of,
        _ => null,
    };

    /// <summary>The best of each kind, as many as its quota allows. A specialist takes a place from the shared kind.</summary>
    private static OrderedDictionary<DefensePositions, List<CardInfo>> Group(List<CardInfo> weakestFirst)
    {
        var left = quotas.ToDictionary(static quota => quota.Kind, static quota => quota.Count);
        var groups = new OrderedDictionary<DefensePositions, List<CardInfo>>();
        for (var i = weakestFirst.Count - 1; i >= 0; i--)
        {
            var kind = KindOf(weakestFirst[i]);
            groups.TryAdd(kind, []);
            if (groups[kind].Count >= left[kind])
                continue;
            if (SharedKindOf(kind) is { } shared)
                left[shared]--;
            groups[kind].Add(weakestFirst[i]);
            weakestFirst.RemoveAt(i);
        }
        foreach (var (kind, group) in groups.Where(entry => left[entry.Key] >= 2))
            Balance(group, left[kind], weakestFirst);
        return groups;
    }

    private static void Balance(List<CardInfo> group, int size, List<CardInfo> spare)
    {
        var need = size - group.Count;
        if (need < 0)
        {
            group.RemoveRange(size, -need);
        }
        else if (need <= spare.Count)
        {
            group.AddRange(spare.Take(need));
            spare.RemoveRange(0, need);
        }
    }

    private static List<(DefensePositions Position, CardInfo Card)> Assign(
        OrderedDictionary<DefensePositions, List<CardInfo>> groups)
    {
        foreach (var group in groups.Values)
            group.Sort(CardInfo.CompareByFielding);
        var picks = new List<(DefensePositions, CardInfo)>();
        foreach (var (position, _) in quotas)
        {
            if ((Take(position) ?? Take(SharedKindOf(position))) is { } card)
                picks.Add((position, card));
        }
        return picks;

        CardInfo? Take(DefensePositions? kind)
        {
            if (kind is null || groups.GetValueOrDefault(kind.Value) is not [var best, ..] group)
                return null;
            group.RemoveAt(0);
            return best;
        }
    }

    /// <summary>The first batter has to run, those of the middle have to hit.</summary>
    private static float Fitness(CardInfo card, int place) => place switch
    {
        0 => (0.7f * card.GetPlayerOffenseRating()) + (0.3f * card.GetPlayerRunningRating()),
        >= 2 and <= 5 => card.GetPlayerOffenseRating(),
        _ => card.GetHitterOverall(),
    };
}

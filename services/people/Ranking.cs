namespace LateInnings.Services;

/// <summary>
/// Invented players, whose scores never rise from place to place, with the real ones among them. Ranks are counted rather
/// than sorted, so any page costs the same.
/// </summary>
/// <param name="people">How many invented players there are, and the score at each place.</param>
/// <param name="players">The real ones with their scores. At equal scores they stand in front.</param>
internal sealed class Ranking((int Count, Func<int, int> ScoreAt) people, IEnumerable<(Standing Player, int Score)> players)
{
    public const int PageLength = 10;

    private readonly (Standing Player, int Score, int Rank)[] _players =
    [
        .. players.OrderByDescending(static entry => entry.Score).ThenBy(static entry => entry.Player.Id)
            .Select((entry, i) => (entry.Player, entry.Score, i + 1 + CountAbove(people, entry.Score))),
    ];

    public int Count => people.Count + _players.Length;

    /// <summary>The better one of two ranks, of which 0 is none.</summary>
    public static int Better(int one, int other) => one == 0 || other == 0 ? Math.Max(one, other) : Math.Min(one, other);

    /// <summary>From 1; 0 for somebody who isn't in it.</summary>
    public int RankOf(Account account) => Array.Find(_players, entry => entry.Player.Id == account.Id).Rank;

    /// <summary>Ten ranks, each with a real player or with the place of an invented one.</summary>
    public IEnumerable<(int Rank, int Score, Standing? Player, int Place)> Page(int page)
    {
        var first = ((Math.Max(page, 1) - 1L) * PageLength) + 1;
        for (var rank = first; rank < first + PageLength && rank <= Count; rank++)
        {
            yield return At((int)rank);
        }
    }

    private static int CountAbove((int Count, Func<int, int> ScoreAt) people, int score)
    {
        var (low, high) = (0, people.Count);
        while (low < high)
        {
            var middle = (low + high) / 2;
            (low, high) = people.ScoreAt(middle) > score ? (middle + 1, high) : (low, middle);
        }

        return low;
    }

    private (int Rank, int Score, Standing? Player, int Place) At(int rank)
    {
        var ahead = _players.Count(entry => entry.Rank < rank);
        if (ahead < _players.Length && _players[ahead] is var (player, score, own) && own == rank)
        {
            return (rank, score, player, 0);
        }

        var place = rank - 1 - ahead;
        return (rank, people.ScoreAt(place), null, place);
    }
}

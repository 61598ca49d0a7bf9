namespace LateInnings.Play;

internal enum Outcome { Lost = -1, Drawn, Won }

/// <summary>
/// What a player does beside his matches. Those up to <see cref="LevelUp"/> are what he comes back for, and no career is whole
/// without those up to <see cref="ArenaMatch"/>.
/// </summary>
internal enum Deed
{
    Chest, RoadReward, Mission, Gift, PassTier, Mail, ArenaReward, LevelUp,
    TeamChange, Clan, EventGame, ArenaMatch,
    ArenaWin, CardsBought, FeeRaised, FeeMissed, EmptySitting,
}

/// <summary>A match in a stadium.</summary>
/// <param name="Power">Of his team, as he went in.</param>
/// <param name="Against">The same of the other team.</param>
/// <param name="Treats">How much he had opened, claimed and levelled up by then.</param>
internal sealed record Entry(
    int Stadium, Outcome Outcome, int Day, int Sitting, TimeSpan Seated, float Power, float Against, int Treats);

/// <summary>All that has happened in a career.</summary>
internal sealed class Diary(Calendar calendar)
{
    private readonly Dictionary<Deed, int> _deeds = [];

    public List<Entry> Matches { get; } = [];

    /// <summary>How much he has opened, claimed and levelled up.</summary>
    public int Treats => _deeds.Where(static deed => deed.Key <= Deed.LevelUp).Sum(static deed => deed.Value);

    public int CountOf(Deed deed) => _deeds.GetValueOrDefault(deed);

    public void Note(Deed deed) => _deeds[deed] = CountOf(deed) + 1;

    public void NoteMatch(int stadium, Outcome outcome, float power, float against) =>
        Matches.Add(new Entry(stadium, outcome, calendar.Day, calendar.Sitting, calendar.Seated, power, against, Treats));

    public List<Entry> MatchesIn(int stadium) => Matches.FindAll(match => match.Stadium == stadium);
}

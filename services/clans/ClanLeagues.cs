namespace LateInnings.Services;

/// <summary>The leagues of the clans. A week of tokens decides who moves up and who moves down.</summary>
public sealed class ClanLeagues(Desk desk)
{
    // The first season that players see is called the first, though it isn't.
    private const int FirstSeason = 3;

    private DateTime? _firstStart;

    public int SeasonAt(DateTime now) => FirstSeason + WeekAt(now).Number - WeekAt(FirstStart(now)).Number;

    public int SecondsLeft(DateTime now) => WireTime.SecondsUntil(WeekAt(now).End, now);

    /// <summary>The clan in the running season. A season that ended meanwhile is settled first, once for all who ask.</summary>
    public Clan Enter(Clan clan, DateTime now)
    {
        var season = SeasonAt(now);
        if (clan.Season == 0)
        {
            clan.Season = season;
        }
        else if (clan.Season < season)
        {
            Settle(clan);
            clan.Season = season;
            desk.Clans.Keep(clan);
        }
        else if (clan.Season > season)
        {
            // The clock ran ahead and was set right: a season that was settled meanwhile isn't settled again.
            clan.Season = Math.Max(season, (clan.Last?.Season ?? 0) + 1);
        }

        return clan;
    }

    public long TokensOf(ClanMember member, DateTime now) => desk.People.Find(member.Player) is { } person
        ? TokensOf(person, SeasonAt(now), (now - WeekAt(now).Start) / Week.Length)
        : member.Tokens;

    /// <summary>All clans of the league with their tokens, best first.</summary>
    public ClanEntryDto[] Table(Clan own, DateTime now) => Rank(
        desk.Clans.All.Where(clan => clan.Id != own.Id).Select(clan => Enter(clan, now)).Where(clan => clan.League == own.League)
            .Append(own).Select(clan => clan.DescribeEntry(clan.Members.Sum(member => TokensOf(member, now)))));

    private static Week WeekAt(DateTime now) => Week.At(now, DayOfWeek.Thursday);

    private static ClanEntryDto[] Rank(IEnumerable<ClanEntryDto> entries) =>
        [.. entries.OrderByDescending(static entry => entry.Score).ThenBy(static entry => entry.ClanId)];

    /// <summary>An invented player wins so many tokens a week, the more the further he has come.</summary>
    private static long TokensOf(Person person, int season, double progress)
    {
        var wins = person.Fate(season).Next(5, 40);
        return (long)(wins * progress) * person.Stadium;
    }

    /// <summary>Asked for hundreds of times by a table. It never changes.</summary>
    private DateTime FirstStart(DateTime now) => _firstStart ??= ServerState.Read(desk.Store, now).FirstStart;

    private void Settle(Clan clan)
    {
        var (season, league) = (clan.Season, clan.League);
        var table = Rank(from other in desk.Clans.All.Where(other => other.Id != clan.Id).Append(clan)
                         where LeagueIn(other, season) == league
                         select other.DescribeEntry(ScoreIn(other, season)));
        var rank = 1 + Array.FindIndex(table, entry => entry.ClanId == clan.Id);
        var row = desk.Tables.Game.LoadClanLeagueBaseData(league);
        clan.Last = new ClanSeasonEnd
        {
            Season = season,
            League = league,
            Score = table[rank - 1].Score,
            Table = table,
            IsPromoted = rank <= row?.PromoteCutoff,
            IsDemoted = row is { DemoteCutoff: > 0 } && rank > row.DemoteCutoff,
        };
        clan.OldTokens += clan.Last.Score;
        clan.League += (clan.Last.IsPromoted ? 1 : 0) - (clan.Last.IsDemoted ? 1 : 0);
        clan.Members.ForEach(static member => member.Tokens = 0);
    }

    private static int LeagueIn(Clan clan, int season) => clan.Last?.Season == season ? clan.Last.League : clan.League;

    private long ScoreIn(Clan clan, int season) => clan.Last?.Season == season ? clan.Last.Score : clan.Members.Sum(member =>
        desk.People.Find(member.Player) is { } person ? TokensOf(person, season, 1) : clan.Season == season ? member.Tokens : 0);
}

/*
 * Answers the requests that show clans: the lobby, the search, a profile and the running season's
 * table, and describes a player's own clan for other answers. Enter, GetProfile and GetSeason
 * first bring the clan into the running season through Leagues.Enter, so that an ended week is
 * settled before tokens or leagues are read. Looking also changes the account: DescribeOwn clears
 * the notice of an expulsion, and Enter uses up the new tokens and the news of the last season.
 * ClanOffice shares Describe for its answers and IsOpenTo as its test for joining.
 */
namespace LateInnings.Services;

/// <summary>What players see of clans.</summary>
internal static class ClanLobby
{
    private const int ListLength = 10;
    /// <summary>
    /// Stands for no restriction on name or location in a search; an empty text does the same.
    /// </summary>
    private const string Any = "*";

    public static void Map(Routes routes)
    {
        routes.Post("/clan/enterLobby", static visit => new ClanEnterLobbyResponse { Result = Enter(visit) });
        routes.Get("/clans", static visit => new ClanListResponse { Result = new ClanListResult { Clans = [.. Search(visit)] } });
        routes.Get("/clan/{id}/profile", static visit => new ClanProfileResponse { Result = GetProfile(visit) });
        routes.Get("/clan/ranking/thisSeason", static visit => new ClanThisSeasonResponse { Result = GetSeason(visit) });
    }

    /// <summary>
    /// Without a clan the numbers are all 0. Calling this uses up the notice of an expulsion, so a
    /// second call reports false.
    /// </summary>
    public static UserClanDto DescribeOwn(Visit visit)
    {
        var clan = visit.Desk.Clans.FindOf(visit.Account);
        return new UserClanDto
        {
            clanId = clan?.Id ?? 0,
            clanLeagueDivision = clan?.League ?? 0,
            clanRoleType = (int)(clan?.Find(visit.Account.Id)?.Role ?? 0),
            isExpelled = TellExpulsion(visit.Account),
            isClanJoinedUser = clan is not null,
        };
    }

    public static ClanProfileDto Describe(Visit visit, Clan clan)
    {
        // Tokens are worked out once per member for this moment, since those of invented players
        // grow with the clock. The order decides the ranks below, and members with equal tokens
        // keep their order in the clan.
        var members = clan.Members.Select(member => (Member: member, Tokens: visit.Desk.Leagues.TokensOf(member, visit.Now)))
            .OrderByDescending(static entry => entry.Tokens).ToList();
        var score = members.Sum(static entry => entry.Tokens);
        // For ids up to ClanSeats.Clans the description may be a key of the text table, which is
        // shown in the reader's language. It is translated just when a ClanLine has that very key;
        // other descriptions appear as written. The wallet adds the running season to all earlier
        // ones: 900 old and 100 new tokens give 1000.
        return new ClanProfileDto
        {
            ClanName = clan.Name,
            Location = clan.Location,
            Description = clan.Id <= ClanSeats.Clans && visit.Tables.Own<ClanLine>().Any(line => line.Text == clan.Description)
                ? visit.Tables.Text(clan.Description, visit.Account.Reads())
                : clan.Description,
            EmblemIconId = clan.Icon,
            EmblemColorId = clan.Colour,
            JoinOpenType = (int)clan.State,
            JoinMinUserDivision = clan.EntryDivision,
            MemberCount = members.Count,
            MemberMaxCount = Clan.Places,
            SeasonClanDivision = clan.League,
            ClanTokenAmount = score,
            ClanTokenWallet = clan.OldTokens + score,
            Members = [.. members.Select((entry, place) => Describe(visit, entry.Member, entry.Tokens, place + 1))],
        };
    }

    /// <summary>Whether the player may join now.</summary>
    public static bool IsOpenTo(Visit visit, Clan clan) =>
        clan.State == ClanInfo.States.Open && HasRoom(visit, clan)
        && Division.Of(visit.Account, visit.Rows) >= clan.EntryDivision;

    /// <summary>
    /// A full clan still has room if an invented member can yield. ClanOffice.MakeRoom then sends
    /// that one away when somebody joins.
    /// </summary>
    private static bool HasRoom(Visit visit, Clan clan) =>
        clan.Members.Count < Clan.Places || visit.Desk.Clans.FindYielding(clan) is not null;

    /// <summary>
    /// A player who can't be found is shown with the division of 0 trophies and without a profile.
    /// </summary>
    private static ClanMemberDto Describe(Visit visit, ClanMember member, long tokens, int rank)
    {
        var player = visit.Desk.Find(member.Player);
        return new ClanMemberDto
        {
            MemberUserId = member.Player,
            Rank = rank,
            WeeklyLeagueDivision = Division.Of(player?.MostTrophies ?? 0, visit.Rows),
            RoleType = (int)member.Role,
            SeasonTokenAmount = tokens,
            Profile = player?.Profile.Describe(member.Player),
        };
    }

    /// <summary>Only the home update tells the player, so only that forgets it.</summary>
    private static bool TellExpulsion(Account account)
    {
        // Read before it is cleared, or the answer would be false each time.
        var wasExpelled = account.Membership.WasExpelled;
        account.Membership.WasExpelled = false;
        return wasExpelled;
    }

    private static ClanEnterLobbyResult Enter(Visit visit)
    {
        if (visit.Desk.Clans.FindOf(visit.Account) is not { } clan)
        {
            // The notice is shown here but not cleared, so the home update can still tell it.
            return new ClanEnterLobbyResult { isExpelled = visit.Account.Membership.WasExpelled };
        }

        // The season is settled before recruits are let in, and both happen before the table is
        // made, so the table already counts the newcomers.
        visit.Desk.Recruits.CatchUp(visit.Desk.Leagues.Enter(clan, visit.Now), visit.Now);
        var (table, membership) = (visit.Desk.Leagues.Table(clan, visit.Now), visit.Account.Membership);
        // Found in any case, as Table appends the own clan itself.
        var rank = Array.FindIndex(table, entry => entry.ClanId == clan.Id);

        // What he brought before a season ended moved nothing in this one.
        var tokens = Math.Min(membership.NewTokens, clan.Find(visit.Account.Id)?.Tokens ?? 0);
        // BeforeRank places the clan as if the new tokens were missing. With 500 points, 80 of
        // them new, it is compared at 420: a rival with 450 counts as ahead, so the clan rises
        // from 2 to 1. Rivals with exactly 420 count as ahead too.
        var answer = new ClanEnterLobbyResult
        {
            IsClanJoinedUser = true,
            UserTransferClanToken = tokens,
            Profile = Describe(visit, clan),
            ClanLeague = new ClanLeagueDto { SeasonId = clan.Season, DivisionId = clan.League, GroupId = 1, Entries = table },
            BeforeRank = table.Count(entry => entry.ClanId != clan.Id && entry.Score >= table[rank].Score - tokens) + 1,
            AfterRank = rank + 1,
            ClanLeagueSeasonResult = TellSeason(clan, membership),
        };
        // Cleared after the answer has used them; the next visit shows a transfer of 0 unless more
        // tokens came in.
        membership.NewTokens = 0;
        return answer;
    }

    /// <summary>How the last season ended, told once. Seasons of the future are those of a clock that ran ahead.</summary>
    private static ClanLeagueSeasonResult TellSeason(Clan clan, Membership membership)
    {
        var last = clan.Last;
        // In season 8 with season 7 as the last, a player who saw 6 is told, and then 7 is noted.
        // If 9 was noted under a clock that ran ahead, 9 >= 8 lets him be told as well. A clan
        // without a last season has no news.
        var isNew = last?.Season < clan.Season
            && (last.Season > membership.SeenSeason || membership.SeenSeason >= clan.Season);
        // May also go back to a smaller number, which ends the state left by a wrong clock.
        membership.SeenSeason = last?.Season ?? membership.SeenSeason;
        return new ClanLeagueSeasonResult
        {
            IsClanSeasonUpdated = isNew,
            IsPromoted = last?.IsPromoted ?? false,
            IsDemoted = last?.IsDemoted ?? false,
            LastSeasonRanking = last is null ? null : new ClanLeagueDto
            {
                SeasonId = last.Season,
                DivisionId = last.League,
                GroupId = 1,
                Entries = last.Table,
            },
        };
    }

    /// <summary>
    /// The clan that is called exactly so, wherever it stands, and some that fit the search and have room, others at each search.
    /// </summary>
    private static IEnumerable<ClanDto> Search(Visit visit)
    {
        var (name, location) = (visit.FromQuery("n"), visit.FromQuery("l"));
        // Text that is no number leaves 0, which means every league here and no least number of
        // members below.
        _ = int.TryParse(visit.FromQuery("dv"), out var league);
        _ = int.TryParse(visit.FromQuery("mb"), out var members);
        var all = visit.Desk.Clans.All.ToArray();
        // Upper and lower case don't matter. These clans skip the filters below, so a full one is
        // found by its name too.
        var named = all.Where(clan => clan.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).ToArray();
        var fitting = all.Except(named)
            .Where(clan => clan.Members.Count >= members && HasRoom(visit, clan))
            .Where(clan => league == 0 || clan.League == league)
            .Where(clan => location is Any or "" || clan.Location == location)
            .Where(clan => name is Any or "" || clan.Name.Contains(name, StringComparison.OrdinalIgnoreCase)).ToArray();
        // Shuffled before the list is cut to ten, so that each fitting clan has a chance. The
        // named ones stay in front and can't be pushed out by chance.
        Random.Shared.Shuffle(fitting);
        return named.Concat(fitting).Take(ListLength).Select(static clan => new ClanDto
        {
            ClanId = clan.Id,
            ClanName = clan.Name,
            MemberCount = clan.Members.Count,
            MemberMaxCount = Clan.Places,
        });
    }

    /// <summary>
    /// IsValidToJoin combines the conditions that ClanOffice.Join checks again, so the button and
    /// the request agree as long as nothing changes in between.
    /// </summary>
    private static ClanProfileResult GetProfile(Visit visit)
    {
        var clan = Visit.Expect(visit.Desk.Clans.Find((int)visit.NumberFromPath("id")), "CLAN_NOT_FOUND");
        return new ClanProfileResult
        {
            IsMember = clan.Id == visit.Account.Membership.Clan,
            IsValidToJoin = visit.Account.Membership.Clan == 0 && IsOpenTo(visit, clan),
            Profile = Describe(visit, visit.Desk.Leagues.Enter(clan, visit.Now)),
        };
    }

    private static ClanThisSeasonResult GetSeason(Visit visit)
    {
        // Entered first, so that the season, the league and the table below all belong to the
        // running week.
        var clan = visit.Desk.Leagues.Enter(Visit.Expect(visit.Desk.Clans.FindOf(visit.Account), "NO_CLAN"), visit.Now);
        return new ClanThisSeasonResult
        {
            ClanId = clan.Id,
            SeasonId = clan.Season,
            SeasonEndTtlSeconds = visit.Desk.Leagues.SecondsLeft(visit.Now),
            Ranking = new ClanThisSeasonRanking
            {
                SeasonId = clan.Season,
                DivisionId = clan.League,
                GroupId = 1,
                Entries = visit.Desk.Leagues.Table(clan, visit.Now),
            },
        };
    }
}

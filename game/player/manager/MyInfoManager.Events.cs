namespace LateInnings;

/// <summary>Event games with their tickets, modes of a season, and the clan.</summary>
public partial class MyInfoManager
{
    public void SetCurrentEventGames(UserEventGameDto[]? games) => CurrentEventGames = games ?? CurrentEventGames;

    /// <summary>How far the player is in one event game. Its times stay.</summary>
    public void SetCurrentEventGame(UserEventGameDto? game)
    {
        var mine = CurrentEventGames?.FirstOrDefault(held => held.UserEventGameId == game?.UserEventGameId);
        if (game == null || mine == null)
            return;
        mine.ConfigEventGameId = game.ConfigEventGameId;
        mine.EventGameBaseDataId = game.EventGameBaseDataId;
        mine.RemainFreeplayCount = game.RemainFreeplayCount;
        mine.RemainPlayCount = game.RemainPlayCount;
        mine.RewardBits = game.RewardBits;
    }

    public UserEventGameDto[] GetCurrentEventGames() => CurrentEventGames ?? [];

    public UserEventGameDto? GetCurrentEventGame(int eventBaseIndex) =>
        CurrentEventGames?.FirstOrDefault(game => game.EventGameBaseDataId == eventBaseIndex);

    public bool isOpenEventGame() => CurrentEventGames is { Length: > 0 };

    public void ClearCurrentEventTicket() => CurrentEventTickets.Clear();

    public void SetCurrentEventTicket(UserTicketDto[]? tickets)
    {
        foreach (var ticket in tickets ?? [])
            CurrentEventTickets[(EventTicketTypes)ticket.TicketType] = ticket.TicketAmount;
    }

    /// <summary>Changes the count of a kind that the player already has an entry for.</summary>
    public void SetCurrentEventTicket(EventTicketTypes ticketType, int count)
    {
        if (CurrentEventTickets.ContainsKey(ticketType))
            CurrentEventTickets[ticketType] = count;
    }

    public int GetCurrentEventTicket(EventTicketTypes ticketType) => CurrentEventTickets.GetValueOrDefault(ticketType);

    public int GetCurrentEventNomalTicket() =>
        GetCurrentEventTicket(EventTicketTypes.EventGameTicket) + GetCurrentEventTicket(EventTicketTypes.EventGamePaidTicket);

    public int GetCurrentEventPremiumTicket() =>
        GetCurrentEventTicket(EventTicketTypes.EventGamePremiumTicket)
        + GetCurrentEventTicket(EventTicketTypes.EventGamePaidPremiumTicket);

    public void SetGameEventMode(EventBaseData[]? modes) => GameEventModeList = [.. modes ?? []];

    /// <summary>The mode that runs now, its first and its last second included.</summary>
    public EventBaseData? GetCurrentActiveEventModeData()
    {
        var now = new DateTime(Clock.Utc.Ticks / TimeSpan.TicksPerSecond * TimeSpan.TicksPerSecond);
        return GameEventModeList?.Find(mode =>
            GameConfig.ChangeCountryCalendar(mode.EventStartTime) <= now
            && now <= GameConfig.ChangeCountryCalendar(mode.EventFinishTime));
    }

    public void SetClanInfo(UserClanDto? clan)
    {
        if (clan == null)
            return;
        if (ClanInfo is { } known)
            known.Change(clan);
        else
            ClanInfo = new ClanInfo(clan);
    }

    /// <summary>A login in the lobby brings the badge alone: what else is known of the clan stays.</summary>
    public void SetClanInfo(ClanBadgeDto? badge)
    {
        if (badge == null)
            return;
        if (ClanInfo is { ClanID: not 0 } known)
            known.Change(badge);
        else
            ClanInfo = new ClanInfo(badge);
    }

    public void SetClanInfo(int clanId, ClanProfileDto? profile)
    {
        if (profile != null)
            ClanInfo = new ClanInfo(clanId, profile);
    }

    public void SetClanLeague(ClanLeagueDto? league) => ClanInfo?.SetLeague(league);
}

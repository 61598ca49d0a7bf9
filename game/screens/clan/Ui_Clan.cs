namespace LateInnings;

/// <summary>The lobby's clan page: how to join one, or the own one.</summary>
public class Ui_Clan : UIWindow
{
    public void EntryLobby(
        bool rebuild, ClanLeagueSeasonResult? season, ClanProfileDto? profile, ClanLeagueDto? league, long token,
        int beforeRank, int afterRank)
    { }

    public void EntryOpen() { }

    public void ShowClanList(ClanListResult result, bool view) { }

    public void ShowClanProfile(int clanId, ClanProfileDto? profile, bool isValidToJoin, bool isMember) { }

    public void EditClan(ClanProfileDto profile) { }

    public void LeaveClan() { }

    public void ClearClan() { }

    public void ClosePopupWindows() { }

    public void ChattingList(ClanChattingMessage[]? messages) { }

    public void ChattingRecv(ClanChattingMessage message) { }

    public void UpdateSeason(ClanThisSeasonResult result) { }
}

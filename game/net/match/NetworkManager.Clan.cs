namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_ClanEnterLobby(bool rebuild) { }

    public void RES_ClanEnterLobby(object[] parameter) { }

    public void REQ_ClanList() { }

    public void REQ_ClanList(string? clanName, string? location, int league, int member) { }

    public void RES_ClanList(object[] parameter) { }

    public void REQ_ClanProfile(int clanId) { }

    public void RES_ClanProfile(object[] parameter) { }

    public void REQ_ClanCreate(
        string clanName, int icon, int color, string location, string description, int openType, int league)
    { }

    public void RES_ClanCreate(object[] parameter) { }

    public void REQ_ClanUpdate(int icon, int color, string location, string description, int openType, int league) { }

    public void RES_ClanUpdate(object[] parameter) { }

    public void REQ_ClanJoin(int clanid) { }

    public void RES_ClanJoin(object[] parameter) { }

    public void REQ_ClanExpulsion(long memberUserId) { }

    public void RES_ClanExpulsion(object[] parameter) { }

    public void REQ_ClanChangeRole(long memberUserId, short roleType) { }

    public void RES_ClanChangeRole(object[] parameter) { }

    public void REQ_ClanLeave() { }

    public void REQ_ClanDestroy() { }

    public void RES_ClanLeave(object[] parameter) { }

    public void RES_ClanDestroy(object[] parameter) { }

    public void REQ_ClanChattingList(int clanid) { }

    public void RES_ClanChattingList(object[] parameter) { }

    public void REQ_ClanThisSeason() { }

    public void RES_ClanThisSeason(object[] parameter) { }
}

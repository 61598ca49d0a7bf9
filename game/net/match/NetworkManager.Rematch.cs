namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_RegisterRematch(bool accept, int stadiumIndex) { }

    public void RES_RegisterRematch(object[] parameter) { }

    public void REQ_ReplyRematch(long OwnerUserID, bool accept, int stadiumIndex) { }

    public void RES_ReplyRematch(object[] parameter) { }

    public void REQ_GetRematchState() { }

    public void RES_GetRematchState(object[] parameter) { }

    public void REQ_GetOpponentRematchState(long OpponentUserID) { }

    public void RES_GetOppnentRematchState(object[] parameter) { }
}

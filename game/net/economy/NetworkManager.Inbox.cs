namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetInboxList() { }

    public void RES_GetInBoxList(object[] parameter) { }

    public void REQ_ClaimMailReward(long inboxEntryID) { }

    public void RES_ClaimMailReward(object[] parameter) { }
}

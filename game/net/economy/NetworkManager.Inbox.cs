namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetInboxList()
    {
        GetInboxComp = false;
        Queue(RES_GetInBoxList, DVRNNetworkServices.GetInboxList);
    }

    public void RES_GetInBoxList(object[] parameter)
    {
        if (Read<SocialInboxResponse>(parameter) is not { Success: true, Result.inBoxEntries: { } mails })
            return;
        var ui = MainManager.UI;
        ui.isNewInbox = mails.Length > 0;
        MainManager.MyInfo.SetInboxList(mails);
        MainManager.SendEvent(
            GameDefine.eEvent.BottomSocialAlramUpdate,
            new GameDefine.EventParam { boolValue = [ui.isNewNotice || ui.isNewInbox] });
        GetInboxComp = true;
    }

    public void REQ_ClaimMailReward(long inboxEntryID) { }

    public void RES_ClaimMailReward(object[] parameter) { }
}

namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetMission()
    {
        GetMissionComp = false;
        Queue(RES_GetMission, DVRNNetworkServices.GetMission);
    }

    public void RES_GetMission(object[] parameter)
    {
        if (Read<UserMissionResult>(parameter) is not { success: true } missions)
            return;
        MainManager.MyInfo.SetMyMission(missions);
        FindHomePage()?.UpdateLobbyMissionData();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.MissionUpdate);
        GetMissionComp = true;
    }

    public void REQ_ClaimDailyFreeGift() { }

    public void RES_ClaimDailyFreeGift(object[] parameter) { }

    public void REQ_MissionComplete(long missionItemId) { }

    public void RES_MissionComplete(object[] parameter) { }

    public void REQ_MissionUnlockNow(long missionItemId) { }

    public void RES_MissionUnlockNow(object[] parameter) { }

    public void REQ_MissionRefresh(long missionItemID) { }

    public void RES_MissioniRefresh(object[] parameter) { }

    public void REQ_MissionClaimRewardChest() { }

    public void RES_MissionClaimRewardChest(object[] parameter) { }

    public void REQ_MissionAdvance() { }

    public void RES_MissionAdvance(object[] parameter) { }

    public void REQ_MissionAbandon() { }

    public void RES_MissionAbandon(object[] parameter) { }

    public void REQ_MissionUpdate(MissionItemDto[]? missionItems, int[]? fieldBonusItmes) { }

    public void RES_MissionUpate(object[] parameter) { }

    public void REQ_FieldBonusClaimReward(int Tier, bool isPassUser) { }

    public void RES_FieldBonusClaimReward(object[] parameter) { }
}

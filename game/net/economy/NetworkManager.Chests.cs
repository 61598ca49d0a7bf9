namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetPVPChest() { }

    public void REQ_UpdatePVPBagByAdBonus10(int Slot_index) { }

    public void RES_UpdatePVPBagByAdBonus10(object[] parameter) { }

    public void REQ_StartUnLockProcess(long chestItemID) { }

    public void RES_StartUnLockProcess(object[] parameter) { }

    public void REQ_StartUnLockProcess_Direct(long chestItemID, bool isWatchAds) { }

    public void RES_StartUnLockProcess_Direction(object[] parameter) { }

    public void RES_StartUnLockProcess_Direction_Ads(object[] parameter) { }

    public void REQ_ChestClaimReward(
        long chestItemID, bool openNow, int ChestIndex, int bagstadiumLevel, bool is10BonusRedeem)
    { }

    public void RES_ChestClaimReward(object[] parameter) { }
}

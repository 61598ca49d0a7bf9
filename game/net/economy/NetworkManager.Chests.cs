namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetPVPChest() => Queue(RES_GetPVPChest, DVRNNetworkServices.GetPVPChestReward);

    public void RES_GetPVPChest(object[] parameter)
    {
        if (Read<UserPvpChestResult>(parameter) is { success: true, chestSlot: { } slots } && FindHomePage() is { } home)
            home.SetRewardChest(slots, TakeSlots(slots));
    }

    /// <summary>Which slots hold another chest than at the last answer; unknown at the first one.</summary>
    private List<bool>? TakeSlots(ChestSlotDto slots)
    {
        long[] before = [chestSlot1, chestSlot2, chestSlot3, chestSlot4];
        long[] now = [slots.slot1ChestItemId, slots.slot2ChestItemId, slots.slot3ChestItemId, slots.slot4ChestItemId];
        List<bool>? changed = chestCheck ? [.. before.Zip(now, static (old, chest) => old != chest)] : null;
        chestCheck = true;
        (chestSlot1, chestSlot2, chestSlot3, chestSlot4) = (now[0], now[1], now[2], now[3]);
        return changed;
    }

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

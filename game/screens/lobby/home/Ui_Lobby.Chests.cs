using static LateInnings.Ui_RewardSlot;

namespace LateInnings;

// The four slots, and what an ad has brought.
public partial class Ui_Lobby
{
    /// <summary>The server has told what is in the slots.</summary>
    private bool hasChests;

    public static long[] ChestsOf(ChestSlotDto slots) =>
        [slots.slot1ChestItemId, slots.slot2ChestItemId, slots.slot3ChestItemId, slots.slot4ChestItemId];

    public void SetRewardChest(ChestSlotDto? slots, List<bool>? isNew = null)
    {
        if (slots == null)
            return;
        foreach (var (index, id) in ChestsOf(slots).Index())
        {
            var slot = RewardSlots[index];
            slot.SetSlotItemID(id);
            if (id == 0)
                slot.SetEmptyChest();
            else if (slots.chestItems?.LastOrDefault(chest => chest.chestItemId == id) is { } chest)
                slot.SetRewardSlot(new BagInfo(chest), index, isNew?.ElementAtOrDefault(index) ?? false, UpdateRewardSlots);
        }

        UpdateRewardSlots();

        // The guide has waited for them.
        (var isLate, hasChests) = (!hasChests && MainManager.Network.HomeUpdateComp && !GameConfig.isLoading, true);
        if (isLate)
            SetStartGuide();
    }

    public Ui_RewardSlot? GetPVPRewardSlot(int index) => RewardSlots.ElementAtOrDefault(index);

    public Ui_RewardSlot? GetOpeningChest() => RewardSlots.Find(static slot => slot.ChestState == RewardBoxState.Opening);

    public int GetOpeningChestCount() => RewardSlots.Count(static slot => slot.ChestState == RewardBoxState.Opening);

    public bool CheckEmptyBagSlot(int index) => GetPVPRewardSlot(index)?.ChestState == RewardBoxState.NoHave;

    public bool CheckEmptyBagSlog() => RewardSlots.Exists(static slot => slot.ChestState == RewardBoxState.NoHave);

    /// <summary>Takes over what an ad has brought, and unwraps it.</summary>
    public void AdsRewardDirection(GameDefine.eAdsTag tag, long userAdsRewardId, AdsRewardDto[]? rewards) =>
        AdRewards.Give(tag, userAdsRewardId, rewards);

    /// <summary>The locks ask for a tap only while no chest is unlocking or ready.</summary>
    private void UpdateRewardSlots()
    {
        var isIdle = !RewardSlots.Exists(static slot => slot.ChestState is RewardBoxState.Opening or RewardBoxState.Complete);
        RewardSlots.ForEach(slot => slot.PlayUnlockAnimation(isIdle));
    }
}

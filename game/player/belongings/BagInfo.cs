/*
 * Joins a chest as the server reports it with its two table rows, one for the look of the chest
 * and one for its contents. The constructor does the loading and translates the state; the lobby
 * slot isn't part of the server's item and has to be set afterwards. The getters then read from
 * the rows, and give 0 or an empty text where a row is missing.
 */
namespace LateInnings;

/// <summary>A chest in one of the lobby's slots.</summary>
public class BagInfo
{
    public long ChestItemID;
    public GachaBagBaseData? chestBaseData;
    public GachaBagRewardData? chestRewardData;
    public string FixedRewardJSON = "";
    /// <summary>
    /// Fixed from the server's status when the object is built. SetRemainTime doesn't touch it, so
    /// a time of 0 alone doesn't make a chest ready.
    /// </summary>
    public GameDefine.eChestState ChestState;
    /// <summary>Seconds until it can be opened.</summary>
    public long RemainTime;
    public int isRedeemBonus;
    /// <summary>From 1.</summary>
    public int LobbySlotIndex;
    /// <summary>Gems to open it at once.</summary>
    public long SkipCostGem;
    public int RewardTtlSeconds;

    public BagInfo(ChestItemDto chest)
    {
        ChestItemID = chest.chestItemId;
        chestBaseData = MainManager.Database.LoadGachaBagBaseData(chest.chestDataIndex);
        // The contents depend on the chest and the stadium together, so the same chest can hold
        // other amounts in another stadium.
        chestRewardData = MainManager.Database.LoadGachaBagDataByChestIndex(chest.chestDataIndex, chest.Stadium);
        RemainTime = chest.rewardableTimeLeftSeconds;
        isRedeemBonus = chest.IsRedeemBonus;
        SkipCostGem = chest.SkipCostGem;
        RewardTtlSeconds = chest.rewardTtlSecs;
        // Only the exact letters "U" and "R" are recognised. Any other status, null included,
        // leaves the chest locked.
        ChestState = chest.status switch
        {
            "U" => GameDefine.eChestState.UnLock,
            "R" => GameDefine.eChestState.Recieve,
            _ => GameDefine.eChestState.Lock,
        };
    }

    /// <summary>
    /// Nothing in this class counts the time down; the value stays as it is until it is set again.
    /// </summary>
    public void SetRemainTime(long seconds) => RemainTime = seconds;

    /// <summary>
    /// Needed after construction: until then the index is 0, which is no valid slot because slots
    /// count from 1.
    /// </summary>
    public void SetLobbySlotIndex(int slot) => LobbySlotIndex = slot;

    public long GetChestItemId() => ChestItemID;

    public long GetRemainTime() => RemainTime;

    public long GetDirectOpenCostGem() => SkipCostGem;

    public GameDefine.eChestState GetChestState() => ChestState;

    public string GetChestTag() => chestBaseData?.Tag ?? "";

    public string GetChestNameId() => chestBaseData?.NameId ?? "";

    public string GetChestDesc() => chestBaseData?.DescId ?? "";

    public string GetBoxImageName() => chestBaseData?.PortraitTag ?? "";

    /// <summary>
    /// Pads the index to four digits: 12 gives "Box0012_Idle". An unknown chest has index 0 and
    /// gives "Box0000_Idle".
    /// </summary>
    public string GetChestSpineAnimationName() => $"Box{GetChestIndex():D4}_Idle";

    public string GetStadiumTag() => chestRewardData?.StadiumTag ?? "";

    public int GetLobbySlotIndex() => LobbySlotIndex;

    public int GetRewardTtlSecs() => RewardTtlSeconds;

    public int GetIsRedeemBonus() => isRedeemBonus;

    public int GetChestIndex() => chestBaseData?.Idx ?? 0;

    public int GetStadiumLevel() => chestRewardData?.Stadium ?? 0;

    public int GetCardTotalCount() => chestRewardData?.CardQuantity ?? 0;

    /// <summary>
    /// Characters and gear in one number: 3 and 2 make 5. Legendary amounts are kept apart in two
    /// getters instead.
    /// </summary>
    public int GetRareQuantity() => chestRewardData is { } row ? row.RareCharacterQuantity + row.RareGearQuantity : 0;

    public int GetEpicQuantity() => chestRewardData is { } row ? row.EpicCharacterQuantity + row.EpicGearQuantity : 0;

    public int GetLegenQuantity() => chestRewardData?.LegendaryCharacterQuantity ?? 0;

    public int GetLegendGearQuantity() => chestRewardData?.LegendaryGearQuantity ?? 0;

    public int GetBatMinQuantity() => chestRewardData?.BatMin ?? 0;

    public int GetBatMaxQuantity() => chestRewardData?.BatMax ?? 0;

    public int GetBallMinQuantity() => chestRewardData?.BallMin ?? 0;

    public int GetBallMaxQuantity() => chestRewardData?.BallMax ?? 0;

    public float GetLegendDropRate() => Share(chestRewardData?.LegendCharacterDropRate);

    public float GetLegendGearDropRate() => Share(chestRewardData?.LegendGearDropRate);

    public float GetBatDropRate() => Share(chestRewardData?.BatDropRate);

    public float GetBallDropRate() => Share(chestRewardData?.BallDropRate);

    /// <summary>
    /// Turns the table's whole number into a fraction of 1: 250 becomes 0.025, which is 2.5
    /// percent. A missing row gives 0.
    /// </summary>
    private static float Share(short? tenThousandths) => (tenThousandths ?? 0) * 0.0001f;
}

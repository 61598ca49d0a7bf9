/*
 * Offers the ad for the first victory's chest and tells the opener when the popup goes. Initialize
 * must come first, as it stores the callback that CloseUI runs; OpenBag asks for the chest and
 * then leaves through CloseUI too.
 */
namespace LateInnings;

/// <summary>A chest for the day's first victory, for who watches an ad.</summary>
public class Ui_AdsVictoryGiftPopup : UIPopup
{
    public Button AdButton = null!;
    public Figure Chest = null!;

    private Action? callback;

    /// <param name="close">Runs once, however the popup is left.</param>
    public void Initialize(Action? close)
    {
        callback = close;
        var ad = MainManager.MyInfo.GetAdsInfo(GameDefine.eAdsTag.TodaysFirstVictory);
        AdButton.Interactable = ad != null;
        var chest = ad?.GetAdsRewards()?.Select(Reward.Of).FirstOrDefault(static reward => reward.IsChest).Chest;
        // Without a skin for the chest the figure keeps the one it has.
        Chest.Data = ChestSkins.Of(chest) ?? Chest.Data;
    }

    public void OnClickAdButton() => AdRewards.Watch(GameDefine.eAdsTag.TodaysFirstVictory);

    public void OpenBag(GameDefine.eAdsTag tag, long userAdsRewardId, AdsRewardDto reward)
    {
        if (reward.GachaBagByBaseDataId > 0)
            MainManager.Network.REQ_AdsChest((int)userAdsRewardId, reward.GachaBagByBaseDataId);
        CloseUI();
    }

    public override void CloseUI()
    {
        base.CloseUI();
        var closed = callback;
        // Cleared before it runs, so a second close, even from inside the callback, finds nothing
        // to call.
        callback = null;
        closed?.Invoke();
    }
}

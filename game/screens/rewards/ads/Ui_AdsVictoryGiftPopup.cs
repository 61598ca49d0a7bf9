namespace LateInnings;

/// <summary>A gift for the day's first victory.</summary>
public class Ui_AdsVictoryGiftPopup : UIPopup
{
    public void Initialize(Action? close) { }

    public void OpenBag(GameDefine.eAdsTag tag, long userAdsRewardId, AdsRewardDto reward) { }
}

namespace LateInnings;

/// <summary>Free rewards for watching ads.</summary>
public class Ui_AdRewardPopup : UIPopup
{
    public void Show() { }

    public void AdsComplete(GameDefine.eAdsTag tag, long userAdsRewardId, AdsRewardDto[]? rewards) { }
}

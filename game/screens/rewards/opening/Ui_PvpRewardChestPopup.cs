namespace LateInnings;

/// <summary>What can be done with a chest.</summary>
public class Ui_PvpRewardChestPopup : UIPopup
{
    public void SetRewardChestPopup(BagInfo bag, Ui_RewardSlot.RewardBoxState state) { }

    public void OnClickNowOpenButton() { }

    public void OnClickUnlockNowByAds() { }
}

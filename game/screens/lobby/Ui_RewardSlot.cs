namespace LateInnings;

/// <summary>A slot for a chest that a match brought.</summary>
public class Ui_RewardSlot : UIItem
{
    public enum RewardBoxState { OpenAble, Opening, Complete, OtherChestOpening, NoHave }

    public long GetChestInfoItemId() => 0;

    public int GetChestInfoDataIndex() => 0;

    public int GetChestStadiumLevel() => 0;

    public void OnClickRewardSlot() { }

    public void PlayUnlockAnimation(bool play) { }
}

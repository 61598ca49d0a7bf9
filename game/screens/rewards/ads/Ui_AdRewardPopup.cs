/*
 * Binds each stall to its ad tag and shows it only if the config offers it and the player has an
 * AdsInfo for it. SetEntries does this for the whole row: on Show, on a bonus or ads event, and
 * before AdsComplete hands out the rewards.
 */
using AdsTag = LateInnings.GameDefine.eAdsTag;

namespace LateInnings;

/// <summary>A row of stalls: the strike-out game, and three rewards for watching an ad.</summary>
public class Ui_AdRewardPopup : UIPopup
{
    public ScrollSnapRect scrollSnap = null!;
    public Ui_AdRewardItem strikeout = null!;
    public List<Ui_AdRewardItem> rewardItemList = [];

    public void Show()
    {
        SetEntries();
        scrollSnap.ResetScrollPage(scrollSnap.PageCount, 0);
        // The scroll reset may have moved the stalls, so they are resized here and not first at
        // their next Update.
        strikeout.Shrink();
        rewardItemList.ForEach(static stall => stall.Shrink());
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (uiEvent is GameDefine.eUIEvnet.FieldBonusUpdate or GameDefine.eUIEvnet.AdsInfoUpdate)
            SetEntries();
    }

    public void AdsComplete(AdsTag tag, long userAdsRewardId, AdsRewardDto[]? rewards)
    {
        SetEntries();
        AdRewards.Give(tag, userAdsRewardId, rewards);
    }

    public void SetStrikeItem() => Set(strikeout, AdsTag.FG_StrikeOut, GameConfig.StrikeOutEnable);

    private static void Set(Ui_AdRewardItem entry, AdsTag tag, bool isOffered)
    {
        // A stall that isn't offered counts as one without info: both give null and hide it.
        var ads = isOffered ? MainManager.MyInfo.GetAdsInfo(tag) : null;
        entry.Node.IsOn = ads != null;
        if (ads != null)
            entry.SetRewardPopup(ads);
    }

    private void SetEntries()
    {
        SetStrikeItem();
        // The list needs at least three stalls, in the order of the tags.
        Set(rewardItemList[0], AdsTag.FG_FreeReward_PopUp1, GameConfig.AdsFreeReward1Enable);
        Set(rewardItemList[1], AdsTag.FG_FreeReward_PopUp2, GameConfig.AdsFreeReward2Enable);
        Set(rewardItemList[2], AdsTag.FG_FreeReward_PopUp3, GameConfig.AdsFreeReward3Enable);
    }
}

/*
 * Fills one stall of the ad reward list from an AdsInfo and sends its buttons' requests.
 * SetRewardPopup keeps the tag for a later tap on the ad button, picks the button that suits the
 * views left, and has ShowGoods draw the rewards, save for the strike-out game, which keeps its
 * own look. Apart from that, Update rescales the stall by its height in the list.
 */
using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

/// <summary>One stall. It is at its full size in the middle of the list.</summary>
public class Ui_AdRewardItem : UIItem
{
    private const float FocusHeight = 1;
    /// <summary>
    /// Share of the size lost one unit or more away from FocusHeight: at height 1 the scale is 1,
    /// at 0.5 it is 0.85, at 0 or 2 and beyond it stays 0.7.
    /// </summary>
    private const float Shrinking = 0.3f;

    public Image Stall = null!;
    public Label AdPopupTitle = null!;
    public List<RewardView> RewardIcons = [];
    public Node AdViewButton = null!;
    public Node AdRemainCountObject = null!;
    public Label AdRemainCountText = null!;
    public Node NextTimeButton = null!;
    public Countdown RemainTime = null!;
    public Node UseGemButton = null!;
    public Label UseGemPrice = null!;
    public Node PassPlayButton = null!;

    private GameDefine.eAdsTag tag;

    public void SetRewardPopup(AdsInfo adsInfo)
    {
        tag = adsInfo.GetAdsRewardTag();
        var (isGame, hasViews) = (tag == GameDefine.eAdsTag.FG_StrikeOut, adsInfo.RemainCount > 0);
        // Of the four buttons these lines leave just one on. The pass button comes first because
        // the ad button's line reads it.
        PassPlayButton.IsOn = isGame && hasViews && MainManager.MyInfo.GetPassPurchased();
        UseGemButton.IsOn = isGame && !hasViews;
        AdViewButton.IsOn = hasViews && !PassPlayButton.IsOn;
        AdRemainCountObject.IsOn = !isGame && hasViews;
        NextTimeButton.IsOn = !isGame && !hasViews;
        AdRemainCountText.Text = $"{adsInfo.RemainCount}";
        UseGemPrice.Text = $"{GameConfig.StrikeOutStartGem}";
        // The callback trades the wait for the ad button by itself, without another
        // SetRewardPopup.
        RemainTime.Until(adsInfo.refreshTime, () => (AdViewButton.IsOn, NextTimeButton.IsOn) = (true, false));
        if (!isGame)
            ShowGoods(adsInfo.GetAdsRewards() ?? []);
    }

    public void OnClickViewAd() => AdRewards.Watch(tag);

    public void OnClickUseGem()
    {
        if (Shortage.CanPayGems(GameConfig.StrikeOutStartGem, static () => MainManager.Popup.ClosePopup<Ui_AdRewardPopup>()))
            MainManager.Network.REQ_StrikeOutStartByGem();
    }

    public void OnClickSeasonPassPlay()
    {
        // Asked again at the tap, as the button shows only what was true when the stall was
        // filled. No ad is watched on this way.
        if (MainManager.MyInfo.GetPassPurchased())
            MainManager.Network.REQ_StrikeOutStartByAds();
    }

    public override void Update() => Shrink();

    /// <summary>Gives the stall the size that it has at this place of the list.</summary>
    public void Shrink() =>
        Stall.Node.LocalScale = new System.Numerics.Vector3(
            1 - (Shrinking * Math.Min(1, Math.Abs(Node.Position.Y - FocusHeight))));

    private static (string Title, string Stall) LookOf(Reward reward) => reward.Kind switch
    {
        ItemType.Coin => ("PopupTitle.FreeCoins", "stall_gold"),
        ItemType.Gem => ("AdsPopup.FreeGems", "stall_green"),
        ItemType.Card => ("PopupTitle.FreeCard", "stall_green"),
        ItemType.Gear => ("PopupTitle.FreeGear", "stall_green"),
        ItemType.Bat => ("PopupTitle.FreeBats", "stall_blue"),
        ItemType.Ball => ("PopupTitle.FreeBalls", "stall_blue"),
        _ => (reward.IsTicket ? "PopupTitle.FreeTicket" : "PopupTitle.CardBag", "stall_green"),
    };

    private void ShowGoods(AdsRewardData[] slots)
    {
        for (var i = 0; i < RewardIcons.Count; i++)
        {
            // The icon's parent is switched, so its frame goes too. With two slots and three icons
            // the third is hidden; slots beyond the icons aren't shown.
            RewardIcons[i].Node.Parent!.IsOn = i < slots.Length;
            if (i < slots.Length)
                RewardIcons[i].Show(Reward.Of(slots[i]), slots[i].IconTag);
        }

        // Without a first reward the title and the stall stay as they were.
        if (slots.Length == 0)
            return;
        var (title, stall) = LookOf(Reward.Of(slots[0]));
        AdPopupTitle.Text = MainManager.Localization.GetUILocalizedValue(title, AdPopupTitle);
        Stall.Sprite = MainManager.UI.GetAtlas("StrikeOut", stall);
    }
}

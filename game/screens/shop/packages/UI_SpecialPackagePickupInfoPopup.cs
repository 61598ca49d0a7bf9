/*
 * Shows one pick-up package with its certain card and the rewards of its chest, and hands the
 * purchase to PickupContents. Opening holds the shop's carousel and CloseUI lets it turn again, so
 * a new way out has to choose between CloseUI and CloseUIEx.
 */
namespace LateInnings;

/// <summary>A pick-up's chest beside the card that it holds for certain.</summary>
public class UI_SpecialPackagePickupInfoPopup : UIPopup
{
    public Label Title = null!;
    public ChestContentsView Contents = null!;
    public Node WiderrufsrechtObject = null!;

    private PickupContents Pickup => Get<PickupContents>()!;

    public void SetSpecialPackageInfoPopup(PurchasableItemInfo packageItemInfo)
    {
        Ui_Shop.Page?.BannerScrollStop();
        ShopLog.Tell("SpecialPackageInfo");
        DeckTexts.Show(Title, packageItemInfo.GetItemNameiD());
        WiderrufsrechtObject.IsOn = GameConfig.isKorean;
        Pickup.Show(packageItemInfo);
        // For a pick-up the charge amount is the key of its chest row, not a sum of gems. With no
        // such row, index 0 is asked for its rewards.
        var chest = MainManager.Database.LoadShopChestItemData(packageItemInfo.GetChargeCashAmount());
        Contents.Show(ChestContents.Of(ShopMainProduct.RewardsOf(chest?.DataIdx ?? 0), withGear: false));
    }

    public void OnClickBuyButton() => Pickup.Buy("BuyClick_InfoPopup", () =>
    {
        CloseUI();
        MainManager.Popup.ClosePopup<Ui_SpecialPackage_Pickup_Popup>();
    });

    public void OnClickProbButton() => Ui_WebViewPopup.OpenProbabilityNotice();

    public void OnClickWiderrufsrechtObject() => Ui_WebViewPopup.OpenWithdrawalofSubscription();

    public override void CloseUI()
    {
        Ui_Shop.Page?.BannerScrollResume();
        base.CloseUI();
    }

    /// <summary>Leaves the carousel where it is: the chest opens now.</summary>
    public void CloseUIEx() => base.CloseUI();
}

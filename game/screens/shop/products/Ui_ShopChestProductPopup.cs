/*
 * Shows a chest's sure contents and its price in gems, and buys it on request. The tile calls
 * SetChestProduct with a table row, which is kept for the purchase.
 */
namespace LateInnings;

/// <summary>A chest for gems, and what it holds for certain.</summary>
public class Ui_ShopChestProductPopup : UIPopup
{
    public Label PopupTitle = null!;
    public Image ChestImage = null!;
    public ChestContentsView Contents = null!;
    public PriceView PriceText = null!;

    private ShopChestItemData? ProductData;

    protected override bool ClosesBesideGuide => true;

    public void SetChestProduct(ShopChestItemData row)
    {
        ProductData = row;
        if (ShopMainProduct.RewardsOf(row.DataIdx) is not { } rewards
            || MainManager.Database.LoadGachaBagBaseData(row.DataIdx) is not { } chest)
            return;
        ChestImage.Sprite = MainManager.UI.GetAtlas("RandomBag", chest.PortraitTag);
        DeckTexts.Show(PopupTitle, "PopupTitle.PurchaseConfirm", DeckTexts.Of(chest.NameId));
        Contents.Show(ChestContents.Of(rewards, withGear: false));
        PriceText.Show(ShopMainProduct.Gems, row.Price);
    }

    public void OnClickBuyChest()
    {
        if (ProductData is not { } row)
            return;
        // With 80 gems and a price of 100 the popup closes first, and the check below still runs
        // and withholds the request. With enough gems it stays open here.
        if (MainManager.MyInfo.GetUserCash() < row.Price)
            CloseUI();
        if (Shortage.CanPayGems(row.Price, button: "ButtonTxt.Close"))
            MainManager.Network.REQ_BuyChest(row.Idx, row.DataIdx, 0);
    }

    public override void CloseUI()
    {
        base.CloseUI();
        // Closing, also for want of gems, hands a player who doesn't know the deck yet back to the
        // lobby's start guide.
        if (!Switches.KnowsDeck)
            MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.SetStartGuide();
    }
}

/*
 * Confirms an exchange of gems for coins: SetExchangeProduct shows the row and keeps it, and the
 * buy button sends its Idx if the player has the gems.
 */
namespace LateInnings;

/// <summary>Coins for gems.</summary>
public class Ui_ShopExchangeProductPopup : UIPopup
{
    public Label PopupTitle = null!;
    public Image ExchangeProductImage = null!;
    public Label GetCoinText = null!;
    public PriceView CostText = null!;

    private ShopExchangeItemData? productData;

    public void SetExchangeProduct(ShopExchangeItemData row)
    {
        productData = row;
        DeckTexts.Show(PopupTitle, "PopupTitle.PurchaseConfirm", DeckTexts.Of(row.NameId == "" ? "Shop.Coins" : row.NameId));
        // The picture is found by the row number, padded to three digits: row 7 uses
        // Ui_Shop_Coin007.
        ExchangeProductImage.Sprite = MainManager.UI.GetAtlas("Shop", $"Ui_Shop_Coin{row.Idx:D3}");
        GetCoinText.Text = Ui_ShopExchangeProductItem.GetCoinsText(row);
        CostText.Show(ShopMainProduct.Gems, row.ConsumePrimaryCashAmount);
    }

    public void OnClickBuyButton()
    {
        if (productData is { } row && Shortage.HasGems(row.ConsumePrimaryCashAmount))
            MainManager.Network.REQ_ExchangeCoin(row.Idx);
    }
}

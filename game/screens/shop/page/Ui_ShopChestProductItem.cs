/*
 * Shows one chest of the shop with its picture, name, price and number of sure legendary cards,
 * and opens the purchase popup with the same row when pressed. Rewards and looks come from two
 * tables, both found by the row's DataIdx.
 */
namespace LateInnings;

/// <summary>A chest in its niche.</summary>
public class Ui_ShopChestProductItem : UIItem
{
    public Image ChestImage = null!;
    public Label ProductName = null!;
    public Label ProductDesc = null!;
    public PriceView PriceText = null!;
    public Node LegendCard = null!;
    public Label LegendAmount = null!;

    private ShopChestItemData? productData;

    public void SetChestProduct(ShopChestItemData row)
    {
        productData = row;
        // Both tables must know the chest; otherwise the tile keeps the look it had.
        if (ShopMainProduct.RewardsOf(row.DataIdx) is not { } rewards
            || MainManager.Database.LoadGachaBagBaseData(row.DataIdx) is not { } chest)
            return;
        var legendary = ChestContents.Of(rewards, withGear: false).Legendary;
        // A chest without sure legendary cards hides the badge, so its "x0" is not seen.
        LegendCard.IsOn = legendary > 0;
        LegendAmount.Text = $"x{legendary}";
        ChestImage.Sprite = MainManager.UI.GetAtlas("RandomBag", chest.PortraitTag);
        DeckTexts.Show(ProductName, chest.ShopNameId);
        MainManager.Localization.SetFont(ProductDesc);
        ProductDesc.Text = $"{DeckTexts.Of("StadiumPU.Stadium")} {rewards.Stadium}";
        PriceText.Show(ShopMainProduct.Gems, row.Price);
    }

    public void OnClickChestProduct()
    {
        if (productData is { } row)
            MainManager.Popup.OpenPopup<Ui_ShopChestProductPopup>()?.SetChestProduct(row);
    }
}

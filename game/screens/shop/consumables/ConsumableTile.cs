/*
 * Shows one shop row as a tile and opens the matching purchase popup on a tap.
 * SetShopUIConsumableProduct has to come first: until it has stored a row, ShowOwnedCount and taps
 * do nothing and GetProductDataIndex gives 0.
 */
namespace LateInnings;

/// <summary>A bat or ball on the shelf, with the number that the player has.</summary>
public class ConsumableTile : UIItem
{
    public Image ItemImage = null!;
    public Label NameText = null!;
    public Label CountText = null!;

    private ShopConsumableItemData? ConsumeItemData;

    public int GetProductDataIndex() => ConsumeItemData?.DataIdx ?? 0;

    public void SetShopUIConsumableProduct(ShopConsumableItemData row)
    {
        ConsumeItemData = row;
        var item = Consumable.Of(row);
        ItemImage.Sprite = item.Picture;
        DeckTexts.Show(NameText, item.NameId);
        SetHaveCount(item.Owned);
    }

    public void SetHaveCount(int count) => CountText.Text = Consumable.WriteCount(count);

    /// <summary>
    /// Builds the Consumable anew, so the number comes from what the player holds now and not from
    /// when the tile was filled.
    /// </summary>
    public void ShowOwnedCount()
    {
        if (ConsumeItemData is { } row)
            SetHaveCount(Consumable.Of(row).Owned);
    }

    public void OnClickConsumableProduct()
    {
        if (ConsumeItemData is not { } row)
            return;
        ConsumablePopup? popup = row.IsBall()
            ? MainManager.Popup.OpenPopup<Ui_ShopConsumableBallProductPopup>()
            : MainManager.Popup.OpenPopup<Ui_ShopConsumableProductPopup>();
        popup?.SetConsumAbleProductPopup(row);
    }
}

/*
 * Presents the lucky draw for bats: LuckyBats cycles pictures, the shelf item shows the price, and
 * the popup sends the purchase. The shelf item loads the draw's row in Initialize and hands it
 * over through SetData, without which OnClickBuy does nothing. The pictures have no part in the
 * request, which carries only the row's Idx.
 */
namespace LateInnings;

/// <summary>Shows other bats every second, of those that the draw can bring.</summary>
public class LuckyBats : Component
{
    public Image[] BatImage = [];

    private Sprite?[] bats = [];
    private double changed;

    /// <summary>
    /// The list is gathered here and not in Step, so a change in the player's bats or in the stock
    /// shows only after the next switching on.
    /// </summary>
    protected override void SwitchedOn()
    {
        bats =
        [
            .. from bat in MainManager.MyInfo.GetMyBatInfoList()
               where MainManager.Database.LoadShopConsumableBatItemData(bat.GetBatIndex()) is { InStock: not 0 }
               select bat.GetBatSprite(),
        ];
        Change();
    }

    protected override void Step()
    {
        if (Clock.Now - changed > 1)
            Change();
    }

    /// <summary>Those that are drawn move to the front, so that none is shown twice.</summary>
    private void Change()
    {
        changed = Clock.Now;
        // The smaller length keeps both arrays in range: with 2 bats and 3 images the third image
        // stays as it is.
        for (var i = 0; i < Math.Min(BatImage.Length, bats.Length); i++)
        {
            // Draws only from index i on, out of reach of those already placed: with 5 bats the
            // second image picks among indices 1 to 4.
            var drawn = RandomSource.Looks.Range(i, bats.Length);
            (bats[i], bats[drawn]) = (bats[drawn], bats[i]);
            BatImage[i].Sprite = bats[i];
        }
    }
}

/// <summary>The lucky draw on the shelf of the bats.</summary>
public class Ui_ShopLuckyBatProductItem : UIItem
{
    public PriceView PriceText = null!;

    private ShopLuckyDrawBaseDataData? data;

    public override void Initialize()
    {
        base.Initialize();
        data = MainManager.Database.LoadShopLuckyDrawBaseData();
        // Without a row the price reads 0, and a tap opens nothing.
        PriceText.Show(ShopMainProduct.Gems, data?.Price ?? 0);
    }

    public void OnClickConsumableProduct()
    {
        if (data != null)
            MainManager.Popup.OpenPopup<Ui_ShopLuckyBatProductPopup>()?.SetData(data);
    }
}

/// <summary>A bat that chance chooses, for gems.</summary>
public class Ui_ShopLuckyBatProductPopup : UIPopup
{
    public Label PopupTitle = null!;
    public PriceView PriceText = null!;

    private ShopLuckyDrawBaseDataData? data;

    public void SetData(ShopLuckyDrawBaseDataData row)
    {
        data = row;
        PriceText.Show(ShopMainProduct.Gems, row.Price);
        DeckTexts.Show(PopupTitle, "PopupTitle.PurchaseConfirm", DeckTexts.Of("Shop.LuckyDraw"));
    }

    public void OnClickBuy()
    {
        if (data != null && Shortage.HasGems(data.Price))
            MainManager.Network.REQ_BuyLuckyBatProduct(data.Idx);
    }
}

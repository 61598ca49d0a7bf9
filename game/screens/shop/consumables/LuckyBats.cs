namespace LateInnings;

/// <summary>Shows other bats every second, of those that the draw can bring.</summary>
public class LuckyBats : Component
{
    public Image[] BatImage = [];

    private double changed;

    protected override void SwitchedOn() => Change();

    protected override void Step()
    {
        if (Clock.Now - changed > 1)
            Change();
    }

    private void Change()
    {
        changed = Clock.Now;
        var bats = MainManager.MyInfo.GetMyBatInfoList()
            .FindAll(static bat => MainManager.Database.LoadShopConsumableBatItemData(bat.GetBatIndex()) is { InStock: not 0 });
        foreach (var picture in BatImage.Take(bats.Count))
        {
            var drawn = RandomSource.Looks.Range(0, bats.Count);
            picture.Sprite = bats[drawn].GetBatSprite();
            bats.RemoveAt(drawn);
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

namespace LateInnings;

/// <summary>A section of the shop, with a fixed number of slots.</summary>
public abstract class Stall : UIItem
{
    /// <summary>Gives each slot its row and hides those that get none. Tells how many are in use.</summary>
    protected static int Deal<TSlot, TRow>(TSlot[] slots, IEnumerable<TRow> rows, Action<TSlot, TRow> fill)
        where TSlot : Component
    {
        var used = 0;
        foreach (var (slot, row) in slots.Zip(rows))
        {
            slot.Node.IsOn = true;
            fill(slot, row);
            used++;
        }
        foreach (var slot in slots.Skip(used))
            slot.Node.IsOn = false;
        return used;
    }

    /// <summary>A tile of its own kind takes the place of the last slot in use.</summary>
    protected static void ShowInsteadOfLast(Component tile, bool isShown, Component[] slots, int used)
    {
        tile.Node.IsOn = isShown;
        if (isShown && used > 0)
            slots[used - 1].Node.IsOn = false;
    }
}

/// <summary>The season pass, as a ticket.</summary>
public class Ui_ShopPassProductObjectItem : Stall
{
    public Label SeasonDescText = null!;
    public Label PayCostText = null!;

    /// <summary>False when the pass or its season isn't known.</summary>
    public bool SetPassProduct(PurchasableItemInfo? pass)
    {
        if (pass == null || MainManager.MyInfo.GetSeasonOnSale() is not { } season)
            return false;
        DeckTexts.Show(SeasonDescText, "Shop.Desc.Pass", DeckTexts.Of(season.SeasonTitle, season.ViewSeasonNum));
        PayCostText.Text = pass.GetProductPrice();
        return true;
    }

    public void OnClickPassBuyButton() => MainManager.Popup.OpenPopup<Ui_SeasonPassInfoPopup>();
}

/// <summary>Chests. The rows beyond its slots are sold as pick-ups.</summary>
public class Ui_ShopBagProductObjectItem : Stall
{
    public Ui_ShopChestProductItem[] ChestProductItems = [];

    public void SetBagProductionItem(ShopChestItemData[] rows) =>
        Deal(ChestProductItems, rows, static (slot, row) => slot.SetChestProduct(row));
}

/// <summary>Bats or balls, each with the number that the player has.</summary>
public abstract class ConsumableStall : Stall
{
    public ConsumableTile[] ProductItems = [];

    public void SetConsumableHaveCount(int dataIndex, int quantity) =>
        Array.Find(ProductItems, slot => slot.GetProductDataIndex() == dataIndex)?.SetHaveCount(quantity);

    public void ShowOwnedCounts() => Array.ForEach(ProductItems, static slot => slot.ShowOwnedCount());

    protected int Stock(ShopConsumableItemData[] rows) =>
        Deal(ProductItems, rows.Where(static row => row.ShopStock == 1),
            static (slot, row) => slot.SetShopUIConsumableProduct(row));
}

public class Ui_ShopBatProductObjectItem : ConsumableStall
{
    public Ui_ShopLuckyBatProductItem LuckyDrawItem = null!;

    public void SetBatProductItem(ShopConsumableItemData[] rows) =>
        ShowInsteadOfLast(LuckyDrawItem, GameConfig.ShopBatLuckyDrawEnable, ProductItems, Stock(rows));
}

public class Ui_ShopBallProductObjectItem : ConsumableStall
{
    public void SetBallProductItem(ShopConsumableItemData[] rows) => Stock(rows);
}

/// <summary>Gems for money.</summary>
public class Ui_ShopGemProductObjectItem : Stall
{
    public Ui_ShopPurchaseProductItem[] GemProductItems = [];

    public void SetPurchaseProductItem(List<PurchasableItemInfo> products) => Deal(
        GemProductItems, products.Where(static product => product.GetMarketType() == IAPManager.Market),
        static (slot, product) => slot.SetPurchaseableItemProduct(product));
}

/// <summary>Coins for gems, and some for an ad.</summary>
public class Ui_ShopCoinProductObjectItem : Stall
{
    public Ui_ShopAdsCoinProductItem AdsCoinProductItem = null!;
    public Ui_ShopExchangeProductItem[] CoinProductItmes = [];

    public void SetExhcangeProductitem(ShopExchangeItemData[] rows)
    {
        var used = Deal(CoinProductItmes, rows, static (slot, row) => slot.SetExchangeProduct(row));
        ShowInsteadOfLast(AdsCoinProductItem, GameConfig.AdsShopCoinEnable, CoinProductItmes, used);
        AdsCoinProductItem.ShowOffer();
    }

    public void UpdateAdsCoinProductItem() => AdsCoinProductItem.ShowReward();
}

/*
 * Fills the shop from table files on disk and from made-up values, then opens its page at a wanted
 * place. Stock writes the player, the settings and the tables into shared state and returns the
 * catalogue, which ShowPage hands to the shop. Other moments call Stock alone when they need a
 * popup without the page. WaitForViews runs the world until the shop's views have settled, and the
 * page must not be moved before that.
 */
using static LateInnings.GameDefine;

namespace LateInnings.Pictures;

/// <summary>A shop that is stocked without a server.</summary>
internal static class SampleShop
{
    /// <summary>
    /// Besides cards the slots hold one gear item, 2001. Two slots have an amount of 0, and the
    /// last has card and price 0 as well, so the page is seen with unusual slots too.
    /// </summary>
    private static readonly DailyCardSlotDto[] s_slots =
    [
        Slot(1, 2, 200, 10), Slot(2, 2, 400, 20), Slot(2001, 2, 900, 5),
        Slot(34, 1, 300, 1), Slot(3, 2, 500, 0), Slot(0, 1, 0, 0),
    ];

    public static DatabaseManager Tables => MainManager.Database;

    public static DailyCardSlotDto Slot(int card, int priceType, int price, int amount) =>
        new() { cardIdx = card, priceType = priceType, price = price, amount = amount };

    public static void ShowPage(Ui_Shop.ShopProductPosition position)
    {
        // Comes first, since the windows opened below read the player and tables that it sets.
        var catalogue = Stock();
        MainManager.Network.freeDailyCardItem = new UserFreeDailyCardItem { CardBaseDataId = 4, Quantity = 12 };
        MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
        var menu = MainManager.UI.OpenWindow<Ui_BottomMainMenu>()!;
        var shop = MainManager.UI.CreateUI<UI_LobbyWindow>()!.shopUI;
        // Two steps let the new lobby start up before its shop is given products.
        World.Current.Run(2);
        shop.Run(shop.SetShopProduct(catalogue));
        menu.OnClickShopButton(menu.GetMenuTransform(Ui_BottomMainMenu.eBottomMenu.Shop));
        WaitForViews();
        shop.SetAutoMoveForTargetProduct(Ui_Shop.ShopProductPosition.FreeDailyCardProduct);
        // The second of two moves, so the wanted position has the last word over the free daily
        // card.
        shop.SetAutoMoveForTargetProduct(position);
    }

    /// <summary>No content host answers here: the views that were opened with all bundles take their places.</summary>
    public static void WaitForViews()
    {
        World.Current.Run(30);
        // Goes on while any ShopMainProduct is still in the world. After 2000 tries it returns
        // without an error, so a view that never settles costs a few seconds but does not hang the
        // run.
        for (var tries = 0; tries < 2000 && World.Current.Find<ShopMainProduct>() != null; tries++)
        {
            // Lets real time pass as well as the world's, for loading that does not advance with
            // the steps.
            Thread.Sleep(1);
            World.Current.Step();
        }
    }

    /// <summary>
    /// Each file holds one object whose only key read is the table's name. In a table with "Base"
    /// in its name, a row's leading Idx is renamed to the property that the row type uses; other
    /// tables stay as they are. The match is on exact text, so Idx must come first in the row,
    /// without spaces.
    /// </summary>
    private static T[] Read<T>(string table) => JsonHelper.DeserializeObject<Dictionary<string, T[]>>(
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "services", "tables", table + ".json"))
            .Replace("{\"Idx\":", table.Contains("Base") ? "{\"ShopPurchasableItemBaseDataId\":" : "{\"Idx\":"))![table];

    /// <summary>A player, and the catalogue as a server would send it to him.</summary>
    public static UpdateShopResult Stock()
    {
        var player = MainManager.MyInfo;
        player.MyUserInfo = new UserInfo { UserTrophyCount = 1384, GameMoney = 12480, FreeCash = 340, Stadium = 3 };
        // Cards 2 and 3 are also on sale in the daily slots, so the shop has cards that the player
        // already owns.
        player.UpdateCardInfo(new CardItemDto { cardItemId = 1, CardDataIndex = 2, level = 6, exp = 220 });
        player.UpdateCardInfo(new CardItemDto { cardItemId = 2, CardDataIndex = 3, level = 7, exp = 11 });
        player.SetSeasonPassInfo(new GetUserSeasonPassResult
        {
            NowPassBaseDataDto = new PassBaseDataDto
            {
                ViewSeasonNum = 1,
                SeasonTitle = "SeasonPass.Title.NightGame",
                PassEndDate = "2100-01-01",
            },
            UserSeasonPassDto = new UserSeasonPassDto(),
        });
        GameConfig.IapEnable = GameConfig.ShopBatLuckyDrawEnable = GameConfig.AdsShopCoinEnable = true;
        MainManager.IAP.isIAPInitComplete = true;

        var bases = Read<ShopPurchasableItemBaseDataDto>("ShopPurchasableItemBaseData");
        // Both tables go in before the purchasable items are loaded below.
        Tables.UpdateShopPurchasableItemBaseData(bases);
        Tables.UpdateShopCashPurchasablePackageData(Read<PackageContainItemDto>("PackageContainItem"));
        // Splits the items in two: true holds those charged in gems, false all the others, which
        // become packages and banners.
        var products = Tables.LoadShopCashPurchasableItemDatas()!
            .ToLookup(static row => row.ChargeCashType == (short)ChargeCashType.Gem);
        // Read once, so each package's sale lasts exactly 62.5 hours from the same instant.
        var now = new DateTimeOffset(Clock.Utc);
        var catalogue = new UpdateShopResult
        {
            shopDailyCard = new DailyCardItemDto { SlotList = s_slots, ResetCost = 10 },
            PurchasableItems =
            [
                .. products[true].Select(static row =>
                    new PurchasableItemDto { ShopCashPurchasableItemDataId = row.Idx,
                        ChargeCashType = 1, ChargeCashAmount = row.ChargeCashAmount }),
            ],
            PackageItems =
            [
                .. products[false].Select(row => new PurchasablePackageDto
                {
                    ShopCashPurchasableItemDataId = row.Idx,
                    BeginSaleUtcMs = now.ToUnixTimeMilliseconds(),
                    EndSaleUtcMs = now.AddHours(62.5).ToUnixTimeMilliseconds(),
                    TotalSoldLimit = bases.First(one => one.ShopPurchasableItemBaseDataId == row.Idx).TotalSoldCount,
                }),
            ],
            shopPackageBanner = [.. products[false].Select(
                static row => new ShopPackageBannerDto { PackageBaseRefid = row.Idx, CheckPopupCondition = 1 })],
        };
        // Package popups look their package up in the player's list, so they work only after this.
        player.SetPackageList(catalogue.PackageItems);
        return catalogue;
    }
}

/*
 * Shows the shop page, its popups, the package offers and the pages on what a package contains,
 * without a server. Stock is the root of it: it reads the catalogue's JSON tables, loads them into
 * the shared database and player, and returns the result a server would send. Open runs Stock
 * before it opens a popup, and ShowPage passes Stock's result to the shop. Package reads from the
 * player that Stock filled, so it works only afterwards. Hold then makes up contents for the
 * sample package, and WaitForViews lets loaded views settle.
 */
using static LateInnings.GameDefine;

namespace LateInnings.Pictures;

/// <summary>The shop with the servers' own catalogue, its popups, and what no package holds at present.</summary>
internal sealed class ShopMoments : IMoments
{
    /// <summary>A package whose contents the moments make up.</summary>
    private const int Sampler = 18;

    /// <summary>
    /// Enum.GetValues sorts by value and the range drops the highest one. A new member with a
    /// higher value would therefore bring the present last one into the pictures.
    /// </summary>
    private static readonly PurchasedItemType[] s_samples = Enum.GetValues<PurchasedItemType>()[..^1];

    /// <summary>
    /// The last two slots cover the edges: a card priced at 500 with amount 0, and a slot with card
    /// 0 and neither price nor amount.
    /// </summary>
    private static readonly DailyCardSlotDto[] s_slots =
    [
        Slot(1, 2, 200, 10), Slot(2, 2, 400, 20), Slot(2001, 2, 900, 5), Slot(34, 1, 300, 1), Slot(3, 2, 500, 0), Slot(0, 1, 0, 0),
    ];

    /// <summary>
    /// Offers and Pages are copied in first, and a name that occurs twice among them throws. The
    /// entries below go through the indexer, so one that repeats such a name would replace it
    /// silently.
    /// </summary>
    public Dictionary<string, Action> Moments => new(Offers().Concat(Pages()))
    {
        ["shop_top"] = static () => ShowPage(Ui_Shop.ShopProductPosition.MAX),
        ["shop_shelves"] = static () => ShowPage(Ui_Shop.ShopProductPosition.ChestProduct),
        ["shop_money"] = static () => ShowPage(Ui_Shop.ShopProductPosition.GemProduct),
        ["shop_end"] = static () => ShowPage(Ui_Shop.ShopProductPosition.BallProduct),
        ["shop_banners_1"] = static () => ShowBanners(0),
        ["shop_banners_2"] = static () => ShowBanners(4),
        ["shop_banners_3"] = static () => ShowBanners(8),
        ["shop_banners_4"] = static () => ShowBanners(12),
        ["shop_card"] = static () =>
        {
            var popup = Open<Ui_ShopCardProductPopup>();
            // The card and its daily slot must speak of the same card, here number 3.
            popup.SetCardProductPopup(new CardInfo(0, 3, 9, 34), Slot(3, 1, 90, 3), 1);
            popup.Purchase.IsUnfolded = true;
        },
        ["shop_gear"] = static () => Open<Ui_ShopGearProductPopup>().SetGearInfo(new GearInfo(0, 2001, 4, 3), Slot(2001, 2, 900, 0), 1),
        ["shop_chest"] = static () => Open<Ui_ShopChestProductPopup>().SetChestProduct(Tables.LoadShopChestItemData(3)!),
        ["shop_bat"] = static () => Open<Ui_ShopConsumableProductPopup>().SetConsumAbleProductPopupByDeck(new BatInfo(19)),
        ["shop_ball"] = static () => Open<Ui_ShopConsumableBallProductPopup>().SetConsumAbleProductPopupByDeck(new BallInfo(8)),
        ["shop_exchange"] = static () => Open<Ui_ShopExchangeProductPopup>().SetExchangeProduct(Tables.LoadShopExchangeItemDatas()![3]),
        ["shop_draw"] = static () => Open<Ui_ShopLuckyBatProductPopup>().SetData(Tables.LoadShopLuckyDrawBaseData()!),
        ["shop_ticket"] = static () => Open<Ui_ShopEventTicketProductPopup>(),
        ["shop_age"] = static () => Open<UI_JapanPurchaseAgreePopup>().SetSelectTypeObject(null),
        ["shop_limit"] = static () => Open<UI_JapanPurchaseAgreePopup>().SetAlarmObject(1, 4000, 5000, isOver: true, null),
        ["shop_pickup_info"] = static () => Open<UI_SpecialPackagePickupInfoPopup>().SetSpecialPackageInfoPopup(Package(26)),
        ["shop_pickup_gear"] = static () =>
        {
            var popup = Open<Ui_SpecialPackage_Pickup_Popup>();
            // The change has to fall between two steps: after Open, whose Stock fills the package
            // list, and before the popup is given the package.
            Package(24).purchasableItemBaseData!.BonusCashAmount = 2001;
            popup.SetPurchasableItemInfo(1, Package(24));
            WaitForViews();
        },
        ["shop_ticket_tile"] = static () =>
        {
            var popup = Open<Ui_SpecialPackage_Goods_Popup>();
            // Stock, run by Open, sends the catalogue's contents through the same table update, so
            // Hold must come after it to have the last word. The two ticket kinds that Pages
            // leaves out appear here.
            Hold(PurchasedItemType.Gem, PurchasedItemType.EventGameTicket, PurchasedItemType.EventGamePremiumTicket);
            popup.SetPurchasableItemInfo(1, Package(Sampler));
            WaitForViews();
        },
        ["shop_pass_bought"] = static () => Open<UI_StarPassPurchaseDirectionPopup>().PlaySeasonPassPurchaseCompleteDirection(),
        ["shop_pass_poster"] = static () => Open<Ui_PassBuyPopup>().SetPassBuyPopup(null, 900_000),
        ["shop_mothers_day"] = static () => ShowNews<Ui_MothersDayPopup>(),
        ["shop_community"] = static () => ShowNews<Ui_SocialDiscordPopup>(),
        ["shop_shortcut"] = static () =>
        {
            var shortcut = MainManager.UI.NewUIItem<BannerController>(MainManager.UI.SafeArea!)!;
            // The banner data is set before a banner is selected from it.
            shortcut.SetLobbyADBannerDatas();
            shortcut.Run(shortcut.SelectRandomBanner());
        },
    };

    private static DatabaseManager Tables => MainManager.Database;

    private static Dictionary<string, Action> Offers() => new()
    {
        ["offer_rookie"] = Offer<Ui_SpecialPackage_Rookie_Popup>(11),
        ["offer_rising"] = Offer<Ui_SpecialPackage_RisingStar_Popup>(12),
        ["offer_allstars"] = Offer<Ui_SpecialPackage_AllStar_Popup>(13),
        ["offer_signing"] = Offer<Ui_SpecialPackage_Player_Popup>(14),
        ["offer_bats"] = Offer<Ui_SpecialPackage_Bats_Popup>(15),
        ["offer_balls"] = Offer<Ui_SpecialPackage_BallBundle_Popup>(16),
        ["offer_bucket"] = Offer<Ui_SpecialPackage_BallSingle_Popup>(17),
        ["offer_goods"] = Offer<Ui_SpecialPackage_Goods_Popup>(18),
        ["offer_conqueror"] = Offer<Ui_SpecialPackage_Conqueror_Popup>(19),
        ["offer_secret"] = Offer<Ui_SpecialPackage_SecretDeal_Popup>(20),
        ["offer_luxury"] = Offer<Ui_SpecialPackage_Bag_Popup>(23),
        ["offer_pickup"] = Offer<Ui_SpecialPackage_Pickup_Popup>(24),
        ["offer_party"] = Offer<Ui_SpecialPackage_Free_Popup>(25),
    };

    /// <summary>
    /// Makes one moment for each sample kind except the two tickets, named in lower case, so Gem
    /// becomes package_info_gem. Coin is added as a second content; for the kind Coin itself the
    /// package thus holds two Coin rows.
    /// </summary>
    private static Dictionary<string, Action> Pages() => s_samples
        .Where(static kind => kind is not (PurchasedItemType.EventGameTicket or PurchasedItemType.EventGamePremiumTicket))
        .ToDictionary(static kind => $"package_info_{kind}".ToLowerInvariant(), static kind => (Action)(() =>
        {
            var popup = Open<UI_SpecialPackageInfoPopup>();
            Hold(kind, PurchasedItemType.Coin);
            popup.SetSpecialPackageInfoPopup(Package(Sampler));
        }));

    /// <summary>
    /// Returns an action and opens nothing yet: the popup and the stocked catalogue come into being
    /// only when the moment is run, in that moment's own world.
    /// </summary>
    private static Action Offer<T>(int package)
        where T : Ui_SpecialPackage_Popup => () =>
        {
            var popup = Open<T>();
            popup.SetPurchasableItemInfo(1, Package(package));
            popup.ViewDontShowTodayToggle(true);
            WaitForViews();
        };

    private static DailyCardSlotDto Slot(int card, int priceType, int price, int amount) =>
        new() { cardIdx = card, priceType = priceType, price = price, amount = amount };

    /// <summary>
    /// Finds a package in the list that Stock gave the player. The exclamation mark only quiets the
    /// compiler: an index missing from the catalogue still yields null and fails where it is first
    /// used.
    /// </summary>
    private static PurchasableItemInfo Package(int index) => MainManager.MyInfo.GetPackageItem(index)!;

    private static T Open<T>()
        where T : UIPopup
    {
        // The stock comes before the popup, so that a popup which reads tables or player data
        // while opening finds them filled.
        Stock();
        return MainManager.Popup.OpenPopup<T>()!;
    }

    /// <summary>
    /// For popups that need no data beyond being opened; only their views have to arrive.
    /// </summary>
    private static void ShowNews<T>()
        where T : UIPopup
    {
        Open<T>();
        WaitForViews();
    }

    /// <summary>
    /// Writes package rows under the sample package's group id, in the order of the arguments.
    /// Hold(Gem, Coin) gives Gem view order 0 and Coin 1, both with 1500 as first parameter; Gear
    /// gets 2001, GachaBagByReward 43 and the other kinds 12. Package(Sampler) is read for each
    /// row, so Stock must have run.
    /// </summary>
    private static void Hold(params PurchasedItemType[] kinds) => Tables.UpdateShopCashPurchasablePackageData(
    [
        .. kinds.Select(static (kind, i) => new PackageContainItemDto
        {
            PackageGroupId = Package(Sampler).GetChargeCashAmount(),
            ViewOrder = (short)i,
            ItemType = (short)kind,
            ItemParam1 = kind switch
            {
                PurchasedItemType.Coin or PurchasedItemType.Gem => 1500,
                PurchasedItemType.Gear => 2001,
                PurchasedItemType.GachaBagByReward => 43,
                _ => 12,
            },
            ItemParam2 = 2,
            SpriteTag = $"Ui_Shop_{kind}003",
        }),
    ]);

    private static void ShowPage(Ui_Shop.ShopProductPosition position)
    {
        // The result is kept, because the shop page is filled from the same catalogue that the
        // tables and the player were given.
        var catalogue = Stock();
        MainManager.Network.freeDailyCardItem = new UserFreeDailyCardItem { CardBaseDataId = 4, Quantity = 12 };
        MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
        var menu = MainManager.UI.OpenWindow<Ui_BottomMainMenu>()!;
        var shop = MainManager.UI.CreateUI<UI_LobbyWindow>()!.shopUI;
        // The newly created window gets a short run before its shop is filled.
        World.Current.Run(2);
        shop.Run(shop.SetShopProduct(catalogue));
        menu.OnClickShopButton(menu.GetMenuTransform(Ui_BottomMainMenu.eBottomMenu.Shop));
        WaitForViews();
        // Moving to a shelf waits until the views are in, since shelves that are still taking
        // their places could shift the target. The page goes to the free daily card first and to
        // the wanted position from there.
        shop.SetAutoMoveForTargetProduct(Ui_Shop.ShopProductPosition.FreeDailyCardProduct);
        shop.SetAutoMoveForTargetProduct(position);
    }

    /// <summary>Four of the carousel's banners, one below the other.</summary>
    private static void ShowBanners(int first)
    {
        ShowPage(Ui_Shop.ShopProductPosition.MAX);
        var screen = MainManager.UI.SafeArea!;
        // ToList takes the four banners out as a copy, because SetParent in the loop below changes
        // the children that the query would still be reading. With fewer than four left, only
        // those are shown.
        var banners = Ui_Shop.Page!.SpecialProduct.ScrollContents.Children.Skip(first).Take(4).ToList();
        // The rest of the screen is switched off before the banners move in; in the other order
        // they would be children of the screen too and go dark with it.
        foreach (var other in screen.Children)
            other.IsOn = false;
        foreach (var (i, banner) in banners.Index())
        {
            banner.SetParent(screen);
            // Four banners stand evenly around the centre, at 570, 190, -190 and -570.
            banner.LocalPosition = new System.Numerics.Vector3(0, 570 - (i * 380), 0);
        }
    }

    /// <summary>No content host answers here: the views that were opened with all bundles take their places.</summary>
    private static void WaitForViews()
    {
        World.Current.Run(30);
        // Ends as soon as no ShopMainProduct is found in the world, or after 2000 tries. Running
        // out of tries raises no error, so the picture is then taken with the views as they are.
        for (var tries = 0; tries < 2000 && World.Current.Find<ShopMainProduct>() != null; tries++)
        {
            // Step moves only the world on; the sleep gives real time to loading that goes on
            // beside it.
            Thread.Sleep(1);
            World.Current.Step();
        }
    }

    /// <summary>
    /// A table file holds one object whose single needed property bears the table's name. In tables
    /// with Base in their name, the leading Idx of a row is renamed to the property the row class
    /// uses: {"Idx":18 becomes {"ShopPurchasableItemBaseDataId":18. This is plain text replacement,
    /// so it needs Idx to come first in the row, without spaces.
    /// </summary>
    private static T[] Read<T>(string table) => JsonHelper.DeserializeObject<Dictionary<string, T[]>>(
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "catalogue", table + ".json"))
            .Replace("{\"Idx\":", table.Contains("Base") ? "{\"ShopPurchasableItemBaseDataId\":" : "{\"Idx\":"))![table];

    /// <summary>A player, and the catalogue as a server would send it to him.</summary>
    private static UpdateShopResult Stock()
    {
        var player = MainManager.MyInfo;
        player.MyUserInfo = new UserInfo { UserTrophyCount = 1384, GameMoney = 12480, FreeCash = 340 };
        player.UpdateCardInfo(new CardItemDto { cardItemId = 1, CardDataIndex = 2, level = 6, exp = 220 });
        player.UpdateCardInfo(new CardItemDto { cardItemId = 2, CardDataIndex = 3, level = 7, exp = 11 });
        player.SetSeasonPassInfo(new GetUserSeasonPassResult
        {
            NowPassBaseDataDto = new PassBaseDataDto { Season = 1, ViewSeasonNum = 1, SeasonTitle = "Shop.SeasonPass" },
            UserSeasonPassDto = new UserSeasonPassDto(),
        });
        // These switches are set before any shop screen opens, so that the parts depending on them
        // are shown.
        GameConfig.IapEnable = GameConfig.ShopBatLuckyDrawEnable = GameConfig.AdsShopCoinEnable = true;
        MainManager.IAP.isIAPInitComplete = true;

        var bases = Read<ShopPurchasableItemBaseDataDto>("ShopPurchasableItemBaseData");
        // The tables are updated before the cash items are loaded, and the base rows are kept for
        // the sale limits below.
        Tables.UpdateShopPurchasableItemBaseData(bases);
        Tables.UpdateShopCashPurchasablePackageData(Read<PackageContainItemDto>("PackageContainItem"));
        // Splits the rows in two: those charged in gems become single items, the others packages
        // and banners. A lookup returns an empty sequence for a missing side, so neither can
        // throw.
        var products = Tables.LoadShopCashPurchasableItemDatas()!.ToLookup(static row => row.ChargeCashType == (short)ChargeCashType.Gem);
        var now = new DateTimeOffset(Clock.Utc);
        // Packages are on sale from now for 62.5 hours, which is 2 days, 14 hours and 30 minutes.
        // Their limit comes from the base row with the same id; First throws if there is none, so
        // a package row needs its base row, with the id that Read has renamed.
        var catalogue = new UpdateShopResult
        {
            shopDailyCard = new DailyCardItemDto { SlotList = s_slots, ResetCost = 10 },
            PurchasableItems =
            [
                .. products[true].Select(static row =>
                    new PurchasableItemDto { ShopCashPurchasableItemDataId = row.Idx, ChargeCashType = 1, ChargeCashAmount = row.ChargeCashAmount }),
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
            shopPackageBanner = [.. products[false].Select(static row => new ShopPackageBannerDto { PackageBaseRefid = row.Idx, CheckPopupCondition = 1 })],
        };
        // Package depends on this list, so no package can be looked up before this call.
        player.SetPackageList(catalogue.PackageItems);
        return catalogue;
    }
}

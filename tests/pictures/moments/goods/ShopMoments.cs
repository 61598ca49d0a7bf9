/*
 * Shows the shop page, its product popups, the special offers and the info sheet for each kind of
 * package content. Open stocks the shop before it opens a popup, and a moment then fills that
 * popup from the tables or from a package. Offers and Pages build further moments, which Moments
 * joins with its own. Hold swaps in made-up contents for the Sampler package, and must follow Open
 * because it looks that package up in the player's list.
 */
using static LateInnings.GameDefine;
using static LateInnings.Pictures.SampleShop;

namespace LateInnings.Pictures;

/// <summary>The shop with the servers' own catalogue, its popups, and what no package holds at present.</summary>
internal sealed class ShopMoments : IMoments
{
    /// <summary>A package whose contents the moments make up.</summary>
    private const int Sampler = 18;

    /// <summary>
    /// All kinds but the one with the highest value, which the range cuts off.
    /// </summary>
    private static readonly PurchasedItemType[] s_samples = Enum.GetValues<PurchasedItemType>()[..^1];

    /// <summary>
    /// Starts from the generated moments, where a name used twice would throw. The entries below
    /// are set by index, so one with the same name would silently replace a generated one.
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
            // The card and the slot both name card 3, so the popup's picture and its price belong
            // together.
            popup.SetCardProductPopup(new CardInfo(0, 3, 9, 34), Slot(3, 1, 90, 3), 1);
            popup.Purchase.IsUnfolded = true;
        },
        ["shop_gear"] = static () =>
            Open<Ui_ShopGearProductPopup>().SetGearInfo(new GearInfo(0, 2001, 4, 3), Slot(2001, 2, 900, 0), 1),
        ["shop_chest"] = static () => Open<Ui_ShopChestProductPopup>().SetChestProduct(Tables.LoadShopChestItemData(3)!),
        ["shop_bat"] = static () => Open<Ui_ShopConsumableProductPopup>().SetConsumAbleProductPopupByDeck(new BatInfo(19)),
        ["shop_ball"] = static () => Open<Ui_ShopConsumableBallProductPopup>().SetConsumAbleProductPopupByDeck(new BallInfo(8)),
        ["shop_exchange"] = static () =>
            Open<Ui_ShopExchangeProductPopup>().SetExchangeProduct(Tables.LoadShopExchangeItemDatas()![3]),
        ["shop_draw"] = static () => Open<Ui_ShopLuckyBatProductPopup>().SetData(Tables.LoadShopLuckyDrawBaseData()!),
        ["shop_ticket"] = static () => Open<Ui_ShopEventTicketProductPopup>(),
        ["shop_age"] = static () => Open<UI_JapanPurchaseAgreePopup>().SetSelectTypeObject(null),
        ["shop_limit"] = static () => Open<UI_JapanPurchaseAgreePopup>().SetAlarmObject(1, 4000, 5000, isOver: true, null),
        ["shop_pickup_info"] = static () => Open<UI_SpecialPackagePickupInfoPopup>().SetSpecialPackageInfoPopup(Package(26)),
        ["shop_pickup_gear"] = static () =>
        {
            var popup = Open<Ui_SpecialPackage_Pickup_Popup>();
            // Changed on the package's base data before the popup is given the package. 2001 is
            // the number by which the other moments name a gear item.
            Package(24).purchasableItemBaseData!.BonusCashAmount = 2001;
            popup.SetPurchasableItemInfo(1, Package(24));
            WaitForViews();
        },
        ["shop_ticket_tile"] = static () =>
        {
            var popup = Open<Ui_SpecialPackage_Goods_Popup>();
            // The two ticket kinds appear here because Pages leaves them out.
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
            shortcut.SetLobbyADBannerDatas();
            // Needs the banner data set just above to have something to choose from.
            shortcut.Run(shortcut.SelectRandomBanner());
        },
    };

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
    /// Makes one moment per kind, named in lower case, so Gear becomes package_info_gear. Each
    /// pairs its kind with coins, and for Coin itself the package simply holds coins twice.
    /// </summary>
    private static Dictionary<string, Action> Pages() => s_samples
        .Where(static kind => kind is not (PurchasedItemType.EventGameTicket or PurchasedItemType.EventGamePremiumTicket))
        .ToDictionary(static kind => $"package_info_{kind}".ToLowerInvariant(), static kind => (Action)(() =>
        {
            var popup = Open<UI_SpecialPackageInfoPopup>();
            // The contents are replaced after the popup is open and before it is given the
            // package, so the sheet reads the new ones.
            Hold(kind, PurchasedItemType.Coin);
            popup.SetSpecialPackageInfoPopup(Package(Sampler));
        }));

    /// <summary>
    /// Only returns the action: nothing is stocked or opened until the moment runs, so building the
    /// list of offers costs nothing and leaves the player alone.
    /// </summary>
    private static Action Offer<T>(int package)
        where T : Ui_SpecialPackage_Popup => () =>
        {
            var popup = Open<T>();
            popup.SetPurchasableItemInfo(1, Package(package));
            popup.ViewDontShowTodayToggle(true);
            WaitForViews();
        };

    /// <summary>
    /// Depends on the package list that Stock hands to the player; before that there is nothing to
    /// find.
    /// </summary>
    private static PurchasableItemInfo Package(int index) => MainManager.MyInfo.GetPackageItem(index)!;

    private static T Open<T>()
        where T : UIPopup
    {
        // Stocks anew for each popup, so the player and catalogue are set again whatever an
        // earlier moment did.
        Stock();
        return MainManager.Popup.OpenPopup<T>()!;
    }

    private static void ShowNews<T>()
        where T : UIPopup
    {
        Open<T>();
        WaitForViews();
    }

    /// <summary>
    /// The entries are tied to the package by its charge amount, which serves as their group
    /// number. Their order follows the arguments: for Gem and two tickets, Gem gets view order 0, a
    /// first parameter of 1500 and the sprite Ui_Shop_Gem003, while the tickets get 1 and 2 and a
    /// parameter of 12.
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

    /// <summary>Four of the carousel's banners, one below the other.</summary>
    private static void ShowBanners(int first)
    {
        ShowPage(Ui_Shop.ShopProductPosition.MAX);
        var screen = MainManager.UI.SafeArea!;
        // Copied to a list before anything moves, as giving a banner a new parent changes the
        // children being read. With first at 4 this takes the fifth to eighth banner; near the end
        // there may be fewer than four.
        var banners = Ui_Shop.Page!.SpecialProduct.ScrollContents.Children.Skip(first).Take(4).ToList();
        // Hides what is on the screen, the shop page included, before the banners arrive, so that
        // they stay visible themselves.
        foreach (var other in screen.Children)
        {
            other.IsOn = false;
        }

        foreach (var (i, banner) in banners.Index())
        {
            banner.SetParent(screen);
            // Four banners stand at 570, 190, -190 and -570, evenly around the middle.
            banner.LocalPosition = new System.Numerics.Vector3(0, 570 - (i * 380), 0);
        }
    }
}

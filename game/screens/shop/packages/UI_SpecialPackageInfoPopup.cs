/*
 * Pages through the contents of one package and offers it for sale. SetSpecialPackageInfoPopup
 * stores the package and its rows, paints the frame and opens page 0; the arrows move on from
 * there. For each page, ShowPage turns off all of Contents, then Show turns on the page that suits
 * the row and hands back a name key for the caption. Opening stops the shop's banner scroll and
 * CloseUI resumes it.
 */
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>What is in a package, one thing on each page.</summary>
public class UI_SpecialPackageInfoPopup : UIPopup
{
    public Label TitleTexts = null!;
    public UITextGradient TitleGradient = null!;
    public UIGradient BodyGradient = null!;
    public Image Rays = null!;
    public Image Tray = null!;
    public Node Arrows = null!;
    public Label PageText = null!;
    public Label QuantityText = null!;
    public Label PriceText = null!;
    public Node WiderrufsrechtObject = null!;
    public Node ProbObject = null!;

    /// <summary>The kinds of pages, of which one is on.</summary>
    public Node[] Contents = [];
    public Node MoneyPage = null!;
    public Image MoneyImage = null!;
    public AnimationPlayer GemCoinObject = null!;
    public CardSheet CardPage = null!;
    public GearSheet GearPage = null!;
    public ConsumableWindow ConsumablePage = null!;
    public Node ChestPage = null!;
    public Figure BagObject = null!;
    public ChestContentsView ChestSummary = null!;
    public Label DivisionBonusValue = null!;

    private PurchasableItemInfo? PackageItemInfo;
    private List<ShopCashPurchasablePackageData> rows = [];
    /// <summary>
    /// Position in rows of the page on view, counted from 0.
    /// </summary>
    private int orderIndex;

    public void SetSpecialPackageInfoPopup(PurchasableItemInfo packageItemInfo)
    {
        Ui_Shop.Page?.BannerScrollStop();
        ShopLog.Tell("SpecialPackageInfo");
        (PackageItemInfo, rows) = (packageItemInfo, ShopMainProduct.ContentsOf(packageItemInfo));
        DeckTexts.Show(TitleTexts, packageItemInfo.GetItemNameiD());
        (TitleGradient.m_color1, TitleGradient.m_color2) = (packageItemInfo.GetTitleColor1(), packageItemInfo.GetTitleColor2());
        Rays.Color = BodyGradient.m_color1 = packageItemInfo.GetBackgroundColor1();
        Tray.Color = BodyGradient.m_color2 = packageItemInfo.GetBackgroundColor2();
        PriceText.Text = packageItemInfo.GetProductPrice();
        WiderrufsrechtObject.IsOn = GameConfig.isKorean;
        ProbObject.IsOn = ShopMainProduct.ContainsBag(packageItemInfo);
        // Hiding the arrows for a single row also covers an empty list, where their remainder by
        // rows.Count would divide by zero.
        Arrows.IsOn = rows.Count > 1;
        ShowPage(0);
    }

    /// <summary>
    /// Wraps at the end: with three rows, index 2 leads to 0.
    /// </summary>
    public void OnClickRightArrow() => ShowPage((orderIndex + 1) % rows.Count);

    /// <summary>
    /// Adding the count first keeps the number from going negative: with three rows, index 0 gives
    /// (0 + 3 - 1) % 3 = 2.
    /// </summary>
    public void OnClickLeftArrow() => ShowPage((orderIndex + rows.Count - 1) % rows.Count);

    public void OnClickBuyButton()
    {
        if (PackageItemInfo is not { } package)
            return;
        ShopLog.Tell("SpecialPackage_ClickBuy_02");
        MainManager.Network.InAppProcess("BuyClick_InfoPopup", package.GetStoreProductID(), package.GetItemDataIndex());
    }

    public void OnClickProbButton() => Ui_WebViewPopup.OpenProbabilityNotice();

    public void OnClickWiderrufsrechtObject() => Ui_WebViewPopup.OpenWithdrawalofSubscription();

    public override void CloseUI()
    {
        base.CloseUI();
        // The counterpart of the stop in SetSpecialPackageInfoPopup; without it the banners would
        // stand still after closing.
        Ui_Shop.Page?.BannerScrollResume();
    }

    private void ShowPage(int index)
    {
        orderIndex = index;
        // Whatever Show switches on has to be listed in Contents, or it would stay on behind the
        // next page.
        Array.ForEach(Contents, static page => page.IsOn = false);
        PageText.Text = rows.Count > 1 ? $"{index + 1}/{rows.Count}" : "";
        MainManager.Localization.SetFont(QuantityText);
        QuantityText.Text = "";
        // Without a row, or when Show finds no page for it, the caption stays empty as set just
        // above.
        if (rows.ElementAtOrDefault(index) is { } row && Show(row) is { } nameKey)
        {
            var isMoney = (PurchasedItemType)row.ItemType is PurchasedItemType.Coin or PurchasedItemType.Gem;
            // Coins and gems carry their amount in ItemParam1. For the rest that is an index and
            // the count is in ItemParam2, where 0 is written as 1.
            QuantityText.Text =
                $"{DeckTexts.Of(nameKey)} {Consumable.WriteCount(isMoney ? row.ItemParam1 : Math.Max(1, row.ItemParam2))}";
        }
    }

    /// <summary>Shows the page of a row and gives the key of its name; none when it has no page.</summary>
    private string? Show(ShopCashPurchasablePackageData row)
    {
        var tables = MainManager.Database;
        // A card or gear missing from its table fails its when test and ends in default, so the
        // page stays blank and no error arises.
        switch ((PurchasedItemType)row.ItemType)
        {
            case PurchasedItemType.Coin:
                ShowMoney(row, "Gold");
                return "Shop.Coins";
            case PurchasedItemType.Gem:
                ShowMoney(row, "Gem");
                return "Shop.Gems";
            case PurchasedItemType.Card when tables.LoadPlayerData(row.ItemParam1) is { } card:
                CardPage.Node.Parent!.IsOn = true;
                CardPage.Show(new CardInfo(0, card.Idx, card.StartLevel, 0), withGains: false);
                // Comes after CardPage.Show, which fills the same sheet.
                CardPage.PlayerDeckItem.HideLevelObject();
                return card.NameId;
            case PurchasedItemType.Gear when tables.LoadGearBaseData(row.ItemParam1) is { } gear:
                GearPage.Node.Parent!.IsOn = true;
                GearPage.Show(new GearInfo(0, gear.Idx, gear.StartLevel, 0));
                return gear.NameId;
            case PurchasedItemType.Bat or PurchasedItemType.Ball:
                // Bats and balls share one page; the flag tells Consumable.Of which of the two the
                // index belongs to.
                var item = Consumable.Of(row.ItemType == (short)PurchasedItemType.Ball, row.ItemParam1);
                ConsumablePage.Node.IsOn = true;
                ConsumablePage.Show(item, row.ItemParam2);
                return item.NameId;
            // The two chest kinds differ only in how the rewards are found: here through RewardsOf
            // from ItemParam1, below directly by the rewards' own index.
            case PurchasedItemType.GachaBagByBase:
                return ShowChest(ShopMainProduct.RewardsOf(row.ItemParam1));
            case PurchasedItemType.GachaBagByReward:
                return ShowChest(tables.LoadGachaBagRewardDataByIndex(row.ItemParam1));
            default:
                return null;
        }
    }

    /// <summary>
    /// The motion picks the animation, while the picture comes from the row, as on the shop's own
    /// items.
    /// </summary>
    private void ShowMoney(ShopCashPurchasablePackageData row, string motion)
    {
        MoneyPage.IsOn = true;
        MoneyImage.Sprite = Ui_ShopSpecialProductItem.PictureOf(row);
        GemCoinObject.Play(motion);
    }

    private string? ShowChest(GachaBagRewardData? rewards)
    {
        // Checked before anything is switched on, so a chest with missing data leaves no
        // half-filled page.
        if (rewards == null || MainManager.Database.LoadGachaBagBaseData(rewards.ChestDataIdx) is not { } kind)
            return null;
        ChestPage.IsOn = true;
        ShopMainProduct.ShowChest(BagObject, kind);
        ChestSummary.Show(ChestContents.Of(rewards, withGear: false));
        var league = MainManager.Database.LoadWeeklyLeagueBaseData(MainManager.MyInfo.GetMyWeeklyLeagueDivision());
        // Without a league the comparison with null is false, so the bonus is hidden, just as for
        // a bonus of 0.
        DivisionBonusValue.Node.Parent!.IsOn = league?.LeagueBonus > 0;
        if (league != null)
            DeckTexts.Show(DivisionBonusValue, "WeeklyLeagueTierBonus", league.LeagueBonus, DeckTexts.Of(league.NameId));
        return kind.NameId;
    }
}

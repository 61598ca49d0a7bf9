/*
 * Shows one chest offer inside a banner or popup and handles its purchase. Show keeps the package
 * in sold and fills the chest, price and featured card from the game tables. Buy and OpenDetails
 * then work from sold, so both do nothing until a package has been shown.
 */
namespace LateInnings;

/// <summary>A chest for gems or coins that holds one card, or piece of gear, for certain.</summary>
public class PickupContents : PackageContents
{
    public PriceView Price = null!;
    public Label Count = null!;
    public Label Probability = null!;
    public Figure Bag = null!;
    public Ui_ShopSpecialProductCard2 card = null!;
    public FigureFollower? boneFollower;
    public Label? Extend;
    public Label? BagName;

    /// <summary>What the chest does over and over.</summary>
    public string motion = "bag_pushout_anim";

    private PurchasableItemInfo? sold;

    /// <summary>
    /// The package's charge amount serves as the key of the chest row. It is looked up afresh at
    /// each read and is null when the table has no such row.
    /// </summary>
    private ShopChestItemData? Chest => MainManager.Database.LoadShopChestItemData(sold?.GetChargeCashAmount() ?? 0);

    public override void Show(PurchasableItemInfo package, SaleHead head)
    {
        Show(package);
        // SaleHead.Show sets this same switch from ContainsBag, so this has to run after it to
        // keep the button on.
        head.ProbObject.IsOn = true;
    }

    public void Show(PurchasableItemInfo package) => Show(package, rows: []);

    /// <param name="button">Names the button in the statistics.</param>
    /// <param name="leaving">Runs when the player goes for the gems or coins that he lacks.</param>
    public void Buy(string button, Action? leaving)
    {
        if (sold == null)
            return;
        // IsPurchasable gets leaving to run. The request goes out only when the chest row exists
        // and this check passes.
        if (Chest is { } chest && ShopMainProduct.IsPurchasable(chest.PriceType, chest.Price, leaving))
        {
            Ui_Shop.Page?.BannerScrollStop();
            MainManager.Network.REQ_BuyChest(chest.Idx, chest.DataIdx, sold.GetItemDataIndex());
        }
        // Stands outside the condition, so a click is logged even when nothing could be bought.
        ShopLog.Tell(button, sold.GetItemNameiD());
    }

    public void OpenDetails()
    {
        if (sold != null)
            MainManager.Popup.OpenPopup<UI_SpecialPackagePickupInfoPopup>()?.SetSpecialPackageInfoPopup(sold);
    }

    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        sold = package;
        // Both rows are needed. If either is missing, figure, count, price and name keep what they
        // showed before.
        if (Chest is { } chest && MainManager.Database.LoadGachaBagBaseData(chest.DataIdx) is { } kind)
        {
            ShopMainProduct.ShowChest(Bag, kind, motion);
            Count.Text = ShopMainProduct.RewardsOf(chest.DataIdx) is { } rewards ? $"x{rewards.CardQuantity}" : "";
            Price.Show(chest.PriceType, chest.Price);
            if (BagName != null)
                DeckTexts.Show(BagName, kind.NameId);
        }
        // The bonus amount carries the index of the featured card or gear.
        ShowFeatured(package.GetBaseBonusCashAmount());
        Extend?.Text = package.GetExtendText(Extend);
        boneFollower?.Figure = Bag;
    }

    private static void OpenCard(CardBaseData row) =>
        MainManager.Popup.OpenPopup<Ui_PlayerInfoPopup>()?.OpenByProfilePopup(new CardInfo(0, row.Idx, row.StartLevel, 0));

    private static void OpenGear(GearBaseData row) =>
        MainManager.Popup.OpenPopup<Ui_GearInfoPopup>()?.OpenByProfilePopup(new GearInfo(0, row.Idx, row.StartLevel, 0));

    /// <summary>
    /// Tries the player table first and gear second, so an index found in both shows the player.
    /// MAX stands for neither, and hides the card.
    /// </summary>
    private void ShowFeatured(int index)
    {
        var type = GameDefine.eCardType.MAX;
        if (MainManager.Database.LoadPlayerData(index) is { } player)
        {
            type = player.GetPlayerType();
            card.Initialize(player, player.StartLevel, () => OpenCard(player));
        }
        else if (MainManager.Database.LoadGearBaseData(index) is { } gear)
        {
            type = GameDefine.eCardType.Gear;
            card.Initialize(gear, gear.StartLevel, () => OpenGear(gear));
        }
        card.Node.IsOn = type != GameDefine.eCardType.MAX;
        Probability.Text = GameConfig.GetCardTypeString(type, Probability);
        Probability.Node.Parent!.IsOn = Probability.Text != "";
    }
}

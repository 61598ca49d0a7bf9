/*
 * Fills a package's stage with its contents, with one subclass for each layout. The public Show
 * gets the rows from ShopMainProduct.ContentsOf and passes them to the abstract Show, where a
 * subclass picks those it has places for, mostly by ItemType. Some send the remaining rows to
 * ShowItems, which makes tiles after the ItemCard pattern. Taps go through OpenInformation to the
 * nearest ISaleScreen above, so the contents needn't know which screen they lie in.
 */
using System.Numerics;
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>What a kind of package shows of its contents, on its banner and in its offer alike.</summary>
public abstract class PackageContents : Component
{
    /// <summary>The hidden pattern for rows that have no place of their own on the stage.</summary>
    public Ui_ShopSpecialProductItem? ItemCard;

    /// <summary>
    /// Built on first use. Without an ItemCard it stays null, and ShowItems then shows nothing.
    /// </summary>
    private RowList<Ui_ShopSpecialProductItem>? Items => field ??= ItemCard == null ? null : new(ItemCard);

    /// <summary>
    /// Virtual so that a subclass can also change the SaleHead, as AllStarsContents does; the
    /// abstract overload doesn't receive it.
    /// </summary>
    public virtual void Show(PurchasableItemInfo package, SaleHead head) => Show(package, ShopMainProduct.ContentsOf(package));

    protected static bool Is(ShopCashPurchasablePackageData row, PurchasedItemType kind) => row.ItemType == (short)kind;

    protected static void ShowPromise(Label line, eCardRarity rarity, int count) =>
        line.Text = $"{GameConfig.GetCardRarityString(rarity, line)} X{count}";

    protected abstract void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows);

    protected void ShowItems(IEnumerable<ShopCashPurchasablePackageData> rows) =>
        Items?.Fill(rows, (tile, row, _) => tile.Initialize(row, OpenInformation));

    protected void OpenInformation() => Node.FindAbove<ISaleScreen>()?.OnClickInfoButton();
}

/// <summary>Cards side by side. Three have their places; any other number stands in a row.</summary>
public class CardsContents : PackageContents
{
    private const float RowWidth = 660;

    public Ui_ShopSpecialProductCard Card = null!;
    public Ui_ShopSpecialProductCard[] PlacedCard = [];
    public Node CardRow = null!;

    private RowList<Ui_ShopSpecialProductCard> Cards => field ??= new(Card);

    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        // The fixed places serve only when the number of rows matches them exactly, so rows[i]
        // below can't run out of range.
        var hasPlaces = rows.Count == PlacedCard.Length;
        // Shrinks the row to fit but never enlarges it: 4 cards of width 200 need 800 and get a
        // scale of 660 / 800 = 0.825, while 2 need 400 and stay at 1. Counting at least one card
        // avoids dividing by zero for an empty package.
        CardRow.LocalScale = new Vector3(Math.Min(1, RowWidth / (Math.Max(1, rows.Count) * Card.Node.Box.Width)));
        // Filling with an empty list when the places are in use keeps the cards from appearing
        // twice.
        Cards.Fill(hasPlaces ? [] : rows, (tile, row, _) => tile.Initialize(row, OpenInformation));
        foreach (var (i, tile) in PlacedCard.Index())
        {
            tile.Node.IsOn = hasPlaces;
            if (hasPlaces)
                tile.Initialize(rows[i], OpenInformation);
        }
    }
}

/// <summary>The best cards. The name of its artwork is the key of its title, and a bonus of 1 marks it as special.</summary>
public class AllStarsContents : CardsContents
{
    public Node specialTag = null!;

    public override void Show(PurchasableItemInfo package, SaleHead head)
    {
        base.Show(package, head);
        head.SetTitle(package.GetIconTag());
        head.SalePeriodText.Get<Label>()!.Color = package.GetTitleColor1();
        specialTag.IsOn = package.GetBaseBonusCashAmount() == 1;
        // A special package shows no info button on its banner. Where a UIPopup is found beside
        // these contents, the button stays.
        head.InfoButton.IsOn = !specialTag.IsOn || Get<UIPopup>() != null;
    }
}

/// <summary>Many copies of one card, face down, with his first skill.</summary>
public class SigningContents : PackageContents
{
    public Label SubTitle = null!;
    public Image Cards = null!;
    public Label Copies = null!;
    public Image skillItem = null!;

    /// <summary>
    /// Follows the last card row to the card, to its balance at StartLevel and on to the skill
    /// named by Skill1Id. A missing link makes all later ones null, and the skill's picture is then
    /// cleared instead of staying from the package before.
    /// </summary>
    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        var tables = MainManager.Database;
        var row = rows.FindLast(static row => Is(row, PurchasedItemType.Card));
        var card = tables.LoadPlayerData(row?.ItemParam1 ?? 0);
        var level = card == null ? null : tables.LoadCardLevelBalance(card.Idx, card.StartLevel);
        var skill = level == null ? null : tables.LoadSkillBaseData(level.Skill1Id);
        Cards.Sprite = ShopMainProduct.StackOf(card?.GetPlayerRarity() ?? default);
        Copies.Text = row == null ? "" : $"X{row.ItemParam2}";
        skillItem.Sprite = skill == null ? null : MainManager.UI.GetAtlas("Skill", skill.IconTag);
        DeckTexts.Show(SubTitle, package.GetItemNameiD() + "_SubTitle");
        ShowItems(rows.Where(static row => !Is(row, PurchasedItemType.Card)));
    }
}

/// <summary>Bats or balls, one kind in each slot.</summary>
public class BundleContents : PackageContents
{
    public ConsumableContent[] Slots = [];

    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        // Slots take rows by position and not by kind, so the order of the rows has to fit the
        // types of the slots. A missing row or a count below 1 becomes null, which hides the slot:
        // two rows on three slots leave the third hidden.
        foreach (var (i, slot) in Slots.Index())
            slot.Initialize(rows.ElementAtOrDefault(i) is { ItemParam2: >= 1 } row ? row : null, OpenInformation);
    }
}

/// <summary>One kind of ball, and whatever comes with it.</summary>
public class BallContents : PackageContents
{
    public Ui_ShopSpecialProductBall ball = null!;

    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        // Without a ball row this passes null, which hides the ball.
        ball.Initialize(rows.FindLast(static row => Is(row, PurchasedItemType.Ball)), OpenInformation);
        ShowItems(rows.Where(static row => !Is(row, PurchasedItemType.Ball)));
    }
}

/// <summary>Gems and coins, and whatever comes with them.</summary>
public class GoodsContents : PackageContents
{
    private const float GemAside = -120, GemTilt = 25;

    public Node GemObject = null!;
    public Label GemText = null!;
    public Node CoinObject = null!;
    public Label CoinText = null!;

    /// <summary>The gem that hovers above the pile.</summary>
    public Node GemTransform = null!;

    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        ShowPile(GemObject, GemText, PurchasedItemType.Gem);
        ShowPile(CoinObject, CoinText, PurchasedItemType.Coin);
        // Gems and coins already have their piles, so they are kept out of the small tiles.
        var others = rows.FindAll(static row => !Is(row, PurchasedItemType.Gem) && !Is(row, PurchasedItemType.Coin));
        ShowItems(others);
        GemTransform.IsOn = GemObject.IsOn;
        // Beside other items the gem stands upright at X 0; without any it moves to X -120 and
        // tilts by 25 degrees. Both values are written each time, so nothing stays from the
        // package before.
        GemTransform.LocalPosition = GemTransform.LocalPosition with { X = others.Count > 0 ? 0 : GemAside };
        GemTransform.LocalAngles = new Vector3(0, 0, others.Count > 0 ? 0 : GemTilt);

        void ShowPile(Node pile, Label amount, PurchasedItemType kind)
        {
            // The last row of the kind counts. With none the pile is hidden and its text reads 0.
            var row = rows.FindLast(row => Is(row, kind));
            pile.IsOn = row != null;
            amount.Text = DeckTexts.Number(row?.ItemParam1 ?? 0);
        }
    }
}

/// <summary>A chest with a Legendary, and a bat.</summary>
public class ConquerorContents : PackageContents
{
    public Label Legend = null!;
    public Ui_ShopSpecialProductBat BatItem = null!;

    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        // The single Legendary is fixed here and not read from the rows; only the bat comes from
        // them.
        ShowPromise(Legend, eCardRarity.Legendary, 1);
        BatItem.Initialize(rows.Find(static row => Is(row, PurchasedItemType.Bat)), OpenInformation);
    }
}

/// <summary>The secret deal always promises the same.</summary>
public class SecretContents : PackageContents
{
    public Label Epic = null!;
    public Label Legend = null!;

    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        // Both counts are constants and the rows go unread, so a change to what the package holds
        // has to be repeated here.
        ShowPromise(Epic, eCardRarity.Epic, 12);
        ShowPromise(Legend, eCardRarity.Legendary, 3);
    }
}

/// <summary>A chest, and the rarest cards that it holds for certain.</summary>
public class ChestPackageContents : PackageContents
{
    /// <summary>
    /// Looked up by the kind of chest. Each value is the stem of two text keys, such as
    /// Luxury_BigBag_01 and Luxury_BigBag_02; for a kind not listed the labels keep their text.
    /// </summary>
    private static readonly Dictionary<int, string> subTitles =
        new() { [5001] = "Luxury_BigBag", [5002] = "Luxury_GiantBag", [5003] = "Luxury_UltimateBag" };

    public Figure Bag = null!;
    public Image ContainsCardRateInfo = null!;
    public Label TextAmount = null!;
    /// <summary>
    /// Works only as a pair: if either label is missing, neither is written.
    /// </summary>
    public Label? SubTitle1;
    public Label? SubTitle2;

    /// <summary>A Legendary that isn't certain promises nothing, and nothing below it is promised instead.</summary>
    public static (eCardRarity Rarity, int Count) FindPromise(GachaBagRewardData? chest) => chest switch
    {
        null => default,
        { LegendaryCharacterQuantity: > 0 } => (eCardRarity.Legendary, ChestContents.Of(chest, withGear: false).Legendary),
        { EpicCharacterQuantity: > 0 } => (eCardRarity.Epic, chest.EpicCharacterQuantity),
        { RareCharacterQuantity: > 0 } => (eCardRarity.Rare, chest.RareCharacterQuantity),
        _ => (eCardRarity.Common, chest.CommonCharacterSlotQuantity),
    };

    protected override void Show(PurchasableItemInfo package, List<ShopCashPurchasablePackageData> rows)
    {
        var kind = ShopMainProduct.ContainsBagItemIndex(package);
        ShopMainProduct.ShowChest(Bag, MainManager.Database.LoadGachaBagBaseData(kind));
        if (SubTitle1 != null && SubTitle2 != null && subTitles.TryGetValue(kind, out var key))
        {
            DeckTexts.Show(SubTitle1, key + "_01");
            DeckTexts.Show(SubTitle2, key + "_02");
        }

        // The chest's look came from its kind, but its rewards come from ItemParam1 of the last
        // GachaBagByBase row.
        var chest = rows.FindLast(static row => Is(row, PurchasedItemType.GachaBagByBase));
        // FindPromise tests from the rarest down, so a chest with 2 Epic and 10 Rare cards
        // promises 2 Epics.
        var (rarity, count) = FindPromise(chest == null ? null : ShopMainProduct.RewardsOf(chest.ItemParam1));
        // The count is 0 without a chest row, and also when a Legendary is possible but not
        // certain; either way the picture is hidden.
        ContainsCardRateInfo.Node.IsOn = count > 0;
        ContainsCardRateInfo.Sprite = ShopMainProduct.StackOf(rarity);
        TextAmount.Text = $"x{count}";
    }
}

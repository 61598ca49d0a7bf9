/*
 * Provides the tiles that show a package's contents: cards and gear, a featured card or gear with
 * its level, small items, and bats or balls. Initialize takes picture and amount from a package
 * row and normally ends in ContentTile.Appear, which stores the tap action, sets the button to
 * match and shows the tile. The row's parameters change meaning with the kind: ItemParam1 is the
 * amount for coins and gems, but an index for cards, gear, bats and balls.
 */
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>One thing inside a package. Filling shows it.</summary>
public abstract class ContentTile : UIItem
{
    private Action? callback;

    public void OnClickButton()
    {
        MainManager.Sound.PlayOneShotSound("popup_open");
        callback?.Invoke();
    }

    protected static Sprite? PortraitOf(CardBaseData card) =>
        MainManager.AssetBundle.ResourcesLoad<Sprite>("PlayerPortrait", card.PortraitTag);

    /// <summary>
    /// Gives X3 for 3 and no text for 1, so a single thing carries no count.
    /// </summary>
    protected static string Several(int count) => count > 1 ? $"X{count}" : "";

    /// <summary>Without anything to do it leaves taps to what it lies in.</summary>
    protected void Appear(Action? tapped)
    {
        callback = tapped;
        // A tile may lack a Button; it is then only shown.
        Get<Button>()?.Enabled = tapped != null;
        Node.IsOn = true;
    }
}

/// <summary>A card or piece of gear, and how many copies.</summary>
public class Ui_ShopSpecialProductCard : ContentTile
{
    public Label Amount = null!;
    public Node Batter = null!;
    public Node Pitcher = null!;
    public Node Gear = null!;
    public Image Background = null!;
    public Image Profile = null!;
    public Image GearProfile = null!;

    /// <summary>
    /// ItemParam1 is looked up among the cards first and among the gear only if no card has it, so
    /// an index found in both tables shows the card.
    /// </summary>
    public void Initialize(ShopCashPurchasablePackageData row, Action? tapped)
    {
        if (MainManager.Database.LoadPlayerData(row.ItemParam1) is { } card)
            Initialize(card, row.ItemParam2);
        else if (MainManager.Database.LoadGearBaseData(row.ItemParam1) is { } gear)
            Initialize(gear, row.ItemParam2);
        Appear(tapped);
    }

    /// <summary>
    /// Sets both pictures, one of them to null, so that a tile filled again keeps nothing of the
    /// other kind. Called directly, it shows the tile but leaves the tap action alone; the overload
    /// for rows adds that through Appear.
    /// </summary>
    public void Initialize(CardBaseData card, int amount)
    {
        (Profile.Sprite, GearProfile.Sprite) = (PortraitOf(card), null);
        Show(card.GetPlayerType(), card.GetPlayerRarity(), amount);
    }

    public void Initialize(GearBaseData gear, int amount)
    {
        (Profile.Sprite, GearProfile.Sprite) = (null, MainManager.UI.GetAtlas("Gear", gear.PortraitTag));
        Show(eCardType.Gear, gear.GetGearRarity(), amount);
    }

    private void Show(eCardType type, eCardRarity rarity, int amount)
    {
        (Batter.IsOn, Pitcher.IsOn, Gear.IsOn) = (type == eCardType.HItter, type == eCardType.Pitcher, type == eCardType.Gear);
        Background.Sprite = MainManager.UI.GetAtlas("Shop", "Ui_Shop_StadiumPackage_" + ShopMainProduct.NameOf(rarity));
        Amount.Text = amount > 1 ? $"x {amount}" : "";
        // Hides the label's parent with it, so Amount must not be a root node.
        Amount.Node.Parent!.IsOn = amount > 1;
        Node.IsOn = true;
    }
}

/// <summary>The card or piece of gear that a pick-up features, with its level and the light of its rarity.</summary>
public class Ui_ShopSpecialProductCard2 : ContentTile
{
    public Ui_PlayerCard playerCard = null!;
    public Ui_GearCard gearCard = null!;
    public Label Level = null!;
    public Label RarityText = null!;
    public AnimationPlayer effect = null!;
    public float epicScale = 1.05f;

    public void Initialize(ShopCashPurchasablePackageData row, Action? tapped)
    {
        if (MainManager.Database.LoadPlayerData(row.ItemParam1) is { } card)
            Initialize(card, row.ItemParam2, tapped);
        else if (MainManager.Database.LoadGearBaseData(row.ItemParam1) is { } gear)
            Initialize(gear, row.ItemParam2, tapped);
    }

    public void Initialize(CardBaseData card, int level, Action? tapped)
    {
        // This CardInfo is made from the table index and the level just to be drawn; it isn't
        // looked up among the player's cards.
        playerCard.SetPlayerCard(new CardInfo(0, card.Idx, level, 0));
        playerCard.HidePlayerPosition();
        SetEffect(card.GetPlayerRarity());
        Show(isGear: false, level, tapped);
    }

    public void Initialize(GearBaseData gear, int level, Action? tapped)
    {
        gearCard.SetGearCard(new GearInfo(0, gear.Idx, level, 0));
        SetEffect(gear.GetGearRarity());
        Show(isGear: true, level, tapped);
    }

    /// <summary>
    /// Lights up only Epic and Legendary, which share one effect node. The scale is written every
    /// time, so that a Legendary shown after an Epic goes back from epicScale to 1.
    /// </summary>
    public void SetEffect(eCardRarity rarity)
    {
        RarityText.Text = GameConfig.GetCardRarityString(rarity, RarityText);
        effect.Node.IsOn = rarity is eCardRarity.Epic or eCardRarity.Legendary;
        effect.Node.LocalScale = new System.Numerics.Vector3(rarity == eCardRarity.Epic ? epicScale : 1);
        if (effect.Node.IsOn)
            effect.Play(rarity == eCardRarity.Epic ? "ingame_epic_effect_anim" : "ingame_legend_effect_anim");
    }

    private void Show(bool isGear, int level, Action? tapped)
    {
        (playerCard.Node.IsOn, gearCard.Node.IsOn) = (!isGear, isGear);
        // ItemParam2 is a level on this tile, not a number of copies, and is written even when it
        // is 1.
        Level.Text = DeckTexts.Number(level);
        Appear(tapped);
    }
}

/// <summary>Anything but a card, on a small tile.</summary>
public class Ui_ShopSpecialProductItem : ContentTile
{
    public Image Picture = null!;
    public Label Amount = null!;

    /// <summary>
    /// Tickets have fixed artwork, so their SpriteTag isn't read. A kind without a case, such as a
    /// card or gear, gives null.
    /// </summary>
    public static Sprite? PictureOf(ShopCashPurchasablePackageData row) => (PurchasedItemType)row.ItemType switch
    {
        PurchasedItemType.Coin or PurchasedItemType.Gem => MainManager.UI.GetAtlas("Shop", row.SpriteTag),
        PurchasedItemType.Bat => MainManager.UI.GetAtlas("Bat", row.SpriteTag),
        PurchasedItemType.Ball => MainManager.UI.GetAtlas("Ball", row.SpriteTag),
        PurchasedItemType.GachaBagByBase or PurchasedItemType.GachaBagByReward =>
            MainManager.UI.GetAtlas("RandomBag", row.SpriteTag),
        PurchasedItemType.EventGameTicket => MainManager.UI.GetAtlas("Shop", "Ui_Shop_Ticket"),
        PurchasedItemType.EventGamePremiumTicket => MainManager.UI.GetAtlas("Shop", "Ui_Shop_PremiumTicket"),
        _ => null,
    };

    public void Initialize(ShopCashPurchasablePackageData row, Action? tapped)
    {
        var kind = (PurchasedItemType)row.ItemType;
        // Cards and gear have tiles of their own, so for them this one hides and leaves its
        // picture, amount and action untouched.
        Node.IsOn = kind is not (PurchasedItemType.Card or PurchasedItemType.Gear);
        if (!Node.IsOn)
            return;
        Picture.Sprite = PictureOf(row);
        // Coins and gems carry their amount in ItemParam1 and show it even at 1. The others carry
        // a count in ItemParam2: 5 reads X5, and 1 shows nothing.
        Amount.Text = kind is PurchasedItemType.Coin or PurchasedItemType.Gem
            ? DeckTexts.Number(row.ItemParam1)
            : Several(row.ItemParam2);
        Appear(tapped);
    }
}

/// <summary>A kind of bats or balls, and how many.</summary>
public abstract class ConsumableContent : ContentTile
{
    public Image Picture = null!;
    public Label Amount = null!;

    /// <param name="row">None hides it.</param>
    public void Initialize(ShopCashPurchasablePackageData? row, Action? tapped)
    {
        Node.IsOn = row != null;
        if (row == null)
            return;
        // The tile's own type decides whether ItemParam1 is looked up as a ball or a bat, since
        // the row's ItemType isn't read here. A row given to the wrong kind of tile would show the
        // wrong item.
        Picture.Sprite = Consumable.Of(this is Ui_ShopSpecialProductBall, row.ItemParam1).Picture;
        Amount.Text = Several(row.ItemParam2);
        Appear(tapped);
    }
}

/// <summary>
/// Adds nothing but its type, which ConsumableContent tests to choose balls over bats.
/// </summary>
public class Ui_ShopSpecialProductBall : ConsumableContent;

/// <summary>Bats that stand side by side catch the light one after another.</summary>
public class Ui_ShopSpecialProductBat : ConsumableContent
{
    public AnimationPlayer Shine = null!;

    /// <summary>Seconds from being shown to the first gleam.</summary>
    public float delay;

    /// <summary>
    /// Starts the wait anew whenever the tile is switched on, not just the first time.
    /// </summary>
    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        Run(ShineLater());
    }

    /// <summary>
    /// Tiles that appear together with delays of 0, 0.2 and 0.4 gleam in that order.
    /// </summary>
    private IEnumerator<Wait> ShineLater()
    {
        yield return Wait.Seconds(delay);
        Shine.Play("shine");
    }
}

/*
 * Draws one tile of the daily offer and answers presses on it. SetSlot and SetFreeCard store what
 * is offered and go through Show, which sets the buttons and the sold-out and locked signs, then
 * calls SetDailyCardInfoUpdate for the card itself. That last step can also run alone, when the
 * player's cards change but the offer doesn't. A null ProductPrice is what marks the free tile,
 * and it decides the button, the frame and what a press does.
 */
namespace LateInnings;

/// <summary>One card or piece of gear of the day: for sale, free, sold out or locked.</summary>
public class Ui_ShopCardProductItem : UIItem
{
    /// <summary>Of the names, by rarity.</summary>
    public Color[] nameColors = [];
    public Image RarityItemBG = null!;
    public Node OfferObject = null!;
    public Ui_PlayerCard playerCard = null!;
    public Ui_GearCard gearCard = null!;
    public CardLevelBar LevelObject = null!;
    public Label ProductName = null!;
    public Label RarityText = null!;
    public Node IsNewObject = null!;
    public PriceView Buybutton = null!;
    public Node FreeButton = null!;
    public Node SoldOutTextObject = null!;
    public Node UnlockObject = null!;
    public Label CardAmountText = null!;

    /// <summary>None on the free tile.</summary>
    private DailyCardSlotDto? ProductPrice;
    /// <summary>
    /// Counts from 1, and is handed to the popups, which buy by this number.
    /// </summary>
    private int SlotIndex;
    private int cardIndex;
    private int cardAmount;
    private CardInfo? playerCardInfo;
    private GearInfo? GearCardInfo;

    public Node GetUnlockObject() => UnlockObject;

    /// <param name="number">From 1.</param>
    public void SetSlot(int number, DailyCardSlotDto slot)
    {
        (SlotIndex, ProductPrice) = (number, slot);
        Buybutton.Show(slot.priceType, slot.price);
        Show(slot.cardIdx, slot.amount);
    }

    /// <summary>
    /// The price has to be cleared before Show, which reads it to choose between the free button
    /// and the price, and to pick the frame.
    /// </summary>
    public void SetFreeCard(int index, int amount)
    {
        ProductPrice = null;
        Show(index, amount);
    }

    /// <summary>Shows the card as the player has it now, or as it would come to him.</summary>
    public void SetDailyCardInfoUpdate()
    {
        // One index is looked up in both tables, because a slot doesn't say whether it holds a
        // card or gear.
        var (player, tables) = (MainManager.MyInfo, MainManager.Database);
        var (card, gear) = (tables.LoadPlayerData(cardIndex), tables.LoadGearBaseData(cardIndex));
        var (ownCard, ownGear) = (player.GetUserCardByCardIndex(cardIndex), player.GetUserGearByGearIndex(cardIndex));
        playerCardInfo = card != null && gear == null ? ownCard ?? new CardInfo(0, cardIndex, card.StartLevel, 0) : null;
        GearCardInfo = gear != null && card == null ? ownGear ?? new GearInfo(0, cardIndex, gear.StartLevel, 0) : null;

        playerCard.Node.IsOn = playerCardInfo != null;
        gearCard.Node.IsOn = RarityText.Node.IsOn = GearCardInfo != null;
        if (playerCardInfo != null)
            SetPlayerCard(playerCardInfo, card!);
        else if (GearCardInfo != null)
            SetGearCard(GearCardInfo, gear!);
        else
            ProductName.Text = "";

        var isOwned = ownCard != null || ownGear != null;
        LevelObject.Node.IsOn = isOwned;
        // The name is empty when no card or gear was found, which keeps the mark for new goods off
        // such a tile. It must therefore be set before this line.
        IsNewObject.IsOn = !isOwned && ProductName.Text != "";
        var rarity = card?.GetPlayerRarity() ?? gear?.GetGearRarity() ?? default;
        var frame = ProductPrice == null ? "Free" : ShopMainProduct.NameOf(rarity);
        RarityItemBG.Sprite = MainManager.UI.GetAtlas("Shop", "Ui_Shop_Btn_Frame_" + frame);
    }

    public void OnClickCardProduct()
    {
        // A locked slot has no card behind it, so a press must stop before a popup is opened.
        if (UnlockObject.IsOn)
            return;
        // The free tile claims its card at once, without a popup. A sold-out slot still opens its
        // popup, where the amount of 0 holds back the buy button.
        if (ProductPrice == null)
            OnClickFreeCard();
        else if (playerCardInfo != null)
            MainManager.Popup.OpenPopup<Ui_ShopCardProductPopup>()?.SetCardProductPopup(playerCardInfo, ProductPrice, SlotIndex);
        else if (GearCardInfo != null)
            MainManager.Popup.OpenPopup<Ui_ShopGearProductPopup>()?.SetGearInfo(GearCardInfo, ProductPrice, SlotIndex);
    }

    public void OnClickFreeCard() => MainManager.Network.REQ_FreeDailyCard();

    /// <summary>There are ads for Common and Rare cards. Their button is hidden: no slot is given away for one.</summary>
    public void OnClickAdsCardProduct()
    {
        // Stays null for gear and for a card without table data, so neither comparison matches and
        // no ad starts.
        var rarity = playerCardInfo?.playerData?.GetPlayerRarity();
        if (rarity == GameDefine.eCardRarity.Common)
            AdRewards.Watch(GameDefine.eAdsTag.DailyCardCommon);
        else if (rarity == GameDefine.eCardRarity.Rare)
            AdRewards.Watch(GameDefine.eAdsTag.DailyCardRare);
    }

    /// <summary>
    /// The pop plays only for another card or a larger amount, so buying from the slot, which
    /// lowers the amount, doesn't set it off. Its argument is the column: slots 1, 2 and 3 give 0,
    /// 1 and 2, and slot 4 gives 0 again. The old index and amount must be compared before they are
    /// overwritten.
    /// </summary>
    private void Show(int index, int amount)
    {
        // New goods pop up, column after column.
        if (index != cardIndex || amount > cardAmount)
            OfferObject.Get<StagePiece>()?.Pop((SlotIndex + 2) % 3);
        (cardIndex, cardAmount) = (index, amount);
        UnlockObject.IsOn = index < 1;
        OfferObject.IsOn = index >= 1;
        FreeButton.IsOn = ProductPrice == null;
        // A priced slot with nothing left shows neither button, only the sold-out text.
        Buybutton.Node.IsOn = ProductPrice != null && amount > 0;
        SoldOutTextObject.IsOn = amount < 1;
        CardAmountText.Node.Parent!.IsOn = amount > 0;
        CardAmountText.Text = $"X {amount}";
        SetDailyCardInfoUpdate();
    }

    private void SetPlayerCard(CardInfo card, CardBaseData row)
    {
        playerCard.SetPlayerCard(card);
        playerCard.HidePlayerPosition();
        playerCard.SetGameOff(0);
        LevelObject.Show(card);
        DeckTexts.Show(ProductName, row.NameId);
        // Rarities beyond the end of the array share its last colour: with four colours, a rarity
        // of 5 takes the one at index 3. The array needs at least one entry, or the index would be
        // -1.
        ProductName.Color = nameColors[Math.Min((int)row.GetPlayerRarity(), nameColors.Length - 1)];
    }

    private void SetGearCard(GearInfo gear, GearBaseData row)
    {
        gearCard.SetGearCard(gear);
        LevelObject.Show(gear);
        DeckTexts.Show(ProductName, row.NameId);
        ProductName.Color = Color.White;
        RarityText.Text = GameConfig.GetCardRarityString(row.GetGearRarity(), RarityText);
    }
}

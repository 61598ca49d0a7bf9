/*
 * Shows a daily slot as a popup, for a card or for gear, and sends the purchase by slot number.
 * The tile passes the item, the slot and its number; the popup fills its sheet first and then
 * calls ShowSlot, which takes title, rarity and level from it. The base class keeps the slot and
 * its number, and closes the popup when a new catalogue puts something else in that place. Leave
 * is the real way out, while CloseUI may only fold the price.
 */
namespace LateInnings;

/// <summary>One slot of the day: the sheet of its card or gear, and the way to buy it.</summary>
public abstract class DailyOfferPopup : UIPopup
{
    public PurchaseList Purchase = null!;
    public PurchasePulse Pulse = null!;

    /// <summary>From 1.</summary>
    protected int DailyCardSlotIndex { get; set; }

    protected DailyCardSlotDto? CardSlotDto { get; private set; }

    /// <summary>Slots are bought by their number, so a popup must not outlast the offer that it shows.</summary>
    public void CloseUnlessOffered(DailyCardItemDto offers)
    {
        // The number counts from 1 and the list from 0, so slot 3 is read at index 2. A slot that
        // no longer exists gives null.
        var now = offers.SlotList?.ElementAtOrDefault(DailyCardSlotIndex - 1);
        // Only card and price are compared, so a smaller amount after a purchase leaves the popup
        // open. If slot 3 held card 101 for 500 and now holds card 102, or is gone, the popup
        // leaves. Leave is called directly because CloseUI would stop at folding an open price.
        if (Node.IsOn && (now?.cardIdx, now?.price) != (CardSlotDto?.cardIdx, CardSlotDto?.price))
            Leave();
    }

    /// <summary>An unfolded price is folded first.</summary>
    public override void CloseUI()
    {
        if (Purchase.IsUnfolded)
            Purchase.IsUnfolded = false;
        else
            Leave();
    }

    /// <summary>
    /// Calls the CloseUI of UIPopup, not the one above, so it closes even with the price unfolded.
    /// </summary>
    protected virtual void Leave()
    {
        MainManager.UI.DeleteStackElement(this);
        base.CloseUI();
    }

    protected void ShowSlot(DailyCardSlotDto slot, Label title, string nameKey, GameDefine.eCardRarity rarity, bool canRise)
    {
        // Kept for later: the check against new offers and the purchase of a card both read it.
        CardSlotDto = slot;
        DeckTexts.Show(title, "PopupTitle.PurchaseConfirm", DeckTexts.Of(nameKey));
        Purchase.Show(slot, rarity, canRise);
    }
}

/// <summary>A card of the day.</summary>
public class Ui_ShopCardProductPopup : DailyOfferPopup
{
    public CardSheet Sheet = null!;

    public int GetCardDataIndex() => Sheet.Card?.playerData?.Idx ?? 0;

    public long GetCardDataId() => Sheet.Card?.CardItemID ?? 0;

    public GameDefine.eCardRarity GetCardRarity() => Sheet.Card?.playerData?.GetPlayerRarity() ?? GameDefine.eCardRarity.Common;

    public void SetCardProductPopup(CardInfo cardInfo, DailyCardSlotDto slot, int slotNumber)
    {
        // Set only here, when a tile opens the popup. UpdateCardProductPopup leaves it alone, so a
        // refreshed popup goes on buying from the same slot.
        DailyCardSlotIndex = slotNumber;
        UpdateCardProductPopup(slot, cardInfo, effect: false);
    }

    public void UpdateCardProductPopup(DailyCardSlotDto slot, CardInfo card, bool effect)
    {
        // The sheet must have the card before the lines below, which read level data and rarity
        // from it.
        Sheet.Show(card, withGains: false);
        Sheet.PlayerDeckItem.HideGameOff();
        // Missing level data compares as false, which disables the button for the top level.
        var canRise = Sheet.CurrentBalanceData?.LvupLevel > 0;
        ShowSlot(slot, Sheet.CardNameText, card.playerData?.NameId ?? "", GetCardRarity(), canRise);
        if (effect)
            Pulse.ScaleUpDown(Sheet.PlayerDeckItem.Node);
    }

    public void OnClickBuyCard()
    {
        // Nothing is sent for a sold-out slot or when the price check fails. The check also
        // receives Leave, so that it can close this popup.
        if (CardSlotDto is { amount: > 0 } slot && ShopMainProduct.IsPurchasable(slot.priceType, slot.price, Leave))
            MainManager.Network.REQ_BuyDailyCard(DailyCardSlotIndex);
    }

    protected override void Leave()
    {
        base.Leave();
        // Leaving is the moment to go on with the tutorial, for a player who has levelled up a
        // card but not yet used one.
        if (Switches.Has(Switches.LevelledUp) && !Switches.Has(Switches.CardUsed))
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.CheckCardChangeTutorial);
    }
}

/// <summary>A piece of gear of the day. Whether the player can pay is left to the server.</summary>
public class Ui_ShopGearProductPopup : DailyOfferPopup
{
    public GearSheet Sheet = null!;

    public int GetGearDataIndex() => Sheet.Gear?.GearData?.Idx ?? 0;

    public long GetGearDataId() => Sheet.Gear?.GearItemID ?? 0;

    public void SetGearInfo(GearInfo gear, DailyCardSlotDto slot, int slotNumber)
    {
        DailyCardSlotIndex = slotNumber;
        Show(slot, gear);
    }

    public void UpdateCardProductPopup(DailyCardSlotDto slot, GearInfo gear)
    {
        Show(slot, gear);
        Pulse.ScaleUpDown(Sheet.gearDeckItem.Node);
    }

    public void OnClickBuyCard() => MainManager.Network.REQ_BuyDailyCard(DailyCardSlotIndex);

    private void Show(DailyCardSlotDto slot, GearInfo gear)
    {
        // Comes first, as the name label and level data used below belong to the sheet.
        Sheet.Show(gear);
        var rarity = gear.GearData?.GetGearRarity() ?? GameDefine.eCardRarity.Common;
        ShowSlot(slot, Sheet.GearNameText, gear.GetGearNameID(), rarity, Sheet.CurrentBalanceData?.LvupLevel > 0);
    }
}

/*
 * Turns taps on cards, gear, bats and balls into a selection or a popup. CallbackClickDeckItem
 * decides by eDeckMode: outside an edit a card is selected, during one it becomes the partner or
 * ends the edit. FirstDeckItem and SecondDeckItem hold the pair that an edit works on, while
 * SelectedCard looks the shown card up afresh in the player's list. The arrows of a card's sheet
 * walk through CardViewOrderList by way of Browse.
 */
using static LateInnings.GameDefine;

namespace LateInnings;

// Taps on items, and the sheets behind them.
public partial class Ui_Deck
{
    public UI_DeckItem SelectDeckItem => SelectDeckUI.SelectDeckItem;

    /// <summary>As the player has it now: a fetch of the deck replaces the card that the panel was given.</summary>
    private CardInfo? SelectedCard =>
        SelectDeckItem.GetPlayerCardInfo() is { } shown ? Player.GetUserCardByCardIndex(IndexOf(shown)) ?? shown : null;

    public Node GetSelectUI() => SelectDeckUI.Node;

    public UI_DeckItem GetSelectDeckItem() => SelectDeckItem;

    public void CallbackClickDeckItem(UI_DeckItem deckItem)
    {
        // A running flight moves the items and may end in OnClickUseCancel, so a tap in the
        // meantime is dropped.
        if (deckItem.GetPlayerCardInfo() is not { } card || flight is { IsOver: false } || eDeckMode == DeckMode.GearUse)
            return;
        // During an edit a card of the team is a possible partner. One from outside it cancels the
        // edit, except in DefenseUse, where the tap does nothing.
        if (!IsEditing)
            Select(deckItem, card);
        else if (IsInDeck(card))
            ChoosePartner(deckItem, card);
        else if (eDeckMode != DeckMode.DefenseUse)
            OnClickUseCancel();
    }

    public void CallbackClickGearDeckItem(Ui_GearDeckItem gearDeckItem)
    {
        // A gear item can't take part in a card edit, so the pair from an earlier selection is
        // cleared.
        FirstDeckItem = SecondDeckItem = null;
        SelectDeckUI.Show(gearDeckItem);
        AutoMoveStartGuide(SelectDeckUI.Plate);
    }

    public void CallbackClickBatDeckItem(Ui_BatDeckItem batDeckItem)
    {
        if (batDeckItem.GetBatInfo() is { } bat)
            MainManager.Popup.OpenPopup<Ui_ShopConsumableProductPopup>()?.SetConsumAbleProductPopupByDeck(bat);
    }

    public void CallbackClickBallDeckItem(Ui_BallDeckItem ballDeckItem)
    {
        if (ballDeckItem.GetBallInfo() is { } ball)
            MainManager.Popup.OpenPopup<Ui_ShopConsumableBallProductPopup>()?.SetConsumAbleProductPopupByDeck(ball);
    }

    public void OnClickInfoButton()
    {
        if (!ShowsCards)
        {
            // The gear is checked first, so that no popup opens when none is selected. Either
            // return also leaves the selection panel as it is.
            if (SelectDeckUI.SelectGearDeckItem.Gear is not { } gear
                || MainManager.Popup.OpenPopup<Ui_GearInfoPopup>() is not { } sheet)
                return;
            sheet.SetGearInfoPopup(Player.GetUserGearByGearItemID(gear.GearItemID) ?? gear);
        }
        else
        {
            if (SelectedCard is not { } card || MainManager.Popup.OpenPopup<Ui_PlayerInfoPopup>() is not { } sheet)
                return;
            sheet.SetPlayerInfoPopup(card);
            sheet.RegistLeftRightButtonCallback(OnClickPlayerInfoPopupRightButton, OnClickPlayerInfoPopupLeftButton);
        }
        SelectDeckUI.Hide();
    }

    public void OnClickPlayerInfoPopupRightButton(CardInfo card_info) => Browse(card_info, 1);

    public void OnClickPlayerInfoPopupLeftButton(CardInfo card_info) => Browse(card_info, -1);

    private void Select(UI_DeckItem item, CardInfo card)
    {
        DisableNewCard(card);
        (FirstDeckItem, SecondDeckItem) = (item, null);
        setChangeUIPosition_Ipad();
        SelectDeckUI.Show(item, UseKeyOf(card));
        // When the page scrolls, ScrollTo sends this event at the end of the movement. Sending it
        // here as well would tell the guide twice, and too early.
        if (!AutoMoveStartGuide(SelectDeckUI.Plate))
            MainManager.UI.SendUIEvent(eUIEvnet.StartGuideClickDeckItem);
    }

    /// <summary>What the second button offers; nothing for a catcher, a starter, or a card that isn't owned.</summary>
    private string? UseKeyOf(CardInfo card)
    {
        if (!IsInDeck(card))
            return Player.GetUserCardByCardIndex(IndexOf(card)) != null ? "ButtonTxt.Use" : null;
        if (CardAbility.IsPitcher(card) || card.GetPlayerPosition(SelectDeckPreset) == ePlayerPosition.C)
            return null;
        // Only hitters of the team other than the catcher get this far.
        return eDeckMode == DeckMode.Defense ? "ButtonTxt.Swap" : "ButtonTxt.Order";
    }

    /// <summary>The selection follows, so that the sheet's buttons mean the card that it shows.</summary>
    private void Browse(CardInfo from, int way)
    {
        // Compared by number and not by reference, because a fetch of the deck replaces the card
        // objects.
        var place = CardViewOrderList.FindIndex(card => IndexOf(card) == IndexOf(from));
        // The arrows stop at both ends: with 12 cards, a step right from index 11 asks for 12, and
        // one left from 0 asks for -1. Both give null, and the sheet stays.
        if (place < 0 || CardViewOrderList.ElementAtOrDefault(place + way) is not { } next
            || MainManager.Popup.GetOpenPopup<Ui_PlayerInfoPopup>() is not { } popup)
            return;
        // From here on the panel's own item counts as the selected one, so OnDeckStored finds the
        // same card in both and keeps the selection.
        FirstDeckItem = SelectDeckItem;
        SelectDeckItem.SetPlayerCard(next);
        popup.SetPlayerInfoPopup(next);
        DisableNewCard(next);
    }
}

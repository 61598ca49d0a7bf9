namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetMyDeck() => Queue(RES_GetMyDeck, DVRNNetworkServices.GetUserDeck);

    public void RES_GetMyDeck(object[] parameter)
    {
        if (Read<UserDeckResult>(parameter) is not { success: true } deck)
            return;
        storeDeck(deck);
        MainManager.MyInfo.SetUserTeamPower();
        Ui_Deck.Current?.OnDeckStored();
    }

    public void REQ_GetMyDeckAfterAutoPosition() =>
        Queue(RES_GetMyDeckAfterAutoPosition, DVRNNetworkServices.GetUserDeck, OpenErrorAndRefreshDeck);

    public void RES_GetMyDeckAfterAutoPosition(object[] parameter)
    {
        if (Read<UserDeckResult>(parameter) is not { success: true } deck)
        {
            Ui_Deck.Current?.InitDeckUI();
            return;
        }
        storeDeck(deck);
        Ui_Deck.Current?.CompleteAutoDeckSetting();
    }

    /// <summary>
    /// Takes over all that the player owns, and the places of the presets. Which of them he uses the server doesn't know yet
    /// while it still has to hear of his last choice.
    /// </summary>
    private void storeDeck(UserDeckResult deck)
    {
        var player = MainManager.MyInfo;
        if (!IsAsking(RES_ChangePreset))
        {
            player.SetUseHitterDeckPresetNo(deck.batterDeckPreset);
            player.SetUseGearDeckPresetNo(deck.gearDeckPreset);
        }
        player.SetPitcherRotation(deck.pitcherRotation);
        player.SetUserDeckItem(deck.deckItems ?? []);
        player.SetUserHaveCard([.. (deck.cardItems ?? []).Select(card => MakeCard(card, deck))]);
        player.SetUserHaveGear([.. (deck.gearItems ?? []).Select(static gear => new GearInfo(gear))]);
        foreach (var place in deck.deckItems ?? [])
            StorePlace(place);
        foreach (var bat in deck.batItems ?? [])
            player.SetMyHaveBatShopData(bat.batBaseDataId, bat.quantity);
        foreach (var ball in deck.ballItems ?? [])
            player.SetMyHaveBallShopData(ball.baseDataId, ball.quantity);
    }

    private static CardInfo MakeCard(CardItemDto item, UserDeckResult deck)
    {
        // The server doesn't know which cards the player has yet to look at.
        var card = new CardInfo(item) { isNew = MainManager.MyInfo.GetUserCardByCardItemID(item.cardItemId)?.isNew == true };
        if (card.playerData?.GetPlayerType() == GameDefine.eCardType.Pitcher
            && deck.pitcherGameOffItems?.FindLast(rest => rest.cardItemId == item.cardItemId) is { } rest)
            card.SetPitcherOffCount(rest.gameOffCount);
        return card;
    }

    private static void StorePlace(DeckItemDto place)
    {
        var card = MainManager.MyInfo.GetUserCardByCardItemID(place.cardItemId);
        var gear = MainManager.MyInfo.GetUserGearByGearItemID(place.cardItemId);
        if (gear == null)
            card?.SetPlayerDeckData(place.deckItemId, place.positionCode);
        else if (card == null)
            gear.SetGearDeckID(place.deckItemId, place.positionCode / 1000);
    }

    /// <summary>Tells of the failure, and lays the page out for what the player has, so that it works on.</summary>
    private void OpenErrorAndRefreshDeck(long status, string text)
    {
        OpenNetworkErrorPopup(status, text);
        Ui_Deck.Current?.OnClickUseCancel();
    }
}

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
    }

    public void REQ_GetMyDeckAfterAutoPosition() => Queue(RES_GetMyDeckAfterAutoPosition, DVRNNetworkServices.GetUserDeck);

    public void RES_GetMyDeckAfterAutoPosition(object[] parameter)
    {
        if (Read<UserDeckResult>(parameter) is not { success: true } deck)
            return;
        storeDeck(deck);
        MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetDeckUI()?.CompleteAutoDeckSetting();
    }

    /// <summary>Takes over all that the player owns, and the places of the presets.</summary>
    private static void storeDeck(UserDeckResult deck)
    {
        var player = MainManager.MyInfo;
        player.SetUseHitterDeckPresetNo(deck.batterDeckPreset);
        player.SetUseGearDeckPresetNo(deck.gearDeckPreset);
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
        var card = new CardInfo(item);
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

    public void REQ_EquipDeck(long cardItemIdToEquip, long targetDeckItemId, int SelectDeckPreset, bool is_gear) { }

    public void RES_EquipDeck(object[] parameter) { }

    public void REQ_SwapBattingOrder(long sourceDeckItemId, long targetDeckItemId) { }

    public void RES_SwapBattingOrder(object[] parameter) { }

    public void REQ_SwapPitcherRotation(long sourceDeckItemId, long targetDeckItemId) { }

    public void RES_SwapPitcherRotation(object[] parameter) { }

    public void REQ_SwapDefensePosition(long sourceDeckItemId, long targetDeckItemId) { }

    public void RES_SwapDefensePosition(object[] parameter) { }

    public void REQ_AutoDeckSetting(sbyte PresetNo, DeckItemDto[] PresetDatas) { }

    public void RES_AutoDeckSetting(object[] parameter) { }

    public void REQ_ChangePreset(GameDefine.eCardType cardType, int presetNo) { }

    public void RES_ChangePreset(object[] parameter) { }

    public void REQ_GetUserHaveCard() { }

    public void RES_GetUserHaveCard(object[] parameter) { }

    public void REQ_CardLevelup(int CardIndex, GameDefine.eCardType cardType) { }

    public void RES_CardLevelup(object[] parameter) { }

    public void REQ_GearRefundAll() { }

    public void RES_GearRefundAll(object[] parameter) { }
}

namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetMyDeck() { }

    public void RES_GetMyDeck(object[] parameter) { }

    public void REQ_GetMyDeckAfterAutoPosition() { }

    public void RES_GetMyDeckAfterAutoPosition(object[] parameter) { }

    private void storeDeck(UserDeckResult deck) { }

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

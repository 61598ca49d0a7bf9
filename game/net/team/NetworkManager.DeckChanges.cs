/*
 * Asks the server for changes to the deck and to owned cards and gear, and writes the outcome into
 * MainManager.MyInfo. Each REQ method queues a question with the RES method that takes the answer;
 * Read gets the reply out of parameter, and context given with the question follows from
 * parameter[1]. Only the choice of a preset is stored before the server has agreed. Pages and
 * popups are looked up when the answer comes, since they may have closed meanwhile.
 */
using System.Globalization;
using static LateInnings.GameDefine;

namespace LateInnings;

// Changes to the team and to single cards. A second tap while one of them is under way asks for nothing.
public partial class NetworkManager
{
    private const int HitterPresetType = 1, GearPresetType = 2;

    /// <summary>
    /// The context must keep this order and these types, because RES_EquipDeck unboxes it by
    /// position: a slot boxed as int would fail the cast to long.
    /// </summary>
    public void REQ_EquipDeck(long cardItemIdToEquip, long targetDeckItemId, int SelectDeckPreset, bool is_gear)
    {
        var request = new DeckEquipCardRequest { cardItemIdToEquip = cardItemIdToEquip, targetDeckItemId = targetDeckItemId };
        QueueOnce(
            RES_EquipDeck,
            (done, failed) => DVRNNetworkServices.EquipCard(request, done, failed),
            null,
            cardItemIdToEquip, targetDeckItemId, SelectDeckPreset, is_gear);
    }

    public void RES_EquipDeck(object[] parameter)
    {
        if (Read<DeckEquipCardResult>(parameter) is not { Success: true } reply)
            return;
        var (coming, slot, preset, isGear) = ((long)parameter[1], (long)parameter[2], (int)parameter[3], (bool)parameter[4]);
        if (isGear)
        {
            EquipGear(coming, reply.ejectedCardItemId, preset);
        }
        else
        {
            EquipCard(coming, reply.ejectedCardItemId, slot, preset);
            // With the page closed a card's exchange is stored, but neither logged nor followed by
            // the bars and switches below. For gear those come in either case.
            if (Ui_Deck.Current is not { } deck)
                return;
            deck.SetChangeDirectionPosition(reply.ejectedCardItemId);
            LogTeamChange("Card_Equip", coming);
            LogTeamChange("Card_Except", reply.ejectedCardItemId);
        }
        MainManager.UI.ShowLobbyBars(true);
        PushFirstUnsetSwitch([Switches.CardUsed]);
        if (Switches.Has(Switches.ChangeShown))
            PushFirstUnsetSwitch([Switches.ChangeDone]);
    }

    public void REQ_SwapBattingOrder(long sourceDeckItemId, long targetDeckItemId) => QueueOnce(
        RES_SwapBattingOrder,
        (done, failed) => DVRNNetworkServices.SwapBattingOrder(
            new() { sourceDeckItemId = sourceDeckItemId, targetDeckItemId = targetDeckItemId }, done, failed));

    public void RES_SwapBattingOrder(object[] parameter)
    {
        if (TakeSwap(Read<DeckSwapBattingOrderResult>(parameter), eCardType.HItter)
            && MainManager.Popup.GetOpenPopup<Ui_HitterLineupPopup>() is { } popup)
            popup.SetLineupPopup(popup.GetDeckList());
    }

    public void REQ_SwapPitcherRotation(long sourceDeckItemId, long targetDeckItemId) => QueueOnce(
        RES_SwapPitcherRotation,
        (done, failed) => DVRNNetworkServices.SwapPitcherRotation(
            new() { sourceDeckItemId = sourceDeckItemId, targetDeckItemId = targetDeckItemId }, done, failed));

    public void RES_SwapPitcherRotation(object[] parameter) =>
        TakeSwap(Read<DeckSwapPitcherRotationResult>(parameter), eCardType.Pitcher);

    public void REQ_SwapDefensePosition(long sourceDeckItemId, long targetDeckItemId) => QueueOnce(
        RES_SwapDefensePosition,
        (done, failed) => DVRNNetworkServices.SwapDefensePosition(
            new() { sourceDeckItemId = sourceDeckItemId, targetDeckItemId = targetDeckItemId }, done, failed));

    public void RES_SwapDefensePosition(object[] parameter) =>
        TakeSwap(Read<DeckSwapDefensePositionResult>(parameter), eCardType.HItter);

    public void REQ_AutoDeckSetting(sbyte PresetNo, DeckItemDto[] PresetDatas) => QueueOnce(
        RES_AutoDeckSetting,
        (done, failed) => DVRNNetworkServices.AutoDeckSetting(
            new() { PresetNo = PresetNo, PresetDatas = PresetDatas }, done, failed),
        OpenErrorAndRefreshDeck);

    /// <summary>
    /// Stores no places itself; RES_GetMyDeckAfterAutoPosition does that for the deck it receives.
    /// A refusal ends in InitDeckUI, a failed request in OpenErrorAndRefreshDeck.
    /// </summary>
    public void RES_AutoDeckSetting(object[] parameter)
    {
        if (Read<AutoDeckSettingResult>(parameter) is { success: true })
            Ui_Deck.Current?.ReceiveAutodeckSetting();
        else
            Ui_Deck.Current?.InitDeckUI();
    }

    /// <summary>The preset counts at once. After a failure the lobby asks anew which one holds.</summary>
    public void REQ_ChangePreset(eCardType cardType, int presetNo)
    {
        var request = new DeckChangePresetRequest { presetNo = presetNo };
        if (cardType == eCardType.HItter)
        {
            request.presetType = HitterPresetType;
            MainManager.MyInfo.SetUseHitterDeckPresetNo(presetNo);
        }
        else if (cardType == eCardType.Gear)
        {
            request.presetType = GearPresetType;
            MainManager.MyInfo.SetUseGearDeckPresetNo(presetNo);
        }
        // Queue and not QueueOnce, since each choice has to reach the server: after quick taps on
        // 1, 2 and 3 the player's data holds 3, and dropped questions would leave the server at 1.
        // While one is under way, storeDeck leaves the preset numbers alone, so an older deck
        // can't undo the choice.
        Queue(
            RES_ChangePreset, (done, failed) => DVRNNetworkServices.ChangePreset(request, done, failed), OpenErrorAndRefreshDeck);
    }

    /// <summary>The page shows the preset that was chosen last, which need not be the one of this answer.</summary>
    public void RES_ChangePreset(object[] parameter)
    {
        if (Read<DeckChangePresetResult>(parameter) is { success: true })
            Ui_Deck.Current?.OnDeckStored();
    }

    public void REQ_GetUserHaveCard() => Queue(RES_GetUserHaveCard, DVRNNetworkServices.GetHaveCardList);

    /// <summary>Stores nothing: the list tells less than the deck's own.</summary>
    public void RES_GetUserHaveCard(object[] parameter) => Read<UserCardResult>(parameter);

    /// <summary>
    /// The type travels along as parameter[1], because a raised gear comes back in the same
    /// CardItemDto as a card.
    /// </summary>
    public void REQ_CardLevelup(int CardIndex, eCardType cardType) => QueueOnce(
        RES_CardLevelup,
        (done, failed) => DVRNNetworkServices.CardLevelUp(new() { cardDataIndex = CardIndex }, done, failed),
        null,
        cardType);

    public void RES_CardLevelup(object[] parameter)
    {
        if (Read<CardLevelUpResult>(parameter) is not { success: true } reply)
            return;
        TakeWallet(reply.user);
        var type = (eCardType)parameter[1];
        // The raise happens inside the condition and the page is checked after it, so the new
        // level is stored even with the deck page closed. Only the steps below are left out then.
        if (reply.cardItem is not { } item || !(type == eCardType.Gear ? RaiseGear(item) : RaiseCard(item))
            || Ui_Deck.Current is not { } deck)
            return;
        deck.UpdateDeckUI(type);

        // The card has another place in the order now, and the sheet leafs through that.
        if (MainManager.Popup.GetOpenPopup<Ui_PlayerInfoPopup>() is { } sheet)
            sheet.SetPlayerInfoPopup(MainManager.MyInfo.GetUserCardByCardItemID(item.cardItemId));
        MainManager.UI.SendUIEvent(eUIEvnet.DailyCardUpdate);
        PushFirstUnsetSwitch([Switches.LevelledUp]);
    }

    public void REQ_GearRefundAll() => QueueOnce(RES_GearRefundAll, DVRNNetworkServices.GearRefundAll);

    public void RES_GearRefundAll(object[] parameter)
    {
        if (Read<GearRefundAllRespons>(parameter) is not { success: true } reply)
            return;
        var (player, gems) = (MainManager.MyInfo, 0);
        if (reply.userDto is { } user)
        {
            // The gain is the new total less the old one, so it has to be worked out before
            // SetMyInfo replaces the old: 200 paid and 400 free against 500 held give 100.
            GameConfig.GemDirectionPlusValue = gems = (int)(user.paidCash + user.freeCash - player.GetUserCash());
            player.SetMyInfo(user);
        }
        player.SetUserHaveGear([]);
        if (MainManager.Popup.GetOpenPopup<Ui_GearRefundPopup>() is not { } popup)
        {
            // He has closed it meanwhile: no gems fly, and the top bar waits for none.
            GameConfig.GemDirectionPlusValue = 0;
            MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
        }
        else if (popup.IsTimeOverYet)
        {
            popup.CompleteConfirm(gems);
        }
        else
        {
            popup.CloseWithGems();
        }

        Ui_Deck.Current?.UpdateDeckUI(eCardType.Gear);
    }

    /// <summary>
    /// With the leaving gear at deck item 812 of the preset, the coming one gets 812 and the
    /// leaving one 0, for no place. The order matters, as the place is read from the leaving one.
    /// If either is unknown nothing changes, so no exchange is left half done.
    /// </summary>
    private static void EquipGear(long comingId, long leavingId, int preset)
    {
        var player = MainManager.MyInfo;
        if (player.GetUserGearByGearItemID(comingId) is not { } coming
            || player.GetUserGearByGearItemID(leavingId) is not { } leaving)
            return;
        coming.SetGearDeckID(leaving.GetDeckItemId(preset), preset);
        leaving.SetGearDeckID(0, preset);
    }

    /// <summary>
    /// Unlike gear, a card gets its deck item from the slot that was asked for, and the orders and
    /// position from the card that leaves. These must be read before the second call clears them to
    /// 0 and MAX. The preset is the first argument here, but the second in SetGearDeckID.
    /// </summary>
    private static void EquipCard(long comingId, long leavingId, long slot, int preset)
    {
        var player = MainManager.MyInfo;
        if (player.GetUserCardByCardItemID(comingId) is not { } coming
            || player.GetUserCardByCardItemID(leavingId) is not { } leaving)
            return;
        coming.SetCardDeckID(
            preset, slot, leaving.GetBattingOrder(preset), leaving.GetPlayerPosition(preset), leaving.GetPitcherOrder(preset));
        leaving.SetCardDeckID(preset, 0, 0, ePlayerPosition.MAX, eStartingPitcherOrder.MAX);
    }

    /// <summary>Laying the page out ends the edit.</summary>
    private static bool TakeSwap(DeckSwapResult? reply, eCardType tab)
    {
        if (reply is not { success: true })
            return false;
        // Each returned slot names the card that now stands in it, so the new places come straight
        // from the reply. OfType drops a slot that is null, and a card the player doesn't have is
        // passed over.
        foreach (var slot in new[] { reply.sourceDeckItem, reply.targetDeckItem }.OfType<DeckItemDto>())
            MainManager.MyInfo.GetUserCardByCardItemID(slot.cardItemId)?.SetPlayerDeckData(slot.deckItemId, slot.positionCode);
        Ui_Deck.Current?.UpdateDeckUI(tab);
        return true;
    }

    /// <summary>
    /// Closes the gear's sheet before the lookup, so it is gone even when the gear is unknown and
    /// false comes back. Level and experience replace the old values and aren't added to them.
    /// </summary>
    private static bool RaiseGear(CardItemDto item)
    {
        MainManager.Popup.ClosePopup<Ui_GearInfoPopup>();
        if (MainManager.MyInfo.GetUserGearByGearItemID(item.cardItemId) is not { } gear)
            return false;
        (gear.GearLevel, gear.GearEXP) = (item.level, item.exp);
        MainManager.UI.OpenWindow<Ui_CardUpgradeDirection>()?.SetUpgradeGearCard(gear);
        MainManager.Platform.FirebaseLogEvent("Upgrade_02_" + NameForAnalytics(gear.GetGearNameID()));
        AnnounceLevelUp("LevelUpEquip");
        return true;
    }

    private static void AnnounceLevelUp(string occasion) =>
        MainManager.SendEvent(eEvent.CheckConditionPopup, new EventParam { strValue = [occasion] });

    /// <summary>
    /// English whatever language the game runs in, so that a card is counted under one name; "Power
    /// Bat" becomes "PowerBat".
    /// </summary>
    private static string NameForAnalytics(string key) => MainManager.Localization.GetEngLocalizedValue(key).Replace(" ", "");

    private static void LogTeamChange(string kind, long cardItemId)
    {
        if (MainManager.MyInfo.GetUserCardByCardItemID(cardItemId)?.playerData is { } row)
            MainManager.Platform.FirebaseLogEvent(
                $"{kind}_{MainManager.MyInfo.GetMyFinalOpenStadium()}_{NameForAnalytics(row.NameId)}");
    }

    /// <summary>
    /// Needs the card's playerData for the analytics name; without it nothing is stored and the
    /// caller stops. True means the level was taken over, even if no upgrade window opened.
    /// </summary>
    private bool RaiseCard(CardItemDto item)
    {
        if (MainManager.MyInfo.GetUserCardByCardItemID(item.cardItemId) is not { playerData: { } row } card)
            return false;
        (card.Level, card.Exp) = (item.level, item.exp);
        MainManager.UI.OpenWIndowNotLastClose<Ui_CardUpgradeDirection>()?.SetUpgradeCard(card);
        PushFirstUnsetSwitch([Switches.CardRaised]);
        var stadium = MainManager.MyInfo.GetMyFinalOpenStadium().ToString(CultureInfo.InvariantCulture);
        MainManager.Platform.FirebaseLogEventParameter("Upgrade_02_" + NameForAnalytics(row.NameId), ["Stadium"], [stadium]);
        AnnounceLevelUp("LevelUpCard");
        AnnounceLevelUp(CardAbility.IsPitcher(card) ? "LevelUpPitcher" : "LevelUpBatter");
        return true;
    }

    /// <summary>
    /// Goes by the response method alone, whatever the arguments: asking to equip card 8 while card
    /// 7 is under way sends nothing, and neither response nor failed runs for it. Different kinds
    /// of question don't block each other.
    /// </summary>
    private void QueueOnce(
        DVRNPacket.ResponseDVRNPacket response, Question ask, Action<long, string>? failed = null, params object[] context)
    {
        if (!IsAsking(response))
            Queue(response, ask, failed, context);
    }
}

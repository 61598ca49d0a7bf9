/*
 * Purchases for gems and coins run in pairs: a REQ_ method queues the server call with the values
 * its answer will need, and the matching RES_ method finds the reply at index 0 of parameter and
 * those values behind it, in the order they were queued. A reply that Read can't turn into its
 * type ends the method before wallet or goods are touched. Otherwise the Take helpers hand over
 * what the server reports, and the screens that show goods are refreshed after that, because they
 * look up the player's own data. Pages, popups and the lobby may be gone by then, so calls to them
 * are null-checked and skipped.
 */
namespace LateInnings;

/// <summary>What the shop sells for gems and coins. An answer is applied whole, whichever screens are there to show it.</summary>
public partial class NetworkManager
{
    /// <summary>
    /// SlotIdx goes out twice: in the request for the server and as context, so that
    /// RES_BuyDailyCard can find the same slot in the new list.
    /// </summary>
    public void REQ_BuyDailyCard(int SlotIdx) => Queue(
        RES_BuyDailyCard,
        (answered, failed) =>
            DVRNNetworkServices.ShopBuyDailyCard(new ShopBuyDailyCardRequest { SlotIdx = SlotIdx }, answered, failed),
        RefuseDailyCard, SlotIdx);

    public void RES_BuyDailyCard(object[] parameter)
    {
        if (Read<BuyDailyCardResult>(parameter) is not { } reply)
            return;
        TakeWallet(reply.user);
        // The card has to be taken before ShowBoughtCard runs, which looks it up among the
        // player's own cards and gear and skips the popup when it isn't there.
        TakeDailyCard(reply.cardItem, reply.updatedMissionItems);
        Ui_Shop.Page?.UpdateShopDailyCard(reply.DailyCard);
        // Slots are counted from 1, the list from 0: SlotIdx 3 reads element 2. A number outside
        // the list, or a missing list, gives null and leaves only the toast. The pattern asks for
        // exactly one context value, so a second one added in REQ_BuyDailyCard would silently
        // switch this step off.
        if (parameter is [_, int number] && reply.DailyCard?.SlotList?.ElementAtOrDefault(number - 1) is { } slot)
            ShowBoughtCard(slot);
        ThankForPurchase();
    }

    public void REQ_FreeDailyCard() => Queue(
        RES_FreeDailyCard,
        (answered, failed) => DVRNNetworkServices.ShopFreeDailyCard(new ShopFreeDailyCardRequest(), answered, failed),
        RefuseDailyCard);

    public void RES_FreeDailyCard(object[] parameter)
    {
        if (Read<FreeDailyCardResult>(parameter) is not { } reply)
            return;
        // The gift is put together while freeDailyCardItem still has its old Quantity and before
        // the card is taken; the lines below change both, and Reveal shows what was noted here.
        var gift = GainedCard(FreeDailyCardIndex, FreeDailyCardAmount);
        freeDailyCardItem.Quantity = 0;
        TakeDailyCard(reply.cardItem, reply.updatedMissionItems);
        Ui_Shop.Page?.UpdateFreeDailyCard();
        Reveal([gift]);
    }

    public void REQ_ResetDailyCardByGem() => Queue(
        RES_ResetDailyCardByGem,
        (answered, failed) => DVRNNetworkServices.ResetDailyCardByGem(new ResetDailyCardByGemRequest(), answered, failed),
        RefuseDailyCard);

    /// <summary>
    /// Nothing is gained here, so there is neither toast nor reveal: the wallet pays, and the page
    /// redraws its daily cards from the set in the reply.
    /// </summary>
    public void RES_ResetDailyCardByGem(object[] parameter)
    {
        if (Read<ResetDailyCardByGemResponse>(parameter) is not { } reply)
            return;
        TakeWallet(reply.User);
        Ui_Shop.Page?.UpdateShopDailyCard(reply.DailyCardItem);
    }

    /// <summary>
    /// This call has no handler of its own for a failure, so context is passed by name to step over
    /// that argument.
    /// </summary>
    public void REQ_ExchangeCoin(int shopExchangeItemDataId) => Queue(
        RES_ExchangeCoin,
        (answered, failed) => DVRNNetworkServices.ExchangeCoin(
            new ShopExchangeCoinRequest { shopExchangeItemDataId = shopExchangeItemDataId }, answered, failed),
        context: [shopExchangeItemDataId]);

    public void RES_ExchangeCoin(object[] parameter)
    {
        if (Read<ExchangeCoinResult>(parameter) is not { } reply)
            return;
        MainManager.Popup.CloseIfOpen<Ui_ShopExchangeProductPopup>();
        TakeGain(reply.user);
        MainManager.SendEvent(GameDefine.eEvent.GemWealthUpdate);
        // The row is found through the id that was queued, and only the log needs it. Without a
        // table or a matching row the amount is logged as 0.
        var row = MainManager.Database.LoadShopExchangeItemDatas()?.FirstOrDefault(row => row.Idx == (int)parameter[1]);
        ShopLog.Tell($"Item_03_{row?.ChargeSecondaryCashAmount ?? 0}");
    }

    /// <param name="bagDataId">The kind of chest that is shown opening.</param>
    /// <param name="shopCashPurchasableItemDataId">The pick-up that sells it, 0 for none.</param>
    public void REQ_BuyChest(int shopChestItemDataId, int bagDataId, int shopCashPurchasableItemDataId) => Queue(
        RES_BuyChest,
        (answered, failed) =>
            DVRNNetworkServices.BuyChest(new ShopBuyChestRequest { ShopChestItemDataId = shopChestItemDataId }, answered, failed),
        (status, text) =>
        {
            // After a failure no chest will open, so the banners go on scrolling from here, just
            // as they do in RES_BuyChest when there is no opening to show.
            Ui_Shop.Page?.BannerScrollResume();
            OpenNetworkErrorPopup(status, text);
        },
        bagDataId, shopCashPurchasableItemDataId);

    public void RES_BuyChest(object[] parameter)
    {
        // Closed before the reply is read, so the product popup goes away even when the answer
        // turns out to be unreadable.
        MainManager.Popup.CloseIfOpen<Ui_ShopChestProductPopup>();
        if (Read<BuyChestResponse>(parameter) is not { } reply)
            return;

        // Both values are ints, so the compiler won't notice if their order here stops matching
        // the context in REQ_BuyChest: first the chest, then the pick-up.
        var (chest, pickUp) = ((int)parameter[1], (int)parameter[2]);
        TakeWallet(reply.user);
        TakeItems(reply.consumableItems, reply.ballItems);
        TakeCards(reply.cardItems ?? []);
        ShowOwnedItems(reply.consumableItems, reply.ballItems);
        if (pickUp > 0 && MainManager.Popup.GetOpenPopup<UI_SpecialPackagePickupInfoPopup>() is { } information)
            information.CloseUIEx();
        // The contents were taken above, so the opening is only a show. With no reward in the
        // reply, or no window to play it in, the player still has the goods and the banners scroll
        // on.
        if (reply.reward != null && MainManager.UI.OpenWIndowNotLastClose<Ui_BagOpenDirection>() is { } opening)
            opening.SetChestReward(chest, reply.reward, false);
        else
            Ui_Shop.Page?.BannerScrollResume();

        MainManager.Popup.SendMissionUpdatePopup(reply.updatedMissionItems);
        ShopLog.Tell("ITEM_04", MainManager.Database.LoadGachaBagBaseData(chest)?.NameId);
        if (Switches.IsShopChest(chest))
            PushFirstUnsetSwitch([chest]);
        // A chest sold through a pick-up needs a second request that counts the purchase. It goes
        // out only after the chest has been answered, and 0 means there is nothing to count.
        if (pickUp > 0)
            REQ_PurchaseAddCount(pickUp);
    }

    /// <param name="itemIndex">The bat or ball.</param>
    /// <param name="bundleType">The bundle, from 1 to 3.</param>
    public void REQ_BuyConsumableProduct(int consumableItemDataId, int itemIndex, int bundleType) => Queue(
        RES_BuyConsumableProduct,
        (answered, failed) => DVRNNetworkServices.BuyConsumableProduct(
            new ShopBuyConsumableItemRequest { consumableItemDataId = consumableItemDataId, bundleType = bundleType },
            answered, failed),
        context: [itemIndex, bundleType]);

    public void RES_BuyConsumableProduct(object[] parameter)
    {
        if (Read<BuyConsumableItemResult>(parameter) is not { } reply)
            return;

        // The index was never sent to the server. It serves only to find the name for the log, and
        // whether it is looked up among bats or balls depends on which item the reply holds.
        var (index, bundle) = ((int)parameter[1], (int)parameter[2]);
        TakeWallet(reply.user);
        if (reply.consumableItem is { } bat)
        {
            TakeItems([bat], null);
            ShowOwnedItems([bat], null);
            ShopLog.Tell("ITEM_01", MainManager.Database.LoadBatBaseData(index)?.NameId, bundle);
            MainManager.Popup.GetPopup<Ui_ShopConsumableProductPopup>()?.UpdateConsumableProduct(bat);
        }
        else if (reply.ballItem is { } ball)
        {
            TakeItems(null, [ball]);
            ShowOwnedItems(null, [ball]);
            ShopLog.Tell("ITEM_01", MainManager.Database.LoadBallBaseData(index)?.NameId, bundle);
            MainManager.Popup.GetPopup<Ui_ShopConsumableBallProductPopup>()?.UpdateConsumableProduct(ball);
        }
        // Reached with a bat, a ball or neither: a readable reply is enough for the toast.
        ThankForPurchase();
    }

    public void REQ_BuyLuckyBatProduct(int shopLuckyDrawDataId) => Queue(
        RES_BuyLuckyBatProduct,
        (answered, failed) => DVRNNetworkServices.BuyLuckyBatProduct(
            new ShopBuyLuckyBatRequest { ShopLuckyDrawDataId = shopLuckyDrawDataId }, answered, failed));

    /// <summary>
    /// The gains have to be worked out before TakeItems takes over the new totals; afterwards the
    /// old counts would no longer be there to compare with.
    /// </summary>
    public void RES_BuyLuckyBatProduct(object[] parameter)
    {
        if (Read<BuyLuckyBatResult>(parameter) is not { } reply)
            return;

        var gains = new List<Ui_PackageOpenDirection.DirectionInfo>();
        foreach (var drawn in reply.consumableItems ?? [])
        {
            var bat = MainManager.MyInfo.GetMyBatInfoList().Find(bat => bat.GetBatIndex() == drawn.baseDataId);
            // The server reports how many the player has now, not how many were drawn. With 3
            // before and a quantity of 5, the reveal shows 2. A bat that isn't in the player's
            // list counts as 0 before, so its whole quantity is shown, with an empty icon tag.
            gains.Add(CreateDirectionInfo(
                drawn.quantity - (bat?.BatHaveCount ?? 0), drawn.baseDataId, bat?.GetBatIconTag() ?? ""));
            ShopLog.Tell("ITEM_01", bat?.GetBatNameID(), 0);
        }
        TakeWallet(reply.user);
        TakeItems(reply.consumableItems, null);
        ShowOwnedItems(reply.consumableItems, null);
        Reveal(gains);
    }

    /// <summary>Starts the time of the deal that a popup offers.</summary>
    public void REQ_ShopProductCreate(int PopupIdx) => Queue(
        RES_ShopProductCreate,
        (answered, failed) =>
            DVRNNetworkServices.ShopPopupCreate(new ShopPopupCreateRequest { PopupIdx = PopupIdx }, answered, failed));

    /// <summary>
    /// The reply's content isn't used, only that it came. The banner and the selling times of the
    /// deal arrive with the catalogue, where RES_ShopUpdate puts started packages on offer.
    /// </summary>
    public void RES_ShopProductCreate(object[] parameter)
    {
        if (Read<ShopPopupCreateResponse>(parameter) != null)
            ShopUpdate();
    }

    public void REQ_ShopEnter() => Queue(RES_ShopEnter, DVRNNetworkServices.ShopEnter);

    /// <summary>The answer tells nothing that the catalogue doesn't.</summary>
    public void RES_ShopEnter(object[] parameter) { }

    public Ui_PackageOpenDirection.DirectionInfo CreateDirectionInfo(long amount, int batIndex, string imageTag) =>
        Gained(GameDefine.PurchasedItemType.Bat, batIndex, (int)amount, imageTag);

    /// <summary>
    /// Shared by the bought and the free card. Without a card in the reply nothing is taken or
    /// logged, but the missions are still passed on.
    /// </summary>
    private static void TakeDailyCard(CardItemDto? card, MissionItemDto[]? missions)
    {
        if (card != null)
        {
            var (tables, index) = (MainManager.Database, card.CardDataIndex);
            TakeCards([card]);
            // The index may belong to a player or to gear. The player table is asked first, the
            // gear table only when that gives no name.
            ShopLog.Tell("ITEM_02", tables.LoadPlayerData(index)?.NameId ?? tables.LoadGearBaseData(index)?.NameId);
        }
        MainManager.Popup.SendMissionUpdatePopup(missions);
    }

    /// <summary>
    /// A popup is updated only if it is open, still shows the card of this slot, and the player
    /// owns that card by now. If he has moved on to another card while the answer was under way,
    /// his popup stays as it is.
    /// </summary>
    private static void ShowBoughtCard(DailyCardSlotDto slot)
    {
        var (player, popups) = (MainManager.MyInfo, MainManager.Popup);
        if (popups.GetOpenPopup<Ui_ShopCardProductPopup>() is { } ofCard
            && ofCard.GetCardDataIndex() == slot.cardIdx && player.GetUserCardByCardIndex(slot.cardIdx) is { } card)
            ofCard.UpdateCardProductPopup(slot, card, effect: true);
        if (popups.GetOpenPopup<Ui_ShopGearProductPopup>() is { } ofGear
            && ofGear.GetGearDataIndex() == slot.cardIdx && player.GetUserGearByGearIndex(slot.cardIdx) is { } gear)
            ofGear.UpdateCardProductPopup(slot, gear);
    }

    /// <summary>Brings the counts on the shop's shelves and on the deck page up to date.</summary>
    private static void ShowOwnedItems(ConsumableItemDto[]? bats, BallItemDto[]? balls)
    {
        var lobby = MainManager.UI.GetUIWindow<UI_LobbyWindow>();
        foreach (var bat in bats ?? [])
            lobby?.GetShopUI()?.UpdateConsumableProduct(bat);
        foreach (var ball in balls ?? [])
            lobby?.GetShopUI()?.UpdateConsumableProduct(ball);
        // Null and empty differ here: null leaves the deck page alone, while an empty array still
        // redraws it. Callers therefore pass null for the kind that the purchase didn't touch.
        if (bats != null)
            lobby?.GetDeckUI()?.SetBatDeckSetting();
        if (balls != null)
            lobby?.GetDeckUI()?.SetBallDeckSetting();
    }

    /// <summary>The sheet of gear ends higher than others: there the line makes room for the stamp that falls at its foot.</summary>
    private static void ThankForPurchase()
    {
        var lift = MainManager.Popup.GetOpenPopup<Ui_ShopGearProductPopup>() == null ? 0 : 88;
        MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()?.Confirm("Shop.Purchased", lift);
    }

    /// <summary>The cards on screen may be yesterday's: whoever is refused gets today's.</summary>
    private void RefuseDailyCard(long status, string text)
    {
        OpenNetworkErrorPopup(status, text);
        // Only when the status counts as a refusal is the shop loaded again; after other failures
        // the player just gets the message.
        if (IsRefusal(status))
            ShopUpdate();
    }
}

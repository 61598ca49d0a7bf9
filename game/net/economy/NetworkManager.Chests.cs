/*
 * Fetches, unlocks and claims the player's match chests and keeps the home page, the chest popup
 * and the reminder in step with them. Each unlock request goes through QueueUnlock, and its
 * handler decides whether the popup closes or goes straight on to opening the chest. A claim books
 * the contents, shows the opening and then renews the slots. The chest ids of the last list are
 * kept in chestSlot1 to chestSlot4, which only the answer to REQ_GetPVPChest updates here; values
 * kept with a request come back from index 1 of the answer on.
 */
namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetPVPChest() => Queue(RES_GetPVPChest, DVRNNetworkServices.GetPVPChestReward);

    public void RES_GetPVPChest(object[] parameter)
    {
        // TakeSlots runs only once the home page is found. Without it the remembered ids stay, and
        // the change shows at the next answer that reaches the page.
        if (Read<UserPvpChestResult>(parameter) is { success: true, chestSlot: { } slots } && FindHomePage() is { } home)
            home.SetRewardChest(slots, TakeSlots(slots));
    }

    /// <summary>Which slots hold another chest than at the last answer; unknown at the first one.</summary>
    private List<bool>? TakeSlots(ChestSlotDto slots)
    {
        long[] before = [chestSlot1, chestSlot2, chestSlot3, chestSlot4];
        long[] now = [slots.slot1ChestItemId, slots.slot2ChestItemId, slots.slot3ChestItemId, slots.slot4ChestItemId];
        // Compares slot by slot: ids 5, 0, 0, 7 followed by 5, 9, 0, 0 give false, true, false,
        // true. A slot that was emptied counts as changed, too. The comparison has to come before
        // the new ids are stored.
        List<bool>? changed = chestCheck ? [.. before.Zip(now, static (old, chest) => old != chest)] : null;
        chestCheck = true;
        (chestSlot1, chestSlot2, chestSlot3, chestSlot4) = (now[0], now[1], now[2], now[3]);
        return changed;
    }

    /// <summary>
    /// The same server call as REQ_GetPVPChest, with another handler and the slot to press kept for
    /// it.
    /// </summary>
    public void REQ_UpdatePVPBagByAdBonus10(int Slot_index) =>
        Queue(RES_UpdatePVPBagByAdBonus10, DVRNNetworkServices.GetPVPChestReward, context: [Slot_index]);

    public void RES_UpdatePVPBagByAdBonus10(object[] parameter)
    {
        if (Read<UserPvpChestResult>(parameter) is not { success: true } reply || FindHomePage() is not { } home)
            return;
        // The slots are renewed first, so the press below meets the chest as the server now has
        // it. The remembered ids are not touched.
        home.SetRewardChest(reply.chestSlot);
        home.GetPVPRewardSlot((int)parameter[1])?.OnClickRewardSlot();
    }

    public void REQ_StartUnLockProcess(long chestItemID) => QueueUnlock(RES_StartUnLockProcess, chestItemID);

    public void RES_StartUnLockProcess(object[] parameter)
    {
        if (Read<PvpChestUnlockResult>(parameter) is not { success: true } reply)
            return;
        // The unboxing needs a long, as QueueUnlock stores it.
        TakeUnlock(reply, (long)parameter[1]);
        Ui_PvpRewardChestPopup.Shown?.CloseUI();
    }

    /// <summary>
    /// Only a chest that is being unlocked can be opened early: this starts it, and the popup goes on from there.
    /// </summary>
    public void REQ_StartUnLockProcess_Direct(long chestItemID, bool isWatchAds) =>
        QueueUnlock(isWatchAds ? RES_StartUnLockProcess_Direction_Ads : RES_StartUnLockProcess_Direction, chestItemID);

    /// <summary>
    /// Differs from the ad variant only in the popup's button that is pressed once the chest is
    /// unlocking.
    /// </summary>
    public void RES_StartUnLockProcess_Direction(object[] parameter) =>
        OpenUnlocked(parameter, static popup => popup.OnClickNowOpenButton());

    public void RES_StartUnLockProcess_Direction_Ads(object[] parameter) =>
        OpenUnlocked(parameter, static popup => popup.OnClickUnlockNowByAds());

    /// <summary>
    /// The order of the kept values is a contract with the handler: openNow is read at index 1,
    /// ChestIndex at 2, bagstadiumLevel at 3 and is10BonusRedeem at 4. ChestIndex is no slot
    /// number: it looks up the bag's base data.
    /// </summary>
    public void REQ_ChestClaimReward(long chestItemID, bool openNow, int ChestIndex, int bagstadiumLevel, bool is10BonusRedeem) =>
        Queue(
            RES_ChestClaimReward,
            (answered, failed) => DVRNNetworkServices.ClaimReward(
                new PvpChestClaimRewardRequest { chestItemId = chestItemID, openNow = openNow }, answered, failed),
            context: [openNow, ChestIndex, bagstadiumLevel, is10BonusRedeem]);

    public void RES_ChestClaimReward(object[] parameter)
    {
        if (Read<PvpChestClaimRewardResponse>(parameter) is not { success: true } reply)
            return;
        var (openNow, chest) = ((bool)parameter[1], (int)parameter[2]);
        // Booked before anything is shown, so closed popups or a missing home page cost the player
        // nothing.
        TakeChestContents(reply.cardItems, reply.consumableItems, reply.ballItems, reply.user);
        if (openNow)
            Ui_PvpRewardChestPopup.Shown?.CloseUI();
        Ui_BagOpenDirection.Show(chest, reply.Reward, is10BonusRedeem: (bool)parameter[4]);

        // Only now: the home page fades away as it was.
        if (reply.chestSlot is { } slots)
        {
            FindHomePage()?.SetRewardChest(slots);
            RemindOfNext(slots);
        }

        MainManager.Popup.SendMissionUpdatePopup(reply.updatedMissionItems);
        // D2 pads the number to two digits: bag 7 opened early is logged as Bag_07_OpenNow.
        MainManager.Platform.FirebaseLogEvent($"Bag_{chest:D2}_{(openNow ? "OpenNow" : "Open")}");
        // For a bag without base data the method ends here, so the switches are not pushed and the
        // missions are not asked for again.
        if (MainManager.Database.LoadGachaBagBaseData(chest) is not { } row)
            return;
        PushFirstUnsetSwitch(Switches.ChestsAt((int)parameter[3], isTutorial: row.Tag == "TutorialBag"), openNow);
        PushFirstUnsetSwitch([Switches.ChestOpened]);
        REQ_GetMission();
    }

    /// <summary>
    /// The time left, in seconds, is passed on as the server gave it.
    /// </summary>
    private static void RemindOf(ChestItemDto chest) => MainManager.PushNotification.SetPushNotification(
        PushNotificationManager.LocalPushNotification.BagOpen, Texts.GetUILocalizedValue("PushTitle.BagOpen"),
        Texts.GetUILocalizedValue("PushBody.BagOpen"), chest.rewardableTimeLeftSeconds);

    /// <summary>An opened chest takes the reminder along, unless another one still unlocks: there is one for all.</summary>
    private static void RemindOfNext(ChestSlotDto slots)
    {
        // Removed first and set anew below; the other way round the new reminder would be taken
        // away, as both go by BagOpen.
        MainManager.PushNotification.RemoveRegistAndroidLocalPushNotification(
            (int)PushNotificationManager.LocalPushNotification.BagOpen);
        // Takes the first chest that is unlocking with time left. One at 0 seconds is passed over,
        // and without chests nothing is set.
        if (slots.chestItems?.FirstOrDefault(static chest => new BagInfo(chest) is
            { ChestState: GameDefine.eChestState.UnLock, RemainTime: > 0 }) is { } next)
            RemindOf(next);
    }

    private static void TakeChestContents(CardItemDto[]? cards, ConsumableItemDto[]? bats, BallItemDto[]? balls, UserDto? user)
    {
        // These counts go through TakeItems, not through the adding methods that RES_AdsChest uses
        // for gains.
        TakeItems(bats, balls);
        TakeWallet(user);
        TakeCards(cards);
    }

    /// <summary>A chest that was to be opened at once has its reminder, too: who gives the ad up has to wait for it.</summary>
    private static ChestItemDto? TakeUnlock(PvpChestUnlockResult reply, long chestItemId)
    {
        FindHomePage()?.SetRewardChest(reply.chestSlot);
        // Found by its id, not its slot. If the reply does not list it, the result is null and no
        // reminder is set.
        var unlocking = reply.chestSlot?.chestItems?.FirstOrDefault(chest => chest.chestItemId == chestItemId);
        if (unlocking != null)
            RemindOf(unlocking);
        return unlocking;
    }

    /// <summary>
    /// The one place that builds the unlock request. The id is kept as well, since the handlers
    /// search the reply for it.
    /// </summary>
    private void QueueUnlock(DVRNPacket.ResponseDVRNPacket response, long chestItemId) => Queue(
        response,
        (answered, failed) =>
            DVRNNetworkServices.UnlockPvpRewardChest(new PvpChestUnlockRequest { chestItemId = chestItemId }, answered, failed),
        context: [chestItemId]);

    private void OpenUnlocked(object[] parameter, Action<Ui_PvpRewardChestPopup> open)
    {
        if (Read<PvpChestUnlockResult>(parameter) is not { success: true } reply)
            return;
        // Comes before the look at the popup: home page and reminder are brought up to date even
        // if the player has closed it, but then nothing is opened and the missions are not asked
        // for.
        var chest = TakeUnlock(reply, (long)parameter[1]);
        if (Ui_PvpRewardChestPopup.Shown is not { } popup)
            return;
        open(popup);
        // A chest that the reply does not list skips only this display; the button was pressed all
        // the same.
        if (chest != null)
            popup.Run(popup.ShowUnlocking(chest));
        REQ_GetMission();
    }
}

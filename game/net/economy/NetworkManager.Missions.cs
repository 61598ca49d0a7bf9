/*
 * Keeps the player's missions, daily gift and field bonus in step with the server. Each queued REQ
 * method names the RES method that reads its answer, stores it in MyInfo and then tells the
 * screens by a UI event or popup. Calls about a single mission also carry its number along as
 * context, so that the answer can replace the right entry. TakeMission, ReplaceMissions and
 * TakeMissionChest hold the storing steps that several answers share. Progress during a match goes
 * out through Report instead of the queue.
 */
namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetMission()
    {
        // Set again only at the end of RES_GetMission, so it stays false while the call runs and
        // after an answer without success.
        GetMissionComp = false;
        Queue(RES_GetMission, DVRNNetworkServices.GetMission);
    }

    public void RES_GetMission(object[] parameter)
    {
        if (Read<UserMissionResult>(parameter) is not { success: true } missions)
            return;
        MainManager.MyInfo.SetMyMission(missions);
        // The day is taken from the server's answer, not from the clock of the device.
        NoteDay(missions.UtcNow.Date);
        FindHomePage()?.UpdateLobbyMissionData();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.MissionUpdate);
        GetMissionComp = true;
    }

    public void REQ_ClaimDailyFreeGift() => Queue(
        RES_ClaimDailyFreeGift,
        (answered, failed) => DVRNNetworkServices.ClaimDailyFreeGiftChest(new(), answered, failed));

    public void RES_ClaimDailyFreeGift(object[] parameter)
    {
        if (Read<ClaimDailyFreeGiftChestRewardResponse>(parameter) is not { } reply)
            return;
        // The contents and the wallet are stored before the chest opens, so what the player owns
        // doesn't depend on his watching it to the end.
        TakeChestContents(reply.cardItems, reply.consumableItems, reply.ballItems, reply.user);
        MainManager.Popup.SendMissionUpdatePopup(reply.updatedMissionItems);
        MainManager.MyInfo.SetDailyGift(reply.dailyFreeGift);
        MainManager.MyInfo.SetMissionStatus(reply.StatusMission);
        Ui_BagOpenDirection.Show(reply.RewardBaseDataId, reply.reward);
        TellMissions();
        MainManager.Platform.FirebaseLogEvent("FreeBag_01");
    }

    /// <summary>
    /// The context comes back as parameter[1] and is unboxed there as a long. It must therefore be
    /// passed as a long: a boxed int would throw at that cast.
    /// </summary>
    public void REQ_MissionComplete(long missionItemId) => Queue(
        RES_MissionComplete,
        (answered, failed) => DVRNNetworkServices.MissionCompleteRequest(
            new() { missionItemId = missionItemId }, answered, failed),
        context: [missionItemId]);

    public void RES_MissionComplete(object[] parameter)
    {
        if (Read<CompleteMissionResult>(parameter) is not { } reply)
            return;
        MainManager.MyInfo.SetMissionStatus(reply.missionStatus);
        // The number that was asked for finds the old entry, because the mission in the answer may
        // bear a different one.
        TakeMission((long)parameter[1], reply.missionItem, reply.User);
        MainManager.Platform.FirebaseLogEvent("Mission_01");
    }

    public void REQ_MissionUnlockNow(long missionItemId) => Queue(
        RES_MissionUnlockNow,
        (answered, failed) => DVRNNetworkServices.MissionUnlockNow(new() { missionItemId = missionItemId }, answered, failed),
        context: [missionItemId]);

    public void RES_MissionUnlockNow(object[] parameter)
    {
        // Unlike a completed mission, this answer has no mission status to store, so only the
        // entry and the wallet change.
        if (Read<UnlockNowMissionResult>(parameter) is { } reply)
            TakeMission((long)parameter[1], reply.missionItem, reply.user);
    }

    public void REQ_MissionRefresh(long missionItemId) => Queue(
        RES_MissioniRefresh,
        (answered, failed) => DVRNNetworkServices.MissionRefresh(new() { missionItemId = missionItemId }, answered, failed),
        context: [missionItemId]);

    public void RES_MissioniRefresh(object[] parameter)
    {
        if (Read<RefreshMissionResult>(parameter) is { } reply)
            TakeMission((long)parameter[1], reply.missionItem, reply.user);
    }

    public void REQ_MissionClaimRewardChest() => Queue(
        RES_MissionClaimRewardChest,
        (answered, failed) => DVRNNetworkServices.MissionClaimRewardChest(new(), answered, failed));

    public void RES_MissionClaimRewardChest(object[] parameter)
    {
        if (Read<ClaimMissionChestRewardResponse>(parameter) is not { } reply)
            return;
        var player = MainManager.MyInfo;
        // These missions are updated in place under their own numbers, whereas advancing or
        // abandoning puts new ones in place of the old.
        foreach (var mission in reply.missionItems ?? [])
            player.ChangeMyMission(mission.MissionItemId, mission);
        // The chest is looked up by the level still held in MyInfo. TakeMissionChest overwrites
        // the level data, so the lookup has to stay in the argument, which is evaluated before the
        // call. A level without a row gives chest 0.
        TakeMissionChest(
            reply, MainManager.Database.LoadMissionRewardLevelDataByLevel(player.GetMissionLevel())?.ChestDataIdx ?? 0);
    }

    public void REQ_MissionAdvance() => Queue(
        RES_MissionAdvance,
        (answered, failed) => DVRNNetworkServices.MissionAdvance(new(), answered, failed));

    public void RES_MissionAdvance(object[] parameter)
    {
        if (Read<AdvanceMissionResult>(parameter) is not { } reply)
            return;
        MainManager.MyInfo.SetMyMissionLevelData(reply.MissionRewardLevelData);
        MainManager.MyInfo.SetMissionStatus(reply.statusMission);
        // Level and status are stored first and the event is sent last, so that listeners find all
        // three parts renewed.
        ReplaceMissions(reply.missionItems);
        TellMissions();
    }

    public void REQ_MissionAbandon() => Queue(
        RES_MissionAbandon,
        (answered, failed) => DVRNNetworkServices.MissionAbandon(new(), answered, failed));

    public void RES_MissionAbandon(object[] parameter)
    {
        if (Read<ClaimMissionChestRewardResponse>(parameter) is not { } reply)
            return;
        ReplaceMissions(reply.missionItems);
        // The index is read before TakeMissionChest stores the new level data, so it still belongs
        // to the level that was abandoned.
        TakeMissionChest(reply, MainManager.MyInfo.GetMissionAbandonChestDataIndex());
    }

    /// <summary>Reports progress of the running match. Outside a match there is nothing to report.</summary>
    /// <param name="missionItems">Their counts are what is to be added.</param>
    public void REQ_MissionUpdate(MissionItemDto[]? missionItems, int[]? fieldBonusItmes)
    {
        // A null room name and an empty one both end here, before a request is built.
        if (MainManager.Photon.CurrentRoomName is not { Length: > 0 } room)
            return;
        // Null arrays become empty ones, so progress of missions and of field bonuses can be
        // reported separately.
        var request = new MissionUpdateRequest
        {
            roomName = room,
            missionUpdateitems = Array.ConvertAll(
                missionItems ?? [],
                static item => new MissionUpdateItem { missionItemId = item.MissionItemId, addCount = item.Count }),
            FieldBonusUpdateItems = Array.ConvertAll(
                fieldBonusItmes ?? [], static bonus => new FieldBonusUpdateItem { fieldBonusBaseDataId = bonus }),
        };
        Report(MissionPath, request);
    }

    public void RES_MissionUpate(object[] parameter)
    {
        if (Read<MissionUpdateResult>(parameter) is { success: true } reply)
            MainManager.Popup.SendMissionUpdatePopup(reply.updatedMissionItems);
    }

    public void REQ_FieldBonusClaimReward(int Tier, bool isPassUser) => Queue(
        RES_FieldBonusClaimReward,
        (answered, failed) => DVRNNetworkServices.ClaimFieldBonusReward(
            new() { tier = Tier, passPurchased = isPassUser }, answered, failed));

    public void RES_FieldBonusClaimReward(object[] parameter)
    {
        const int BonusChest = 3;
        // Without a fieldBonus in the answer nothing is stored and no chest opens.
        if (Read<ClaimFieldBonusRewardResponse>(parameter) is not { fieldBonus: not null } reply)
            return;
        TakeChestContents(reply.cardItems, reply.consumableItems, reply.ballItems, reply.user);
        MainManager.Popup.SendMissionUpdatePopup(reply.updatedMissionItems);
        // The chest number is fixed for all tiers; only the contents come from the answer.
        Ui_BagOpenDirection.Show(BonusChest, reply.reward);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FieldBonusUpdate);
    }

    private static void TellMissions() => MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.MissionUpdate);

    /// <summary>
    /// A null mission leaves the list as it is, but the wallet is still taken and the event still
    /// sent.
    /// </summary>
    private static void TakeMission(long replacedId, MissionItemDto? mission, UserDto? user)
    {
        if (mission != null)
            MainManager.MyInfo.ChangeMyMission(replacedId, mission);
        TakeWallet(user);
        TellMissions();
    }

    /// <summary>Each held mission gives way to the new one in its place.</summary>
    private static void ReplaceMissions(MissionItemDto[]? missions)
    {
        // A new mission may bear the number of an old one in another place: so all old ones go first.
        var held = MainManager.MyInfo.GetMyMissionItemInfo();
        // No more are taken than are held, so the number of missions never changes. With 3 held
        // and 5 sent, the first 3 replace all; with 4 held and 2 sent, the first 2 go and the new
        // ones stand after the remaining 2. A null array changes nothing.
        var drawn = (missions ?? []).Take(held.Count).Select(static mission => new MissionItemInfo(mission)).ToArray();
        held.RemoveRange(0, drawn.Length);
        held.AddRange(drawn);
    }

    /// <param name="chest">Of the level that the player had before.</param>
    private static void TakeMissionChest(ClaimMissionChestRewardResponse reply, int chest)
    {
        TakeChestContents(reply.cardItems, reply.consumableItems, reply.ballItems, reply.user);
        MainManager.MyInfo.SetMissionStatus(reply.statusMission);
        MainManager.MyInfo.SetMyMissionLevelData(reply.MissionRewardLevelData);
        // Listeners are told only after contents, status and level are stored, and the chest opens
        // last.
        TellMissions();
        Ui_BagOpenDirection.Show(chest, reply.reward);
    }
}

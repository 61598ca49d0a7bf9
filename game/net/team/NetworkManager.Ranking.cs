/*
 * Fetches the arena's state, rewards, extra plays and rankings as well as the global ranking, and
 * hands them to the player's data and to the windows that are open. Trouble comes in two ways: a
 * failed request runs the handler given to Queue, while an answer without its result is dealt with
 * in the RES method. Rewards pass through UpdateItems, which stores first and sends its update
 * events last.
 */
namespace LateInnings;

public partial class NetworkManager
{
    /// <summary>
    /// Looked up at each use, because the window may close while an answer is under way; it is null
    /// then.
    /// </summary>
    private static Ui_SurvivalWindow? ArenaWindow => MainManager.UI.GetUIWindow<Ui_SurvivalWindow>();

    /// <param name="callback">Runs when the answer has been taken over, and when there won't be any.</param>
    public void REQ_GetUltimateArenaInformation(Action? callback) => Queue(
        parameter =>
        {
            // Stored first, so that the callback finds the new arena. It also runs after an answer
            // without a result, when the old data still stands.
            RES_GetUltimateArenaInformation(parameter);
            callback?.Invoke();
        },
        (answered, failed) =>
            DVRNNetworkServices.GetUltimateArenaInformation(new UltimateArenaInformationRequest(), answered, failed),
        TellErrorAnd(callback));

    public void RES_GetUltimateArenaInformation(object[] parameter)
    {
        if (Read<UltimateArenaInformationResponse>(parameter)?.result is not { } arena)
            return;
        // The reward itself may be missing; the weekly record is reset and the inbox asked for all
        // the same.
        if (arena.seasonReward is { } season)
        {
            if (season.claimRewardDto is { } reward)
                UpdateItems(reward);
            RecordUtil.ResetWeeklyRecord();
            REQ_GetInboxList();
        }
        MainManager.MyInfo.SetArenaInfo(arena);
    }

    /// <param name="count">The number of matches whose reward is claimed.</param>
    public void REQ_GetUltimateArenaPlayReward(int count) => Queue(
        RES_GetUltimateArenaPlayReward,
        (answered, failed) => DVRNNetworkServices.GetUltimateArenaPlayReward(
            new UltimateArenaPlayRewardRequest { count = count }, answered, failed),
        TellErrorAnd(static () => ArenaWindow?.road.Refresh()),
        count);

    public void RES_GetUltimateArenaPlayReward(object[] parameter)
    {
        // The count that was asked for, kept as context, picks the milestone's row.
        if (Read<UltimateArenaPlayRewardResponse>(parameter)?.result?.claimRewardDto is { } reward)
            TakePlayReward(reward, MainManager.Database.LoadUltimateArenaPlayRewardDataByCount((int)parameter[1]));
        else
            TellError(null);
        ArenaWindow?.road.Refresh();
    }

    public void REQ_ChargeUltimateArenaPlayCount() => Queue(
        RES_ChargeUltimateArenaPlayCount,
        (answered, failed) =>
            DVRNNetworkServices.ChargeUltimateArenaPlayCount(new UltimateArenaPlayCountRequest(), answered, failed),
        // A new day may have brought free plays that the window doesn't know of.
        TellErrorAnd(() => REQ_GetUltimateArenaInformation(static () => ArenaWindow?.UpdatePlayCount())));

    public void RES_ChargeUltimateArenaPlayCount(object[] parameter)
    {
        // Without the arena part nothing is taken over, not even the user, so wallet and play
        // count change together or not at all.
        if (Read<UltimateArenaPlayCountResponse>(parameter)?.result is not { userUltimateArenaDto: { } plays } bought)
        {
            TellError(null);
            return;
        }
        MainManager.MyInfo.SetMyInfo(bought.UserDto);
        MainManager.MyInfo.SetArenaInfo(plays);
        ArenaWindow?.UpdatePlayCount();
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
    }

    public void REQ_GetUltimateArenaRanking(int page) => AskForArenaRanking(
        page, RES_GetUltimateArenaRanking,
        static () => MainManager.Popup.GetOpenPopup<Ui_SurvivalInfoPopup>()?.UpdateRanking(null));

    /// <summary>
    /// Null tells the popup that no ranking came, as the refused handler does. With the popup
    /// closed the answer isn't even read.
    /// </summary>
    public void RES_GetUltimateArenaRanking(object[] parameter) =>
        MainManager.Popup.GetOpenPopup<Ui_SurvivalInfoPopup>()
            ?.UpdateRanking(Read<UltimateArenaRankingResponse>(parameter)?.result);

    public void REQ_GetUltimateArenaRankingDirection(int page) => AskForArenaRanking(
        page, RES_GetUltimateArenaRankingDirection,
        static () => MainManager.Popup.GetOpenPopup<Ui_SurvivalRankingPopup>()?.NextPage(null));

    /// <summary>
    /// Keeps two cases apart: a result without entries gives an empty list, no result gives null.
    /// </summary>
    public void RES_GetUltimateArenaRankingDirection(object[] parameter) =>
        MainManager.Popup.GetOpenPopup<Ui_SurvivalRankingPopup>()
            ?.NextPage(Read<UltimateArenaRankingResponse>(parameter)?.result is { } page ? page.rankingEntryList ?? [] : null);

    public void REQ_GetGlobalRankingData(int page) => Queue(
        RES_GetGlobalRankingData,
        (answered, failed) =>
            DVRNNetworkServices.GetGlobalTrophyRank(new GetGlobalRankingRequest { page = page }, answered, failed),
        OpenNetworkErrorPopupByGlobalRanking);

    /// <summary>
    /// Each open popup of the three gets the ranking, but only Ui_GlobalRankingPopup is told of a
    /// failure.
    /// </summary>
    public void RES_GetGlobalRankingData(object[] parameter)
    {
        if (Read<GetGlobalRankingResponse>(parameter) is not { success: true, result: { } ranking })
        {
            FailGlobalRanking();
            return;
        }
        MainManager.Popup.GetOpenPopup<Ui_WeeklyLeaguePopup>()?.UpdateGlobalRanking(ranking);
        MainManager.Popup.GetOpenPopup<Ui_RankingPopup>()?.UpdateGlobalRanking(ranking);
        MainManager.Popup.GetOpenPopup<Ui_GlobalRankingPopup>()?.UpdateRanking(ranking);
    }

    private static void FailGlobalRanking() => MainManager.Popup.GetOpenPopup<Ui_GlobalRankingPopup>()?.Error();

    /// <summary>Takes over a reward of the arena. It names bats and balls that were gained, not those held.</summary>
    public void UpdateItems(ClaimRewardDto reward)
    {
        var player = MainManager.MyInfo;
        player.SetMyInfo(reward.User);
        TakeCards(reward.Cards);
        // Added, where storeDeck sets: 3 bats held and 2 gained make 5. The same reward must not
        // pass through here twice.
        foreach (var bat in reward.ConsumableItems ?? [])
            player.AddMyHaveBatShopData(bat.baseDataId, bat.quantity);
        foreach (var ball in reward.BallItems ?? [])
            player.AddMyHaveBallShopData(ball.baseDataId, ball.quantity);
        MainManager.Popup.SendMissionUpdatePopup(reward.UpdatedMissionItems);
        player.SetCurrentEventTicket(reward.UpdatedTikcets);
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.DeckUpdate);
    }

    /// <summary>
    /// Builds a failure handler for Queue: the error popup opens before next runs, and next may be
    /// null.
    /// </summary>
    private Action<long, string> TellErrorAnd(Action? next) => (status, text) =>
    {
        OpenNetworkErrorPopup(status, text);
        next?.Invoke();
    };

    /// <summary>
    /// The response decides which popup gets the page, so refused has to turn to the same one.
    /// </summary>
    private void AskForArenaRanking(int page, DVRNPacket.ResponseDVRNPacket response, Action refused) => Queue(
        response,
        (answered, failed) =>
            DVRNNetworkServices.GetUltimateArenaRanking(new UltimateArenaRankingRequest { page = page }, answered, failed),
        TellErrorAnd(refused));

    private void TakePlayReward(ClaimRewardDto reward, UltimateArenaPlayRewardData? milestone)
    {
        UpdateItems(reward);
        // The items are credited by now; without a row only the milestone's mark and its display
        // are left out.
        if (milestone == null)
            return;
        MainManager.MyInfo.ArenaPlayRewardAcquire(milestone);
        // Only the display needs the window in view. The pattern also fails when there is no
        // window.
        if (ArenaWindow is { Node.IsActive: true })
            Ui_SurvivalWindow.PlayRewardAcquired(milestone.RewardType, milestone.RewardValue, milestone.Amount, reward, true);
    }
}

/*
 * Fetches arena information and pages of the global ranking from the game server and passes the
 * answers to the player's data and to open popups. A request queues three things: the handler for
 * the answer, the call that sends it and the handler for a failure. The RES method reads the reply
 * from the parameter array and stops early when there is nothing usable in it. UpdateItems applies
 * a claimed reward to the player first and announces the change afterwards.
 */
namespace LateInnings;

public partial class NetworkManager
{
    /// <param name="callback">Runs when the answer has been taken over, and when there won't be any.</param>
    public void REQ_GetUltimateArenaInformation(Action? callback) => Queue(
        parameter =>
        {
            // Taken over before the callback runs, so the callback can read the new arena data. It
            // also runs when the reply held no result and nothing was stored.
            RES_GetUltimateArenaInformation(parameter);
            callback?.Invoke();
        },
        (answered, failed) =>
            DVRNNetworkServices.GetUltimateArenaInformation(new UltimateArenaInformationRequest(), answered, failed),
        (status, text) =>
        {
            // The callback runs on failure too; without it a caller that waits for the answer
            // would never go on.
            OpenNetworkErrorPopup(status, text);
            callback?.Invoke();
        });

    public void RES_GetUltimateArenaInformation(object[] parameter)
    {
        if (Read<UltimateArenaInformationResponse>(parameter)?.result is not { } arena)
            return;
        // A season block resets the weekly record even when it brings no reward to claim.
        if (arena.seasonReward is { } season)
        {
            if (season.claimRewardDto is { } reward)
                UpdateItems(reward);
            RecordUtil.ResetWeeklyRecord();
        }
        MainManager.MyInfo.SetArenaInfo(arena);
    }

    public void REQ_GetUltimateArenaPlayReward(int count) { }

    public void RES_GetUltimateArenaPlayReward(object[] parameter) { }

    public void REQ_ChargeUltimateArenaPlayCount() { }

    public void RES_ChargeUltimateArenaPlayCount(object[] parameter) { }

    public void REQ_GetUltimateArenaRanking(int page) { }

    public void RES_GetUltimateArenaRanking(object[] parameter) { }

    public void REQ_GetUltimateArenaRankingDirection(int page) { }

    public void RES_GetUltimateArenaRankingDirection(object[] parameter) { }

    public void REQ_GetGlobalRankingData(int page) => Queue(
        RES_GetGlobalRankingData,
        (answered, failed) =>
            DVRNNetworkServices.GetGlobalTrophyRank(new GetGlobalRankingRequest { page = page }, answered, failed),
        OpenNetworkErrorPopupByGlobalRanking);

    public void RES_GetGlobalRankingData(object[] parameter)
    {
        // Success alone isn't enough: a reply without a result counts as failed too and puts the
        // global ranking popup, if open, into its error state.
        if (Read<GetGlobalRankingResponse>(parameter) is not { success: true, result: { } ranking })
        {
            FailGlobalRanking();
            return;
        }
        // The player may have closed a popup since asking, so each one is looked up now and
        // skipped when it isn't open.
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
        // A missing list counts as empty. These quantities are added to what the player has, so
        // applying the same reward twice would count it twice.
        foreach (var bat in reward.ConsumableItems ?? [])
            player.AddMyHaveBatShopData(bat.baseDataId, bat.quantity);
        foreach (var ball in reward.BallItems ?? [])
            player.AddMyHaveBallShopData(ball.baseDataId, ball.quantity);
        MainManager.Popup.SendMissionUpdatePopup(reward.UpdatedMissionItems);
        player.SetCurrentEventTicket(reward.UpdatedTikcets);
        // Sent after the player's data has changed, so that listeners reading it find the new
        // values.
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.DeckUpdate);
    }
}

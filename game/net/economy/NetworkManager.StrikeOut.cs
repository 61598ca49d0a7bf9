/*
 * Carries the strike-out card game between its popup and the server: a start by ads or gems opens
 * the popup, then come picks, second tries and the end. Answers after the start go to whichever
 * game popup is open at that moment; if it has been closed, wallet, pass and rewards are still
 * taken and only the display is skipped. Moves within the game go through QueueMove and ReadMove,
 * which take the move back in the popup when the request fails or its reply doesn't count.
 * Starting and fetching a run use Queue and Read directly.
 */
namespace LateInnings;

public partial class NetworkManager
{
    private static Ui_AdStrikeOutPopup? StrikeOutGame =>
        MainManager.Popup.GetOpenPopup<Ui_AdStrikeOutPopup>();

    /// <summary>Also the start of who has the pass: it uses up a view of the day all the same.</summary>
    public void REQ_StrikeOutStartByAds() =>
        Queue(RES_StrikeOutStartByAds, DVRNNetworkServices.StrikeOutStartByAds, OpenNetworkErrorPopupByOffer);

    public void RES_StrikeOutStartByAds(object[] parameter)
    {
        if (Read<StrikeoutStartAfterAdsResponse>(parameter) is not { Success: true } reply)
            return;
        // Pass and ads are taken over before the popup opens, so the game starts with the day's
        // new numbers in place.
        TakePassAndAds(reply.result?.UserSeasonPass, reply.result?.Ads);
        MainManager.Popup.OpenPopup<Ui_AdStrikeOutPopup>()?.PlayByAds();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.GameOptionConfigUpdate);
    }

    public void REQ_StrikeOutStartByGem() =>
        Queue(RES_StrikeOutStartByGem, DVRNNetworkServices.StrikeOutStartByGem, OpenNetworkErrorPopupByOffer);

    public void RES_StrikeOutStartByGem(object[] parameter)
    {
        if (Read<StrikeOutStartResponse>(parameter) is not { Success: true } reply)
            return;
        TakeWallet(reply.User);
        MainManager.MyInfo.UpdateSeasonPassInfo(reply.UserSeasonPass);
        // The wallet has been updated by now, whether or not the popup can be opened. The entry is
        // logged only for a game that is really shown.
        if (MainManager.Popup.OpenPopup<Ui_AdStrikeOutPopup>() is not { } game)
            return;
        game.PlayByGem();
        MainManager.Platform.FirebaseLogEvent("StrikeOutEntry_Gem");
    }

    /// <param name="cardIndex">Counted from 0; the server counts from 1.</param>
    public void REQ_StrikeOutPlayPick(int cardIndex) => QueueMove(
        RES_StrikeOutPlayPick, (answered, failed) => DVRNNetworkServices.StrikeOutPlayPick(cardIndex + 1, answered, failed),
        cardIndex);

    public void RES_StrikeOutPlayPick(object[] parameter)
    {
        // The card index comes from the context and still counts from 0: card 0 was sent to the
        // server as 1 and is handed to the game as 0.
        if (ReadMove<StrikeOutPickResponse>(parameter, IsPick) is { UserStrikeout: { } pick })
            StrikeOutGame?.RES_StrikeOutPlayPick((int)parameter[1], pick.IsStrike, ReadCards(pick));
    }

    /// <summary>
    /// The context must keep the same shape as in REQ_StrikeOutPlayPick, with the card at index 1
    /// of parameter, because the answer is passed straight on to RES_StrikeOutPlayPick.
    /// </summary>
    public void REQ_StrikeOutContinuePick(int cardIndex) => QueueMove(
        RES_StrikeOutContinuePick,
        (answered, failed) => DVRNNetworkServices.StrikeOutContinuePick(cardIndex + 1, answered, failed),
        cardIndex);

    /// <summary>The game knows by itself that it was a second try.</summary>
    public void RES_StrikeOutContinuePick(object[] parameter) => RES_StrikeOutPlayPick(parameter);

    public void REQ_StrikeOutContinueByGem() => QueueMove(RES_StrikeOutContinueByGem, DVRNNetworkServices.StrikeOutContinueByGem);

    public void RES_StrikeOutContinueByGem(object[] parameter)
    {
        if (ReadMove<StrikeOutContinueResponse>(parameter, static reply => reply.Success) is not { } reply)
            return;
        TakeWallet(reply.User);
        StrikeOutGame?.RES_StrikeOutContinueByGem();
    }

    public void REQ_ContinueBySeasonPass() =>
        QueueMove(RES_ContinueBySeasonPass, DVRNNetworkServices.StrikeOutContinueSeasonPass);

    public void RES_ContinueBySeasonPass(object[] parameter)
    {
        if (ReadMove<StrikeoutContinueBySeasonPassResponse>(parameter, static reply => reply.success) is not { } reply)
            return;
        TakePassAndAds(reply.result?.userSeasonPass, reply.result?.ads);
        StrikeOutGame?.ResumeBySeasonPass();
    }

    public void REQ_StrikeOutEnd(int roundIndex, int strikecount)
    {
        // Round and strikes go into the log only; the request carries neither. Two strikes in
        // round 3 are logged as "StrikeOutEnd_(2/3)", before the server has answered.
        MainManager.Platform.FirebaseLogEvent($"StrikeOutEnd_({strikecount}/{roundIndex})");
        QueueMove(RES_StrikeOutEnd, DVRNNetworkServices.StrikeOutEnd);
    }

    public void RES_StrikeOutEnd(object[] parameter)
    {
        if (ReadMove<StrikeOutEndResponse>(parameter, static reply => reply.Success) is not { } reply)
            return;
        // The rewards are taken before the game hears of the end, so they count even if its popup
        // has been closed.
        TakeChestContents(reply.Cards, reply.ConsumableItems, reply.BallItems, reply.User);
        foreach (var mission in reply.UpdatedMissionItems ?? [])
            MainManager.MyInfo.ChangeMyMission(mission.MissionItemId, mission);
        StrikeOutGame?.RES_StrikeOutEnd(reply);
    }

    public void REQ_StrikeOutGet() => Queue(RES_StrikeOutGet, DVRNNetworkServices.StrikeOutGet);

    public void RES_StrikeOutGet(object[] parameter)
    {
        if (Read<StrikeOutPickResponse>(parameter) is { Success: true, UserStrikeout: { } run })
            StrikeOutGame?.RES_StrikeOutGet(run);
    }

    /// <summary>
    /// Success alone isn't enough: a reply without its pick is treated as a move that didn't count,
    /// so the caller can rely on UserStrikeout.
    /// </summary>
    private static bool IsPick(StrikeOutPickResponse reply) => reply is { Success: true, UserStrikeout: not null };

    /// <summary>
    /// The cards come as JSON text inside the reply. Read expects its text at index 0 of an array,
    /// hence the wrapping; text that yields nothing becomes an empty list.
    /// </summary>
    private static GachaRewardEntry[] ReadCards(StrikeOutPickResult pick) =>
        Read<GachaRewardEntry[]>([pick.RewardCardListJson]) ?? [];

    private static void TakePassAndAds(UserSeasonPassDto? pass, UserAdsDto[]? ads)
    {
        MainManager.MyInfo.UpdateSeasonPassInfo(pass);
        foreach (var ad in ads ?? [])
            MainManager.MyInfo.SetAdsInfo(ad);
    }

    /// <summary>The reply to a move of the game. When it didn't count, the player is told and may move again.</summary>
    private static T? ReadMove<T>(object[] parameter, Predicate<T> counts)
        where T : class
    {
        if (Read<T>(parameter) is { } reply && counts(reply))
            return reply;
        // Covers answers that arrived but can't be read or don't count. Requests that fail
        // outright never get here; the handler in QueueMove takes those moves back.
        StrikeOutGame?.TakeBackMove();
        TellError(null);
        return null;
    }

    /// <summary>
    /// The context array is handed on as the params array itself, so its values reach the answer
    /// one by one from index 1, as with a direct call to Queue.
    /// </summary>
    private void QueueMove(DVRNPacket.ResponseDVRNPacket response, Question ask, params object[] context) => Queue(
        response,
        ask,
        (status, text) =>
        {
            StrikeOutGame?.TakeBackMove();
            OpenNetworkErrorPopup(status, text);
        },
        context);
}

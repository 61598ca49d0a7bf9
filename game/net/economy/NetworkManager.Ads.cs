/*
 * Leads a rewarded ad from the request to the reward, and handles the chests and the daily card
 * reset that ads pay for. REQ methods queue a call together with its handler and, where needed, an
 * error handler and values to keep; RES methods get the answer as an array whose entries from
 * index 1 on are those values. An ad takes two round trips: the start answer gives the reward's id
 * and shows the ad, and the finish request with such an id brings the reward. In between, the ad
 * service's ServerParameters hold what was started, until the finish answer clears them.
 */
namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetUserAdsReward() => Queue(RES_GetUserAdsReward, DVRNNetworkServices.GetAdsInfo);

    /// <summary>The same, while the player goes on.</summary>
    public void RefreshOffers() => Queue(RES_GetUserAdsReward, DVRNNetworkServices.GetAdsInfo).isLoading = false;

    public void RES_GetUserAdsReward(object[] parameter)
    {
        // The pattern fails for null as well as for an unsuccessful reply; the known ads then stay
        // as they are.
        if (Read<UserAdsResponse>(parameter) is not { Success: true } reply)
            return;
        MainManager.MyInfo.SetAdsInfo(reply.Ads);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.AdsInfoUpdate);
    }

    public void REQ_StartWatchADS(int adsBaseDataId, AdsRewardPayLoad payload)
    {
        // Input is blocked and sound stopped before the request goes out, not when the ad appears.
        MainManager.Popup.Block(true);
        MainManager.Sound.StopSound();
        // Serialized once, outside the lambda: a repeated request sends the same text even if the
        // payload object has changed since, and the handler gets that text, too.
        var text = JsonHelper.SerializeObject(payload);
        Queue(
            RES_StartWatchADS,
            (answered, failed) => DVRNNetworkServices.StartWatchAds(adsBaseDataId, text, answered, failed),
            (status, error) =>
            {
                // AdsManager is told first, then the popup opens.
                AdsManager.GiveBack();
                OpenNetworkErrorPopupByStartWatch(status, error);
            },
            text);
    }

    public void RES_StartWatchADS(object[] parameter)
    {
        // An ad that MyInfo does not know counts as a failure even if the server agreed, since
        // there is nothing to note the reward's id on.
        if (Read<AdsStartWatchResponse>(parameter) is not { Success: true, Result: { } start }
            || MainManager.MyInfo.GetAdsInfo(start.UserAdsId) is not { } ad)
        {
            AdsManager.GiveUp();
            return;
        }

        // Kept on the player's own record of the ad, so that the id outlives this answer.
        ad.UserAdsRewardId = start.UserAdsRewardId;
        MainManager.Popup.Block(true);
        if (!start.IsTest)
        {
            // Filled before ShowAds below, so the values are in place when the ad is asked for. A
            // test ad skips both them and the log entry.
            var told = MainManager.AD.ServerParameters;
            // Index 1 is the serialized payload from REQ_StartWatchADS. The cast needs exactly a
            // string there.
            told["Payload"] = (string)parameter[1];
            told["RewardAdsId"] = $"{start.UserAdsRewardId}";
            told["CustomId"] = $"{MainManager.MyInfo.GetUserID()}";
            AdEvents.LogStart(start.PlacementName);
        }

        MainManager.SendEvent(GameDefine.eEvent.ShowAds, new GameDefine.EventParam
        {
            strValue = [start.PlacementName],
            longValue = [start.UserId, start.UserAdsId, start.UserAdsRewardId],
        });
        MainManager.AD.ShowAds(start.IsTest, start.PlacementName);
    }

    /// <summary>Until the server has heard from the ad's company it asks for patience, and the request is sent again.</summary>
    public void REQ_FinishWatchADS(long userAdsRewardId)
    {
        const double Patience = 60;
        // Lives as long as this one request, since the error handler captures it. Null means that
        // no attempt has failed yet.
        double? since = null;
        Queue(
            RES_FInishWatchADS,
            (answered, failed) => DVRNNetworkServices.FinishWatchAds(userAdsRewardId, answered, failed),
            (status, error) =>
            {
                // Patience counts from the first failure, not from the request. If that comes at
                // 100 s, a failure at 159 s still passes its status on (59 < 60), while one at 160
                // s passes 0.
                since ??= Clock.Real;
                OpenNetworkErrorPopupByAds(Clock.Real - since < Patience ? status : 0, error);
            },
            userAdsRewardId);
    }

    public void RES_FInishWatchADS(object[] parameter)
    {
        // Cleared before the reply is read, so a refused reward leaves nothing behind for the next
        // ad either.
        MainManager.AD.ServerParameters.Clear();
        if (Read<AdsFinishWatchResponse>(parameter) is not { Success: true, Result: { } result })
            return;
        // The wallet comes before the check for the ad: a reply without UserAds still updates it.
        TakeWallet(result.User);
        if (result.UserAds is not { } ad)
            return;
        MainManager.MyInfo.SetAdsInfo(ad);
        var tag = GameConfig.ChangeAdsTag(MainManager.Database.LoadAdsBaseData(ad.AdsBaseDataId)?.Tag);
        // The unboxing needs a long, which is what REQ_FinishWatchADS keeps; an int in its place
        // would throw. Without rewards nothing is handed out.
        if (result.Rewards is { Length: > 0 } rewards)
            AdRewards.HandOut(tag, (long)parameter[1], rewards);
    }

    public void REQ_AdsChest(int userAdsRewardId, int bagDataId) => Queue(
        RES_AdsChest,
        (answered, failed) =>
            DVRNNetworkServices.AdsChest(new AdsRewardBagRequest { AdsRewardId = userAdsRewardId }, answered, failed),
        TellChestComesByMail,
        bagDataId);

    /// <summary>Unlike other replies this one counts the bats and balls that were gained, not those that are owned.</summary>
    public void RES_AdsChest(object[] parameter)
    {
        // Success is not asked for here, only a Result. Lists that are null count as empty.
        if (Read<AdsRewardBagResponse>(parameter) is not { Result: { } result })
            return;
        var player = MainManager.MyInfo;
        foreach (var bat in result.ConsumableItems ?? [])
            player.AddMyHaveBatShopData(bat.baseDataId, bat.quantity);
        foreach (var ball in result.BallItems ?? [])
            player.AddMyHaveBallShopData(ball.baseDataId, ball.quantity);
        player.SetCurrentEventTicket(result.UpdatedTickets);
        TakeCards(result.CardItems ?? []);
        TakeWallet(result.User);
        MainManager.Popup.SendMissionUpdatePopup(result.UpdatedMissionItems);
        MainManager.Popup.CloseIfOpen<Ui_ShopChestProductPopup>();
        // The entries of all chests go into one opening: chests with 3 and 2 entries show 5, and
        // one whose entries are null adds none.
        if (result.BagRewards is { Length: > 0 } chests)
            Ui_BagOpenDirection.Show((int)parameter[1], [.. chests.SelectMany(static chest => chest.GachaRewardEntries ?? [])]);
    }

    /// <summary>The server sends a chest that it failed to hand out.</summary>
    private void TellChestComesByMail(long status, string text)
    {
        // Runs during a match as well; only the notice is held back there.
        Release();
        if (!Mode.bIngamePlaying)
            Tell("PopupTitle.Notice", Texts.GetUILocalizedValue("Ad.ChestByMail"));
    }

    public void REQ_ResetDailyCardByAds(int userAdsRewardId) => Queue(
        RES_ResetDailyCardByAds,
        (answered, failed) => DVRNNetworkServices.ResetDailyCardByAds(
            new ResetDailyCardByAdsRequest { AdsRewardId = userAdsRewardId }, answered, failed),
        OpenNetworkErrorPopupByOffer);

    public void RES_ResetDailyCardByAds(object[] parameter)
    {
        // The new cards go straight to the shop's page. Without an open lobby window or its shop
        // the answer is dropped.
        if (Read<ResetDailyCardByAdsResponse>(parameter) is not { Result: { } result }
            || MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetShopUI() is not { } shop)
            return;
        shop.UpdateShopDailyCard(result.dailyCard);
        shop.UpdateDailyCardAdsResetButton();
    }
}

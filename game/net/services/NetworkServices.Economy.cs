/*
 * Maps ads, missions, chests, the season pass, mail, the shop and purchases to paths on the game
 * server. Each method hands its path and both callbacks to Get or Post, and results come back
 * through those callbacks alone. Some posts send an empty request made on the spot, some wrap
 * plain arguments in a request, and the rest forward the caller's request as it is. No price,
 * balance or state is checked here and nothing is kept between calls, so a sequence such as begin
 * and end of a purchase is up to the caller.
 */
namespace LateInnings;

public partial class NetworkServices
{
    public void GetAdsInfo(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/user/ads", successCallback, errorCallback);

    public void GetMission(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/user/mission", successCallback, errorCallback);

    /// <summary>
    /// Reads under /user, while the calls that change a chest, UnlockPvpRewardChest and
    /// ClaimReward, go to /pvpChest.
    /// </summary>
    public void GetPVPChestReward(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/user/pvpChest", successCallback, errorCallback);

    public void GetMySeasonPass(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/seasonpass/get", successCallback, errorCallback);

    /// <summary>
    /// The path's spelling is part of the agreement with the server, so correcting it here alone
    /// would ask for a different route. No data is sent, as the last season is implied by the path.
    /// </summary>
    public void TakeLastSeasonCompleteReward(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/seasonpass/takeComplateReward", new object(), successCallback, errorCallback);

    public void ShopEnter(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/social/enter", successCallback, errorCallback);

    /// <summary>
    /// Fetches the mails whose rewards ClaimMailReward can then take.
    /// </summary>
    public void GetInboxList(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/social/inbox", successCallback, errorCallback);

    /// <summary>
    /// Sends the same empty request type as StrikeOutStartByGem, so the path alone tells the server
    /// how the start is paid for. Mixing up the two paths would compile and go unnoticed here.
    /// </summary>
    public void StrikeOutStartByAds(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/strikeout/startafterAds", new StrikeOutStartRequest(), successCallback, errorCallback);

    public void StrikeOutStartByGem(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/strikeout/start", new StrikeOutStartRequest(), successCallback, errorCallback);

    public void StrikeOutContinueByAds(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/strikeout/continue", new StrikeOutContinueRequest(), successCallback, errorCallback);

    public void StrikeOutContinueByGem(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/strikeout/continue", new StrikeOutContinueRequest(), successCallback, errorCallback);

    /// <summary>
    /// Has both a path and a request type of its own, so a continue paid by the season pass cannot
    /// be mistaken for another kind.
    /// </summary>
    public void StrikeOutContinueSeasonPass(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/strikeout/continueBySeasonPass", new StrikeoutContinueBySeasonPassRequest(), successCallback, errorCallback);

    /// <summary>
    /// Asks for the current state, yet it is a post with an empty request, not a Get like the other
    /// reads above.
    /// </summary>
    public void StrikeOutGet(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/strikeout/get", new StrikeOutGetRequest(), successCallback, errorCallback);

    public void StrikeOutEnd(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/strikeout/end", new StrikeOutEndRequest(), successCallback, errorCallback);

    /// <summary>
    /// Wraps the two arguments in a request, so callers need not know its type. The payload is
    /// passed on unchanged, and what it holds is for the caller to decide.
    /// </summary>
    public void StartWatchAds(
        int baseDataId, string payload, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(
            "/ads/startWatch", new AdsStartWatchRequest { AdsBaseDataId = baseDataId, Payload = payload }, successCallback,
            errorCallback);

    /// <summary>
    /// The argument is an id, sent as UserAdsRewardId. It is a long and a different value from the
    /// baseDataId given to StartWatchAds, so a caller must have obtained it before the ad is
    /// finished.
    /// </summary>
    public void FinishWatchAds(long UserAdsReward, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/ads/finishWatch", new AdsFinishWatchRequest { UserAdsRewardId = UserAdsReward }, successCallback, errorCallback);

    public void AdsChest(AdsRewardBagRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/ads/claimGachaBag", request, successCallback, errorCallback);

    /// <summary>
    /// Resets the daily cards in exchange for an ad, under /ads. The same reset paid with gems is
    /// ResetDailyCardByGem, under /shop and with another request type, so a change to one does not
    /// reach the other.
    /// </summary>
    public void ResetDailyCardByAds(
        ResetDailyCardByAdsRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/ads/claimResetDailyCard", request, successCallback, errorCallback);

    /// <summary>
    /// The card number is forwarded as given, with no range check, so the caller must pass one the
    /// server knows.
    /// </summary>
    public void StrikeOutPlayPick(int selectCardNum, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/strikeout/pickcard", new StrikeOutPickRequest { SelectCardNum = selectCardNum }, successCallback, errorCallback);

    /// <summary>
    /// Sends the same request type as StrikeOutPlayPick to another path. After a continue the pick
    /// has to come through here, since the body does not say which stage of the game it belongs to.
    /// </summary>
    public void StrikeOutContinuePick(int selectCardNum, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(
            "/strikeout/pickcardAfterContinue", new StrikeOutPickRequest { SelectCardNum = selectCardNum }, successCallback,
            errorCallback);

    /// <summary>
    /// Takes a gift tied to the day rather than to one mission; chests earned through missions go
    /// through MissionClaimRewardChest.
    /// </summary>
    public void ClaimDailyFreeGiftChest(
        MissionClaimDailyFreeGiftChestRewardRequest request, Action<string> successCallback,
        Action<long, string> errorCallback) =>
        Post("/mission/claimDailyFreeGiftChest", request, successCallback, errorCallback);

    /// <summary>
    /// The type's name is spelled differently from the method's, so the two do not collide;
    /// correcting the type would give both one name, which C# still accepts in this position.
    /// </summary>
    public void MissionCompleteRequest(
        MissionCompleteRequeset request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/mission/complete", request, successCallback, errorCallback);

    /// <summary>
    /// Names one action by its path, as do the mission calls around it. Since each has its own
    /// request type, the compiler catches a request handed to the wrong one.
    /// </summary>
    public void MissionUnlockNow(
        MissionUnlockNowRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/mission/unlockNow", request, successCallback, errorCallback);

    public void MissionRefresh(
        MissionRefreshRequset request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/mission/refresh", request, successCallback, errorCallback);

    public void MissionClaimRewardChest(
        MissionClaimRewardChestRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/mission/claimRewardChest", request, successCallback, errorCallback);

    /// <summary>
    /// Moves a mission on, whereas MissionAbandon gives it up; neither returns the new state
    /// directly, so refresh the display from the reply in successCallback.
    /// </summary>
    public void MissionAdvance(
        MissionAdvanceRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/mission/advance", request, successCallback, errorCallback);

    public void MissionAbandon(
        MissionAbandonRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/mission/abandon", request, successCallback, errorCallback);

    public void ClaimFieldBonusReward(
        FieldBonusClaimRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/mission/claimFieldBonusReward", request, successCallback, errorCallback);

    /// <summary>
    /// Opens the way to a chest's reward without taking it; ClaimReward is the call that takes it,
    /// with a request of its own. Nothing here makes the second follow the first.
    /// </summary>
    public void UnlockPvpRewardChest(
        PvpChestUnlockRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/pvpChest/unlock", request, successCallback, errorCallback);

    /// <summary>
    /// Despite its general name, it serves the PvP chest alone; missions, mail and the season pass
    /// have claim methods of their own.
    /// </summary>
    public void ClaimReward(
        PvpChestClaimRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/pvpChest/claimReward", request, successCallback, errorCallback);

    /// <summary>
    /// Takes a reward of the pass by request, while TakeLastSeasonCompleteReward needs no data and
    /// concerns the season before.
    /// </summary>
    public void TakeSeasonPassReward(
        SeasonPassTakeRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/seasonpass/takeReward", request, successCallback, errorCallback);

    /// <summary>
    /// Spends the player's currency to finish a tier, so guard the button against a second press:
    /// each call posts again, and nothing here drops a repeat.
    /// </summary>
    public void UseCashEndFinishTier(
        SeasonPassFinishTierRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/seasonpass/finishTier", request, successCallback, errorCallback);

    public void ClaimMailReward(
        SocialClaimMailRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/social/claimMailReward", request, successCallback, errorCallback);

    public void ShopUpate(ShopUpdateRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/update", request, successCallback, errorCallback);

    /// <summary>
    /// Posts to popupClick although the method speaks of creating, so search for the path, not the
    /// name, when matching it to server logs.
    /// </summary>
    public void ShopPopupCreate(
        ShopPopupCreateRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/popupClick", request, successCallback, errorCallback);

    public void ShopBuyDailyCard(
        ShopBuyDailyCardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/buyDailyCard", request, successCallback, errorCallback);

    /// <summary>
    /// The capital T in the path stands out from the other shop paths and must be kept as the
    /// server has it. A free card has its own request type, so it cannot be sent to buyDailyCard by
    /// mistake.
    /// </summary>
    public void ShopFreeDailyCard(
        ShopFreeDailyCardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/TakeFreeDailyCard", request, successCallback, errorCallback);

    /// <summary>
    /// The counterpart under /ads is ResetDailyCardByAds.
    /// </summary>
    public void ResetDailyCardByGem(
        ResetDailyCardByGemRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/resetDailyCard", request, successCallback, errorCallback);

    /// <summary>
    /// Shop calls from here to BuyLuckyBatProduct differ in path and request type alone. A refusal,
    /// for example for too little currency, can be learned from the callbacks and nowhere earlier.
    /// </summary>
    public void ExchangeCoin(
        ShopExchangeCoinRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/exchangeCoin", request, successCallback, errorCallback);

    public void BuyChest(ShopBuyChestRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/buyChest", request, successCallback, errorCallback);

    public void BuyConsumableProduct(
        ShopBuyConsumableItemRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/buyConsumableItem", request, successCallback, errorCallback);

    /// <summary>
    /// The path speaks of a lucky draw, not a bat, so the two names must be matched by hand when
    /// looking for the server's side.
    /// </summary>
    public void BuyLuckyBatProduct(
        ShopBuyLuckyBatRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/shop/buyShopLuckyDraw", request, successCallback, errorCallback);

    /// <summary>
    /// First half of a purchase, closed by PurchaseEnd. The two are separate posts with separate
    /// requests, so the caller carries over whatever joins them and should send the second once
    /// this one has succeeded.
    /// </summary>
    public void PurchaseBegin(PurchaseBeginRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/purchase/begin", request, successCallback, errorCallback);

    /// <summary>
    /// Second half of a purchase. If errorCallback runs, the caller still holds the request and
    /// decides whether to send it again, since nothing here stores or repeats it.
    /// </summary>
    public void PurchaseEnd(PurchaseEndRequset request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/purchase/end", request, successCallback, errorCallback);

    /// <summary>
    /// Counting a purchase is a call of its own, which neither PurchaseBegin nor PurchaseEnd makes,
    /// so a flow that needs the count raised must call it explicitly.
    /// </summary>
    public void PurchaseAddCount(
        PurchaseAddCountRequset request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/purchase/addPurchaseCount", request, successCallback, errorCallback);
}

/*
 * Holds the calls for ads, missions, chests, season pass, shop and purchases, all in the shape
 * that NetworkManager's Queue is given: two callbacks, success with text and error with a number
 * and text. NetworkManager passes a call without further arguments as it is and wraps the others
 * in a lambda that builds the request. A call returns at once and runs neither callback. Nothing
 * is remembered from one call to the next, so whatever the answer's handler needs later has to
 * travel with the queued packet.
 */
namespace LateInnings;

public partial class NetworkServices
{
    /// <summary>
    /// REQ_GetUserAdsReward and RefreshOffers both queue this with the same handler; they differ
    /// only in the packet's isLoading.
    /// </summary>
    public void GetAdsInfo(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GetMission(Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// Two requests share this call, REQ_GetPVPChest and REQ_UpdatePVPBagByAdBonus10. Both handlers
    /// read the answer as a UserPvpChestResult, so a change to its form concerns both.
    /// </summary>
    public void GetPVPChestReward(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GetMySeasonPass(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void TakeLastSeasonCompleteReward(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ShopEnter(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GetInboxList(Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// How a round is paid for is told by the method alone: the start and continue calls, by ads,
    /// gem or season pass, have the same parameters, so the compiler does not notice when one is
    /// taken for another.
    /// </summary>
    public void StrikeOutStartByAds(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void StrikeOutStartByGem(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void StrikeOutContinueByAds(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void StrikeOutContinueByGem(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void StrikeOutContinueSeasonPass(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void StrikeOutGet(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void StrikeOutEnd(Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// The payload arrives as finished text. REQ_StartWatchADS serializes it once, and the same
    /// string serves the sending and, later, the handler of the answer.
    /// </summary>
    public void StartWatchAds(
        int baseDataId, string payload, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// This id is a long and belongs to one reward, unlike the int base data id of StartWatchAds.
    /// An int converts to long unasked, so the wrong id would still compile.
    /// </summary>
    public void FinishWatchAds(long UserAdsReward, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// REQ_AdsChest fills in the reward's id only. The bag's id is not sent; it stays with the
    /// packet for the opening animation.
    /// </summary>
    public void AdsChest(AdsRewardBagRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ResetDailyCardByAds(
        ResetDailyCardByAdsRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// The picked card goes as a bare number, and StrikeOutContinuePick has the same parameters:
    /// only the method's name tells a first pick from one after a continue.
    /// </summary>
    public void StrikeOutPlayPick(int selectCardNum, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void StrikeOutContinuePick(int selectCardNum, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ClaimDailyFreeGiftChest(
        MissionClaimDailyFreeGiftChestRewardRequest request, Action<string> successCallback,
        Action<long, string> errorCallback)
    { }

    public void MissionCompleteRequest(
        MissionCompleteRequeset request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void MissionUnlockNow(
        MissionUnlockNowRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void MissionRefresh(
        MissionRefreshRequset request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void MissionClaimRewardChest(
        MissionClaimRewardChestRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void MissionAdvance(
        MissionAdvanceRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void MissionAbandon(
        MissionAbandonRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ClaimFieldBonusReward(
        FieldBonusClaimRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void UpdateMission(
        MissionUpdateRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// All three ways to start unlocking come here through QueueUnlock with the chest's item id
    /// alone; what happens after the answer is decided by the handler, not by the request.
    /// </summary>
    public void UnlockPvpRewardChest(
        PvpChestUnlockRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// Carries the chest's item id and whether it is opened early. The bag and stadium numbers that
    /// REQ_ChestClaimReward also gets stay in the client.
    /// </summary>
    public void ClaimReward(
        PvpChestClaimRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void TakeSeasonPassReward(
        SeasonPassTakeRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void UseCashEndFinishTier(
        SeasonPassFinishTierRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ClaimMailReward(
        SocialClaimMailRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ShopUpate(ShopUpdateRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ShopPopupCreate(
        ShopPopupCreateRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ShopBuyDailyCard(
        ShopBuyDailyCardRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ShopFreeDailyCard(
        ShopFreeDailyCardRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// The gem way has its own request type, so it cannot be mixed up with ResetDailyCardByAds,
    /// whose request names an ad reward.
    /// </summary>
    public void ResetDailyCardByGem(
        ResetDailyCardByGemRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ExchangeCoin(
        ShopExchangeCoinRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void BuyChest(ShopBuyChestRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void BuyConsumableProduct(
        ShopBuyConsumableItemRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void BuyLuckyBatProduct(
        ShopBuyLuckyBatRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// Beginning, ending and counting a purchase are separate calls with a request type each, and
    /// no state here links them: the caller keeps the order and whatever ties them together.
    /// </summary>
    public void PurchaseBegin(
        PurchaseBeginRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void PurchaseEnd(PurchaseEndRequset request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void PurchaseAddCount(
        PurchaseAddCountRequset request, Action<string> successCallback, Action<long, string> errorCallback)
    { }
}

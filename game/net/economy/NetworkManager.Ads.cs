namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetUserAdsReward() => Queue(RES_GetUserAdsReward, DVRNNetworkServices.GetAdsInfo);

    public void RES_GetUserAdsReward(object[] parameter)
    {
        if (Read<UserAdsResponse>(parameter) is not { Success: true } reply)
            return;
        MainManager.MyInfo.SetAdsInfo(reply.Ads);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.AdsInfoUpdate);
    }

    public void REQ_StartWatchADS(int adsBaseDataId, AdsRewardPayLoad payload) { }

    public void RES_StartWatchADS(object[] parameter) { }

    public void REQ_FinishWatchADS(long userAdsRewardId) { }

    public void RES_FInishWatchADS(object[] parameter) { }

    public void REQ_AdsChest(int userAdsRewardId, int bagDataId) { }

    public void RES_AdsChest(object[] parameter) { }

    public void REQ_ResetDailyCardByAds(int userAdsRewardId) { }

    public void RES_ResetDailyCardByAds(object[] parameter) { }
}

namespace LateInnings;

/// <summary>Ads that the player watches for a reward. The game server opens the reward before, and grants it after.</summary>
public class AdsManager : Component, ManagerEventHandler
{
    private readonly AdPlayer player = new();

    /// <summary>The placement whose reward was earned, until the game server is told.</summary>
    public string EndPlacement = "";

    /// <summary>Ends an attempt to show an ad: touches and music are back.</summary>
    public static void GiveBack()
    {
        MainManager.Popup.Block(false);
        MainManager.Sound.PlayBGMSound("TitleBGM");
    }

    /// <summary>Ends an attempt for which there was no ad, and says so.</summary>
    public static void GiveUp()
    {
        GiveBack();
        MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()?.SetTextMessage("Ad.Missing");
    }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event == GameDefine.eEvent.DestroyManager)
            Node.Destroy();
    }

    /// <summary>Does nothing itself: whoever calls it makes the manager, which then looks for an ad.</summary>
    public void InitAds() { }

    public Dictionary<string, string> ServerParameters => player.ServerParameters;

    public bool AdsViewReady() => player.IsReady;

    /// <summary>Shows an ad. While something is tried out the reward comes without one.</summary>
    public void ShowAds(bool test, string placement)
    {
        if (!test)
        {
            player.Show(placement);
            return;
        }
        RewardedVideoAdRewardedEvent(placement);
        RewardedVideoAdClosedEvent();
    }

    protected override void FirstStep()
    {
        player.Closed.Add(RewardedVideoAdClosedEvent);
        player.AvailabilityChanged.Add(RewardedVideoAvailabilityChangedEvent);
        player.Rewarded.Add(RewardedVideoAdRewardedEvent);
        player.ShowFailed.Add(RewardedVideoAdShowFailedEvent);
        player.Load();
    }

    private static void RewardedVideoAvailabilityChangedEvent(bool available)
    {
        if (available)
            MainManager.SendEvent(GameDefine.eEvent.GameOptionConfigUpdate);
    }

    private static void RewardedVideoAdShowFailedEvent(string error)
    {
        Log.Warn($"no ad: {error}");
        GiveUp();
    }

    private void RewardedVideoAdRewardedEvent(string placement) => EndPlacement = placement;

    private void RewardedVideoAdClosedEvent()
    {
        if (EndPlacement == "")
        {
            GiveBack();
            return;
        }
        MainManager.Sound.PlayBGMSound("TitleBGM");
        Run(SendFinishWatchAds(EndPlacement));
    }

    /// <summary>
    /// Asks for the reward; the answer gives the game back. Without a reward to ask for it is given back here. What the ad pays
    /// for could be paid for once more meanwhile.
    /// </summary>
    private IEnumerator<Wait> SendFinishWatchAds(string placement)
    {
        var cover = MainManager.Popup.Cover();
        yield return Wait.Seconds(1);
        EndPlacement = "";
        if (MainManager.MyInfo.GetAdsInfo(GameConfig.ChangeAdsTag(placement)) is { } ad)
        {
            var network = MainManager.Network;
            network.REQ_FinishWatchADS(ad.UserAdsRewardId);
            yield return Wait.Until(() => network.IsDestroyed || !network.IsAsking(network.RES_FInishWatchADS));
        }
        else
        {
            MainManager.Popup.Block(false);
        }

        cover.Destroy();
    }
}

namespace LateInnings;

/// <summary>Ads that the player watches for a reward.</summary>
public class AdsManager : Component, ManagerEventHandler
{
    public string EndPlacement = "";

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void InitAds() { }

    public void ShowAds(bool test, string placement) { }

    public bool AdsViewReady() => false;
}

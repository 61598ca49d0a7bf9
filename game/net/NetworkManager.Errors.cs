namespace LateInnings;

public partial class NetworkManager
{
    public void OpenNetworkErrorPopup(long status, string text) { }

    public void OpenNetworkErrorPopupByClan(long status, string text) { }

    public void OpenNetworkErrorPopupByAds(long status, string text) { }

    public void OpenNetworkErrorPopupByStartWatch(long status, string text) { }

    public void OpenNetworkErrorBattleEnd(long status, string text) { }

    public void OpenNetworkErrorBattleRecovery(long status, string text) { }

    public void OpenNetworkErrorPopupByGlobalRanking(long status, string text) { }

    public void OpenNetworkErrorPopupIAPEnd(long status, string text) { }
}

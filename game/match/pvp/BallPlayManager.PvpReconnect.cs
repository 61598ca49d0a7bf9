/*
 * Lost connections cause no action here: the methods do nothing, the two questions answer false,
 * and the coroutine ends at its first step, so a caller carries on at once.
 */
namespace baseballplay;

// Lost connections.
public partial class BallPlayManager
{
    public void disconectionCheck() { }

    public void pvpCheckUpdate() { }
    public void setReconnectFlow(ReconnectFlowType type) { }
    public bool noMoreReconnect(ReconnectFlowType type) => false;
    public void reconnectPopupSetting() { }
    public bool reconnectUpdate() => false;
    public void tryReconnect() { }
    public void reconectionComplete(bool bDisconnected, PvpBatterSync_Diconnect r) { }
    public void disconnectUpdate(PvpBatterSync_Diconnect r) { }
    public void gameCrashWait() { }
    public void GetDisconnectStateInfo() { }

    public IEnumerator<Wait> disconnectProcess() { yield break; }
}

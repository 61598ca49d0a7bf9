namespace baseballplay;

// Lost connections.
public partial class BallPlayManager
{
    public void disconectionCheck() { }
    public void setInvalidGame() { }
    public IEnumerator<Wait> forceGameOverProcess(int myScore, int oppScore) { yield break; }
    public IEnumerator<Wait> pvpgame_coverFocus(bool bConnected, int myScore, int oppScore) { yield break; }
    public void convertBotGame(bool bFirstStep) { }

    public void pvpCheckUpdate() { }
    public void setReconnectFlow(ReconnectFlowType type) { }
    public bool noMoreReconnect(ReconnectFlowType type) => false;
    public void reconnectPopupSetting() { }
    public bool reconnectUpdate() => false;
    public void tryReconnect() { }
    public void photonDisconnectWin() { }
    public void photonDisconnectLose(bool bFirstStep) { }
    public void reconectionComplete(bool bDisconnected, PvpBatterSync_Diconnect r) { }
    public void disconnectUpdate(PvpBatterSync_Diconnect r) { }
    public void gameCrashWait() { }
    public void GetDisconnectStateInfo() { }

    public IEnumerator<Wait> disconnectProcess() { yield break; }
}

/*
 * Ends a match without any effect of its own: the events are empty and the coroutines stop before
 * their first wait.
 */
namespace baseballplay;

// The end of the match, its report, and giving up.
public partial class BallPlayManager
{
    public void Event_GameOver() { }
    public void AbandonGame() { }
    public bool battleEndErrorCheck(int errorCode) => false;
    public void SendAbNormalGameOver(string EventName) { }

    public IEnumerator<Wait> resultProcess() { yield break; }
    /// <summary>
    /// Callers get null from here and from MakeResultInfo; the ! only quiets the nullable warning.
    /// </summary>
    public BattleEndRequest MakeEndRequestResult() => null!;
    public BattleResultIngameInfo MakeResultInfo() => null!;
    public void ResponseBattleEnd() { }
    public void Event_BattleEndError(BattleEndRequest battleEndData) { }
    public IEnumerator<Wait> battleEndErrorProcess(BattleEndRequest battleEndData) { yield break; }
    public IEnumerator<Wait> abandonGameProcess() { yield break; }
}

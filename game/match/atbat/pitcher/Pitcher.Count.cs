namespace baseballplay;

// Balls, strikes and the end of a plate appearance.
public partial class Pitcher
{
    public IEnumerator<Wait> strikeCall(float delay) { yield break; }
    public IEnumerator<Wait> strikeOutCall(float delay) { yield break; }
    public IEnumerator<Wait> pitcherCeremonyFocus() { yield break; }
    public void pitcherPvpSyncCheck() { }
    public void checkCountPvp() { }
    public void finishCountPvp() { }
    public void setPinchScoreReduce(int num) { }
    public void addRecord(int type, bool bCurrent, int num) { }
    public void AddWinOrLose(bool bWin) { }

    public void setCount() { }
    public void checkCount() { }
    public void ballCall() { }
    public IEnumerator<Wait> wildPitchDelay() { yield break; }
    public IEnumerator<Wait> pitcherCeremony() { yield break; }
}

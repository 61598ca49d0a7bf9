namespace baseballplay;

/// <summary>The pause of a match.</summary>
public class UIPause : Component
{
    public Node active = null!, waitActive = null!;
    public BallPlayManager manager = null!;
    public int num = 3, curRemainTime;
    public Routine? pauseTimer, timer;

    public bool SetPause(BallPlayManager manager) => true;
    public void pressChange() { }
    public void pressExit() { }
    public void pressContinue() { }
    public void SetChangeWait(bool bWait) { }

    public IEnumerator<Wait> waitTimerProcess() { yield break; }
    public IEnumerator<Wait> pauseTimerProcess() { yield break; }
}

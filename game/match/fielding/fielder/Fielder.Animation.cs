namespace LateInnings;

// His motions.
public partial class Fielder
{
    public void setNextMove(string name, bool bLoop, float tScale, bool bShadow, bool changeDir) { }
    public void playSpecialAnim(string name, bool bLoop, float timeScale, bool bShadow) { }

    public void HandleEvent(int track, string e) { }
    public string getRunIndexStr() => "0100_RUN_";

    public IEnumerator<Wait> delaySetNextMove(
        string name, bool bLoop, float tScale, bool bShadow, bool changeDir)
    {
        yield break;
    }

    public void playAnim() { }
    public void setForcedAnim(string name) { }
    public IEnumerator<Wait> nextSpecialAnim(float delay, string name, bool bLoop, float timeScale, bool bShadow) { yield break; }
    public void holdSpecialAnim() { }

    public IEnumerator<Wait> setThrowAnimationDelay(
        float delay, bool bToss, int target, int lastDir, float throwSpeed)
    {
        yield break;
    }
}

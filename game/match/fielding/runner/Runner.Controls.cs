namespace LateInnings;

// Orders of the player.
public partial class Runner
{
    public void infieldRunshCheckOn() { }
    public void infieldrushButton(float delay) { }
    public void setBaseTagPrepare() { }
    public void runnerBaseTagUIDeactive() { }
    public void runnerButtonDeactive() { }
    public void GetPvpInfieldRushInfo(float gabTime, bool bNormal) { }
    public void GetPvpBaseTagInfo(float gabTime) { }
    public void GetPvpBackInfo(float baseRate) { }

    public void reserveInfieldRush() { }
    public void reserveRunnerBack() { }
    public void reserveOneMoreBase() { }
    public void reserveBaseTag() { }
    public void runnerBackChainReaction(int baseIndex) { }
    public void runnerBack_ByChainReaction() { }
    public void infieldRunshCheckOff() { }
    public void reserveInfieldRushBackUI() { }
    public void runnerBackButtonOn() { }
    public void baseTagDeactive() { }
    public void runnerGo_FielderCheck() { }
    public IEnumerator<Wait> pvpInfieldRushProcess(float gabTime, bool bNormal) { yield break; }
    public IEnumerator<Wait> pvpBaseTagProcess(float gabTime) { yield break; }
    public IEnumerator<Wait> pvpRunnerBackProcess(float baseRate) { yield break; }
}

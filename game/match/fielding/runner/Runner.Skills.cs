namespace LateInnings;

// Skills, slides and records.
public partial class Runner
{
    public int skillResult(int skill) => 0;
    public int skillLevel(int skill) => 0;
    public void setSkillEffect(int skill) { }
    public void SetRunnerSafe() { }
    public IEnumerator<Wait> setErrorMark(float delay) { yield break; }
    public void jujackSetting(int value) { }
    public void addRecord(int type, int num) { }

    public void initSkill() { }
    public void runnerAbilityUpBySkill() { }
    public void destroyEffect() { }
    public bool checkSlidingRange(float x, float baseX) => false;
    public bool checkSlidingNeeded() => false;
    public bool checkBallOnDestBase() => false;
    public void setSlidingAnim(SlidingType type, bool checkClosePlay) { }
}

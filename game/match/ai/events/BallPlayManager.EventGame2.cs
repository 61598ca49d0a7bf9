namespace baseballplay;

// Pitching at a target.
public partial class BallPlayManager
{
    public int getNextBall(int pitchNum) => 1;
    public void startEventGame2Pitch() { }
    public void stopEvent2Target() { }
    public void checkCount_EventGame2(bool bTimeOut) { }

    public IEnumerator<Wait> initInningBatter_EventGame2() { yield break; }
    public void initEvent2_SettingRule() { }
    public void initEvent2Target() { }
    public IEnumerator<Wait> checkCount_EventGame2_Process(bool bReaction) { yield break; }
}

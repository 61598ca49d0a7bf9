namespace baseballplay;

// Batting for distance.
public partial class BallPlayManager
{
    public int Event1_GetScore(int type) => 0;

    public void initEvent1_SettingRule() { }
    public void ai_RandomPitch_EventGame1(int pitchCount) { }
}

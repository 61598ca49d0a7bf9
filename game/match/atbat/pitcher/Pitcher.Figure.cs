using System.Numerics;

namespace baseballplay;

// His figure and the camera behind it.
public partial class Pitcher
{
    public void initInstance(BallPlayManager manager) { }
    public void initPitcher(CPlayer player, int team, bool bNewInning) { }
    public void initPosition() { }
    public void changePosition(float y, float scale) { }
    public void setCameraSetting() { }
    public void setReadyAnim() { }
    public void setPitchPosition() { }
    public void setPitchPosition_only() { }
    public void forcedSetPosition() { }
    public void pitcherReaction_EventGame2() { }
    public void AuraEffectOn(Vector3 pos, Vector3 scale) { }
    public void AuraEffectOff() { }
    public void BallChange(bool bLeft) { }
    public void initAnim() { }
    public IEnumerator<Wait> setIcon(bool bActive, string name) { yield break; }
    public void SetPitcherSkillEffect(SkillIndex index) { }
    public void LoadBall(int index) { }
    public void signDisagreeAnim() { }

    public void pitcherAnim(int track, string name, bool loop) { }
    public void pitcherAnim2(int track, string name, bool loop) { }
    public void effectAnim(Figure anim, int track, string name, bool loop) { }
    public void pitchingPossible() { }
    public void parmInit() { }
}

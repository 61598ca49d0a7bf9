namespace LateInnings;

// Skills.
public partial class Fielder
{
    public void initSkillActivate() { }
    public int skillResult(int index) => 0;
    public int pitcherSkillResult(int index) => 0;
    public int catcherSkillResult(int index) => 0;
    public void setSkillEffect(int index) { }

    public void skillBufferInit() { }
    public void setAbilityUpBySkill() { }
    public bool pitcherReactionCatch(bool bFly) => false;
    public bool checkAssistSkill() => false;
    public float checkQuickThrow() => 1;
    public float checkCompleteThrow() => 1;
    public float getThrowSpeedUpBySkill(float throwSpeed, bool bSkillEffect) => -100;
}

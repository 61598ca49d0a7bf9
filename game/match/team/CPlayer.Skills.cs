namespace baseballplay;

// His skills.
public partial class CPlayer
{
    public bool skillAvailable(SkillIndex s) => false;
    public CSkill getSkillValue(SkillIndex s) => null!;
    public int skillLevel(SkillIndex s) => 0;
    public int addSkillFieldingValue(SkillIndex s, int slot) => 0;
    public byte[] getFielderSkillResult(int posIndex) => new byte[30];
    public byte[] getRunnerSkillResult() => new byte[20];
    public float getSkillUpRate(SkillIndex s, int slot) => 1;
    public int GetSkillCasterPlayerIndex(SkillIndex s) => -1;
    public void skillAdd(SkillIndex s, BattleSkillData data) { }
    public void skillAdd2(SkillIndex s, int invoke, int[] effect, int legendIndex) { }

    public void setSkillInit(BattleCardItemDto card) { }
    public void setPassiveSkiil(SkillIndex s) { }
    public bool skillResultValue(SkillIndex s, float invokeWeight, float successWeight) => false;
    public int addGujongSkillValue(SkillIndex s, int slot) => 0;
}

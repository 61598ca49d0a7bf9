namespace baseballplay;

// Skills of batter and pitcher.
public partial class BallPlayManager
{
    public void skillBuffInit() { }
    public void checkGuessBreakingballSkill(PitchingArsenal type) { }
    public void setAfterHitBatterSkill() { }
    public void setAfterHitBatterSkill_PVP() { }
    public int AddPitchValue(PitchingArsenal type) => 0;
    public int AddPitchControl() => 0;
    public int AddSkillPower() => 0;
    public int AddSkillContact() => 0;
    public int AddSkillEye() => 0;
    public int GetAddPower_bySkill() => 0;
    public int GetAddContact_bySkill() => 0;
    public int GetAddVision_bySkill() => 0;
    public int GetAddGujongPower_bySkill(int slot) => 0;

    public void skillConditionInit() { }
    public void reservedSkillSetting() { }
    public IEnumerator<Wait> battingviewSkillProcess() { yield break; }
    public void checkDynamicChangeSkill() { }
    public IEnumerator<Wait> pitcherSkillEffectProcess(CPlayer player, SkillIndex index) { yield break; }
    public bool checkBatterSkill() => false;
    public bool checkPitcherSkill() => false;
    public bool checkGujongSkill() => false;
    public bool batterSkillEffect(CPlayer player, SkillIndex skillIndex, int accumulation, int afterHitType) => false;
    public bool pitcherSkillEffect(
        CPlayer player, SkillIndex skillIndex, int accumulation, bool bDynamicChange, bool gujongSkillSetting) => false;
    public bool checkBatterSkillOn(SkillIndex index) => false;
    public bool checkPitcherSkillOn(SkillIndex index) => false;
    public bool checkHitGood() => false;
    public void checkBattingviewSkill() { }
    public void showPitcherSkillUI() { }

    public bool checkLeadOff() => false;
    public bool checkClutch() => false;
    public bool checkChance() => false;
    public bool checkHitAndRun() => false;
    public bool checkKeepCalm() => false;
    public bool checkKeepChance() => false;
    public bool checkAggressiveBatting() => false;
    public bool checkPutawayPitch() => false;
    public bool checkPitchAround() => false;
    public bool checkManageRisk() => false;
    public bool checkPowerPitching() => false;
    public bool checkBlessingDisquise() => false;
    public void showBatterSkillEffect() { }
    public void showPitcherSkillEffect() { }
}

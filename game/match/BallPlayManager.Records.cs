namespace baseballplay;

// Statistics, missions and the field bonus.
public partial class BallPlayManager
{
    public void addBatterRecord(int slot, int amount) { }
    public void addPitcherRecord(int slot, bool bCurrent, int amount) { }
    public void addFielderRecord(int slot, int position, int amount) { }
    public void addRunnerRecord(int slot, int index, int amount) { }
    public void AddCompleteMission(MissionType type, int count) { }
    public void checkDefenseSkillMission() { }
    public void checkRunningSkillMission() { }
    public void checkInfieldHitMission() { }
    public void checkFieldBonusWhenScore(int runs) { }
    public void checkFieldBonusTotalPitch() { }
    public void delayFieldBonus() { }
    public void checkBuntPerfectDefense(int nTarget) { }
    public void checkFieldBonusPickoff() { }

    public void setAvailbleMission() { }
    public void checkMissionPitchCount() { }
    public bool getFieldBonus(FieldBonus bonus, bool bSendToServer) => false;
    public bool getFinalFieldBonus() => false;
    public bool pefectGameCheck() => false;
    public void setFieldBonusType(FieldBonus bonus) { }
    public void initFieldBonusParmWhenUpdateScene() { }
    public void simulationRecordException() { }

    public void initFieldBonusParmWhenInitInning() { }
    public void checkFieldBonusRunnerSkill() { }
}

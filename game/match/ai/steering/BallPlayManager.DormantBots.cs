namespace baseballplay;

// Bots that no match chooses any more.
public partial class BallPlayManager
{
    public void setJJPitchState() { }
    public void easybotSetting() { }
    public void inhibitorSetting() { }
    public void noSpecialActionSetting() { }
    public void makeBot_SpecialCaseSetting() { }
    public void checkAdvanceJJState() { }
    public void checkEasyBotState() { }
    public void checkInhibitorState() { }
    public void checkScenarioState() { }
    public void inhibitorForceOut(float power, float angle, float angleZ) { }
    public void inhibitorForceHit(float power, float angle, float angleZ) { }
    public void scenarioSingle() { }
    public void scenarioDouble(bool notHomerun) { }
    public void jujackValueInit() { }
    public void checkEasyMode() { }
    public void consectiveHitLimit() { }
    public void setNerfOneTier() { }
    public void setNerfTwoTier() { }
    public void setBerfOneTier() { }
    public void makeHardPitchingStype() { }
    public void makeJJPitch() { }
    public void makeJJSWing() { }
    public bool checkEasyBot() => false;
    public bool easyBotOn(bool bReverse) => false;
    public bool checkInhibitor() => false;
    public bool inhibitorOn(bool bReverse) => false;
    public bool checkRJ_GoodState() => false;
    public bool myHomerunCheck(float power, float angleZ) => false;
    public bool foulballCheck(float angle) => false;
    public int nearFeidlerAngle() => 1;
}

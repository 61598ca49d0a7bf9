/*
 * Gives the scripted bots' setup and pitch decisions neutral answers, so calling them changes
 * nothing. The script's effect at contact comes from checkScenarioState, which reads
 * curScenaroiValue and ScenarioJujackOn; neither is set here.
 */
namespace baseballplay;

// Bots that follow a script.
public partial class BallPlayManager
{
    public bool checkScenarioPitch() => false;
    public void scenariobotActiveCheck() { }

    public void scenarioSetting() { }
    public void setScenarioCastrelUse() { }
    public void setScenarioHittingLearn1() { }
    public void setScenarioHittingLearn2() { }
    public void setScenarioSmallHuddle() { }
    public void setScenarioFirstLoseHuddle() { }
    public void breakingBallLearnSetting() { }
    public void velmModeOff_OrderSetting() { }
    public bool velmoModeOffSetting_On_Stadium2() => false;
    /// <summary>
    /// False reports that no scenario applies.
    /// </summary>
    public bool checkScenario() => false;
    /// <summary>
    /// Null at run time in spite of the exclamation mark, so a caller must test the result before
    /// reading a pitch from it.
    /// </summary>
    public s_pitch_value getScenarioPitchValue() => null!;
    public void smallHuddleAcitveState_botBatting(int gap, int control, bool easy) { }
    public void smallHuddleAcitveState_botBatting2(int gap, int control, bool easy) { }
    public void hittingLearnActiveState_botBatting(int gap, int control) { }
    public void firstLoseActiveState_botBattig(int gap, int control) { }
    public void bigHuddleAcitveState_botBatting(int gap, int control) { }
    public void firstLoseActiveState_userBattig(int gap, int control) { }
    public void scenarioGrounder() { }
    public void scenarioFly() { }
    public void scenarioStrikeOut() { }
    public int getSmallHuddleControl(bool lose) => 0;
    /// <summary>
    /// Zero is returned whether or not bStrikeCheck is set.
    /// </summary>
    public int scenarioBotDecide(bool bStrikeCheck) => 0;
}

/*
 * Offers steps for placing fielders, covering bases and causing errors that change nothing when
 * called: their bodies are empty, and GetErrorLimitValue answers 0. setFieldHitState_EventGame1
 * does call setFielding_EventGame1, so code put there would run in the batting games.
 */
namespace LateInnings;

// Who fields the ball, who covers, and who errs.
public partial class Field
{
    public void setFielding() { }
    public void setFielding_EventGame1() { }
    public void setFastFieldTime(float curFieldTime) { }
    public void setFlyCatchReform() { }
    public void setBaseCoverAfterThrowError(int coverIndex) { }
    public void setFielderError() { }
    public int GetErrorLimitValue() => 0;
    public void setCatchErrorInit() { }
    public void setThrowErrorInit(int noIndex) { }
    public void setPitcherException() { }
    public void tutorialFieldScenechange() { }

    public void checkDistance() { }
    public void setBaseCoverInit() { }
    public void setGrounderReform() { }
    public void checkCover() { }
    public void setBaseCover_Steal_PickOff() { }
}

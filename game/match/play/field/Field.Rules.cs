namespace LateInnings;

// Outs, safes, calls and runs.
public partial class Field
{
    public void setFieldHitState() { }
    public void setFieldHitState_EventGame1() { }
    public void setStealState() { }
    public void setFourBallCall() { }
    public void setFlyOut() { }
    public void setGroundOut() { }
    public void setOutCondition(bool bFly, bool bBuntOut) { }
    public void checkSafeCall(int curBase, BaseState networkState) { }
    public void checkSafeCall2(int curBase, BaseState networkState) { }
    public void setFoulCall() { }
    public int setHomerunCall(bool bPoleCol) => 0;
    public void setHitStringType() { }
    public IEnumerator<Wait> callUI(string call, float offsetY) { yield break; }
    public void checkNoReceiveState() { }
    public void Check_EventGame() { }
    public void deactiveFieldCharacter() { }

    public void foulCamera() { }
    public IEnumerator<Wait> setAddScore() { yield break; }
    public void checkTurnAround() { }
    public void returnBattingView_EventGame1() { }
    public void returnBattingView_EventGame4() { }
    public void returnBattingView_Practice() { }
}

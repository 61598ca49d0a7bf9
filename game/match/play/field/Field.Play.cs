namespace LateInnings;

// One play from contact to its end.
public partial class Field
{
    public float getDeltaTime() => 0;
    public bool initFieldView() => true;
    public void setPickOff(int baseIndex) { }
    public void setWildPitchState(FieldParm.WildPitchCase wildCase) { }
    public void returnCheck(float startFrame) { }
    public void returnCheckNC(float startFrame, bool bNoCondtion) { }
    public void returnCheck_Steal_Pickoff(float startFrame) { }
    public void returnCheckInit() { }
    public bool forcedSetBattingView(float delay) => false;
    public IEnumerator<Wait> updateFieldScene(float delay, bool bSetBattingView) { yield break; }
    public IEnumerator<Wait> fieldCancelProcess(bool bFair) { yield break; }
    public void setFieldFlagInit() { }
    public void setCharActive() { }
    public void initFieldCondition() { }
    public void initFieldVector(float x, float y) { }
    public void updateFielder() { }
    public void setFielderDeactive() { }
    public void setFielderStop(int notThisIndex) { }
    public void setOnlyRunnerMove_Stop(bool bActive) { }

    public IEnumerator<Wait> updateFieldScene_WildPitch(float delay) { yield break; }
    public IEnumerator<Wait> update_eventGameResultProcess() { yield break; }
    public IEnumerator<Wait> update_event4GameResultProcess() { yield break; }
    public IEnumerator<Wait> update_practiceResultProcess() { yield break; }
    public void returnBattigView() { }
    public void FieldResultSync() { }
    public void syncRunner() { }
    public void nextFrame() { }
    public void setWalkFielding() { }
    public void setPickOffFielding() { }
    public void setStealFielding() { }
    public void setWildPitchFielding(bool bBlock) { }
    public void returnBattingViewCheck() { }
    public bool noRunnerMove() => false;
    public void setFireWorkDeActive() { }
}

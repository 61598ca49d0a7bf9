namespace LateInnings;

// Running, turning and stopping.
public partial class Runner
{
    public void setStandby(BaseArriveMotion motion, bool afterSliding, bool forward) { }
    public void setDestination(bool forward, bool slowMove) { }
    public void setMove() { }
    public void setMoveBack(bool slowMove) { }
    public void setInitPos(int curPos, bool afterSlide, bool lead) { }
    public void setRunnerSkipMove() { }
    public void setRunnerInitPos() { }
    public void setThrowErrorSetting(int curPos) { }
    public float getRunnerSpeed() => 0;
    public float basePositionRate() => 0;
    public float basePositionRate_ForwadOnly() => 0;

    public void reverseDelayFrame() { }
    public void setDestinationTurning() { }
    public void firstBaseSafeFrame() { }
    public void secondBaseFrame() { }
    public IEnumerator<Wait> initPos(int curPos, float delay) { yield break; }
    public IEnumerator<Wait> setBaseHoldAnim(int curPos, float delay, bool afterSliding) { yield break; }
}

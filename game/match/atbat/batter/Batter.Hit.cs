namespace baseballplay;

// Power and direction of a hit.
public partial class Batter
{
    public void setBattingValue(ControlValue controlValue) { }
    public float getBatterBasicPower() => 0;
    public float getAngleZ() => 0;
    public float getBatterBasicDirection() => 0;

    public void setTandoAngle(float flyOffset, float groundOffset, StatusValueLaunchAngle angleValue) { }
    public bool checkHitGood() => false;
    public void setHit() { }
    public void onTimingSwingAnim() { }
    public void offTimingSwingAnim(bool bNormalSwing) { }
    public IEnumerator<Wait> hitCheckDelay(bool bEffect, float delay) { yield break; }
    public IEnumerator<Wait> hitCheckDelay3(float delay) { yield break; }
    public IEnumerator<Wait> nextStepDelay() { yield break; }
    public IEnumerator<Wait> nextStepDelay2(bool bBroken) { yield break; }
    public void setBatFlipPossible() { }
    public void comicEffect(bool bHomerunEffect) { }
}

namespace LateInnings;

// Zoom, play speed and skill effects.
public partial class Field
{
    public void setZoom(float zoomSize) { }
    public void setZoomTo(float destSize, float remainTime) { }
    public void setZoomCurrentRate(float rate, float remainTime) { }
    public void setZoomStop() { }
    public void setThrowingZoom(int posIndex) { }
    public void setTimeScale(float scale, bool once) { }
    public void skillEffect(Fielder fielder, int index, bool bEffect, bool bSuccess) { }
    public void skillRunnerEffect(Runner runner, int index, bool bEffect, bool bSuccess) { }
    public void SpecialSkillEffect(float delay) { }
    public bool checkComicCharFeeling() => false;
    public void setFieldCollisionEffect(float cx2, float cy) { }
    public void setErrorCollisionEffect(float x1, float y1, float x2, float y2) { }

    public void nextZoom() { }
    public void hitBallCamera() { }
    public IEnumerator<Wait> homerunDelay() { yield break; }
    public void setFielderTimeScale() { }
    public IEnumerator<Wait> specialSkillEffectProcess(float delay) { yield break; }
}

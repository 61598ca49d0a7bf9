namespace LateInnings;

// What the field camera follows, and the ball's effects.
public partial class FBall
{
    public void setCameraPosInit(float x, float y) { }
    public void setCameraPosInitAfterHit() { }
    public void setThrowingCamera(float x, float y) { }
    public void setThrowingCamera() { }
    public void setFielderFocus(int index) { }
    public void setRunnerFocus(int index) { }
    public void setJudgeFocus(int index) { }
    public void setFocusMove(float sx, float sy, float dx, float dy, int nStep, int nIndex, float remainTime) { }
    public void setHomerunEvent() { }
    public void checkBallDeadThrow(int target) { }
    public void setActive(bool bActive) { }
    public void setDraw(bool bActive) { }
    public void setParticleDraw(bool bActive, float delay) { }
    public void setSkillBallParticleDraw(SkillIndex index) { }
    public void setHittingNormalFx() { }
    public void setHittingLegendFx() { }

    public void cameraFrame() { }
    public void setCameraworkNone() { }
    public void checkBound() { }
}

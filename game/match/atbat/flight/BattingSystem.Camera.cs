namespace LateInnings;

// How the camera turns after the ball.
public partial class BattingSystem
{
    public void setRotateView(float t, bool climb, float startY) { }
    public void setRotateSideView(bool left, float t, bool climb, float startY) { }
    public void setRotateView_NormalHit(float t) { }
    public void setRotateView_Grounder(float t) { }
    public void setCameraAngle() { }
    public IEnumerator<Wait> changeBattingCameraAnge(float startX, float startY, float remainTime) { yield break; }
}

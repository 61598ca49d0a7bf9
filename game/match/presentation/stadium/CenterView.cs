namespace LateInnings;

/// <summary>The stand in centre field, which moves with a hit.</summary>
public class CenterView : Component
{
    public CenterBoard? centerBoard, centerBoard2;

    public void InitInstance(BallPlayManager manager) { }
    public void initPosition() { }
    public void NormalHitView() { }
    public void GoodHitView(bool bLowAngle) { }
    public void normalHitPosition() { }
    public void goodHitPosition() { }
}

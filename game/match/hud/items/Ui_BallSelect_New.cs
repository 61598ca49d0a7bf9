namespace LateInnings;

/// <summary>The choice of a special ball.</summary>
public class Ui_BallSelect_New : Component
{
    public void CheckBallUse(List<BallInfo> BallInfoList) { }
    public void SetBall(BallInfo? ballItem) { }
    public void InitBallUI() { }
    public void RemoveBallUI() { }
    public void SetBallUseTuto(float delay) { }
}

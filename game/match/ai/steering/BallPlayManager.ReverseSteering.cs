namespace baseballplay;

// Balls steered for both sides by chances of the inning.
public partial class BallPlayManager
{
    public void checkRJState() { }

    public void initRJSetting(int stadium) { }
    public void gameRJTableSetting(AIPlayerData data) { }
    public void setRJState() { }
    public void setRJ_BadState() { }
    public void setRJ_GoodState() { }
    public void grounderRJFlyChage(float angleZ) { }
}

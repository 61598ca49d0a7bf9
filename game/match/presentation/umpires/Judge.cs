namespace LateInnings;

/// <summary>One umpire.</summary>
public class Judge : Component
{
    public float posX, posY;

    protected override int StepOrder => PlayOrder.Umpires;

    public void InitInstance(Field field, int index) { }
    public void initPosition() { }
    public void setStartGame() { }
    public void setGrounder(int fielder, float angle, bool bLine) { }
    public void setFlyball(int fielder, float angle) { }
    public void callSafe(int type) { }
    public float callOut(int type) => 0;
    public float callOutStrong() => 0;
    public void callFoul(int type) { }
    public void callHomerun() { }
    public void setTimeScale(float rate) { }
}

namespace LateInnings;

/// <summary>The umpires at first, second, third base and the plate.</summary>
public class judgeManager : Component
{
    public Judge[] judge = new Judge[4];
    public bool bFairCheck;

    public void InitInstance(Field field) { }
    public void InitPosition() { }
    public void setJudgeFieding(float firstAngle) { }
    public void setJudgeStealFieding() { }
    public void setCall(int index, CallType type) { }

    public void outCall() { }
    public void outCallstrong() { }
}

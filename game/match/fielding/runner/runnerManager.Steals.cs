/*
 * Takes the orders for steals and throws to a base without acting on them. Orders return at once,
 * checks say false, and getStealDest gives 0.
 */
namespace LateInnings;

// Steals and throws to a base.
public partial class runnerManager
{
    public void myControlSteal(int target) { }
    public void myControlPickOff(int target) { }
    public void set_Steal_Pickoff(int baseindex, bool bPickOff) { }
    public void stealCancel() { }
    public void setStealInvalid() { }
    /// <summary>
    /// The sequence ends at its first step without yielding a wait, so the delay is never waited
    /// for.
    /// </summary>
    public IEnumerator<Wait> runnerCheckSteal(float delay) { yield break; }
    public void setStealCount() { }
    public void setAiStealControl() { }
    public int getStealDest() => 0;
    public bool checkHit_and_RunRunner(int dest) => false;
    public void checkUpdateOnBaseAfterSteal() { }
    public void stealCheckerBuffer() { }
    public void runnerCheckPickOff() { }
    public bool setAiPickoffControl() => false;
    public void setStealInit() { }
    public void setPVPStealControl() { }

    public void my_pickoff() { }
}

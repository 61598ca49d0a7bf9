namespace LateInnings;

// Steals and throws to his base.
public partial class Runner
{
    public void set_Steal_Pickoff(bool bActive, bool bPickOff) { }
    public void setLead() { }
    public void checkSteal() { }
    public void setPickOff() { }

    public void stealFrame() { }
    public void pickoffFrame() { }
    public IEnumerator<Wait> setBaseHoldAfterPickOff(int curPos, float delay) { yield break; }
}

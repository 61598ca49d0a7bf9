/*
 * Gives the flight of a throw methods that do nothing. The ones that return an enumerator finish
 * on their first step without handing out a Wait, so a caller that runs them goes straight on.
 */
namespace LateInnings;

// From his hand to another glove.
public partial class Fielder
{
    public void throwingMainFrame() { }
    public IEnumerator<Wait> throwingStop() { yield break; }
    public IEnumerator<Wait> globeTossCombination() { yield break; }
    public IEnumerator<Wait> bareHandCatchCombination() { yield break; }
    public void setThrowingCatchCollider(bool bToss, bool bLaser) { }
    public void throwingCollderCenter_forceOut(int dir) { }
    public void throwingCollderCenter_tagOut(int dir) { }
    public void throwCatchCheck() { }
    public void movingFrame() { }
    public void moveReadyFrame() { }
    public void setThrowPreCondition(float throwRate) { }
    public void setThrowConditionAfterCatch() { }
    public void setFieldingCatchCondition(bool bFlyCatch) { }
}

namespace LateInnings;

// What he does each step.
public partial class Runner
{
    public void nextFrame() { }
    public void drawRunner() { }
    public void checkFrame() { }
    public void moveFrame() { }
    public void setMoveAnim(RunState state) { }
    public void setStopAnim() { }
    public void playAnim() { }
    public void setSpecialAnim(string name, bool loop) { }
    public bool checkRunnerOnScreen() => false;
}

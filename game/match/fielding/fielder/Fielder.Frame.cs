namespace LateInnings;

// What he does each step.
public partial class Fielder
{
    public void nextFrame() { }
    public void standbyFrame() { }
    public void longTagFrame() { }
    public void drawFielder() { }
}

namespace LateInnings;

// Throws at stealing runners.
public partial class Fielder
{
    public void setPickOffState(int target) { }

    public float checkStealResult(float throwSpeed, int target) => throwSpeed;
    public void setHomeStealTag() { }
    public void pickOffMainFrame() { }
}

namespace LateInnings;

// Body and uniform.
public partial class Runner
{
    public void loadRunner(CPlayer player) => initCamera();

    public void colorSlotInit(PlayerBody body) { }
    public void setRunnerColor() { }
    public void setRunnerColor(float r1, float g1, float b1, float a1, float r2, float g2, float b2, float a2) { }
}

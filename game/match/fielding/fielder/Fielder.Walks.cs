namespace LateInnings;

// Between plays.
public partial class Fielder
{
    public void setInningChange(bool bDefence) { }
    public void setDeadBall() { }
    public void setDstPos(float startX) { }
    public void setTimeScale(float scale) { }
    public void setUpdate(bool bAvailable) { }
    public void jujackSetting(int value) { }

    public void changeInningFrame() { }
    public void checkOffsetX() { }
    public void setRatio() { }
}

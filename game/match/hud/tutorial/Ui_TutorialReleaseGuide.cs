namespace LateInnings;

public class Ui_TutorialReleaseGuide : Component
{
    public Node obj = null!;
    public float curTime;
    public bool bActive;
}

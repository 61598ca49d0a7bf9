namespace LateInnings;

/// <summary>Shows a further hint to who hasn't followed the first within a second.</summary>
public class Ui_TutorialReleaseGuide : Component
{
    public Node obj = null!;

    private float curTime;

    protected override void SwitchedOn() => (obj.IsOn, curTime) = (false, 0);

    protected override void Step() => obj.IsOn = (curTime += Clock.Step) > 1;
}

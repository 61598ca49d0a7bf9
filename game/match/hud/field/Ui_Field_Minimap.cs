namespace LateInnings;

/// <summary>The runners on a small diamond, with buttons to send them.</summary>
public class Ui_Field_Minimap : Component
{
    public void init() { }
    public void makeMinimapRunner(BallPlayManager manager, Runner runner, int team, bool bHitterRunner) { }
    public void DestroyHitterRunner() { }
    public void DestroyAllMinimapRunner() { }
    public void minimapRunnerSkillEffect(Runner focusRunner, int skill) { }
    public bool ControlButtonOn() => false;
}

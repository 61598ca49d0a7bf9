namespace LateInnings;

/// <summary>What lies over the field during a play.</summary>
public class Ui_IngameField : Component
{
    public Ui_Field_Minimap minimap = null!;

    public void RunnerMinimap(bool bActive) { }
    public void FieldUIActive(bool bActive) { }
    public Node Minimap_ButtonActive(int baseIndex, Action forward, bool bBack) => null!;
    public void SetRunnerCameraFrame(int index) { }
    public void SetRunnerCameraFrameOff(int index) { }
    public void SetRunnerCameraFrameOffALL() { }
    public void SetRunnerGOGOGO_Comic(bool bActive) { }
    public void MakeEventGameScore(int score, bool bCombo) { }
    public void FieldSkillEffect(Node transform, int index, bool bSuccess) { }
    public void FieldSkillEffect2(Node transform, int type) { }
    public void BlockEffect(Node transform) { }
    public void StealCommicEffect(Node runnerTrans) { }
    public void SetBaseRunningTuto(float delay) { }
    public void SetBorderLineTuto(float delay, bool bLeft) { }
}

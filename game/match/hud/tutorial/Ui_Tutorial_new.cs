namespace LateInnings;

/// <summary>What the lessons write and point at.</summary>
public class Ui_Tutorial_new : Component
{
    public Label tutoGuideText = null!, goodJobText = null!;
    public Label[] pText = null!;
    public Node keepTouched = null!, hitballPopup = null!, swingNowObject = null!, position = null!, circleGauge = null!,
        optionPopup = null!, powerbattingPopup = null!, quit_button = null!, tuto_zone = null!;
    public Ui_Tutorial_step stepObject = null!;
    public Figure spineAnim = null!;

    public void SetGuideText(string key) { }
    public void SetGoodJobText(string key, bool bSoundOn) { }
    public void SetKeepTouched(string? key = null) { }
    public void SetHitBallPopup(string title, string text, bool center) { }
    public void SetStep(string stepKey, int stepNo, string titleKey) { }
    public void SetSpine(string anim, bool loop) { }
    public void SetSpinePosition(float x, float y, float z, float sx, float sy, float sz) { }
    public void set_tuto_zone(bool bActive, int x, int y) { }
    public void RemoveGuideText() { }
    public void RemoveGoodJobText() { }
    public void RemoveKeepTouched() { }
    public void RemoveHitBallPopup() { }
    public void RemoveStep() { }
    public void SetSwingNow() { }
    public void RemoveSwingNow() { }
    public void RemoveSpine() { }
    public void SetBallCursorPos() { }
    public void RemoveBallCursorPos() { }
    public void SetCircleGauge() { }
    public void RemoveCircleGauge() { }
    public void SetAskPopup() { }
    public void SetPowerBattingPopup() { }

    public void TryPowerBatting() { }
    public void GotoMainLobby() { }
    public void TryPowerBattingTutorial() { }
    public void DontTryPowerbatting() { }
    public void quit_tuto() { }
}

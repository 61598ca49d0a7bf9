namespace LateInnings;

/// <summary>Aiming, winding up and swinging with a finger.</summary>
public class Ui_Batting_New : Component
{
    public bool bPressed, bControlActive;

    public void setAdjustFinishReady() { }
    public void setControlActive(bool bActive) { }
    public void hideControl() { }
    public void InitTutoBattingCursor() { }
}

namespace LateInnings;

/// <summary>Aiming, winding up and swinging with a finger.</summary>
public class Ui_Batting_New : Component
{
    public bool bPressed, bControlActive;

    /// <summary>The pitcher begins: from here on the bat is as the player has set it.</summary>
    public void setAdjustFinishReady() => BallPlayManager.GetInstance!.batter.battingAdjustFinish(false);

    public void setControlActive(bool bActive) { }
    public void hideControl() { }
    public void InitTutoBattingCursor() => setAdjustFinishReady();
}

namespace LateInnings;

/// <summary>The gear at the head of the screen.</summary>
public class OptionsButton : Component, IClickable
{
    public void OnClick(Pointer pointer) => BallPlayManager.Hud.Control.GameAbandonButtonSelect();
}

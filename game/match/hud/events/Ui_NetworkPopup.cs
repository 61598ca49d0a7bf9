/*
 * Takes calls for connection notices, countdowns and an abandoned game, but every method body is
 * empty, so none of them changes anything or depends on call order.
 */
namespace LateInnings;

/// <summary>News of both connections.</summary>
public class Ui_NetworkPopup : Component
{
    public void SetNetwork(bool bActive) { }
    public void PopupActive(string title, string message) { }
    public void PopupTimerActive(string title, string message) { }
    public void UpdatePopupTimer(int timerCount) { }
    public void UpdateReconnecting(int timerCount) { }
    public void PopupDeActive() { }
    public void NetworkForceDeActive() { }
    public void GameAbandonPopupActive() { }
}

/*
 * Leaves frames and the back key without effect; checkNormalMode answers false, so FocusChanged
 * calls neither checkFocusOff nor checkFocusOn.
 */
namespace baseballplay;

// The frame loop and the back key.
public partial class BallPlayManager
{
    public void stopAllBattinviewEvent() { }
    public void ForceQuitCheck() { }
    public void SendForceQuitState() { }

    public void updateFrame() { }
    public void battingViewFrame() { }
    public void batterLoadingFrame() { }
    public void backKeyProcess() { }
    public bool checkNormalMode() => false;
}

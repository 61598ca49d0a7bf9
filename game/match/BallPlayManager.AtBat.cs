/*
 * Gives the steps of an at-bat, from batting ready to the pitch and the camera views, bodies that
 * change nothing. The void methods return at once, the coroutines finish without a single wait,
 * and the two checks answer with constants.
 */
namespace baseballplay;

// The cycle of at-bats and pitches.
public partial class BallPlayManager
{
    public void Event_BattingReady() { }
    public void Event_PitchReady(bool bNewBatter) { }
    public void startMyPitch() { }
    public void startMyPitchAction() { }
    public void startOtherPitch() { }
    public void ai_RandomPitch() { }
    public void pitchout_Pitch() { }
    public void changeFieldView(float view) { }
    /// <summary>
    /// True whatever the view is, so the answer says nothing about the camera's state.
    /// </summary>
    public bool checkBattingViewReturn() => true;
    public void returnBattingView() { }
    public void countEvnetShow(COUNT_TYPE type) { }
    public void Event_IntentionalWalk() { }
    public void Event_BatterFlip() { }
    public void StrikeOutEvent() { }
    public void updateBeanballState() { }
    public bool NoMore_StealPickoffUICheck() => false;
    public void cameraZoomCheck() { }
    public void camerazoomInit() { }
    public void centerviewNormalHit() { }
    public void centerviewGoodHit(bool bLowAngle) { }
    public void centerviewInit() { }
    public void setBattingviewBack() { }
    /// <summary>
    /// The yield break makes this an iterator: a caller gets a real enumerator, not null, which
    /// ends at its first step. The delay is therefore not waited for.
    /// </summary>
    public IEnumerator<Wait> setBattingViewState(float delay) { yield break; }
    public IEnumerator<Wait> initInningBatter() { yield break; }
    public void setBasicBattingViewCamera(bool bCameraInit) { }

    public IEnumerator<Wait> battingReadyProcess() { yield break; }
    public IEnumerator<Wait> pitchReadyProcess(bool bNewBatter) { yield break; }
    public void checkBeanBall() { }
    public IEnumerator<Wait> batterFlipEvent() { yield break; }
    public IEnumerator<Wait> intentionalWalkProcess() { yield break; }

    public void askAgain_PitchReady() { }
    public void battingviewPreDelay() { }
    public void battingviewReadyFrame() { }
    public IEnumerator<Wait> setDelayState(float delay) { yield break; }
}

/*
 * Plays the swing that meets the ball, then its sounds, camera moves and effects, until the
 * pitcher is told to go on. A well-timed swing runs onTimingSwingAnim, hitCheckDelay and
 * nextStepDelay; any other runs offTimingSwingAnim and hitCheckDelay3. Both call setHit after
 * their delay and end in nextStepDelay2. The swings need the names stored by getBatPosition.
 */
using static baseballplay.BallPlayManager;

namespace baseballplay;

// What is seen and heard between a contact and the field.
public partial class Batter
{
    private const float OffTimingDelay = 0.1f;

    private int Listener => manager.bMyTurn ? 1 : 0;

    public void setHit()
    {
        Hud.Control.hideBattingControl();
        Hud.Control.SetScoreboardActive(false, false);
        pitcher.setPitchSystemDraw(false);
        run.RunnerCameraOff();
        // Set only after the swing's delay, so until then the ball's step does not yet say it was
        // hit.
        field.ball.step = IsForScore ? BallStep.BALL_HIT_EVENT_GAME : BallStep.BALL_HIT;
        bBuntHit = false;
        bHitted = true;
        manager.collectBattingData_checkHit(bStrikeCheck);
        pitcher.setBattingSystem();
    }

    public void onTimingSwingAnim()
    {
        Hud.Control.SetScoreboardActive(false, false);
        // Both are read after the delay: bHitGood lets setHitEffect show the ball on the bat, and
        // onTimingSwing opens the home run branch.
        bHitGood = onTimingSwing = true;
        batterAnim(1, _hitAnim + batPos + batCourse, false, 1);
        ReachForBall(1, BattingMechanism._ONTIMING_HIT_DELAY);
        // Read before the focus effect and hitCheckDelay, which both depend on it, so the ball's
        // guess must be made by now.
        bHitHomeRun = field.ball.bHomeRunGuess;
        battingview.setJustMeet(true, bHitHomeRun ? "hitfocus" : "hitfocus2", 1.5f, bHitHomeRun ? 0.5f : 0.8f);
        Run(hitCheckDelay(false, BattingMechanism._ONTIMING_HIT_DELAY));
    }

    public void offTimingSwingAnim(bool bNormalSwing)
    {
        // These motions differ by height only; batCourse isn't used.
        batterAnim(0, (bNormalSwing ? _swingAnim : _earlyswingAnim) + batPos, false, 1);
        ReachForBall(0, OffTimingDelay);
        Run(hitCheckDelay3(OffTimingDelay));
    }

    /// <summary>A good hit is celebrated, a home run longer.</summary>
    public IEnumerator<Wait> hitCheckDelay(bool bEffect, float delay)
    {
        yield return Wait.Seconds(delay);
        setHit();
        battingview.zoneUI.setZoneActive(false);
        setHitEffect(true, false, false);
        bHitGoodSoundField = true;
        field.bFieldFirst = !manager.bMyTurn;
        // Tested before nextStepDelay2 runs, since that clears bHitHomeRun. The next step starts
        // 0.63 seconds after contact for a home run, 0.43 otherwise.
        if (bHitHomeRun && onTimingSwing)
        {
            if (manager.bMyTurn)
                Hud.Emoji.batFlipButtonOn();
            else
                manager.Bot_BatFlip();
            comicEffect(true);
            soundmanager.Instance.PlaySound(SoundType.HomerunHit, Listener);
            yield return Wait.Seconds(0.03f);
            Punch(0.3f);
            yield return Wait.Seconds(0.4f);
            CameraManager.SetZoomTo(1, 0.2f);
            soundmanager.Instance.PlaySound(SoundType.HomerunLaser, 0);
            yield return Wait.Seconds(0.2f);
            battingview.Run(battingview.justMeetHomerunEffect2());
            Run(nextStepDelay());
            yield return Wait.Seconds(0.2f);
        }
        else
        {
            soundmanager.Instance.PlaySound(SoundType.BigHit, Listener);
            yield return Wait.Seconds(0.03f);
            Punch(0.2f);
            yield return Wait.Seconds(0.25f);
            CameraManager.SetZoomTo(1, 0.15f);
            yield return Wait.Seconds(0.15f);
            battingview.Run(battingview.justMeetHomerunEffect2());
            Run(nextStepDelay());
        }

        soundmanager.Instance.PlaySound(SoundType.BigWawa_Long, 0);
    }

    public IEnumerator<Wait> hitCheckDelay3(float delay)
    {
        yield return Wait.Seconds(delay);
        setHit();
        CameraManager.CameraShake(0.08f, 7);
        // Power 24 already gets the fuller sound; 23.9 gets the small one.
        bWawaSound = field.ballPower >= 24;
        soundmanager.Instance.PlaySound(bWawaSound ? SoundType.MidleHit : SoundType.SmalHit, Listener);
        battingview.zoneUI.setZoneActive(false);
        // Passed as early, so the effect is never the home run one.
        setHitEffect(true, false, true);
        yield return Wait.Seconds(0.015f);
        Run(nextStepDelay2(false));
    }

    /// <summary>Follows through; a moment later he may flip his bat.</summary>
    public IEnumerator<Wait> nextStepDelay()
    {
        // Not an iterator itself: the motion and the timer start as soon as it is called, and only
        // the returned steps wait for Run.
        batterAnim(1, _followAnim, false, 1);
        After(0.4f, setBatFlipPossible);
        return nextStepDelay2(false);
    }

    public IEnumerator<Wait> nextStepDelay2(bool bBroken)
    {
        pitcher.setHitBallNextStep();
        // Hides the ball on the bat and clears bHitHomeRun once the pitcher has taken the hit on.
        setHitEffect(false, false, false);
        yield break;
    }

    public void setBatFlipPossible() => bBatFlipEventPossible = true;

    public void comicEffect(bool bHomerunEffect)
    {
        if (Mode.bComicEffectOn && bHomerunEffect)
            Hud.Control.zone.hitEffectOn(true, bLeft);
    }

    private static bool IsForScore =>
        Mode.gameMode is Mode.GameMode.EventGame1 or Mode.GameMode.EventGame3 or Mode.GameMode.Practice;

    private static void Punch(float seconds)
    {
        // Leaves the camera zoomed in; hitCheckDelay brings it back to 1 after its pause.
        CameraManager.SetZoomTo(1.1f, 0.1f);
        CameraManager.CameraShake(seconds, 30);
    }
}

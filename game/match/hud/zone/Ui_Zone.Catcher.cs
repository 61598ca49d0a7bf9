/*
 * Runs the pitch that the catcher calls, and the button for auto pitching. catcherModeStart
 * launches one routine: it picks pitch and target, slides the mitt there, hands the pitch to the
 * controls, blinks ball and mitt in turn and at last opens the tap. While isCatcherPitch is set,
 * FollowAim leaves the aim to this routine. StopCatcher ends it from outside and clears its signs,
 * also when the zone is switched off.
 */
using System.Numerics;

namespace LateInnings;

// Help with pitching: the switch for auto pitching, and the catcher who calls the pitch and sets the target.
public partial class Ui_Zone
{
    private const float MittTime = 0.7f, BlinkTime = 0.1f;
    private const int Blinks = 6;

    public void SetCatcherModeButton()
    {
        catcher_mode_button_image.Sprite = Hud.GetSprite(Mode.NoPitchGauge ? "button_auto_pitch_on" : "button_auto_pitch_off");
        // The stored flag is cleared at the first showing, but the copy taken at the first step is
        // not, so the hint keeps appearing with auto pitching for as long as this zone lives.
        autoPitchingTalk.IsOn = isFirstAutoPitching && Mode.NoPitchGauge;
        if (!autoPitchingTalk.IsOn || !ClientCheckValues.Instance.isFirstAutoPitchingMode)
            return;
        ClientCheckValues.Instance.isFirstAutoPitchingMode = false;
        ClientCheckValues.Write();
    }

    /// <summary>The button: switches auto pitching. A catcher who calls the pitches stops after this one.</summary>
    public void catcherModeDisable()
    {
        Mode.NoPitchGauge = !Mode.NoPitchGauge;
        Mode.bCatcherMode = Mode.bCatcherModeActiveReady = false;
        PlayerOptions.CatcherMode.IsOn = Mode.NoPitchGauge;
        Preferences.Save();
        SetCatcherModeButton();
        Hud.BallUI.OfferAnew();
    }

    public void catcherModeStart()
    {
        StopCatcher();
        // Set after StopCatcher, which clears it.
        isCatcherPitch = true;
        catcherRoutine = RunIfShown(catcherModeProcess());
    }

    public void catcherModeStop()
    {
        // Asked before StopCatcher clears the flag; for a pitch of the player's own the button
        // stays.
        if (isCatcherPitch)
            catcher_mode_button.IsOn = false;
        StopCatcher();
    }

    /// <summary>How the mitt leans at a place.</summary>
    public static float getCatcherAngle(float x, float y) => (-10 * x / 67) + (y <= 0 ? 10 * y / 81 : 0);

    public IEnumerator<Wait> catcherModeProcess()
    {
        catcher_mode_button.IsOn = true;
        SetCatcherModeButton();
        CameraManager.SetZoomTo(1, 0.2f);
        yield return Wait.Seconds(0.2f);

        var (pitch, target) = CallPitch();
        yield return Wait.Seconds(0.2f);
        for (var time = 0f; time < MittTime; time += Clock.Step)
        {
            MoveMitt(target, time / MittTime);
            yield return Wait.Step;
        }

        MoveMitt(target, 1);
        Control.steal_pickoff_active(false);
        yield return Wait.Seconds(0.1f);
        Control.catcherControlStart(pitch, target.X, target.Y);
        zoneControlState(pitch, sign);
        // zoneControlState puts the ring where the ball stands, so both are moved to the target
        // after it. FollowAim would not do it during this pitch.
        PlaceAim(target);
        pitchBall.Node.IsOn = false;
        yield return Wait.Seconds(0.3f);

        // Even turns show the ball and odd ones the mitt. The seventh turn, number 6, is even, so
        // the ball is what stays.
        for (var blink = 0; blink <= Blinks; blink++)
        {
            (pitchBall.Node.IsOn, catcher_pointer.IsOn) = (blink % 2 == 0, blink % 2 == 1);
            yield return blink < Blinks ? Wait.Seconds(BlinkTime) : Wait.Step;
        }

        catcher_text.Node.IsOn = catcher_mode_button.IsOn = false;
        yield return Wait.Step;
        Control.setCatcherModeGaugeActive(target.X, target.Y);
    }

    /// <summary>The target is where the pitch arrives, after its break.</summary>
    private (PitchingArsenal Pitch, Vector2 Target) CallPitch()
    {
        var pitcher = manager.pitcher;
        var pitch = pitcher.aiMyBallSelect();
        // The cursor keeps the course without the break, while the mitt gets the sum: a course of
        // (20, 10) with a break of (-15, -30) gives a target of (5, -20).
        var course = pitcher.aiMyCourseSelect(manager.nBallCount, manager.nStrikeCount);
        (pitcherCursorX, pitcherCursorY) = (course.X, course.Y);
        MoveMitt(Vector2.Zero, 0);
        catcher_text.Text = Util.GetStringKey_Ingame(Util.GetBallTextIndex((int)pitch - 1), catcher_text, true);
        catcher_pointer.IsOn = catcher_text.Node.IsOn = true;
        return (pitch, course + new Vector2(pitcher.preHenkaX, pitcher.preHenkaY));
    }

    private void MoveMitt(Vector2 target, float share)
    {
        // The place is eased but the lean grows evenly; both are complete at a share of 1.
        catcher_pointer.LocalPosition = new Vector3(target * Ease.InOut(share), 0);
        catcher_pointer.LocalAngles = new Vector3(0, 0, getCatcherAngle(target.X, target.Y) * share);
    }

    private void StopCatcher()
    {
        // Also harmless when nothing runs, as before the first called pitch.
        catcherRoutine?.Stop();
        dragGuide.Node.IsOn &= !isCatcherPitch; // it tells of the tap that he waits for
        isCatcherPitch = catcher_pointer.IsOn = catcher_text.Node.IsOn = false;
    }
}

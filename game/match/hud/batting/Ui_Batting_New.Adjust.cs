/*
 * Turns one drag into batting power, direction or a bunt before the pitch. adjustSetting runs in
 * each step: it takes a new press, then follows it, limits the drag and hands it to the batter
 * through ApplyAdjust. Lifting the finger, resting it or pushing it to the top ends this mode, and
 * a lesson has an ending of its own. Every way out goes through Enter, which also cancels a
 * pending switch to hitting.
 */
using System.Numerics;

namespace LateInnings;

// Before the pitch: down for power, sideways for the direction, up for a bunt.
public partial class Ui_Batting_New
{
    /// <summary>
    /// BuntBegins comes to 104.5, a little short of the 108.5 at which the drag is stopped, so the
    /// bunt can be reached without hitting the limit exactly.
    /// </summary>
    private const float PowerBegins = 30, BuntBegins = MAX_POWER_ADJUST - 4, RestSlack = 10, RestTime = 0.8f, SwitchTime = 0.2f;
    private const float LessonHoldPower = 0.6f, LessonPower = 0.8f, LessonHoldTime = 1, TrackAside = 317;

    private static bool IsInLesson =>
        Mode.tutoMode == Mode.Tutorial.ControlGuide || Mode.instantTutoMode == Mode.InstanceTutorial.PowerBatting;

    private bool IsPowerLesson => bTutorialCheck && IsInLesson;

    /// <summary>
    /// lastAdjust starts far outside the range, so the first step of a drag can't count as rest.
    /// </summary>
    public void setAdjuster()
    {
        Enter(type.Adjust);
        (powerProgress, samePosTime, lastAdjust) = (0, 0, new Vector2(-10000));
        batter.resetCursor();
        if (!HasGuide)
            return;
        ShowGuide("Ingame.ControlGuide6", withHand: true);
        drag_guide.init();
    }

    /// <summary>The pitcher begins: from here on the bat is as the player has set it.</summary>
    public void setAdjustFinishReady()
    {
        // This also keeps WaitForHitter from showing its guide, and makes pushBuntToggle go back
        // to hitting instead of to the power.
        bReadyFinish = true;
        if (controlType == type.Adjust)
        {
            batter.powerWaitAnim(powerProgress);
            forcedChangeHitting();
        }

        HideGuide();
    }

    private void adjustSetting()
    {
        if (!touch.IsHeld)
        {
            if (touch.TakeNew())
                BeginAdjust();
            return;
        }

        // Follow lets go of a touch that has ended but keeps its last position, so the drag below
        // is still valid in the final step.
        var isHeld = touch.Follow() == TouchState.Held;
        var drag = KeepWithin(touch.Drag * rate, new Vector2(MAX_ANGLE_ADJUST, MAX_POWER_ADJUST));
        ApplyAdjust(drag);
        // The end of the touch is checked first, so a finger lifted at the very top sets the
        // adjust and doesn't bunt.
        if (!isHeld)
        {
            PitchJudge.Feel(success: true);
            releaseAdjust();
        }
        else if (IsPowerLesson)
        {
            HoldInLesson();
        }
        else if (drag.Y > BuntBegins && MayBunt())
        {
            manager.cameraZoomCheck();
            buntPress();
        }
        else if (!IsInLesson && HasRested(drag))
        {
            PitchJudge.Feel(success: true);
            manager.cameraZoomCheck();
            setAdjustFinishReady();
        }
    }

    private void BeginAdjust()
    {
        Control.zone.BallMemoryHide();
        Hud.BatUI.CloseList(); // it lies where the power is shown
        // The track lies at the left for a left-handed batter and at the right otherwise.
        powerTrack.LocalPosition = powerTrack.LocalPosition with { X = batter.bLeft ? -TrackAside : TrackAside };
        powerKnob.LocalPosition = Vector3.Zero;
        util_alpha.FadeIn(powerTrack, util_alpha.LeaveTime, 0);
        if (IsPowerLesson)
        {
            manager.powerTutoSetting(1);
            power_tuto.IsOn = drag_guide.Node.IsOn = true;
            power_tutoTxt.Node.IsOn = hand.IsOn = false;
            drag_guide.initTuto();
        }

        // The text guide wins over the lesson's panel that was switched on just above.
        if (Mode.textGuide)
        {
            power_tuto.IsOn = false;
        }
        else if (Mode.powerGuide)
        {
            ShowGuide("Ingame.ControlGuide4", withHand: false);
            drag_guide.Node.IsOn = true;
        }
    }

    private void ApplyAdjust(Vector2 drag)
    {
        batter.adjust_Batting_Power_Angle(drag.X, drag.Y);
        bAngleCheck = true;
        // Power is 0 until the drag reaches 30 downwards, where it jumps to 30/187, about 0.16. At
        // -60 it is 90/187, about 0.48, and at -108.5 it is 1.
        powerProgress = drag.Y > -PowerBegins ? 0 : -((2 * drag.Y) + PowerBegins) / ((2 * MAX_POWER_ADJUST) - PowerBegins);
        batter.powerChangeAnim(powerProgress);
        powerKnob.LocalPosition = new Vector3(0, drag.Y, 0);
        if (drag_guide.Node.IsOn)
            drag_guide.updateScale(powerProgress, drag.Y);
    }

    /// <summary>
    /// The "or" belongs to the pattern, so bTutorialCheck rules out the bunt in both modes.
    /// </summary>
    private bool MayBunt() => !bTutorialCheck && Mode.gameMode is Mode.GameMode.NormalGame or Mode.GameMode.Practice;

    private bool HasRested(Vector2 drag)
    {
        // Each step is compared with the one before, not with where the rest began, so a slow
        // drift of under 10 units a step counts as rest too.
        samePosTime = Vector2.Abs(drag - lastAdjust) is { X: < RestSlack, Y: < RestSlack } ? samePosTime + Clock.Step : 0;
        lastAdjust = drag;
        return samePosTime > RestTime;
    }

    private void HoldInLesson()
    {
        // Falling to 0.6 or below starts the count again. Holding between 0.6 and 0.8 completes
        // it, but releaseAdjust then finds the power too weak.
        tutoCheckTime = powerProgress > LessonHoldPower ? tutoCheckTime + Clock.Step : 0;
        if (tutoCheckTime <= LessonHoldTime)
            return;
        tutoCheckTime = 0;
        if (!releaseAdjust())
            return;
        bReadyFinish = true;
        // releaseAdjust has just planned a switch to hitting; this makes it at once and cancels
        // the planned one, so the finger keeps the bat.
        forcedChangeHitting();
    }

    /// <summary>Hands the adjust to the batter. False when a lesson finds it too weak, and wants another drag.</summary>
    private bool releaseAdjust()
    {
        if (IsPowerLesson)
        {
            var isEnough = powerProgress > LessonPower;
            manager.powerTutoSetting(isEnough ? 2 : 0);
            if (!isEnough)
            {
                // Without this the same finger would go on; now a new press has to begin, still in
                // the Adjust mode.
                touch.Drop();
                powerTrack.IsOn = false;
                HideGuide();
                return false;
            }
        }

        manager.cameraZoomCheck();
        batter.powerWaitAnim(powerProgress);
        batter.battingAdjustFinish(bAngleCheck);
        CameraManager.CameraShakeStop();
        Enter(type.None);
        // This must follow Enter, which would cancel it. Until it runs the mode is None, and
        // touches are not read.
        After(SwitchTime, setController);
        return true;
    }

    /// <summary>A finger that is still down goes on with the bat.</summary>
    private void forcedChangeHitting()
    {
        batter.battingAdjustFinish(bAngleCheck);
        setController();
        // Drags are measured anew from here, so the way pulled for power doesn't move the bat.
        TakeBat();
    }
}

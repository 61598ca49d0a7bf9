/*
 * Turns a finger's drag into the place of the pitch. Ui_Pitch calls init with what to do on press
 * and release, then sets bPitchControlPossible; from then on Step takes a touch, follows it and
 * moves the zone's cursor. Letting go either throws through controlRelease or, for a lost or stray
 * touch or a lesson drag that falls short, begins again through StartOver. After a release or a
 * cancel, bPitchReleased keeps Step idle until the next init. In the lesson the hints switch
 * between asking for a drag and asking for a release.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The aim of a pitch: it moves as far as the finger does, from wherever that came down.</summary>
public class Ui_PitchControl : HudPart
{
    private const float Slack = 6, LessonDrag = 35, LongestClick = 0.3f;

    /// <summary>
    /// The limits to either side of the centre. A drag of (150, -200) is held at (118, -142), or at
    /// (150, -187) with the wider reach.
    /// </summary>
    private static readonly Vector2 reach = new(118, 142), beanBallReach = new(223, 187);

    public bool bPitchControlPossible;

    private readonly FollowedTouch touch = new();
    private Action? callbackPress, callbackRelease;
    /// <summary>
    /// bTutoDrag tells which lesson hint is up: true for the drag, false for the release.
    /// </summary>
    private bool bPitchReleased, bTutoDrag = true;

    /// <summary>
    /// The finger was down before the aim opened and has neither moved nor stayed: it may be the second half of a double click.
    /// </summary>
    private bool isStray;
    private float heldTime;

    private static bool IsLesson => Mode.instantTutoMode == Mode.InstanceTutorial.Pitching;

    /// <summary>With the circle it takes a second press.</summary>
    private static string ThrowHint => Mode.pitchGaugeType == Mode.PitchGauge.Circle && !Mode.NoPitchGauge
        ? "Ingame.ControlGuideCircle"
        : "Ingame.ControlGuide3";

    /// <summary>
    /// Both directions must pass the mark: a drag of (40, 30) isn't enough.
    /// </summary>
    private bool HasLessonDrag => touch.Drag is { X: > LessonDrag, Y: > LessonDrag };

    /// <summary>Moves the first match's guide on, and lets the servers know once.</summary>
    public static void TellLearnt(BallPlayManager.GuideMathStep step, int userSwitch)
    {
        manager.SetGuideStep(step);
        MainManager.Network.PushFirstUnsetSwitch([userSwitch]);
    }

    public void init(Action? press, Action? release)
    {
        Control.zone.gaugeTextDeactive();
        // A finger still down is let go here, so Step has to take it anew and can tell that it was
        // there before.
        touch.Drop();
        (callbackPress, callbackRelease, bPitchReleased) = (press, release, false);
        Node.LocalPosition = Vector3.Zero;
        AskForAim();
    }

    public void controlCancel()
    {
        touch.Drop();
        (callbackPress, callbackRelease, bPitchReleased) = (null, null, true);
    }

    public void setPitchControlPossible(bool bActive) => bPitchControlPossible = bActive;

    protected override void Step()
    {
        if (!bPitchControlPossible || bPitchReleased)
            return;
        // While no finger is held, isStray is worked out afresh in each step. When one is taken,
        // it therefore tells whether the finger came down just now or was already there.
        if (!touch.IsHeld)
        {
            (isStray, heldTime) = (!FollowedTouch.IsTapped, 0);
            if (touch.TakeAny())
                controlDown();
            return;
        }

        var state = touch.Follow();
        heldTime += Clock.Step;
        // Once cleared it can't come back during this touch: a finger that moved 10 and returned
        // to its start still makes a real aim.
        isStray &= touch.Drag.Length() <= Slack && heldTime < LongestClick;
        // Runs in the step of the release too, so the release callback finds the cursor at its
        // last place.
        controlUpdate();
        if (state == TouchState.Held)
            return;
        if (state == TouchState.Lost || isStray || (IsLesson && !HasLessonDrag))
            StartOver();
        else
            controlRelease();
    }

    private void controlDown()
    {
        Control.zone.BallMemoryHide();
        // In bar mode this starts the marker.
        callbackPress?.Invoke();
        if (IsLesson)
        {
            Hud.Tutorial.SetSpine("14_Pitching_Drag", true);
            return;
        }

        Control.zone.tutoDragGuide(Mode.textGuide, ThrowHint);
        if (!Mode.textGuide)
            Control.zone.tutoFingerGuide(false);
    }

    private void controlUpdate()
    {
        // The two are equal just when the hint is out of date: a drag is asked for and is there,
        // or a release is asked for and the drag has been taken back. So the hint is changed once
        // per turn, not in each step.
        if (IsLesson && HasLessonDrag == bTutoDrag)
        {
            if (bTutoDrag)
                AskForRelease();
            else
                AskForDrag();
        }

        var limit = manager.beanBallMode == BeanBallMode.Active ? beanBallReach : reach;
        cursorPosition(Vector2.Clamp(touch.Drag, -limit, limit));
    }

    /// <summary>
    /// Moves the zone's cursor, which the throw reads, and this node together.
    /// </summary>
    private void cursorPosition(Vector2 aim)
    {
        Control.zone.updatePitcherCursor(aim.X, aim.Y);
        Node.LocalPosition = new Vector3(aim, 0);
    }

    /// <summary>The touch asked for no pitch: the next one aims afresh.</summary>
    private void StartOver()
    {
        cursorPosition(Vector2.Zero);
        // The press may have started the bar, so it is hidden. The callbacks are kept, and the
        // next press starts it again.
        Control.pitchingControl.hidepitchGague();
        AskForAim();
    }

    private void controlRelease()
    {
        // Done before the callback, which leads on to the end of the lesson; after that IsLesson
        // would be false.
        if (IsLesson)
        {
            Hud.Tutorial.RemoveSpine();
            Hud.Tutorial.RemoveGuideText();
            TellLearnt(BallPlayManager.GuideMathStep.Location, Switches.PitchAimed);
        }

        // Set before the callback, so that no further touch is taken for this pitch.
        bPitchReleased = manager.startPitchEvent = true;
        callbackRelease?.Invoke();
        Control.zone.tutoDragGuide(false, "");
        Control.zone.tutoFingerGuide(false);
    }

    /// <summary>
    /// Outside the lesson and with text guides off, nothing is shown.
    /// </summary>
    private void AskForAim()
    {
        if (IsLesson)
        {
            AskForDrag();
        }
        else if (Mode.textGuide)
        {
            Control.zone.tutoDragGuide(true, "Ingame.ControlGuide1");
            Control.zone.tutoFingerGuide(true);
        }
    }

    private void AskForDrag()
    {
        bTutoDrag = true;
        Hud.Tutorial.SetSpine("14_Pitching_Drag2", true);
        Hud.Tutorial.SetSpinePosition(manager.batter.bLeft ? -100 : 0, 0, 0, 1, 1, 1);
        Hud.Tutorial.SetGuideText("Operation.Guide9");
    }

    private void AskForRelease()
    {
        bTutoDrag = false;
        Hud.Tutorial.SetSpine("03_release_02", true);
        Hud.Tutorial.SetSpinePosition(65, -495, 0, 1, 1, 1);
        Hud.Tutorial.SetGuideText("Operation.Guide10");
    }
}

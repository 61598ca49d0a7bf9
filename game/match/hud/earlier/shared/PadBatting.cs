/*
 * Turns one finger into batting input. Step follows the touch and hands it to FollowAdjust,
 * FollowSwing or FollowBunt, as controlType says. The pad phase ends in releaseAdjust, which leads
 * to swinging through setController, or in buntPress when ReadPad returns nothing. A bunt given up
 * also returns to swinging through setController. Subclasses supply the bat and the shape of the
 * pad, and InitControl must run before each use because it clears the flags and pending calls.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>
/// What two earlier batting controls have in common: a pad for power and direction that leads into a bunt, and a bat that
/// follows any free finger and swings when it lets go.
/// </summary>
public abstract class PadBatting : EarlierPart
{
    protected const float Init_direction_angleX = 55, arrow_init_scale = 0.4f, FadeTime = 0.2f;
    private const float LongestAdjust = 3, FirstLook = 1, LookEvery = 0.5f, Still = 0.001f, BuntRange = 50;

    public Node adjuster = null!, adjust_controller = null!, toggle = null!, direction = null!, axis = null!, arrowSpr = null!;
    public type controlType;
    public bool bControlActive, bReadyFinish, bAdjustFinish, bPressed, bAdjustPressed, bBuntPressed;

    private readonly FollowedTouch touch = new();
    /// <summary>
    /// Where the finger was at the last look, as shares of the screen; null until the first look.
    /// </summary>
    private Vector2? adjust_checkPos;
    private float pressed_time, no_move_time;
    private bool bAngleCheck;

    /// <summary>
    /// None is the short pause after a cancelled bunt, in which Step follows the finger but acts on
    /// nothing.
    /// </summary>
    public enum type { Adjust, Hitting, Bunt, None }

    /// <summary>In units of the display, which is 750 wide.</summary>
    private Vector2 Drag => touch.Drag * 750 / Phone.Width;

    public virtual void InitControl(bool bNewBatter, bool bLastBuntTry)
    {
        // A releaseAdjust or setController still pending from before would otherwise change the
        // mode in the middle of the new turn.
        CancelCalls();
        (bPressed, bBuntPressed, bAdjustPressed, bControlActive, bReadyFinish) = (false, false, false, true, false);
        MoveBat(Vector2.Zero);
    }

    public void hideControl() => bPressed = bControlActive = bAdjustPressed = false;

    public virtual void setController()
    {
        // The common way into swinging: it takes the pad, arrow and toggle away and also withdraws
        // the batter's bunt mark.
        controlType = type.Hitting;
        batter.bLastBuntTry = direction.IsOn = adjuster.IsOn = toggle.IsOn = false;
    }

    public virtual void pushAdjust(Pointer finger)
    {
        touch.Take(finger);
        (pressed_time, no_move_time, adjust_checkPos, bAngleCheck, bAdjustPressed) = (0, 0, null, false, true);
    }

    public void releaseAdjust()
    {
        // The finger may end the pad phase before the timer of setAdjustFinishReady does. Dropping
        // that timer keeps the phase from ending twice.
        CancelCalls(releaseAdjust);
        (bAdjustPressed, bAdjustFinish, bPressed) = (false, true, false);
        ShowReady(false);
        Fade(adjuster, 0, FadeTime);
        Fade(direction, 0, FadeTime);
        // Tells the batter whether an angle was set at all during this press.
        batter.battingAdjustFinish(bAngleCheck);
        // setController switches the pad and arrow off, so it waits until both have faded.
        After(FadeTime, setController);
    }

    /// <summary>The clock is at its last second.</summary>
    public void setAdjustFinishReady()
    {
        bReadyFinish = true;
        if (controlType == type.Adjust)
            After(1.8f, releaseAdjust);
    }

    public void Press()
    {
        if (bPressed)
            return;
        bControlActive = bPressed = true;
        // From here on the drag is measured from where the finger is now, so the bat does not jump
        // on the first move.
        touch.Anchor = touch.Position;
        OfferSteals(false);
    }

    public virtual void Release()
    {
        bPressed = false;
        // After a swing the control goes idle. Without one the bat returns to its middle and
        // steals are offered again.
        if (batter.SwingAction())
        {
            bControlActive = false;
            return;
        }

        MoveBat(Vector2.Zero);
        OfferSteals(true);
    }

    public virtual void pushBuntToggle()
    {
        setController();
        ShowBat(true);
    }

    protected abstract void MoveBat(Vector2 drag);

    protected abstract void ShowBat(bool isShown);

    /// <summary>Where the pad's knob goes for this drag, and how long the arrow is there. None where the bunt begins.</summary>
    protected abstract (Vector2 Knob, float Arrow)? ReadPad(Vector2 drag);

    /// <summary>The pad widens towards a corner above and one below. Up shortens the arrow, down lengthens it.</summary>
    protected static (Vector2 Knob, float Arrow) KnobAt(float x, float y, Vector2 corner)
    {
        // The corner's Y must have the sign of y and not be 0. With corner (80, 100) and y 50, the
        // knob may go 60 to either side and the arrow is 0.35 long. With corner (80, -100) and y
        // -50, it may go 70 and the arrow is 0.55.
        var (waist, stretch) = y > 0 ? (20, -0.1f) : (30, 0.3f);
        var reach = (y * corner.X / corner.Y) + waist;
        return (new Vector2(Math.Clamp(x, -reach, reach), y), arrow_init_scale + (stretch * y / corner.Y));
    }

    protected virtual void OfferSteals(bool isOffered) => LiveControl.steal_pickoff_active(isOffered);

    /// <summary>Does nothing here: only the later of the two controls has a word for that.</summary>
    protected virtual void ShowReady(bool isShown) { }

    protected void PointArrow(float angle, float length) =>
        (axis.LocalAngles, arrowSpr.LocalScale) = (new Vector3(Init_direction_angleX, 0, angle), new Vector3(0.5f, length, 1));

    protected override void Step()
    {
        if (!bControlActive)
            return;
        // Without a held finger it tries to take a free one; if there is none, the state is Lost.
        var state = touch.IsHeld || touch.TakeAny() ? touch.Follow() : TouchState.Lost;
        if (controlType == type.Bunt)
            FollowBunt(state == TouchState.Held);
        else if (controlType == type.Hitting)
            FollowSwing(state);
        else if (controlType == type.Adjust && bAdjustPressed)
            FollowAdjust(state == TouchState.Held);
    }

    private void FollowSwing(TouchState state)
    {
        // A lost finger ends the press without a swing. Only a real release, the last branch,
        // reaches Release.
        if (state == TouchState.Lost)
            bPressed = false;
        else if (state == TouchState.Held && !bPressed)
            Press();
        else if (state == TouchState.Held)
            MoveBat(Drag);
        else if (bPressed)
            Release();
    }

    private void FollowAdjust(bool isHeld)
    {
        // ReadPad gives null where the drag has gone into the bunt zone, and the same finger
        // carries on as a bunt.
        if (ReadPad(Drag) is not var (knob, arrow))
        {
            buntPress();
            return;
        }

        // Comes before the checks for the end, so the finger's last place still counts in the step
        // in which it lifts.
        adjustAngle(knob, arrow);
        pressed_time += Clock.Step;
        if (!isHeld || HasRested() || pressed_time > LongestAdjust || pitcher.bStartPitch)
            releaseAdjust();
    }

    private void adjustAngle(Vector2 knob, float arrow)
    {
        Place(adjust_controller, knob.X, knob.Y);
        var angle = batter.adjust_Batting_Power_Angle(knob.X, knob.Y);
        // The first step shows the arrow straight and fades it in; the batter's angle is drawn
        // from the second step on.
        PointArrow(bAngleCheck ? angle : 0, arrow);
        if (bAngleCheck)
            return;
        bAngleCheck = direction.IsOn = true;
        Fade(direction, 1, FadeTime);
    }

    /// <summary>Looks at the finger every half second, once it has been down for a whole one.</summary>
    private bool HasRested()
    {
        // The order matters: no_move_time does not grow until the first second is over. The first
        // look comes after about 1.5 seconds and only stores a place, so a resting finger ends the
        // phase after about 2 seconds at the earliest.
        if (pressed_time <= FirstLook || (no_move_time += Clock.Step) <= LookEvery)
            return false;
        // As shares of the screen, so the limit for resting does not depend on the resolution.
        var (before, now) = (adjust_checkPos, touch.Position / new Vector2(Phone.Width, Phone.Height));
        (adjust_checkPos, no_move_time) = (now, 0);
        return before is { } last && Vector2.Distance(last, now) < Still;
    }

    private void FollowBunt(bool isHeld)
    {
        // The sideways drag is held within 50 units and its sign is turned for the batter.
        if (isHeld && bBuntPressed)
            PointArrow(batter.adjust_Bunt_Angle(-Math.Clamp(Drag.X, -BuntRange, BuntRange)), 0.3f);
        else if (isHeld)
            buntPress();
        else if (bBuntPressed)
            buntRelease();
    }

    /// <summary>
    /// Reached from the pad, and also from FollowBunt when a finger comes down again after a bunt
    /// that was not cancelled.
    /// </summary>
    private void buntPress()
    {
        // An end of the adjust that is still pending would take the bat out of his hands.
        CancelCalls();
        (controlType, bAdjustPressed, bBuntPressed, touch.Anchor) = (type.Bunt, false, true, touch.Position);
        (adjuster.IsOn, toggle.IsOn, direction.IsOn) = (false, false, true);
        ShowReady(false);
        ShowBat(false);
        PointArrow(0, 0.3f);
        Fade(direction, 1, 0.1f);
        batter.buntAnim();
        batter.bLastBuntTry = true;
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendBuntON();
    }

    private void buntRelease()
    {
        bBuntPressed = direction.IsOn = false;
        // If the batter takes the bunt back, swinging returns after a moment. If not, the mode
        // stays Bunt and the toggle offers the way out through pushBuntToggle.
        if (batter.buntCancel())
        {
            (controlType, bPressed) = (type.None, false);
            ShowBat(true);
            After(0.01f, setController);
        }
        else
        {
            toggle.IsOn = true;
        }

        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendBuntOFF();
    }
}

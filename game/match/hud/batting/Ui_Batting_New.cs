using System.Numerics;

namespace LateInnings;

/// <summary>
/// Batting with one finger. Before the pitch a drag sets the power or squares for a bunt; then a drag moves the bat, and
/// letting go swings it.
/// </summary>
public partial class Ui_Batting_New : HudPart
{
    public const float MAX_WIDTH = 93, MAX_HEIGHT = 117, MAX_ANGLE_ADJUST = 93, MAX_POWER_ADJUST = 108.5f;

    public Node direction = null!, axis = null!, toggle = null!, power_tuto = null!, hand = null!, powerTrack = null!,
        powerKnob = null!;
    public Label power_tutoTxt = null!;
    public Ui_DragGuide drag_guide = null!;
    public bool bControlActive, bTutorialCheck;
    public BallPlayManager.TutorialStep curTutoStep;

    private readonly FollowedTouch touch = new();
    private type controlType;
    private float powerProgress, samePosTime, tutoCheckTime;
    private bool bAngleCheck, bReadyFinish;
    private Vector2 lastAdjust, lastCursor, lead;

    public enum type { Adjust, Hitting, Bunt, None }

    public type Type => controlType;

    /// <summary>A finger holds the bat.</summary>
    public bool bPressed => touch.IsHeld && controlType == type.Hitting;

    /// <summary>Zone units in a pixel.</summary>
    private static float rate => 750f / Phone.Width;

    private static Batter batter => manager.batter;

    private static bool HasGuide => Mode.textGuide || Mode.powerGuide;

    public void initUI(BallPlayManager match) => (controlType, bAngleCheck) = (type.Adjust, false);

    public void InitControl(bool bNewBatter, bool bLastBuntTry)
    {
        Begin();
        if (bNewBatter || bLastBuntTry)
            setAdjuster();
        else
            setController();
    }

    /// <summary>The power is set already: a finger that is down holds the bat at once.</summary>
    public void initBattingControlPowerDefault()
    {
        Begin();
        setController();
        if (touch.TakeAny())
            TakeBat();
    }

    public void InitControlTuto(bool bNewBatter, BallPlayManager.TutorialStep tutoStep)
    {
        InitControl(bNewBatter, false);
        (bTutorialCheck, curTutoStep, tutoCheckTime) = (true, tutoStep, 0);
    }

    public void InitTutoBattingCursor()
    {
        batter.battingAdjustFinish(false);
        setController();
    }

    /// <summary>Pauses the control while something else is handled.</summary>
    public void setControlActive(bool bActive)
    {
        if (manager.bMyTurn)
            bControlActive = bActive;
    }

    public void hideControl()
    {
        bControlActive = false;
        touch.Drop();
    }

    public void instantTutoState(bool bActive) => bTutorialCheck = bActive;

    public bool checkControlPress() => bPressed;

    public void setController()
    {
        Enter(type.Hitting);
        HideGuide();
        batter.bLastBuntTry = false;
    }

    protected override void Step()
    {
        // Each new pitch, and whatever is closed then, turns the control on again, also under the options.
        if (!bControlActive || (Mode.backeyState & BallPlayManager.GAME_POPUP) != 0)
            return;
        switch (controlType)
        {
            case type.Adjust:
                adjustSetting();
                break;
            case type.Hitting:
                hittingControl();
                break;
            case type.Bunt:
                controlBunt();
                break;
        }
    }

    private void Begin()
    {
        (bControlActive, bTutorialCheck, bReadyFinish, bAngleCheck) = (true, false, false, false);
        touch.Drop();
        Control.zone.updateBatterCursor(0, 0);
    }

    /// <summary>A switch to hitting that is still pending belongs to the mode that is left.</summary>
    private void Enter(type mode)
    {
        CancelCalls(setController);
        controlType = mode;
        direction.IsOn = toggle.IsOn = mode == type.Bunt;
        util_alpha.SetAlpha2(powerTrack, util_alpha.LeaveTime, 0, 0);
    }

    private void hittingControl()
    {
        if (!touch.IsHeld)
        {
            WaitForHitter();
            return;
        }

        var state = touch.Follow();
        if (state == TouchState.Lost)
            return;

        // The bat runs a little ahead of a moving finger, and settles on one that rests.
        var wanted = lead + (touch.Drag * rate);
        var cursor = KeepWithin(wanted, new Vector2(MAX_WIDTH, MAX_HEIGHT));
        if (!manager.pitch.pitchOrigin.IsWaiting)
            Control.zone.updateBatterCursor(cursor.X, cursor.Y);
        var ahead = Clock.Step * 20 * (cursor - lastCursor);
        lead = new Vector2(wanted.X == cursor.X ? ahead.X : 0, wanted.Y == cursor.Y ? ahead.Y : 0);
        lastCursor = cursor;
        if (state == TouchState.Released)
            Release();
    }

    /// <summary>A finger that came down before the bat was ready gets it too.</summary>
    private void WaitForHitter()
    {
        var isLesson = bTutorialCheck && Mode.tutoMode == Mode.Tutorial.ControlGuide;
        if (touch.TakeAny() && (!isLesson || AcceptLessonTouch()))
        {
            TakeBat();
            if (HasGuide)
                HideGuide();
        }
        else if (HasGuide && !bReadyFinish && !power_tuto.IsOn)
        {
            ShowGuide("Ingame.ControlGuide5", withHand: true);
        }
    }

    /// <summary>The first lesson wants the finger at the lower right, where it hides nothing.</summary>
    private bool AcceptLessonTouch()
    {
        var isRight = touch.Origin * rate is { X: >= 428, Y: <= 490 };
        if (isRight || FollowedTouch.IsTapped)
            Play(isRight ? soundmanager.SoundID.ConfirmSound : soundmanager.SoundID.MissSound);
        if (isRight)
            manager.bScreenTouched = true;
        else
            touch.Drop();
        return isRight;
    }

    private void TakeBat() => (touch.Anchor, lastCursor, lead) = (touch.Position, default, default);

    private void Release()
    {
        if (bTutorialCheck && manager.tutoNoSwingFlag)
            return;
        if (batter.SwingAction2())
            bControlActive = false;
        else if (!bTutorialCheck)
            Control.steal_pickoff_active(true);
    }

    /// <summary>Beyond an edge the anchor is pulled along, so that the way back counts at once.</summary>
    private Vector2 KeepWithin(Vector2 drag, Vector2 range)
    {
        var inside = Vector2.Clamp(drag, -range, range);
        touch.Anchor += drag - inside;
        return inside;
    }

    private void ShowGuide(string key, bool withHand)
    {
        power_tuto.IsOn = power_tutoTxt.Node.IsOn = true;
        power_tutoTxt.Text = Util.GetStringKey_Ingame(key, power_tutoTxt, false);
        hand.IsOn = withHand;
    }

    private void HideGuide() => power_tuto.IsOn = drag_guide.Node.IsOn = false;
}

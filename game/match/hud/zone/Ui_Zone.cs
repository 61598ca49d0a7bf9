using System.Numerics;

namespace LateInnings;

/// <summary>
/// The strike zone as the player sees it, in zone units: the bat while he bats, the aim while he pitches, and the marks of
/// pitches for both. It keeps the two cursors that the rules read.
/// </summary>
public partial class Ui_Zone : HudPart
{
    private const float FrameFade = 0.15f;

    public Node offense = null!, defense = null!;
    public Image frame = null!;

    /// <summary>Holds what has its place on the screen, wherever the zone is.</summary>
    public Node screen = null!;

    // The bat
    public Node batCursor = null!, curBody = null!, crossSpr = null!, spotSpr = null!, cursorAnim = null!;
    public Group curSpr = null!;
    public Image normalSpr = null!, batImage = null!, CursorImage = null!;
    public Figure powerEffect = null!, batEffect = null!;
    public Label batPower = null!, batPowerText = null!;
    public Curve batCurve = Curve.Linear;
    public float batPowerPosition; // of the number, beside a right-hander's bat of usual size

    // The aim
    public ui_pitchCursor pitchBall = null!;
    public Image controlArea = null!, catcher_mode_button_image = null!;
    public Ui_Shout gaugeAnim = null!;
    public Node catcher_pointer = null!, catcher_mode_button = null!, autoPitchingTalk = null!, FingerGuide = null!;
    public Label catcher_text = null!, dragGuide = null!;

    // What a pitch leaves
    public Group ball_trace = null!, ball_trace_p = null!, MemoryObj = null!;
    public Node marks = null!, ball_type_Object = null!;
    public Label ball_type = null!, ball_speed = null!;
    public Ui_Shout hitComicAnim = null!;

    public float batterCursorX, batterCursorY, pitcherCursorX, pitcherCursorY;
    public bool bAttackControl, bAvilable, bPowerMode;
    public int batterPower, lastPower = 1000, tutorialPower;

    private StatsColors? bands;
    private Routine? counting, flashing, judging, catcherRoutine;
    private Vector2 lastCursor;
    private Vector3 ballStartPosition;
    private float powerRatio, scale2 = 1;
    private int sign = 1, shownPower = -1, targetPower, ballMemoryNum;
    private bool batChanging, bHideMemory, isFirstAutoPitching, isCatcherPitch;

    /// <summary>Moves the zone to the middle of the plate.</summary>
    public void PlaceAt(Vector2 place, float scale)
    {
        Node.LocalPosition = new Vector3(place * scale, 0);
        Node.LocalScale = new Vector3(scale, scale, 1);
        screen.LocalPosition = new Vector3(-place, 0);
        screen.LocalScale = new Vector3(1 / scale, 1 / scale, 1);
    }

    public void initBatingControl(bool bNewBatter)
    {
        initBattingCursor();
        if (!bNewBatter)
            setZoneActive(true);
        bAvilable = true;
    }

    public void initBattingCursor()
    {
        if (!batCursor.IsActive)
            util_alpha.FadeIn(batCursor, FrameFade, 0);
        ShowFace(isBatting: true);
        updateBatterCursor(0, 0);
        battingcursorActive(true);
    }

    public void initPitchControl()
    {
        gaugeTextDeactive();
        tutoDragGuide(false, "");
        tutoFingerGuide(false);
        ShowFace(isBatting: false);
        setZoneActive(true);
        pitchBall.disable();
        // He may have thrown to a base since he took it.
        pitchBall.ChangeBall(manager.curBallInfo?.GetBallTextureTag() ?? "ball");
        (pitcherCursorX, pitcherCursorY, lastCursor) = (0, 0, default);
        pitchBall.SetMove(0, 0);
        SetCatcherModeButton();
        bAvilable = true;
    }

    /// <summary>
    /// The rules say when the frame shows. It is drawn here, so that no zoom of a camera parts it from the cursors.
    /// </summary>
    public void setZoneActive(bool bActive) => manager.battingview.zoneUI.setZoneActive(bActive);

    /// <summary>The pitch is on its way.</summary>
    public void zoneSettingByGetSign()
    {
        setZoneActive(false);
        if (bAttackControl)
            CursorColorComplete();
        else
            pitchBall.disable();
    }

    public void zoneSettingByFinishPitch(COUNT_TYPE type)
    {
        setZoneActive(true);
        if (bAttackControl)
            battingcursorActive(false);
        zoneSetTrace((int)manager.pitcher.preArriveX, (int)manager.pitcher.preArriveY, type);
    }

    protected override void FirstStep() => isFirstAutoPitching = ClientCheckValues.Instance.isFirstAutoPitchingMode;

    protected override void LateStep()
    {
        if (!bAvilable)
            return;
        var isFramed = manager.battingview.zoneUI.zoneObj.IsOn || spotSpr.IsActive || manager.IsZoneComing;
        var change = (isFramed ? 1 : -1) * Clock.Step / FrameFade;
        frame.Alpha = Math.Clamp(frame.Alpha + change, 0, 1);
        if (bAttackControl)
            ShowPower();
        else
            FollowAim();
    }

    /// <summary>Its routines end with it: what they would have finished is finished here.</summary>
    protected override void SwitchedOff()
    {
        if (IsDestroyed)
            return;
        if (batChanging)
            SetPower(targetPower);
        batChanging = batEffect.Node.IsOn = false;
        frame.Alpha = 0;
        StopCatcher();
    }

    /// <summary>Auto pitching would waste the ball in hand.</summary>
    private bool HoldsBallForGauge => manager.curBallInfo is { HelpsWithoutGauge: false };

    private void ShowFace(bool isBatting)
    {
        bAttackControl = offense.IsOn = isBatting;
        defense.IsOn = !isBatting;
        // In Bullseye the game has chosen the pitch, and there is nothing left to switch.
        if (!isBatting && Mode.gameMode != Mode.GameMode.EventGame2 &&
            Mode.instantTutoMode != Mode.InstanceTutorial.Pitching && !HoldsBallForGauge)
            util_alpha.Come(catcher_mode_button, Ui_InGameControl.BoardFadeTime);
        else
            catcher_mode_button.IsOn = false;
        ball_trace.Node.IsOn = ball_trace_p.Node.IsOn = ball_type_Object.IsOn = false;
        SetBallTraceOff();
    }
}

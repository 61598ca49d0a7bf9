/*
 * Passes the match's requests on to the zone, the batting and pitching controls, the pitch clock
 * and the touch guides, and switches their nodes on and off. initZone and its variants run before
 * a pitch: they place and show the zone, then branch on manager.bMyTurn to set up either batting
 * or pitching. Apart from that, LateStep follows one touch and hands its press, drag and release
 * to ZoneEffect and JoyStick. The part fields have to be filled before use, since the calls go
 * straight to them without a null check.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The window over the batting view: who may touch what, and when.</summary>
public partial class Ui_InGameControl : UIWindow
{
    private const float ZoneAside = 50;

    public Ui_Zone zone = null!;
    public Ui_Batting_New battingControl = null!;
    public Ui_Pitch pitchingControl = null!;
    public Ui_FielderInfo fieldInfo = null!;
    public Ui_Timer pitchTimer = null!;
    public Ui_ZoneEffect ZoneEffect = null!;
    public Ui_JoyStick JoyStick = null!;
    public bool bScoreBoardActive;

    private readonly FollowedTouch touch = new();

    /// <summary>
    /// Looked up on each access and not cached. The "!" merely quiets the compiler: without a match
    /// the first member used on it throws.
    /// </summary>
    public BallPlayManager manager => BallPlayManager.GetInstance!;

    public float ZoneDistance => ZoneEffect.Distance;

    public Ui_Zone Zone => zone;

    public Ui_Batting_New Batting => battingControl;

    public Ui_Pitch Pitching => pitchingControl;

    public Ui_FielderInfo GetFieldInfo() => fieldInfo;

    public override void Initialize() => fieldInfo.SetActive(false);

    public void initUI()
    {
        SetScoreBoardInit();
        FieldBonusObject.IsOn = false;
        ZoneUIInit();
        deactiveStealObj();
        etcUIInit();
        eventUIInit();
    }

    /// <summary>Before every pitch: the zone, and the control of the side that the player is on.</summary>
    public void initZone(bool bNewBatter, bool bLastBuntTry, bool batterPowerDefualt)
    {
        ShowZone();
        // Against a person, pitches and throws to a base are offered once he is ready.
        var isOffered = manager.bMyTurn || !Mode.bPvpModeOrvane;
        if (isOffered)
            initStealPickoffControl();
        if (!manager.bMyTurn)
        {
            // When the pitch isn't offered yet, the zone still gets its pitching setup but the
            // pitching control is left as it was. initPitchingCotrol has to follow once the
            // opponent is ready.
            BeginPitching(isOffered);
            return;
        }

        hidePitchingControl();
        if (batterPowerDefualt)
        {
            // This path returns before ShowBat, so the zone's bat and cursor aren't set up again
            // here.
            initBattingControlPowerDefault();
            return;
        }

        initBattingControl(true, false);
        ShowBat(bNewBatter);
    }

    public void initTutoZone(bool bNewBatter, BallPlayManager.TutorialStep tutoStep)
    {
        ShowZone();
        if (!manager.bMyTurn)
        {
            BeginPitching(isOffered: true);
            return;
        }

        hidePitchingControl();
        initBattingControlTuto(true, tutoStep);
        ShowBat(bNewBatter);
    }

    public void initZone_EventGame2(int pitchNum)
    {
        ShowZone();
        // False skips the ordinary initPitchControl, because the variant for this event, which
        // needs pitchNum, runs right after it.
        BeginPitching(isOffered: false);
        initPitchingCotrol_EventGame2(pitchNum);
    }

    /// <summary>
    /// Moves the zone without fading it in again, and sets up the bat as for a batter who is
    /// already at the plate.
    /// </summary>
    public void zonePosition()
    {
        PlaceZone();
        ShowBat(false);
    }

    public void zoneImageActive(bool bActive)
    {
        // The glow belongs to pitching: on the player's turn at bat it goes off even when the zone
        // itself is being shown.
        ZoneEffectActive(bActive && !manager.bMyTurn);
        if (bActive)
            util_alpha.FadeIn(zone.Node, 0, 1);
        else
            zone.Node.IsOn = false;
    }

    public void initBattingControl(bool bNewBatter, bool bLastBuntTry) =>
        Shown(battingControl).InitControl(bNewBatter, bLastBuntTry);

    public void initBattingControlPowerDefault() => Shown(battingControl).initBattingControlPowerDefault();

    public void initBattingControlTuto(bool bNewBatter, BallPlayManager.TutorialStep tutoStep) =>
        Shown(battingControl).InitControlTuto(bNewBatter, tutoStep);

    public void hideBattingControl()
    {
        battingControl.hideControl();
        battingControl.Node.IsOn = false;
    }

    public void initPitchingCotrol() => Shown(pitchingControl).initPitchControl();

    public void initPitchingCotrol_EventGame2(int pitchNum) => Shown(pitchingControl).initPitchControl_EventGame2(pitchNum);

    /// <summary>
    /// The zone holds the catcher mode button, so it is switched off here along with the pitching
    /// control.
    /// </summary>
    public void hidePitchingControl() => zone.catcher_mode_button.IsOn = pitchingControl.Node.IsOn = false;

    /// <summary>
    /// The control's own cancel runs last, when its node is already off, so it must not depend on
    /// an active node.
    /// </summary>
    public void pitchControlCancel()
    {
        battingControlHide();
        hidePitchingControl();
        pitchingControl.pitchControlCancel();
    }

    /// <summary>
    /// Leaves battingControl itself alone; hideBattingControl is the method that switches it off.
    /// This one resets the zone and takes away the steal and pickoff buttons.
    /// </summary>
    public void battingControlHide()
    {
        zone.zoneSettingByGetSign();
        steal_pickoff_active(false);
    }

    public void pitchingControlHide()
    {
        zone.pitchBall.disable();
        steal_pickoff_active(false);
    }

    public void hidePitchGauge()
    {
        pitchingControl.hidepitchGague();
        ZoneEffectActive(false);
        JoyStickActive(false);
    }

    public void onlyBattingCursor() => Shown(zone).initBattingCursor();

    public void catcherControlStart(PitchingArsenal selected, float x, float y)
    {
        // The choice is recorded and the pitcher takes his position before the gauge for the
        // selected pitch appears.
        manager.pitchTypeSelected = true;
        manager.pitcher.setPitchPosition();
        pitchingControl.setCatcerModeGuageObject(selected, x, y);
    }

    public void setCatcherModeGaugeActive(float x, float y) => pitchingControl.setCatcherModeGaugeActive(x, y);
    public void ZoneEffectShow(bool show) => ZoneEffect.Show(show);
    public void ZoneEffectActive(bool active) => ZoneEffect.SetActive(active);
    public void JoyStickActive(bool active) => JoyStick.SetActive(active);
    public float GetZoneDistance(Vector2 position) => ZoneEffect.GetDistance(position);
    public void ButtonActive() => battingControl.setControlActive(false);
    public void ButtonDeActive() => battingControl.setControlActive(true);

    public void InitTimer() => Shown(pitchTimer).initTimer();

    public void InitTimerEventGame2() => Shown(pitchTimer).initTimer_EventGame2();

    public void StopTimer()
    {
        // A clock whose node is already off is skipped, as stopTimer would play its closing
        // animations and schedule another switch-off. The control guide lesson keeps its clock
        // untouched.
        if (Mode.tutoMode != Mode.Tutorial.ControlGuide && pitchTimer.Node.IsActive)
            pitchTimer.stopTimer();
    }

    public void DisableTimer()
    {
        if (Mode.tutoMode != Mode.Tutorial.ControlGuide)
            pitchTimer.disableTimer();
    }

    /// <summary>Does nothing: this window has no bar for the timing of a swing.</summary>
    public void TimingBarActive() { }

    /// <summary>Does nothing: there is no such bar to set up.</summary>
    public void TimingBarInit() { }

    /// <summary>Does nothing: there is no such bar to hide.</summary>
    public void TimingBarDisable() { }

    /// <summary>Does nothing: each figure is started when it is shown.</summary>
    public void InitSpineAnimation() { }

    // These two only leave a line in the log. The buttons that act belong to the pitching control.
    public void onClickInternationalWalkButton() => Log.Info(nameof(onClickInternationalWalkButton));
    public void OnClickPitchOutButton() => Log.Info(nameof(OnClickPitchOutButton));

    /// <summary>The zone's glow and the touch guide answer any free press. The controls read their touches themselves.</summary>
    protected override void LateStep()
    {
        // A new touch is taken in one step and followed from the next one on, so a press and its
        // first drag don't fall in the same step.
        if (!touch.IsHeld)
        {
            if (touch.TakeNew())
                TouchPress(touch.Position);
        }
        else if (touch.Follow() == TouchState.Held)
        {
            TouchDrag(touch.Position);
        }
        else
        {
            // Whatever state isn't Held ends up here, so the glow and the guide also recover from
            // a touch that ends in some way other than a plain lift.
            TouchRelease();
        }
    }

    /// <summary>
    /// Switches the node on before handing the part back, so the init call chained to it runs on a
    /// part that is already on.
    /// </summary>
    private static T Shown<T>(T part) where T : Component
    {
        part.Node.IsOn = true;
        return part;
    }

    private void TouchPress(Vector2 position)
    {
        ZoneEffect.Show();
        JoyStick.Show(position);
    }

    private void TouchDrag(Vector2 position)
    {
        // The glow goes to the zone's pitcher cursor and not to the finger; the finger's position
        // is passed to the guide alone.
        ZoneEffect.Move(zone.pitcherCursorX, zone.pitcherCursorY);
        JoyStick.Move(position);
    }

    private void TouchRelease()
    {
        ZoneEffect.Hide();
        JoyStick.Hide();
    }

    private void ZoneUIInit()
    {
        pitchingControl.InitUI(manager);
        battingControl.initUI(manager);
        // The three nodes go off after both controls have been given the manager. They come back
        // one by one through Shown.
        pitchingControl.Node.IsOn = pitchTimer.Node.IsOn = battingControl.Node.IsOn = false;
    }

    private void ShowZone()
    {
        PlaceZone();
        zoneImageActive(true);
    }

    /// <summary>The plate lies beside the middle of the screen, away from the batter.</summary>
    private void PlaceZone()
    {
        var x = manager.batter.bLeft ? -ZoneAside : ZoneAside;
        // The divisor grows with the screen rate, so a higher rate gives a smaller zone: a rate of
        // 1 gives 1 / 1.071, about 0.93. Other devices keep a scale of 1.
        var scale = Resolution.iPad ? 1 / (0.5871f + (Resolution.ScreenRate * 0.4839f)) : 1;
        zone.PlaceAt(new Vector2(x, manager.battingview.zoneUI.ZonePositionY), scale);
        // Takes over just the zone's X, so the guide sits under the same side while its height and
        // depth stay as laid out.
        JoyStick.Node.LocalPosition = JoyStick.Node.LocalPosition with { X = x };
    }

    private void ShowBat(bool bNewBatter)
    {
        zone.initBatingControl(bNewBatter);
        zone.setBattingCursorInit(bNewBatter);
    }

    private void BeginPitching(bool isOffered)
    {
        hideBattingControl();
        if (isOffered)
            initPitchingCotrol();
        // Runs whether or not the pitch is offered, and after the control's own setup.
        zone.initPitchControl();
    }
}

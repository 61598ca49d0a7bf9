/*
 * Runs the player's side of one pitch, from the row of buttons to the chosen pitch.
 * initPitchControl clears what the last pitch left and offers the buttons, or hands over to the
 * zone in catcher mode. clickButton locks the choice, and Choose records the pitch and calls
 * setControlObject, where the aim begins. The event game goes straight to Choose, while an
 * intentional walk or a pitchout drops the choice through releaseAll. The fields selectedPitch,
 * controlValue and bCatcherModeGaugeActive are shared with the throwing half of the class.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>
/// Pitching with one finger: choose a pitch, aim it, and let a gauge or the pitcher's control say how well it goes.
/// </summary>
public partial class Ui_Pitch : HudPart
{
    private const float AimDelay = 0.2f, RowY = 24;

    /// <summary>Places of the buttons by how many there are: the first in the middle, then left before right.</summary>
    private static readonly float[][] places =
        [[0], [0], [-84, 84], [0, -168, 168], [-75, 75, -225, 225], [0, -147, -294, 147, 294]];

    /// <summary>
    /// Runs parallel to Player.ballType: a button's slot is also the pitch's slot there, and some
    /// slots may hold NONE.
    /// </summary>
    public Ui_PitchSelect[] BallSelect = [];
    public Ui_PitchControl pitchControl = null!;
    public UI_PitchGauge pitchGague = null!;
    public UI_PitchGauge2 pitchGague2 = null!;
    public Label selectPitch = null!;
    public Node walk = null!, pitchOut = null!;

    /// <summary>Lies on the zone, and holds the aim and the gauges.</summary>
    public Node atZone = null!;
    public PitchingArsenal selectedPitch = PitchingArsenal.FASTBALL;
    public UserControlValue controlValue;
    public int intentionalwalkCount = 3;

    /// <summary>
    /// bPitchSelect locks the buttons from the first click until Clear. bCatcherModeGaugeActive is
    /// set while a tap is awaited to stop the bar in catcher mode.
    /// </summary>
    private bool bPitchSelect, bCatcherModeGaugeActive;

    private static Ui_Zone Zone => Control.zone;

    private static CPlayer Player => manager.GetPitcherData();

    private static bool IsLesson => Mode.instantTutoMode == Mode.InstanceTutorial.Pitching;

    public void InitUI(BallPlayManager match) => Clear();

    public void initPitchControl()
    {
        Ui_Ingame_Event.OppBatSelect = false;
        Clear();
        if (Mode.bCatcherMode)
        {
            // In catcher mode the zone takes over, and no buttons are offered.
            Zone.catcherModeStart();
            return;
        }

        OfferPitches();
        if (!IsLesson)
            return;
        Control.SetScoreboardActive(false, false);
        Hud.Tutorial.SetSpine("12_Hand", true);
        // Read after OfferPitches, which has just moved the button to its place in the row.
        var button = Hud.Tutorial.Node.ToLocal(BallSelect[0].Node.Position);
        Hud.Tutorial.SetSpinePosition(button.X, button.Y, 0, 1, 1, 1);
        Control.steal_pickoff_active(false);
    }

    /// <summary>The game names the pitch, and aiming begins at once.</summary>
    public void initPitchControl_EventGame2(int pitchNum)
    {
        Clear();
        Zone.updatePitcherCursor(0, 0);
        // Numbers other than 2 to 5, 1 among them, give a fastball.
        Choose(manager.getNextBall(pitchNum) switch
        {
            2 => PitchingArsenal.CURVE,
            3 => PitchingArsenal.SLIDER,
            4 => PitchingArsenal.CHANGEUP,
            5 => PitchingArsenal.SINKER,
            _ => PitchingArsenal.FASTBALL,
        });
    }

    /// <summary>Nothing that the player began for this pitch throws it any more.</summary>
    public void pitchControlCancel()
    {
        // Shortly after the choice the aim is still waiting to open. Dropping that call, the tap
        // flag and the aim's callbacks closes the three ways by which the player's input could go
        // on. Routines already running aren't stopped here; Clear and releaseAll do that.
        CancelCalls(setGuageObject);
        bCatcherModeGaugeActive = false;
        pitchControl.controlCancel();
        Zone.catcherModeStop();
    }

    public void ControlCancle() => pitchControlCancel();

    /// <summary>Does nothing: a press on the list of balls never reaches the aim.</summary>
    public void setControlActive(bool bActive) { }

    /// <summary>Hides the aim, whatever is asked.</summary>
    public void PitchControlActive(bool bActive) => pitchControl.Node.IsOn = false;

    public void hidepitchGague() => pitchGague.Node.IsOn = pitchGague2.Node.IsOn = false;

    public void clickButton(int arg)
    {
        // The buttons are still fading after a click, so a second one must not start another
        // pitch.
        if (bPitchSelect)
            return;
        bPitchSelect = Ui_Ingame_Event.OppBatSelect = true;
        Control.QuitButtonDeactive();
        Control.JoyStickActive(true);
        Zone.BallMemoryShow(false);
        Play(soundmanager.SoundID.ClickSound);
        CameraManager.SetZoomTo(1, 0.2f);
        Run(ballSelectProcessNew(Player.ballType[arg]));
        Control.steal_pickoff_active(false);
        LeaveChoice();
        if (IsLesson)
            Ui_PitchControl.TellLearnt(BallPlayManager.GuideMathStep.SelectBall, Switches.PitchChosen);
    }

    /// <summary>
    /// Gives each button the value that ApplyPitcherSkill later measures a rise against, so it has
    /// to run first for a rise to be counted up.
    /// </summary>
    public void SkillEffectInit()
    {
        for (var slot = 0; slot < BallSelect.Length; slot++)
        {
            if (Player.ballType[slot] != PitchingArsenal.NONE)
                BallSelect[slot].SkillEffectInit(Player.getBallDisplayValue(slot));
        }
    }

    public void ApplyPitcherSkill(bool activeSkill)
    {
        foreach (var button in BallSelect)
        {
            if (!button.Node.IsActive)
                continue;
            // The bonus is added to the plain value: 80 with a bonus of 5 is passed on as 85 and
            // marked as raised.
            var bonus = manager.GetAddGujongPower_bySkill(button.BallIndex);
            button.ApplySkill(activeSkill, Player.getBallDisplayValue(button.BallIndex) + bonus, bonus > 0);
        }
    }

    public void initentionalwalk()
    {
        // With none left the call does nothing, and the choice stays open.
        if (intentionalwalkCount <= 0)
            return;
        releaseAll();
        intentionalwalkCount--;
        manager.Event_IntentionalWalk();
    }

    public void pitchout()
    {
        releaseAll();
        manager.startPitchEvent = true;
        Control.StopTimer();
        // The clock is stopped at once, but the pitch itself starts a second later in
        // pitchOutProcess.
        After(1, pitchOutProcess);
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendPitchOutInfo();
    }

    public void pitchOutProcess()
    {
        manager.pitchout_Pitch();
        manager.startMyPitch();
    }

    protected override void SwitchedOff()
    {
        // Cancelling reaches into the aim and the zone, so it is left out when this part is being
        // destroyed.
        if (!IsDestroyed)
            pitchControlCancel();
    }

    private void Clear()
    {
        // Comes first, so that a routine left from the last pitch can't go on to change what is
        // set up here. The fastball set next is what TakeChosenPitch hands over if nothing was
        // chosen.
        StopRoutines();
        (selectedPitch, bPitchSelect, bCatcherModeGaugeActive) = (PitchingArsenal.FASTBALL, false, false);
        (atZone.LocalPosition, atZone.LocalScale) = (Zone.Node.LocalPosition, Zone.Node.LocalScale);
        HideChoice();
        hidepitchGague();
        PitchControlActive(false);
    }

    private void OfferPitches()
    {
        var pitches = Player.ballType;
        // The count picks the row, so more than five pitches would run past the table. Empty slots
        // don't use up a place: with slots 0, 1 and 3 filled, shown runs 0, 1, 2 and slot 3 stands
        // at 168.
        var row = places[pitches.Count(static pitch => pitch != PitchingArsenal.NONE)];
        for (int slot = 0, shown = 0; slot < BallSelect.Length; slot++)
        {
            if (pitches[slot] == PitchingArsenal.NONE)
                continue;
            var button = BallSelect[slot];
            button.Node.LocalPosition = new Vector3(row[shown++], RowY, 0);
            button.Node.IsOn = true;
            button.SetButton(slot, pitches[slot], Player.getBallDisplayValue(slot), Player.tHand);
        }

        util_alpha.FadeIn(selectPitch.Node, Ui_PitchSelect.EntryTime, 0);
    }

    /// <summary>
    /// Fades the buttons and the label out after a click, whereas HideChoice switches them off at
    /// once.
    /// </summary>
    private void LeaveChoice()
    {
        walk.IsOn = pitchOut.IsOn = false;
        util_alpha.FadeOut(selectPitch.Node, util_alpha.LeaveTime);
        foreach (var button in BallSelect)
            button.Leave();
    }

    private void HideChoice()
    {
        walk.IsOn = pitchOut.IsOn = selectPitch.Node.IsOn = false;
        foreach (var button in BallSelect)
            button.Node.IsOn = false;
    }

    /// <summary>
    /// Ends the choice without a thrown pitch from the list. Routines are stopped first, so that
    /// none started by a click carries on.
    /// </summary>
    private void releaseAll()
    {
        StopRoutines();
        Control.steal_pickoff_active(false);
        HideChoice();
        selectedPitch = PitchingArsenal.FASTBALL;
    }

    private IEnumerator<Wait> ballSelectProcessNew(PitchingArsenal pitch)
    {
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendPitchSelect();
        Choose(pitch);
        // The aim is already being prepared by Choose. The batter's part follows after the same
        // delay as the opening of the aim, and outside the tutorial only.
        yield return Wait.Seconds(AimDelay);
        if (Mode.tutoMode == Mode.Tutorial.None)
            manager.batter.botBatterPowerProgress();
    }

    /// <summary>
    /// The common end of a click and of the event game. The pitch must be stored before
    /// setControlObject, which passes selectedPitch to the zone.
    /// </summary>
    private void Choose(PitchingArsenal pitch)
    {
        (manager.pitchTypeSelected, selectedPitch) = (true, pitch);
        manager.pitcher.setPitchPosition();
        setControlObject();
    }
}

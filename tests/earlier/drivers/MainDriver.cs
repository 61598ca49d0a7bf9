/*
 * Plays the third display against a running match and keeps the two in step. Connect finds the
 * managers under the root and registers watches that show the match on them and copy the zone's
 * cursors over. A pitch goes through ShowBoard, OpenControls and PlayPitch, then CloseChoices once
 * the match has it as pitched, and ShowCall or ShowField for what follows. The handlers run inside
 * a step, while the touch methods advance the match by steps of their own.
 */
using System.Numerics;
using baseballplay;
using mainui;

namespace LateInnings.Earlier;

/// <summary>
/// The third display, with a clock of its own. The rules read the live zone's cursors, so the driver copies them there.
/// </summary>
internal sealed class MainDriver() : Driver("EarlierMain")
{
    /// <summary>
    /// With the bat a zone unit is 0.4 pixels of finger travel; ChooseAndAim uses half a pixel
    /// instead.
    /// </summary>
    public const float PixelsPerZoneUnit = 1 / 2.5f;

    public batting_ui_manager Main { get; private set; } = null!;

    public field_ui_manager Field { get; private set; } = null!;

    public event_ui_manager Events { get; private set; } = null!;

    public special_ui_manager Special { get; private set; } = null!;

    public bat_ui_manager Bats { get; private set; } = null!;

    public controlUI Controls => Main.controlui;

    /// <summary>Takes the first pitch, drags the aim, and holds on.</summary>
    public void ChooseAndAim(Vector2 inZone)
    {
        var pitching = Controls.pitchingControl;
        Wait(0.8f);
        Tap(pitching.select[0].Node);
        Until(() => pitching.pitchControl.IsOn);
        Wait(0.3f);
        Press(pitching.controller.Node);
        // An aim of (80, 100) drags the finger by (40, 50). It stays down until PlayPitch lifts
        // it.
        MoveBy(inZone / 2);
    }

    /// <summary>Leaves power and direction as they are, and holds the bat.</summary>
    public void TakeBat()
    {
        var bat = Controls.battingControl_any;
        // The tap is needed only in the Adjust state; from another one the wait below is enough.
        if (bat.controlType == PadBatting.type.Adjust)
            Tap(bat.adjuster);
        Until(() => bat.controlType == PadBatting.type.Hitting);
        // Pressed where nothing takes touches, so the finger holds the bat without setting off a
        // button. Bat lifts it later.
        Press(Free);
    }

    protected override void Connect()
    {
        (Main, Field, Events) = (Find<batting_ui_manager>(), Find<field_ui_manager>(), Find<event_ui_manager>());
        (Special, Bats) = (Find<special_ui_manager>(), Find<bat_ui_manager>());
        // Has to follow the lookups above, as the watches below do too: they use these managers
        // from the first step on.
        Events.Opening(null);
        When(() => Match.eventProcess == EventProcessType.StartInning, () => Events.PlayReady(Events.LineupShow));
        When(() => Match.bGameOver, () => Events.SetEndGame(Match.nGameScore[0], Match.nGameScore[1]));
        OnNewBatter(Introduce);
        When(() => IsPitchAsked, ShowBoard);
        When(() => Match.eventProcess == EventProcessType.Pitched, CloseChoices);
        On(() => IsInField, ShowField);
        OnCall(ShowCall);
        OnRuns(_ => Field.GetScore().showScore());
        When(static () => Control.HomerunCallInfo.IsOn, Field.Homerun_Active);
        On(() => Match.fieldBonusAcquiredNum, count => Special.GetFieldBonus().SetFieldBonus(count, Match.reserveFieldBonus));

        var zone = Controls.zone;
        On(() => (zone.batterCursorX, zone.batterCursorY), at =>
            Control.zone.updateBatterCursor(at.batterCursorX, at.batterCursorY));
        On(() => (zone.pitcherCursorX, zone.pitcherCursorY), at =>
            (Control.zone.pitcherCursorX, Control.zone.pitcherCursorY) = at);
        // On the mound the size is 1. The watch begins at 0, so even a size that stays 1 is passed
        // on in the first step of a match.
        On(() => Match.bMyTurn ? Match.batter.battingSizeRate : 1, size => zone.batSizeUpdate(size, 1, true));
    }

    protected override void OpenControls()
    {
        Control.DisableTimer();
        Controls.zoneImageActive(true);
        // Lays this zone where the live one stands, since the cursor values go from one to the
        // other without conversion.
        Controls.zone.Node.LocalPosition = Control.zone.Node.LocalPosition;
        Controls.initStealPickoffControl();
        if (Match.bMyTurn)
        {
            Controls.initBattingControl(Match.reservedNewBatter, Match.batter.bLastBuntTry);
            Controls.zone.initBatingControl();
            // No reset between pitches to the same batter; Introduce passes true for a new one.
            Bats.initBatUI(bReset: false);
        }
        else
        {
            Controls.initPitchingCotrol();
            Controls.zone.initPitchControl();
        }

        Main.PitchTimer.initTimer();
        Main.PitchTimer.timerstart();
    }

    protected override void PlayPitch()
    {
        if (Match.bMyTurn)
        {
            TakeBat();
            Bat(PixelsPerZoneUnit);
            return;
        }

        ChooseAndAim(Somewhere(80, 100));
        // The finger put down in ChooseAndAim is still holding while the gauge sweeps, and lifting
        // it past 30 ends the hold.
        Until(() => Controls.pitchingControl.pitchGauge.Sweep.curPosX > 30);
        Lift();
    }

    private void Introduce()
    {
        Events.PlayerInfo();
        Controls.NewBatterStealPickoffControl();
        Controls.zone.setBattingCursorInit();
        Bats.initBatUI(bReset: true);
    }

    private void ShowBoard()
    {
        Main.Profile.ProfileUIActive(true, false);
        Main.Profile.boardUpdate();
        Special.GetFieldBonus().Active(true);
        Special.GetChat().emojiUIActive(true);
    }

    /// <summary>
    /// Runs as the match turns to Pitched. Which controls to close depends on the side, just as
    /// OpenControls chose which to open.
    /// </summary>
    private void CloseChoices()
    {
        Main.PitchTimer.stopTimer();
        Bats.removeBatUI();
        if (Match.bMyTurn)
            Controls.battingControlHide();
        else
            Controls.pitchControlCancel();
    }

    /// <summary>
    /// Entry and exit both empty the map first, so a second play does not add its runners to those
    /// of the one before. Only entry draws them and puts the batting controls away.
    /// </summary>
    private void ShowField(bool isInField)
    {
        Field.FieldUIActive(isInField);
        Field.GetMiniMap().DestroyAllMinimapRunner();
        if (!isInField)
            return;
        Controls.hideBattingControl();
        Controls.zoneImageActive(false);
        Controls.NewBatterStealPickoffControl();
        Bats.removeBatUI();
        foreach (var runner in Match.field.run.Active)
            Field.GetMiniMap().makeMinimapRunner(Match, runner, 0, bHitterRunner: false);
    }

    private void ShowCall(int call)
    {
        if (call >= SafeCall)
        {
            // OnCall tells of an out only in the field, but of safe and foul anywhere; outside the
            // field they are dropped here.
            if (IsInField)
                Field.GetCall().showFieldCall(CallWord(call), Match.field.doublePlayCheckCount);
            return;
        }

        Main.BallCount.showCount((COUNT_TYPE)call);
        Main.BallCount.showBallValue(Match.pitcher.selectedBallIndex, (int)Match.pitcher.curBallSpeed);
        Controls.hideBattingControl();
        Controls.zone.zoneSettingByFinishPitch((COUNT_TYPE)call);
    }
}

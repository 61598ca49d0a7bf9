/*
 * Leads the player's pitch from the choice to the throw. initPitchControl fills the slots; a
 * chosen slot sends them all away through releaseEvent and, once it has left, calls
 * setControlObject to open the pad. Pressing the pad starts the gauge, and letting go runs
 * pitchingProcess, which grades and throws. An intentional walk or a pitchout leaves this path
 * through GiveUpChoice.
 */
namespace mainui;

/// <summary>Pitching in the third display: choose a pitch, aim it while the gauge runs, and let go.</summary>
public class ui_pitching : MainPart
{
    private const float FadeTime = 0.2f;

    /// <summary>
    /// Written by the slot that is tapped and read by the later steps, so it must be set before the
    /// slots are released.
    /// </summary>
    public static PitchingArsenal selectedPitch = PitchingArsenal.FASTBALL;

    public ui_pitchselect[] select = [];
    public Node pitchSelect = null!, pitchControl = null!, walk = null!, pitchOut = null!;
    public ui_pitchGauge pitchGauge = null!;
    public ui_pitchControl controller = null!;
    public UserControlValue controlValue;
    public int totalSlotNum, intentionalwalkCount = 3;

    public void initPitchControl()
    {
        (walk.IsOn, pitchOut.IsOn, pitchSelect.IsOn) = (intentionalwalkCount > 0, true, true);
        (selectedPitch, pitchControl.IsOn, pitchGauge.Node.IsOn) = (PitchingArsenal.FASTBALL, false, false);
        var player = manager.GetPitcherData();
        // Empty entries are dropped first, so the pitches fill the slots without gaps. With four
        // pitches, slots 0 to 3 are shown and any further one is turned off without being filled.
        var pitches = Array.FindAll(player.ballType, static pitch => pitch != PitchingArsenal.NONE);
        totalSlotNum = pitches.Length;
        for (var slot = 0; slot < select.Length; slot++)
        {
            if (select[slot].Node.IsOn = slot < totalSlotNum)
                select[slot].init(player, pitches[slot], slot, releaseEvent);
        }
    }

    public void pitchControlCancel()
    {
        // Takes back the call that setControlObject put off, or the indicator would still be set
        // after the cancel.
        CancelCalls(setGuageObject);
        controller.controlCancel();
    }

    public void initentionalwalk()
    {
        // Each walk uses up one of the count, and at 0 initPitchControl hides the button too.
        if (intentionalwalkCount <= 0)
            return;
        GiveUpChoice();
        intentionalwalkCount--;
        manager.Event_IntentionalWalk();
    }

    public void pitchout()
    {
        GiveUpChoice();
        // The pitch counts as begun at once, though the throw comes a second later.
        manager.startPitchEvent = true;
        After(1, pitchOutProcess);
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendPitchOutInfo();
    }

    public void pitchOutProcess()
    {
        manager.pitchout_Pitch();
        manager.startMyPitch();
    }

    public void setControlObject()
    {
        (pitchSelect.IsOn, pitchControl.IsOn) = (false, true);
        Fade(pitchControl, 1, FadeTime);
        Fade(pitchGauge.Node, 1, FadeTime);
        // The pad calls pitchGuage when pressed. Its release goes through Run, because
        // pitchingProcess has waits in it.
        controller.init(pitchGuage, () => Run(pitchingProcess()));
        Controls.zone.zoneControlState(selectedPitch, pitcher.nSign);
        // Waits until the pad has faded in before the pitcher gets the pitch and the indicator is
        // set.
        After(FadeTime, setGuageObject);
    }

    public void setGuageObject()
    {
        pitcher.pitchSelectFinish(selectedPitch);
        manager.pitch.pitchOrigin.setIndicator(pitcher);
        manager.pitch.pitchOrigin.setIndicatorColor(manager.GetPitcherData().getBallDisplayValue(selectedPitch));
    }

    /// <summary>Tells the other player of an intentional walk three times, in case one gets lost.</summary>
    public IEnumerator<Wait> sendIBB()
    {
        for (var sent = 0; sent < 3; sent++)
        {
            pvpmanager.Instance.SendIBBInfo();
            yield return Wait.Seconds(0.2f);
        }
    }

    protected override void Created() => Place(pitchGauge.Node, 0, batting_ui_manager.Top - 266);

    /// <summary>No slot is chosen, so no aim follows; and the clock mustn't throw a pitch of its own meanwhile.</summary>
    private void GiveUpChoice()
    {
        selectedPitch = PitchingArsenal.FASTBALL;
        releaseEvent();
        Root.pitchTimer.stopTimer();
    }

    private void releaseEvent()
    {
        walk.IsOn = pitchOut.IsOn = false;
        HideSteals();
        // Each slot is handed setControlObject, but only the chosen one calls it, so the pad opens
        // once. After a walk or a pitchout no slot matches and it stays shut.
        for (var slot = 0; slot < totalSlotNum; slot++)
            select[slot].setRelease(slot, setControlObject);
    }

    private void pitchGuage()
    {
        pitchGauge.Node.IsOn = true;
        Place(pitchControl, batter.bLeft ? 180 : 250, -350);
        pitchGauge.init(selectedPitch);
    }

    private IEnumerator<Wait> pitchingProcess()
    {
        manager.pitch.pitchOrigin.releaseIndicator();
        // The gauge is stopped at the moment of release, before the fades, so the 0.4 seconds they
        // take don't change the grade.
        controlValue = pitchGauge.GetValue();
        Controls.zone.zoneSettingByGetSign();
        Fade(pitchControl, 0, FadeTime);
        yield return Wait.Seconds(FadeTime);
        Fade(pitchGauge.Node, 0, FadeTime);
        yield return Wait.Seconds(FadeTime);
        // The pitcher needs the grade and the aim before startMyPitch below sets the pitch going.
        pitcher.pitchControlFinish(controlValue, Controls.zone.pitcherCursorX, Controls.zone.pitcherCursorY);
        pitchControl.IsOn = pitchGauge.Node.IsOn = false;
        manager.startMyPitch();
    }
}

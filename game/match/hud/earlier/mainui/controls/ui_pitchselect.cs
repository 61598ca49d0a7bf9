/*
 * Shows one pitch as a slot that slides in, takes a tap and slides out. pitchSelect stores the
 * choice and then calls the release given to init; that comes back as setRelease on the slots in
 * use, and the chosen one carries on with the next step.
 */
namespace mainui;

/// <summary>One pitch to choose. It slides in from the right; the chosen one is the last to leave.</summary>
public class ui_pitchselect : MainPart
{
    private const float Away = 500, Overshoot = 109, Resting = 159, Gone = 659;

    public Label pitchText = null!, pitchValue = null!;
    public PitchingArsenal curPitch;
    public int selectedIndex = -1, curIndex;

    private Action? releaseEvent;

    /// <summary>
    /// Slots stand 63 apart: slot 0 at 252, slot 2 at 126.
    /// </summary>
    private float Y => 252 - (63 * curIndex);

    public void init(CPlayer player, PitchingArsenal type, int slot, Action release)
    {
        (curPitch, selectedIndex, curIndex, releaseEvent, pitchText.Text) = (type, -1, slot, release, type.ToString());
        pitchValue.ShowNumber(player.getBallRawValue(type));
        // A slide still under way from the last pitch would otherwise pull the slot from its new
        // place.
        StopRoutines();
        Node.StopTweens();
        Place(Node, Away - (12 * slot), Y);
        Run(Swerve(0.1f * slot, 0.2f, Resting, 0.1f, null));
    }

    /// <summary>A slot that is leaving can't be chosen any more.</summary>
    public void pitchSelect()
    {
        if (releaseEvent is not { } release)
            return;
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendPitchSelect();
        (manager.pitchTypeSelected, selectedIndex, ui_pitching.selectedPitch) = (true, curIndex, curPitch);
        // Must come after the choice is stored, since setRelease compares selectedIndex to find
        // the chosen slot.
        release();
    }

    public void setRelease(int slotIndex, Action next)
    {
        releaseEvent = null;
        StopRoutines();
        var isChosen = slotIndex == selectedIndex;
        // An unchosen slot 1 waits 0.15 seconds and slot 0 waits 0.2. The chosen one waits 0.95,
        // then needs 0.3 to leave before it calls next.
        Run(Swerve(isChosen ? 0.95f : (4 - slotIndex) * 0.05f, 0.1f, Gone, 0.2f, isChosen ? next : null));
    }

    private IEnumerator<Wait> Swerve(float delay, float timeOut, float end, float timeBack, Action? then)
    {
        yield return Wait.Seconds(delay);
        Slide(Node, Overshoot - (12 * curIndex), Y, timeOut);
        yield return Wait.Seconds(timeOut);
        Slide(Node, end - (12 * curIndex), Y, timeBack);
        yield return Wait.Seconds(timeBack);
        then?.Invoke();
    }
}

/*
 * Lets the pitching side pick its next pitch. Opening the panel through SetActive deals the
 * pitcher's pitches out to the buttons. SetBallType passes the choice to the pitcher and starts
 * Leave, which slides the buttons out and then closes the panel; autoBallSelect makes a random
 * choice instead.
 */
namespace baseballplay;

/// <summary>The choice of a pitch: a button for each that the pitcher has.</summary>
public class ControlPitchingSelect : EarlierPart
{
    public Node _active = null!;
    public pitchingSelectButton[] button = [];
    public PitchingArsenal selectBallType;
    public int totalSlotNum;

    public void Init(BallPlayManager _manager) => manager = _manager;

    public void SetActive(bool bActive)
    {
        // Only a change from hidden to shown goes on; a repeated call or a closing one ends here.
        if (bActive == _active.IsOn || !(_active.IsOn = bActive))
            return;
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendPitchTimer();
        PitcherBallInit();
    }

    public void PitcherBallInit()
    {
        // Gaps are closed up: two pitches with a NONE between them take slots 0 and 1, and the
        // buttons from 2 on are hidden.
        var pitches = Array.FindAll(pitcher.pPitcher.ballType, static pitch => pitch != PitchingArsenal.NONE);
        totalSlotNum = pitches.Length;
        for (var slot = 0; slot < button.Length; slot++)
        {
            if (button[slot].Node.IsOn = slot < totalSlotNum)
                button[slot].setInit(pitcher.pPitcher, pitches[slot], slot);
        }
    }

    public void SetBallType(int slot, PitchingArsenal selectBall)
    {
        pushButton(slot);
        pitcher.setBallSelect(selectBallType = selectBall);
    }

    public void pushButton(int selected) => Run(Leave(selected));

    /// <summary>Chooses for a player who doesn't. False when there is nothing to choose just now.</summary>
    public bool autoBallSelect()
    {
        if (!_active.IsOn)
            return false;
        var slot = MyMath.GetRand(0, totalSlotNum);
        pitcher.setBallSelect(button[slot]._selectedBall);
        SlideOut(slot);
        return true;
    }

    public PitchingArsenal GetSelectBall() => selectBallType;

    private void SlideOut(int chosen)
    {
        for (var slot = 0; slot < totalSlotNum; slot++)
            button[slot].setRelease(chosen, slot);
    }

    private IEnumerator<Wait> Leave(int chosen)
    {
        SlideOut(chosen);
        // Leaves the chosen button its time and half a second more before the panel goes.
        yield return Wait.Seconds(pitchingSelectButton.ChosenStays + 0.5f);
        SetActive(false);
    }
}

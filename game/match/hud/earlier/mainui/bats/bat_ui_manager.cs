namespace mainui;

/// <summary>The button for a change of bats. The match waits while its popup is open.</summary>
public class bat_ui_manager : Singleton<bat_ui_manager>
{
    private const int MostChanges = 3;

    public Node bat_button = null!;
    public Label remainTimeLabel = null!;
    public bat_popup bat_pop = null!;
    public bool bActiveAvailable;

    private EventProcessType lastProcess;

    private static BallPlayManager manager => BallPlayManager.GetInstance!;

    /// <param name="bReset">Gives the popup its whole time again.</param>
    public void initBatUI(bool bReset)
    {
        if (!manager.bMyTurn || !(bActiveAvailable |= bReset))
            return;
        if (bReset)
            bat_pop.setTimeReset();
        bat_button.IsOn = manager.batUseCount < MostChanges;
        remainTimeLabel.Text = $"{MostChanges - manager.batUseCount} REMAIN";
    }

    public void removeBatUI() => bat_button.IsOn = false;

    public void batButtonPress()
    {
        if (manager.eventProcess is < EventProcessType.BattingReady or > EventProcessType.PitchTimer)
            return;
        batpopupOpen();
        removeBatUI();
    }

    public void batpopupOpen()
    {
        if (!bat_pop.init(0, backProcess))
            return;
        lastProcess = manager.eventProcess;
        HoldMatch();
        bat_pop.Node.IsOn = true;
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendBatUIOpen();
    }

    public void batPopupClose() => bat_pop.quit();

    /// <summary>Does nothing: a choice changes no bat here.</summary>
    public void batSelect() { }

    /// <summary>The popup has closed: the match goes on from where it was held.</summary>
    public void backProcess()
    {
        bActiveAvailable = false;
        if (lastProcess == EventProcessType.BattingReady)
            manager.bBatChangeUI = false;
        else
            manager.Event_PitchReady(manager.reservedNewBatter);
    }

    private void HoldMatch()
    {
        if (lastProcess == EventProcessType.BattingReady)
        {
            manager.bBatChangeUI = true;
            return;
        }

        manager.stopAllBattinviewEvent();
        if (lastProcess != EventProcessType.PitchTimer)
            return;
        BallPlayManager.Hud.Control.StopTimer();
        batting_ui_manager.GetInstance?.pitchTimer.stopTimer();
    }
}

namespace baseballplay;

// Reports of the match's state, and absences of the player.
public partial class BallPlayManager
{
    public void SendGameLog(BaseballPlayLog code, string detail) { }
    public bool checkChanceModeEnd(int result) => false;
    public void SendNetLoseState() { }

    public void checkFocusOn() { }
    public void checkFocusOff() { }
    public string getNetLoseInfo() => "";
    public IEnumerator<Wait> backToSimulation() { yield break; }
    public void simulationBackSetting() { }
    public IEnumerator<Wait> waitChanceModeToNextStep() { yield break; }

    public void SendPitchState() { }
    public void SendHittingState() { }
    public string getGameState() => "";
    public void setChanceMode() { }
    public void backToActionSetting() { }
    public void fieldCharacterInit() { }
    public void syncRunner() { }
    public void fastInnintSimulFrame() { }
}

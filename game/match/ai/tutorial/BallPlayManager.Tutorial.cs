namespace baseballplay;

// The first lessons.
public partial class BallPlayManager
{
    public void tutoNextStep(int step, int phase) { }
    public void SetFinishTutorial() { }

    public void tutorialStateSetting() { }
    public bool check_and_control_tutorialSetting() => false;
    public void setTeamInfo_Tutorial() { }
    public void Tuto_gameOpening() { }
    public void startTutoPitch() { }
    public void finishTutorial() { }

    public void Tuto_startInning() { }
    public void SetScreenTouched(bool touched) { }

    public IEnumerator<Wait> tutoStartProcess() { yield break; }
    public IEnumerator<Wait> tutoBattingReadyProcess() { yield break; }
    public IEnumerator<Wait> tutoPitchReadyProcess(bool bNewBatter) { yield break; }
    public IEnumerator<Wait> setSwingGuide_TouchScreen() { yield break; }
    public IEnumerator<Wait> setSwingGuide_Swing() { yield break; }
    public IEnumerator<Wait> setSwingGuide_TopRightPosition() { yield break; }
    public IEnumerator<Wait> setSwingGuide_Swing2() { yield break; }
    public IEnumerator<Wait> setHitGuide_Popup(string title, string text, bool center) { yield break; }
    public IEnumerator<Wait> setHitGuide_TouchScreen(int type) { yield break; }
    public IEnumerator<Wait> checkScreenPressed() { yield break; }
    public IEnumerator<Wait> tutoPitchingStart() { yield break; }
    public IEnumerator<Wait> optionProcess() { yield break; }
    public IEnumerator<Wait> finishProcess() { yield break; }
}

namespace baseballplay;

// What all event games and the practice have in common.
public partial class BallPlayManager
{
    public void initGameEventGame1(Node loadObj) { }
    public void initGameEventGame2(Node loadObj) { }
    public void initGameEventGame4(Node loadObj) { }
    public void initGamePractice(Node loadObj) { }
    public void Event_BattingReady_Event() { }
    public bool checkBattingViewReturn_EvetGame1() => true;
    public bool checkBattingViewReturn_EvetGame4() => true;
    public void returnBattingView_EventGame1() { }
    public void returnBattingView_EventGame4() { }
    public void returnBattingView_Practice() { }
    public void AddEventScore(int score) { }
    public int getEventMaxNum() => 0;
    public int GetEventScore() => 0;
    public int GetEventPitchNum() => 0;

    public IEnumerator<Wait> loadObjectEventGame1() { yield break; }
    public IEnumerator<Wait> loadObjectEventGame2() { yield break; }
    public IEnumerator<Wait> loadObjectEventGame4() { yield break; }
    public IEnumerator<Wait> loadObjectPractice() { yield break; }
    public IEnumerator<Wait> initEventGameLineup() { yield break; }
    public IEnumerator<Wait> initEvent2GameLineup() { yield break; }
    public IEnumerator<Wait> EventGame4_EndProcess() { yield break; }
    public IEnumerator<Wait> Practice_EndProcess() { yield break; }
    public IEnumerator<Wait> EventGame1_OpeningProcess() { yield break; }
    public IEnumerator<Wait> EventGame1_StartProcess() { yield break; }
    public IEnumerator<Wait> EventGame1_BattingReadyProcess() { yield break; }
    public IEnumerator<Wait> EventGame1_PitchReadyProcess(bool bNewBatter) { yield break; }
    public IEnumerator<Wait> EventGame2_OpeningProcess() { yield break; }
    public IEnumerator<Wait> EventGame2_StartProcess() { yield break; }
    public IEnumerator<Wait> EventGame2_BattingReadyProcess() { yield break; }
    public IEnumerator<Wait> EventGame2_PitchReadyProcess(bool bNewBatter) { yield break; }
    public IEnumerator<Wait> EventGame4_OpeningProcess() { yield break; }
    public IEnumerator<Wait> EventGame4_StartProcess() { yield break; }
    public IEnumerator<Wait> EventGame4_BattingReadyProcess() { yield break; }
    public IEnumerator<Wait> EventGame4_PitchReadyProcess(bool bNewBatter) { yield break; }
    public IEnumerator<Wait> Practice_OpeningProcess() { yield break; }
    public IEnumerator<Wait> Practice_StartProcess() { yield break; }
    public IEnumerator<Wait> Practice_BattingReadyProcess() { yield break; }
    public IEnumerator<Wait> Practice_PitchReadyProcess(bool bNewBatter) { yield break; }
    public IEnumerator<Wait> EventGame1_EndProcess() { yield break; }
    public IEnumerator<Wait> EventGame2_EndProcess() { yield break; }

    public void initEventGame1_Setting() { }
    public void initEventGame2_Setting() { }
    public void initEventGame4_Setting() { }
    public void initPractice_Setting() { }
    public void eventGameStateInit() { }
    public void tutorialStateInit() { }
    public void setTeamInfo_EventGame1() { }
    public void EventGame1_Opening() { }
    public void EventGame2_Opening() { }
    public void EventGame4_Opening() { }
    public void Practice_Opening() { }
    public void EventGame1_StartGame() { }
    public void EventGame2_StartGame() { }
    public void EventGame4_StartGame() { }
    public void Practice_StartGame() { }
    public void returnBattingView_EventGame2() { }
    public void initPitcher_EventGame1() { }
    public void initPitcher_EventGame2() { }
    public void initPitcher_EventGame4() { }
    public void End_EventGame1() { }
    public void End_EventGame2() { }
    public void End_EventGame4() { }
    public void End_Practice() { }
}

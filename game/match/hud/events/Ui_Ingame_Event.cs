namespace LateInnings;

/// <summary>Banners, cards and changes of view. Operations with a result answer how many seconds to wait.</summary>
public class Ui_Ingame_Event : Component
{
    public void PlayReady(BallPlayManager manager) { }
    public float GameGuideText(BallPlayManager manager, bool leadOff, int posY) => 0;
    public float GameGuideText_EventGame(BallPlayManager manager, int event_num) => 0;
    public float GameGuideText_EventGame2(Event2_MoveType cur, Event2_MoveType last) => 0;
    public float GameGuideText_EventGame3(BallPlayManager manager, int event_num) => 0;

    public float SetPlayerInfo(bool leadOff, CPlayer pitcher, CPlayer batter) => 0;
    public float SetOnlyPitcherInfo(CPlayer pitcher) => 0;
    public float SetOnlyHitterInfo(CPlayer batter) => 0;
    public void SetRunnerStateView(bool[] bOnBase, int outCount) { }

    public void ShowNetworkError() { }
    public void SetChangeView(int cameraState) { }
    public void SetChangeViewNormalGame(BallPlayManager manager) { }
    public void SetViewCapture(int cameraState, bool bActive) { }
    public void SetChangeViewTutoScene() { }
    public void BattingSkillEnd() { }
    public void SetChangeTheBat() { }

    public void LoadEvent4UI() { }
    public Ui_Event4Guide Event4UI() => null!;
}

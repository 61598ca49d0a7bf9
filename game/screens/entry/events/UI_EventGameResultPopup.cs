namespace LateInnings;

/// <summary>Score and prizes of an event game.</summary>
public class UI_EventGameResultPopup : UIPopup
{
    public static bool IsEscapable() => true;

    public void InitEventGame(int baseDataId) { }

    public void SetScore(int score, int goalPrizeNo, GachaRewardResult? reward, int rewardBits) { }

    public void OnClickOpenButton() { }

    public void OnClickExitButton() { }
}

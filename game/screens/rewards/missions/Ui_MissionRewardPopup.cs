namespace LateInnings;

/// <summary>Missions and the chest behind them.</summary>
public class Ui_MissionRewardPopup : UIPopup
{
}

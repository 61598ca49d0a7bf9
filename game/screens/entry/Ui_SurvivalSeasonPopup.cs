namespace LateInnings;

/// <summary>Rank and reward of the season that ended.</summary>
public class Ui_SurvivalSeasonPopup : UIPopup
{
    public void Show(UltimateArenaSeasonRewardResult? reward, Action? close) { }
}

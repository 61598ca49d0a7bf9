namespace LateInnings;

/// <summary>Rankings and rules of the arena.</summary>
public class Ui_SurvivalInfoPopup : UIPopup
{
    public void Show() { }

    public void UpdateRanking(UltimateArenaRankingResult? result) { }
}

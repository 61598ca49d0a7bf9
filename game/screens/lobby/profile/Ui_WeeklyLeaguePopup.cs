namespace LateInnings;

/// <summary>Last season's best.</summary>
public class Ui_WeeklyLeaguePopup : UIPopup
{
    public void Show(Action? close) { }

    public void UpdateGlobalRanking(GlobalRankingResult? result) { }
}

namespace LateInnings;

/// <summary>The list of the best.</summary>
public class Ui_GlobalRankingPopup : UIPopup
{
    public void UpdateRanking(GlobalRankingResult? result) { }

    public void Error() { }
}

namespace LateInnings;

/// <summary>The best of all players.</summary>
public class Ui_RankingPopup : UIPopup
{
    public static bool IsEscapable() => true;

    public void Show() { }

    public void ShowRule() { }

    public void UpdateGlobalRanking(GlobalRankingResult? result) { }

    public void GlobalRankingError() { }
}

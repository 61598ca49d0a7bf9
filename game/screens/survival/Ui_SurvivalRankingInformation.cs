namespace LateInnings;

/// <summary>The plate below the tier's mark: tier and rank as the player has last seen them, and his points.</summary>
public class Ui_SurvivalRankingInformation : Ui_SurvivalObject
{
    public Label tierTitle = null!, rankingText = null!, pointText = null!;

    public void Refresh()
    {
        var rank = GameConfig.GetLatestRanking();
        ShowTierName(tierTitle, GameConfig.GetTier(GameConfig.GetLatestTier()));
        rankingText.Text = GetRankNumber(rank) + (rank > 0 ? WriteRankUnit(rank, type: 1) : "");
        pointText.Text = DeckTexts.Number(MainManager.MyInfo.Arena?.userUltimateArenaDto?.point ?? 0);
    }
}

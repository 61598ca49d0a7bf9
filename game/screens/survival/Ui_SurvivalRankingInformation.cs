namespace LateInnings;

/// <summary>The plate below the tier's mark: the tier that the player has seen, and his points.</summary>
public class Ui_SurvivalRankingInformation : Ui_SurvivalObject
{
    public Label tierTitle = null!;
    public Label pointText = null!;

    public void Refresh()
    {
        ShowTierName(tierTitle, GameConfig.GetTier(GameConfig.GetLatestTier()));
        pointText.Text = DeckTexts.Number(MainManager.MyInfo.Arena?.userUltimateArenaDto?.point ?? 0);
    }
}

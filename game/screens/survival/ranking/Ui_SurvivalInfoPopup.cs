namespace LateInnings;

/// <summary>The arena's ranking, and what each tier brings.</summary>
public class Ui_SurvivalInfoPopup : UIPopup
{
    private const int Ranking = 0;

    public TabBar tabs = null!;
    public Ui_SurvivalInfoRankingTab rankingTab = null!;
    public Ui_SurvivalInfoRewardTab rewardTab = null!;

    public void Show() => tabs.Choose(Ranking);

    /// <param name="result">None when the page has failed.</param>
    public void UpdateRanking(UltimateArenaRankingResult? result) => rankingTab.UpdateRanking(result);

    public override void Update()
    {
        base.Update();
        if (MainManager.MyInfo.Arena?.currentUltimateArenaSeason?.CloseTime < Clock.Utc)
            CloseUI();
    }

    /// <summary>When the list has told of another rank, the arena shows the change.</summary>
    public override void CloseUI()
    {
        base.CloseUI();
        (var hasMoved, GameConfig.UpdateArenaRanking) = (GameConfig.UpdateArenaRanking, false);
        if (hasMoved && MainManager.UI.GetOpenWindow<Ui_SurvivalWindow>() is { } arena)
            arena.UpdateTierMark();
    }

    private void ShowTab(int tab)
    {
        rankingTab.Show(tab == Ranking);
        rewardTab.SetActive(tab != Ranking);
    }
}

namespace LateInnings;

/// <summary>The players of the arena's season.</summary>
public class Ui_SurvivalInfoRankingTab : PlayerRanking<Ui_SurvivalUserItem, UltimateArenaRankingEntry>
{
    public void Show(bool show)
    {
        Node.IsOn = show;
        if (show)
            Show();
    }

    public void UpdateRanking(UltimateArenaRankingResult? result)
    {
        if (result != null)
            TakePage(result.rankingEntryList ?? [], DescribeOwn(result.ultimateArenaRankInfo));
        else
            list.FailPage();
    }

    protected override bool IsSame(UltimateArenaRankingEntry shown, UltimateArenaRankingEntry entry) =>
        shown.userId == entry.userId;

    protected override Ui_SurvivalUserItem Add(UltimateArenaRankingEntry entry)
    {
        var row = base.Add(entry);
        if (row.IsOwn && MainManager.MyInfo.Arena?.ultimateArenaRankInfo is { } known && known.rank != entry.rank)
            (known.rank, GameConfig.UpdateArenaRanking) = (entry.rank, true);
        return row;
    }

    private static UltimateArenaRankingEntry DescribeOwn(UltimateArenaRankInfo? place) => new()
    {
        userId = MainManager.MyInfo.GetUserID(),
        rank = place?.rank ?? 0,
        score = place?.score ?? 0,
        userProfileBaseDto = OwnProfile.Describe(),
        ClanBadge = OwnProfile.DescribeClan(),
    };

    private void NextPage(int page) => MainManager.Network.REQ_GetUltimateArenaRanking(page);
}

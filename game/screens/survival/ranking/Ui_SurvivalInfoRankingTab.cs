/*
 * Fills the paged ranking of the running season. Show drops the rows when the season has changed
 * since they were last shown, then lets the base list go on. UpdateRanking passes on a page with
 * an entry built for the player himself, or reports that it failed.
 */
namespace LateInnings;

/// <summary>The players of the arena's season.</summary>
public class Ui_SurvivalInfoRankingTab : PlayerRanking<Ui_SurvivalUserItem, UltimateArenaRankingEntry>
{
    /// <summary>The one whose players the rows show.</summary>
    private int? season;

    public void Show(bool show)
    {
        Node.IsOn = show;
        if (!show)
            return;
        var running = MainManager.MyInfo.Arena?.currentUltimateArenaSeason?.seasonId;
        if (season != running)
            Clear();
        season = running;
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
        // The list's own entry overrides the rank known so far: known 12 and entry 9 store 9 and
        // raise the flag, which the popup reads and clears on closing.
        if (row.IsOwn && MainManager.MyInfo.Arena?.ultimateArenaRankInfo is { } known && known.rank != entry.rank)
            (known.rank, GameConfig.UpdateArenaRanking) = (entry.rank, true);
        return row;
    }

    /// <summary>
    /// Without a place, rank and score are 0.
    /// </summary>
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

/*
 * Shows the global ranking as a list loaded in pages. The popup passes its calls on to
 * GlobalRanking, which takes the server's pages into the list together with an entry for the
 * player himself, built from the same answer.
 */
namespace LateInnings;

/// <summary>All players by their wins.</summary>
public class Ui_GlobalRankingPopup : UIPopup
{
    public GlobalRanking ranking = null!;

    public void Show() => ranking.Show();

    public void UpdateRanking(GlobalRankingResult result) => ranking.UpdateRanking(result);

    public void Error() => ranking.list.FailPage();
}

public class GlobalRanking : PlayerRanking<Ui_GlobalRankingItem, GlobalRankingEntry>
{
    public void UpdateRanking(GlobalRankingResult result)
    {
        // Other screens ask for the first page too, and their answers come here as well.
        var entries = result.globalRankingEntryList ?? [];
        // An answer that starts with rank 1 is a first page, and is dropped while a later one is
        // wanted. Answers that are empty or start at another rank are taken.
        if (entries is not [{ rank: 1 }, ..] || list.WantedPage == RankedList.FirstPage)
            TakePage(entries, DescribeOwn(result));
    }

    /// <summary>
    /// Entries are matched by rank, whoever the player is.
    /// </summary>
    protected override bool IsSame(GlobalRankingEntry shown, GlobalRankingEntry entry) => shown.rank == entry.rank;

    private static GlobalRankingEntry DescribeOwn(GlobalRankingResult result) => new()
    {
        userId = MainManager.MyInfo.GetUserID(),
        rank = result.myRank,
        totalWinCount = result.RankBattleWinCount + result.ultimateArenaWinCount,
        userProfileBaseDto = OwnProfile.Describe(),
        clanBadge = OwnProfile.DescribeClan(),
    };

    private void NextPage(int page) => MainManager.Network.REQ_GetGlobalRankingData(page);
}

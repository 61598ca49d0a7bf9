namespace LateInnings;

/// <summary>The season's players, page by page. It keeps what it has loaded.</summary>
public class Ui_SurvivalInfoRankingTab : Component
{
    public RankedList list = null!;
    public Ui_SurvivalUserItem item = null!, topItem = null!, bottomItem = null!;

    private Ui_SurvivalUserItem? myItem;

    public RowList<Ui_SurvivalUserItem> Rows => field ??= new(item);

    public void Show(bool show)
    {
        Node.IsOn = show;
        if (!show)
            return;
        if (list.Pages == 0)
            list.AskForPage();
        foreach (var own in (Ui_SurvivalUserItem?[])[myItem, topItem, bottomItem])
            own?.UpdateMyProfile();
    }

    public void UpdateRanking(UltimateArenaRankingResult? result)
    {
        if (result == null)
        {
            list.FailPage();
            return;
        }

        // Ranks drift between two requests: who has come down onto this page is in the list already.
        var entries = result.rankingEntryList ?? [];
        foreach (var entry in entries.Where(entry => Rows.All(row => row.Data!.userId != entry.userId)))
            Add(entry);
        var own = myItem?.Data ?? DescribeOwn(result.ultimateArenaRankInfo);
        topItem.Initialize(own);
        bottomItem.Initialize(own);
        list.SetOwnRow(myItem?.Node, isRanked: own.rank > 0);
        list.TakePage(entries.Length);
    }

    /// <summary>While his row hasn't come, the way to it leads to the end of the list, where the next page is fetched.</summary>
    public void OnClickMoveToMyRank() => list.GlideTo((myItem ?? (bottomItem.Node.IsOn ? Rows.LastOrDefault() : null))?.Node);

    private static UltimateArenaRankingEntry DescribeOwn(UltimateArenaRankInfo? place) => new()
    {
        userId = MainManager.MyInfo.GetUserID(),
        rank = place?.rank ?? 0,
        score = place?.score ?? 0,
        userProfileBaseDto = OwnProfile.Describe(),
        ClanBadge = OwnProfile.DescribeClan(),
    };

    private void Add(UltimateArenaRankingEntry entry)
    {
        var row = Rows.Add();
        row.Initialize(entry);
        if (!row.IsOwn)
            return;
        myItem = row;
        if (MainManager.MyInfo.Arena?.ultimateArenaRankInfo is { } known && known.rank != entry.rank)
            (known.rank, GameConfig.UpdateArenaRanking) = (entry.rank, true);
    }

    private void NextPage(int page) => MainManager.Network.REQ_GetUltimateArenaRanking(page);
}

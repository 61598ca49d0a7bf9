namespace LateInnings;

/// <summary>The season's players, page by page. It keeps what it has loaded.</summary>
public class Ui_SurvivalInfoRankingTab : Component
{
    public RankedList list = null!;
    public Ui_SurvivalUserItem item = null!, topItem = null!, bottomItem = null!;

    private Ui_SurvivalUserItem? myItem;
    /// <summary>The page that comes was asked for to show the player's own row.</summary>
    private bool seeksOwnRow;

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

        // Ranks drift between two requests: who has moved onto this page is in the list already.
        var entries = result.rankingEntryList ?? [];
        var (formerTop, topPage) = (Rows.FirstOrDefault(), list.TopPage);
        var fresh = entries.Where(entry => Rows.All(row => row.Data!.userId != entry.userId)).Select(Add).ToList();
        ShowOwn(myItem?.Data ?? DescribeOwn(result.ultimateArenaRankInfo));
        list.TakePage(entries.Length);
        if (list.TopPage < topPage)
            PutOnTop(fresh, formerTop);
        else if (seeksOwnRow)
            ReachOwnRow();
    }

    public void OnClickMoveToTop()
    {
        if (list.TopPage == RankedList.FirstPage)
            list.MoveToTop();
        else
            BeginAt(RankedList.FirstPage, seeksOwnRow: false);
    }

    /// <summary>A row that hasn't come may lie a hundred pages further down: the list begins anew at its page.</summary>
    public void OnClickMoveToMyRank()
    {
        if (myItem == null && bottomItem.Data is { rank: > 0 } own)
            BeginAt(RankedList.PageOf(own.rank), seeksOwnRow: true);
        else
            list.MoveToOwnRow();
    }

    private static UltimateArenaRankingEntry DescribeOwn(UltimateArenaRankInfo? place) => new()
    {
        userId = MainManager.MyInfo.GetUserID(),
        rank = place?.rank ?? 0,
        score = place?.score ?? 0,
        userProfileBaseDto = OwnProfile.Describe(),
        ClanBadge = OwnProfile.DescribeClan(),
    };

    private void BeginAt(int page, bool seeksOwnRow)
    {
        (myItem, this.seeksOwnRow) = (null, seeksOwnRow);
        Rows.Clear();
        list.ForgetPages(page);
        list.SetOwnRow(null, isRanked: bottomItem.Data is { rank: > 0 });
        list.AskForPage();
    }

    /// <summary>He may have moved to another page since his rank was told.</summary>
    private void ReachOwnRow()
    {
        seeksOwnRow = false;
        if (myItem != null)
            list.JumpTo(myItem.Node);
        else if (RankedList.PageOf(bottomItem.Data!.rank) != list.TopPage)
            OnClickMoveToMyRank();
    }

    /// <summary>The row that was the first stays in sight.</summary>
    private void PutOnTop(List<Ui_SurvivalUserItem> rows, Ui_SurvivalUserItem? formerTop)
    {
        foreach (var (index, row) in rows.Index())
            Rows.Move(row, index);
        list.nextPage?.MoveToFront();
        list.JumpTo(formerTop?.Node);
    }

    private void ShowOwn(UltimateArenaRankingEntry own)
    {
        topItem.Initialize(own);
        bottomItem.Initialize(own);
        list.SetOwnRow(myItem?.Node, isRanked: own.rank > 0);
    }

    private Ui_SurvivalUserItem Add(UltimateArenaRankingEntry entry)
    {
        var row = Rows.Add();
        row.Initialize(entry);
        if (!row.IsOwn)
            return row;
        if (MainManager.MyInfo.Arena?.ultimateArenaRankInfo is { } known && known.rank != entry.rank)
            (known.rank, GameConfig.UpdateArenaRanking) = (entry.rank, true);
        return myItem = row;
    }

    private void NextPage(int page) => MainManager.Network.REQ_GetUltimateArenaRanking(page);
}

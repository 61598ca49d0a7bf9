namespace LateInnings;

/// <summary>All players by their wins, page by page. It keeps what it has loaded.</summary>
public class Ui_GlobalRankingPopup : UIPopup
{
    public RankedList list = null!;
    public Ui_GlobalRankingItem item = null!;
    public Ui_GlobalRankingItem topItem = null!;
    public Ui_GlobalRankingItem bottomItem = null!;

    private Ui_GlobalRankingItem? myItem;

    public IReadOnlyList<Ui_GlobalRankingItem> Rows => userList;

    private RowList<Ui_GlobalRankingItem> userList => field ??= new(item);

    public void Show()
    {
        if (list.Pages == 0)
            list.AskForPage();
        foreach (var own in (Ui_GlobalRankingItem?[])[myItem, topItem, bottomItem])
            own?.UpdateMyProfile();
    }

    public void UpdateRanking(GlobalRankingResult result)
    {
        var entries = result.globalRankingEntryList ?? [];
        foreach (var entry in entries.Where(entry => userList.All(row => row.Number != entry.rank)))
        {
            var row = userList.Add();
            row.Initialize(entry.rank, entry);
            if (row.IsOwn)
                myItem = row;
        }
        var own = myItem?.Data ?? new GlobalRankingEntry
        {
            userId = MainManager.MyInfo.GetUserID(),
            rank = result.myRank,
            totalWinCount = result.RankBattleWinCount + result.ultimateArenaWinCount,
            userProfileBaseDto = OwnProfile.Describe(),
            clanBadge = OwnProfile.DescribeClan(),
        };
        list.SetOwnRow(myItem?.Node, isRanked: own.rank > 0);
        topItem.Initialize(own.rank, own);
        bottomItem.Initialize(own.rank, own);
        list.TakePage(entries.Length);
    }

    /// <summary>The next showing begins at the first page again.</summary>
    public void ClearList()
    {
        myItem = null;
        userList.Clear();
        list.ForgetPages();
    }

    public void Error() => list.FailPage();

    private void NextPage(int page) => MainManager.Network.REQ_GetGlobalRankingData(page);
}

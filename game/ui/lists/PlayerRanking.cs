namespace LateInnings;

/// <summary>A player's row in a ranking.</summary>
public interface IRankedPlayer<TEntry>
{
    /// <summary>His rank; 0 for none.</summary>
    int Number { get; }

    bool IsOwn { get; }

    TEntry? Data { get; }

    void Initialize(TEntry data);

    void UpdateMyProfile();
}

/// <summary>
/// A ranking of players that comes page by page and keeps what has come. The own row may lie a hundred pages further down:
/// then the list begins anew at its page.
/// </summary>
/// <typeparam name="TRow">The class of a row.</typeparam>
/// <typeparam name="TEntry">What the server tells of a player.</typeparam>
public abstract class PlayerRanking<TRow, TEntry> : Component
    where TRow : Component, IRankedPlayer<TEntry>
    where TEntry : class
{
    public RankedList list = null!;
    public TRow item = null!, topItem = null!, bottomItem = null!;
    /// <summary>Leads to the own row.</summary>
    public Button mine = null!;

    private TRow? myItem;
    /// <summary>The page that comes was asked for to show the player's own row.</summary>
    private bool seeksOwnRow;

    public RowList<TRow> Rows => field ??= new(item);

    public void Show()
    {
        if (list.Pages == 0)
            list.AskForPage();
        foreach (var own in (TRow?[])[myItem, topItem, bottomItem])
            own?.UpdateMyProfile();
    }

    public void OnClickMoveToTop()
    {
        if (list.TopPage == RankedList.FirstPage)
            list.MoveToTop();
        else
            BeginAt(RankedList.FirstPage, seeksOwnRow: false);
    }

    public void OnClickMoveToMyRank()
    {
        if (myItem == null && bottomItem.Number > 0)
            BeginAt(RankedList.PageOf(bottomItem.Number), seeksOwnRow: true);
        else
            list.MoveToOwnRow();
    }

    /// <summary>Whether the list has this entry already. Ranks drift between two requests.</summary>
    protected abstract bool IsSame(TEntry shown, TEntry entry);

    /// <param name="entries">The page.</param>
    /// <param name="own">Stands for the player while his page hasn't come.</param>
    protected void TakePage(TEntry[] entries, TEntry own)
    {
        var (formerTop, topPage) = (Rows.FirstOrDefault(), list.TopPage);
        var fresh = entries.Where(entry => !Rows.Any(row => IsSame(row.Data!, entry))).Select(Add).ToList();
        topItem.Initialize(myItem?.Data ?? own);
        bottomItem.Initialize(myItem?.Data ?? own);
        mine.Interactable = bottomItem.Number > 0;
        list.SetOwnRow(myItem?.Node, isRanked: mine.Interactable);
        list.TakePage(entries.Length);
        if (list.TopPage < topPage)
            PutOnTop(fresh, formerTop);
        else if (seeksOwnRow)
            ReachOwnRow();
    }

    protected virtual TRow Add(TEntry entry)
    {
        var row = Rows.Add();
        row.Initialize(entry);
        myItem = row.IsOwn ? row : myItem;
        return row;
    }

    protected void Clear(int topPage = RankedList.FirstPage)
    {
        (myItem, seeksOwnRow) = (null, false);
        Rows.Clear();
        list.ForgetPages(topPage);
    }

    private void BeginAt(int page, bool seeksOwnRow)
    {
        Clear(page);
        this.seeksOwnRow = seeksOwnRow;
        list.SetOwnRow(null, isRanked: bottomItem.Number > 0);
        list.AskForPage();
    }

    /// <summary>He may have moved to another page since his rank was told.</summary>
    private void ReachOwnRow()
    {
        seeksOwnRow = false;
        if (myItem != null)
            list.JumpTo(myItem.Node);
        else if (RankedList.PageOf(bottomItem.Number) != list.TopPage)
            OnClickMoveToMyRank();
    }

    /// <summary>The row that was the first stays in sight.</summary>
    private void PutOnTop(List<TRow> rows, TRow? formerTop)
    {
        foreach (var (index, row) in rows.Index())
            Rows.Move(row, index);
        list.nextPage?.MoveToFront();
        list.JumpTo(formerTop?.Node);
    }
}

/*
 * Plays the player's move to his new rank. Show queues one or two pages, and NextPage stores each
 * answer and asks for the next until the queue is empty. Then the rows are filled and Travel moves
 * a copy of his row into place. A failed page or a missing own row closes the popup early, and
 * CloseUI runs the callback.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Lets the player's row travel to the rank that he has now, and closes by itself.</summary>
public class Ui_SurvivalRankingPopup : UIPopup
{
    /// <summary>
    /// Ranks below half of this size need page 1 alone; from half a page up to a full one, pages 1
    /// and 2 are fetched.
    /// </summary>
    private const int Page = RankedList.MaxEntry;
    private const float RestTime = 2;

    public RankedList list = null!;
    public Ui_SurvivalUserItem item = null!;
    /// <summary>The copy of his row that travels, over the list and its edges.</summary>
    public Ui_SurvivalUserItem mover = null!;
    public Node topPosition = null!, bottomPosition = null!;
    public Curve MoveCurve = Curve.Linear, ScaleCurve = Curve.Linear;
    public float DirectionDelay = 1, DirectionDuration = 1;

    private readonly List<UltimateArenaRankingEntry> entryList = [];
    private Queue<int> pages = [];
    private int beforeRank;
    private Action? callback;

    private RowList<Ui_SurvivalUserItem> Rows => field ??= new(item);

    public static bool IsEscapable() => MainManager.Popup.GetOpenPopup<Ui_SurvivalRankingPopup>() == null;

    /// <summary>The rank's own page, and the one beside it to which it lies nearer.</summary>
    public static int[] PagesAround(int rank) => (rank / Page) switch
    {
        var full when rank % Page >= Page / 2 => [full + 1, full + 2],
        0 => [1],
        var full => [full, full + 1],
    };

    /// <param name="callback">Runs once in any case, also when there is nothing to show.</param>
    public void Show(int beforeRank, int currentRank, Action? callback)
    {
        (this.beforeRank, this.callback, pages) = (beforeRank, callback, new(PagesAround(currentRank)));
        entryList.Clear();
        Rows.Clear();
        mover.Node.IsOn = false;
        // The empty array starts the chain of requests, whereas null would count as a failed page.
        NextPage([]);
    }

    /// <param name="entries">None when the page has failed.</param>
    public void NextPage(UltimateArenaRankingEntry[]? entries)
    {
        entryList.AddRange(entries ?? []);
        if (entries == null)
            CloseUI();
        else if (pages.TryDequeue(out var page))
            MainManager.Network.REQ_GetUltimateArenaRankingDirection(page);
        else
            ShowList();
    }

    public override void CloseUI()
    {
        (var next, callback) = (callback, null);
        base.CloseUI();
        next?.Invoke();
    }

    private void ShowList()
    {
        // Should ranks shift between two requests, a player can be on both pages; his first entry
        // stays.
        Rows.Fill(entryList.DistinctBy(static entry => entry.userId), static (row, entry, _) => row.Initialize(entry));
        if (Rows.FirstOrDefault(static row => row.IsOwn) is { } own)
            Run(Travel(own));
        else
            CloseUI();
    }

    private IEnumerator<Wait> Travel(Ui_SurvivalUserItem own)
    {
        var (seat, rank) = (own.Get<Group>()!, own.Data!.rank);
        // Hidden by alpha, the row still holds its place as a gap for the mover to land in.
        seat.Alpha = 0;
        list.JumpTo(own.Node);
        yield return Wait.Seconds(DirectionDelay);
        // A smaller number is better, so a fall from 5 to 9 enters from the top. A rise, an equal
        // rank or no earlier rank (0) enters from the bottom.
        var start = (beforeRank > 0 && beforeRank < rank ? topPosition : bottomPosition).Position;
        mover.Initialize(own.Data);
        mover.Node.IsOn = true;
        MainManager.Sound.PlayOneShotSound("rank_move");
        for (var share = 0f; share < 1; share += Clock.Step / DirectionDuration)
        {
            var way = Math.Clamp(MoveCurve.At(share), 0, 1);
            mover.Node.Position = Vector3.Lerp(start, own.Node.Position, way);
            mover.Node.LocalScale = new Vector3(1 + ScaleCurve.At(share));
            // The number follows the way covered: from 20 to 10, it reads 17 at 0.3. Without an
            // earlier rank it shows the final one throughout.
            mover.SetRank(beforeRank > 0 ? (int)MathF.Round(float.Lerp(beforeRank, rank, way)) : rank);
            yield return Wait.Step;
        }
        (mover.Node.IsOn, seat.Alpha) = (false, 1);
        yield return Wait.Seconds(RestTime);
        CloseUI();
    }
}

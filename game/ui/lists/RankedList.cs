using System.Numerics;

namespace LateInnings;

/// <summary>
/// A list of ranks that keeps the player in sight: it glides to his row, and pins a copy of that to the edge beyond which it
/// lies. With a marker at its end it asks for its rows page by page, from the first or from one far down.
/// </summary>
public class RankedList : Component
{
    /// <summary>Rows of a page that isn't the last.</summary>
    public const int MaxEntry = 10;
    public const int FirstPage = 1;

    private const float ScrollTick = 1;
    private const float MarkerDelay = 0.5f;
    private const string Glide = "glide";

    public ScrollView scrollRect = null!;
    public Curve curve = Curve.Parse("0:0 1:1");
    /// <summary>The copies of the own row. Whoever fills the list fills them.</summary>
    public Node? topItem;
    public Node? bottomItem;
    /// <summary>Lies behind the last row while there are more.</summary>
    public Node? nextPage;
    /// <summary>Lies before the first row of a list that began further down.</summary>
    public Button? previousPage;

    private Node? ownRow;
    private bool isRanked;
    private bool isAsking;
    /// <summary>The page that is asked for belongs before the others.</summary>
    private bool asksUpward;
    /// <summary>The page that failed isn't asked for again before the player wants it.</summary>
    private bool hasFailed;

    /// <summary>Asks for the page of this number. The answer comes to <see cref="TakePage"/> or <see cref="FailPage"/>.</summary>
    public Signal<int> PageWanted { get; } = new();

    /// <summary>How many pages have come.</summary>
    public int Pages { get; private set; }

    /// <summary>The number of the uppermost of them.</summary>
    public int TopPage { get; private set; } = FirstPage;

    /// <summary>The number of the page that comes next.</summary>
    public int WantedPage => asksUpward ? TopPage - 1 : TopPage + Pages;

    /// <summary>Which part is shown, from 1 at the top to 0.</summary>
    public float Position
    {
        get => scrollRect.Place.Y;
        set => scrollRect.Place = new Vector2(0, value);
    }

    private Node Content => scrollRect.Content!;

    private Node Window => scrollRect.Window ?? scrollRect.Node;

    public static int PageOf(int rank) => FirstPage + (Math.Max(0, rank - 1) / MaxEntry);

    /// <param name="row">The player's; none while it isn't in the list.</param>
    /// <param name="isRanked">Without a row he stands somewhere below the last one.</param>
    public void SetOwnRow(Node? row, bool isRanked = false)
    {
        (ownRow, this.isRanked) = (row, isRanked);
        Pin();
    }

    /// <summary>The position that has a row in the middle, as far as the ends allow; the top for no row.</summary>
    public float PositionOf(Node? row)
    {
        Content.ArrangeNow();
        var room = Content.Box.Height - Window.Box.Height;
        if (row == null || room <= 0)
            return 1;
        var depth = Content.Box.LocalMin.Y + Content.Box.Height - row.LocalPosition.Y;
        return 1 - Math.Clamp((depth - (Window.Box.Height / 2)) / room, 0, 1);
    }

    public void JumpTo(Node? row)
    {
        this.FindTween(Glide)?.Stop();
        scrollRect.Velocity = Vector2.Zero;
        Position = PositionOf(row);
    }

    public void GlideTo(Node? row)
    {
        var (from, to) = (Position, PositionOf(row));
        scrollRect.Velocity = Vector2.Zero;
        this.Change(Glide, ScrollTick, share => Position = float.Lerp(from, to, share)).With(curve);
    }

    public void MoveToTop() => GlideTo(null);

    public void MoveToOwnRow() => GlideTo(ownRow);

    public void AskForPage()
    {
        (isAsking, asksUpward, hasFailed) = (true, false, false);
        nextPage?.IsOn = false;
        PageWanted.Send(WantedPage);
    }

    public void AskForPreviousPage()
    {
        if (isAsking || TopPage == FirstPage)
            return;
        isAsking = asksUpward = true;
        PageWanted.Send(WantedPage);
    }

    /// <summary>The rows of the page that was asked for have been added; it held so many entries.</summary>
    public void TakePage(int entries)
    {
        if (!isAsking)
            return;
        isAsking = false;
        TopPage -= asksUpward ? 1 : 0;
        previousPage?.Node.IsOn = TopPage > FirstPage;
        StayInPlace();
        if (++Pages == 1)
            JumpTo(null);
        if (entries == MaxEntry && !asksUpward)
            After(MarkerDelay, ShowMarker);
    }

    public void FailPage()
    {
        if (!isAsking)
            return;
        (isAsking, hasFailed) = (false, true);
        if (!asksUpward)
            ShowMarker();
        StayInPlace();
    }

    /// <summary>Begins again, at this page.</summary>
    public void ForgetPages(int topPage = FirstPage)
    {
        CancelCalls();
        (Pages, TopPage, isAsking, hasFailed) = (0, topPage, false, false);
        nextPage?.IsOn = false;
        previousPage?.Node.IsOn = false;
        SetOwnRow(null);
    }

    protected override void Created() => nextPage?.Get<Button>()?.Clicked.Add(AskForPage);

    /// <summary>An answer that finds the list closed is lost.</summary>
    protected override void SwitchedOff() => FailPage();

    protected override void LateStep()
    {
        if (scrollRect.IsDragging)
            this.FindTween(Glide)?.Stop();
        Pin();
        if (nextPage is not { IsActive: true })
            return;
        if (nextPage.maxY() < Window.minY())
            hasFailed = false;
        else if (!hasFailed && !isAsking)
            AskForPage();
    }

    /// <summary>Without its marker the list was shorter, and has begun to spring back from beyond its end.</summary>
    private void StayInPlace()
    {
        Content.ArrangeNow();
        scrollRect.Velocity = Vector2.Max(scrollRect.Velocity, Vector2.Zero);
    }

    private void ShowMarker()
    {
        nextPage?.MoveToFront();
        nextPage?.IsOn = true;
        Content.ArrangeNow();
    }

    private void Pin()
    {
        const float Rounding = 0.001f;
        var isBelow = ownRow == null ? isRanked : ownRow.minY() < Window.minY() - Rounding;
        bottomItem?.IsOn = isBelow;
        topItem?.IsOn = !isBelow && ownRow != null && ownRow.maxY() > Window.maxY() + Rounding;
    }
}

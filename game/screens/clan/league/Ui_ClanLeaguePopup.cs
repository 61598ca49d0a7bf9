/*
 * Shows the leagues as cards in a pager, to browse or to play a season's result. Both Show methods
 * find cards by league number and go through StartAt, which clears what an earlier run left, puts
 * the clan's emblem on a card and centres it. For a result, the LeagueDirection routine then lifts
 * the emblem off the old card, scrolls to the new one, plays the verdict and shows the emblem
 * there.
 */
using System.Numerics;
using Result = LateInnings.LeagueResultDirection.DirectionTypes;

namespace LateInnings;

/// <summary>All leagues, the highest on top: to browse, or to see where the season has left the clan.</summary>
public class Ui_ClanLeaguePopup : UIPopup
{
    private const float TabletSky = 1.42f;

    public ScrollSnapRect scrollSnap = null!;
    public Ui_ClanLeagueBox leagueItem = null!;
    public Node BackButton = null!;
    /// <summary>Keeps touches from the pager during the show, and carries the emblem while the cards move below it.</summary>
    public Node BlockObject = null!;
    public Node Sky = null!;
    /// <summary>Turn behind all cards after a promotion.</summary>
    public Node rays = null!;
    public Curve ScaleCurve = Curve.Linear;

    private RowList<Ui_ClanLeagueBox> leagueList = null!;
    private Action? callback;
    private Routine? direction;
    private Action? putBack;

    public override void Initialize()
    {
        base.Initialize();
        leagueList = new(leagueItem);
        leagueList.Fill(
            Enumerable.Reverse(MainManager.Database.LoadClanLeagueBaseDatas() ?? []), static (card, row, _) =>
                card.Initialize(row));
        if (Resolution.iPad)
            Sky.LocalScale = new Vector3(TabletSky, TabletSky, 1);
    }

    public void Show()
    {
        callback = null;
        // Without a league FindCard gives null, and StartAt opens on page 0, the last row of the
        // table.
        StartAt(FindCard(MainManager.MyInfo.ClanInfo?.LeagueData?.Idx));
    }

    /// <param name="season">How the last one ended.</param>
    /// <param name="currentLeagueData">Where the clan plays now.</param>
    /// <param name="callback">Runs once, when the popup closes.</param>
    public void Show(ClanLeagueSeasonResult season, ClanLeagueBaseData? currentLeagueData, Action? callback)
    {
        this.callback = callback;
        var (before, current) = (FindCard(season.LastSeasonRanking?.DivisionId), FindCard(currentLeagueData?.Idx));
        // The show needs both cards. If one is missing the popup just opens on the current league,
        // and the callback still runs on closing.
        if (before == null || current == null)
        {
            StartAt(current);
            return;
        }
        StartAt(before);
        direction = Run(LeagueDirection(
            season.IsPromoted ? Result.Promotion : season.IsDemoted ? Result.Demotion : Result.Keep, before, current));
    }

    public override void CloseUI()
    {
        // Ignored while the routine runs, so the player can't leave in the middle of the show.
        if (direction is { IsOver: false })
            return;
        // The field is emptied before the call, so a callback that leads back to CloseUI can't be
        // run twice.
        var next = callback;
        callback = null;
        base.CloseUI();
        next?.Invoke();
    }

    public override void Close()
    {
        // Unlike CloseUI this doesn't wait for the show: Clear stops the routine wherever it is.
        base.Close();
        Clear();
    }

    private static void ShowEmblem(Ui_ClanLeagueBox? card)
    {
        if (MainManager.MyInfo.ClanInfo is { ClanID: not 0 } clan)
            card?.ShowEmblem(clan.EmblemIcon, clan.EmblemColor);
    }

    private Ui_ClanLeagueBox? FindCard(int? league) => leagueList.FirstOrDefault(card => card.Data?.Idx == league);

    /// <summary>
    /// Counts the cards ahead of this one, so the third card is page 2.
    /// </summary>
    private int PageOf(Ui_ClanLeagueBox? card) => card == null ? 0 : leagueList.TakeWhile(other => other != card).Count();

    private void StartAt(Ui_ClanLeagueBox? card)
    {
        Clear();
        ShowEmblem(card);
        scrollSnap.ResetScrollRect(leagueList.Count);
        scrollSnap.StartCenterItem(PageOf(card));
    }

    private void Clear()
    {
        // A routine stopped halfway can leave the emblem under BlockObject, so it is put back
        // before the cards are reset.
        direction?.Stop();
        PutEmblemBack();
        foreach (var card in leagueList)
        {
            card.HideEmblem();
            card.direction.Clear();
        }
        rays.IsOn = false;
        Block(false);
    }

    private void Block(bool isBlocked) => (BlockObject.IsOn, BackButton.IsOn) = (isBlocked, !isBlocked);

    private IEnumerator<Wait> LeagueDirection(Result result, Ui_ClanLeagueBox before, Ui_ClanLeagueBox current)
    {
        Block(true);
        yield return Wait.Seconds(0.5f);
        var emblem = LiftEmblem(before);
        yield return Wait.Seconds(1);

        // The pulse takes 2 seconds, as long as the two waits after it together, so the pager
        // starts to move at its middle.
        emblem.Change("pulse", 2, share => emblem.LocalScale = new Vector3(1 + ScaleCurve.At(share)));
        yield return Wait.Seconds(1);
        scrollSnap.MoveScreen(PageOf(current));
        yield return Wait.Seconds(1);

        rays.IsOn = result == Result.Promotion;
        current.direction.Play(result);
        if (result == Result.Demotion)
            Drop(emblem, current.direction.duration);
        yield return Wait.Seconds(current.direction.duration);
        // The lifted emblem returns to the old card and is hidden there, while the new card shows
        // its own, so the change of cards goes unseen only if these steps run together.
        PutEmblemBack();
        before.HideEmblem();
        ShowEmblem(current);
        yield return Wait.Seconds(1);
        Block(false);
    }

    /// <summary>The emblem sags, and has caught itself when the time is over.</summary>
    private static void Drop(Node emblem, float time)
    {
        // Depth is reached after half the time: with a time of 1 the emblem sinks 30 units in 0.5
        // seconds and then comes back.
        const float Depth = 30;
        var place = emblem.LocalPosition;
        emblem.Change("drop", time / 2, share => emblem.LocalPosition = place with { Y = place.Y - (Depth * share) })
            .With(Ease.Out).Repeat(2, pingPong: true);
    }

    private Node LiftEmblem(Ui_ClanLeagueBox card)
    {
        var anchor = card.emblemPosition;
        var (parent, place) = (anchor.Parent, anchor.LocalPosition);
        anchor.SetParent(BlockObject);
        // Keeps the old parent and place, so Clear can restore them even when the routine never
        // reaches its end. Tweens stop first, or a running drop would go on setting the position.
        putBack = () =>
        {
            anchor.StopTweens();
            anchor.SetParent(parent, KeepPlace.Reset);
            anchor.LocalPosition = place;
        };
        return anchor;
    }

    private void PutEmblemBack()
    {
        putBack?.Invoke();
        // Forgotten after use, as both the routine and Clear call this and the second call must do
        // nothing.
        putBack = null;
    }
}

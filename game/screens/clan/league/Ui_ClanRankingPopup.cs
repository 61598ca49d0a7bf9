/*
 * Plays a league table forward from the state before the player's tokens to the one after. Show
 * fills the rows from entries that already hold the new scores, then starts StartDirection, which
 * winds the player's own clan back, counts the tokens in and, if the rank changed, runs Move. A
 * show that runs through ends in Finish, which closes the popup and invokes the callback; Show
 * goes there directly when there is nothing to animate. While the routine in direction runs,
 * CloseUI does nothing.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The tokens that the player brings fly into his clan's score, and its row moves if they changed its rank.</summary>
public class Ui_ClanRankingPopup : UIPopup
{
    private const int MostCoins = 20;

    public Ui_ClanLeagueBar clanItem = null!;
    public RankedList list = null!;
    public Label leagueText = null!;
    public Image leagueIcon = null!;
    public CoinDirectionObject tokenDirection = null!;
    public Label tokenText = null!;
    public Curve ScrollCurve = Curve.Linear;
    /// <summary>The share of what is left of its way that the row goes in a step.</summary>
    public Curve MoveCurve = Curve.Linear;
    public Curve ScaleCurve = Curve.Linear;
    public Curve FlashCurve = Curve.Linear;
    public float DirectionDelay = 1;
    public float DirectionDuration = 1;

    private Routine? direction;
    private Action? callback;

    private RowList<Ui_ClanLeagueBar> rows => field ??= new(clanItem);

    public void Show(long token, ClanLeagueDto? league, int beforeRank, int currentRank, Action? callback)
    {
        Clear();
        this.callback = callback;
        Ui_ClanLeagueBox.ShowLeague(MainManager.MyInfo.ClanInfo?.LeagueData, leagueText, leagueIcon);
        rows.Fill(league?.Entries ?? [], static (row, clan, index) => row.Initialize(index + 1, clan));
        // Different ranks both become row indexes later, so both must lie in 1 to rows.Count: with
        // 10 rows, a climb from 12 to 9 is skipped. Equal ranks are never used as an index and
        // pass even at 0.
        var hasRanks = beforeRank == currentRank
            || (Math.Min(beforeRank, currentRank) >= 1 && Math.Max(beforeRank, currentRank) <= rows.Count);
        if (hasRanks && rows.FirstOrDefault(static row => row.IsOwn) is { } own)
            direction = Run(StartDirection(token, own, beforeRank, currentRank));
        else
            Finish();
    }

    /// <summary>It closes itself when it is through.</summary>
    public override void CloseUI()
    {
        if (direction is not { IsOver: false })
            base.CloseUI();
    }

    public override void Close()
    {
        // Unlike CloseUI this works in mid-show; Clear then stops the routine before Finish, so
        // the callback isn't invoked.
        base.Close();
        Clear();
    }

    /// <summary>Leaves no row and no coin behind, wherever the show stood.</summary>
    private void Clear()
    {
        direction?.Stop();
        tokenDirection.Clear();
        tokenDirection.Node.FindAll<CoinDirectionObject.CoinUnitObject>().ForEach(static coin => coin.Node.Destroy());
        rows.Clear();
    }

    private void Finish()
    {
        // Both fields are emptied before CloseUI, which would otherwise still see a running
        // routine and refuse.
        var next = callback;
        (callback, direction) = (null, null);
        CloseUI();
        next?.Invoke();
    }

    private IEnumerator<Wait> StartDirection(long token, Ui_ClanLeagueBar own, int beforeRank, int currentRank)
    {
        // With a score of 1500 and 200 tokens the row starts at 1300 and is set to 1500 once the
        // coins have flown.
        var startScore = own.Data!.Score - token;
        own.SetToken(startScore);
        tokenText.Text = GameConfig.ChangeNumbertoKNumber(token);
        if (beforeRank != currentRank)
            PutAt(own, beforeRank);
        list.JumpTo(own.Node);
        yield return Wait.Seconds(2);

        tokenDirection.Play(tokenText, own.token, token, Math.Min(token, MostCoins), plus: false, startScore);
        MainManager.Sound.PlayOneShotSound("Coins Absorb Sound");
        yield return Wait.Seconds(2);
        own.SetToken(own.Data.Score);

        if (beforeRank != currentRank)
        {
            yield return Wait.Seconds(DirectionDelay);
            yield return Run(Move(own, currentRank));
            yield return Wait.Seconds(1);
            (own.Node.LocalScale, own.flashImage.Alpha) = (Vector3.One, 0);
        }
        yield return Wait.Seconds(1);
        Finish();
    }

    /// <summary>
    /// Lifts the row out of the list, where an unseen one keeps its place, and follows the row of its new rank.
    /// </summary>
    private IEnumerator<Wait> Move(Ui_ClanLeagueBar own, int rank)
    {
        var target = rows[rank - 1].Node;
        var gap = rows.Add();
        gap.SetVisible(false);
        gap.Node.Index = own.Node.Index;
        own.Node.SetParent(list.Node);
        var (from, to, start) = (list.Position, list.PositionOf(target), Clock.Now);
        // The last step drawn may fall short of 1: after 0.98 a share of 1.01 ends the loop
        // undrawn. So the final place is set below, and StartDirection resets scale and flash.
        for (var share = 0f; share <= 1; share = (float)(Clock.Now - start) / DirectionDuration)
        {
            list.Position = float.Lerp(from, to, ScrollCurve.At(share));
            // The target's position is read anew each step, because the list scrolls meanwhile.
            own.Node.Position = Vector3.Lerp(own.Node.Position, target.Position, Math.Clamp(MoveCurve.At(share), 0, 1));
            own.Node.LocalScale = new Vector3(1 + ScaleCurve.At(share));
            own.flashImage.Alpha = FlashCurve.At(share);
            yield return Wait.Step;
        }
        // The gap has to go before PutAt, which would otherwise give it a rank too.
        rows.Remove(gap);
        own.Node.SetParent(list.scrollRect.Content);
        PutAt(own, rank);
        list.JumpTo(own.Node);
    }

    private void PutAt(Ui_ClanLeagueBar own, int rank)
    {
        // Ranks count from 1 and rows from 0. Moving one row shifts those in between, so all are
        // renumbered.
        rows.Move(own, rank - 1);
        for (var i = 0; i < rows.Count; i++)
            rows[i].SetRank(i + 1);
    }
}

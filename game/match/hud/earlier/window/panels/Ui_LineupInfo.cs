/*
 * Presents one of two views for a moment: each Set method starts Present for its view, then fills
 * the cards from BallPlayManager.Teams and plays their frames. Present fades the view in, waits,
 * fades it out and turns it off.
 */
namespace LateInnings;

/// <summary>The nine who field, with the best and the worst of them marked; or the next three batters.</summary>
public class Ui_LineupInfo : Component
{
    /// <summary>
    /// Stay counts from the start of the fade-in, so a view is fully seen for 2 seconds and gone
    /// after 2.4.
    /// </summary>
    private const float FadeTime = 0.2f, Stay = 2.2f;
    private const int Players = 9;

    public Node DefenseLineUpView = null!, BattingorderView = null!;
    public Ui_LineupCard[] DefenseViewCardFrame = [], BatterOrderCardFrame = [];
    public Figure OrderFrame = null!;

    public Node DefenseLineUpViewObject => DefenseLineUpView;

    public Node BattingorderViewObject => BattingorderView;

    public void SetDefenseView()
    {
        Run(Present(DefenseLineUpView));
        var players = Enumerable.Range(0, Players).Select(BallPlayManager.Teams.GetFielder_Position).ToArray();
        // Position 0 is the pitcher, whose card shows another rating, so he is left out of the
        // comparison.
        var fielders = players.Skip(1).OfType<CPlayer>().ToArray();
        var (best, worst) = (fielders.MaxBy(static one => one.defenseRating), fielders.MinBy(static one => one.defenseRating));
        foreach (var (card, player) in DefenseViewCardFrame.Zip(players))
        {
            if (player is null)
                continue;
            // Worst is tested first, so when the ratings are equal the first fielder is marked
            // worst and nobody best.
            card.SetCard(player,
                player == worst ? Ui_LineupCard.Worst : player == best ? Ui_LineupCard.Best : Ui_LineupCard.Unmarked);
            card.SetAnimation();
        }
    }

    public void SetBatterOrderView(int curLineup)
    {
        Run(Present(BattingorderView));
        foreach (var (place, card) in BatterOrderCardFrame.Index())
        {
            // Wraps after the ninth: with curLineup 8, three cards show batters 8, 0 and 1.
            card.SetCard2(BallPlayManager.Teams.GetBatter((curLineup + place) % Players));
            card.SetAnimation2();
        }

        OrderFrame.Perform("04_Lineup_Frame");
    }

    private static IEnumerator<Wait> Present(Node view)
    {
        util_alpha.FadeIn(view, FadeTime, 0);
        yield return Wait.Seconds(Stay);
        util_alpha.SetAlpha(view, FadeTime, 0, 0);
        yield return Wait.Seconds(FadeTime);
        view.IsOn = false;
    }
}

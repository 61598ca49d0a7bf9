/*
 * Fills the cards for a new at-bat and shows them for a short time. SetPitcherAndBatterInfo and
 * SetOnlyBatterInfo each run Present on their own panel and share ShowBatter for the hitter's
 * card, rating and frame.
 */
namespace LateInnings;

/// <summary>The cards of pitcher and batter, or the batter's alone, for two seconds of a new at-bat.</summary>
public class Ui_PlayerInfo : EarlierPart
{
    private const float OutOfSight = 10000, SingleY = 318;

    public Node PitcherAndHitterObj = null!, OnlyHitterObj = null!;
    public Figure PitcherFrameAni = null!, HitterFrameAni = null!, OnlyHitterFrameAni = null!;
    public Ui_PlayerCard PitcherCard = null!, HitterCard = null!, OnlyHitterCard = null!;
    public Label pitcherAbil = null!, hitterAbil = null!, onlyHitterAbil = null!;

    public void SetPitcherAndBatterInfo(CPlayer onMound, CPlayer atPlate)
    {
        Run(Present(PitcherAndHitterObj, 0));
        CardFrames.Fill(PitcherCard, onMound.curCard, isPitcher: true);
        pitcherAbil.Text = $"PITCHING {onMound.pitherRating}";
        PitcherFrameAni.Perform(CardFrames.Motion(CardFrames.OfPitcher, onMound.rarity));
        ShowBatter(atPlate, HitterCard, hitterAbil, HitterFrameAni);
    }

    public void SetOnlyBatterInfo(CPlayer atPlate)
    {
        // The single card stands at height 318, the pair at 0.
        Run(Present(OnlyHitterObj, SingleY));
        ShowBatter(atPlate, OnlyHitterCard, onlyHitterAbil, OnlyHitterFrameAni);
    }

    private static void ShowBatter(CPlayer player, Ui_PlayerCard card, Label ability, Figure frame)
    {
        CardFrames.Fill(card, player.curCard, isPitcher: false);
        ability.Text = $"HITTING {player.offenseRating}";
        frame.Perform(CardFrames.Motion(CardFrames.OfBatter, player.rarity));
    }

    private static IEnumerator<Wait> Present(Node cards, float y)
    {
        // The panel is switched on 10000 units to the side and moved to x 0 after 0.1 seconds, so
        // the first moments of cards and frames aren't seen. It goes off 2.1 seconds after the
        // start.
        Place(cards, OutOfSight, y);
        cards.IsOn = true;
        yield return Wait.Seconds(0.1f);
        Place(cards, 0, y);
        yield return Wait.Seconds(2);
        cards.IsOn = false;
    }
}

/*
 * Shows a player either as fielder, through SetCard and then SetAnimation, or as batter, through
 * SetCard2 and SetAnimation2. The first call of each pair stores the rarity that the second reads,
 * so the order matters.
 */
namespace LateInnings;

/// <summary>One card of a line-up, with the rating that counts there.</summary>
public class Ui_LineupCard : Component
{
    public const int Unmarked = 0, Best = 1, Worst = 2;

    public Figure FrameAnim = null!;
    public Ui_PlayerCard Card = null!;
    public Label AbilText = null!;
    public Label? bestOrWorstText;
    public int position;
    public bool bBestOrWorst;
    public Rarity rarity;

    public void SetCard(CPlayer player, int bestOrWorst)
    {
        (position, rarity) = (player.pos, player.rarity);
        // The flag is assigned only when there is a label, so a card without one keeps the flag it
        // had.
        if (bestOrWorstText != null && (bBestOrWorst = bestOrWorst != Unmarked))
            bestOrWorstText.Text = bestOrWorst == Best ? "BEST" : "WORST";
        CardFrames.Fill(Card, player.curCard, isPitcher: position == 0);
        AbilText.Text = position == 0 ? $"PITCHING {player.pitherRating}" : $"DEFENSE {player.defenseRating}";
    }

    public void SetAnimation()
    {
        bestOrWorstText?.Node.IsOn = bBestOrWorst;
        // A marked Rare card plays "03_Batter_Card_Rare_Lb_On"; an undefined rarity gets the
        // common frame without the suffix.
        FrameAnim.Perform(CardFrames.Motion(CardFrames.InLineUp,
            rarity) + (bBestOrWorst && Enum.IsDefined(rarity) ? "_Lb_On" : ""));
    }

    public void SetCard2(CPlayer player)
    {
        (position, rarity) = (player.pos, player.rarity);
        CardFrames.Fill(Card, player.curCard, isPitcher: false);
        AbilText.Text = $"HITTING {player.offenseRating}";
    }

    public void SetAnimation2() => FrameAnim.Perform(CardFrames.Motion(CardFrames.InLineUp, rarity));
}

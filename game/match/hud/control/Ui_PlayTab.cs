/*
 * Fills a tab with a player's portrait, grade frame, family name and one rating, and keeps its
 * ball marker current. Show remembers the player only if he fields, and Animate then looks him up
 * among the fielders to see whether he holds the ball.
 */
namespace LateInnings;

/// <summary>A runner or fielder while the ball is in play. Without one there is no tab.</summary>
public class Ui_PlayTab : Component
{
    public Node gloveIcon = null!, shoeIcon = null!, ball = null!;
    public Image portrait = null!, gradeBG = null!;
    public Label playerName = null!, ability = null!;

    private CPlayer? fielder;

    public void Show(CPlayer? player, bool runs)
    {
        fielder = runs ? null : player;
        // A missing player, a missing card and a card without a database row end alike: the tab
        // leaves and its old contents stay unwritten.
        if (player?.curCard is not { } card || MainManager.Database.LoadPlayerData(card.cardDataIndex) is not { } row)
        {
            util_alpha.Leave(Node);
            return;
        }

        PlayerPortraits.Show(portrait, player);
        gradeBG.Sprite = PlayerPortraits.Frame(player.rarity);
        var name = MainManager.Localization.GetUILocalizedValue(row.GetPlayerNameID(), playerName);
        playerName.Text = PlayerNames.FamilyOf(name);
        ability.Text = $"{(runs ? player.runningRating : player.defenseRating)}";
        (gloveIcon.IsOn, shoeIcon.IsOn, ball.IsOn) = (!runs, runs, false);
        util_alpha.FadeIn(Node, 0, 1);
    }

    /// <summary>The ball lies on the face of whoever has it.</summary>
    protected override void Animate()
    {
        // For a runner fielder is null, so this stays false and the marker remains off.
        var hasBall = false;
        if (fielder is not null && BallPlayManager.GetInstance?.field is { } field)
        {
            foreach (var player in field.fielder)
                hasBall |= player.pFielder == fielder && player.HasBall;
        }

        if (ball.IsOn != hasBall)
            ball.IsOn = hasBall;
    }
}

namespace LateInnings;

/// <summary>A player at the head of the screen: his face on his rarity, his name and how good he is.</summary>
public class Ui_PlayerPlate : Component
{
    private const float SmallestFullName = 21;

    public Node filled = null!, batIcon = null!, ballIcon = null!;
    public Image portrait = null!, gradeBG = null!;
    public Label playerName = null!, abilityPoint = null!;

    /// <param name="player">None leaves the plate bare.</param>
    /// <param name="isBatting">The pitcher has his turn at bat, too.</param>
    public void Show(CPlayer? player, bool isBatting)
    {
        filled.IsOn = player is not null;
        if (player?.curCard is not { } card || MainManager.Database.LoadPlayerData(card.cardDataIndex) is not { } row)
            return;
        PlayerPortraits.Show(portrait, player);
        gradeBG.Sprite = PlayerPortraits.Frame(player.rarity);
        ShowName(MainManager.Localization.GetUILocalizedValue(row.GetPlayerNameID(), playerName));
        abilityPoint.Text = $"{(isBatting ? player.offenseRating : player.pitherRating)}";
        (batIcon.IsOn, ballIcon.IsOn) = (isBatting, !isBatting);
    }

    /// <summary>Of a name that would get too small to read, the family name alone.</summary>
    private void ShowName(string name)
    {
        playerName.Text = name;
        if (playerName.ShownSize < SmallestFullName)
            playerName.Text = PlayerNames.FamilyOf(name);
    }
}

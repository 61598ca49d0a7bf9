namespace baseballplay;

/// <summary>The place for a small card that was never finished.</summary>
public class CardSmall : Component
{
    public Image spriteBackground = null!, spriteNameBackground = null!, spriteTeamLogo = null!, texturePlayer = null!,
        spritePlayerPosition = null!, spritePlayerEnhance = null!;
    public Label labelPlayerName = null!, labelPlayerLevel = null!, labelOverRoll = null!;

    /// <summary>Does nothing: the card keeps what its layout shows.</summary>
    public void SetCard(CPlayer player) { }
}

/// <summary>What that card was to be filled from.</summary>
public record tempPlayerData;

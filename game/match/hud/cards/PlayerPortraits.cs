namespace LateInnings;

/// <summary>The faces of players as the panels of a match show them.</summary>
public static class PlayerPortraits
{
    private static readonly string[] frames =
        ["portrait_frame_common", "portrait_frame_rare", "portrait_frame_hero", "portrait_frame_legend"];

    public static Sprite? Find(string portraitTag) => Bundle.BuiltIn.Load<Sprite>("PlayerPortrait/" + portraitTag);

    /// <summary>A card that the table doesn't know leaves the picture as it is.</summary>
    public static void Show(Image image, int cardDataIndex)
    {
        if (MainManager.Database.LoadPlayerData(cardDataIndex) is { } row)
            image.Sprite = Find(row.PortraitTag);
    }

    public static void Show(Image image, CPlayer player) => Show(image, player.curCard?.cardDataIndex ?? 0);

    /// <summary>Makes the picture for a tab beforehand: a play has no time for it.</summary>
    public static void Prepare(CPlayer player)
    {
        if (MainManager.Database.LoadPlayerData(player.curCard?.cardDataIndex ?? 0) is { } row)
            Find(row.PortraitTag)?.Prepare(0.25f);
    }

    /// <summary>The square in the colour of a rarity that a face lies on.</summary>
    public static Sprite? Frame(Rarity rarity) => Bundle.Find<Sprite>(frames[IndexOf(rarity)]);

    /// <summary>From 0 for common to 3 for legendary, whatever the player's record says.</summary>
    public static int IndexOf(Rarity rarity) => Math.Clamp(rarity - Rarity.Common, 0, frames.Length - 1);
}

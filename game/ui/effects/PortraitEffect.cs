namespace LateInnings;

/// <summary>Frame, background and flag of a tier around a portrait, and the glow when it changes.</summary>
public class PortraitEffect : Component
{
    public Image frame = null!;
    public Image profileBG = null!;
    public Image flagBG = null!;
    public List<Figure> effects = [];

    /// <summary>Which of the four backgrounds a tier has, from 1, the plainest.</summary>
    public static int BandOf(GameDefine.Tier tier) => tier switch
    {
        >= GameDefine.Tier.Tier_A1 and <= GameDefine.Tier.Tier_A3 => 4,
        >= GameDefine.Tier.Tier_B1 and <= GameDefine.Tier.Tier_B3 => 3,
        >= GameDefine.Tier.Tier_C1 and <= GameDefine.Tier.Tier_C3 => 2,
        _ => 1,
    };

    public void Show(GameDefine.Tier tier, Color color)
    {
        if (MainManager.Database.LoadUltimateArenaTierDataByIdx((int)tier) is { } row)
        {
            var band = BandOf(tier);
            frame.Sprite = MainManager.UI.GetAtlas("Tier", row.ProfileName);
            profileBG.Sprite = MainManager.UI.GetAtlas("Tier", $"TierProfileBG_{band:D2}");
            flagBG.Sprite = MainManager.UI.GetAtlas("Tier", $"TierFLAG_{band:D2}");
        }
        foreach (var effect in effects)
        {
            effect.Color = color;
            effect.Restart();
        }
    }
}

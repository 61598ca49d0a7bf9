/*
 * Picks a portrait's background by the tier's group and its frame by the tier's own row; without a
 * row both pictures stay unchanged.
 */
namespace LateInnings;

/// <summary>The frame that a tier gives the player's portrait.</summary>
public class Ui_SurvivalTierProfile : Component
{
    public Image background = null!, frame = null!;

    public void Initialize(GameDefine.Tier tier)
    {
        if (MainManager.Database.LoadUltimateArenaTierDataByIdx((int)tier) is not { } row)
            return;
        // Group A gives 'E' - 'A' = 4, so "TierProfileBG_04"; D gives "01".
        background.Sprite = MainManager.UI.GetAtlas("Tier", $"TierProfileBG_{'E' - Ui_SurvivalObject.GetGroup(tier):D2}");
        frame.Sprite = MainManager.UI.GetAtlas("Tier", row.ProfileName);
    }
}

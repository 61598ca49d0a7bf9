/*
 * Shows one row of the tier table; it keeps the row in Data, by which the reward tab finds the
 * player's tier and fills its top and bottom items.
 */
namespace LateInnings;

/// <summary>A tier in the table of the season's rewards: who gets it, and what it brings.</summary>
public class Ui_SurvivalTierItem : Ui_SurvivalObject
{
    public Ui_SurvivalTierMark tierMark = null!;
    public Label tierName = null!, ranks = null!;
    public Ui_SurvivalRewardItem reward = null!;
    public Ui_SurvivalTierProfile profile = null!;
    public UIGradient background = null!;
    public Node outline = null!;

    public UltimateArenaRankingData? Data { get; private set; }

    public void Initialize(UltimateArenaRankingData row, bool isOwn)
    {
        var tier = GameConfig.GetTier(row.Idx);
        (Data, outline.IsOn) = (row, isOwn);
        // Tiers count upwards from A to D, so Tier_C3 still shows a portrait frame and Tier_D1
        // onwards shows none.
        profile.Node.IsOn = tier < GameDefine.Tier.Tier_D1;
        profile.Initialize(tier);
        tierMark.Initialize(tier, glow: false);
        ShowTierName(tierName, tier);
        (ranks.Text, ranks.Color) = (DescribeRanks(row), GetFontColor(tier).color);
        reward.Initialize(row.RewardType, row.RewardValue, row.Amount);
        Paint(background, tier);
    }
}

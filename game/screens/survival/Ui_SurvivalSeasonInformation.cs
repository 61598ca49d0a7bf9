/*
 * Writes the final rank of a season and, where the table has a row for the tier, its name and
 * range of ranks.
 */
namespace LateInnings;

/// <summary>Where the player ended a season, and among whom that is.</summary>
public class Ui_SurvivalSeasonInformation : Ui_SurvivalObject
{
    public Label finalRank = null!;
    /// <summary>The tier with its ranks.</summary>
    public Node bracket = null!;
    public Label tierName = null!, ranks = null!;

    public void Initialize(int tierIndex, int rank)
    {
        var (tier, row) = (GameConfig.GetTier(tierIndex), MainManager.Database.LoadUltimateArenaRankingData(tierIndex));
        // Tiers before Tier_B1 show the unit beside the rank, and the others show their range of
        // ranks in its place. Without a row just the number is left.
        var isOnPodium = row != null && tier < GameDefine.Tier.Tier_B1;
        finalRank.Text = GetRankNumber(rank) + (isOnPodium ? WriteRankUnit(rank, row!.RankType) : "");
        bracket.IsOn = row != null;
        if (row == null)
            return;
        ShowTierName(tierName, tier);
        ranks.Node.IsOn = !isOnPodium;
        ranks.Text = DescribeRanks(row);
    }
}

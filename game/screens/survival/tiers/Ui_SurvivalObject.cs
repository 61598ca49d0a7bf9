using static LateInnings.GameDefine.Tier;

namespace LateInnings;

/// <summary>Something that takes its colours from a tier: amethyst, gold, silver, bronze, and slate for no rank yet.</summary>
public class Ui_SurvivalObject : Component
{
    private static readonly Color grey = new(0.5f, 0.5f, 0.5f);

    private static readonly (GameDefine.Tier Min, GameDefine.Tier Max, string Start, string End, string Font)[] groups =
    [
        (None, None, "#8492B8", "#505C86", "#C3CCE2"),
        (Tier_A1, Tier_A3, "#B864F6", "#5B1EA6", "#F5DCFF"),
        (Tier_B1, Tier_B3, "#FFC02E", "#C2660A", "#FFF8C8"),
        (Tier_C1, Tier_C3, "#BFCDEC", "#667AAE", "#FFFFFF"),
        (Tier_D1, Tier_D4, "#D98A4E", "#84441E", "#FFDDB8"),
    ];

    public static TierGradientColor[] BackgroundColors { get; } =
        [.. groups.Select(static row => new TierGradientColor(row.Min, row.Max, Color.Parse(row.Start), Color.Parse(row.End)))];

    public static TierFontColor[] FontColors { get; } =
        [.. groups.Select(static row => new TierFontColor(row.Min, row.Max, Color.Parse(row.Font)))];

    /// <summary>The first range that holds the tier, in the game's own table unless another is given.</summary>
    public static TierGradientColor GetGradientColor(GameDefine.Tier tier, TierGradientColor[]? table = null) =>
        (table ?? BackgroundColors).FirstOrDefault(
            range => range.min <= tier && tier <= range.max, new TierGradientColor(None, None, grey, Color.White));

    public static TierFontColor GetFontColor(GameDefine.Tier tier, TierFontColor[]? table = null) =>
        (table ?? FontColors).FirstOrDefault(range =>
            range.min <= tier && tier <= range.max, new TierFontColor(None, None, grey));

    /// <summary>What stands behind a rank. Type 1 counts places, every other one per cent.</summary>
    public static string GetRankUnit(int rank, int type) => (rank % 100) switch
    {
        _ when type != 1 && rank is < 1 or > 3 => "%",
        >= 11 and <= 13 => "TH",
        var end => (end % 10) switch { 1 => "ST", 2 => "ND", 3 => "RD", _ => "TH" },
    };

    /// <summary>The same in the player's language.</summary>
    public static string WriteRankUnit(int rank, int type) =>
        GetRankUnit(rank, type) is not "%" and var unit ? DeckTexts.Of($"Survival.Unit.{unit}") : "%";

    public static string GetRankNumber(int rank) => rank < 1 ? "-" : $"{rank}";

    /// <summary>Who gets a tier: "2ND", "4 - 10TH" or "Top 20%".</summary>
    public static string DescribeRanks(UltimateArenaRankingData row)
    {
        var unit = WriteRankUnit(row.RankMax, row.RankType);
        if (GameConfig.GetTier(row.Idx) < Tier_B1)
            return $"{row.RankMin}{unit}";
        if (row.RankType != 1)
            return row.RankMax < 100 ? DeckTexts.Of("Survival.Top", row.RankMax) : DeckTexts.Of("Survival.Rest");
        var first = MainManager.Database.LoadUltimateArenaRankingData(row.Idx - 1)?.RankMax + 1 ?? row.RankMin;
        return $"{first} - {row.RankMax}{unit}";
    }

    /// <summary>The tier's group, from A for the best three to D for the last four and for no rank.</summary>
    public static char GetGroup(GameDefine.Tier tier) => tier switch
    {
        >= Tier_A1 and <= Tier_A3 => 'A',
        >= Tier_B1 and <= Tier_B3 => 'B',
        >= Tier_C1 and <= Tier_C3 => 'C',
        _ => 'D',
    };

    /// <summary>Writes a tier's name in its metal.</summary>
    protected static void ShowTierName(Label label, GameDefine.Tier tier)
    {
        DeckTexts.Show(label, MainManager.Database.LoadUltimateArenaTierDataByIdx((int)tier)?.TierName ?? "Survival.NoRank");
        var metal = label.Get<Gradient>()!;
        (metal.From, metal.To) = (GetFontColor(tier).color, GetGradientColor(tier).start);
    }

    protected static void Paint(UIGradient background, GameDefine.Tier tier)
    {
        var colors = GetGradientColor(tier);
        (background.m_color1, background.m_color2) = (colors.start, colors.end);
    }

    public record struct TierGradientColor(GameDefine.Tier min, GameDefine.Tier max, Color start, Color end);

    public record struct TierFontColor(GameDefine.Tier min, GameDefine.Tier max, Color color);
}

namespace LateInnings;

/// <summary>What a chest holds for certain.</summary>
public readonly record struct ChestContents(int Cards, int Rare, int Epic, int Legendary, int Bats, int Balls)
{
    /// <summary>Drop rates count in ten-thousandths.</summary>
    private const int Certain = 10000;

    /// <param name="withGear">Gear counts among the cards of its rarity.</param>
    /// <param name="leastRate">What drops more rarely is left out.</param>
    public static ChestContents Of(GachaBagRewardData? row, bool withGear = true, int leastRate = Certain)
    {
        if (row == null)
            return default;
        var gear = withGear ? 1 : 0;
        return new ChestContents(
            row.CardQuantity,
            row.RareCharacterQuantity + (gear * row.RareGearQuantity),
            row.EpicCharacterQuantity + (gear * row.EpicGearQuantity),
            If(row.LegendCharacterDropRate, row.LegendaryCharacterQuantity)
                + (gear * If(row.LegendGearDropRate, row.LegendaryGearQuantity)),
            If(row.BatDropRate, row.BatMin),
            If(row.BallDropRate, row.BallMin));

        int If(int rate, int count) => rate >= leastRate ? count : 0;
    }
}

/// <summary>Two wells: all cards of a chest, and what is among them at least.</summary>
public class ChestContentsView : Component
{
    public Label TotalCardCount = null!;
    /// <summary>Rare, epic, legendary, bats, balls.</summary>
    public List<Node> ContainCard = [];
    public List<Label> ContainCardCountTexts = [];
    public Node NotFixedText = null!;
    public Node AtLeastText = null!;

    public void Show(ChestContents contents)
    {
        int[] counts = [contents.Rare, contents.Epic, contents.Legendary, contents.Bats, contents.Balls];
        TotalCardCount.Text = $"X{contents.Cards}";
        for (var i = 0; i < counts.Length; i++)
        {
            ContainCard[i].IsOn = counts[i] > 0;
            ContainCardCountTexts[i].Text = $"X{counts[i]}";
        }

        AtLeastText.IsOn = Array.Exists(counts, static count => count > 0);
        NotFixedText.IsOn = !AtLeastText.IsOn;
    }
}

namespace LateInnings.Services;

/// <summary>A card that a kind of chest always holds.</summary>
public sealed class ChestCertainCard
{
    public int ChestDataIdx { get; set; }

    public int CardIdx { get; set; }

    public int Quantity { get; set; }
}

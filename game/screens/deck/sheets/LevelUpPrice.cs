namespace LateInnings;

/// <summary>What the next level costs, on the button that buys it. At the top there is none.</summary>
public class LevelUpPrice : Component
{
    public Node Coin = null!;
    public Label UpgradeCostText = null!;

    public void Show(int nextLevel, int coins)
    {
        Coin.IsOn = nextLevel > 0;
        DeckTexts.Show(UpgradeCostText, "Shop.MaxLevel");
        if (Coin.IsOn)
            UpgradeCostText.Text = DeckTexts.Number(coins);
    }
}

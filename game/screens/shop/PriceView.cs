namespace LateInnings;

/// <summary>A button with a price in gems or coins: picture and colour tell which.</summary>
public class PriceView : Component
{
    public Image currency = null!;
    public Label cost = null!;

    /// <summary>What the names of the button's pictures begin with.</summary>
    public string family = "button";
    public Color gemInk;
    public Color coinInk;

    public void Show(int priceType, int price)
    {
        var isCoins = priceType == ShopMainProduct.Coins;
        var look = $"{family}_{(isCoins ? "blue" : "purple")}";
        Get<Image>()!.Sprite = Bundle.BuiltIn.Load<Sprite>(look);
        Get<Button>()!.PressedSprite = Bundle.BuiltIn.Load<Sprite>(look + "_pressed");
        currency.Node.IsOn = priceType is ShopMainProduct.Gems or ShopMainProduct.Coins;
        currency.Sprite = Bundle.BuiltIn.Load<Sprite>(isCoins ? "coin" : "gem");
        cost.OutlineColor = isCoins ? coinInk : gemInk;
        cost.Text = DeckTexts.Number(price);
    }
}

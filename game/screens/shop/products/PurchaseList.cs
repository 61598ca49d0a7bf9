namespace LateInnings;

/// <summary>The foot of a daily offer: Buy unfolds the price above itself, and a press on that buys the whole slot.</summary>
public class PurchaseList : Component
{
    public Button MaxButton = null!;
    public Button DummyBuyButton = null!;
    public Label RemainCardText = null!;
    public Node buyButtonUp = null!;
    public Node buyButtonDown = null!;
    public Node buyButtonsObject = null!;
    public Node soldout = null!;
    public Label amount = null!;
    public PriceView price = null!;
    public Image Stack = null!;

    /// <summary>Tells the price while its button is folded away; what is sold out has none.</summary>
    public Node PriceNote = null!;
    public Image NoteCurrency = null!;
    public Label NoteCost = null!;

    public Signal Bought { get; } = new();

    /// <summary>The player holds the button that shows the top level, or has let go of it.</summary>
    public Signal<bool> TopLevelHeld { get; } = new();

    public bool IsUnfolded
    {
        get => buyButtonsObject.IsOn;
        set => (buyButtonsObject.IsOn, buyButtonDown.IsOn, buyButtonUp.IsOn) = (value, value, !value);
    }

    public void Show(DailyCardSlotDto slot, GameDefine.eCardRarity rarity, bool canRise)
    {
        IsUnfolded = false;
        MaxButton.Interactable = canRise;
        DummyBuyButton.Interactable = slot.amount > 0;
        (soldout.IsOn, PriceNote.IsOn) = (slot.amount < 1, slot.amount > 0);
        RemainCardText.Text = $"X{slot.amount}";
        amount.Text = $"X {slot.amount}";
        price.Show(slot.priceType, slot.price);
        (NoteCurrency.Sprite, NoteCost.Text) = (price.currency.Sprite, price.cost.Text);
        Stack.Sprite = ShopMainProduct.StackOf(rarity);
    }

    private void OnClickBuyButton() => IsUnfolded = !IsUnfolded;

    private void OnClickPrice() => Bought.Send();

    private void HoldMax(bool isHeld) => TopLevelHeld.Send(isHeld);
}

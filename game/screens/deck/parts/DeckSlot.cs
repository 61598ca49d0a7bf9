using System.Numerics;

namespace LateInnings;

/// <summary>A place in the team: a position on the field, or a turn of the rotation.</summary>
public class DeckSlot : Component
{
    public Node Seat = null!;
    /// <summary>Lit when the card matches the filter.</summary>
    public Node Glow = null!;
    /// <summary>Where the guide of the first steps draws its circle.</summary>
    public Node Marker = null!;
    /// <summary>Lies over a place that can't be chosen, and takes its touches.</summary>
    public Node Cover = null!;
    public Node RestMark = null!;

    private UI_DeckItem? made;

    /// <summary>Made when the place is first filled.</summary>
    public UI_DeckItem Item => made ??= MakeItem();

    public CardInfo? Card => Node.IsOn ? made?.GetPlayerCardInfo() : null;

    public void Show(CardInfo card, Action<UI_DeckItem> clicked)
    {
        Node.IsOn = true;
        Item.SetPlayerCard(card, clicked);
    }

    /// <summary>As it is outside an edit.</summary>
    public void Rest()
    {
        Cover.IsOn = RestMark.IsOn = false;
        if (made == null)
            return;
        (made.Node.IsOn, made.Node.LocalPosition) = (true, Vector3.Zero);
        Pick(false);
    }

    public void Pick(bool isPicked)
    {
        if (isPicked)
            Item.ShakeDeckItem();
        else
            Item.StopShakeDeckItem();
    }

    public void TurnOver(float delay)
    {
        Item.Node.LocalScale = new Vector3(0, 1, 1);
        Item.Node.ScaleTo(1, 0.22f).With(Ease.Out).Delay(delay);
    }

    private UI_DeckItem MakeItem()
    {
        var item = MainManager.UI.NewUIItem<UI_DeckItem>(Seat)!;
        item.Node.Box.Size = Node.Box.Size;
        return item;
    }
}

namespace LateInnings;

/// <summary>A reward in the shape of a card: players and gear as the deck shows them, goods on a plain face.</summary>
public class RewardCard : Component
{
    public RewardView goods = null!;

    private UI_DeckItem? deckItem;
    private Ui_GearDeckItem? gearDeckItem;

    public Reward Reward { get; private set; }

    /// <summary>Of a player card's bar.</summary>
    public float FillSpeed
    {
        set => deckItem?.expDirectionSpeed = value;
    }

    public void Show(Reward reward)
    {
        Reward = reward;
        goods.Node.IsOn = !reward.IsCard;
        if (!reward.IsCard)
            goods.Show(reward);
        ShowCard(reward.FindCard());
        ShowGear(reward.FindGear());
    }

    /// <summary>
    /// Sets the bar back to what the player had before. A first copy became the card itself, so it may begin at 0.
    /// </summary>
    public void PrepareFill()
    {
        if (Reward.FindCard() is { } card)
            deckItem?.SetExpDirection(Before(card.Exp), card.Exp);
        else if (Reward.FindGear() is { } gear)
            gearDeckItem?.SetExpDirection(Before(gear.GearEXP), gear.GearEXP);

        int Before(int copies) => (int)Math.Max(0, copies - Reward.Amount);
    }

    public void StartFill()
    {
        if (deckItem is { Node.IsActive: true })
            deckItem.StartEXPDirection();
        if (gearDeckItem is { Node.IsActive: true })
            gearDeckItem.StartEXPDirection();
    }

    private void ShowCard(CardInfo? card)
    {
        if (card != null)
            deckItem ??= RewardView.MakeCard<UI_DeckItem>(Node);
        deckItem?.Node.IsOn = card != null;
        if (card == null || deckItem == null)
            return;
        deckItem.DisableAnimator();
        deckItem.SetPlayerCard(card);
        deckItem.SetNewMark(false);
        deckItem.HideGameOff();
        deckItem.PlayerCard.PositionPlate.Node.IsOn = false;
        deckItem.DisableCardButton();
    }

    private void ShowGear(GearInfo? gear)
    {
        if (gear != null)
            gearDeckItem ??= RewardView.MakeCard<Ui_GearDeckItem>(Node);
        gearDeckItem?.Node.IsOn = gear != null;
        if (gear == null || gearDeckItem == null)
            return;
        gearDeckItem.DisableAnimator();
        gearDeckItem.SetGear(gear);
    }
}

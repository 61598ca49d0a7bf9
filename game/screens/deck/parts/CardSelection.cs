/*
 * Lays a copy of the tapped card or gear over the item itself, with one or two buttons. Both Show
 * methods dress their own copy first and then meet in Open, which places the plate, picks the copy
 * to be seen and sets the buttons. After that LateStep keeps the plate on the item, and the
 * buttons only send signals.
 */
namespace LateInnings;

/// <summary>Lies over the item that was tapped, and offers what can be done with it.</summary>
public class CardSelection : Component
{
    public Node Plate = null!;
    public UI_DeckItem SelectDeckItem = null!;
    public Ui_GearDeckItem SelectGearDeckItem = null!;
    public Button InfoButton = null!;
    public Label SelectInfoButtonText = null!;
    public Button UseButton = null!;
    public Label SelectUseButtonText = null!;
    public Color infoInk;
    public Color upgradeInk;

    /// <summary>
    /// The item under the plate. Hide leaves it set; the next Open replaces it.
    /// </summary>
    private Node? followed;

    public Signal InfoAsked { get; } = new();

    public Signal UseAsked { get; } = new();

    /// <param name="item">What was tapped.</param>
    /// <param name="useKey">The text of the second button; without one there is none.</param>
    public void Show(UI_DeckItem item, string? useKey)
    {
        var card = item.GetPlayerCardInfo()!;
        SelectDeckItem.SetPlayerCard(card);
        // A card that the player doesn't own gets the look of one not found; a card without data
        // is looked up as 0.
        if (MainManager.MyInfo.GetUserCardByCardIndex(card.playerData?.Idx ?? 0) == null)
            SelectDeckItem.SetNotFoundPlayerCard(card);
        SelectDeckItem.SetCardGray(item.isCardGray);
        Open(item.Node, SelectDeckItem, SelectDeckItem.isUpgradeAble(), useKey);
    }

    public void Show(Ui_GearDeckItem item)
    {
        SelectGearDeckItem.SetGear(item.Gear);
        if (MainManager.MyInfo.GetUserGearByGearIndex(item.Gear?.GearData?.Idx ?? 0) == null)
            SelectGearDeckItem.SetNotFoundGear();
        Open(item.Node, SelectGearDeckItem, canRise: false, useKey: null);
    }

    public void Hide() => Node.IsOn = false;

    protected override void LateStep()
    {
        // Taken anew in each step, so the plate stays on its item when the list scrolls.
        if (followed != null)
            Node.Position = followed.Position;
    }

    /// <summary>
    /// For gear canRise is false and useKey null, which gives the info text and a single button.
    /// </summary>
    private void Open(Node item, CardItem shown, bool canRise, string? useKey)
    {
        // Switched off and on, it springs up anew.
        Hide();
        Node.IsOn = true;
        (followed, Node.Position) = (item, item.Position);
        // Both copies share the plate, so showing one has to switch the other off.
        SelectDeckItem.Node.IsOn = shown == SelectDeckItem;
        SelectGearDeckItem.Node.IsOn = shown == SelectGearDeckItem;
        shown.DisableCardButton();

        DeckTexts.Show(SelectInfoButtonText, canRise ? "ButtonTxt.Upgrade" : "ButtonTxt.Info");
        SelectInfoButtonText.OutlineColor = canRise ? upgradeInk : infoInk;
        InfoButton.Get<Image>()!.Sprite =
            MainManager.UI.GetIncludeSprite(canRise ? "Ui_Btn_Popup_Pass_include" : "Ui_Btn_Popup_Blue_include");
        UseButton.Node.IsOn = useKey != null;
        UseButton.Interactable = Ui_Deck.HasLevelledUp;
        if (useKey != null)
            DeckTexts.Show(SelectUseButtonText, useKey);
        // Comes last, once the texts and the number of buttons are settled.
        Plate.ArrangeNow();
    }

    private void OnClickInfoButton() => InfoAsked.Send();

    private void OnClickChangeButton() => UseAsked.Send();
}

/*
 * Fills the heading, the drop-down and the two shelves from what its caller hands over, in the
 * order given, without sorting or filtering. Each shelf gets a callback that dresses one item, and
 * may run it later, when a card comes near the view. A pick in the drop-down leaves through Sorted
 * as a bare index.
 */
namespace LateInnings;

/// <summary>The two lists below the team: the cards on the bench, and those still to be found.</summary>
public class CardCollection : Component
{
    public Label CollectionLineText = null!;
    public DropDown SortDropDown = null!;
    public CardShelf CollectionList = null!;
    public Node EmptyNote = null!;
    public Node NotFoundHead = null!;
    public CardShelf NotFoundList = null!;

    /// <summary>
    /// True only while ShowHead writes to the drop-down, so that OnChoice doesn't report that as a
    /// pick.
    /// </summary>
    private bool isFilling;

    /// <summary>The player has chosen an entry of the drop-down.</summary>
    public Signal<int> Sorted { get; } = new();

    public void ShowHead(bool forHitters, Ui_Deck.HitterCollectionSort kind)
    {
        DeckTexts.Show(CollectionLineText, forHitters ? "Deck.HitterCollection" : "Deck.PitcherCollection");
        var choices = CollectionOrder.Choices(forHitters);
        // Gives -1 for a kind that isn't offered, such as OF for pitchers; the drop-down then
        // stands at 0 with an empty caption.
        var chosen = Array.FindIndex(choices, choice => choice.Kind == kind);
        isFilling = true;
        SortDropDown.Choices = [.. choices.Select(static choice => DeckTexts.Of(choice.Key))];
        SortDropDown.Choice = Math.Max(0, chosen);
        SortDropDown.Caption?.Text = chosen < 0 ? "" : SortDropDown.Choices[chosen];
        isFilling = false;
    }

    public void UpdateCollectionCardList(List<CardInfo> collection, Action<UI_DeckItem> clicked)
    {
        EmptyNote.IsOn = collection.Count == 0;
        CollectionList.Show(collection, (item, card, place) =>
        {
            item.SetPlayerCard(card, clicked);
            item.SetNewMark(card.isNew);
            item.Node.Name = $"UI_DeckItem_{place}";
        });
    }

    public void SetNotFoundPlayerCardList(List<CardInfo> notFound, Action<UI_DeckItem> clicked)
    {
        NotFoundHead.IsOn = notFound.Count > 0;
        NotFoundList.Show(notFound, (item, card, _) =>
        {
            item.SetPlayerCard(card, clicked);
            item.SetNotFoundPlayerCard(card);
        });
    }

    public UI_DeckItem? ItemOf(CardInfo card) => CollectionList.ItemOf(card);

    /// <summary>
    /// The index counts within the choices of the last ShowHead, so reading it takes the same
    /// forHitters.
    /// </summary>
    private void OnChoice(int index)
    {
        if (!isFilling)
            Sorted.Send(index);
    }
}

using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>The card that is to come or to move, beside the one whose place it would take.</summary>
public class ChangePanel : UIItem
{
    public ChangeSide Substitute = null!;
    public ChangeSide Existing = null!;
    public Label ChangeUIInfoText = null!;
    public Button ChangeUISwapButton = null!;

    private CardInfo? chosen;
    private string advice = "";

    public Signal Confirmed { get; } = new();

    public Signal Cancelled { get; } = new();

    public UI_DeckItem SubstituteDeckItem => Substitute.DeckItem;

    public void InitChangeUI(CardInfo card, bool isInDeck)
    {
        Node.IsOn = true;
        (chosen, advice) = (card, isInDeck ? AdviceFor(card) : "");
        Substitute.SetChangeCardInfo(card);
        ShowPartner(null);
    }

    /// <summary>A card is no partner for itself.</summary>
    public void ShowPartner(CardInfo? partner)
    {
        Existing.SetChangeCardInfo(partner);
        ChangeUISwapButton.Interactable = partner != null && partner.playerData != chosen?.playerData;
        ChangeUIInfoText.Text = ChangeUISwapButton.Interactable ? "" : advice;
        Substitute.SetChangeUpDownArrow(partner);
        Existing.SetChangeUpDownArrow(chosen);
    }

    /// <summary>Who is at home in several parts of the field can do more than trade within one.</summary>
    private static string AdviceFor(CardInfo card) =>
        card.GetDefenseTypeDefault() is var type and >= DefenseTypeDefault.IF_C and <= DefenseTypeDefault.ALL
            ? DeckTexts.Of("Deck.Swap.Info", DeckTexts.Of(card.playerData!.NameId), DeckTexts.Of(DeckTexts.DefenseTypeKey(type)))
            : "";

    private void OnClickPlayerChagneButton() => Confirmed.Send();

    private void OnClickUseCancel() => Cancelled.Send();
}

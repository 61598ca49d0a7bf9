/*
 * Carries a public list of cards that starts out empty.
 */
namespace LateInnings;

/// <summary>The batting order.</summary>
public class Ui_HitterLineupPopup : UIPopup
{
    public List<CardInfo> deckList = [];

    public void SetLineupPopup(List<CardInfo> cards) { }
}

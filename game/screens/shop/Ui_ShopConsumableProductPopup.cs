/*
 * Declares a popup whose one method accepts a bat and has an empty body.
 */
namespace LateInnings;

/// <summary>Bats for sale.</summary>
public class Ui_ShopConsumableProductPopup : UIPopup
{
    public void SetConsumAbleProductPopupByDeck(BatInfo bat) { }
}

namespace LateInnings;

/// <summary>A card of the day.</summary>
public class Ui_ShopCardProductPopup : UIPopup
{
    public void UpdateCardProductPopup(DailyCardSlotDto? slot) { }
}

namespace LateInnings;

/// <summary>A piece of gear of the day.</summary>
public class Ui_ShopGearProductPopup : UIPopup
{
    public void UpdateCardProductPopup(DailyCardSlotDto? slot) { }
}

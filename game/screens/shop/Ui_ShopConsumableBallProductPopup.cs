namespace LateInnings;

/// <summary>Balls for sale.</summary>
public class Ui_ShopConsumableBallProductPopup : UIPopup
{
}

namespace LateInnings;

/// <summary>A chest for sale.</summary>
public class Ui_ShopChestProductPopup : UIPopup
{
}

namespace LateInnings;

/// <summary>Coins for gems.</summary>
public class Ui_ShopExchangeProductPopup : UIPopup
{
}

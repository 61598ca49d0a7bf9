namespace LateInnings;

/// <summary>Asks for the player's age, which limits what he can buy in a month.</summary>
public class UI_JapanPurchaseAgreePopup : UIPopup
{
    public void SetSelectTypeObject(Action? next) { }

    public void SetAlarmObject(decimal total, decimal rest, bool isOver, Action? next) { }
}

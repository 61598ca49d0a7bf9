namespace LateInnings;

/// <summary>A package that is on offer.</summary>
public class Ui_SpecialPackage_Popup : UIPopup
{
    public virtual void SetPurchasableItemInfo(int popupIndex, PurchasableItemInfo package) { }

    public void ViewDontShowTodayToggle(bool view) { }

    public void UpdatePurchasable() { }
}

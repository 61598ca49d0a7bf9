namespace LateInnings;

/// <summary>Gives gear back for gems.</summary>
public class Ui_GearRefundPopup : UIPopup
{
    public enum PopupView { Explain, List, Confirm }

    /// <summary>The day until which gear can be given back has not passed.</summary>
    public bool IsTimeOverYet { get; private set; }

    public void SetGearReFundPopup(PopupView view) { }

    public void CompleteConfirm(long gems) { }

    public void OnClickCloseButton() { }
}

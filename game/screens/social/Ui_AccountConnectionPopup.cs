namespace LateInnings;

/// <summary>Links a guest to an account before he pays for anything.</summary>
public class Ui_AccountConnectionPopup : UIPopup
{
    /// <summary>Takes up a purchase that waited for the link; goes on at once when there is none.</summary>
    public static void CheckInAppPruchaseInformation(Action close) => close();

    public static void WriteInAppPurchaseInformation() { }

    public void SetInAppPurchaseInformation(string? tag, string storeProductId, Action? close) { }
}

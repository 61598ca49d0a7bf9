/*
 * Holds back a purchase while the player is a guest: he sees the sign-in buttons, and the buy
 * button only once he is linked. SetInAppPurchaseInformation has to follow the opening, since it
 * hands over the product that ShowProduct draws. Product id and analytics tag live in fields while
 * the popup is up; WriteInAppPurchaseInformation copies them to the preferences, and
 * CheckInAppPruchaseInformation reads them back and opens the popup again. Closing empties the id
 * in both places.
 */
namespace LateInnings;

/// <summary>Links a guest to an account before he pays for anything, and then offers him the product again.</summary>
public class Ui_AccountConnectionPopup : UIPopup
{
    /// <summary>Keep the purchase over the restart that follows a change of accounts.</summary>
    public const string ProductKey = "ACIAPI_Product";
    public const string LogKey = "ACIAPI_Log";

    public ProviderButtons account = null!;
    public Node description = null!;
    public Node pass = null!, parcel = null!;
    public Label title = null!;
    public Label item = null!;
    public Node buy = null!;

    private Action? closeCallback;
    private string? analyticsTag;
    private string productID = "";

    /// <summary>
    /// Looked up afresh at each read, and null when there is no lobby window or shop UI to ask.
    /// </summary>
    private PurchasableItemInfo? Product =>
        MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetShopUI()?.GetPurchasableItemInfo(productID);

    /// <summary>Takes up a purchase that waited for the link; goes on at once when there is none.</summary>
    public static void CheckInAppPruchaseInformation(Action close)
    {
        // Either the popup takes over the callback and runs it on closing, or it runs here at
        // once.
        if (Preferences.GetText(ProductKey) is not "" and var product
            && MainManager.Popup.OpenPopup<Ui_AccountConnectionPopup>() is { } popup)
            popup.SetInAppPurchaseInformation(Preferences.GetText(LogKey), product, close);
        else
            close();
    }

    public static void WriteInAppPurchaseInformation()
    {
        // An empty id means that no purchase is waiting, so nothing is stored.
        if (MainManager.Popup.GetPopup<Ui_AccountConnectionPopup>() is { productID: not "" } popup)
            Store(popup.productID, popup.analyticsTag ?? "");
    }

    public static void ClearInAppPurchaseInformation() => Store("", "");

    public void SetInAppPurchaseInformation(string? tag, string storeProductId, Action? close)
    {
        (analyticsTag, productID, closeCallback) = (tag, storeProductId, close);
        // The stored copy is used up once the fields hold it, so a purchase comes back only if it
        // is written again.
        ClearInAppPurchaseInformation();
        ShowProduct();
    }

    public override void Open()
    {
        base.Open();
        account.Show();
    }

    public override void CloseUI()
    {
        base.CloseUI();
        // Taken out of the field before it is called: a second closing finds null, and whatever
        // the callback sets here stays.
        var close = closeCallback;
        (closeCallback, productID) = (null, "");
        ClearInAppPurchaseInformation();
        close?.Invoke();
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        // A closed popup has no product, and ShowProduct would try to close it again.
        if (!Node.IsOn || !ProviderButtons.IsChangedBy(uiEvent))
            return;
        account.Show();
        ShowProduct();
    }

    public void OnClickBuyButton()
    {
        // CloseUI empties the id by which the product is found, so both are read first.
        var (product, id) = (Product, productID);
        CloseUI();
        if (product != null)
            MainManager.Network.IAPProcess(analyticsTag, id, product.GetItemDataIndex());
    }

    private static void Store(string product, string tag)
    {
        Preferences.Set(ProductKey, product);
        Preferences.Set(LogKey, tag);
        Preferences.Save();
    }

    private void ShowProduct()
    {
        if (Product is not { } product)
        {
            // Closing also runs the callback, so the caller goes on although there is nothing to
            // sell.
            CloseUI();
            return;
        }
        var (texts, isGuest) = (MainManager.Localization, MainManager.Platform.isGuestLogin());
        pass.IsOn = account.Node.IsOn = description.IsOn = isGuest;
        parcel.IsOn = item.Node.IsOn = buy.IsOn = !isGuest;
        // Has to be set before the next line, which puts this text into the purchase question. For
        // a guest that question would name the account title, but it is hidden then.
        title.Text = texts.GetUILocalizedValue(isGuest ? "Setting.AccountManagement" : product.GetItemNameiD(), title);
        item.Text = GameConfig.StringFormat(texts.GetUILocalizedValue("PopupTitle.PurchaseConfirm", item), title.Text);
    }
}

namespace LateInnings;

/// <summary>A product as the store describes it, and its receipt once it is paid.</summary>
public class StoreProduct
{
    public string id = "";
    public string title = "";
    public string priceText = "";
    public string currency = "";
    public decimal price;
    public bool available;
    public bool hasReceipt;
    public string orderId = "";
    public string signature = "";
    public string receipt = "";
    public string transactionId = "";
}

/// <summary>Why a purchase came to nothing.</summary>
public enum PurchaseFailure
{
    PurchasingUnavailable,
    ExistingPurchasePending,
    ProductUnavailable,
    SignatureInvalid,
    UserCancelled,
    PaymentDeclined,
    DuplicateTransaction,
    Unknown,
}

/// <summary>What the store tells the game.</summary>
public interface IStoreListener
{
    void OnInitializeFailed(string reason);

    /// <summary>Hands over a paid product. True closes the purchase; otherwise it comes again at the next set-up.</summary>
    bool ProcessPurchase(StoreProduct product);

    void OnPurchaseFailed(StoreProduct product, PurchaseFailure reason);

    void OnInitialized(Store store);
}

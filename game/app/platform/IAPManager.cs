namespace LateInnings;

/// <summary>The store: what it sells, and the purchases that are under way.</summary>
public partial class IAPManager : Component, ManagerEventHandler
{
    public bool isIAPInitComplete;

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void IAPManagerInit() { }

    public bool RecoveryReceipt() => false;

    public StoreProduct? GetProductData(string storeProductId) => null;

    public void RemovePurchaseID(string storeProductId) { }

    public void RestorePurchase() { }

    public bool HasPurchase(string storeProductId) => false;

    public void ReleaseUnfinishStoreTransaction(string storeProductId) { }
}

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

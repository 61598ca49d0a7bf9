namespace LateInnings;

public partial class NetworkManager
{
    public void InAppProcess(string? tag, string productId, int itemDataIndex) { }

    public void InAppProcessByPackage(string productId, int itemDataIndex) { }

    public void IAPProcess(string? tag, string productId, int itemDataIndex) { }

    public void REQ_PurchaseBegin(
        int osType, int marketType, string productId, int shopCashPurchasableItemDataId, string currency, double price,
        double priceKRW)
    { }

    public void RES_PurchaseBegin(object[] parameter) { }

    public void REQ_PurchaseEnd(long purchaseId, string orderId, string orderToken, string receipt, string productId) { }

    public void RES_PurchaseEnd(object[] parameter) { }

    public void REQ_PurchaseAddCount(int shopCashPurchasableItemDataId) { }

    public void RES_PurchaseAddCount(object[] parameter) { }
}

namespace LateInnings;

/// <summary>Purchases that were interrupted find their end here.</summary>
public partial class IAPManager
{
    /// <summary>
    /// Tells the game server about every payment that it may not know: those that the store still holds, and those that were
    /// told before and never confirmed. True when the store held one.
    /// </summary>
    public bool RecoveryReceipt()
    {
        controller?.Products.ForEach(TakeOverReserved);
        var told = PaidPurchases.All;
        var isRecovered = false;
        foreach (var product in controller?.Products.FindAll(static product => product.hasReceipt) ?? [])
        {
            told.RemoveAll(purchase => purchase.Packet.OrderId == product.orderId);
            isRecovered = EndPurchase(product);
            if (isRecovered)
                controller!.Close(product);
        }
        told.ForEach(Send);
        return isRecovered;
    }

    public void ReleaseUnfinishStoreTransaction(string storeProductId)
    {
        if (GetProductData(storeProductId) is { hasReceipt: true } product)
            controller!.Close(product);
    }

    /// <summary>The player comes back, perhaps from paying: the store hands over what is new.</summary>
    protected override void FocusChanged(bool focused)
    {
        if (focused && GetReserved(LatestProductID).Count > 0)
            IAPManagerInit();
    }
}

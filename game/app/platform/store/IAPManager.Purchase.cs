namespace LateInnings;

/// <summary>
/// A purchase from the game server's number for it to its goods. The numbers are kept for each player and product, the oldest
/// first: a payment that was interrupted finds its own again.
/// </summary>
public partial class IAPManager
{
    private const string IAPCount = "IAPCount";

    private string LatestProductID = "";

    /// <summary>Ends a purchase that the game server has delivered.</summary>
    public void RemovePurchaseID(string storeProductId, long purchaseId)
    {
        PaidPurchases.Remove(purchaseId);
        SetReserved(storeProductId, GetReserved(storeProductId).FindAll(id => id != purchaseId));
    }

    public bool ProcessPurchase(StoreProduct product)
    {
        if (!product.hasReceipt)
            return true;
        if (!MainManager.Database.Updated || !EndPurchase(product))
        {
            MainManager.Network.isInAppProcess = false;
            return false;
        }
        LogRecipt(product);
        return true;
    }

    public void OnPurchaseFailed(StoreProduct product, PurchaseFailure reason)
    {
        EndAttempt();
        if (reason is PurchaseFailure.UserCancelled or PurchaseFailure.DuplicateTransaction or PurchaseFailure.Unknown)
        {
            if (product.hasReceipt)
            {
                if (EndPurchase(product))
                    controller?.Close(product);
                return;
            }
            ClearLatestPurchaseID();
        }
        var texts = MainManager.Localization;
        MainManager.Plugin.ShowAndroidAlertDialog(
            texts.GetUILocalizedValue("PopupTitle.IapFail"),
            texts.GetUILocalizedValue("PopupBody.IapFail"),
            texts.GetUILocalizedValue("ButtonTxt.Ok"));
    }

    private static List<long> GetReserved(string storeProductId) => ReadNumbers(App.Memory.ReadString(storeProductId, ""));

    private static List<long> ReadNumbers(string text) =>
        [.. text.Split(',').Select(static part => long.TryParse(part, out var id) ? id : 0).Where(static id => id != 0)];

    private static void SetReserved(string storeProductId, List<long> ids)
    {
        if (ids.Count == 0)
        {
            App.Memories.DeleteKey(storeProductId);
            App.Memories.DeleteKey(storeProductId + IAPCount);
        }
        else
        {
            App.Memory.WriteString(storeProductId, string.Join(',', ids));
            App.Memory.WriteInt(storeProductId + IAPCount, ids.Count);
        }
        App.Memory.Flush();
    }

    /// <summary>Earlier versions kept the numbers for the whole machine: they go to whoever is logged in.</summary>
    private static void TakeOverReserved(StoreProduct product)
    {
        if (ReadNumbers(Preferences.GetText(product.id)) is not { Count: > 0 } ids)
            return;
        Preferences.Delete(product.id);
        Preferences.Delete(product.id + IAPCount);
        SetReserved(product.id, [.. ids, .. GetReserved(product.id)]);
    }

    private void BuyIAPProduct(string storeProductId, string purchaseId)
    {
        if (controller?.Find(storeProductId) is { available: true } product)
        {
            ReservePurchaseID(storeProductId, purchaseId);
            controller.Buy(product);
        }
        else
        {
            EndAttempt();
        }
    }

    private static void EndAttempt()
    {
        MainManager.Network.isInAppProcess = false;
        Ui_NetworkLoadingPopup.EndWait();
    }

    private void ReservePurchaseID(string storeProductId, string purchaseId)
    {
        if (long.TryParse(purchaseId, out var id))
            SetReserved(storeProductId, [.. GetReserved(storeProductId), id]);
        LatestProductID = storeProductId;
    }

    /// <summary>The last purchase was never paid; earlier ones of the same product may still come.</summary>
    private void ClearLatestPurchaseID()
    {
        var ids = GetReserved(LatestProductID);
        SetReserved(LatestProductID, ids[..Math.Max(0, ids.Count - 1)]);
    }

    /// <summary>
    /// The number under which a payment has to be told: its own, or the last that none has yet. One that an earlier version kept
    /// may be of another account.
    /// </summary>
    private static long GetPurchaseIdByProductId(StoreProduct product)
    {
        var paid = PaidPurchases.All;
        return paid.Find(purchase => purchase.Packet.OrderId == product.orderId)?.Packet.PurchaseId
            ?? GetReserved(product.id).FindLast(id => !paid.Exists(purchase => purchase.Packet.PurchaseId == id));
    }

    /// <summary>Tells the game server about a payment. False when there is no purchase that it belongs to.</summary>
    private static bool EndPurchase(StoreProduct product)
    {
        var purchaseId = GetPurchaseIdByProductId(product);
        if (purchaseId == 0)
            return false;
        var purchase = new PaidPurchase(product.id, new PurchaseEndRequset
        {
            PurchaseId = purchaseId,
            OrderId = product.orderId,
            OrderToken = product.signature,
            Receipt = product.receipt,
        });
        PaidPurchases.Add(purchase);
        Send(purchase);
        JapanPurchaseCheck(product);
        return true;
    }

    private static void Send(PaidPurchase purchase) => Send(purchase, isAsked: false);

    private static void Send(PaidPurchase purchase, bool isAsked)
    {
        var packet = purchase.Packet;
        MainManager.Network.REQ_PurchaseEnd(
            packet.PurchaseId, packet.OrderId, packet.OrderToken, packet.Receipt, purchase.ProductId, isAsked);
    }

    /// <summary>Tells the game server again of a payment for this product that it hasn't confirmed; false without one.</summary>
    public bool TellAgain(string storeProductId)
    {
        if (PaidPurchases.All.Find(paid => paid.ProductId == storeProductId && !paid.IsRefused) is not { } waiting)
            return false;
        Send(waiting, isAsked: true);
        return true;
    }

    /// <summary>Counts what a player with a monthly limit has spent.</summary>
    private static void JapanPurchaseCheck(StoreProduct product)
    {
        var marks = ClientCheckValues.Instance;
        if (!GameConfig.isJapanese || marks.JapanPurchaseType is not (1 or 2))
            return;
        marks.JapanTotalPayPurchaseValue += product.price;
        ClientCheckValues.Write();
    }

    private static void LogRecipt(StoreProduct product)
    {
        var platform = MainManager.Platform;
        var row = MainManager.Database.LoadShopCashPurchasableItemDatas(product.id);
        var (price, currency) = (product.price, product.currency);
        if (product.title == "")
        {
            if (row == null)
                return;
            (price, currency) = (row.PriceKrw, "KRW");
            platform.FirebaseLogEvent($"ITEM_05_{product.id}");
        }
        platform.SendAdJustIAPTrackEvent((double)price, currency, product.transactionId);
        if (row != null)
            platform.SendAdjustIAPTrackerbyiOS14(row.PriceKrw);
        platform.FacebookIAPTrackEvent(price, currency, product.id);
    }
}

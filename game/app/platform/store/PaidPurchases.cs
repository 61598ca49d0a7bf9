namespace LateInnings;

/// <summary>
/// What the player has paid and the game server hasn't confirmed. Kept for each player until it does, also over a sudden end:
/// the store has forgotten the payment by then.
/// </summary>
public static class PaidPurchases
{
    private const string Key = "PaidPurchases";

    public static List<PaidPurchase> All
    {
        get
        {
            var all = Read<List<PaidPurchase>>(Key) ?? [];

            // Earlier versions kept only the last one.
            var product = App.Memory.ReadString(App.Memory.Keys.LatestPurchaseProduct, "");
            var packet = Read<PurchaseEndRequset>(nameof(App.Memory.Keys.LatestPurchasePacket));
            if (product != "" && packet != null && !all.Exists(purchase => purchase.Packet.PurchaseId == packet.PurchaseId))
                all.Add(new PaidPurchase(product, packet));
            return all;
        }
    }

    public static void Add(PaidPurchase purchase) =>
        Write([.. All.Where(other => other.Packet.PurchaseId != purchase.Packet.PurchaseId), purchase]);

    /// <summary>The game server says no to a payment: it may be of a club on other servers.</summary>
    public static void Refuse(long purchaseId) => Write(
        All.ConvertAll(purchase => purchase.Packet.PurchaseId == purchaseId ? purchase with { IsRefused = true } : purchase));

    public static void Remove(long purchaseId) => Write(All.FindAll(other => other.Packet.PurchaseId != purchaseId));

    private static void Write(List<PaidPurchase> purchases)
    {
        App.Memory.WriteString(Key, JsonHelper.SerializeObject(purchases));
        App.Memory.WriteString(App.Memory.Keys.LatestPurchasePacket, "");
        App.Memory.WriteString(App.Memory.Keys.LatestPurchaseProduct, "");
        App.Memory.Flush();
    }

    private static T? Read<T>(string key)
        where T : class => JsonHelper.ReadObject<T>(App.Memory.ReadString(key, ""), key);
}

/// <summary>A product and what the game server has to be told about its payment.</summary>
/// <param name="IsRefused">The server has said no. It is told again, but the player can buy the product anew.</param>
public sealed record PaidPurchase(string ProductId, PurchaseEndRequset Packet, bool IsRefused = false);

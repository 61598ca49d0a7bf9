using System.Globalization;

namespace LateInnings;

/// <summary>
/// Stands in for the phone's store. It sells in the player's own currency and keeps every payment, in the player's folder,
/// until the game has closed the purchase. Answers on the game's own thread.
/// </summary>
public sealed class Store
{
    private const string FileName = "store.json";
    private const decimal WonInDollar = 1200;
    private const decimal WonInYen = 10;

    private readonly IStoreListener listener;

    private Store(IStoreListener listener) => this.listener = listener;

    /// <summary>What it sells, in the order in which the game named it.</summary>
    public List<StoreProduct> Products { get; } = [];

    /// <summary>Opens the store. It then hands over whatever was paid and never closed.</summary>
    /// <param name="listener">Who hears of everything.</param>
    /// <param name="offers">The products: id, name and price in won.</param>
    public static void Open(IStoreListener listener, IEnumerable<(string Id, string Title, int Won)> offers) =>
        Partner.Ask(Partner.Store, listener as EngineObject, trouble =>
        {
            if (trouble != null)
                listener.OnInitializeFailed(trouble);
            else
                new Store(listener).Begin(offers);
        });

    public StoreProduct? Find(string productId) => Products.Find(product => product.id == productId);

    /// <summary>Lets the player pay. What he paid before and never got isn't paid twice.</summary>
    public void Buy(StoreProduct product)
    {
        if (product.hasReceipt)
            listener.OnPurchaseFailed(product, PurchaseFailure.DuplicateTransaction);
        else
            PaymentSheet.Ask(product, failure => EndPayment(product, failure));
    }

    /// <summary>The game has taken over the purchase: the store forgets the payment.</summary>
    public void Close(StoreProduct product)
    {
        product.hasReceipt = false;
        PartnerFile.TryWrite(FileName, Read().FindAll(payment => payment.OrderId != product.orderId));
    }

    private static StoreProduct Describe(string id, string title, int won)
    {
        var (currency, price, sign) = Device.Country switch
        {
            "KR" => ("KRW", won, "₩"),
            "JP" => ("JPY", Math.Ceiling(won / WonInYen), "¥"),
            _ => ("USD", Math.Ceiling(won / WonInDollar) - 0.01m, "$"),
        };
        return new StoreProduct
        {
            id = id,
            title = title,
            currency = currency,
            price = price,
            priceText = sign + price.ToString(currency == "USD" ? "0.00" : "#,0", CultureInfo.InvariantCulture),
            available = won > 0,
        };
    }

    private void Begin(IEnumerable<(string Id, string Title, int Won)> offers)
    {
        Products.AddRange(offers.Select(static offer => Describe(offer.Id, offer.Title, offer.Won)));
        foreach (var payment in Read())
        {
            if (Find(payment.Product) is { } product)
                Attach(payment, product);
        }
        listener.OnInitialized(this);
        foreach (var product in Products.Where(static product => product.hasReceipt).ToArray())
            HandOver(product);
    }

    private void EndPayment(StoreProduct product, PurchaseFailure? failure)
    {
        if (failure is { } reason)
        {
            listener.OnPurchaseFailed(product, reason);
            return;
        }
        Partner.Ask(Partner.Store, listener as EngineObject, trouble =>
        {
            // Nothing is charged unless it is kept.
            var payment = Payment.Of(product);
            if (trouble != null || !PartnerFile.TryWrite(FileName, (Payment[])[.. Read(), payment]))
            {
                listener.OnPurchaseFailed(product, PurchaseFailure.Unknown);
                return;
            }
            Attach(payment, product);
            HandOver(product);
        });
    }

    private void HandOver(StoreProduct product)
    {
        if (listener.ProcessPurchase(product))
            Close(product);
    }

    private static void Attach(Payment payment, StoreProduct product)
    {
        product.hasReceipt = true;
        (product.orderId, product.transactionId) = (payment.OrderId, payment.OrderId);
        (product.receipt, product.signature) = (payment.Receipt, payment.Signature);
    }

    private static List<Payment> Read() => PartnerFile.Read<List<Payment>>(FileName);

    private sealed record Payment(string Product, string OrderId, string Receipt, string Signature)
    {
        public static Payment Of(StoreProduct product)
        {
            var order = $"LI.{Guid.NewGuid():N}";
            var receipt = JsonHelper.SerializeObject(
                new StoreReceipt { orderId = order, productId = product.id, purchasedAt = Clock.Utc });
            return new Payment(product.id, order, receipt, StoreReceipt.Sign(receipt));
        }
    }
}

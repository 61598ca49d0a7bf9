namespace LateInnings.Services;

/// <summary>What a player bought, and what is put aside for him today.</summary>
public sealed class ShopBook
{
    /// <summary>The day of the offers and of the daily counts.</summary>
    public DateTime Day { get; set; }

    public DailyCardSlotDto[] Cards { get; set; } = [];

    public UserFreeDailyCardItem FreeCard { get; set; } = new();

    /// <summary>The game was told of these cards: only what the player has seen is sold to him.</summary>
    public bool AreCardsSent { get; set; }

    public bool IsFreeCardSent { get; set; }

    /// <summary>How often each store product was bought.</summary>
    public SortedDictionary<int, int> Sold { get; set; } = [];

    public SortedDictionary<int, int> SoldToday { get; set; } = [];

    /// <summary>Offers for a short time that have begun, by their row, and when they end.</summary>
    public SortedDictionary<int, DateTime> TimeOuts { get; set; } = [];

    public List<Purchase> Purchases { get; set; } = [];

    public void Count(int product)
    {
        Sold[product] = Sold.GetValueOrDefault(product) + 1;
        SoldToday[product] = SoldToday.GetValueOrDefault(product) + 1;
    }
}

/// <summary>A purchase for money, from the first question on.</summary>
public sealed class Purchase
{
    public long Id { get; set; }

    /// <summary>Row of the store product.</summary>
    public int Product { get; set; }

    /// <summary>The season of the pass in which it began.</summary>
    public int Season { get; set; }

    /// <summary>What was answered when it was paid: whoever asks again, gets that again.</summary>
    public PurchaseEndResult? Answer { get; set; }
}

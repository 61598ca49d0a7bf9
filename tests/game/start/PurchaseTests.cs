/*
 * Follows a purchase from the BuyIAPProduct event through the payment sheet to PaidPurchases,
 * where it stays until RemovePurchaseID confirms it. Buy opens the sheet for a product and a
 * purchase number, and Pay clicks its button and steps the game until the given outcome. Numbers
 * still open are kept in Preferences under the product's name, with the account's prefix in front.
 * The store must be open before anything is bought, so the constructor ends with OpenStore.
 */
using LateInnings.Tests.Ui;

namespace LateInnings.Tests.Start;

/// <summary>Payments, and that none is ever lost between the store and the game server.</summary>
public sealed class PurchaseTests : IDisposable
{
    /// <summary>
    /// Also the key under which Preferences keeps the open numbers.
    /// </summary>
    private const string Gems = "gems";

    private readonly ScreenStand stand = new();
    private readonly WebStand web = new();

    public PurchaseTests()
    {
        // The second row has another MarketType and must not be offered, which the test of the
        // prices checks.
        PlayerStand.SetTables(("ShopCashPurchasableItemData", """
            {"ShopCashPurchasableItemData":[
            {"Idx":1,"MarketType":12,"StoreProductId":"gems","PriceKrw":5900},{"Idx":2,"MarketType":1,"StoreProductId":"other"}]}
            """));
        MainManager.MyInfo.MyToken = "in";
        MainManager.Database.UpdateShopCashPurchasablePackageData([]);
        OpenStore();
    }

    public void Dispose()
    {
        App.Memories.SetPrefix("");
        Device.Country = "";
        web.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void A_payment_is_kept_until_the_game_server_has_confirmed_it()
    {
        Buy("7");
        Pay(static () => PaidPurchases.All.Count == 1);
        var paid = PaidPurchases.All[0];
        Assert.Equal((Gems, 7L), (paid.ProductId, paid.Packet.PurchaseId));
        Assert.True(StoreReceipt.IsSigned(paid.Packet.Receipt, paid.Packet.OrderToken));
        // Once it is among the paid purchases, the store itself no longer holds it.
        Assert.False(MainManager.IAP.HasPurchase(Gems));
        // Read from the disk, because a payment held in memory alone would be lost if the game
        // stopped here.
        Assert.Contains(paid.Packet.OrderId, File.ReadAllText(DataFolder.File("preferences.json")), StringComparison.Ordinal);

        // The next one has a number of its own, although the first isn't confirmed.
        Buy("8");
        Pay(static () => PaidPurchases.All.Count == 2);
        Assert.Equal([7L, 8L], PaidPurchases.All.Select(purchase => purchase.Packet.PurchaseId));

        MainManager.IAP.RemovePurchaseID(Gems, 7);
        // Confirming takes away the entry with that number and leaves the other payment for the
        // same product.
        Assert.Equal(8, Assert.Single(PaidPurchases.All).Packet.PurchaseId);
        MainManager.IAP.RemovePurchaseID(Gems, 8);
        Assert.Empty(PaidPurchases.All);
        Assert.False(Preferences.Has(Gems));
    }

    [Fact]
    public void A_payment_that_an_earlier_version_kept_is_not_forgotten()
    {
        // The older form holds a single product and packet under two keys. Its number 6 must come
        // before the new 7.
        App.Memory.WriteString(App.Memory.Keys.LatestPurchaseProduct, Gems);
        App.Memory.WriteString(App.Memory.Keys.LatestPurchasePacket, """{"PurchaseId":6}""");
        Buy("7");
        Pay(static () => PaidPurchases.All.Count == 2);
        Assert.Equal([6L, 7L], PaidPurchases.All.Select(purchase => purchase.Packet.PurchaseId));
    }

    [Fact]
    public void A_payment_is_told_under_a_number_of_the_account_that_pays()
    {
        // This number is kept without a prefix. RecoveryReceipt, called under 1001, makes it that
        // account's, which is why "6,7" is found there at the end.
        Preferences.Set(Gems, "6");
        App.Memories.SetPrefix("1001");
        MainManager.IAP.RecoveryReceipt();
        Buy("7");
        // An empty card makes the payment fail, so number 7 stays open and the sheet's closing is
        // the outcome to wait for.
        Sheet!.emptyCard.IsOn = true;
        Pay(static () => Sheet == null);

        App.Memories.SetPrefix("1002");
        Buy("3");
        Pay(static () => PaidPurchases.All.Count == 1);
        // Numbers 6 and 7 are still open, but they belong to 1001 and must not be used for 1002.
        Assert.Equal(3, PaidPurchases.All[0].Packet.PurchaseId);
        Assert.Equal("6,7", Preferences.GetText("1001" + Gems));
    }

    [Fact]
    public void What_the_disk_refuses_to_keep_isnt_charged()
    {
        LoggedErrors.Expect("store.json can't be kept");
        // A folder with the name of the file to be written makes the write fail.
        Directory.CreateDirectory(DataFolder.File("store.json.new"));
        MainManager.Network.isInAppProcess = true;
        Buy("7");
        Pay(static () => !MainManager.Network.isInAppProcess);
        Assert.Equal((false, 0, ""), (MainManager.IAP.HasPurchase(Gems), PaidPurchases.All.Count, Preferences.GetText(Gems)));
    }

    [Fact]
    public void A_payment_that_belongs_to_no_purchase_waits_in_the_store_for_one()
    {
        Buy("7");
        // The number is taken away while the sheet is open, so the payment finds no purchase to go
        // with.
        MainManager.IAP.RemovePurchaseID(Gems, 7);
        Pay(static () => MainManager.IAP.HasPurchase(Gems));
        OpenStore();
        Assert.True(MainManager.IAP.HasPurchase(Gems));
        Assert.Empty(PaidPurchases.All);

        Buy("8");
        // No Pay is needed: the waiting payment goes to number 8 as soon as Buy is called.
        Assert.Equal(8, Assert.Single(PaidPurchases.All).Packet.PurchaseId);
        Assert.False(MainManager.IAP.HasPurchase(Gems));
    }

    [Fact]
    public void Who_changes_his_mind_keeps_what_he_began_before()
    {
        Buy("7");
        Sheet!.emptyCard.IsOn = true;
        Pay(static () => Sheet == null);
        Buy("8");
        Sheet!.CloseUI();
        // The refused card left 7 open, whereas closing the sheet unpaid took 8 back.
        Assert.Equal("7", Preferences.GetText(Gems));
    }

    [Theory]
    [InlineData("US", "USD", "$4.99")]
    [InlineData("KR", "KRW", "₩5,900")]
    [InlineData("JP", "JPY", "¥590")]
    public void Prices_are_those_of_the_players_country(string country, string currency, string price)
    {
        Device.Country = country;
        // Opened again because the constructor's opening came before the country was set.
        OpenStore();
        var product = MainManager.IAP.GetProductData(Gems)!;
        Assert.Equal((currency, price), (product.currency, product.priceText));
        Assert.Null(MainManager.IAP.GetProductData("other"));
    }

    /// <summary>
    /// A closed sheet counts as null, so tests can wait for its end with a plain comparison.
    /// </summary>
    private static PaymentSheet? Sheet =>
        MainManager.Popup.GetPopup<PaymentSheet>() is { Node.IsActive: true } sheet ? sheet : null;

    private static void Pay(Func<bool> until)
    {
        Sheet!.Node.Find("pay")!.Get<Button>()!.Click();
        ScriptedServer.RunUntil(until);
    }

    private static void OpenStore()
    {
        MainManager.IAP.IAPManagerInit();
        ScriptedServer.RunUntil(() => MainManager.IAP.isIAPInitComplete);
    }

    /// <summary>
    /// The product comes first in strValue and the purchase number second.
    /// </summary>
    private static void Buy(string purchaseId) => MainManager.SendEvent(
        GameDefine.eEvent.BuyIAPProduct, new GameDefine.EventParam { strValue = [Gems, purchaseId] });
}

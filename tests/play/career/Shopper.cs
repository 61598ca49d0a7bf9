/*
 * Spends coins and gems in the shop, and finds coins when the entry fee is short. MakeDailyRound
 * takes the free card, buys wanted copies and then perhaps a chest; RaiseFee tries an ad first and
 * an exchange of gems second. Both go to the shop page first, because the tiles and prices are
 * read from what it shows. Purchases and the free card are proved by CopiesOwned, the exchange by
 * his coins.
 */
using static LateInnings.Play.Sight;
using Page = LateInnings.Ui_BottomMainMenu.eBottomMenu;

namespace LateInnings.Play;

/// <summary>The player in the shop, with nothing but the coins and gems that he has won.</summary>
internal sealed class Shopper(Finger finger, Diary diary)
{
    private static Ui_Shop Shop => Pages.shopUI;

    /// <summary>
    /// Takes the first active tile as the smallest, so the shop must show at least one.
    /// </summary>
    private static Ui_ShopExchangeProductItem SmallestHeap => All<Ui_ShopExchangeProductItem>(Shop)[0];

    /// <summary>For a day without an entry fee.</summary>
    private static long GemsKept => PriceOf(SmallestHeap.PriceText);

    public void MakeDailyRound()
    {
        finger.GoTo(Page.Shop);
        var cards = All<Ui_ShopCardProductItem>(Shop);
        if (cards.Find(static tile => tile.FreeButton.IsOn && !tile.SoldOutTextObject.IsOn) is { } free)
        {
            finger.Change(Named(free, "TakeFreeButton"), CopiesOwned);
            finger.ReturnTo(null);
            diary.Note(Deed.Gift);
        }

        // The filter runs as the loop goes on, so a tile is weighed against the coins left by the
        // purchase before. With 500 to spare and two tiles at 300, only the first is bought.
        foreach (var tile in cards.Where(IsWanted))
        {
            BuyCards(tile);
        }

        // The second chest tile is the one he buys. With 100 gems and 20 kept, it may cost up to
        // 80.
        var chest = All<Ui_ShopChestProductItem>(Shop)[1];
        if (PriceOf(chest.PriceText) <= Own.GetUserCash() - GemsKept)
        {
            BuyChest(chest);
        }
    }

    /// <summary>First the coins for an ad, then those for gems.</summary>
    public void RaiseFee()
    {
        finger.GoTo(Page.Shop);
        if (All<Ui_ShopAdsCoinProductItem>(Shop).Find(static tile => tile.AdViewButton.IsOn) is { } ad)
        {
            finger.WatchAd(ad.AdViewButton);
            finger.ReturnTo(null);
        }

        // Asked after the ad, so gems are exchanged only if the coins still don't reach the fee
        // and the gems cover the price.
        if (Coins >= Fee || Own.GetUserCash() < GemsKept)
        {
            return;
        }

        var exchange = finger.Open(SmallestHeap.PriceText.Node, Popup<Ui_ShopExchangeProductPopup>);
        finger.Change(exchange.CostText.Node, static () => Coins);
        finger.ReturnTo(null);
    }

    /// <summary>
    /// The added one stands for the card itself, so a new card without Exp raises the sum too:
    /// cards with Exp 3 and 0 make 5.
    /// </summary>
    private static long CopiesOwned() => Own.GetUserCardList().Sum(static card => card.Exp + 1);

    /// <summary>
    /// Keeps the digits alone, so "1,200" gives 1200. A text without digits makes the parsing
    /// throw.
    /// </summary>
    private static long PriceOf(PriceView price) => long.Parse(string.Concat(price.cost.Text.Where(char.IsDigit)));

    /// <summary>Copies for his team, when he has the coins to spare. Gems are for chests.</summary>
    private static bool IsWanted(Ui_ShopCardProductItem tile) =>
        tile.Buybutton.Node.IsActive && tile.playerCard.PlayerCardInfo is { } card && Coach.Plays(card)
        && card.playerData!.GetPlayerRarity() < GameDefine.eCardRarity.Epic && PriceOf(tile.Buybutton) <= Coach.SpareCoins;

    private void BuyCards(Ui_ShopCardProductItem tile)
    {
        var offer = finger.Open(tile.Buybutton.Node, Popup<Ui_ShopCardProductPopup>).Purchase;
        // Buying takes two taps, and only the one on the price is expected to change the copies.
        finger.Tap(offer.DummyBuyButton);
        finger.Change(offer.price.Node, CopiesOwned);
        finger.ReturnTo(null);
        diary.Note(Deed.CardsBought);
    }

    private void BuyChest(Ui_ShopChestProductItem tile)
    {
        var offer = finger.Open(tile.PriceText.Node, Popup<Ui_ShopChestProductPopup>);
        finger.Change(offer.PriceText.Node, CopiesOwned);
        finger.ReturnTo(null);
        diary.Note(Deed.Chest);
    }
}

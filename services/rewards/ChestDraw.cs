/*
 * Draws the contents of one chest for a stadium. Run yields coins, gems, cards, bats and balls in
 * that order, and DrawCards fills the cards in between. Take keeps the shared state: what was
 * drawn goes into _cards and off _left. Run is lazy and _cards isn't emptied, so use one instance
 * for one chest and go through its result once.
 */
namespace LateInnings.Services;

/// <summary>Draws what is in a chest. The rules are those that the notice about odds tells.</summary>
internal sealed class ChestDraw(GameTables tables, int chest, int stadium)
{
    /// <summary>
    /// Rates are parts of 10000, so 2500 hits one time in four.
    /// </summary>
    private const int Certain = 10000, MostCards = 6, Tiers = 3, StadiumsOfTier = 3;
    private const int Common = 1, Rare = 2, Epic = 3, Legendary = 4;

    /// <summary>
    /// A chest without a row for this stadium is refused as soon as the draw is made, before
    /// anything is drawn.
    /// </summary>
    private readonly GachaBagRewardData _row = Visit.Expect(tables.Game.LoadGachaBagDataByChestIndex(chest, stadium), "NO_CHEST");
    private readonly SortedDictionary<int, int> _cards = [];
    /// <summary>
    /// Copies that still fit into the chest. Take lowers it and never lets it fall below 0.
    /// </summary>
    private int _left;

    /// <summary>The contents, with at most one entry for coins and one for gems.</summary>
    public IEnumerable<GachaRewardEntry> Run(int coinBonusPercent, int featured, int moreCards)
    {
        // Next leaves out its upper bound, hence the + 1. The division drops fractions: 105 coins
        // with 10 percent more give 115.
        var coins = Random.Shared.Next(_row.CoinMin, _row.CoinMax + 1) * (100 + coinBonusPercent) / 100;
        if (coins > 0)
        {
            yield return Entry(GameDefine.GachaRewardEntryItemType.Coin, 0, coins);
        }

        if (Hits(_row.GemDropRate))
        {
            yield return Entry(GameDefine.GachaRewardEntryItemType.Gem, 0, Between(_row.GemMin, _row.GemMax));
        }

        DrawCards(featured, moreCards);
        foreach (var (card, copies) in _cards)
        {
            yield return Entry(GameDefine.GachaRewardEntryItemType.Card, card, copies);
        }

        // DrawItem gives 0 when the table has no rows, and then the entry is left out.
        if (Hits(_row.BatDropRate) && DrawItem(Items.AllBats(tables.Game)) is > 0 and var bat)
        {
            yield return Entry(GameDefine.GachaRewardEntryItemType.Bat, bat, Between(_row.BatMin, _row.BatMax));
        }

        if (Hits(_row.BallDropRate) && DrawItem(Items.AllBalls(tables.Game)) is > 0 and var ball)
        {
            yield return Entry(GameDefine.GachaRewardEntryItemType.Ball, ball, Between(_row.BallMin, _row.BallMax));
        }
    }

    private static GachaRewardEntry Entry(GameDefine.GachaRewardEntryItemType kind, int row, int amount) =>
        new() { ItemType = (int)kind, BaseDataId = row, QuantityOrAmount = amount };

    private static bool Hits(int rate) => Random.Shared.Next(Certain) < rate;

    private static int Between(int least, int most) => Random.Shared.Next(least, most + 1);

    /// <summary>Later stadiums know better bats and balls; the rows go up from the plainest.</summary>
    private int DrawItem(IEnumerable<int> rows)
    {
        var all = rows.Order().ToList();
        // Stadiums 1 to 3 give tier 1, 4 to 6 tier 2, and later ones tier 3. Of 10 rows, tier 1
        // draws from the first 3, tier 2 from 6 and tier 3 from all 10.
        var tiers = Math.Clamp((stadium + StadiumsOfTier - 1) / StadiumsOfTier, 1, Tiers);
        return all.Count == 0 ? 0 : all[Random.Shared.Next(Math.Max(1, all.Count * tiers / Tiers))];
    }

    /// <summary>First what the chest always holds, then its rarer cards; common ones fill it up.</summary>
    private void DrawCards(int featured, int moreCards)
    {
        _left = _row.CardQuantity + moreCards;
        foreach (var certain in tables.Own<ChestCertainCard>())
        {
            if (certain.ChestDataIdx == chest)
            {
                Take(certain.CardIdx, certain.Quantity);
            }
        }

        if (featured > 0)
        {
            // A featured card takes the place of the legendary roll and comes with at least one
            // copy, if there is still room.
            Take(featured, Math.Max(1, (int)_row.LegendaryCharacterQuantity));
        }
        else if (Hits(_row.LegendCharacterDropRate))
        {
            Draw(Legendary, _row.LegendaryCharacterQuantity, 1);
        }

        // Cards already taken count towards their rarity: of 5 epic copies with 2 taken, 3 are
        // drawn. Zero or less draws nothing.
        Draw(Epic, _row.EpicCharacterQuantity - Taken(Epic), 1);
        Draw(Rare, _row.RareCharacterQuantity - Taken(Rare), 2);
        // Aims at 3 to 6 different cards in the whole chest: with 5 rolled and 2 there, 3 common
        // ones share the rest.
        Draw(Common, _left, Math.Max(1, Between(MostCards / 2, MostCards) - _cards.Count));
    }

    /// <summary>Spreads copies over some different cards of a rarity.</summary>
    private void Draw(int rarity, int copies, int differentCards)
    {
        var known = Cards.KnownAt(tables.Game, stadium)
            .Where(card => card.Rarity == rarity && !_cards.ContainsKey(card.Idx)).Select(static card => card.Idx).ToArray();
        copies = Math.Min(copies, _left);
        if (known.Length == 0 || copies <= 0)
        {
            return;
        }

        Random.Shared.Shuffle(known);
        // No more cards than copies, so each gets at least one. 7 copies over 3 cards give 2 each,
        // and the odd one goes to the first: 3, 2, 2.
        var drawn = known.Take(Math.Min(differentCards, copies)).ToList();
        foreach (var card in drawn)
        {
            Take(card, copies / drawn.Count);
        }

        Take(drawn[0], copies % drawn.Count);
    }

    private int Taken(int rarity) =>
        _cards.Where(card => tables.Game.LoadPlayerData(card.Key)?.Rarity == rarity).Sum(static card => card.Value);

    private void Take(int card, int copies)
    {
        copies = Math.Min(copies, _left);
        if (copies > 0)
        {
            _cards[card] = _cards.GetValueOrDefault(card) + copies;
            _left -= copies;
        }
    }
}

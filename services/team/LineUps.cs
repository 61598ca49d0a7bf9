namespace LateInnings.Services;

/// <summary>Teams as others see them: the cards that play now, and their levels.</summary>
internal static class LineUps
{
    private const int FirstPlace = 2, Common = 1;

    // By stadium: about as strong as the team that a player has there without paying. The last is for who goes on.
    private static readonly int[] s_levels = [1, 2, 3, 4, 5, 6, 7, 9];

    /// <summary>The hitters of the chosen preset and all pitchers.</summary>
    public static DeckProfileDto[] Of(Account account) =>
    [
        .. from slot in account.Team.Deck
           let place = PositionCode.Read(slot.positionCode)
           where place.Kind == PositionCode.Pitcher || place.Preset == account.Team.HitterPreset
           let card = account.Team.Find(slot.cardItemId)
           where card is not null
           select new DeckProfileDto
           {
               positionCode = slot.positionCode,
               cardDataIndex = card.CardDataIndex,
               cardLevel = card.level,
           },
    ];

    /// <summary>An invented player's team, always the same at the same stadium.</summary>
    public static DeckProfileDto[] Of(Person person, DatabaseManager rows, int stadium)
    {
        var fate = person.Fate(2);
        var known = Cards.KnownAt(rows, stadium)
            .ToLookup(static card => card.CardType == PositionCode.Hitter ? card.DefenseType : 0);
        var orders = Enumerable.Range(1, Team.Hitters).ToArray();
        fate.Shuffle(orders);
        var hitters = orders.Select((order, i) => Describe(
            Draw(fate, known[FirstPlace + i], stadium).First(),
            new PositionCode(1, PositionCode.Hitter, order, FirstPlace + i), stadium));
        var pitchers = Draw(fate, known[0], stadium).Take(Team.Pitchers)
            .Select((card, i) => Describe(card, new PositionCode(1, PositionCode.Pitcher, 0, i + 1), stadium));
        return [.. hitters, .. pitchers];
    }

    /// <summary>Puts cards into an order of choice. The further somebody has come, the more of his cards are rare.</summary>
    private static IEnumerable<CardBaseData> Draw(Random fate, IEnumerable<CardBaseData> cards, int stadium) =>
        cards.Select(card => (Card: card, Chance: fate.Next(100 + (card.Rarity == Common ? 0 : 15 * (stadium - card.Rarity)))))
            .OrderByDescending(static drawn => drawn.Chance).Select(static drawn => drawn.Card);

    private static DeckProfileDto Describe(CardBaseData card, PositionCode place, int stadium) => new()
    {
        positionCode = place.Write(),
        cardDataIndex = card.Idx,
        cardLevel = Math.Max(card.StartLevel, s_levels[Math.Clamp(stadium, 1, s_levels.Length) - 1]),
    };
}

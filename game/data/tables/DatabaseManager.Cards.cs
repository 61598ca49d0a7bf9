/*
 * Answers lookups of cards, card levels, skills and statistics. Each RowIndex field names a table,
 * picks the array out of its record and says which key a row has; the methods hand it this manager
 * and a key of the same shape. Results can be null, so callers have to check them before use.
 */
namespace LateInnings;

// Player cards, skills and statistics.
public sealed partial class DatabaseManager
{
    private readonly RowIndex<CardDataRecord, CardBaseData, int> cards =
        new("CardBaseData", table => table.cardBaseData, row => row.Idx);
    private readonly RowIndex<CardLevelBalanceDataRecord, CardLevelBalanceData, int> cardLevels =
        new("CardLevelBalanceData", table => table.cardLevelBalanceData, row => row.Idx);
    /// <summary>
    /// The same table as in cardLevels under a finer key: the pair finds one level of a card, the
    /// number alone finds the card's whole set of levels.
    /// </summary>
    private readonly RowIndex<CardLevelBalanceDataRecord, CardLevelBalanceData, (int, int)> cardsByLevel =
        new("CardLevelBalanceData", table => table.cardLevelBalanceData, row => (row.Idx, row.Level));
    private readonly RowIndex<SkillBaseDataRecord, SkillBaseData, int> skills =
        new("SkillBaseData", table => table.SkillBaseData, row => row.Idx);
    private readonly RowIndex<SkillLevelDataRecord, SkillLevelData, (int, int)> skillLevels =
        new("SkillLevelData", table => table.SkillLevelData, row => (row.Idx, row.Level));
    private readonly RowIndex<StatBaseDataRecord, StatBaseData, int> stats =
        new("StatBAseData", table => table.StatBaseData, row => row.Idx);
    private readonly RowIndex<CardStatsBaseDataRecord, CardStatsBaseData, int> cardStats =
        new("CardStatsBaseData", table => table.CardStatsBaseData, row => row.Idx);
    private readonly RowIndex<CardStatsDataRecord, CardStatsData, (int, int)> cardStatSlots =
        new("CardStatsData", table => table.CardStatsData, row => (row.CardType, row.UiType));

    public CardBaseData[]? LoadPlayerData() => cards.Rows(this);

    /// <summary>
    /// Cards and their levels ask for Last, skills and statistics for First. The choice matters
    /// when two rows share a key, so don't swap them.
    /// </summary>
    public CardBaseData? LoadPlayerData(int player_index) => cards.Last(this, player_index);

    public CardLevelBalanceData? LoadCardLevelBalance(int card_index, int level) => cardsByLevel.Last(this, (card_index, level));

    /// <summary>
    /// Copies the matches into a new array, which the caller may sort or cut without changing the
    /// index. A null from the index stays null.
    /// </summary>
    public CardLevelBalanceData[]? LoadCardLevelBalance(int card_index) => cardLevels.All(this, card_index)?.ToArray();

    public SkillBaseData? LoadSkillBaseData(int skill_index) => skills.First(this, skill_index);

    public SkillLevelData? LoadSkillLevelData(int skill_index, int level) => skillLevels.First(this, (skill_index, level));

    public StatBaseData? LoadStatBaseData(int index) => stats.First(this, index);

    public CardStatsBaseData? LoadCardStatsBaseData(int index) => cardStats.First(this, index);

    public List<CardStatsData>? LoadCardStatsDatas(int cardType, int uiType) =>
        cardStatSlots.All(this, (cardType, uiType))?.ToList();
}

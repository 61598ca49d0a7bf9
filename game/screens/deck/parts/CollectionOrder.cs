/*
 * Turns a place in the drop-down into a kind, and a kind into a filtered and ordered list. Choices
 * and KindOf read the same table, so a place means the same to both as long as forHitters agrees.
 * SetSortCollection asks Matches which cards to keep, while gear is only ordered. NotFound builds
 * new CardInfo objects from database rows, at their start level.
 */
using static LateInnings.GameDefine;
using static LateInnings.Ui_Deck;

namespace LateInnings;

/// <summary>The orders and filters of the collection.</summary>
public static class CollectionOrder
{
    /// <summary>Pitchers are offered the first of them.</summary>
    private const int PitcherChoices = 2;

    /// <summary>
    /// The order here is the order in the drop-down. The first PitcherChoices entries have to suit
    /// pitchers too, so a new filter belongs below them.
    /// </summary>
    private static readonly (string Key, HitterCollectionSort Kind)[] choices =
    [
        ("ButtonTxt.ByLevel", HitterCollectionSort.LEVEL),
        ("ButtonTxt.ByRarity", HitterCollectionSort.RARITY),
        ("CardPosition.Type.03", HitterCollectionSort.OF),
        ("CardPosition.Type.02", HitterCollectionSort.IF),
        ("CardPosition.Type.01", HitterCollectionSort.C),
        ("CardBody.1", HitterCollectionSort.MUSCULAR),
        ("CardBody.2", HitterCollectionSort.HEAVY),
        ("CardBody.3", HitterCollectionSort.SLIM),
        ("CardBody.4", HitterCollectionSort.COMPACT),
    ];

    public static (string Key, HitterCollectionSort Kind)[] Choices(bool forHitters) =>
        forHitters ? choices : choices[..PitcherChoices];

    /// <summary>
    /// Choice 2 gives OF for hitters; for pitchers it lies past their two entries and gives MAX, as
    /// -1 does for both.
    /// </summary>
    public static HitterCollectionSort KindOf(int choice, bool forHitters) =>
        choice >= 0 && choice < Choices(forHitters).Length ? choices[choice].Kind : HitterCollectionSort.MAX;

    /// <summary>Whether a filter lets a card through; null for a kind that only orders.</summary>
    public static bool? Matches(CardInfo card, HitterCollectionSort kind) => kind switch
    {
        HitterCollectionSort.OF => FieldGroups.CanPlay(card.GetDefenseTypeDefault(), DefenseTypeDefault.OF),
        HitterCollectionSort.IF => FieldGroups.CanPlay(card.GetDefenseTypeDefault(), DefenseTypeDefault.IF),
        HitterCollectionSort.C => FieldGroups.CanPlay(card.GetDefenseTypeDefault(), DefenseTypeDefault.C),
        >= HitterCollectionSort.MUSCULAR and <= HitterCollectionSort.COMPACT =>
            card.playerData?.BodyType == kind - HitterCollectionSort.MUSCULAR + 1,
        _ => null,
    };

    public static List<CardInfo> SetSortCollection(IEnumerable<CardInfo> cards, HitterCollectionSort kind)
    {
        // MAX stands for no valid choice: the cards come back in a new list, unfiltered and in the
        // order given.
        if (kind >= HitterCollectionSort.MAX)
            return [.. cards];
        // Comparing with false lets null through, so kinds that only order keep all cards. For
        // RARITY and the filters the first key is 0 throughout, which leaves the order to rarity.
        // Two cards of level 5 under LEVEL are parted by the higher rarity, then by the lower Idx.
        return
        [
            .. cards.Where(card => Matches(card, kind) != false)
                .OrderByDescending(card => kind switch
                {
                    HitterCollectionSort.LEVEL => card.Level,
                    HitterCollectionSort.OVERALL =>
                        CardAbility.IsPitcher(card) ? card.GetPitcherOverall() : card.GetHitterOverall(),
                    _ => 0,
                })
                .ThenByDescending(static card => card.playerData?.GetPlayerRarity())
                .ThenBy(static card => card.playerData?.Idx),
        ];
    }

    /// <summary>
    /// The sort is stable: pieces with equal keys keep the order they came in, and so does the
    /// whole list for a kind other than LEVEL or RARITY.
    /// </summary>
    public static List<GearInfo> SetGearSortCollection(HitterCollectionSort kind, IEnumerable<GearInfo> gear) =>
    [
        .. gear.OrderByDescending(piece => kind switch
        {
            HitterCollectionSort.LEVEL => piece.GearLevel,
            HitterCollectionSort.RARITY => (int)(piece.GearData?.GetGearRarity() ?? 0),
            _ => 0,
        }),
    ];

    /// <summary>The cards that some stadium in play has and the player hasn't, the nearest and the rarest first.</summary>
    public static List<CardInfo> NotFound(eCardType type) =>
    [
        .. (MainManager.Database.LoadPlayerData() ?? [])
            .Where(row => row.GetPlayerType() == type && row.Stadium != 0 && row.Stadium <= GameConfig.Open_Max_Stadium
                && MainManager.MyInfo.GetUserCardByCardIndex(row.Idx) == null)
            .OrderBy(static row => row.Stadium).ThenByDescending(static row => row.Rarity)
            .Select(static row => new CardInfo(0, row.Idx, row.StartLevel, 0)),
    ];
}

/*
 * Keeps the player's cards and gears in two lists and finds entries by item id, table index or
 * deck place. Updates go through these lookups: a held entry is changed, and an unknown one is
 * added and announced by MarkNewCard. The level, experience and Add methods only touch what is
 * held and do nothing for the rest. The getters hand out the lists themselves, so a caller's
 * changes are changes to the collection.
 */
namespace LateInnings;

public partial class UserInfo
{
    public List<CardInfo> GetUserCardList() => userHaveCards;

    public List<GearInfo> GetUserGearList() => userHaveGears;

    /// <summary>
    /// Null keeps the present list, while an empty list replaces it. The list is taken over without
    /// a copy, so the caller shares it from then on.
    /// </summary>
    public void SetUserHaveCards(List<CardInfo>? cards) => userHaveCards = cards ?? userHaveCards;

    public void SetUserHaveGearCards(List<GearInfo>? gears) => userHaveGears = gears ?? userHaveGears;

    /// <summary>A card that a reward names: more copies of one that is held, or a new one.</summary>
    public void UpdateCardData(CardItemDto card)
    {
        if (GetUserCardByItemID(card.cardItemId) is { } held)
        {
            // Passes on the experience alone; the held object stays in the list, so references to
            // it remain valid.
            held.SetCardExp(card.exp);
            return;
        }
        userHaveCards.Add(new CardInfo(card) { isNew = true });
        // Raised before MarkNewCard, because that ends by writing the check values and the new
        // count has to be in them by then.
        ClientCheckValues.Instance.NewCardCount++;
        MarkNewCard();
    }

    public void UpdateGearData(CardItemDto gear)
    {
        if (GetUserGearByItemID(gear.cardItemId) is { } held)
        {
            held.SetGearEXP(gear.exp);
            return;
        }
        userHaveGears.Add(new GearInfo(gear) { isNewGear = true });
        // New gears raise the same mark as new cards, but NewCardCount stays as it is.
        MarkNewCard();
    }

    /// <summary>More copies of a card, if the player owns it.</summary>
    public void AddCardData(int tableIndex, int amount) => GetUserCardByCardIndex(tableIndex)?.AddCardExp(amount);

    /// <summary>
    /// Unlike UpdateGearData, never creates an entry: a gear that isn't held is passed over
    /// silently.
    /// </summary>
    public void AddGearData(int tableIndex, int amount) => GetUserGearByGearIndex(tableIndex)?.AddGearEXP(amount);

    public void SetUserCardLevel(int itemId, int level) => GetUserCardByItemID(itemId)?.SetCardLevel(level);

    public void SetUserGearLevel(int itemId, int level) => GetUserGearByItemID(itemId)?.SetGearLevel(level);

    public void SetUserCardEXP(int itemId, int exp) => GetUserCardByItemID(itemId)?.SetCardExp(exp);

    public void SetUserGearExp(int itemId, int exp) => GetUserGearByItemID(itemId)?.SetGearEXP(exp);

    public CardInfo? GetUserCardByItemID(long id) => userHaveCards.Find(card => card.CardItemID == id);

    /// <summary>
    /// An entry without playerData never matches, not even index 0, since null equals no number.
    /// </summary>
    public CardInfo? GetUserCardByCardIndex(int index) => userHaveCards.Find(card => card.playerData?.Idx == index);

    /// <summary>
    /// One card can have several deck places, and a match on any of them is enough.
    /// </summary>
    public CardInfo? GetUserCardByDeckID(long id) =>
        userHaveCards.Find(card => Array.Exists(card.deckInfo, place => place.DeckItemID == id));

    public GearInfo? GetUserGearByItemID(long id) => userHaveGears.Find(gear => gear.GearItemID == id);

    public GearInfo? GetUserGearByGearIndex(int index) => userHaveGears.Find(gear => gear.GearData?.Idx == index);

    public GearInfo? GetUserGearByDeckID(long id) =>
        userHaveGears.Find(gear => Array.Exists(gear.GearDeckInfo, place => place.GearDeckItemID == id));

    /// <summary>Puts a card in place of the one with its number.</summary>
    public void ChangeCardInfo(CardInfo card)
    {
        // Replaces within the same position, so the order of the list holds. FindIndex gives -1
        // for an unknown card, which is then ignored rather than added.
        var index = userHaveCards.FindIndex(held => held.CardItemID == card.CardItemID);
        if (index >= 0)
            userHaveCards[index] = card;
    }

    private static void MarkNewCard()
    {
        // Set before the event goes out, so a listener that reads the flag finds it already
        // raised.
        ClientCheckValues.Instance.isNewCard = true;
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.IsDeckNewCardAlram);
        ClientCheckValues.Write();
    }
}

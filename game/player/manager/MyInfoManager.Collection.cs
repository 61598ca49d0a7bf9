/*
 * Passes changes and questions about cards and gear on to MyUserInfo, and keeps bats and balls in
 * two lists of its own. Where one method serves both cards and gear, IsCard decides by the table
 * index where an item goes. While MyUserInfo is null, changes to cards and gear are dropped. The
 * lists of bats and balls are built from the database on first need, and the quantity setters
 * trigger that as well.
 */
namespace LateInnings;

/// <summary>Cards, gear, bats and balls: what the player has, and what he gets.</summary>
public partial class MyInfoManager
{
    public void SetUserHaveCard(List<CardInfo> cards) => MyUserInfo?.SetUserHaveCards(cards);

    public void SetUserHaveGear(List<GearInfo> gears) => MyUserInfo?.SetUserHaveGearCards(gears);

    public void SetUserDeckItem(List<DeckItemDto> items) => MyUserInfo?.SetUserDeckItem(items);

    public void SetUserCardLevel(int itemId, int value) => MyUserInfo?.SetUserCardLevel(itemId, value);

    public void SetUserGearLevel(int itemId, int value) => MyUserInfo?.SetUserGearLevel(itemId, value);

    public void SetUserCardExp(int itemId, int value) => MyUserInfo?.SetUserCardEXP(itemId, value);

    public void SetUserGearEXp(int itemId, int value) => MyUserInfo?.SetUserGearExp(itemId, value);

    /// <summary>A card or a piece of gear as it is now: the table of cards tells which.</summary>
    public void UpdateCardInfo(CardItemDto? card)
    {
        // Without player data nothing is stored, so the event below must not announce a change
        // either.
        if (card == null || MyUserInfo == null)
            return;
        if (IsCard(card.CardDataIndex))
            MyUserInfo.UpdateCardData(card);
        else
            MyUserInfo.UpdateGearData(card);
        // Comes after the update, so that whoever reads the lists on this event finds the new
        // values. Gear sends it as well as cards.
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.DailyCardUpdate);
    }

    /// <summary>
    /// Takes an amount of one kind instead of a finished item, and unlike UpdateCardInfo sends no
    /// UI event.
    /// </summary>
    public void AddCardInfo(int tableIndex, int amount)
    {
        if (IsCard(tableIndex))
            MyUserInfo?.AddCardData(tableIndex, amount);
        else
            MyUserInfo?.AddGearData(tableIndex, amount);
    }

    /// <summary>
    /// Goes through FindBat, which builds the list if need be, so a quantity that arrives before
    /// any screen asked for bats isn't lost. An index without an entry is ignored.
    /// </summary>
    public void SetMyHaveBatShopData(int index, int quantity) => FindBat(index)?.SetHaveBatCount(quantity);

    public void AddMyHaveBatShopData(int index, int quantity) => FindBat(index)?.AddHaveBatCount(quantity);

    public void SetMyHaveBallShopData(int index, int quantity) => FindBall(index)?.SetHaveBallCount(quantity);

    public void AddMyHaveBallShopData(int index, int quantity) => FindBall(index)?.AddHaveBallCount(quantity);

    /// <summary>
    /// Without player data this is a new empty list on each call: what a caller adds to it is kept
    /// nowhere.
    /// </summary>
    public List<CardInfo> GetUserCardList() => MyUserInfo?.GetUserCardList() ?? [];

    public List<GearInfo> GetUserGearList() => MyUserInfo?.GetUserGearList() ?? [];

    public CardInfo? GetUserCardByCardItemID(long itemId) => MyUserInfo?.GetUserCardByItemID(itemId);

    public CardInfo? GetUserCardByCardIndex(int tableIndex) => MyUserInfo?.GetUserCardByCardIndex(tableIndex);

    public CardInfo? GetUserCardByDeckItemID(long id) => MyUserInfo?.GetUserCardByDeckID(id);

    public GearInfo? GetUserGearByGearItemID(long itemId) => MyUserInfo?.GetUserGearByItemID(itemId);

    public GearInfo? GetUserGearByGearIndex(int tableIndex) => MyUserInfo?.GetUserGearByGearIndex(tableIndex);

    public GearInfo? GetUserGearByDeckItemId(long id) => MyUserInfo?.GetUserGearByDeckID(id);

    /// <summary>
    /// Also false while there is no player data or the list is null. Gear doesn't count.
    /// </summary>
    public bool IsAlreadyHaveCardData() => MyUserInfo is { userHaveCards.Count: > 0 };

    public List<BatInfo> GetMyBatInfoList()
    {
        if (MyBatInfoList == null)
            InitMyBatInfoList();
        // Can't be null here, because InitMyBatInfoList assigns a list even when the table gives
        // no rows.
        return MyBatInfoList!;
    }

    public List<BallInfo> GetMyBallInfoList()
    {
        if (MyBallInfoList == null)
            InitMyBallInfoList();
        return MyBallInfoList!;
    }

    /// <summary>None before somebody asked for the list, too.</summary>
    public BatInfo? GetMyBatInfo(int batIndex) => MyBatInfoList?.Find(bat => bat.GetBatIndex() == batIndex);

    public BallInfo? GetMyBallInfo(int ballIndex) => MyBallInfoList?.Find(ball => ball.GetBallIndex() == ballIndex);

    /// <summary>
    /// An index without a row in the player table passes for gear, even if no gear has it. The
    /// table must therefore be loaded before items are sorted by this.
    /// </summary>
    private static bool IsCard(int tableIndex) => MainManager.Database.LoadPlayerData(tableIndex) != null;

    private BatInfo? FindBat(int index) => GetMyBatInfoList().Find(bat => bat.GetBatIndex() == index);

    private BallInfo? FindBall(int index) => GetMyBallInfoList().Find(ball => ball.GetBallIndex() == index);

    /// <summary>Every kind of bats there is, none of them owned yet.</summary>
    private void InitMyBatInfoList() =>
        MyBatInfoList = [.. (MainManager.Database.LoadAllBatBaseData() ?? []).Select(static row => new BatInfo(row.Idx))];

    private void InitMyBallInfoList() =>
        MyBallInfoList = [.. (MainManager.Database.LoadAllBallBaseData() ?? []).Select(static row => new BallInfo(row.Idx))];
}

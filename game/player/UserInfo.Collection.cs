namespace LateInnings;

public partial class UserInfo
{
    public List<CardInfo> GetUserCardList() => userHaveCards;

    public List<GearInfo> GetUserGearList() => userHaveGears;

    public void SetUserHaveCards(List<CardInfo>? cards) => userHaveCards = cards ?? userHaveCards;

    public void SetUserHaveGearCards(List<GearInfo>? gears) => userHaveGears = gears ?? userHaveGears;

    public void UpdateCardData(CardItemDto card) { }

    public void UpdateGearData(CardItemDto gear) { }

    public void AddCardData(int tableIndex, int amount) { }

    public void AddGearData(int tableIndex, int amount) { }

    public void SetUserCardLevel(int itemId, int level) { }

    public void SetUserGearLevel(int itemId, int level) { }

    public void SetUserCardEXP(int itemId, int exp) { }

    public void SetUserGearExp(int itemId, int exp) { }

    public CardInfo? GetUserCardByItemID(long id) => null;

    public CardInfo? GetUserCardByCardIndex(int index) => null;

    public CardInfo? GetUserCardByDeckID(long id) => null;

    public GearInfo? GetUserGearByItemID(long id) => null;

    public GearInfo? GetUserGearByGearIndex(int index) => null;

    public GearInfo? GetUserGearByDeckID(long id) => null;

    public void ChangeCardInfo(CardInfo card) { }
}

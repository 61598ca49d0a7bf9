namespace LateInnings;

/// <summary>A player card, owned or only shown. Its abilities are looked up by its level, so they follow it at once.</summary>
public partial class CardInfo
{
    /// <summary>0 for a card that is only shown.</summary>
    public long CardItemID;
    public int Level;
    public int Exp;
    public bool isNew;
    /// <summary>Games that a pitcher still rests.</summary>
    public int GameOffCount;
    /// <summary>Its place in presets 1 to 3.</summary>
    public DeckInfo[] deckInfo = [new(), new(), new()];
    public CardBaseData? playerData;

    public CardInfo(CardItemDto card)
        : this(card.cardItemId, card.CardDataIndex, card.level, card.exp)
    {
    }

    public CardInfo(long Card_ID, int Card_Index, int Card_Level, int Card_EXP)
    {
        CardItemID = Card_ID;
        Level = Card_Level;
        Exp = Card_EXP;
        playerData = MainManager.Database.LoadPlayerData(Card_Index);
    }

    public void SetCardLevel(int level) => Level = level;

    public void SetCardExp(int exp) => Exp = exp;

    public void AddCardExp(int exp) => Exp += exp;

    public void SetPitcherOffCount(int count) => GameOffCount = count;

    public void SetNewCard(bool isNew) => this.isNew = isNew;

    public void SetPlayerData(CardBaseData? data) => playerData = data;

    public long GetCardItemID() => CardItemID;

    public int GetCardLevel() => Level;

    public int GetCardExp() => Exp;

    public int GetGameOffCount() => GameOffCount;

    public int GetCardOpenStadium() => playerData?.Stadium ?? 0;

    public int GetPlayerBacknumber() => playerData?.Backnumber ?? 0;

    public int DefenseType => playerData?.DefenseType ?? 0;

    public bool GetIsNewCard() => isNew;

    public CardBaseData? GetPlayerData() => playerData;

    public GameDefine.DefenseTypeDefault GetDefenseTypeDefault(
        ) => playerData?.GetPlayerDefenseTypeDefault() ?? GameDefine.DefenseTypeDefault.MAX;

    public void SetCardDeckID(
        int preset, long deckItemId, int battingOrder, GameDefine.ePlayerPosition position,
        GameDefine.eStartingPitcherOrder pitcherOrder)
    { }

    public void SetPlayerDeckData(long deckItemId, int positionCode) { }

    public long GetDeckItemID(int preset) => 0;

    public int GetDeckPreset(int preset) => 0;

    public int GetBattingOrder(int preset) => 0;

    public int GetPitcherOffGameCount(int preset) => 0;

    public GameDefine.ePlayerPosition GetPlayerPosition(int preset) => default;

    public GameDefine.eStartingPitcherOrder GetPitcherOrder(int preset) => default;

    public GameDefine.ePlayerPosition GetDefencePosition(int position) => GameDefine.ePlayerPosition.MAX;

    public GameDefine.eStartingPitcherOrder GetStartingPitcherOrder(int position) => GameDefine.eStartingPitcherOrder.MAX;
}

/// <summary>Where a card stands in one preset of the deck.</summary>
public class DeckInfo
{
    /// <summary>0 while it isn't in that preset.</summary>
    public long DeckItemID;
    public int DeckPreset;
    public int BattingOrder;
    public int PitcheroffCount;
    public GameDefine.ePlayerPosition PlayerPosition;
    public GameDefine.eStartingPitcherOrder PitcherOrder;
}

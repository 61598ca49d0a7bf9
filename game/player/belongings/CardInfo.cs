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

    public GameDefine.DefenseTypeDefault GetDefenseTypeDefault() =>
        playerData?.GetPlayerDefenseTypeDefault() ?? GameDefine.DefenseTypeDefault.MAX;

    public void SetCardDeckID(
        int preset, long deckItemId, int battingOrder, GameDefine.ePlayerPosition position,
        GameDefine.eStartingPitcherOrder pitcherOrder)
    {
        if (FindPlace(preset) is not { } place)
            return;
        place.DeckItemID = deckItemId;
        place.DeckPreset = preset;
        place.BattingOrder = battingOrder;
        place.PlayerPosition = position;
        place.PitcherOrder = pitcherOrder;
    }

    /// <summary>
    /// Takes a place as the server writes it: thousands for the preset, hundreds for the kind of card, tens for the batting
    /// order, and the position or the turn in the rotation.
    /// </summary>
    public void SetPlayerDeckData(long deckItemId, int positionCode)
    {
        var preset = positionCode / 1000;
        var (order, position) = (GameConfig.GetBattingOrderByPositionCode(positionCode), positionCode % 10);
        if (playerData?.GetPlayerType() == GameDefine.eCardType.Pitcher)
            SetCardDeckID(preset, deckItemId, order, GameDefine.ePlayerPosition.SP, GetStartingPitcherOrder(position));
        else
            SetCardDeckID(preset, deckItemId, order, GetDefencePosition(position), GameDefine.eStartingPitcherOrder.MAX);
    }

    public long GetDeckItemID(int preset) => FindPlace(preset)?.DeckItemID ?? 0;

    public int GetDeckPreset(int preset) => FindPlace(preset)?.DeckPreset ?? 0;

    public int GetBattingOrder(int preset) => FindPlace(preset)?.BattingOrder ?? 0;

    public int GetPitcherOffGameCount(int preset) => FindPlace(preset)?.PitcheroffCount ?? 99;

    public GameDefine.ePlayerPosition GetPlayerPosition(int preset) =>
        playerData?.GetPlayerType() != GameDefine.eCardType.HItter
            ? GameDefine.ePlayerPosition.SP
            : FindPlace(preset)?.PlayerPosition ?? GameDefine.ePlayerPosition.MAX;

    public GameDefine.eStartingPitcherOrder GetPitcherOrder(int preset) =>
        FindPlace(preset)?.PitcherOrder ?? GameDefine.eStartingPitcherOrder.MAX;

    public GameDefine.ePlayerPosition GetDefencePosition(int position) =>
        position is >= 2 and <= 9 ? (GameDefine.ePlayerPosition)position : GameDefine.ePlayerPosition.MAX;

    public GameDefine.eStartingPitcherOrder GetStartingPitcherOrder(int position) =>
        GameConfig.ChangePitcherRotationNoToPitcherOrder(position);

    private DeckInfo? FindPlace(int preset) => deckInfo.ElementAtOrDefault(preset - 1);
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

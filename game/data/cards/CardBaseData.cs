/*
 * Holds the table row for one player card and turns its raw numbers into the game's enums. The
 * getters work from the row's properties on each call and store nothing. A type, defense or race
 * number out of range gives MAX, while an unknown rarity falls back to Common. CardDataRecord
 * carries the rows as one array.
 */
namespace LateInnings;

/// <summary>One player card: who he is and how he looks. What he can do stands in <see cref="CardLevelBalanceData"/>.</summary>
public class CardBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public short Backnumber { get; set; }
    public byte Rarity { get; set; }
    /// <summary>1 is left-handed, anything else right-handed.</summary>
    public byte Hand { get; set; }
    /// <summary>The first stadium whose chests hold the card. 0 hides it for good.</summary>
    public short Stadium { get; set; }
    public byte StartLevel { get; set; }
    public short CardType { get; set; }
    public short DefenseType { get; set; }
    public short BodyType { get; set; }
    public short BodyInType { get; set; }
    public string PortraitTag { get; set; } = "";
    public string SpineTag { get; set; } = "";
    public string SdTag { get; set; } = "";
    public short RaceType { get; set; }
    public short DefenseTypeDefault { get; set; }

    /// <summary>
    /// Only 1 and 2 are known; 0, the value of an unfilled row, gives MAX, which TeamPower counts
    /// among both hitters and pitchers.
    /// </summary>
    public GameDefine.eCardType GetPlayerType() => CardType switch
    {
        1 => GameDefine.eCardType.HItter,
        2 => GameDefine.eCardType.Pitcher,
        _ => GameDefine.eCardType.MAX,
    };

    public GameDefine.eCardRarity GetPlayerRarity() => Rarities.FromTable(Rarity);

    public GameDefine.eHand GetPlayerHand() => Hand == 1 ? GameDefine.eHand.Left : GameDefine.eHand.Right;

    /// <summary>
    /// 1 to 8 are cast unchanged, so the enum's values must keep matching the table; 0 or 9 gives
    /// MAX, which FieldGroups lets play nowhere.
    /// </summary>
    public GameDefine.DefenseTypeDefault GetPlayerDefenseTypeDefault() => DefenseTypeDefault is >= 1 and <= 8
        ? (GameDefine.DefenseTypeDefault)DefenseTypeDefault
        : GameDefine.DefenseTypeDefault.MAX;

    /// <summary>
    /// Here 0 is a valid value, so an unfilled row gets the enum's first race and not MAX.
    /// </summary>
    public GameDefine.PlayerRaceType GetRaceType() => RaceType is >= 0 and <= 3
        ? (GameDefine.PlayerRaceType)RaceType
        : GameDefine.PlayerRaceType.MAX;

    public string GetPlayerNameID() => NameId;

    public string GetPlayerDescID() => DescId;

    public string GetPlayerPortraitTag() => PortraitTag;

    public short GetPlayerBackNumber() => Backnumber;
}

public class CardDataRecord : BaseDataRecord
{
    public CardBaseData[] cardBaseData { get; set; } = [];
}

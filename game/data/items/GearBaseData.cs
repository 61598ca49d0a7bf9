/*
 * Holds the table row for one piece of gear and translates its rarity and type numbers into enums
 * on each call. Rarity goes through the same conversion as for cards, so unknown values become
 * Common.
 */
namespace LateInnings;

/// <summary>One piece of gear.</summary>
public class GearBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public byte Rarity { get; set; }
    public short Stadium { get; set; }
    public byte StartLevel { get; set; }
    public short CardType { get; set; }
    public short GearType { get; set; }
    public string PortraitTag { get; set; } = "";

    public GameDefine.eCardRarity GetGearRarity() => Rarities.FromTable(Rarity);

    /// <summary>
    /// Each number is mapped by name, not cast, so the enum's order may differ from the table's. 0
    /// or 7 gives Max.
    /// </summary>
    public GameDefine.eGearPosition GetGearPosition() => GearType switch
    {
        1 => GameDefine.eGearPosition.Glove,
        2 => GameDefine.eGearPosition.Spike,
        3 => GameDefine.eGearPosition.Helmet,
        4 => GameDefine.eGearPosition.Protector,
        5 => GameDefine.eGearPosition.Fitness,
        6 => GameDefine.eGearPosition.Staff,
        _ => GameDefine.eGearPosition.Max,
    };
}

public class GearBaseDataRecord : BaseDataRecord
{
    public GearBaseData[] GearBaseData { get; set; } = [];
}

/*
 * Holds one piece of gear: its id, level and experience, beside the table row that the constructor
 * loads by table index. Its place in the presets is kept apart, in three slots that SetGearDeckID
 * fills and GetDeckItemId reads, both through FindPlace. Answers that come from the table row fall
 * back to 0, an empty text or null when no row was found.
 */
namespace LateInnings;

/// <summary>A piece of gear that the player owns, or one that is only shown.</summary>
public class GearInfo
{
    public long GearItemID;
    public int GearLevel;
    public int GearEXP;
    public bool isNewGear;
    /// <summary>Its place in presets 1 to 3.</summary>
    public GearDeckInfo[] GearDeckInfo = [new(), new(), new()];
    public GearBaseData? GearData;

    public GearInfo(CardItemDto gear)
        : this(gear.cardItemId, gear.CardDataIndex, gear.level, gear.exp)
    {
    }

    /// <summary>
    /// The index isn't stored: if the table has no such row, GearData stays null and nothing here
    /// tells which one was asked for.
    /// </summary>
    public GearInfo(long itemId, int tableIndex, int level, int exp)
    {
        GearItemID = itemId;
        GearLevel = level;
        GearEXP = exp;
        GearData = MainManager.Database.LoadGearBaseData(tableIndex);
    }

    public void SetGearLevel(int level) => GearLevel = level;

    public void SetGearEXP(int exp) => GearEXP = exp;

    /// <summary>
    /// Only the sum grows. The level stays even when the sum passes GetGearLevelupNeedExp, until
    /// SetGearLevel is called.
    /// </summary>
    public void AddGearEXP(int exp) => GearEXP += exp;

    public void SetNewGear(bool isNew) => isNewGear = isNew;

    public void SetGearDeckID(long deckItemId, int preset)
    {
        if (FindPlace(preset) is { } place)
            (place.GearDeckItemID, place.GearDeckPreset) = (deckItemId, preset);
    }

    public long GetDeckItemId(int preset) => FindPlace(preset)?.GearDeckItemID ?? 0;

    public long GetGearItemID() => GearItemID;

    public int GetGearLevel() => GearLevel;

    public int GetGearEXP() => GearEXP;

    public int GetGearStartLevel() => GearData?.StartLevel ?? 0;

    public int GetGearOpenStadium() => GearData?.Stadium ?? 0;

    /// <summary>Copies that the next level takes, 0 at the top.</summary>
    public int GetGearLevelupNeedExp() =>
        GearData is { } row ? MainManager.Database.LoadGearLevelBalanceData(row.Idx, GearLevel)?.LvupExp ?? 0 : 0;

    public bool GetNewGear() => isNewGear;

    public string GetGearNameID() => GearData?.NameId ?? "";

    public string GetGearDescID() => GearData?.DescId ?? "";

    public GearBaseData? GetGearData() => GearData;

    public Sprite? GetGearSprite() => GearData is { } row ? MainManager.UI.GetAtlas("Gear", row.PortraitTag) : null;

    /// <summary>
    /// Presets count from 1: preset 3 reads element 2, while 0 and 4 give null instead of throwing.
    /// SetGearDeckID then does nothing and GetDeckItemId answers 0, the same as for an empty slot.
    /// </summary>
    private GearDeckInfo? FindPlace(int preset) => GearDeckInfo.ElementAtOrDefault(preset - 1);
}

/// <summary>Where a piece of gear stands in one preset.</summary>
public class GearDeckInfo
{
    public long GearDeckItemID;
    public int GearDeckPreset;
}

/*
 * A flat table row that lists the contents of a chest at one stadium: coins, gems, characters and
 * gear by rarity, bats and balls. It only carries numbers; nothing here draws a reward or checks
 * that a minimum stays below its maximum.
 */
namespace LateInnings;

/// <summary>What a chest holds at one stadium. The game server draws from it, screens preview it.</summary>
public class GachaBagRewardData
{
    public int Idx { get; set; }
    /// <summary>
    /// Together with Stadium this tells which chest the row describes; Idx only numbers the row.
    /// </summary>
    public int ChestDataIdx { get; set; }
    public short Stadium { get; set; }
    /// <summary>
    /// Coins have a range but no drop rate, unlike gems, bats and balls. They are also int, where
    /// most amounts below are short and can't exceed 32767.
    /// </summary>
    public int CoinMin { get; set; }
    public int CoinMax { get; set; }
    public short GemDropRate { get; set; }
    public short GemMin { get; set; }
    public short GemMax { get; set; }
    public short CardQuantity { get; set; }
    public short RandomCharacterQuantity { get; set; }
    /// <summary>
    /// Common characters have a gacha and a slot quantity but no quantity of their own, unlike the
    /// three higher rarities. Common gear is laid out the same way.
    /// </summary>
    public short CommonCharacterGachaId { get; set; }
    public short CommonCharacterSlotQuantity { get; set; }
    public short RareCharacterQuantity { get; set; }
    public short RareCharacterGachaId { get; set; }
    public short RareCharacterSlotQuantity { get; set; }
    public short EpicCharacterQuantity { get; set; }
    public short EpicCharacterGachaId { get; set; }
    public short EpicCharacterSlotQuantity { get; set; }
    public short LegendaryCharacterQuantity { get; set; }
    public short LegendaryCharacterGachaId { get; set; }
    /// <summary>
    /// Only the legendary rarity has a drop rate beside its quantity, for characters and again for
    /// gear. Its name begins with Legend, not Legendary, which matters to code that finds columns
    /// by name.
    /// </summary>
    public short LegendCharacterDropRate { get; set; }
    public short LegendaryCharacterSlotQuantity { get; set; }
    public short RandomGearQuantity { get; set; }
    public short CommonGearGachaId { get; set; }
    public short CommonGearSlotQuantity { get; set; }
    public short RareGearQuantity { get; set; }
    public short RareGearGachaId { get; set; }
    public short RareGearSlotQuantity { get; set; }
    public short EpicGearQuantity { get; set; }
    public short EpicGearGachaId { get; set; }
    public short EpicGearSlotQuantity { get; set; }
    public short LegendaryGearQuantity { get; set; }
    public short LegendaryGearGachaId { get; set; }
    public short LegendGearDropRate { get; set; }
    public short LegendaryGearSlotQuantity { get; set; }
    public short BatDropRate { get; set; }
    public short BatMin { get; set; }
    public short BatMax { get; set; }
    public short BatGroup { get; set; }
    public string StadiumTag { get; set; } = "";
    /// <summary>
    /// Balls repeat the four columns of bats: rate, minimum, maximum and group.
    /// </summary>
    public short BallDropRate { get; set; }
    public short BallMin { get; set; }
    public short BallMax { get; set; }
    public short BallGroup { get; set; }
}

public class GachaBagRewardDataRecord : BaseDataRecord
{
    public GachaBagRewardData[] GachaBagRewardData { get; set; } = [];
}

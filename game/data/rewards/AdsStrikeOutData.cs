/*
 * Describes the strike-out game as two tables, the prizes and the odds of a round, and as the
 * cards laid on its board. A card is built either from a row of the prize pool or from a gacha
 * reward entry, and the two constructors fill it differently. Only its amount can change
 * afterwards.
 */
namespace LateInnings;

/// <summary>A prize of the strike-out game.</summary>
public class AdsStrikeOutPoolData
{
    public int Idx { get; set; }
    public int GroupId { get; set; }
    public int RewardType { get; set; }
    public int RewardValue1 { get; set; }
    public int DropRate { get; set; }
}

public class AdsStrikeOutPoolDataRecord : BaseDataRecord
{
    public AdsStrikeOutPoolData[] AdsStrikeOutPoolData { get; set; } = [];
}

/// <summary>The odds of one round of the strike-out game.</summary>
public class AdsStrikeOutGachaData
{
    /// <summary>
    /// Coins and gems have a rate and a group here, while cards, gear and bats also have a minimum
    /// and a maximum.
    /// </summary>
    public int Idx { get; set; }
    public int RoundGroup { get; set; }
    public int Stadium { get; set; }
    public int StrikeCardRate { get; set; }
    public int CoinRate { get; set; }
    public int CoinGroupId { get; set; }
    public int GemRate { get; set; }
    public int GemGroupId { get; set; }
    public int CardRate { get; set; }
    public int CardMin { get; set; }
    public int CardMax { get; set; }
    public int CardGroupId { get; set; }
    public int GearRate { get; set; }
    public int GearMin { get; set; }
    public int GearMax { get; set; }
    public int GearGroupId { get; set; }
    public int BatRate { get; set; }
    public int BatMin { get; set; }
    public int BatMax { get; set; }
    public int BatGroupId { get; set; }
    public int ExceptionGroupId { get; set; }
    public int Min1 { get; set; }
    public int Max1 { get; set; }
    public int DisplayGroupId { get; set; }
    public int Min2 { get; set; }
    public int Max2 { get; set; }
}

public class AdsStrikeOutGachaDataRecord : BaseDataRecord
{
    public AdsStrikeOutGachaData[] AdsStrikeOutGachaData { get; set; } = [];
}

/// <summary>A card on the board of the strike-out game.</summary>
public class AdStrikeOutCardData
{
    /// <summary>
    /// Strike is 0, so it is also what a row with an unset RewardType becomes. Bat is 5 and Ball
    /// jumps to 10. From 1 to 5 and at 10 the numbers agree with those of AdsRewardData.Types,
    /// though 1 is called Gold here.
    /// </summary>
    public enum Types { Strike, Gold, Gem, Card, Gear, Bat, Ball = 10 }

    /// <summary>
    /// Index is the row number within the pool here, not the number of an item.
    /// </summary>
    public AdStrikeOutCardData(AdsStrikeOutPoolData row)
    {
        Type = (Types)row.RewardType;
        Amount = row.RewardValue1;
        Rate = row.DropRate;
        Index = row.Idx;
    }

    /// <summary>
    /// Index is the entry's BaseDataId here, so it can't be compared with that of a card built from
    /// a pool row. Rate is not set and stays 0.
    /// </summary>
    public AdStrikeOutCardData(GachaRewardEntry entry)
    {
        Type = (Types)entry.ItemType;
        Amount = entry.QuantityOrAmount;
        Index = entry.BaseDataId;
    }

    public Types Type { get; }
    public int Amount { get; private set; }
    public int Rate { get; }
    public int Index { get; }

    /// <summary>
    /// Replaces the amount rather than adding to it, and takes zero or a negative number unchecked.
    /// </summary>
    public void SetAmount(int amount) => Amount = amount;
}

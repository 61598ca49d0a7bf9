/*
 * Turns the flat slot columns of an ad place into reward objects. A table row carries two fixed
 * sets of slot fields, GetRewards picks as many as SlotCount allows, and the constructor of
 * AdsRewardData sorts each pair of parameters into an index and an amount.
 */
namespace LateInnings;

/// <summary>A place where an ad can be watched, with up to two rewards.</summary>
public class AdsRewardBaseData
{
    public int Idx { get; set; }
    public string Tag { get; set; } = "";
    public int SlotCount { get; set; }
    public int Slot01Reward { get; set; }
    public int Slot01Param1 { get; set; }
    public int Slot01Param2 { get; set; }
    public string Slot01IconTag { get; set; } = "";
    public string Slot01SpineTag { get; set; } = "";
    public int Slot02Reward { get; set; }
    public int Slot02Param1 { get; set; }
    public int Slot02Param2 { get; set; }
    public string Slot02IconTag { get; set; } = "";
    public string Slot02SpineTag { get; set; } = "";

    /// <summary>
    /// Returns null, not an empty array, when SlotCount is below 1, so callers must check. A count
    /// of 1 gives the first slot, and any higher count gives two, even 5. Each call builds new
    /// objects, so changes to them do not reach the row.
    /// </summary>
    public AdsRewardData[]? GetRewards()
    {
        if (SlotCount < 1)
            return null;
        var first = new AdsRewardData(Slot01Reward, Slot01Param1, Slot01Param2, Slot01IconTag, Slot01SpineTag);
        return SlotCount == 1
            ? [first]
            : [first, new AdsRewardData(Slot02Reward, Slot02Param1, Slot02Param2, Slot02IconTag, Slot02SpineTag)];
    }
}

public class AdsRewardBaseDataRecord : BaseDataRecord
{
    public AdsRewardBaseData[] AdsRewardBaseData { get; set; } = [];
}

/// <summary>One reward for watching an ad.</summary>
public class AdsRewardData
{
    /// <summary>
    /// Numbers match the type column of the table. Ticket is 7 and Ball jumps to 10, so 0, 8 and 9
    /// have no name.
    /// </summary>
    public enum Types { Coin = 1, Gem, Card, Gear, Bat, Bag, Ticket, Ball = 10 }

    public AdsRewardData(int type, int value1, int value2, string iconTag, string spineTag)
    {
        // The cast accepts any number, named or not. Type has to be set first because the next
        // line reads it: coins and gems keep their amount in value1 and drop value2, so (1, 500,
        // 7) gives index 0 and amount 500, while (3, 12, 5) gives index 12 and amount 5.
        Type = (Types)type;
        (Index, Amount) = Type is Types.Coin or Types.Gem ? (0, value1) : (value1, value2);
        IconTag = iconTag;
        SpineTag = spineTag;
    }

    public Types Type { get; set; }
    public int Index { get; set; }
    public int Amount { get; set; }
    public string IconTag { get; set; }
    public string SpineTag { get; set; }
}

/*
 * Holds the rows of the trophy road and of the cards shown where it opens a stadium, and
 * translates the raw reward number into an enum.
 */
using Newtonsoft.Json;

namespace LateInnings;

/// <summary>A reward on the trophy road.</summary>
public class TrophyRoadRewardData
{
    public int Idx { get; set; }
    public int TrophyValue { get; set; }
    public short RewardType { get; set; }
    public int RewardValue1 { get; set; }
    public int Amount { get; set; }

    /// <summary>
    /// Worked out from RewardType at each read and kept out of the JSON. A negative number, or one
    /// at or above MAX, gives MAX, so callers should treat MAX as an unknown reward.
    /// </summary>
    [JsonIgnore]
    public GameDefine.TrophyRoadItemType eRewardType => RewardType is >= 0 and < (short)GameDefine.TrophyRoadItemType.MAX
        ? (GameDefine.TrophyRoadItemType)RewardType
        : GameDefine.TrophyRoadItemType.MAX;
}

public class TrophyRoadRewardDataRecord : BaseDataRecord
{
    public TrophyRoadRewardData[] TrophyRoadRewardData { get; set; } = [];
}

/// <summary>A card shown where the trophy road opens a stadium.</summary>
public class TrophyRoadStadiumData
{
    public int GroupIdx { get; set; }
    public short StadiumIdx { get; set; }
    public short CardSlot { get; set; }
    public short CardIdx { get; set; }
}

public class TrophyRoadStadiumDataRecord : BaseDataRecord
{
    public TrophyRoadStadiumData[] TrophyRoadStadiumData { get; set; } = [];
}

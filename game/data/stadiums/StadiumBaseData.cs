/*
 * Holds the rows of three tables: stadiums, the openings a player can choose by inning, and the
 * entries of the game modes. The row classes carry plain values and decide nothing; each record
 * class wraps the array of its rows and takes its Initialize and Uninitialize, which just return
 * true, from BaseDataRecord. An InningSelectData row points to its stadium by number and has the
 * same out and base fields as the stadium's row.
 */
namespace LateInnings;

/// <summary>One stadium: what it costs, what it pays, how a match begins there and how the park plays.</summary>
public class StadiumBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    /// <summary>Trophies at which the next stadium opens.</summary>
    public short UnlockTrophy { get; set; }
    public int EntryFee { get; set; }
    /// <summary>
    /// Trophy counts are shorts in this class, so a table value above 32767 doesn't fit.
    /// </summary>
    public short MaxTrophy { get; set; }
    public short WinGainTrophy { get; set; }
    public short LoseLostTrophy { get; set; }
    public int WinGainCoin { get; set; }
    public short WinGainClanToken { get; set; }
    public byte StartInning { get; set; }
    public byte OutCount { get; set; }
    public byte FirstBase { get; set; }
    public byte SecondBase { get; set; }
    public byte ThirdBase { get; set; }
    // Feet.
    public short FieldCentersize { get; set; }
    public short FieldLeftsize { get; set; }
    public short FieldRightsize { get; set; }
    public short FieldFenceheight { get; set; }
    // Miles an hour.
    public short WindConditionmin { get; set; }
    public short WindConditionmax { get; set; }
    public short WindIcondirection { get; set; }
    public string WindMaindirection { get; set; } = "";
    public string WindSidedirection { get; set; } = "";
    public short AirDensity { get; set; }
    public short FoulTerritory { get; set; }
    public string PortraitTag { get; set; } = "";
    public short FriendlyType { get; set; }
    public int UnlockedStadiumIdx { get; set; }
    public string ColorType { get; set; } = "";
    public int UnlockRewardRefid { get; set; }
    public int RewardValue { get; set; }
    public int BotGroupId { get; set; }
    public short IsActiveSelectInning { get; set; }
    public int StartBattingIdx { get; set; }
    public int EndInning { get; set; }
}

public class StadiumBaseDataRecord : BaseDataRecord
{
    public StadiumBaseData[] StadiumBaseData { get; set; } = [];
}

/// <summary>How a match begins when the player chooses its first inning.</summary>
public class InningSelectData
{
    /// <summary>
    /// One stadium can have several rows, so this number singles out an opening only together with
    /// InningIdx.
    /// </summary>
    public int StadiumIdx { get; set; }
    public byte InningIdx { get; set; }
    public byte OutCount { get; set; }
    public byte FirstBase { get; set; }
    public byte SecondBase { get; set; }
    public byte ThirdBase { get; set; }
}

public class InningSelectDataRecord : BaseDataRecord
{
    public InningSelectData[] InningSelectData { get; set; } = [];
}

/// <summary>An entry of the list of game modes.</summary>
public class ModeSettingData
{
    public int Idx { get; set; }
    public string ColorCode1 { get; set; } = "";
    public string ColorCode2 { get; set; } = "";
    public int ViewOrder { get; set; }
}

public class ModeSettingDataRecord : BaseDataRecord
{
    /// <summary>
    /// Starts in lower case, unlike the two other arrays here. The name ties the array to its key
    /// in the table, so the two have to stay in step.
    /// </summary>
    public ModeSettingData[] modeSettingData { get; set; } = [];
}

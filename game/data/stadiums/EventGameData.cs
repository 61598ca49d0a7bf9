namespace LateInnings;

/// <summary>An event game: its stadium and its goals.</summary>
public class EventGameStandardData
{
    public int EventgameIdIdx { get; set; }
    /// <summary>The stadium it is played in.</summary>
    public int Idx { get; set; }
    public string EventgameNameid { get; set; } = "";
    public int Prizegoal1 { get; set; }
    public int Prizegoal2 { get; set; }
    public int Prizegoal3 { get; set; }
    public int Prizegoal4 { get; set; }
    public int Prizegoal5 { get; set; }
    public string EventStartTime { get; set; } = "";
    public string EventFinishTime { get; set; } = "";
}

public class EventGameStandardDataRecord : BaseDataRecord
{
    public EventGameStandardData[] EventGameStandardData { get; set; } = [];
}

/// <summary>The chests that an event game's goals bring.</summary>
public class EventGameBaseData
{
    public int Idx { get; set; }
    public int Stadium { get; set; }
    public byte GoalPrizeCount { get; set; }
    public int Goal1Score { get; set; }
    public int Goal1PrizeBagIdx { get; set; }
    public int Goal2Score { get; set; }
    public int Goal2PrizeBagIdx { get; set; }
    public int Goal3Score { get; set; }
    public int Goal3PrizeBagIdx { get; set; }
    public int Goal4Score { get; set; }
    public int Goal4PrizeBagIdx { get; set; }
    public int Goal5Score { get; set; }
    public int Goal5PrizeBagIdx { get; set; }
}

public class EventGameBaseDataRecord : BaseDataRecord
{
    public EventGameBaseData[] EventGameBaseData { get; set; } = [];
}

/// <summary>What the preview of an event game's chest shows.</summary>
public class ClientEventGameRewardData
{
    public int RewardDataIdx { get; set; }
    public short Stadium { get; set; }
    public short CardQuantity { get; set; }
    public short RareCardQuantity { get; set; }
    public short EpicCharacterQuantity { get; set; }
    public short BatQuantity { get; set; }
    public short BallQuantity { get; set; }
}

public class ClientEventGameRewardDataRecord : BaseDataRecord
{
    public ClientEventGameRewardData[] ClientEventGameRewardData { get; set; } = [];
}

/// <summary>A running event, sent by the game server.</summary>
public class EventBaseData
{
    public int Idx;
    public string NameRefid = "";
    public int Uniform;
    public string UniformColor = "";
    public int BatRefid;
    public string EventStartTime = "";
    public string EventFinishTime = "";
}

/// <summary>One pitch of an event game's script, sent by the game server.</summary>
public class EventGamePitchBaseData
{
    public int eventGameBaseDataId;
    public int pitchScenario;
    public int orderNo;
    public string pitchType = "";
}

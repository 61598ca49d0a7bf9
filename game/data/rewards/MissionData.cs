namespace LateInnings;

/// <summary>One kind of mission and how often it has to be done at each level.</summary>
public class MissionBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public short GoalLv1 { get; set; }
    public short GoalLv2 { get; set; }
    public short GoalLv3 { get; set; }
    public short WeightLv1 { get; set; }
    public short WeightLv2 { get; set; }
    public short WeightLv3 { get; set; }
}

public class MissionBaseDataRecord : BaseDataRecord
{
    public MissionBaseData[] MissionBaseData { get; set; } = [];
}

/// <summary>What a mission of one level pays, and what a new one in its place costs.</summary>
public class MissionLevelData
{
    public short Level { get; set; }
    public int RewardGamemoney { get; set; }
    public byte RewardMissionToken { get; set; }
    public int RefreshPeriodSecs { get; set; }
    public short SkipRefreshCostCash { get; set; }
}

public class MissionLevelDataRecord : BaseDataRecord
{
    public MissionLevelData[] MissionLevelData { get; set; } = [];
}

/// <summary>The chest that mission tokens buy, and the one for those who stop early.</summary>
public class MissionRewardLevelData
{
    public short Level { get; set; }
    public int ChestDataIdx { get; set; }
    public byte AdvanceCostToken { get; set; }
    public int AbandonChestDataIdx { get; set; }
    public short AdvanceLevel { get; set; }
}

public class MissionRewardLevelDataRecord : BaseDataRecord
{
    public MissionRewardLevelData[] MissionRewardLevelData { get; set; } = [];
}

namespace LateInnings;

/// <summary>The survival arena: free plays and points.</summary>
public class UltimateArenaBaseData
{
    public int Idx { get; set; }
    public int ChargeCount { get; set; }
    public int StartPoints { get; set; }
    public int WinPoints { get; set; }
    public int LosePoints { get; set; }
    public int DrawPoints { get; set; }
}

public class UltimateArenaBaseDataRecord : BaseDataRecord
{
    public UltimateArenaBaseData[] UltimateArenaBaseData { get; set; } = [];
}

/// <summary>The price of more plays in the survival arena.</summary>
public class UltimateArenaChargeData
{
    public int Idx { get; set; }
    public int BuyCount { get; set; }
    public int ChargeCount { get; set; }
    public int CashType { get; set; }
    public int Price { get; set; }
}

public class UltimateArenaChargeDataRecord : BaseDataRecord
{
    public UltimateArenaChargeData[] UltimateArenaChargeData { get; set; } = [];
}

/// <summary>A reward for a number of plays in the survival arena.</summary>
public class UltimateArenaPlayRewardData
{
    public int Idx { get; set; }
    public int PlayCount { get; set; }
    public int RewardType { get; set; }
    public int RewardValue { get; set; }
    public int Amount { get; set; }
}

public class UltimateArenaPlayRewardDataRecord : BaseDataRecord
{
    public UltimateArenaPlayRewardData[] UltimateArenaPlayRewardData { get; set; } = [];
}

/// <summary>The places of one tier, and what its players get at the end of the season.</summary>
public class UltimateArenaRankingData
{
    public int Idx { get; set; }
    public int RankMin { get; set; }
    public int RankMax { get; set; }
    /// <summary>1 counts places, 2 per cent of all players.</summary>
    public int RankType { get; set; }
    public int RewardType { get; set; }
    public int RewardValue { get; set; }
    public int Amount { get; set; }

    /// <summary>Whether a rank among so many players lies in this row's bracket.</summary>
    public bool Covers(int rank, int players) => RankType switch
    {
        1 => RankMin <= rank && rank <= RankMax,
        2 => Share(RankMin, players) <= rank && rank <= (RankMax > 99 ? players : Share(RankMax, players)),
        _ => false,
    };

    /// <summary>So many per cent. All who read brackets round them in single precision.</summary>
    private static int Share(int percent, int players) => (int)(percent * 0.01f * players);
}

public class UltimateArenaRankingDataRecord : BaseDataRecord
{
    public UltimateArenaRankingData[] UltimateArenaRankingData { get; set; } = [];
}

/// <summary>The name and pictures of one tier.</summary>
public class UltimateArenaTierData
{
    public int Idx { get; set; }
    public string ProfileName { get; set; } = "";
    public string TierIconName { get; set; } = "";
    public string TierName { get; set; } = "";
}

public class UltimateArenaTierDataRecord : BaseDataRecord
{
    public UltimateArenaTierData[] UltimateArenaTierData { get; set; } = [];
}

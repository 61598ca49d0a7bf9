namespace LateInnings;

/// <summary>What it takes to found a clan.</summary>
public class ClanConfigData
{
    public int Idx;
    public int CreateCostType;
    public int CreateCostAmount;
}

public class ClanConfigDataRecord : BaseDataRecord
{
    public ClanConfigData[] ClanConfigData { get; set; } = [];
}

/// <summary>An emblem. The picture of its frame has the same name with "_L" behind it.</summary>
public class ClanEmblemBaseData
{
    public int Idx;
    public string IconTag = "";
}

public class ClanEmblemBaseDataRecord : BaseDataRecord
{
    public ClanEmblemBaseData[] ClanEmblemBaseData { get; set; } = [];
}

/// <summary>A colour for an emblem.</summary>
public class ClanEmblemColorData
{
    public int Idx;
    public string NameId = "";
    public string ColorCode = "";
}

public class ClanEmblemColorDataRecord : BaseDataRecord
{
    public ClanEmblemColorData[] ClanEmblemColorData { get; set; } = [];
}

/// <summary>A league of clans and what it adds to its members' wins. The lowest comes first.</summary>
public class ClanLeagueBaseData
{
    public int Idx;
    public string NameId = "";
    public int PromoteCutoff;
    public int DemoteCutoff;
    public int CoinBonus;
    public int TrophyBonus;
    public int BatBonus;
    public string LeagueEmblemTag = "";
    public string PopupTag = "";
    public string PopupLineTag = "";
}

public class ClanLeagueBaseDataRecord : BaseDataRecord
{
    public ClanLeagueBaseData[] ClanLeagueBaseData { get; set; } = [];
}

namespace LateInnings;

/// <summary>One advantage of a season's pass.</summary>
public class PassPerksData
{
    public int Idx { get; set; }
    public int Season { get; set; }
    public string PerksDecs { get; set; } = "";
    public string IconTag { get; set; } = "";
}

public class PassPerksDataRecord : BaseDataRecord
{
    public PassPerksData[] PassPerksData { get; set; } = [];
}

/// <summary>One line that explains a season's pass.</summary>
public class PassPerksDescData
{
    public int Idx { get; set; }
    public int Season { get; set; }
    public string PerksDecs { get; set; } = "";
}

public class PassPerksDescDataRecord : BaseDataRecord
{
    public PassPerksDescData[] PassPerksDescData { get; set; } = [];
}

/// <summary>A fine moment of a match that fills the season's gauge.</summary>
public class FieldBonusBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
}

public class FieldBonusBaseDataRecord : BaseDataRecord
{
    public FieldBonusBaseData[] FieldBonusBaseData { get; set; } = [];
}

/// <summary>The chests of one tier.</summary>
public class FieldBonusTierData
{
    public short Tier { get; set; }
    public short PassChestDataIdx { get; set; }
    public short ChestDataIdx { get; set; }
}

public class FieldBonusTierDataRecord : BaseDataRecord
{
    public FieldBonusTierData[] FieldBonusTierData { get; set; } = [];
}

using Newtonsoft.Json;

namespace LateInnings;

/// <summary>One skill. Its strength at each level stands in <see cref="SkillLevelData"/>.</summary>
public class SkillBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    /// <summary>A text with up to three places for the effects of a level.</summary>
    public string DescId { get; set; } = "";
    public short SkillType { get; set; }
    public short InvokeType { get; set; }
    public int CounterskillId { get; set; }
    public int Counterskill2Id { get; set; }
    public int CounterskillWeakId { get; set; }
    public int CounterskillWeak2Id { get; set; }
    public string IconTag { get; set; } = "";
    public short IngameSkillType { get; set; }

    [JsonIgnore]
    public GameDefine.InGameSkillType eInGameSkillType => (GameDefine.InGameSkillType)IngameSkillType;

    [JsonIgnore]
    public bool IsLegendSkill => eInGameSkillType > GameDefine.InGameSkillType.RUNNING;
}

public class SkillBaseDataRecord : BaseDataRecord
{
    public SkillBaseData[] SkillBaseData { get; set; } = [];
}

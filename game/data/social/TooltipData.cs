using Newtonsoft.Json;

namespace LateInnings;

/// <summary>A tip. Those with a place in <see cref="ViewOrder"/> can be paged through.</summary>
public class TooltipBaseData
{
    public int Idx { get; set; }
    public string TitleTextKey { get; set; } = "";
    public string ContentsTextKey { get; set; } = "";
    public string Imagetag { get; set; } = "";
    public int ViewOrder { get; set; }
}

public class TooltipBaseDataRecord : BaseDataRecord
{
    public TooltipBaseData[] TooltipBaseData { get; set; } = [];
}

/// <summary>When a tip may appear on a loading screen.</summary>
public class TooltipData
{
    public int Idx { get; set; }
    public string TooltipCondition { get; set; } = "";
    public int ConditionValue { get; set; }
    public int BaseRefid { get; set; }
    /// <summary>The tip's share of 10000 among those of its situation.</summary>
    public int AppearancePer { get; set; }

    [JsonIgnore]
    public string TitleTextKey => Base?.TitleTextKey ?? "";

    [JsonIgnore]
    public string ContentsTextKey => Base?.ContentsTextKey ?? "";

    [JsonIgnore]
    public string Imagetag => Base?.Imagetag ?? "";

    private TooltipBaseData? Base => MainManager.Database.LoadToolTIpBaseData(BaseRefid);
}

public class TooltipDataRecord : BaseDataRecord
{
    public TooltipData[] ToolTipData { get; set; } = [];
}

namespace LateInnings;

/// <summary>A banner of the lobby, sent by the game server.</summary>
public class BannerData
{
    public int idx;
    public int IsActive;
    public int BannerType;
    public int TypeValue;
    public string BgTag = "";
    public string IconTag = "";
    public string NameTag = "";
    public int HoldingTime;
    public string StartDate = "";
    public string EndDate = "";
    public int InActiveCondition;
    public int InActiveConditionValue;
}

namespace LateInnings;

public static partial class GameConfig
{
    /// <summary>The stadium or event game in hand, for the tips that belong to it.</summary>
    public static int TooltipConditionValue;
}

namespace LateInnings;

public static partial class GameConfig
{
    /// <summary>The next midnight of world time.</summary>
    public static DateTime GetMidnightTime() => Clock.Utc.Date.AddDays(1);

    /// <summary>The place that a row's tag names.</summary>
    public static GameDefine.eAdsTag ChangeAdsTag(string? tag) =>
        Enum.TryParse<GameDefine.eAdsTag>(tag, out var known) && known.ToString() == tag ? known : GameDefine.eAdsTag.MAX;
}

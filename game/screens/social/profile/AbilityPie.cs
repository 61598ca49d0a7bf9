namespace LateInnings;

/// <summary>A chart of a team's five abilities: a figure with a motion for each, which is held at the ability's share.</summary>
public static class AbilityPie
{
    private const float PieMaxValue = 110, FrameRate = 30, FirstFrame = 10;

    /// <summary>In the order of the abilities, with the points that fill a slice.</summary>
    private static readonly (string Motion, float Most)[] slices =
        [("BaseRunning", 960), ("HittingAccuracy", 2400), ("HittingPower", 2112), ("Pitching", 2668), ("Defense", 1440)];

    public static string GetAnimationName(GameDefine.TeamAbility ability) =>
        slices.ElementAtOrDefault((int)ability).Motion ?? "";

    /// <summary>Lets the ability's slice grow to its points.</summary>
    public static void SetAbilityPoint(Figure chart, GameDefine.TeamAbility ability, float point)
    {
        if (GetAnimationName(ability) is not "" and var motion && chart.State.Play((int)ability, motion) is { } slice)
        {
            var (start, end) = (FirstFrame / FrameRate, point * PieMaxValue / slices[(int)ability].Most / FrameRate);
            slice.Speed = 0;
            chart.Change(motion, MathF.Abs(end - start), share => slice.Time = float.Lerp(start, end, share));
        }
    }
}

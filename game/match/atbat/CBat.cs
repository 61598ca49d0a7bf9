namespace LateInnings;

/// <summary>The bat that a side uses: what it is good for, and at which level.</summary>
public class CBat
{
    public Dictionary<BatFunction, int> batFunction = [];

    public void Setting(BatInfo? batInfo)
    {
        batFunction.Clear();
        if (batInfo == null)
            return;
        Add(batInfo.GetATypeAbilityData(), batInfo.GetATypeAbilityLevel());
        Add(batInfo.GetBTypeAbilityData(), batInfo.GetBTypeAbilityLevel());
        Add(batInfo.GetCTypeAbilityData(), batInfo.GetCTypeAbilityLevel());
    }

    private void Add(BatAbilityBaseData? ability, int level)
    {
        if (ability is not { Idx: not 0 })
            return;
        var function = (BatFunction)ability.Idx;
        batFunction[function] = Math.Max(level, batFunction.GetValueOrDefault(function));
    }
}

namespace LateInnings;

/// <summary>What a skill does, in words and with the numbers of a level.</summary>
public static class SkillText
{
    public static string Describe(SkillBaseData skill, int skillLevel = 1)
    {
        var level = MainManager.Database.LoadSkillLevelData(skill.Idx, skillLevel) ?? new SkillLevelData();
        return MainManager.Localization.GetUILocalizedValue(skill.DescId).Filled(
            Shown(level.Effect1Id, level.Effect1Value),
            Shown(level.Effect2Id, level.Effect2Value),
            Shown(level.Effect3Id, level.Effect3Value));
    }

    /// <summary>Whether an effect's value is stored in hundredths of a per cent.</summary>
    public static bool CheckEffectId(int effectId) => effectId is >= 2 and <= 31 && (effectId % 2 == 0 || effectId >= 28);

    private static int Shown(int effectId, int value) => CheckEffectId(effectId) ? value / 100 : value;
}

namespace LateInnings;

/// <summary>How a match describes a skill: with the values of its first level.</summary>
public static class SkillWords
{
    /// <summary>These kinds of effects keep their value in hundredths.</summary>
    public static bool CheckEffectId(int effectId) => effectId is >= 2 and <= 31 && (effectId % 2 == 0 || effectId >= 28);

    /// <summary>Empty for a skill without levels.</summary>
    public static void ShowDescription(Label label, SkillBaseData skill) =>
        label.Text = MainManager.Database.LoadSkillLevelData(skill.Idx, 1) is { } level
            ? Describe(Util.GetStringKey_Ingame(skill.DescId, label, false), level)
            : "";

    public static string Describe(string description, SkillLevelData level) => description.Filled(
        Shown(level.Effect1Id, level.Effect1Value),
        Shown(level.Effect2Id, level.Effect2Value),
        Shown(level.Effect3Id, level.Effect3Value));

    private static int Shown(int effectId, int value) => CheckEffectId(effectId) ? value / 100 : value;
}

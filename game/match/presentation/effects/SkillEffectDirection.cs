using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>The sign of a skill over a player's head.</summary>
public class SkillEffectDirection : Component
{
    /// <summary>Shows a skill of a player over his figure, in the frame that fits its kind.</summary>
    public static void Show(
        SkillEffectDirection normal, SkillEffectDirection legend, Figure figure, CPlayer player, SkillIndex skill)
    {
        if (MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(skill)) is not { } row)
            return;
        var type = row.eInGameSkillType;
        var isLegend = type is >= InGameSkillType.LEGEND_STAT_INCREASE and <= InGameSkillType.BUFF_RUNNING;
        var icon = type switch
        {
            InGameSkillType.None or >= InGameSkillType.MAX => "",
            InGameSkillType.BATTING_DEBUFF or InGameSkillType.BUFF_BATTING_DEBUFF => "DEBUFF",
            >= InGameSkillType.BUFF_STAT_INCREASE => player.skillAvailable(skill)
                ? (type - (InGameSkillType.BUFF_STAT_INCREASE - InGameSkillType.LEGEND_STAT_INCREASE)).ToString()
                : "LEGEND_GLOBAL",
            _ => type.ToString(),
        };

        var (shown, hidden) = isLegend ? (legend, normal) : (normal, legend);
        hidden.SetActive(false);
        shown.SetActive(icon.Length > 0);
        if (icon.Length > 0)
            shown.SetIcon(figure, icon);
    }

    public void SetIcon(Figure figure, string icon) { }

    public void SetActive(bool bActive) { }
}

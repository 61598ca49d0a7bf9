/*
 * Shows one skill's picture and keeps the skill in Data, from which Ui_InGameControl fills the
 * tooltip when Explain hands it this icon.
 */
namespace LateInnings;

/// <summary>The round icon of a skill. One that takes effect glows.</summary>
public class UI_IngameSkillIconItem : UIItem
{
    public Color normal = Color.White, legend = Color.White;
    public Image Icon = null!;
    public Image? glow;

    public SkillBaseData? Data { get; set; }

    /// <summary>The skill's own level.</summary>
    public int Level { get; set; } = 1;

    /// <summary>
    /// Leaves Level and visibility alone; the caller sets both afterwards.
    /// </summary>
    public void SetSkillIcon(SkillBaseData skill_data, bool bPassive)
    {
        Data = skill_data;
        Icon.Sprite = MainManager.UI.GetAtlas("Skill", skill_data.IconTag);
        // An icon without a glow can't tell legend or passive skills apart.
        if (glow == null)
            return;
        glow.Color = skill_data.IsLegendSkill ? legend : normal;
        glow.Node.IsOn = !bPassive;
    }

    public void VisibleSkillIcon(bool view) => Node.IsOn = view;

    private void Explain() => Node.FindAbove<Ui_InGameControl>()?.OnClickSkillButton(this);
}

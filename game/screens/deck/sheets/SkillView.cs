/*
 * Shows a skill by its row or by its id; the id form looks up the row and hands it to the other
 * Show, which hides the node on null.
 */
namespace LateInnings;

/// <summary>A skill's icon, name and description.</summary>
public class SkillView : Component
{
    public Image[] SkillIcon = [];
    public Label SkillNameText = null!;
    public Label? SkillDescText;

    /// <summary>Without a skill it goes away.</summary>
    public void Show(SkillBaseData? skill, int level = 1)
    {
        Node.IsOn = skill != null;
        if (skill == null)
            return;
        foreach (var icon in SkillIcon)
            icon.Sprite = MainManager.UI.GetAtlas("Skill", skill.IconTag);
        DeckTexts.Show(SkillNameText, skill.NameId);
        // Without a description label the text isn't even built.
        SkillDescText?.Text = SkillText.Describe(skill, level);
    }

    /// <summary>
    /// Ids below 1 mean no skill and skip the database.
    /// </summary>
    public void Show(int skillId, int level = 1) =>
        Show(skillId < 1 ? null : MainManager.Database.LoadSkillBaseData(skillId), level);
}

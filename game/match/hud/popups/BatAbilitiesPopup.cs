/*
 * Fills the shared part of a bat popup: derived popups call ShowBat, which keeps the bat and draws
 * its name, card and abilities. Slots 0, 1 and 2 stand for types A, B and C in the abilities, the
 * levels and the three widget arrays, so their order must agree.
 */
namespace LateInnings;

/// <summary>A popup around one bat: its card and up to three abilities, each of which explains itself when pressed.</summary>
public abstract class BatAbilitiesPopup : UIPopup
{
    public Label PopupTitle = null!;
    public Ui_BatDeckItem BatDeckItem = null!;
    public Node[] SkillObject = [];
    public Image[] SkillIcon = [];
    public Label[] SkillNameText = [];

    protected BatInfo? Bat { get; private set; }

    /// <summary>
    /// Built anew on each read; without a bat the three entries are null.
    /// </summary>
    protected BatAbilityBaseData?[] Abilities =>
        [Bat?.GetATypeAbilityData(), Bat?.GetBTypeAbilityData(), Bat?.GetCTypeAbilityData()];

    protected void ShowBat(BatInfo bat, bool withLevels)
    {
        Bat = bat;
        PopupTitle.ShowText(bat.GetBatNameID());
        BatDeckItem.SetBatDeckItemByBatInfoPopup(bat);
        int[] levels = [bat.GetATypeAbilityLevel(), bat.GetBTypeAbilityLevel(), bat.GetCTypeAbilityLevel()];
        foreach (var (slot, ability) in Abilities.Index())
        {
            // An empty slot is hidden but keeps its place: with types A and C alone, C stays in
            // slot 2.
            SkillObject[slot].IsOn = ability is not null;
            if (ability is null)
                continue;
            SkillIcon[slot].Sprite = MainManager.UI.GetAtlas("Skill", ability.IconTag);
            SkillNameText[slot].ShowText(ability.NameId);
            // Added after ShowText, which puts the name there first.
            if (withLevels)
                SkillNameText[slot].Text += $" LV.{levels[slot]}";
        }
    }
}

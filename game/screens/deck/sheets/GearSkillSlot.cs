/*
 * Draws one skill of a piece of gear and opens its tooltip on a press. Show keeps the gear and the
 * slot number, and both Show and OnPressSkill then take the skill from Entry, which looks up the
 * balance row for the gear's current level and lets Read pick the slot's columns. OnUpSkill closes
 * the tooltip again. Before the first Show there is no gear, so a press does nothing.
 */
namespace LateInnings;

/// <summary>One of the three skills of a piece of gear. While it is held, a tooltip tells more.</summary>
public class GearSkillSlot : Component
{
    public Image SkillIcon = null!;
    public Node SkillLockObject = null!;
    public Node SkillLevelObject = null!;
    public Label SkillLevelText = null!;
    public Node SkillLevelUpAbleObject = null!;
    public Material? GrayScaleMaterial;

    private GearInfo? gear;
    private int slot;

    /// <summary>The skill, its level, and the gear's level at which it improves.</summary>
    private (int Id, int Level, int ImprovesAt) Entry =>
        Read(MainManager.Database.LoadGearLevelBalanceData(gear?.GearData?.Idx ?? 0, gear?.GearLevel ?? 0));

    public void Show(GearInfo owner, int number, bool canRise)
    {
        (gear, slot) = (owner, number);
        // Entry reads the two fields set just above, so the assignment has to come first.
        var (id, level, improvesAt) = Entry;
        var skill = MainManager.Database.LoadSkillBaseData(id);
        // A locked skill has an id but level 0 in the current row; id 0 means the slot holds none.
        var isLocked = id > 0 && level < 1;
        Node.IsOn = id > 0 || level >= 1;
        SkillLockObject.IsOn = isLocked;
        SkillIcon.Node.IsOn = skill != null;
        SkillIcon.Sprite = skill is null ? null : MainManager.UI.GetAtlas("Skill", skill.IconTag);
        SkillIcon.Material = isLocked ? GrayScaleMaterial : null;
        SkillLevelObject.IsOn = skill != null && MainManager.Database.LoadSkillLevelData(id, level) != null;
        SkillLevelText.Text = DeckTexts.Number(level);
        // With improvesAt 10 the mark shows at gear level 9 only, and only if the caller allows a
        // rise.
        SkillLevelUpAbleObject.IsOn = skill != null && canRise && owner.GearLevel + 1 == improvesAt;
    }

    /// <summary>A skill that is still locked is shown as it will begin.</summary>
    public void OnPressSkill()
    {
        var (id, level, improvesAt) = Entry;
        if (gear?.GearData is not { } row || MainManager.Database.LoadSkillBaseData(id) is not { } skill)
            return;
        var isLocked = MainManager.Database.LoadSkillLevelData(id, level) == null;
        if (isLocked)
        {
            // The level becomes the first one above or below zero in the gear's rows, in the order
            // they come: 0, 0, 1 gives 1. It stays 0 when no row has one.
            level = (MainManager.Database.LoadGearLevelBalanceData(row.Idx) ?? [])
                .Select(later => Read(later).Level).FirstOrDefault(static first => first != 0);
        }
        MainManager.Popup.OpenPopup<Ui_SkillInfoPopup>()?.SetSkillInfo(
            Node, skill, MainManager.Database.LoadSkillLevelData(id, level), improvesAt, improvesAt == gear.GearLevel, isLocked);
    }

    public void OnUpSkill() => MainManager.Popup.ClosePopup<Ui_SkillInfoPopup>();

    /// <summary>
    /// A null row gives zeros, which count as no skill. Slot numbers other than 0 and 1 read the
    /// Effect5 columns.
    /// </summary>
    private (int Id, int Level, int ImprovesAt) Read(GearLevelBalanceData? row) => row is null ? default : slot switch
    {
        0 => (row.Effect3SkillId, row.Effect3SkillLv, row.Effect3SkillLvup),
        1 => (row.Effect4SkillId, row.Effect4SkillLv, row.Effect4SkillLvup),
        _ => (row.Effect5SkillId, row.Effect5SkillLv, row.Effect5SkillLvup),
    };
}

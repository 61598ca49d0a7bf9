/*
 * Describes one skill in a small popup placed at the slot that is held. SetSkillInfo fills the
 * texts and the effect rows first and moves the body last, because its place depends on its size.
 * SetAbility draws one effect, using EffectOf for the values and Write for their form.
 */
using System.Globalization;
using System.Numerics;

namespace LateInnings;

/// <summary>What a skill does, above the slot that is held.</summary>
public class Ui_SkillInfoPopup : UIPopup
{
    private const int LastLevel = 4;
    /// <summary>
    /// A flat stat is a plain number on a bar up to 30. The others are hundredths of a percent, so
    /// 10000 is 100%.
    /// </summary>
    private const int FlatStat = 1, FlatMax = 30, ShareMax = 10000;
    private const float Overlap = 30;

    /// <summary>
    /// Indexed by SkillType. The empty first entry, like a number outside the array, hides the type
    /// label.
    /// </summary>
    private static readonly string[] types = ["", "Batting", "Pitching", "Fielding", "Running"];

    public Node PopupBodyRectTrs = null!;
    public Label SkillTitle = null!;
    public Label TypeText = null!;
    public AbilityRow[] AbilityItems = [];
    public Label SkillDescText = null!;
    public SkillView CounterSkill = null!;
    public Label SkillLevelUpDesc = null!;
    public Color fullColor;
    public Color gainColor;

    /// <summary>The next skill can be held at once.</summary>
    protected override bool FadesAway => false;

    public void SetSkillInfo(
        Node SelectRectTrs, SkillBaseData? skill, SkillLevelData? level, int LvUpLevel, bool isLevelUpAble, bool isLock)
    {
        if (skill is null)
            return;
        DeckTexts.Show(SkillTitle, skill.NameId);
        var type = types.ElementAtOrDefault(skill.SkillType) ?? "";
        TypeText.Node.IsOn = type != "";
        if (type != "")
            DeckTexts.Show(TypeText, "SkillType." + type);

        // At level 3 the row of level 4 is read; at level 4, or without a level row, next stays
        // null and no gain is written.
        var next = isLevelUpAble && level?.Level < LastLevel
            ? MainManager.Database.LoadSkillLevelData(skill.Idx, level.Level + 1)
            : null;
        for (var i = 0; i < AbilityItems.Length; i++)
            SetAbility(AbilityItems[i], EffectOf(level, i), next is null ? null : EffectOf(next, i).Value, isLevelUpAble);

        SkillDescText.Text = SkillText.Describe(skill, level?.Level ?? 1);
        CounterSkill.Show(skill.CounterskillId);
        SkillLevelUpDesc.Node.IsOn = LvUpLevel >= 1;
        DeckTexts.Show(SkillLevelUpDesc, isLock ? "Skill.UnlockInfo" : "DeckSkillPU.Skillwilllevelupwhencardlevel", LvUpLevel);
        SetPosition(SelectRectTrs);
    }

    private static (int Id, int Value) EffectOf(SkillLevelData? level, int index) => level is null ? default : index switch
    {
        0 => (level.Effect1Id, level.Effect1Value),
        1 => (level.Effect2Id, level.Effect2Value),
        _ => (level.Effect3Id, level.Effect3Value),
    };

    /// <summary>
    /// A share of 1250 is written as "+ 12.5%" and 1200 as "+ 12%", with a point in every culture.
    /// </summary>
    private static string Write(StatBaseData stat, int value) => stat.StatType == FlatStat
        ? "+ " + DeckTexts.Number(value)
        : string.Create(CultureInfo.InvariantCulture, $"+ {value / 100m:0.##}%");

    private void SetAbility(AbilityRow row, (int Id, int Value) effect, int? next, bool isLevelUpAble)
    {
        // An id below 1, as EffectOf gives for a missing level, or one without a stat row hides
        // the line.
        if ((effect.Id < 1 ? null : MainManager.Database.LoadStatBaseData(effect.Id)) is not { } stat)
        {
            row.Node.IsOn = false;
            return;
        }
        var max = stat.StatType == FlatStat ? FlatMax : ShareMax;
        var isFull = effect.Value >= max;
        row.Show(stat);
        row.ShowBackground(isLevelUpAble);
        row.ShowBars(effect.Value, next ?? 0, max);
        row.ValueFill.Color = isFull ? fullColor : Color.White;
        row.ValueText.Text = Write(stat, effect.Value);
        row.GainText?.Color = isFull ? fullColor : gainColor;
        // A next value comes before the "Max" mark, which appears only when there is none and the
        // present value is full.
        row.GainText?.Text = next is { } value ? Write(stat, value) : isFull ? $"({DeckTexts.Of("ButtonTxt.Max")})" : "";
    }

    /// <summary>Stands on the slot, but never beyond the screen's sides.</summary>
    private void SetPosition(Node target)
    {
        PopupBodyRectTrs.ArrangeNow();
        var foot = Node.ToLocal(target.Position with { Y = target.maxY() });
        // Half of the spare width: a body of 600 in a node of 1000 may move 200 to either side. A
        // body that is too wide gives 0 and stays centred, and Clamp never gets a minimum above
        // its maximum.
        var reach = Math.Max(0, (Node.Box.Width - PopupBodyRectTrs.Box.Width) / 2);
        PopupBodyRectTrs.LocalPosition = new Vector3(Math.Clamp(foot.X, -reach, reach), foot.Y - Overlap, 0);
    }
}

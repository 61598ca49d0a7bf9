/*
 * Fills one speech bubble with the details of a reward and sets it above the cell that was
 * clicked. ViewPassRewardInfo turns the reward into lines of icon, name and value through LinesOf,
 * which picks a source for cards, gear, bats and balls, then writes them into a set of rows that
 * already exist. A chest has no such lines and shows its contents view instead. FitTo then chooses
 * columns and height by the number of lines, and Hide switches the whole bubble off.
 */
using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

/// <summary>Explains a reward of the pass: abilities, effects, skills, or what a chest holds.</summary>
public class PassRewardBubble : Component
{
    public Node Bubble = null!;
    public Node Arrow = null!;
    public Label Title = null!;
    public ChestContentsView BagContentsSpeech = null!;
    public Grid Abilities = null!;
    public List<Node> AbilityObject = [];
    public List<Image> AbilityIcon = [];
    public List<Label> AbilityNameText = [];
    public List<Label> AbilityValueText = [];

    /// <summary>What a bubble with a chest's contents or three rows is high.</summary>
    public float fullHeight;

    /// <summary>Stands above the cell.</summary>
    public void ViewPassRewardInfo(Node ClickRect, Reward reward)
    {
        var lines = LinesOf(reward).ToArray();
        Title.Text = reward.Name;
        BagContentsSpeech.Node.IsOn = reward.IsChest;
        BagContentsSpeech.Show(ChestContents.Of(reward.ChestRow, withGear: false));
        // Rows without a line are switched off, so nothing stays from the reward shown before;
        // lines beyond the rows at hand are dropped.
        for (var i = 0; i < AbilityObject.Count; i++)
        {
            AbilityObject[i].IsOn = i < lines.Length;
            if (i < lines.Length)
                (AbilityIcon[i].Sprite, AbilityNameText[i].Text, AbilityValueText[i].Text) = lines[i];
        }

        // A chest counts as 0 lines, which FitTo takes as a call for the full height.
        FitTo(reward.IsChest ? 0 : lines.Length);
        Node.IsOn = true;
        // The bubble only changes its height on the screen; sideways only the arrow moves to the
        // cell.
        Bubble.Position = Bubble.Position with { Y = ClickRect.maxY() };
        Arrow.Position = Arrow.Position with { X = ClickRect.Position.X };
    }

    public void Hide() => Node.IsOn = false;

    /// <summary>Abilities share their rows; the one or two skills of a bat, a ball or of gear have a row each.</summary>
    private void FitTo(int lines)
    {
        const int Rows = 3;
        var (columns, width) = (lines > Rows ? 2 : 1, Abilities.Node.Box.Width);
        Abilities.Columns = columns;
        Abilities.CellSize = Abilities.CellSize with { X = (width - ((columns - 1) * Abilities.Spacing.X)) / columns };
        // Rows are rounded up: 4 lines in 2 columns fill (4 + 1) / 2 = 2 rows, so 1 of 3 is
        // missing and the bubble loses one cell and one gap. A single line loses two. Without
        // lines nothing is taken off.
        var missing = lines == 0 ? 0 : Rows - ((lines + columns - 1) / columns);
        Bubble.Box.Height = fullHeight - (missing * (Abilities.CellSize.Y + Abilities.Spacing.Y));
    }

    /// <summary>
    /// The first arm that fits wins, so cards and gear are looked up before the kind is asked for.
    /// What fits none, such as a chest, gives no lines.
    /// </summary>
    private static IEnumerable<(Sprite?, string, string)> LinesOf(Reward reward) => reward switch
    {
        _ when reward.FindCard() is { } card => AbilitiesOf(card),
        _ when reward.FindGear() is { } gear =>
            EffectsOf(MainManager.Database.LoadGearLevelBalanceData(reward.Index, gear.GearLevel)),
        { Kind: ItemType.Bat or ItemType.Ball } => SkillsOf(Consumable.Of(reward.Kind == ItemType.Ball, reward.Index)),
        _ => [],
    };

    /// <summary>A pitch that he doesn't have is left out.</summary>
    private static IEnumerable<(Sprite?, string, string)> AbilitiesOf(CardInfo card) =>
        from ability in CardAbility.Of(card)
        let value = ability.In(CardAbility.RowOf(card))
        where value > 0 || !CardAbility.IsPitcher(card)
        select Line("Ui_Stat_" + ability.Word, ability.NameKey, $"{value}");

    /// <summary>
    /// No balance row gives no lines, and an effect whose stat isn't in the table is left out.
    /// </summary>
    private static IEnumerable<(Sprite?, string, string)> EffectsOf(GearLevelBalanceData? row)
    {
        (int Type, int Value)[] effects =
            row == null ? [] : [(row.Effect1Type, row.Effect1Value), (row.Effect2Type, row.Effect2Value)];
        return from effect in effects
               let stat = MainManager.Database.LoadStatBaseData(effect.Type)
               where stat != null
               select Line(stat.IconTag, stat.NameId, GameConfig.ChangeNumbertoKNumber(effect.Value));
    }

    private static IEnumerable<(Sprite?, string, string)> SkillsOf(Consumable item) =>
        from skill in item.Abilities
        where skill.Row != null
        select Line(skill.Row.IconTag, skill.Row.NameId, $"LV.{skill.Level}");

    private static (Sprite?, string, string) Line(string icon, string nameKey, string value) =>
        (MainManager.UI.GetAtlas("Skill", icon), MainManager.Localization.GetUILocalizedValue(nameKey), value);
}

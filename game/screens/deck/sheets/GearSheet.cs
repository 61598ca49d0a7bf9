/*
 * Lays out a piece of gear: head, position, effects and skill slots. Show stores the gear and
 * fills the parts, and ShowTopLevel can be called again to switch the effects between the present
 * level and the highest. Level rows are not kept but looked up from Gear through RowOf whenever
 * they are needed. EffectOf reads an effect out of such a row, here and for
 * Ui_CardUpgradeDirection.
 */
namespace LateInnings;

/// <summary>Everything about a piece of gear. The popup around it adds what can be done with it.</summary>
public class GearSheet : Component
{
    public const int Effects = 2;
    public const int EffectMax = 20;

    public SheetHead Head = null!;
    public Ui_GearDeckItem gearDeckItem = null!;
    public Label GearPositionText = null!;
    public AbilityRow[] GearAbility = [];
    public GearSkillSlot[] SkillObject = [];
    public Ui_TalkBox Talkbox = null!;
    public Color topLevelColor;

    public GearInfo? Gear { get; private set; }

    /// <summary>The gear's row for its level.</summary>
    public GearLevelBalanceData? CurrentBalanceData => RowOf(Gear?.GearLevel ?? 0);

    public Label GearNameText => Head.Title;

    /// <summary>The stat and the value of the first or the second effect.</summary>
    public static (StatBaseData? Stat, int Value) EffectOf(GearLevelBalanceData? row, int index)
    {
        // A missing row counts as type 0 with value 0, and any index but 0 reads the second
        // effect.
        var (type, value) = row is null ? (0, 0)
            : index == 0 ? (row.Effect1Type, row.Effect1Value)
            : (row.Effect2Type, row.Effect2Value);
        // A type of 0 or less has no stat, which callers take as no effect.
        return (type > 0 ? MainManager.Database.LoadStatBaseData(type) : null, value);
    }

    public void Show(GearInfo gear)
    {
        if (gear.GearData is not { } row)
            return;
        // Must be set before ShowTopLevel, which finds its rows through it.
        Gear = gear;
        Head.Show(row.NameId, row.DescId, row.GetGearRarity());
        gearDeckItem.SetGear(gear);
        gearDeckItem.DisableCardButton();
        GearPositionText.Text = GameConfig.GetGearPositionString(row.GetGearPosition(), GearPositionText);
        ShowTopLevel(false);
        for (var i = 0; i < SkillObject.Length; i++)
            SkillObject[i].Show(gear, i, gearDeckItem.isUpgradeAble());
    }

    /// <summary>The effects at the highest level, or those of the present one with their gains.</summary>
    public void ShowTopLevel(bool view)
    {
        CloseTalkbox();
        // The row to compare with: the top level, or the next one. At the top the next level is
        // capped to the same row, so the gain is 0.
        var aim = RowOf(view ? CardLevelBar.TopLevel : Math.Min((Gear?.GearLevel ?? 0) + 1, CardLevelBar.TopLevel));
        for (var i = 0; i < GearAbility.Length; i++)
        {
            var (stat, value) = EffectOf(CurrentBalanceData, i);
            GearAbility[i].Node.IsOn = stat != null;
            if (stat != null)
                ShowEffect(GearAbility[i], stat, value, EffectOf(aim, i).Value, view);
        }
    }

    public void OnClickAbility(int row)
    {
        // The row's number also serves as the pivot, so each effect has its own.
        if (EffectOf(CurrentBalanceData, row).Stat is { } stat)
            Talkbox.OpenTalkbox(GearAbility[row].Icon?.Node, stat.DescId, (Ui_TalkBox.TalkBoxPivot)row);
    }

    public void CloseTalkbox() => Talkbox.OnClickCloseTouch();

    private GearLevelBalanceData? RowOf(int level) =>
        Gear?.GearData is { } row ? MainManager.Database.LoadGearLevelBalanceData(row.Idx, level) : null;

    private void ShowEffect(AbilityRow row, StatBaseData stat, int value, int aim, bool isTopLevel)
    {
        // With 5 now and 8 as the aim, the usual view writes 5 with a gain of 3, and the top view
        // writes 8 with none. Both draw the front bar at 5 and the one behind at 8.
        var gain = isTopLevel ? 0 : aim - value;
        row.Show(stat);
        row.ShowBackground(gain >= 1);
        row.ValueText.Text = DeckTexts.Number(isTopLevel ? aim : value);
        row.ValueText.Color = isTopLevel ? topLevelColor : Color.White;
        row.GainText?.Text = DeckTexts.Gain(gain);
        // An aim of 0 makes ShowBars hide the bar behind.
        row.ShowBars(value, isTopLevel || gain >= 1 ? aim : 0, EffectMax);
        row.GainBar?.Fill?.Get<Image>()?.Sprite =
            MainManager.UI.GetAtlas("Popup", isTopLevel ? "Ui_Btn_Skill_Gauge_P04" : "Ui_Btn_Skill_Gauge_P03");
    }
}

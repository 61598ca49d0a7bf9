namespace LateInnings;

/// <summary>One ability or effect: its name, its value in the colour of its band, and what the next level adds.</summary>
public class AbilityRow : Component
{
    private const int CardMax = 150;

    public Image? Icon;
    public Label NameText = null!;
    public Label ValueText = null!;
    public Label? GainText;
    public ProgressBar ValueBar = null!;
    /// <summary>Lies behind the other bar.</summary>
    public ProgressBar? GainBar;
    public Image? Background;
    public Image? Arrow;

    private StatsColors? colors;

    public Image ValueFill => ValueBar.Fill!.Get<Image>()!;

    public void Show(CardAbility ability, int value, int next = 0)
    {
        ShowName(ability.NameKey, ability.Icon);
        ShowValue(value, next);
    }

    public void Show(StatBaseData stat) => ShowName(stat.NameId, MainManager.UI.GetAtlas("Skill", stat.IconTag));

    public void ShowValue(int value, int next)
    {
        ValueText.Text = DeckTexts.Number(value);
        GainText?.Text = DeckTexts.Gain(next - value);
        ShowBars(value, next > value ? next : 0, CardMax);
        colors ??= new StatsColors(StatsColors.Types.OutGameSlider);
        colors.SetColor(value);
        ValueFill.Sprite = colors.Sprite;
    }

    public void ShowBars(int value, int behind, int max)
    {
        (ValueBar.Max, ValueBar.Value) = (max, value);
        if (GainBar == null)
            return;
        (GainBar.Max, GainBar.Value) = (max, behind);
        GainBar.Node.IsOn = behind > 0;
    }

    /// <summary>Up for the better of two, down for the worse, none for 0.</summary>
    public void ShowArrow(int comparison)
    {
        Arrow?.Node.IsOn = comparison != 0;
        if (comparison != 0)
            Arrow?.Sprite = MainManager.UI.GetAtlas("Popup", comparison > 0 ? "Ui_Stats_Surpass_Arrow" : "Ui_Stats_Bed_Arrow");
    }

    /// <summary>Lit when the next level improves it.</summary>
    public void ShowBackground(bool isLit) =>
        Background?.Sprite = MainManager.UI.GetAtlas("Popup", isLit ? "Ui_Btn_Skill" : "Ui_Btn_Skill_02");

    private void ShowName(string key, Sprite? icon)
    {
        Node.IsOn = true;
        DeckTexts.Show(NameText, key);
        Icon?.Sprite = icon;
    }
}

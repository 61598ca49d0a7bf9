/*
 * Shows an ability as a localized name, a number and a bar. SetStat fills these and takes the
 * bar's sprite from the value's band in StatsColors; SetDarkMode only tints them.
 */
namespace LateInnings;

/// <summary>An ability with its bar.</summary>
public class Ui_StatItem : UIItem
{
    public ProgressBar StatSlider = null!;
    public Image SliderFG = null!;
    public Label StatName = null!;
    public Label StatValue = null!;
    public Color DarkColor = new(113 / 255f, 113 / 255f, 113 / 255f);

    public void SetStat(string statNameID, int statValue)
    {
        StatName.Text = MainManager.Localization.GetUILocalizedValue(statNameID, StatName);
        StatValue.Text = statValue.ToString();
        StatSlider.Max = GameConfig.PlayerAbilityMaxValue;
        StatSlider.Value = statValue;
        var colors = new StatsColors(StatsColors.Types.OutGameSlider);
        // The helper is new each time, so a value outside all bands leaves no sprite.
        colors.SetColor(statValue);
        SliderFG.Sprite = colors.Sprite;
    }

    public void SetDarkMode(bool isDarkMode) =>
        StatName.Color = StatValue.Color = SliderFG.Color = isDarkMode ? DarkColor : Color.White;
}

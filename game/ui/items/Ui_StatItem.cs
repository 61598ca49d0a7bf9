namespace LateInnings;

/// <summary>An ability with its bar.</summary>
public class Ui_StatItem : UIItem
{
    public ProgressBar? StatSlider;
    public Image? SliderFG;
    public Label? StatName;
    public Label? StatValue;

    public void SetStat(string statNameID, int statValue) { }

    public void SetDarkMode(bool isDarkMode) { }
}

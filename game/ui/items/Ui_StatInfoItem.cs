/*
 * Fills one line of statistics: the title is a key to be localized, while desc is shown as given.
 */
namespace LateInnings;

/// <summary>A line of statistics.</summary>
public class Ui_StatInfoItem : UIItem
{
    public Label StatNameText = null!;
    public Label StatInfoText = null!;

    public void SetStatInfo(string title, string desc)
    {
        StatNameText.Text = MainManager.Localization.GetUILocalizedValue(title, StatNameText);
        StatInfoText.Text = desc;
    }
}

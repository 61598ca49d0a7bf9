namespace LateInnings;

/// <summary>A line of statistics.</summary>
public class Ui_StatInfoItem : UIItem
{
    public Label? StatNameText;
    public Label? StatInfoText;

    public void SetStatInfo(string title, string desc) { }
}

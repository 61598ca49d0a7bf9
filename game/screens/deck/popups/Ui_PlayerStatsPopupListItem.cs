/*
 * One row of the statistics popup, which fills it and hands itself over, so that a tap can be
 * passed back to showTooltip.
 */
namespace LateInnings;

/// <summary>A line of a card's record.</summary>
public class Ui_PlayerStatsPopupListItem : UIItem
{
    public Label StatsName = null!;
    public Label WeeklyValue = null!;
    public Label CareerValue = null!;
    public Image BGImage = null!;

    private Ui_PlayerStatsPopup? statsPopup;
    private CardStatsBaseData? statsBaseData;

    public void SetStatsListItem(Ui_PlayerStatsPopup popup, CardStatsBaseData? row, float alpha)
    {
        if (row is null)
            return;
        (statsPopup, statsBaseData) = (popup, row);
        DeckTexts.Show(StatsName, row.NameId);
        BGImage.Alpha = alpha;
    }

    public void SetStatsValue(string weekly, string career) => (WeeklyValue.Text, CareerValue.Text) = (weekly, career);

    /// <summary>
    /// Until SetStatsListItem has stored a popup, a tap does nothing.
    /// </summary>
    public void OnClickStatsItem() => statsPopup?.showTooltip(this);

    public Node GetStatsNameRect() => StatsName.Node;

    /// <summary>
    /// An empty string means no description, and showTooltip then opens nothing.
    /// </summary>
    public string GetStatsDescId() => statsBaseData?.DescId ?? "";
}

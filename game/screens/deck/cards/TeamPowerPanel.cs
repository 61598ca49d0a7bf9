/*
 * Shows a team's values as a radar and as numbers, and keeps them so that a tap on the chart can
 * open the popup with the same team.
 */
namespace LateInnings;

/// <summary>The radar with its six numbers around it.</summary>
public class TeamPowerPanel : Component
{
    public Ui_RadarChartItem RadarChart = null!;
    /// <summary>In the order of <see cref="TeamValues"/>.</summary>
    public Label[] TeamPowerText = [];

    public TeamValues Values { get; private set; }

    public void Show(TeamValues values)
    {
        Values = values;
        RadarChart.SetStats(values);
        // Fractions are cut off: 78.9 reads 78.
        for (var i = 0; i < TeamPowerText.Length; i++)
            TeamPowerText[i].Text = DeckTexts.Number((int)values[i]);
    }

    /// <summary>
    /// Breaking ball goes before fastball here, unlike in TeamValues.
    /// </summary>
    public void OnClickRadarChart() => MainManager.Popup.OpenPopup<Ui_TeamPowerPopup>()?.SetTeamPowerGraph(
        (int)Values.Hitting, (int)Values.Defense, (int)Values.Running,
        (int)Values.Control, (int)Values.BreakingBall, (int)Values.FastBall);
}

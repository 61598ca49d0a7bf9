namespace LateInnings;

/// <summary>A team's power as a shape and in numbers.</summary>
public class Ui_TeamPowerPopup : UIPopup
{
    public Ui_RadarChartItem ChartItem = null!;
    /// <summary>In the order of <see cref="TeamValues"/>.</summary>
    public AbilityRow[] Rows = [];

    public void SetTeamPowerGraph(int Hitting, int Defense, int Running, int Control, int BreakingBall, int FastBall)
    {
        var values = new TeamValues(Hitting, Defense, Running, Control, FastBall, BreakingBall);
        ChartItem.SetStats(values);
        for (var i = 0; i < Rows.Length; i++)
            Rows[i].ShowValue((int)values[i], next: 0);
    }
}

namespace LateInnings;

/// <summary>A team's power on six axes.</summary>
public class Ui_RadarChartItem : UIItem
{
    public void SetStats(int hitting, int defence, int running, int control, int fastball, int breakingBall) { }
}

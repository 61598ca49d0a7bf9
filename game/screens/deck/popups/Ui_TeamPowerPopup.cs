namespace LateInnings;

/// <summary>A team's power in numbers.</summary>
public class Ui_TeamPowerPopup : UIPopup
{
    public void SetTeamPowerGraph(int hitting, int defence, int running, int control, int breakingBall, int fastball) { }
}

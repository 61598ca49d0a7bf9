namespace LateInnings;

/// <summary>The number of matches below a milestone.</summary>
public class Ui_SurvivalProgressPage : Component
{
    public Label point = null!;
    public Node reached = null!;
    public Color aheadColor, reachedColor;

    public void Initialize(UltimateArenaPlayRewardData row, int played)
    {
        reached.IsOn = played >= row.PlayCount;
        (point.Text, point.Color) = ($"{row.PlayCount}", reached.IsOn ? reachedColor : aheadColor);
    }
}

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

        // The season's start is no milestone. It keeps its place in the row.
        Node.GetOrAdd<Group>().Alpha = row.PlayCount > 0 ? 1 : 0;
    }
}

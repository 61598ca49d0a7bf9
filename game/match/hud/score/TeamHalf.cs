namespace LateInnings;

/// <summary>One side's half of the opening and of the score show: its badge, with the team's powers or its score.</summary>
public class TeamHalf : Component
{
    public Ui_UserInformation information = null!;
    /// <summary>Where the badge stands beside the powers, and above the score.</summary>
    public Node powerPlace = null!, scorePlace = null!;
    public Node teamPower = null!, oldTile = null!, newTile = null!;
    public Node[] scoreObjects = [];
    public Label oldText = null!, newText = null!;
    public Ui_RadarChartItem graph = null!;
    public Color powerColor, powerLine;
    /// <summary>Batting, defence, running, control, fastball, breaking ball.</summary>
    public Image[] marks = [];
    public Label[] values = [];

    private int score;
    private bool scoreChanged;

    public void ShowScore(bool show)
    {
        foreach (var part in scoreObjects)
            part.IsOn = show;
        information.Node.Position = (show ? scorePlace : powerPlace).Position;
    }

    public void ShowPowers(int[] powers, Func<int, Color> colorOf)
    {
        (graph.Shape.fillColor, graph.Shape.lineColor) = (powerColor, powerLine);
        graph.SetStats(powers[0], powers[1], powers[2], powers[3], powers[4], powers[5]);
        for (var i = 0; i < powers.Length; i++)
        {
            values[i].ShowNumber(powers[i]);
            values[i].Color = marks[i].Color = colorOf(i);
        }
    }

    /// <summary>Shows the score of the last show, and keeps the new one for <see cref="TurnScore"/>.</summary>
    public void TakeScore(int newScore)
    {
        oldText.ShowNumber(score, "n0");
        newText.ShowNumber(newScore);
        (oldTile.IsOn, newTile.IsOn) = (true, false);
        (scoreChanged, score) = (newScore != score, newScore);
    }

    public void TurnScore() => (oldTile.IsOn, newTile.IsOn) = (!scoreChanged, scoreChanged);
}

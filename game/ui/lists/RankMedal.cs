namespace LateInnings;

/// <summary>A rank: on a medal for the first three, otherwise the number alone.</summary>
public class RankMedal : Component
{
    /// <summary>Gold, silver and bronze.</summary>
    public List<Node> medal = [];
    public Label number = null!;

    public void Show(int rank)
    {
        for (var i = 0; i < medal.Count; i++)
            medal[i].IsOn = rank == i + 1;
        number.Node.IsOn = rank < 1 || rank > medal.Count;
        number.Text = $"{rank}";
    }
}

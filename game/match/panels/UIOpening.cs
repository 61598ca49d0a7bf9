namespace baseballplay;

/// <summary>The two teams before the first pitch.</summary>
public class UIOpening : Component
{
    public Node active = null!, cosecutive = null!;
    public Node[] light = new Node[2];

    public void init(BallPlayManager manager) { }

    public IEnumerator<Wait> openingProcess() { yield break; }
}

using System.Numerics;

namespace baseballplay;

/// <summary>The banner of a stage of walk-offs, with an arrow that keeps walking.</summary>
public class UIWalkOff : EarlierPart
{
    public Label roundLabel = null!;
    public Node arrow = null!;

    private float curTime;
    private int step;

    public void SetRound(int round) => roundLabel.ShowNumber(round);

    protected override void Step()
    {
        if ((curTime += Clock.Step) <= 0.3f)
            return;
        (step, curTime) = ((step + 1) % 3, 0);
        Place(arrow, 38 + (13 * step), -24);
    }
}

/// <summary>A ring that has closed when the time is up.</summary>
public class perfectTimer : Component
{
    public Node scale = null!;

    public void init(float remainTime)
    {
        scale.LocalScale = new Vector3(2, 2, 1);
        scale.ScaleTo(new Vector3(0.1f, 0.1f, 1), remainTime);
    }
}

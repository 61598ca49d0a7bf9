namespace LateInnings.Engine;

/// <summary>Remembers which groups have to arrange their children anew, and lets them do it once a step.</summary>
internal sealed class LayoutPhase
{
    public void ChildrenChanged(Node node)
    {
    }

    public void SizeChanged(Node node)
    {
    }

    public void Arrange()
    {
    }
}

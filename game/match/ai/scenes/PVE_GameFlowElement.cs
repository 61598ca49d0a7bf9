namespace baseballplay;

/// <summary>A scene that this match should contain.</summary>
public class PVE_GameFlowElement
{
    public BallPlayManager.GameFlowKeyword keyWord;
    public int value;
    public bool bMyOffense, bUsed;
}

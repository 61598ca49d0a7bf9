namespace LateInnings;

/// <summary>Counts through five pictures while the player waits.</summary>
public class networkWait : Component
{
    public Image spr = null!;
    public float curTime;
    public int index = 1;
}

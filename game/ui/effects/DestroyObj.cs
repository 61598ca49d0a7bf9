namespace LateInnings;

/// <summary>Ends its object after a while.</summary>
public class DestroyObj : Component
{
    /// <summary>Seconds that are left.</summary>
    public float timer = 0.5f;

    protected override void Step()
    {
        timer -= Clock.Step;
        if (timer <= 0)
            Node.Destroy();
    }
}

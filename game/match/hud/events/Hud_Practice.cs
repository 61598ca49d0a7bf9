namespace LateInnings;

/// <summary>The way out of the practice, which has no end of its own.</summary>
public class Hud_Practice : Component
{
    public void Leave() => BallPlayManager.GetInstance?.End_Practice();
}

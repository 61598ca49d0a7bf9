namespace LateInnings.Engine;

/// <summary>The display that the game is shown on.</summary>
public static class Display
{
    /// <summary>Pictures that it shows in a second.</summary>
    public static float RefreshRate { get; set; } = 60;

    /// <summary>Pictures that the game draws in a second at most. Steps don't depend on it.</summary>
    public static float FrameRate { get; set; } = 60;
}

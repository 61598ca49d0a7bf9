using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>What shows the game and listens to the player: a window of the system, or a test's make-believe one.</summary>
public interface IGameWindow
{
    /// <summary>Neither minimised nor put away by the system.</summary>
    bool IsShown { get; }

    /// <summary>Its size in pixels.</summary>
    SKSizeI Size { get; }

    /// <summary>Hands on what the player did since the last call; false when the window was closed.</summary>
    bool Listen(TouchInput input);

    /// <summary>Something to draw the next picture on.</summary>
    SKCanvas BeginPicture();

    /// <summary>Shows the picture.</summary>
    void EndPicture();
}

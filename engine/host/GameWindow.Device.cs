using SDL;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>What the game asks of the desktop around its window.</summary>
public sealed unsafe partial class GameWindow : IDeviceHost
{
    private bool _keepsAwake;

    void IDeviceHost.KeepAwake(bool awake) => _keepsAwake = awake;

    /// <summary>As if the player had closed the window.</summary>
    void IDeviceHost.Quit()
    {
        var leave = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&leave);
    }

    /// <summary>Nobody needs the display for a game that isn't shown.</summary>
    private void FollowSleep()
    {
        var awake = _keepsAwake && IsShown;
        if (awake == SDL_ScreenSaverEnabled())
        {
            _ = awake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
        }
    }
}

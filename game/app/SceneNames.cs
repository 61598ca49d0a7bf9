/*
 * Holds the names by which scenes are loaded, so that callers such as MainManager.RestartGame
 * needn't repeat the text.
 */
namespace LateInnings;

/// <summary>The program's scenes.</summary>
public static class SceneNames
{
    public const string Logo = "LogoScene";
    /// <summary>
    /// RestartGame loads this one last, after it has destroyed the platform, network, login, sound
    /// and localization managers.
    /// </summary>
    public const string Unload = "UnloadScene";
    public const string Title = "TitleScene";
    public const string Loading = "LoadingScene";
    public const string Lobby = "LobbyScene";
    public const string Tutorial = "TutorialScene";
    public const string StartPage = "Scene1";
    public const string MatchLoading = "MainLoading";
    public const string Match = "BallPlay";
}

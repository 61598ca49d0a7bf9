namespace LateInnings;

/// <summary>The scene between two others.</summary>
public class LoadingSceneManager : Component
{
    public static string nextScene = "";
    public static Slider? progressBar;
    /// <summary>The lobby stands behind a window that stayed on screen.</summary>
    public static bool isLobbySceneComplete;
    /// <summary>A match was left by way of this scene.</summary>
    public static bool isLoadingSceneStart;
    public static bool LoadingSceneSetting;

    /// <summary>Clears popups, windows and pictures, then changes to the scene by way of the loading screen.</summary>
    public static void LoadScene(string sceneName) { }

    /// <summary>Changes to the scene behind the window that is open. Whoever calls runs it.</summary>
    public static IEnumerator<Wait> ManualLoadScene(string sceneName, Slider? progressBar)
    {
        yield break;
    }
}

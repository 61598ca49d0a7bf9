namespace LateInnings;

/// <summary>The scene between two others, and the two ways to change them.</summary>
public class LoadingSceneManager : Component
{
    /// <summary>How far a scene is when it has been read and only waits to be shown.</summary>
    private const float Prepared = 0.9f;

    public static string nextScene = "";
    public static ProgressBar? progressBar;
    /// <summary>The lobby stands behind a window that stayed on screen.</summary>
    public static bool isLobbySceneComplete;
    /// <summary>A match was left by way of this scene.</summary>
    public static bool isLoadingSceneStart;
    /// <summary>The loading picture has to move to where it outlives the scene.</summary>
    public static bool LoadingSceneSetting;

    public float ProgressValue;
    public Node? LoaingPrefab;
    public PNRLogoPrefab? PNRLogoPrefab;
    public Node? BackgroundPos;
    public Node? MatchCurtain;

    /// <summary>Clears popups, windows and pictures, then changes to the scene by way of the loading screen.</summary>
    public static void LoadScene(string sceneName)
    {
        nextScene = sceneName;
        SceneFade.Begin();
        MainManager.Popup.ClearPopup();
        MainManager.Sound.StopSound();
        MainManager.UI.ClearStackUI();
        MainManager.UI.ClearUIWindow();
        MainManager.UI.ClearUIItem();
        MainManager.UI.ClearAtlas();
        if (sceneName == SceneNames.MatchLoading)
            TouchInput.Current.MultiTouch = false;
        World.Current.Scenes.Load(SceneNames.Loading);
        isLobbySceneComplete = isLoadingSceneStart = false;
    }

    /// <summary>
    /// Changes to the scene behind the window that is open; out of a match it goes by way of the loading screen. Whoever
    /// calls runs it.
    /// </summary>
    public static IEnumerator<Wait> ManualLoadScene(string sceneName, ProgressBar? progressBar)
    {
        nextScene = sceneName;
        LoadingSceneManager.progressBar = progressBar;
        if (World.Current.Scene.Name == SceneNames.Match)
        {
            TouchInput.Current.MultiTouch = false;
            isLoadingSceneStart = LoadingSceneSetting = true;
            SceneFade.Begin();
            World.Current.Scenes.Load(SceneNames.Loading);
            yield break;
        }

        yield return Wait.Step;
        yield return Wait.For(World.Current.Scenes.LoadInBackground(sceneName));
        if (sceneName is SceneNames.Tutorial or SceneNames.StartPage)
            MainManager.SendEvent(GameDefine.eEvent.SceneChangeComplete);
        else if (sceneName == SceneNames.Lobby)
            isLobbySceneComplete = true;
    }

    protected override void Created() => (nextScene == SceneNames.MatchLoading ? MatchCurtain : BackgroundPos)?.IsOn = true;

    protected override void FirstStep()
    {
        MainManager.AssetBundle.ResourcesUnloadUnusedAssets(true);
        Run(LoadNextScene());
    }

    protected override void Step()
    {
        if (!LoadingSceneSetting)
            return;
        LoadingSceneSetting = false;
        PNRLogoPrefab?.Node.SetParent(BackgroundPos, KeepPlace.Local);
        if (LoaingPrefab != null && MainManager.UI.GetdirectionRoot() is { } root)
        {
            LoaingPrefab.SetParent(root, KeepPlace.Reset);
            LoaingPrefab.Box.Place = default;
        }
    }

    protected override void FocusChanged(bool focused) => SearchView.RecordFocus(focused);

    /// <summary>Fills the bar as the scene is read, never faster than within a second, and changes when it is full.</summary>
    private IEnumerator<Wait> LoadNextScene()
    {
        yield return Wait.Step;
        var load = World.Current.Scenes.LoadInBackground(nextScene, holdActivation: true);
        for (var timer = 0f; !load.IsOver; timer += Clock.Step)
        {
            var full = load.Progress < Prepared ? load.Progress : 1;
            var from = load.Progress < Prepared ? 0 : load.Progress;
            ProgressValue = from + ((full - from) * Math.Min(timer, 1));
            if (progressBar != null)
                progressBar.Value = ProgressValue;
            if (load.Progress >= Prepared)
                load.HoldActivation = progressBar != null && ProgressValue < 1;
            else if (ProgressValue >= full)
                timer = 0;
            yield return Wait.Step;
        }
    }
}

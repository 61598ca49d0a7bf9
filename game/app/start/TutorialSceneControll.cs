namespace LateInnings;

/// <summary>The tutorial's scene and the way out of it.</summary>
public class TutorialSceneControll : Component
{
    public void OnClickTUtorialEnd()
    {
        // The match's loading screen outlives scenes, and would go on loading.
        World.Current.Find<baseballplay.UILoading>()?.Node.Destroy();
        GameConfig.TitleBGMStart = true;
        LoadingSceneManager.LoadScene(SceneNames.Lobby);

        // As after a match, the loading picture stays until the lobby is ready; the guide begins when it goes.
        LoadingSceneManager.isLoadingSceneStart = LoadingSceneManager.LoadingSceneSetting = true;
        if (!MainManager.MyInfo.GetMyTutorialComplete())
            MainManager.Network.REQ_TutorialComplete();
    }

    protected override void Step()
    {
        if (TouchInput.Current.TakeReturn())
            OnClickTUtorialEnd();
    }
}

namespace LateInnings;

/// <summary>The tutorial's scene and the way out of it.</summary>
public class TutorialSceneControll : Component
{
    public void OnClickTUtorialEnd()
    {
        LoadingSceneManager.LoadScene(SceneNames.Lobby);
        if (!MainManager.MyInfo.GetMyTutorialComplete())
            MainManager.Network.REQ_TutorialComplete();
    }

    protected override void Step()
    {
        if (TouchInput.Current.TakeReturn())
            OnClickTUtorialEnd();
    }
}

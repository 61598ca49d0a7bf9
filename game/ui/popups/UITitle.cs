namespace LateInnings;

/// <summary>The title: how far the start is, and every notice on the way.</summary>
public class UITitle : UIWindow
{
    public bool isStartFadeOut;
    public AnimationPlayer? WindowAnimator;
    public ProgressBar? downLoadProgressbar;
    public Label? currentStateText;
    public Group? UIGroup;
    public Group? JapanWarningCanvas;
    public Node? JapanWarningObj;

    public void SetDownloadProgressValue(string text, float value) { }

    public void NoticeCheck() { }

    public void ChangeSceneToLobby() { }

    public void ChangeSceneToTutorial() { }

    public void ShowDownloadProgressBar(bool shown) { }

    public ProgressBar? GetDonwloadProgressBar() => null;
}

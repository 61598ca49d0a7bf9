namespace baseballplay;

/// <summary>Loads the match and shows how far it is.</summary>
public class UILoading : Component
{
    public bool bTutorial, IsLoadGame;
    public ProgressBar loadingSlider = null!;
    public Node simulator = null!, LogoEffect = null!;
    public Node textureTrans = null!;

    public void SetSlider(float progress) { }

    public IEnumerator<Wait> StartLoad(string scene) { yield break; }
    public IEnumerator<Wait> StartLoadEventGame(string scene) { yield break; }
    public IEnumerator<Wait> StartLoadEventGame2(string scene) { yield break; }
    public IEnumerator<Wait> StartLoadEventGame4(string scene) { yield break; }
    public IEnumerator<Wait> StartLoadPractice(string scene) { yield break; }
}

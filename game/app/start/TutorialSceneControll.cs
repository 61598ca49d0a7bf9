namespace LateInnings;

/// <summary>The tutorial's scene.</summary>
public class TutorialSceneControll : Component
{
    public void OnClickTUtorialEnd() { }
}

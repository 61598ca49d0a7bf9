namespace LateInnings;

/// <summary>Leads a new player through his first steps.</summary>
public class Ui_StartGuide : UIWindow
{
    /// <summary>The lobby's pages have moved: what the guide points at stands elsewhere.</summary>
    public static bool isWindowMove;

    public static bool IsEscapable() => true;

    public void CheckDeckTutorial() { }

    public void AddFlowIndex() { }

    public void BagOpenDirectionNext() { }

    public IEnumerator<Wait> SetPointerMovePosition(string objectName)
    {
        yield break;
    }
}

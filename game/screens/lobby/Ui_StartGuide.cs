namespace LateInnings;

/// <summary>Leads a new player through his first steps.</summary>
public class Ui_StartGuide : UIWindow
{
    /// <summary>The lobby's pages have moved: what the guide points at stands elsewhere.</summary>
    public static bool isWindowMove;

    /// <summary>The player can't leave the way that is shown.</summary>
    public static bool isForceTutorial;

    public string DeckItemName = "";

    public static bool IsEscapable() => true;

    public void FirstStart() { }

    public void SetStartFlow(int flow) { }

    public void PlayerChagneStart() { }

    public void PlayerUpgradeStart() { }

    public void CheckDeckTutorial() { }

    public void AddFlowIndex() { }

    public void BagOpenDirectionNext() { }

    public IEnumerator<Wait> SetPointerMovePosition(string objectName)
    {
        yield break;
    }
}

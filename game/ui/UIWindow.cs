namespace LateInnings;

/// <summary>A screen that fills its part of the window canvas. There is one of each class, hidden when closed.</summary>
public abstract class UIWindow : UIBase
{
    public Group? canvasGroup;

    public virtual void OpenWindow() => Node.IsOn = true;

    public virtual void CloseWindow() => Node.IsOn = false;

    public override void OpenUI()
    {
        base.OpenUI();
        OpenWindow();
    }

    public override void CloseUI()
    {
        MainManager.UI.CloseLastOpenWindow();
        CloseWindow();
    }

    public Box GetRectTransform() => Node.Box;

    public bool isActiveInGame() => canvasGroup is { Alpha: 1 };
}

namespace LateInnings;

/// <summary>A screen that fills its part of the window canvas. There is one of each class, hidden when closed.</summary>
public abstract class UIWindow : UIBase, IScreen
{
    public Group? canvasGroup;

    /// <summary>A part of what frames the lobby: always there, never closed.</summary>
    public virtual bool FramesLobby => false;

    /// <summary>Keeps its place on the stack when somebody closes it.</summary>
    public virtual bool KeepsPlace => FramesLobby;

    /// <summary>Stays open when the next window opens.</summary>
    public virtual bool StaysOpen => KeepsPlace;

    public virtual void OpenWindow() => Node.IsOn = true;

    public virtual void CloseWindow() => Hide();

    public override void OpenUI()
    {
        base.OpenUI();
        OpenWindow();
    }

    public override void CloseUI()
    {
        MainManager.UI.CloseLastOpenWindow();
        if (!KeepsPlace)
            MainManager.UI.DeleteStackElement(this);
        CloseWindow();
    }

    public Box GetRectTransform() => Node.Box;

    public bool isActiveInGame() => canvasGroup is { Alpha: 1 };
}

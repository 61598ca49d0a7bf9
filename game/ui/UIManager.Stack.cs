namespace LateInnings;

/// <summary>Windows and popups in the order in which they were opened. The back key goes through them.</summary>
public partial class UIManager
{
    public UIBase? GetCurrentActiveUI() => OpenScreens().TryPeek(out var top) ? top : null;

    /// <summary>A screen that is open already keeps its place.</summary>
    public void PushStackUI(UIBase ui)
    {
        if (!CheckContainStack(ui) && ui is not UIPopup { ComesByItself: true })
            StackUI.Push(ui);
    }

    /// <summary>The lobby begins. Of all that was open before, only a message that nobody has read yet keeps its place.</summary>
    public void KeepMessages() => Keep(static ui => ui is UIPopup { Node.IsActive: true });

    /// <summary>The lobby stands, below whatever came before it.</summary>
    public void SinkLobbyFrame()
    {
        var screens = OpenScreens().Reverse().ToLookup(static ui => ui is UIWindow { FramesLobby: true });
        StackUI = new(screens[true].Concat(screens[false]));
    }

    /// <summary>Takes a screen off the stack, but only from the top.</summary>
    public void PopStackUI(Node obj)
    {
        if (GetCurrentActiveUI() is { } top && ReferenceEquals(top.Node, obj))
            StackUI.Pop();
    }

    public bool CheckContainStack(UIBase ui) => OpenScreens().Contains(ui);

    public void DeleteStackElement(UIBase ui) => Keep(other => other != ui);

    public void ClearStackUI() => StackUI.Clear();

    /// <summary>Closes the window on top, unless it is one that stays. A popup on top keeps what is below it open.</summary>
    public void CloseLastOpenWindow()
    {
        if (GetCurrentActiveUI() is not UIWindow { StaysOpen: false } window)
            return;
        window.CloseWindow();
        DeleteStackElement(window);
    }

    public void AllCloseWindow()
    {
        foreach (var window in dic_RegistUIWindow.Values.ToArray())
            window.Get<UIWindow>()?.CloseWindow();
        ClearStackUI();
    }

    /// <summary>The stack without those screens that were destroyed while they were open.</summary>
    private Stack<UIBase> OpenScreens()
    {
        Keep(static ui => !ui.IsDestroyed);
        return StackUI;
    }

    private void Keep(Func<UIBase, bool> stays)
    {
        if (StackUI.All(stays))
            return;
        var kept = StackUI.Where(stays).Reverse().ToArray();
        StackUI.Clear();
        foreach (var ui in kept)
            StackUI.Push(ui);
    }
}

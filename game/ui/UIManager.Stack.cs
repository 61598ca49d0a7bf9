namespace LateInnings;

public partial class UIManager
{
    public UIBase? GetCurrentActiveUI() => null;

    public void PushStackUI(UIBase ui) { }

    public void PopStackUI(Node obj) { }

    public bool CheckContainStack(UIBase ui) => false;

    public void DeleteStackElement(UIBase ui) { }

    public void ClearStackUI() { }
}

namespace LateInnings;

/// <summary>The frame of an earlier list of bats. It only says where bats are chosen now.</summary>
public class Ui_InGameBatSelectPopup : UIPopup
{
    /// <summary>Does nothing: there is no list to choose from.</summary>
    public void SetBatSelectPopup(Action<BatInfo>? select) { }

    /// <summary>Does nothing: no bat is listed.</summary>
    public void OnClickSelectBatDeckItem(Ui_BatDeckItem batdeckItem) { }

    /// <summary>Does nothing, for the same reason.</summary>
    public void CallbackClickBatDeckItem(Ui_BatDeckItem batDeckItem) { }
}

/// <summary>The earlier bar of buttons below the plain bat.</summary>
public class Ui_IngameBasicBatPopup : Component
{
    public Node SwapButton = null!, QuitButton = null!, SelectedButton = null!;

    public void SetButtonActive(bool bActive)
    {
        SwapButton.IsOn = QuitButton.IsOn = bActive;
        SelectedButton.IsOn = !bActive;
    }

    private void Swap() => MainManager.Popup.OpenPopup<Ui_InGameBatSelectPopup>();

    private void Quit() => Node.IsOn = false;
}

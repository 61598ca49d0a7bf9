namespace LateInnings;

/// <summary>Hands the president's office to a member: one tap chooses it, another confirms.</summary>
public class Ui_ClanRolePopup : UIPopup
{
    public Button roleButton = null!;
    public Node roleMark = null!;
    public Button confirmButton = null!;

    private ClanInfo.Statuses status;
    private Action<ClanInfo.Statuses>? callback;

    public void Show(ClanInfo.Statuses status, Action<ClanInfo.Statuses>? callback)
    {
        (this.status, this.callback) = (status, callback);
        roleMark.IsOn = confirmButton.Interactable = false;
    }

    public void OnClickRoleButton()
    {
        status = ClanInfo.Statuses.President;
        roleMark.IsOn = confirmButton.Interactable = true;
    }

    public void OnClickConfirmButton()
    {
        callback?.Invoke(status);
        CloseUI();
    }
}

/*
 * Asks for a second tap before a member becomes president. Show stores a status and a callback and
 * locks the confirm button; tapping the role sets the status to President and unlocks it;
 * confirming hands the status to the callback and closes. ShowPeople is a separate call that fills
 * both portraits, with the player himself as the one who steps down.
 */
namespace LateInnings;

/// <summary>Hands the president's office to a member: one tap chooses it, another confirms.</summary>
public class Ui_ClanRolePopup : UIPopup
{
    public Button roleButton = null!;
    public Node roleMark = null!;
    public Button confirmButton = null!;
    /// <summary>Who steps down, and who goes up.</summary>
    public Ui_ProfilePortrait down = null!, up = null!;
    public Label downName = null!, upName = null!;

    private ClanInfo.Statuses status;
    private Action<ClanInfo.Statuses>? callback;

    public void Show(ClanInfo.Statuses status, Action<ClanInfo.Statuses>? callback)
    {
        (this.status, this.callback) = (status, callback);
        // Reset on each Show, so that confirming takes a fresh tap on the role.
        roleMark.IsOn = confirmButton.Interactable = false;
    }

    public void ShowPeople(UserProfileBaseDto successor)
    {
        ShowPerson(down, downName, OwnProfile.Describe());
        ShowPerson(up, upName, successor);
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

    private static void ShowPerson(Ui_ProfilePortrait portrait, Label name, UserProfileBaseDto person)
    {
        Ui_UserInformation.ShowName(name, person.Nickname);
        Ui_UserInformation.ShowPortrait(portrait, person);
        portrait.SetNoFlag();
    }
}

namespace LateInnings;

/// <summary>Chooses portrait and flag.</summary>
public class Ui_ProfilePortraitChangePopup : UIPopup
{
    public void OnClickPortraitToggle() { }

    public void OnClickSelectNationalFlagSaveButton() { }

    public void OnClickSelectAvatarButton() { }
}

namespace LateInnings;

/// <summary>A badge with name, portrait and clan.</summary>
public class Ui_UserInformation : UIItem
{
    public void Initialize(UserProfileBaseDto profile, ClanBadgeDto? clan) { }

    public void SetNoFlag() { }

    public void SetTextColor(Color color) { }
}

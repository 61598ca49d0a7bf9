namespace LateInnings;

/// <summary>The president changes all that his clan was founded with, but for its name. The answer closes it.</summary>
public class Ui_ClanSettingPopup : UIPopup
{
    public ClanForm form = null!;

    public void Show()
    {
        if (MainManager.MyInfo.ClanInfo is not { } clan)
            return;
        (form.clanName.Text, form.description.Text) = (clan.ClanName, clan.Description);
        form.Show(clan.EmblemIcon, clan.EmblemColor, clan.Location, clan.State);
    }

    public void OnClickConfirmButton() => form.Send(MainManager.Network.REQ_ClanUpdate);
}

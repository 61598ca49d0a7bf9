namespace LateInnings;

/// <summary>The lobby's social page: inbox, friends and news.</summary>
public class Ui_Social : UIWindow
{
    /// <summary>The mail whose gift an ad will bring.</summary>
    public long AdSelectInboxEntryID;

    /// <summary>Begins a letter to those who help players. Below his own words stands who he is.</summary>
    public static void SendMail()
    {
        var player = MainManager.MyInfo;
        var guide = MainManager.Localization.GetUILocalizedValue("Mail.GuideText");
        Device.WriteMail(
            GameConfig.SupportAddress, "To PNR User Mail",
            $"\n\n\n\n{guide}\n\n\n\nUSER TAG : {player.GetUserTag()}\nUser NickName : {player.GetUserNickName()}"
            + $"\nDevice Model : {Device.Model}\nDevice OS : {Device.System}\n");
    }

    public void DeleteInboxItem(InBoxEntryDto entry) { }
}

namespace LateInnings;

/// <summary>The lobby's social page: inbox, friends and news.</summary>
public class Ui_Social : UIWindow
{
    /// <summary>The mail whose gift an ad will bring.</summary>
    public long AdSelectInboxEntryID;

    public static void SendMail() { }

    public void DeleteInboxItem(InBoxEntryDto entry) { }
}

namespace LateInnings;

// What the other player sends.
public partial class pvpmanager
{
    public void OnEvent(byte code, object content, int senderId)
    {
        if (code == CONTACT_INFO)
            GetInitInfo(content);
    }

    public void GetInitInfo(object content)
    {
        if (JsonHelper.ReadObject<PvpUserInfo>(content as string, "The opponent's contact") is not { } contact)
            return;
        (UserID[1], stadiumIndex[1]) = (contact.UserName, contact.stadiumIndex);
        (pitcherIndex[1], batterOrder[1]) = (contact.pitcherIndex, contact.batterOrder);
        OnContact.Send(contact);
    }

    public void GetEmojiInfo(object content) { }
    public void GetPlayInfo(byte code, object content) { }
    public void TryReconnect() { }
}

namespace LateInnings;

// What the other player sends.
public partial class pvpmanager
{
    public void OnEvent(byte code, object content, int senderId) { }

    public void GetInitInfo(object content) { }
    public void GetEmojiInfo(object content) { }
    public void GetPlayInfo(byte code, object content) { }
    public void TryReconnect() { }
}

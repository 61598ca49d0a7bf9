namespace LateInnings;

public partial class NetworkManager
{
    public bool ChattingServerConnect() => false;

    public bool ChattingServerDIsconnect() => false;

    public void ChattingServerSend(ClanInfo.MessageTypes messageType, string message) { }

    private void ChattingServerRecv(ClanChattingMessage message) { }

    private void ChattingServerConnected() { }

    private void ChattingServerClosed() { }

    private void ChattingServerError(string error) { }

    private void ChattingServerReconnecting() { }

    private void ChattingServerReconnected() { }

    private bool ChattingServerMessage() => true;

    private long GetMillisecondsByDateTime() => 0;
}

namespace LateInnings;

/// <summary>The lasting connection to the clan's chat.</summary>
public partial class NetworkManager
{
    /// <summary>Seconds that a line may take to the hub and back.</summary>
    private const float ChatPatience = 10;

    /// <summary>Seconds until the next try at a hub that was away.</summary>
    private const float ChatPause = 30;

    /// <summary>True when a connection was begun.</summary>
    public bool ChattingServerConnect()
    {
        if (state != ChattingServerStates.Disconnected || GameConfig.ChatServerURL == "")
            return false;
        var token = Uri.EscapeDataString(MainManager.MyInfo.MyToken);
        var link = connection = new HubLink($"{GameConfig.ChatServerURL}/clan/chat?access_token={token}");
        link.Connected.Add(ChattingServerConnected);
        link.Failed.Add(ChattingServerError);
        link.Closed.Add(_ => ChattingServerClosed(link), this);
        link.Reconnecting.Add(ChattingServerReconnecting);
        link.Reconnected.Add(ChattingServerReconnected);
        link.On<ClanChattingMessage?>(ChatttingProtocol_Recv, ChattingServerRecv);
        state = ChattingServerStates.Connecting;
        link.Connect();
        return true;
    }

    /// <summary>True when the closing was begun.</summary>
    public bool ChattingServerDIsconnect()
    {
        if (connection == null || state is not (ChattingServerStates.Connecting or ChattingServerStates.Connected))
            return false;
        state = ChattingServerStates.Disconnecting;
        connection.Close();
        return true;
    }

    /// <summary>Says something. It is shown when the hub brings it back.</summary>
    /// <param name="done">Learns whether the hub took it.</param>
    public void ChattingServerSend(ClanInfo.MessageTypes messageType, string message, Action<bool>? done = null)
    {
        if (connection == null || state != ChattingServerStates.Connected)
        {
            done?.Invoke(false);
            return;
        }
        var line = new ClanChattingMessage
        {
            MessageType = (int)messageType,
            MemberUserId = MainManager.MyInfo.GetUserID(),
            Parameters = [message],
            Timestamp = GetMillisecondsByDateTime(),
        };
        Run(AwaitLine(connection.Ask<ClanChattingMessage>(ChatttingProtocol_Send, line), done));
    }

    /// <summary>In ticks, whatever it is called. The hub puts its own time in its place.</summary>
    private static long GetMillisecondsByDateTime() => Clock.Utc.Ticks;

    private static IEnumerator<Wait> AwaitLine(HubCall<ClanChattingMessage> call, Action<bool>? done)
    {
        yield return Wait.Until(() => call.IsOver, ChatPatience);
        done?.Invoke(call.Answer != null);
    }

    private void ChattingServerRecv(ClanChattingMessage? message)
    {
        if (message == null || IsDestroyed || state != ChattingServerStates.Connected || ClanPage is not { } page)
            return;
        page.ChattingRecv(message);
        var (kind, isOwn) = (ClanInfo.GetMessageType(message.MessageType), MainManager.MyInfo.IsUserID(message.MemberUserId));

        // Of his own coming and going the player knows, but not of what others do to him.
        if (kind is < ClanInfo.MessageTypes.Joined or > ClanInfo.MessageTypes.Demoted
            || (isOwn && kind is ClanInfo.MessageTypes.Joined or ClanInfo.MessageTypes.Left))
            return;
        if (isOwn && kind == ClanInfo.MessageTypes.Expelled)
            ForgetClan();
        REQ_ClanEnterLobby(false);
        isNewsDue |= isOwn && !page.IsShown;
    }

    private void ChattingServerConnected()
    {
        if (state == ChattingServerStates.Connecting)
            state = ChattingServerStates.Connected;
    }

    private void ChattingServerClosed(HubLink link)
    {
        link.Close();
        if (link != connection)
            return;
        if (state != ChattingServerStates.Disconnecting)
            After(ChatPause, ReturnToChat);
        state = ChattingServerStates.Disconnected;
    }

    /// <summary>The hub was away for so long that the link gave up. Who has the clan's page open hears from it again.</summary>
    private void ReturnToChat()
    {
        if (ClanPage != null && MainManager.MyInfo.ClanInfo is { ClanID: not 0 } && ChattingServerConnect())
            connection!.Connected.Add(ChattingServerReconnected);
    }

    private void ChattingServerError(string error) => Log.Info($"ChattingServerError : {error}");

    private void ChattingServerReconnecting(string error) => Log.Info($"ChattingServerReconnecting : {error}");

    /// <summary>What was said meanwhile stands in the history.</summary>
    private void ChattingServerReconnected() => ClanPage?.lobby.chattingTab.LoadHistory();
}

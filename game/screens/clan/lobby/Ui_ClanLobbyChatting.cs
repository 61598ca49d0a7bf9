using System.Globalization;
using System.Numerics;
using Kind = LateInnings.ClanInfo.MessageTypes;

namespace LateInnings;

/// <summary>The clan's talk, the oldest line at the top. It counts what the player hasn't seen.</summary>
public class Ui_ClanLobbyChatting : Component
{
    public const int MaxChattingCount = 50;

    private const string Glide = "glide";

    public Ui_ClanChattingItem joinMessage = null!;
    public Ui_ClanChattingItem leftMessage = null!;
    public Ui_ClanChattingItem systemMessage = null!;
    public Ui_ClanChattingItem memberMessage = null!;
    public Ui_ClanChattingItem myMessage = null!;
    public ScrollView scrollRect = null!;
    public InputField inputField = null!;
    public Node silence = null!;

    /// <summary>Whom it asked to connect; by the time this view ends there may be no such manager any more.</summary>
    private NetworkManager? network;
    private bool isSending;

    /// <summary>Under it stands the time, in ticks, of the newest line that this player has seen on this machine.</summary>
    public static string ChattingLatestTimeKey => App.Memory.Club + "ChattingLatestTime";

    public IReadOnlyList<Ui_ClanChattingItem> Lines => chattingList;

    private RowList<Ui_ClanChattingItem> chattingList => field ??= new(memberMessage);

    /// <summary>Asks for what has been said. The answer connects the hub.</summary>
    public void LoadHistory()
    {
        var server = MainManager.Network;
        if (MainManager.MyInfo.ClanInfo is { ClanID: not 0 } clan && !server.IsAsking(server.RES_ClanChattingList))
            server.REQ_ClanChattingList(clan.ClanID);
    }

    /// <summary>Shows a history, which begins with the newest line, and tells how many are unread.</summary>
    public int ChattingList(ClanChattingMessage[]? messages)
    {
        if (messages is { Length: > 0 })
        {
            ClearChattingList();
            foreach (var message in messages.Take(MaxChattingCount).Reverse().Where(static line => !IsExpired(line.Timestamp)))
                Append(message);
            MoveLatest();
        }
        if (MainManager.MyInfo.ClanInfo is { ClanID: not 0 })
            (network = MainManager.Network).ChattingServerConnect();
        return CountUnread();
    }

    public int ChattingRecv(ClanChattingMessage message)
    {
        // With nothing read yet the mark would start at this very line.
        if (chattingList.Count == 0)
            SetLatestTime(0);
        if (Append(message) is { } row)
        {
            row.Enter();
            MoveLatest();
            GlideFrom(row);
        }
        return CountUnread();
    }

    public void SetActive(bool active)
    {
        if (active == Node.IsOn)
            return;
        Node.IsOn = active;
        if (!active)
            return;
        CountUnread();
        MoveLatest();
        Reconnect();
    }

    public void ClearChattingList()
    {
        chattingList.Clear();
        silence.IsOn = true;
    }

    public void ClearLatestTime() => Preferences.Set(ChattingLatestTimeKey, "");

    public void Disconnect()
    {
        if (network != null)
            network.ChattingServerDIsconnect();
    }

    /// <summary>The line stays in the field until the hub has taken it.</summary>
    public void OnClickSendButton()
    {
        // Return ends the focus once this has run.
        After(0, inputField.Focus);
        if (inputField.Text is not "" and var line && !isSending)
        {
            isSending = true;
            MainManager.Network.ChattingServerSend(Kind.Message, Ui_Clan.ChatFiltering(line), isTaken =>
                EndSending(line, isTaken));
        }
    }

    private static Kind GetMessageType(ClanChattingMessage message) => ClanInfo.GetMessageType(message.MessageType) switch
    {
        Kind.Expelled => Kind.Left,
        Kind.Message when MainManager.MyInfo.IsUserID(message.MemberUserId) => Kind.MyMessage,
        var other => other,
    };

    private static bool IsExpired(long milliseconds) =>
        milliseconds < (Clock.Utc - DateTime.UnixEpoch - TimeSpan.FromDays(GameConfig.ClanChatMsgExpiresDay)).TotalMilliseconds;

    private static void SetLatestTime(long ticks)
    {
        Preferences.Set(ChattingLatestTimeKey, ticks.ToString(CultureInfo.InvariantCulture));
        Preferences.Save();
    }

    private static void Tell(string key) => MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()?.SetTextMessage(key);

    /// <summary>A row for the message, unless it is of a kind that isn't drawn.</summary>
    private Ui_ClanChattingItem? Append(ClanChattingMessage message)
    {
        var kind = GetMessageType(message);
        var template = kind switch
        {
            Kind.Joined => joinMessage,
            Kind.Left => leftMessage,
            Kind.Delegated or Kind.Demoted => systemMessage,
            Kind.Message => memberMessage,
            Kind.MyMessage => myMessage,
            _ => null,
        };
        if (template == null)
            return null;
        if (chattingList.Count >= MaxChattingCount)
            chattingList.Remove(chattingList[0]);
        silence.IsOn = false;
        var row = chattingList.Add(template);
        row.Initialize(kind, message);
        return row;
    }

    /// <summary>While the tab is shown everything is read, and so is the first history on this machine.</summary>
    private int CountUnread()
    {
        if (chattingList.Count == 0)
            return 0;
        if (Node.IsOn || Preferences.GetText(ChattingLatestTimeKey) == "")
            SetLatestTime(chattingList.Max(static row => row.TimeStamp));
        return long.TryParse(Preferences.GetText(ChattingLatestTimeKey), CultureInfo.InvariantCulture, out var mark)
            ? chattingList.Count(row => row.TimeStamp > mark)
            : 0;
    }

    private void MoveLatest()
    {
        if (!Node.IsActive)
            return;
        this.FindTween(Glide)?.Stop();
        scrollRect.Content!.ArrangeNow();
        (scrollRect.Velocity, scrollRect.Place) = (Vector2.Zero, Vector2.Zero);
    }

    /// <summary>What was said before makes room while the new line grows.</summary>
    private void GlideFrom(Ui_ClanChattingItem row)
    {
        var content = scrollRect.Content!;
        var room = content.Box.Height - scrollRect.Window!.Box.Height;
        if (!Node.IsActive || room <= 0 || scrollRect.IsDragging)
            return;
        var start = Math.Min(1, row.Node.Box.Height / room);
        this.Change(Glide, Ui_ClanChattingItem.GrowTime, share => scrollRect.Place = new Vector2(0, start * (1 - share)))
            .With(Ease.Out);
    }

    private void Reconnect()
    {
        if (MainManager.Network.state == NetworkManager.ChattingServerStates.Disconnected)
            LoadHistory();
    }

    private void EndSending(string line, bool isTaken)
    {
        isSending = false;
        if (IsDestroyed)
            return;
        if (!isTaken)
        {
            Tell("Clan.Chat.NotSent");
            Reconnect();
        }
        else if (inputField.Text.StartsWith(line, StringComparison.Ordinal))
        {
            // A quick writer is at his next line already.
            inputField.Text = inputField.Text[line.Length..];
        }
    }
}

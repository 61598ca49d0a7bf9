using System.Globalization;

namespace LateInnings.Engine;

/// <summary>The room that this client sits in.</summary>
public sealed class RelayRoom(string name, RelayPlayer me)
{
    public string Name { get; } = name;

    public RelayPlayer Me { get; } = me;

    public List<RelayPlayer> Others { get; } = [];
}

/// <summary>
/// Carries messages between two games through rooms of two. Requests answer whether they could be sent; what comes of
/// them is told to the listeners.
/// </summary>
public sealed class Relay
{
    /// <summary>Both ends ping so often, and take a line for dead after so long.</summary>
    public static readonly TimeSpan PingTime = TimeSpan.FromSeconds(1), LongestSilence = TimeSpan.FromSeconds(5);

    private HubLink? _hub;
    private string _address = "";
    private string _version = "";
    private int _region;
    private string _seatKey = "";
    private Timer? _watch;

    /// <summary>A connection ends when <see cref="KeepAlive"/> isn't called for so long; without a time it never does.</summary>
    public TimeSpan? LongestStandstill { get; init; }

    public List<IRelayListener> Listeners { get; } = [];

    public Signal<RelayEvent> Received { get; } = new();

    /// <summary>Tells each message that this game hands over, whether or not a room is there to take it.</summary>
    public Signal<RelayEvent> Sending { get; } = new();

    /// <summary>Connected, and ready for rooms.</summary>
    public bool IsReady { get; private set; }

    /// <summary>None while in no room.</summary>
    public RelayRoom? Room { get; private set; }

    /// <summary>Players in rooms, players without one, and names of the rooms, when the connection was made.</summary>
    public RelayCounts Counts { get; private set; } = new(0, 0, []);

    /// <summary>Connects to a region. Games of different versions never meet. The token stands in the address.</summary>
    public bool Connect(string address, int region, string version)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
        {
            return false;
        }

        Disconnect();
        (_address, _region, _version) = (address, region, version);
        Open();
        return true;
    }

    /// <summary>Tells that the game still runs. The connection alone can't: it answers from another thread.</summary>
    public void KeepAlive()
    {
        if (LongestStandstill is { } limit)
        {
            _watch?.Change(limit, Timeout.InfiniteTimeSpan);
        }
    }

    /// <summary>Connects again to where the last connection went.</summary>
    public bool Reconnect() => _address.Length > 0 && Connect(_address, _region, _version);

    public void Disconnect()
    {
        if (_hub is { } hub)
        {
            _hub = null;
            hub.Close();
            End();
        }
    }

    /// <summary>Makes a room of two, listed under one whole number. Fails when the name is taken.</summary>
    public bool CreateRoom(string name, string property, int value) => Ask("Create", name, property, value);

    /// <summary>Joins any open room with exactly this number.</summary>
    public bool JoinRandomRoom(string property, int value) => Ask("JoinRandom", property, value);

    public bool JoinRoom(string name) => Ask("Join", name);

    /// <summary>Takes the own place in a room again, with the same number.</summary>
    public bool RejoinRoom(string name) => Ask("Rejoin", name, _seatKey);

    /// <summary>Leaves the room; the place is kept for a while.</summary>
    public bool LeaveRoom()
    {
        if (Room is null || !Ask("Leave"))
        {
            return false;
        }

        Room = null;
        Tell(static listener => listener.RoomLeft());
        return true;
    }

    /// <summary>Lets nobody new into the room.</summary>
    public bool CloseRoom() => Room is not null && Ask("CloseRoom");

    public void Send(byte code, int value) => Send(code, "int", value.ToString(CultureInfo.InvariantCulture));

    public void Send(byte code, bool value) => Send(code, "bool", value ? "1" : "0");

    public void Send(byte code, float value) => Send(code, "float", value.ToString("R", CultureInfo.InvariantCulture));

    public void Send(byte code, string value) => Send(code, "text", value);

    private static object? Read(string kind, string value) => kind switch
    {
        "int" when int.TryParse(value, CultureInfo.InvariantCulture, out var number) => number,
        "float" when float.TryParse(value, CultureInfo.InvariantCulture, out var number) => number,
        "bool" => value == "1",
        "text" => value,
        _ => null,
    };

    private void Open()
    {
        var hub = new HubLink(_address, reconnects: false, (PingTime, LongestSilence));
        _hub = hub;
        _watch = new Timer(_ => hub.Close());
        KeepAlive();
        // Asked, so that the connection counts as an errand until it is ready or refused.
        hub.Connected.Add(() => hub.Ask<object>("Enter", _region, _version));
        hub.Closed.Add(reason => WhenCurrent(hub, () => Lost(reason)));
        hub.On<string>("Refused", reason => WhenCurrent(hub, () => Refused(reason)));
        hub.On<RelayCounts>("Ready", counts => WhenCurrent(hub, () => Ready(counts)));
        hub.On<RelaySeat>("Joined", seat => WhenCurrent(hub, () => Joined(seat)));
        hub.On<string>("Failed", what => WhenCurrent(hub, () => Tell(listener => RoomFailed(listener, what))));
        hub.On<string, int>("Player", (what, number) => WhenCurrent(hub, () => PlayerChanged(what, number)));
        hub.On<int, byte, string[]>("Event", (sender, code, value) => WhenCurrent(hub, () => Receive(sender, code, value)));
        hub.Connect();
    }

    /// <summary>Late words of a connection that was given up mean nothing.</summary>
    private void WhenCurrent(HubLink hub, Action notice)
    {
        if (ReferenceEquals(_hub, hub))
        {
            notice();
        }
    }

    private void Refused(string reason)
    {
        var cause = reason switch
        {
            "region" => RelayCause.InvalidRegion,
            "token" => RelayCause.InvalidAuthentication,
            _ => RelayCause.MaximumUsers,
        };
        Tell(listener => listener.ConnectFailed(cause));
        Disconnect();
    }

    private void Ready(RelayCounts counts)
    {
        Counts = counts;
        IsReady = true;
        Tell(static listener => listener.ConnectedToRelay());
    }

    private void Lost(string reason)
    {
        _hub = null;
        if (IsReady)
        {
            var cause = reason.Length == 0 ? RelayCause.ServerLogic : RelayCause.ServerTimeout;
            Tell(listener => listener.ConnectionLost(cause));
        }
        else
        {
            // Also a line that opened, and ended before the relay's welcome.
            Tell(static listener => listener.ConnectFailed(RelayCause.ExceptionOnConnect));
        }

        End();
    }

    private void End()
    {
        _watch?.Dispose();
        _watch = null;
        IsReady = false;
        Room = null;
        Tell(static listener => listener.Disconnected());
    }

    private void Joined(RelaySeat seat)
    {
        _seatKey = seat.Key;
        Room = new RelayRoom(seat.Room, new RelayPlayer(seat.Number));
        Room.Others.AddRange(seat.Others);
        if (seat.IsNew)
        {
            Tell(static listener => listener.RoomCreated());
        }

        Tell(static listener => listener.RoomJoined());
    }

    private static void RoomFailed(IRelayListener listener, string what)
    {
        switch (what)
        {
            case "Create":
                listener.RoomCreateFailed();
                break;
            case "JoinRandom":
                listener.RandomJoinFailed();
                break;
            case "Room":
                listener.RoomGone();
                break;
            default:
                listener.JoinFailed();
                break;
        }
    }

    private void PlayerChanged(string what, int number)
    {
        if (Room is not { } room)
        {
            return;
        }

        var player = new RelayPlayer(number, IsInactive: what == "Inactive");
        room.Others.RemoveAll(other => other.Number == number);
        if (what != "Left")
        {
            room.Others.Add(player);
        }

        Tell(listener =>
        {
            switch (what)
            {
                case "Entered":
                    listener.PlayerEntered(player);
                    break;
                case "Left":
                    listener.PlayerLeft(player);
                    break;
                default:
                    listener.PlayerActivityChanged(player);
                    break;
            }
        });
    }

    private void Receive(int sender, byte code, string[] value)
    {
        if (value is [var kind, var text])
        {
            Received.Send(new RelayEvent(code, Read(kind, text), sender));
        }
    }

    private bool Ask(string method, params object?[] arguments)
    {
        if (!IsReady || _hub is not { } hub)
        {
            return false;
        }

        hub.Send(method, arguments);
        return true;
    }

    private void Send(byte code, string kind, string value)
    {
        Sending.Send(new RelayEvent(code, Read(kind, value), Room?.Me.Number ?? 0));
        if (Room is not null)
        {
            Ask("Send", code, kind, value);
        }
    }

    private void Tell(Action<IRelayListener> notice)
    {
        foreach (var listener in Listeners.ToArray())
        {
            notice(listener);
        }
    }
}

/// <summary>How full the relay is.</summary>
public sealed record RelayCounts(int InRooms, int WithoutRoom, string[] Rooms);

/// <summary>A place in a room: its key lets only its owner take it again.</summary>
public sealed record RelaySeat(string Room, int Number, string Key, bool IsNew, RelayPlayer[] Others);

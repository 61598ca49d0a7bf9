/*
 * Finds any opponent through a relay and keeps the state of that meeting for the start page.
 * Connect stores whether a random room will do and who wants to hear, then opens the line;
 * ConnectedToRelay joins or rejoins, and a failed random join opens a new room. The listener
 * methods then keep PlayerID, connectState and the flags of pvpmanager in step. CheckConnection is
 * there to be polled, while the three signals tell of meetings and losses.
 */
namespace LateInnings;

/// <summary>The first try at meeting another player: anybody, in any room of its own kind. Only the start page uses it.</summary>
public class PhotonManager : RunSingleton<PhotonManager>, IRelayListener
{
    public const int MAX_PLAYER = 2;

    /// <summary>Keeps its rooms apart from those of real searches.</summary>
    private const string RoomKind = "Prototype";

    /// <summary>The own seat and the other's; −1 for none.</summary>
    public static int[] PlayerID = [-1, -1];
    public ConnectState connectState;
    public string previousRoom = "", previousID = "", previousName = "", CreateRoomName = "";
    public bool bJoinRandomRoomInit;
    public Action? successCallBack;

    private readonly Relay relay = new();

    public enum ConnectState { Init, Connect, Wait, DisConnect }

    public static PhotonManager Get => Instance;

    public static Signal<string?> EventConnect { get; } = new();

    public static Signal<string?> EventMyDisconnect { get; } = new();

    public static Signal<string?> EventOtherDisconnect { get; } = new();

    /// <summary>Connects and takes any room. The callback hears when he sits in one.</summary>
    public void ConnectToMaster(PvpUserInfo info, Action? callback)
    {
        previousID = previousName = info.UserName;
        Connect(takesAnyRoom: true, callback);
    }

    /// <summary>
    /// Goes back to previousRoom, so RoomJoined must have run before. A callback still waiting is
    /// dropped.
    /// </summary>
    public void ConnectToMasterAgain() => Connect(takesAnyRoom: false, null);

    public void CreateRoom(string name) => relay.CreateRoom(CreateRoomName = name, RoomKind, 0);

    public ConnectState CheckConnection() => connectState;

    public void Disconnect() => relay.Disconnect();

    void IRelayListener.ConnectedToRelay() =>
        _ = bJoinRandomRoomInit ? relay.JoinRandomRoom(RoomKind, 0) : relay.RejoinRoom(previousRoom);

    void IRelayListener.RandomJoinFailed() => CreateRoom($"{RoomKind}{Guid.NewGuid():N}");

    void IRelayListener.RoomJoined()
    {
        (PlayerID[0], previousRoom) = (relay.Room!.Me.Number, relay.Room.Name);
        // Whoever opens the room finds nobody here and meets the other in PlayerEntered instead.
        if (relay.Room.Others is [var other, ..])
            Meet(other);
        TellSeated();
    }

    void IRelayListener.PlayerEntered(RelayPlayer player)
    {
        Meet(player);
        TellSeated();
    }

    void IRelayListener.PlayerLeft(RelayPlayer player)
    {
        // PlayerID[1] holds -1 or the number of the one met, so the leaving of anybody else
        // changes nothing.
        if (player.Number != PlayerID[1])
            return;
        EventOtherDisconnect.Send(null);
        (PlayerID[1], connectState, pvpmanager.bOppConectState) = (-1, ConnectState.DisConnect, false);
    }

    void IRelayListener.PlayerActivityChanged(RelayPlayer player)
    {
        if (player.IsInactive)
            (connectState, pvpmanager.bWaitPopupCheck) = (ConnectState.Wait, true);
        else
            pvpmanager.bOppActiveAgain = true;
    }

    /// <summary>
    /// The own number in PlayerID[0] stays until the line itself is closed.
    /// </summary>
    void IRelayListener.RoomLeft() => (PlayerID[1], connectState, pvpmanager.bMeLeftRoom) = (-1, ConnectState.DisConnect, true);

    void IRelayListener.Disconnected()
    {
        EventMyDisconnect.Send(null);
        (PlayerID[0], connectState, pvpmanager.bMeConectState) = (-1, ConnectState.DisConnect, false);
    }

    void IRelayListener.ConnectionLost(RelayCause cause) => Log.Info($"the prototype's line is lost: {cause}");

    void IRelayListener.JoinFailed() => Log.Info($"the prototype can't return to {previousRoom}");

    void IRelayListener.RoomCreated() => Log.Info($"the prototype has opened {CreateRoomName}");

    protected override void Created()
    {
        // The array is static and outlives the object, so numbers of an earlier one are wiped
        // here.
        PlayerID = [-1, -1];
        relay.Listeners.Add(this);
    }

    protected override void Destroyed()
    {
        // Cleared first, so that the disconnect below no longer calls into an object being
        // destroyed.
        relay.Listeners.Clear();
        relay.Disconnect();
        base.Destroyed();
    }

    private void Connect(bool takesAnyRoom, Action? callback)
    {
        (bJoinRandomRoomInit, successCallBack) = (takesAnyRoom, callback);
        // Escaped because it becomes part of a query, where a character such as & would cut it
        // short.
        var token = Uri.EscapeDataString(MainManager.MyInfo.MyToken ?? "");
        relay.Connect($"{GameConfig.RelayURL}?access_token={token}", GameConfig.PunRegion, Device.Version);
    }

    private void Meet(RelayPlayer other)
    {
        (PlayerID[1], connectState) = (other.Number, ConnectState.Connect);
        EventConnect.Send(null);
    }

    /// <summary>
    /// Both RoomJoined and PlayerEntered call this, but the callback runs only at the first. It is
    /// taken out before it is called, so one that connects again keeps its new callback.
    /// </summary>
    private void TellSeated()
    {
        (var callback, successCallBack) = (successCallBack, null);
        callback?.Invoke();
    }
}

using System.Globalization;

namespace LateInnings;

/// <summary>The one connection to the relay, and the rooms in which two players meet there.</summary>
public partial class PhotonMatchManager : Component, ManagerEventHandler
{
    private const string RankedRoom = "Stadium", FriendRoom = "Friend";
    private const int ChanceScale = 10000;

    /// <summary>A game that stands still for so long can't play on: it must not look present to the other.</summary>
    private static readonly TimeSpan longestStandstill = TimeSpan.FromSeconds(5);

    public RelayPlayer? MyMatchPlayerInfo, OpponentMatchPlayerInfo;
    /// <summary>The room to return to after a lost connection, and the one that is being made or joined.</summary>
    public string PreviousRoomName = "", CurrentRoomName = "";
    public bool isPhotonConnected, isTryReconnect, isReconnectProcess;
    public Dictionary<RelayCause, int> dic_DisconnectCount = Enum.GetValues<RelayCause>().ToDictionary(cause => cause, _ => 0);

    public static Signal EventConnectSucceed { get; } = new();

    public static Signal EventConnectFailed { get; } = new();

    public static Signal EventJoinSucceed { get; } = new();

    public static Signal EventJoinFailed { get; } = new();

    public static Signal EventJoinPlayer { get; } = new();

    public static Signal<string> EventMyDisconnect { get; } = new();

    public static Signal<string> EventOtherDisconnected { get; } = new();

    public Relay Relay { get; } = new() { LongestStandstill = longestStandstill };

    /// <summary>The opponent's seat in the room, 0 for none.</summary>
    public long OppoentID => OpponentMatchPlayerInfo?.Number ?? 0;

    /// <summary>The relay doesn't know the room any more that he wanted to come back to.</summary>
    public bool IsRoomGone { get; private set; }

    /// <summary>Rooms of two people have a number above 0.</summary>
    public bool IsRoomOfPeople => IsOfPeople(CurrentRoomName);

    /// <summary>How this player would be called on the relay.</summary>
    public (string Id, string Name) User { get; private set; } = ("", "");

    public static long ReadRoomNumber(string name) => long.TryParse(name, CultureInfo.InvariantCulture, out var room) ? room : 0;

    public static bool IsOfPeople(string roomName) => ReadRoomNumber(roomName) > 0;

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        // No message of the program concerns the relay.
    }

    public void PhotonConnect()
    {
        PhotonDisconnect();
        isReconnectProcess = Mode.bIngamePlaying = isPhotonConnected = false;
        OpponentMatchPlayerInfo = null;
        var token = Uri.EscapeDataString(MainManager.MyInfo.MyToken);
        if (!Relay.Connect($"{GameConfig.RelayURL}?access_token={token}", GameConfig.PunRegion, Device.Version))
            EventConnectFailed.Send();
    }

    public void PhotonReConnectAgain()
    {
        isReconnectProcess = true;
        Relay.Reconnect();
    }

    public void PhotonDisconnect()
    {
        isTryReconnect = false;
        Relay.Disconnect();
    }

    public void ClearPhotonReconnectTryCount()
    {
        foreach (var cause in Enum.GetValues<RelayCause>())
            dic_DisconnectCount[cause] = 0;
    }

    /// <summary>Among whom to look at an attempt: first the own group of decks, then by chance two others.</summary>
    public int GetStadiumGroup(int stadiumIndex, int value, int retry)
    {
        if (!GameConfig.AdvancedMatchingEnable
            || MainManager.Database.GetAdvancedMatchingRule(stadiumIndex, value) is not { } rule)
            return 0;
        return retry switch
        {
            0 => rule.SubStadiumIdx,
            1 => DrawGroup(rule.SecondAttemptOnFailure, rule.SecondAttemptMinRefid, rule.SecondAttemptMaxRefid),
            2 => DrawGroup(rule.ThirdAttemptOnFailure, rule.ThirdAttemptMinRefid, rule.ThirdAttemptMaxRefid),
            _ => 0,
        };
    }

    public int GetStadiumGroupIndex(int stadium, int group) => group + (stadium * 100);

    /// <summary>Makes a room for a friend.</summary>
    public bool TryCreateGameRoom(int stadiumIndex) => CreateRoom(FriendRoom, stadiumIndex, 0);

    public bool TryCreateGameRoom(int stadiumIndex, int stadiumGroup) =>
        CurrentRoomName != "" && CreateRoom(RankedRoom, stadiumIndex, stadiumGroup);

    public bool CreateRoom(string property, int stadiumIndex, int group) =>
        Relay.CreateRoom(CurrentRoomName, property, GetStadiumGroupIndex(stadiumIndex, group));

    public bool TryJoinRandomRoom(int stadiumIndex, int group) =>
        Relay.JoinRandomRoom(RankedRoom, GetStadiumGroupIndex(stadiumIndex, group));

    public void JoinGameRoom(string roomname) => Relay.JoinRoom(roomname);

    public void LeaveGameRoom() => Relay.LeaveRoom();

    public void CloseRoom() => Relay.CloseRoom();

    /// <summary>Closes the room, leaves it and hangs up.</summary>
    public void GiveUpRoom()
    {
        CloseRoom();
        LeaveGameRoom();
        PhotonDisconnect();
    }

    public void SetGameRoomName(string RoomName) => CurrentRoomName = RoomName;

    public void SetFriendGameRoomName(string RoomName) => PreviousRoomName = CurrentRoomName = RoomName;

    public string GetCurrentRoomName() => CurrentRoomName;

    public void ClearBattleRoomName() => PreviousRoomName = CurrentRoomName = "";

    /// <summary>The game server knows the room: from now on it is the one to return to.</summary>
    public void PhotonRegistRoomComplete()
    {
        MyMatchPlayerInfo = Relay.Room?.Me;
        PreviousRoomName = Relay.Room?.Name ?? PreviousRoomName;
    }

    public void BotPlayRegistRoomComplete()
    {
        MyMatchPlayerInfo = Relay.Room?.Me;
        PreviousRoomName = CurrentRoomName;
    }

    /// <summary>Tells a match that opens what became of the room while it was loading, when nobody listened.</summary>
    public void TellRoomState()
    {
        if (Relay.Room is not { } room)
        {
            pvpmanager.bMeLeftRoom = true;
            return;
        }

        OpponentMatchPlayerInfo = room.Others.FirstOrDefault();
        pvpmanager.bWaitPopupCheck |= OpponentMatchPlayerInfo is not { IsInactive: false };
    }

    public bool IsAlone() => Relay.Counts.InRooms % 2 == 0 && Relay.Counts.WithoutRoom < GameConfig.MATCH_MAX_PLAYER;

    public string[] GetRoomList() => Relay.Counts.Rooms;

    public void SetMyBattleUserInfo(BattleUserDto info) => User = (info.userId.ToString(), info.nickname);

    protected override void Created()
    {
        Relay.Listeners.Add(this);
        Relay.Received.Add(Deliver);
    }

    protected override void Step() => Relay.KeepAlive();

    protected override void Destroyed()
    {
        Relay.Listeners.Remove(this);
        Relay.Disconnect();
    }

    private static int DrawGroup(int chance, int firstRule, int endRule) => RandomSource.Looks.Range(0, ChanceScale) < chance
        ? MainManager.Database.GetAdvancedMatchingRule(RandomSource.Looks.Range(firstRule, endRule))?.SubStadiumIdx ?? 0
        : 0;

    private void Deliver(RelayEvent message)
    {
        if (message.Value != null)
            pvpmanager.Instance.OnEvent(message.Code, message.Value, message.Sender);
    }
}

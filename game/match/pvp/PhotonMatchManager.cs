namespace LateInnings;

/// <summary>Rooms in which two players meet.</summary>
public class PhotonMatchManager : Component, ManagerEventHandler, IRelayListener
{
    public RelayPlayer? MyMatchPlayerInfo, OpponentMatchPlayerInfo;
    public string PreviousRoomName = "", CurrentRoomName = "";
    public bool isPhotonConnected, isTryReconnect, isReconnectProcess;
    public Dictionary<RelayCause, int> dic_DisconnectCount = Enum.GetValues<RelayCause>().ToDictionary(cause => cause, _ => 0);
    /// <summary>The opponent's seat in the room, 0 for none.</summary>
    public long OppoentID;

    public static Signal EventConnectSucceed { get; } = new();

    public static Signal EventConnectFailed { get; } = new();

    public static Signal EventJoinSucceed { get; } = new();

    public static Signal EventJoinFailed { get; } = new();

    public static Signal EventJoinPlayer { get; } = new();

    public static Signal<string> EventMyDisconnect { get; } = new();

    public static Signal<string> EventOtherDisconnected { get; } = new();

    public void PhotonConnect() { }
    public void PhotonReConnectAgain() { }
    public void PhotonDisconnect() { }
    public void ClearPhotonReconnectTryCount() { }
    public int GetStadiumGroup(int stadiumIndex, int value, int retry) => 0;
    public bool TryCreateGameRoom(int stadiumIndex) => false;
    public bool TryCreateGameRoom(int stadiumIndex, int stadiumGroup) => false;
    public bool TryJoinRandomRoom(int stadiumIndex, int group) => false;
    public void JoinGameRoom(string roomname) { }
    public void LeaveGameRoom() { }
    public void CloseRoom() { }
    public void SetFriendGameRoomName(string RoomName) { }
    public void ClearBattleRoomName() { }
    public void PhotonRegistRoomComplete() { }
    public void BotPlayRegistRoomComplete() { }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }
    public bool CreateRoom(string property, int stadiumIndex, int group) => false;

    public int GetStadiumGroupIndex(int stadium, int group) => 0;
    public void SetGameRoomName(string RoomName) { }
    public string GetCurrentRoomName() => CurrentRoomName;
    public bool IsAlone() => false;
    public void GetRoomList() { }
    public void SetMyBattleUserInfo(BattleUserDto info) { }
}

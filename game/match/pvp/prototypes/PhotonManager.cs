namespace LateInnings;

/// <summary>The first try at meeting another player, kept for its callers.</summary>
public class PhotonManager : Component
{
    public const int MAX_PLAYER = 2;
    public static int[] PlayerID = [-1, -1];
    public ConnectState connectState;
    public string previousRoom = "", previousID = "", previousName = "", CreateRoomName = "";
    public bool bJoinRandomRoomInit;
    public Action? successCallBack;

    public enum ConnectState { Init, Connect, Wait, DisConnect }

    public static Signal<string> EventConnect { get; } = new();

    public static Signal<string> EventMyDisconnect { get; } = new();

    public static Signal<string> EventOtherDisconnect { get; } = new();

    public void ConnectToMaster(PvpUserInfo info, Action callback) { }
    public void ConnectToMasterAgain() { }
    public void CreateRoom(string name) { }
    public ConnectState CheckConnection() => connectState;
    public void Disconnect() { }
}

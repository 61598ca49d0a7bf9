namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_BattleRecord(string text) { }

    public void REQ_BattleRecord(string text, int stadium, bool isBotPlay) { }

    public void REQ_BattleRecord(string roomName, int stadium, int gameType, long userId, long opponentId, string message) { }

    public void REQ_UserRecordSave(string data) { }

    public void RES_UserRecordSave(object[] parameter) { }

    public void REQ_UserRecordGet() { }

    public void RES_UserRecordGet(object[] parameter) { }
}

using System.Globalization;

namespace LateInnings;

/// <summary>Lines about matches for the server's log, and the statistics of the player's cards.</summary>
public partial class NetworkManager
{
    private const string UserRecordKey = "user_record";
    private const string NoRoom = "-1";

    public void REQ_BattleRecord(string text) => REQ_BattleRecord(text, Mode.CurrentStadium, !Mode.bPvpModeOrvane);

    public void REQ_BattleRecord(string text, int stadium, bool isBotPlay) => REQ_BattleRecord(
        NoRoom, stadium, isBotPlay ? 0 : 1, MainManager.MyInfo.GetUserID(), MainManager.Photon.OppoentID, "[matching] " + text);

    /// <summary>Goes out at once, beside the queue, and is lost when it doesn't arrive.</summary>
    public void REQ_BattleRecord(string roomName, int stadium, int gameType, long userId, long opponentId, string message)
    {
        _ = long.TryParse(roomName, CultureInfo.InvariantCulture, out var room);
        var line = new BattleRecordRequest
        {
            RoomId = room,
            GameType = gameType,
            StadiumId = stadium,
            UserId = userId,
            OpponentId = opponentId,
            Message = message,
        };
        DVRNNetworkServices.BattleRecord(line, text => RES_BattleRecord([text]));
    }

    /// <summary>Nobody reads the answer to a line of the log.</summary>
    public void RES_BattleRecord(object[] parameter) { }

    /// <summary>The game has the record already: the server only keeps it.</summary>
    public void REQ_UserRecordSave(string data) =>
        Report(RecordPath, new RecordPacket { Key = UserRecordKey, Value = data });

    public void RES_UserRecordSave(object[] parameter) { }

    public void REQ_UserRecordGet() => AskForText(UserRecordKey, RES_UserRecordGet);

    /// <summary>What couldn't be saved yet counts before what the server has.</summary>
    public void RES_UserRecordGet(object[] parameter)
    {
        var unsaved = KeptReports.All.Find(static report => report.Path == RecordPath)?.Body;
        if (Read<RecordPacket>([unsaved ?? parameter[0]]) is { } record)
            RecordUtil.Setting(record.Value);
    }

    /// <summary>Keeps a text on the server under the player's name. Nobody is told when that fails.</summary>
    private void SaveText(string key, string value, DVRNPacket.ResponseDVRNPacket saved)
    {
        var packet = new RecordPacket { Key = key, Value = value };
        Queue(saved, (answered, failed) => DVRNNetworkServices.UserRecordSave(packet, answered, failed), ReleaseQuietly);
    }

    private void AskForText(string key, DVRNPacket.ResponseDVRNPacket taken) => Queue(
        taken,
        (answered, failed) => DVRNNetworkServices.UserRecordGet(new RecordKey { Key = key }, answered, failed),
        ReleaseQuietly);

    private void ReleaseQuietly(long status, string text) => Release();
}

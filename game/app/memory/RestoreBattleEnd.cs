using System.Security.Cryptography;
using Newtonsoft.Json;

namespace LateInnings;

/// <summary>
/// Keeps the reports of matches until the game server has answered them, so that a crash costs no result. Each is a line of
/// its own that only its player can open.
/// </summary>
public static class RestoreBattleEnd
{
    /// <summary>The report that the disk has refused, and its player's phrase.</summary>
    private static (BattleEndRequest Report, string Passphrase)? refused;

    private static string FilePath => DataFolder.File($"todaypopupmaker{App.Memory.Mark}.dat");

    private static string[] Lines => DataFolder.Read(FilePath)?.Split('\n', StringSplitOptions.RemoveEmptyEntries) ?? [];

    /// <summary>Adds a report, in place of an earlier one of the same match.</summary>
    public static void Save(BattleEndRequest? request, string passphrase)
    {
        if (request == null)
            return;
        request.Data = "";
        var line = CipherHelper.AESEncrypt128(JsonHelper.SerializeObject(request), passphrase);
        refused = Guard(() => Write([.. Others(request.RoomName, passphrase), line])) ? null : (request, passphrase);
    }

    /// <summary>Tries once more to save what the disk has refused. False when it refuses again: the report would be lost.</summary>
    public static bool SaveRefused()
    {
        if (refused is var (report, passphrase))
            Save(report, passphrase);
        return refused == null;
    }

    /// <summary>The reports of this player that wait, the oldest first, each with its own line as its proof.</summary>
    public static List<BattleEndRequest> Load(string passphrase) =>
        [.. Lines.Select(line => Open(line, passphrase)).OfType<BattleEndRequest>()];

    /// <summary>Forgets the report of a match that this player played.</summary>
    public static void Delete(string roomName, string passphrase)
    {
        if (refused?.Report.RoomName == roomName)
            refused = null;
        Guard(() =>
        {
            var others = Others(roomName, passphrase);
            if (others.Length < Lines.Length)
                Write(others);
        });
    }

    private static string[] Others(string roomName, string passphrase) =>
        [.. Lines.Where(line => Open(line, passphrase)?.RoomName != roomName)];

    private static void Write(string[] lines)
    {
        if (lines.Length == 0)
            DataFolder.Delete(FilePath);
        else
            DataFolder.Write(FilePath, string.Join('\n', lines));
    }

    /// <summary>Null for a line of another player, or a damaged one.</summary>
    private static BattleEndRequest? Open(string line, string passphrase)
    {
        try
        {
            var request = JsonHelper.DeserializeObject<BattleEndRequest>(CipherHelper.AESDecrypt128(line, passphrase));
            if (request != null)
                request.Data = line;
            return request;
        }
        catch (Exception error) when (error is FormatException or CryptographicException or JsonException)
        {
            return null;
        }
    }

    /// <summary>False when the disk refuses it.</summary>
    private static bool Guard(Action access)
    {
        try
        {
            access();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{FilePath} can't be written", error);
            return false;
        }
    }
}

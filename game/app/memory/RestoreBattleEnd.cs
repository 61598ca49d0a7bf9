using System.Security.Cryptography;
using Newtonsoft.Json;

namespace LateInnings;

/// <summary>Keeps the report of a match until the game server has it, so that a crash costs no result.</summary>
public static class RestoreBattleEnd
{
    private static string FilePath => DataFolder.File("todaypopupmaker.dat");

    public static void Save(BattleEndRequest? request, string passphrase)
    {
        if (request == null)
            return;
        request.Data = "";
        Guard("written", () => DataFolder.Write(
            FilePath, CipherHelper.AESEncrypt128(JsonHelper.SerializeObject(request), passphrase)));
    }

    /// <summary>
    /// The report that waits, with the file's own text as its proof; null when there is none or it is another player's.
    /// </summary>
    public static BattleEndRequest? Load(string passphrase)
    {
        if (DataFolder.Read(FilePath) is not { } text)
            return null;
        try
        {
            var request = JsonHelper.DeserializeObject<BattleEndRequest>(CipherHelper.AESDecrypt128(text, passphrase));
            if (request != null)
                request.Data = text;
            return request;
        }
        catch (Exception error) when (error is FormatException or CryptographicException or JsonException)
        {
            Log.Warn($"{FilePath} can't be opened for this player: {error.Message}");
            return null;
        }
    }

    public static void Delete() => Guard("deleted", static () => DataFolder.Delete(FilePath));

    private static void Guard(string what, Action access)
    {
        try
        {
            access();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{FilePath} can't be {what}", error);
        }
    }
}

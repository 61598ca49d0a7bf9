namespace LateInnings.Services;

/// <summary>
/// The ports by which games on this machine reach open servers, noted in the accounts' folder. Other games of the same user
/// find them there, and nobody ever takes a stranger's servers for his own.
/// </summary>
public sealed record OpenServers(int InformationPort, int NoticePort)
{
    /// <summary>Those that a program has noted; null while it opens or closes them.</summary>
    public static OpenServers? Find(string folder) =>
        JsonHelper.ReadObject<OpenServers>(DataFolder.Read(FileIn(folder)), FileIn(folder));

    public static void Forget(string folder) => DataFolder.Delete(FileIn(folder));

    /// <summary>On a full disk nobody else can join, and the servers stay open.</summary>
    public void Note(string folder)
    {
        try
        {
            DataFolder.Write(FileIn(folder), JsonHelper.SerializeObject(this));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"no other game can join: {error.Message}");
        }
    }

    private static string FileIn(string folder) => Path.Combine(folder, "servers.json");
}

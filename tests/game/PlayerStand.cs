using System.IO.Compression;

namespace LateInnings.Tests;

/// <summary>
/// A world of its own with an empty data folder, all screens, pictures and sounds, and only those tables that a test brings.
/// </summary>
public sealed class PlayerStand : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("late-innings-").FullName;

    public PlayerStand()
    {
        _ = new World();
        DataFolder.Path = folder;
        DownloadManager.BuiltInFolder = Path.Combine(GameContent.HostFolder, "BaseAssetBundle");
    }

    public void Dispose()
    {
        Clock.SetCalendar(null);
        Network.Servers = [];
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Makes these the game's own tables, in place of those set before.</summary>
    public static void SetTables(params (string Name, string Text)[] tables)
    {
        OpenBundle("gamedatabase.dvrn", tables);
        MainManager.Database.ClearGameData();
    }

    public static void OpenBundle(string bundle, params (string Name, string Text)[] tables)
    {
        var opened = Bundle.Open(bundle, Pack(tables));
        if (!MainManager.AssetBundle.AddAssetBundle(bundle, opened))
            MainManager.AssetBundle.ChangeAssetBundle(bundle, opened);
    }

    /// <summary>The file of a bundle with these tables; the same ones always give the same file.</summary>
    public static byte[] Pack(params (string Name, string Text)[] tables)
    {
        var content = new MemoryStream();
        using (var archive = new ZipArchive(content, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, text) in tables)
            {
                var entry = archive.CreateEntry(name + ".json");
                entry.LastWriteTime = new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var writer = new StreamWriter(entry.Open());
                writer.Write(text);
            }
        }
        return content.ToArray();
    }
}


using System.Text;

namespace LateInnings.Engine;

/// <summary>Where this player's files live. Two games on one machine have two of them.</summary>
public static class DataFolder
{
    private static string? s_path;

    /// <summary>The folder, made on first use. Unless the program was told another, it lies in the user's own data.</summary>
    public static string Path
    {
        get => s_path ??= Directory.CreateDirectory(System.IO.Path.Combine(Home, "LateInnings")).FullName;
        set => s_path = Directory.CreateDirectory(value).FullName;
    }

    /// <summary>Where programs keep this user's data. The folder may not be there yet.</summary>
    public static string Home =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);

    /// <summary>Tells a user what helps when files can't be kept in a folder, or in the usual one.</summary>
    public static string AdviceFor(string? folder) =>
        OperatingSystem.IsLinux() && (folder ?? Home).StartsWith(Home, StringComparison.Ordinal)
            ? "XDG_DATA_HOME=/FOLDER before the command, with the whole path, keeps everything there"
            : "--data names another folder for them";

    public static string File(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>Writes beside the old file and then takes its place, so that a kill leaves one of them whole.</summary>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        var beside = path + ".new";
        using (var file = new FileStream(beside, FileMode.Create))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }

        System.IO.File.Move(beside, path, overwrite: true);
    }

    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    /// <summary>The file's text, null when it is missing or can't be read.</summary>
    public static string? Read(string path)
    {
        try
        {
            return System.IO.File.Exists(path) ? System.IO.File.ReadAllText(path) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"can't read {path}", error);
            return null;
        }
    }

    /// <summary>Deletes a file; a missing one is no error.</summary>
    public static void Delete(string path)
    {
        if (System.IO.File.Exists(path))
        {
            System.IO.File.Delete(path);
        }
    }
}

using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text;

namespace LateInnings.Engine;

/// <summary>Where this player's files live. Two games on one machine have two of them.</summary>
public static class DataFolder
{
    /// <summary>Files that are there and couldn't be read: what they hold must not be lost.</summary>
    private static readonly ConcurrentDictionary<string, bool> s_unread = new();

    private static string? s_path;

    /// <summary>The folder, made on first use. Unless the program was told another, it lies in the user's own data.</summary>
    public static string Path
    {
        get => s_path ??= Directory.CreateDirectory(System.IO.Path.Combine(Home, "LateInnings")).FullName;
        set => s_path = Directory.CreateDirectory(value).FullName;
    }

    /// <summary>How long a file is waited for that a virus scanner, a backup or a cloud drive holds.</summary>
    public static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>Where programs keep this user's data. The folder may not be there yet.</summary>
    public static string Home =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);

    /// <summary>Tells a user what helps when files can't be kept in a folder, or in the usual one.</summary>
    public static string AdviceFor(string? folder) =>
        OperatingSystem.IsLinux() && (folder ?? Home).StartsWith(Home, StringComparison.Ordinal)
            ? "XDG_DATA_HOME=/FOLDER before the command, with the whole path, keeps everything there"
            : "--data names another folder for them";

    public static string File(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>Keeps a folder for this program alone; null when another one has it. The system lets go when this one ends.</summary>
    public static FileStream? Claim(string folder)
    {
        var file = System.IO.Path.Combine(folder, "in-use");
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException) when (System.IO.File.Exists(file))
        {
            return null;
        }
    }

    /// <summary>
    /// Writes beside the old file and then takes its place, so that a kill leaves one of them whole. A file that couldn't be
    /// read stays.
    /// </summary>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        if (s_unread.ContainsKey(path))
        {
            throw new IOException($"{path} isn't replaced, as it couldn't be read");
        }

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
            return ReadPatiently(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"can't read {path}", error);
            return null;
        }
    }

    /// <summary>The file's text, null when it is missing. One that another program holds is waited for, once.</summary>
    /// <exception cref="IOException">It can't be read.</exception>
    /// <exception cref="UnauthorizedAccessException">The same.</exception>
    public static string? ReadPatiently(string path)
    {
        var waited = Stopwatch.StartNew();
        for (var patience = s_unread.ContainsKey(path) ? TimeSpan.Zero : Patience; ; Thread.Sleep(100))
        {
            try
            {
                var text = System.IO.File.Exists(path) ? System.IO.File.ReadAllText(path) : null;
                s_unread.TryRemove(path, out _);
                return text;
            }
            catch (IOException) when (waited.Elapsed < patience)
            {
                // Most often it is free a moment later.
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                s_unread[path] = true;
                throw;
            }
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

using System.Globalization;
using Newtonsoft.Json;

namespace LateInnings;

/// <summary>What partners keep about the player, in his folder.</summary>
internal static class PartnerFile
{
    /// <summary>
    /// Reads a file; a missing one begins anew. So does a damaged one, which is kept under another name, and one that can't be
    /// opened, which stays as it is.
    /// </summary>
    public static T Read<T>(string name)
        where T : class, new()
    {
        var file = DataFolder.File(name);
        if (DataFolder.Read(file) is not { } text)
            return new T();
        if (JsonHelper.ReadObject<T>(text, file) is { } content)
            return content;
        LayAside(file);
        return new T();
    }

    /// <exception cref="IOException">The disk refuses it.</exception>
    /// <exception cref="UnauthorizedAccessException">The same.</exception>
    public static void Write(string name, object content) =>
        DataFolder.Write(DataFolder.File(name), JsonConvert.SerializeObject(content, Formatting.Indented));

    /// <summary>Writes a file whose loss ends nothing. What the disk refuses is a line in the log, and false.</summary>
    public static bool TryWrite(string name, object content)
    {
        try
        {
            Write(name, content);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{name} can't be kept", error);
            return false;
        }
    }

    private static void LayAside(string file)
    {
        var aside = $"{file}.damaged-{DateTime.UtcNow.ToString("yyyyMMddHHmmssfff", CultureInfo.InvariantCulture)}";
        try
        {
            File.Move(file, aside);
            Log.Warn($"{file} can't be read; it is kept as {aside}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} can't be read, nor kept under another name", error);
        }
    }
}

using Newtonsoft.Json;

namespace LateInnings;

/// <summary>What partners keep about the player, in his folder.</summary>
internal static class PartnerFile
{
    /// <summary>Reads a file; a missing or damaged one begins anew.</summary>
    public static T Read<T>(string name)
        where T : class, new()
    {
        var file = DataFolder.File(name);
        return JsonHelper.ReadObject<T>(DataFolder.Read(file), file) ?? new T();
    }

    public static void Write(string name, object content) =>
        DataFolder.Write(DataFolder.File(name), JsonConvert.SerializeObject(content, Formatting.Indented));
}

using Newtonsoft.Json;

namespace LateInnings;

/// <summary>What partners keep about the player, in his folder.</summary>
internal static class PartnerFile
{
    /// <summary>Reads a file; a missing or damaged one begins anew.</summary>
    public static T Read<T>(string name)
        where T : new()
    {
        var file = DataFolder.File(name);
        try
        {
            return JsonHelper.DeserializeObject<T>(DataFolder.Read(file) ?? "") ?? new T();
        }
        catch (JsonException error)
        {
            Log.Error($"{file} is damaged and begins anew", error);
            return new T();
        }
    }

    public static void Write(string name, object content) =>
        DataFolder.Write(DataFolder.File(name), JsonConvert.SerializeObject(content, Formatting.Indented));
}

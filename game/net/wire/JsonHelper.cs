using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings;

/// <summary>
/// Records to text and back, by the library's defaults but for three: a null leaves a member as it was, a list that is
/// read replaces the one there, and a list of records loses its nulls.
/// </summary>
public static class JsonHelper
{
    private static readonly JsonSerializerSettings reading = new()
    {
        NullValueHandling = NullValueHandling.Ignore,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        ContractResolver = new ListsWithoutGaps(),
    };

    public static string SerializeObject(object? obj) => JsonConvert.SerializeObject(obj);

    /// <summary>Reads a record; null when the text is empty. A text that isn't JSON is a <see cref="JsonException"/>.</summary>
    public static T? DeserializeObject<T>(string json) => JsonConvert.DeserializeObject<T>(json, reading);

    public static object? DeserializeObject(string json, Type type) => JsonConvert.DeserializeObject(json, type, reading);

    /// <summary>Reads a record from a text that may be damaged: then the log tells it, and there is none.</summary>
    /// <param name="json">The text; null for none.</param>
    /// <param name="what">What it is, for the log.</param>
    public static T? ReadObject<T>(string? json, string what)
        where T : class
    {
        try
        {
            return DeserializeObject<T>(json ?? "");
        }
        catch (JsonException error)
        {
            Log.Warn($"{what} can't be read: {error.Message}");
            return null;
        }
    }

    /// <summary>Reads a record from a part of an answer that was taken apart already.</summary>
    public static void Fill(object record, JObject data) =>
        JsonSerializer.Create(reading).Populate(data.CreateReader(), record);

    public static void CreateJsonFile(string path, string fileName, string json)
    {
        try
        {
            File.WriteAllBytes(Path.Combine(path, fileName + ".json"), Encoding.UTF8.GetBytes(json));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("Create Json File Fail", error);
        }
    }

    public static T? LoadJsonFile<T>(string path, string fileName)
    {
        var file = Path.Combine(path, Path.ChangeExtension(fileName, ".json"));
        try
        {
            return DeserializeObject<T>(File.ReadAllText(file));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Error("Load Json File Fail", error);
            return default;
        }
    }
}

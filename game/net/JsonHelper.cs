using System.Text;
using Newtonsoft.Json;

namespace LateInnings;

/// <summary>
/// Records to text and back, by the library's defaults but for two: a null leaves a member as it was, and a list that is
/// read replaces the one there.
/// </summary>
public static class JsonHelper
{
    private static readonly JsonSerializerSettings s_reading = new()
    {
        NullValueHandling = NullValueHandling.Ignore,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
    };

    public static string SerializeObject(object? obj) => JsonConvert.SerializeObject(obj);

    /// <summary>Reads a record; null when the text is empty. A text that isn't JSON is a <see cref="JsonException"/>.</summary>
    public static T? DeserializeObject<T>(string json) => JsonConvert.DeserializeObject<T>(json, s_reading);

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

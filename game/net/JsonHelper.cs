using Newtonsoft.Json;

namespace LateInnings;

/// <summary>Records to text and back, by the library's defaults: they are the rules of the wire.</summary>
public static class JsonHelper
{
    public static string SerializeObject(object? obj) => JsonConvert.SerializeObject(obj);

    public static T? DeserializeObject<T>(string json) => JsonConvert.DeserializeObject<T>(json);
}

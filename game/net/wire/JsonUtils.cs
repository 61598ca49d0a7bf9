namespace LateInnings;

/// <summary>The messages of a real-time match, written and read like all records.</summary>
public static class JsonUtils
{
    public static string Serialize<T>(T record) => JsonHelper.SerializeObject(record);

    public static T? Deserialize<T>(string json) => JsonHelper.DeserializeObject<T>(json);
}

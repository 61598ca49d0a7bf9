using System.Text.Json;
using System.Text.Json.Serialization;

namespace baseballplay;

/// <summary>Reads the tables of what goes with a skill on the screen.</summary>
internal static class SkillSchedules
{
    private static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    public static T Read<T>(TextAsset? file) where T : new() =>
        file is null ? new T() : JsonSerializer.Deserialize<T>(file.Text, options)!;
}

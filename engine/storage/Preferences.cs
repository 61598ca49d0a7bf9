/*
 * Keeps a dictionary in memory over one JSON file in the data folder. The first access of any kind
 * loads it, getters and setters then work on memory alone, and a flag tells Save whether there is
 * anything to write. Nothing here locks, so callers must not overlap.
 */
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings.Engine;

/// <summary>
/// Small values under free names that outlive the program: whole numbers, numbers and texts. Changes are written when
/// the program ends, or at once by <see cref="Save"/>.
/// </summary>
public static class Preferences
{
    private const string FileName = "preferences.json";

    private static Dictionary<string, object>? s_values;
    private static string? s_folder;
    private static bool s_changed;

    /// <summary>
    /// Loads again once DataFolder.Path differs from the folder last loaded. That clears the
    /// changed flag too, so Save has to run before the path is switched.
    /// </summary>
    private static Dictionary<string, object> Values
    {
        get
        {
            if (s_values is null || s_folder != DataFolder.Path)
            {
                s_folder = DataFolder.Path;
                s_values = Load(DataFolder.File(FileName));
            }

            return s_values;
        }
    }

    /// <summary>The stored whole number; the default when there is none or it is of another kind.</summary>
    public static int GetInt(string key, int otherwise = 0) =>
        Values.GetValueOrDefault(key) is long value ? unchecked((int)value) : otherwise;

    /// <summary>
    /// Only a double counts: after Set(key, 3) the value is a long, and this gives the default.
    /// </summary>
    public static float GetFloat(string key, float otherwise = 0) =>
        Values.GetValueOrDefault(key) is double value ? (float)value : otherwise;

    public static string GetText(string key, string otherwise = "") =>
        Values.GetValueOrDefault(key) as string ?? otherwise;

    public static void Set(string key, int value) => Store(key, (long)value);

    public static void Set(string key, float value) => Store(key, (double)value);

    public static void Set(string key, string value) => Store(key, value);

    public static bool Has(string key) => Values.ContainsKey(key);

    /// <summary>
    /// Or-ing keeps an earlier unsaved change marked when the key is missing.
    /// </summary>
    public static void Delete(string key) => s_changed |= Values.Remove(key);

    public static void DeleteAll()
    {
        Values.Clear();
        s_changed = true;
    }

    /// <summary>Writes all changes now. Those that the disk refuses stay for the next time.</summary>
    public static void Save()
    {
        if (!s_changed)
        {
            return;
        }

        try
        {
            DataFolder.Write(DataFolder.File(FileName), JsonConvert.SerializeObject(Values, Formatting.Indented));
            // Reached only if the write succeeded; after a refusal the flag stays set and the next
            // Save tries again.
            s_changed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("the preferences can't be kept", error);
        }
    }

    private static void Store(string key, object value)
    {
        Values[key] = value;
        s_changed = true;
    }

    private static Dictionary<string, object> Load(string path)
    {
        var values = new Dictionary<string, object>();
        s_changed = false;
        // Missing and unreadable files both start empty, but DataFolder refuses to overwrite an
        // unreadable one.
        if (DataFolder.Read(path) is not { } text)
        {
            return values;
        }

        try
        {
            using var reader = new JsonTextReader(new StringReader(text))
            {
                Culture = CultureInfo.InvariantCulture,
                DateParseHandling = DateParseHandling.None,
            };
            foreach (var (key, value) in JObject.Load(reader))
            {
                // Other kinds, such as true, null or nested objects, are dropped and vanish from
                // the file with the next write.
                if (value is JValue { Value: long or double or string } plain)
                {
                    values[key] = plain.Value;
                }
            }
        }
        catch (JsonException error)
        {
            Log.Error($"{path} is damaged; the game starts with its defaults", error);
        }

        return values;
    }
}
